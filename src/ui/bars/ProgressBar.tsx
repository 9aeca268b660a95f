/*
 * Draws a thin track with a fill whose width follows a shared value. That value starts at
 * `initialProgress`, and an effect then brings it to `progress`, at once or as a timed animation.
 * A caller can thus mount the bar at an earlier place and let it glide on from there. Screen
 * readers are told the target, not the moving value.
 */
import { type RefObject, useEffect } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { motion } from '@/ui/theme/tokens';
import { makeStyles, type PartialTheme } from '@/ui/theme/useTheme';

interface ProgressBarProps {
  /** Says what goes on. */
  'aria-label'?: string;
  /** From 0 to 1. */
  progress: number;
  initialProgress?: number;
  /** Whether the bar moves to its place; read when the progress changes. */
  animate?: RefObject<boolean>;
  /** Width to start from; the bar grows into the room that there is. */
  defaultWidth?: number;
  onLayout?: (event: LayoutChangeEvent) => void;
  theme?: PartialTheme;
}

export function ProgressBar({
  'aria-label': label,
  progress,
  initialProgress = progress,
  animate,
  defaultWidth = 0,
  onLayout,
  theme,
}: ProgressBarProps) {
  const styles = useStyles({ theme });
  // Takes `initialProgress` on the first render only; a later change of it moves nothing.
  const shown = useSharedValue(initialProgress);
  useEffect(() => {
    // The ref is read when the effect runs, so flipping it causes no render and starts no movement
    // by itself. Without a ref the bar jumps.
    const isMoving = animate?.current ?? false;
    shown.set(isMoving ? withTiming(progress, { duration: motion.duration.slow }) : progress);
  }, [progress, animate, shown]);
  // A share of 0.25 becomes "25%". Nothing is clamped here; the track's hidden overflow cuts off a
  // fill above 100%.
  const fill = useAnimatedStyle(() => ({ width: `${100 * shown.get()}%` }));
  return (
    <View
      accessible
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(100 * progress)}
      onLayout={onLayout}
      style={[styles.track, { flexBasis: defaultWidth }]}
    >
      <Animated.View style={[styles.fill, fill]} />
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius }) => ({
  track: {
    flexGrow: 1,
    height: 4,
    overflow: 'hidden',
    borderRadius: radius.s,
    backgroundColor: colors.B05,
  },
  fill: { height: '100%', borderRadius: radius.s, backgroundColor: colors.B07 },
}));
