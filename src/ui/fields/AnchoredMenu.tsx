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
  /** The view that it belongs to. */
  anchor: RefObject<View | null>;
  label?: string;
  onDismiss?: () => void;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

interface Place {
  left: number;
  width: number;
  top: number;
  bottom: number;
}

/** A menu over the page: under its anchor, or above it where there is more room for what it holds. */
export function AnchoredMenu({ anchor, label, onDismiss, style, children }: AnchoredMenuProps) {
  const insets = useSafeAreaInsets();
  useWindowDimensions();
  const [place, setPlace] = useState<Place>();
  const [height, setHeight] = useState(0);
  const [roomBelow, setRoomBelow] = useState<number>();

  // Each time: the window may turn, and the anchor grow with what is chosen.
  useLayoutEffect(() => {
    anchor.current?.measureInWindow((left, top, width, height) => {
      const bottom = top + height;
      setPlace((known) =>
        known?.left === left &&
        known.width === width &&
        known.top === top &&
        known.bottom === bottom
          ? known
          : { left, width, top, bottom },
      );
    });
  });

  // Nobody sees it until both are known.
  const isPlaced = place !== undefined && roomBelow !== undefined;
  const top = insets.top + GAP;
  const roomAbove = (place?.top ?? 0) - GAP - top;
  // It is no higher than its room. One that fills that may be cut off.
  const isAbove = isPlaced && height > roomBelow - 1 && roomAbove > roomBelow;

  const dismiss = () => onDismiss?.();
  const tap = Gesture.Tap().onEnd(() => scheduleOnRN(dismiss));
  return (
    <ModalLayer label={label} onRequestClose={dismiss}>
      <GestureDetector gesture={tap}>
        <View style={StyleSheet.absoluteFill} />
      </GestureDetector>
      <KeyboardSpace pointerEvents="none" style={styles.page}>
        {place && (
          <View
            style={[
              styles.page,
              { marginTop: place.bottom + GAP, marginBottom: insets.bottom + GAP },
            ]}
            onLayout={({ nativeEvent }) => setRoomBelow(nativeEvent.layout.height)}
          />
        )}
      </KeyboardSpace>
      <View
        pointerEvents="box-none"
        style={[
          styles.room,
          isPlaced && { top: place.bottom + GAP, height: roomBelow },
          isAbove && { top, height: roomAbove, justifyContent: 'flex-end' },
        ]}
      >
        <Animated.View
          style={[
            styles.menu,
            { left: place?.left, width: place?.width, opacity: isPlaced ? 1 : 0 },
            style,
          ]}
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        >
          {children}
        </Animated.View>
      </View>
    </ModalLayer>
  );
}

const GAP = 4;

const styles = {
  page: { flex: 1 },
  room: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: '100%',
    alignItems: 'flex-start',
  },
  menu: {
    flexShrink: 1,
    transitionProperty: 'opacity',
    transitionDuration: motion.duration.fast,
  },
} as const;
