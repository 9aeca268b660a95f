import { type ReactNode, type RefObject, useLayoutEffect, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';

import { KeyboardSpace } from '@/ui/modals/KeyboardSpace';
import { ModalLayer } from '@/ui/modals/ModalLayer';
import { motion } from '@/ui/theme/tokens';

interface AnchoredMenuProps {
  /** The view that it hangs under. */
  anchor: RefObject<View | null>;
  label?: string;
  onDismiss?: () => void;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

interface Place {
  left: number;
  width: number;
  bottom: number;
}

/** A menu over the page. Where there is no room below its anchor, it moves up. */
export function AnchoredMenu({ anchor, label, onDismiss, style, children }: AnchoredMenuProps) {
  const insets = useSafeAreaInsets();
  useWindowDimensions();
  const [place, setPlace] = useState<Place>();

  // Each time: the window may turn, and the anchor grow with what is chosen.
  useLayoutEffect(() => {
    anchor.current?.measureInWindow((left, top, width, height) => {
      const bottom = top + height;
      setPlace((known) =>
        known?.left === left && known.width === width && known.bottom === bottom
          ? known
          : { left, width, bottom },
      );
    });
  });

  const dismiss = () => onDismiss?.();
  const tap = Gesture.Tap().onEnd(() => scheduleOnRN(dismiss));
  return (
    <ModalLayer label={label} onRequestClose={dismiss}>
      <GestureDetector gesture={tap}>
        <View style={StyleSheet.absoluteFill} />
      </GestureDetector>
      <KeyboardSpace
        pointerEvents="box-none"
        style={[styles.area, { paddingTop: insets.top, paddingBottom: insets.bottom + GAP }]}
      >
        <View
          pointerEvents="none"
          style={[styles.space, { height: (place?.bottom ?? 0) + GAP - insets.top }]}
        />
        <Animated.View
          style={[
            styles.menu,
            { left: place?.left, width: place?.width, opacity: place ? 1 : 0 },
            style,
          ]}
        >
          {children}
        </Animated.View>
      </KeyboardSpace>
    </ModalLayer>
  );
}

const GAP = 4;

const styles = {
  area: { flex: 1, alignItems: 'flex-start' },
  /** Gives way before the menu does. */
  space: { flexShrink: 1000 },
  menu: {
    flexShrink: 1,
    transitionProperty: 'opacity',
    transitionDuration: motion.duration.fast,
  },
} as const;
