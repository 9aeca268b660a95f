/*
 * Lets the user choose a number by dragging, tapping, keys or screen reader actions. The thumb's
 * place is a shared value from 0 to 1, while the stepped number is React state. A gesture moves
 * the place first and reports a number when the step changes. Keys go the other way: `stepBy`
 * changes the state, and the effect then moves the thumb. That effect leaves the place alone
 * during a drag, so the finger and the state don't pull against each other.
 */
import { type KeyboardEvent, type ReactNode, useEffect, useState } from 'react';
import {
  type AccessibilityActionEvent,
  type LayoutChangeEvent,
  Platform,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  type AnimatedStyle,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { addPackage } from '@/ui/testIds';
import { radius } from '@/ui/theme/appTheme';
import { motion } from '@/ui/theme/tokens';
import { useTheme } from '@/ui/theme/useTheme';

const testIDs = addPackage({
  SLIDER: 'slider',
  TRACK: 'track',
  ANIMATED_TRACK: 'animated-track',
});

/** What a thumb of one's own must attach. */
export interface SliderThumbProps {
  onLayout: (event: LayoutChangeEvent) => void;
  sliderStyle: StyleProp<AnimatedStyle<ViewStyle>>;
  /** Make the thumb a slider for keys and screen readers. Fingers may drag the whole control. */
  panHandlers: ViewProps;
}

/** What a track of one's own must attach. */
export interface SliderTrackProps {
  trackStyle: StyleProp<ViewStyle>;
  /** For the filled part, which moves with the thumb. */
  activeTrackStyle: StyleProp<AnimatedStyle<ViewStyle>>;
}

export interface BaseSliderProps {
  /** Says what is chosen. */
  'aria-label': string;
  /** The value in words, such as an amount. */
  'aria-valuetext'?: string;
  min: number;
  max: number;
  /**
   * Must be above zero, since distances are divided by it to count steps.
   */
  stepSize: number;
  value: number;
  /** A worklet that says to which step a place between two belongs, counted in steps; else it is rounded. */
  snap?: (steps: number) => number;
  onValueChange?: (value: number) => void;
  onSlidingStart?: () => void;
  /**
   * Gets the last reported value when a drag or tap ends, even if it didn't change. A key press
   * calls it only for a new value.
   */
  onSlidingComplete?: (value: number) => void;
  /** False where the caller passes a fixed `value` and the thumb stays where it was left. */
  supportBidirectionalUpdate?: boolean;
  trackColor?: string;
  activeTrackColor?: string;
  renderSlider?: (thumb: SliderThumbProps) => ReactNode;
  renderTrack?: (track: SliderTrackProps) => ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  trackStyle?: StyleProp<ViewStyle>;
  sliderStyle?: StyleProp<ViewStyle>;
}

const keySteps: Record<string, number> = {
  ArrowRight: 1,
  ArrowUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
  PageUp: 10,
  PageDown: -10,
  Home: -Infinity,
  End: Infinity,
};

/** Chooses a number in steps. Dragging runs on the UI thread; only new values leave it. */
export function BaseSlider({
  min,
  max,
  stepSize,
  value,
  snap,
  onValueChange,
  onSlidingStart,
  onSlidingComplete,
  supportBidirectionalUpdate = true,
  trackColor,
  activeTrackColor,
  renderSlider,
  renderTrack,
  containerStyle,
  trackStyle,
  sliderStyle,
  ...names
}: BaseSliderProps) {
  const { colors } = useTheme();
  const [current, setCurrent] = useState(value);
  const [given, setGiven] = useState(value);
  // State is set during the render, so a new `value` shows without a pass that draws the old one.
  // `given` holds the last prop, so a change made by the user isn't undone while the prop stays
  // the same.
  if (value !== given) {
    setGiven(value);
    if (supportBidirectionalUpdate) setCurrent(value);
  }

  const shareOf = (number: number) => {
    'worklet';
    // An empty range gives 0 instead of a division by zero, and numbers outside the range stand at
    // its ends.
    return max > min ? Math.min(1, Math.max(0, (number - min) / (max - min))) : 0;
  };
  // Turns a place into the value of a whole step counted from `min`. From 0 to 100 in steps of 40,
  // place 1 is 2.5 steps, which rounds to 3 but is held to the last full step, 2, and so gives 80.
  const valueAt = (place: number) => {
    'worklet';
    // The small addition makes up for floating point error: 0.3 / 0.1 comes out just below 3 and
    // would lose the last step.
    const last = Math.floor((max - min) / stepSize + 1e-9);
    const steps = (place * (max - min)) / stepSize;
    const step = Math.min(last, Math.max(0, snap ? snap(steps) : Math.round(steps)));
    // Steps such as 0.1 would leave a tail of digits.
    return Number((min + step * stepSize).toPrecision(12));
  };

  const trackWidth = useSharedValue(0);
  const thumbWidth = useSharedValue(24);
  /** Where the thumb stands between the ends, 0 to 1. */
  const share = useSharedValue(shareOf(value));
  const shareAtStart = useSharedValue(0);
  // The UI thread compares against this to tell whether a step has changed, without waiting for
  // React state.
  const reported = useSharedValue(value);
  const isDragged = useSharedValue(false);

  useEffect(() => {
    reported.set(current);
    if (!isDragged.get())
      share.set(max > min ? Math.min(1, Math.max(0, (current - min) / (max - min))) : 0);
  }, [current, min, max, reported, isDragged, share]);

  const report = (next: number) => {
    setCurrent(next);
    onValueChange?.(next);
  };
  const complete = (next: number) => onSlidingComplete?.(next);
  const start = () => onSlidingStart?.();

  // The thumb follows the finger smoothly while the value jumps from step to step. `reported` is
  // set before the call to React is scheduled, so the next movement within the same step sends
  // nothing.
  const moveTo = (place: number) => {
    'worklet';
    const clamped = Math.min(1, Math.max(0, place));
    share.set(clamped);
    const next = valueAt(clamped);
    if (next === reported.get()) return;
    reported.set(next);
    scheduleOnRN(report, next);
  };
  // Slides the thumb from where the finger left it to the exact place of the reported step. It
  // relies on `moveTo` having set `reported` before.
  const settle = () => {
    'worklet';
    isDragged.set(false);
    share.set(withTiming(shareOf(reported.get()), { duration: motion.duration.fast }));
    scheduleOnRN(complete, reported.get());
  };
  // Needs a few points of sideways movement to begin and fails on a clearly vertical one, which
  // leaves the page free to scroll.
  const pan = Gesture.Pan()
    .activeOffsetX([-4, 4])
    .failOffsetY([-12, 12])
    .hitSlop({ vertical: 12 })
    .onStart(() => {
      isDragged.set(true);
      // The translation counts from the start of the drag, so it is added to this place. With a
      // track of 324 and a thumb of 24, moving 150 points adds 0.5.
      shareAtStart.set(share.get());
      scheduleOnRN(start);
    })
    .onUpdate(({ translationX }) =>
      moveTo(shareAtStart.get() + translationX / (trackWidth.get() - thumbWidth.get())),
    )
    .onEnd(settle);
  const tap = Gesture.Tap()
    .hitSlop({ vertical: 12 })
    .onEnd(({ x }) => {
      // Puts the middle of the thumb under the finger. With the same widths, a tap at 162 gives
      // (162 - 12) / 300, which is 0.5. A tap doesn't call `onSlidingStart`.
      moveTo((x - thumbWidth.get() / 2) / (trackWidth.get() - thumbWidth.get()));
      settle();
    });

  const thumbMove = useAnimatedStyle(() => ({
    transform: [{ translateX: share.get() * Math.max(0, trackWidth.get() - thumbWidth.get()) }],
  }));
  // The fill is as wide as the track and is shifted left until its right edge meets the middle of
  // the thumb. At place 0.5 with widths 324 and 24 the shift is 150 + 12 - 324 = -162, so half
  // stays visible. The track must clip its overflow for this to work.
  const fillMove = useAnimatedStyle(() => {
    const thumb = share.get() * (trackWidth.get() - thumbWidth.get());
    return { transform: [{ translateX: thumb + thumbWidth.get() / 2 - trackWidth.get() }] };
  });

  const stepBy = (steps: number) => {
    // Home and End arrive as infinite steps, which the clamp turns into `min` or `max` before the
    // place is worked out.
    const next = valueAt(shareOf(Math.min(max, Math.max(min, current + steps * stepSize))));
    if (next === current) return;
    report(next);
    complete(next);
  };
  const track: SliderTrackProps = {
    trackStyle: [styles.track, { backgroundColor: trackColor ?? colors.B05 }, trackStyle],
    activeTrackStyle: [styles.fill, { backgroundColor: activeTrackColor ?? colors.B07 }, fillMove],
  };
  const thumb: SliderThumbProps = {
    onLayout: ({ nativeEvent }) => thumbWidth.set(nativeEvent.layout.width),
    sliderStyle: [styles.thumb, sliderStyle, thumbMove],
    panHandlers: {
      ...names,
      testID: testIDs.SLIDER,
      accessible: true,
      role: 'slider',
      'aria-valuemin': min,
      'aria-valuemax': max,
      'aria-valuenow': current,
      accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
      onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
        stepBy(nativeEvent.actionName === 'increment' ? 1 : -1),
      ...(Platform.OS === 'web' && {
        tabIndex: 0,
        onKeyDown: (event: KeyboardEvent) => {
          const steps = keySteps[event.key];
          if (steps === undefined) return;
          // Keeps the page from scrolling on the keys handled here; others keep their usual
          // effect.
          event.preventDefault();
          stepBy(steps);
        },
      }),
    },
  };

  // The tap counts only once the pan has failed, so one touch can't end as both.
  return (
    <GestureDetector gesture={Gesture.Exclusive(pan, tap)} touchAction="pan-y">
      <View
        style={[styles.container, containerStyle]}
        onLayout={({ nativeEvent }) => trackWidth.set(nativeEvent.layout.width)}
      >
        {renderTrack ? (
          renderTrack(track)
        ) : (
          <View testID={testIDs.TRACK} style={track.trackStyle}>
            <Animated.View testID={testIDs.ANIMATED_TRACK} style={track.activeTrackStyle} />
          </View>
        )}
        {renderSlider ? (
          renderSlider(thumb)
        ) : (
          <Animated.View
            {...thumb.panHandlers}
            onLayout={thumb.onLayout}
            style={[{ backgroundColor: activeTrackColor ?? colors.B07 }, thumb.sliderStyle]}
          />
        )}
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  container: { minHeight: 24, justifyContent: 'center' },
  track: { width: '100%', height: 4, borderRadius: 2, overflow: 'hidden' },
  fill: { position: 'absolute', width: '100%', height: '100%' },
  thumb: { position: 'absolute', width: 24, height: 24, borderRadius: radius.l },
});
