import { createContext, type ReactNode, use, useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  ReduceMotion,
  type SharedValue,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';

import { noteAct } from '@/app/navigation/customerStep';
import { ToastLayer } from '@/ui/feedback/ToastLayer';
import { useIsInFront } from '@/ui/hooks/useIsInFront';
import { useFrame } from '@/ui/theme/device';
import { PhoneFrame } from '@/ui/theme/PhoneFrame';
import { motion, surfaces } from '@/ui/theme/tokens';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { KeyboardSpace } from './KeyboardSpace';
import { LayerNotice } from './LayerNotice';
import { ModalLayer } from './ModalLayer';
import { usePresence } from './usePresence';

type ModalAnimation = 'slide' | 'fade';
type SwipeDirection = 'down';

/** What every sheet, modal and dialog takes. */
export interface SheetBehaviour {
  isVisible?: boolean;
  /** The customer closed it: backdrop, swipe, back key, Escape. Without it nothing of that closes it. */
  onDismiss?: () => void;
  onBackdropPress?: () => void;
  /** Takes the back key and Escape in place of `onDismiss`. */
  onHardwareBackPress?: () => void;
  dismissOnBackdropPress?: boolean;
  /** Where a swipe closes it; nothing or an empty list turns swiping off. */
  swipeDirection?: SwipeDirection | SwipeDirection[] | null;
  modalAnimation?: ModalAnimation;
  hasBackdrop?: boolean;
  backdropColor?: string;
  backdropOpacity?: number;
  avoidKeyboard?: boolean;
  testID?: string;
  children?: ReactNode;
}

interface SheetProps extends SheetBehaviour {
  placement: 'bottom' | 'centre';
  /** What a screen reader calls it. */
  label?: string;
  /** The area around the surface. */
  areaStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

const OPENING = { ...motion.spring.sheet, overshootClamping: true };
const CLOSING = { duration: 200, easing: Easing.bezier(0.4, 0, 1, 1) };
/** In place of both with reduced motion. */
const FADE = { duration: motion.reducedMotion.duration, reduceMotion: ReduceMotion.Never };

interface Drag {
  isEnabled: boolean;
  /** 0 is open, 1 closed. */
  closed: SharedValue<number>;
  height: SharedValue<number>;
  onDismiss: () => void;
}

const DragContext = createContext<Drag | null>(null);

/** The base of all sheets and dialogs: one surface over a veil, at the bottom edge or in the middle. */
export function Sheet({ isVisible = false, ...props }: SheetProps) {
  // A link or a notification may open another screen, over which it would stay.
  const isShown = useIsInFront() && isVisible;
  const closingTime = useReducedMotion() ? FADE.duration : CLOSING.duration;
  const isPresent = usePresence(isShown, closingTime);
  return isPresent && <PresentSheet {...props} isVisible={isShown} />;
}

function PresentSheet({
  isVisible,
  onDismiss,
  onBackdropPress,
  onHardwareBackPress,
  dismissOnBackdropPress = true,
  swipeDirection = 'down',
  modalAnimation = 'slide',
  hasBackdrop = true,
  backdropColor,
  backdropOpacity = surfaces.scrimOpacity,
  avoidKeyboard = true,
  testID,
  children,
  placement,
  label,
  areaStyle,
  style,
}: SheetProps & { isVisible: boolean }) {
  const frame = useFrame();
  const insets = useSafeAreaInsets();
  const { colors } = useTheme();
  const styles = useStyles();
  const isReduced = useReducedMotion();
  const closed = useSharedValue(1);
  const height = useSharedValue(frame.height);

  useEffect(() => {
    if (isReduced) closed.set(withTiming(isVisible ? 0 : 1, FADE));
    else closed.set(isVisible ? withSpring(0, OPENING) : withTiming(1, CLOSING));
  }, [isVisible, isReduced, closed]);

  const isFading = isReduced || modalAnimation === 'fade';
  const surfaceMotion = useAnimatedStyle(() =>
    isFading
      ? { opacity: 1 - closed.get() }
      : { transform: [{ translateY: closed.get() * height.get() }] },
  );
  const veilMotion = useAnimatedStyle(() => ({ opacity: (1 - closed.get()) * backdropOpacity }));

  // Neither a gesture nor the phone's back button is a press that anybody else hears of.
  const dismiss = () => {
    noteAct();
    onDismiss?.();
  };
  const pressBackdrop = () => {
    onBackdropPress?.();
    if (dismissOnBackdropPress) dismiss();
  };
  const goBack = () => {
    noteAct();
    (onHardwareBackPress ?? onDismiss)?.();
  };
  // A gesture, not a pressable: that would take the focus in a browser.
  const tap = Gesture.Tap()
    .enabled(isVisible)
    .onEnd(() => scheduleOnRN(pressBackdrop));
  const drag: Drag = {
    isEnabled: isVisible && onDismiss !== undefined && [swipeDirection].flat().includes('down'),
    closed,
    height,
    onDismiss: dismiss,
  };

  return (
    <ModalLayer label={label} onRequestClose={goBack}>
      <PhoneFrame overlay>
        {hasBackdrop && (
          <GestureDetector gesture={tap}>
            <Animated.View
              style={[
                StyleSheet.absoluteFill,
                { backgroundColor: backdropColor ?? colors.etcScrim100 },
                veilMotion,
              ]}
            />
          </GestureDetector>
        )}
        {use(LayerNotice)}
        <KeyboardSpace
          enabled={avoidKeyboard}
          pointerEvents="box-none"
          style={[styles.area, styles[placement], areaStyle]}
        >
          <Animated.View
            testID={testID}
            onAccessibilityEscape={goBack}
            onLayout={({ nativeEvent }) => {
              // A dialog in the middle has half of the screen to go as well.
              const below = placement === 'centre' ? frame.height / 2 : 0;
              height.set(nativeEvent.layout.height + below);
            }}
            style={[styles.surface, style, surfaceMotion]}
          >
            <DragContext value={drag}>
              {placement === 'bottom' && drag.isEnabled && (
                <SheetDragArea>
                  <View style={styles.handleArea}>
                    <View style={styles.handle} />
                  </View>
                </SheetDragArea>
              )}
              {children}
            </DragContext>
            {placement === 'bottom' && <View style={{ height: insets.bottom }} />}
          </Animated.View>
        </KeyboardSpace>
        {isVisible && <ToastLayer />}
      </PhoneFrame>
    </ModalLayer>
  );
}

/** The part of a sheet by which it is dragged. The rest isn't, so that it can scroll. */
export function SheetDragArea({ children }: { children: ReactNode }) {
  const drag = use(DragContext);
  if (!drag) return children;
  const { isEnabled, closed, height, onDismiss } = drag;
  const pan = Gesture.Pan()
    .enabled(isEnabled)
    .activeOffsetY(10)
    .onUpdate((event) => closed.set(Math.max(0, event.translationY / height.get())))
    .onEnd((event) => {
      if (event.velocityY > 800 || event.translationY > 100) scheduleOnRN(onDismiss);
      // Also when it is dismissed: the caller may decide to keep it.
      closed.set(withSpring(0, OPENING));
    });
  return <GestureDetector gesture={pan}>{children}</GestureDetector>;
}

const useStyles = makeStyles(({ colors, radius }) => ({
  area: { flex: 1 },
  bottom: { justifyContent: 'flex-end' },
  centre: { justifyContent: 'center' },
  surface: { maxHeight: '90%', flexShrink: 1 },
  handleArea: {
    position: 'absolute',
    zIndex: 1,
    top: 0,
    left: 0,
    right: 0,
    height: 20,
    alignItems: 'center',
    paddingTop: 8,
  },
  handle: {
    width: 36,
    height: 4,
    borderRadius: radius.s,
    backgroundColor: colors.neutralOutlineVariant,
  },
}));
