import { NavigationContext } from '@react-navigation/native';
import {
  type ReactNode,
  type Ref,
  use,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { View } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { CaretLeft } from '@/forms-charts/icons/CaretLeft';
import { Trash } from '@/forms-charts/icons/Trash';
import { useNoClickAfterDrag } from '@/ui/hooks/useNoClickAfterDrag';
import { ThrottleButton } from '@/ui/press/ThrottleButton';
import { makeStyles } from '@/ui/theme/useTheme';

import { ZUIIcon } from './ZUIIcon';

const PANEL_WIDTH = 60;

export type SwipeRowHandle = Pick<SwipeableMethods, 'openRight' | 'close'>;

interface SwipeRowProps {
  /** Names what goes: "Remove AAPL". */
  deleteLabel: string;
  onDelete: () => void;
  deleteTestID?: string;
  /** The customer has begun to drag it open. */
  onSwipe?: () => void;
  /** The list has another way to delete, which keyboards and screen readers take instead. */
  isSwipeOnly?: boolean;
  ref?: Ref<SwipeRowHandle>;
  children: ReactNode;
}

/**
 * A row that slides aside for a delete button: by a swipe, when the keyboard reaches the button, or by the handle
 * that a mouse finds at its right edge. It closes when its screen is left.
 */
export function SwipeRow({
  deleteLabel,
  onDelete,
  deleteTestID,
  onSwipe,
  isSwipeOnly = false,
  ref,
  children,
}: SwipeRowProps) {
  const styles = useStyles();
  const row = useRef<SwipeableMethods>(null);
  const area = useRef<View>(null);
  useNoClickAfterDrag(area);
  const [isOpen, setOpen] = useState(false);
  const [isHovered, setHovered] = useState(false);
  const openRight = () => row.current?.openRight();
  const close = () => row.current?.close();
  useImperativeHandle(ref, () => ({ openRight, close }));

  const navigation = use(NavigationContext);
  useEffect(() => navigation?.addListener('blur', () => row.current?.close()), [navigation]);

  return (
    <View
      ref={area}
      onPointerEnter={({ nativeEvent }) => setHovered(nativeEvent.pointerType === 'mouse')}
      onPointerLeave={() => setHovered(false)}
    >
      <Swipeable
        ref={row}
        friction={1.5}
        overshootFriction={8}
        onSwipeableOpenStartDrag={onSwipe}
        onSwipeableWillOpen={() => setOpen(true)}
        onSwipeableWillClose={() => setOpen(false)}
        renderRightActions={(_progress, drag) => (
          <Panel drag={drag} isHidden={isSwipeOnly}>
            <ThrottleButton
              aria-label={deleteLabel}
              focusable={!isSwipeOnly}
              testID={deleteTestID}
              style={styles.button}
              onFocus={openRight}
              onBlur={close}
              onPress={() => onDelete()}
            >
              <ZUIIcon source={Trash} color="R02" />
            </ThrottleButton>
          </Panel>
        )}
      >
        {children}
      </Swipeable>
      {isHovered && !isOpen && (
        <ThrottleButton aria-hidden focusable={false} style={styles.handle} onPress={openRight}>
          <ZUIIcon source={CaretLeft} size={12} color="B07" />
        </ThrottleButton>
      )}
    </View>
  );
}

interface PanelProps {
  drag: SharedValue<number>;
  isHidden: boolean;
  children: ReactNode;
}

/** Comes in with the row's edge, so that the row needs no background to cover it. */
function Panel({ drag, isHidden, children }: PanelProps) {
  const styles = useStyles();
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: drag.get() + PANEL_WIDTH }] }));
  return (
    <Animated.View aria-hidden={isHidden} style={[styles.panel, slide]}>
      {children}
    </Animated.View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  panel: { width: PANEL_WIDTH, backgroundColor: colors.R01 },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', outlineOffset: -2 },
  handle: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: spacing.s4,
    alignItems: 'center',
    justifyContent: 'center',
  },
}));
