/*
 * Draws a track with a knob that must be dragged to at least the middle before onSlideComplete is
 * called. One shared value, offset, holds how far the knob has been pulled; the gesture writes it,
 * and the knob's width and the label's opacity follow from it. Keys, screen readers and their
 * clicks skip the drag through activate, which runs the same closing animation and makes the same
 * report.
 */
import type { KeyboardEvent } from 'react';
import { Platform, type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  interpolate,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular } from '@/forms-charts/icons/phosphor/arrow-right';
import { Spinner } from '@/ui/surfaces/Spinner';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useFrame } from '@/ui/theme/device';
import { textScaling } from '@/ui/theme/tokens';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

export const testIDs = addPackage({
  SLIDER_BUTTON: 'slider_button',
  SLIDE_TO_REVIEW: 'slide_to_review',
});

const Arrow = createIcon(regular, phosphor);

/**
 * Both sides together: it is taken off the frame's width once.
 */
const SIDE_MARGINS = 48;
const HEIGHT = 40;
/** The knob at rest. */
const SLIDER_WIDTH = 72;
/** After the release, in milliseconds: at the end of the track, and on the way back. */
const AT_END = 300;
/**
 * Counted from the release, so the pause at the end of the track is 500 - 300 = 200.
 */
const RETURN = 500;
/**
 * Stops the spring at 0, so the knob never gets narrower than at rest.
 */
const SPRING = { overshootClamping: true };

interface SlideButtonProps {
  label: string;
  /** For each slide, also while the work of the last one runs: the screen guards against that. */
  onSlideComplete: () => void;
  disabled?: boolean;
  showLoader?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Confirms what a stray tap must not set off. Keys and screen readers press it like a button. */
export function SlideButton({
  label,
  onSlideComplete,
  disabled = false,
  showLoader = false,
  style,
  testID = testIDs.SLIDER_BUTTON,
}: SlideButtonProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  const buttonWidth = useFrame().width - SIDE_MARGINS;
  // The largest offset. There the knob, 72 wide at rest, covers the whole track.
  const swipableWidth = buttonWidth - SLIDER_WIDTH;
  const isEnabled = !disabled && !showLoader;
  const offset = useSharedValue(0);

  const report = () => onSlideComplete();
  // Marked as a worklet because the gesture calls it on the UI thread, while activate calls it
  // from JavaScript. ReduceMotion.Never keeps the pause at the end even where the system asks for
  // less motion.
  const runToEnd = () => {
    'worklet';
    offset.set(
      withSequence(
        withTiming(swipableWidth, { duration: AT_END }),
        withDelay(RETURN - AT_END, withSpring(0, SPRING), ReduceMotion.Never),
      ),
    );
  };
  // Becomes active after 4 points sideways, so a tap never gets as far as onStart. A cancelled
  // drag arrives in onEnd with wasReleased false and springs back, however far it got.
  const pan = Gesture.Pan()
    .withTestId(testID)
    .enabled(isEnabled)
    .activeOffsetX([-4, 4])
    .hitSlop({ vertical: 4 })
    // A knob that is still on its way back must not count for the next slide.
    .onStart(() => offset.set(0))
    // A fast finger is beyond an end before the knob has got there.
    .onUpdate(({ translationX }) => offset.set(Math.min(swipableWidth, Math.max(0, translationX))))
    .onEnd((_, wasReleased) => {
      // Compares the knob's right edge with the middle of the track. On a track of 312, an offset
      // of 84 gives 156 and completes; 83 doesn't.
      if (wasReleased && offset.get() + SLIDER_WIDTH >= buttonWidth / 2) {
        runToEnd();
        // onEnd runs on the UI thread, and the caller's function has to run on the JavaScript one.
        scheduleOnRN(report);
      } else offset.set(withSpring(0, SPRING));
    });

  // The knob stretches instead of moving: its left edge stays, and its width goes from 72 to that
  // of the track.
  const stretch = useAnimatedStyle(() => ({ width: SLIDER_WIDTH + offset.get() }));
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(offset.get(), [0, swipableWidth], [1, 0], 'clamp'),
  }));

  // The gesture's enabled flag doesn't cover this path, so the check is repeated here.
  const activate = () => {
    if (!isEnabled) return;
    runToEnd();
    report();
  };
  // React Native's types lack these.
  const forBrowsers = Platform.OS === 'web' && {
    tabIndex: 0 as const,
    onKeyDown(event: KeyboardEvent) {
      // A key that is held down repeats its event, and must not confirm again and again.
      if ((event.key !== 'Enter' && event.key !== ' ') || event.repeat) return;
      // Keeps the space bar from scrolling the page.
      event.preventDefault();
      activate();
    },
    // A screen reader's click has no pointer behind it.
    onClick: ({ detail }: { detail: number }) => detail === 0 && activate(),
  };

  // A width passed in style changes the look only; the drag still reckons with buttonWidth.
  return (
    <GestureDetector gesture={pan} touchAction="pan-y">
      <View
        {...(forBrowsers as ViewProps)}
        accessible
        role="button"
        aria-label={label}
        aria-disabled={!isEnabled}
        aria-busy={showLoader}
        accessibilityActions={[{ name: 'activate' }]}
        onAccessibilityAction={activate}
        testID={testID}
        style={[styles.track, { width: buttonWidth }, disabled && styles.disabledTrack, style]}
      >
        <Animated.View style={[styles.label, fade]}>
          <ZUITextView
            variant="Sub3-Semi"
            color={disabled ? 'B03' : 'W01'}
            numberOfLines={1}
            maxFontSizeMultiplier={textScaling.controlLabel}
            testID={testIDs.SLIDE_TO_REVIEW}
          >
            {label}
          </ZUITextView>
        </Animated.View>
        <Animated.View style={[styles.knob, disabled && styles.disabledKnob, stretch]}>
          {showLoader ? (
            <View style={styles.spinner}>
              <Spinner color={colors.W01} size={20} />
            </View>
          ) : (
            <ZUIIcon source={Arrow} size={20} color="W01" />
          )}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/**
 * The label's margin equals the knob's width at rest, so the text is centred in the part of the
 * track that is left free.
 */
const useStyles = makeStyles(({ colors }) => ({
  track: {
    flexDirection: 'row',
    alignSelf: 'center',
    height: HEIGHT,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: colors.B07,
  },
  disabledTrack: { opacity: 0.9, backgroundColor: colors.B05 },
  label: { ...centred, flex: 1, marginLeft: SLIDER_WIDTH },
  knob: {
    ...centred,
    position: 'absolute',
    height: HEIGHT,
    borderRadius: 4,
    backgroundColor: colors.B02,
  },
  disabledKnob: { backgroundColor: colors.B04 },
  spinner: { ...centred, width: 50, height: HEIGHT },
}));
