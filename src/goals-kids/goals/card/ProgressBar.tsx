/*
 * Draws progress by sliding a full-width fill inside a clipping track instead of changing its
 * width. An effect gets the target offset from getFillOffset, using the progress and the measured
 * width, and animates one shared value towards it. The fill and the label both take their position
 * from that value, which keeps them together.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { get2PlaceDecimalNumber } from '@/localisation/amounts';
import { getColor } from '@/ui/theme/appTheme';
import { face } from '@/ui/theme/tokens';

import { getFillOffset } from './goalFigures';

const DURATION = 400;
/** Until the bar is measured. */
const ASSUMED_WIDTH = 1000;
/**
 * Where the label starts while the fill is no wider than its minimum.
 */
const LABEL_START = 8;
/**
 * How far from the right end the label starts when the bar is full, which leaves room for its
 * text.
 */
const LABEL_END = 40;

interface ProgressBarProps {
  /** Says what grows. */
  'aria-label'?: string;
  /** From 0 to 1. */
  progress: number;
  /**
   * Also the corner radius of the track and the fill, so their ends are fully round.
   */
  height?: number;
  /** Of the filled part, however little there is. */
  minWidthIfProgress?: number;
  progressTextColor?: string;
  filledColor?: string;
  unfilledColor?: string;
  /** The percentage, unless told. */
  progressText?: string;
  progressTextSize?: number;
}

/** A bar whose percentage moves along with its end. */
export function ProgressBar({
  'aria-label': label,
  progress,
  height = 40,
  minWidthIfProgress = 40,
  progressTextColor = getColor('N.15'),
  filledColor = getColor('GT.4'),
  unfilledColor = getColor('GT.1'),
  progressText,
  progressTextSize = 8,
}: ProgressBarProps) {
  const [width, setWidth] = useState(ASSUMED_WIDTH);
  // Starts with the fill pushed out of the track by the whole assumed width, so the bar grows from
  // empty when it appears.
  const offset = useSharedValue(-ASSUMED_WIDTH);
  useEffect(() => {
    // At a width of 300 and a minimum of 40, a progress of 0.5 gives (300 - 40) * -0.5 = -130, so
    // 170 are filled. The first layout changes `width`, which runs this again and sends the
    // animation to the new target.
    const next = getFillOffset(progress, width, minWidthIfProgress);
    offset.set(withTiming(next, { duration: DURATION }));
  }, [progress, width, minWidthIfProgress, offset]);

  const fill = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  // At a width of 300 and a minimum of 40 the label stays at 8 for offsets from -300 to -260, then
  // moves on to 260 at offset 0; at -130 it is at 134. Clamping holds it at 8 while the offset is
  // still below -300, as it can be right after the bar is measured.
  const text = useAnimatedStyle(() => ({
    transform: [
      {
        translateX: interpolate(
          offset.get(),
          [-width, minWidthIfProgress - width, 0],
          [LABEL_START, LABEL_START, width - LABEL_END],
          Extrapolation.CLAMP,
        ),
      },
    ],
  }));
  return (
    <View
      accessible
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(100 * progress)}
      style={[styles.track, { height, borderRadius: height, backgroundColor: unfilledColor }]}
      onLayout={({ nativeEvent }) => {
        // A screen that is hidden in a browser measures 0.
        if (nativeEvent.layout.width > 0) setWidth(nativeEvent.layout.width);
      }}
    >
      <Animated.View
        style={[styles.fill, { borderRadius: height, backgroundColor: filledColor }, fill]}
      />
      <Animated.Text
        numberOfLines={1}
        // The label has to fit into the bar.
        maxFontSizeMultiplier={1}
        style={[
          styles.text,
          face('Montserrat-SemiBold')(progressTextSize, progressTextSize * 1.4),
          { color: progressTextColor },
          text,
        ]}
      >
        {progressText ?? `${get2PlaceDecimalNumber(progress * 100)}%`}
      </Animated.Text>
    </View>
  );
}

const styles = StyleSheet.create({
  track: { width: '100%', overflow: 'hidden', justifyContent: 'center' },
  fill: { position: 'absolute', width: '100%', height: '100%' },
  text: { position: 'absolute', left: 0 },
});
