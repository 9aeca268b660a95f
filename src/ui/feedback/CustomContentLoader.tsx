/*
 * Draws placeholder shapes in one SVG and lets them fade in and out together. The shapes come as
 * children and inherit their fill from the group around them, so one colour serves them all. The
 * animation sits on the wrapping view and is paused, not removed, while the screen is out of sight
 * or reduced motion is on.
 */
import type { ReactNode } from 'react';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { G } from 'react-native-svg';

import { SVGExt } from '@/forms-charts/icons/SVGExt';
import { useIsOnScreen } from '@/ui/hooks/useIsOnScreen';
import { SKELETON_COLORS } from '@/ui/theme/legacyColors';
import { motion } from '@/ui/theme/tokens';
import { useTheme } from '@/ui/theme/useTheme';

export interface CustomContentLoaderProps {
  variant?: keyof typeof SKELETON_COLORS;
  width?: number | `${number}%`;
  height?: number | `${number}%`;
  /** In place of the variant's. */
  backgroundColor?: string;
  /** Shapes without a colour, such as `TextBox`. */
  children?: ReactNode;
  testID?: string;
}

/**
 * One way of the pulse. It is played in alternating directions, so there and back takes two runs,
 * which is why each lasts half of `skeletonPulse`.
 */
const pulse = { from: { opacity: 1 }, to: { opacity: 0.55 } };

/** Bones in the shape of what is loading. They stand still where nobody sees them. */
export function CustomContentLoader({
  variant = 'grey',
  width = '100%',
  height = '100%',
  backgroundColor,
  children,
  testID,
}: CustomContentLoaderProps) {
  const { isDark } = useTheme();
  const isOnScreen = useIsOnScreen();
  const isReduced = useReducedMotion();
  // The dark theme overrides the requested variant; `backgroundColor` in turn wins over both.
  const colors = SKELETON_COLORS[isDark ? 'at-blue' : variant];
  return (
    <Animated.View
      aria-busy
      testID={testID}
      style={{
        width,
        height,
        animationName: pulse,
        animationDuration: motion.duration.skeletonPulse / 2,
        animationDirection: 'alternate',
        animationIterationCount: 'infinite',
        animationTimingFunction: 'ease-in-out',
        animationPlayState: isOnScreen && !isReduced ? 'running' : 'paused',
      }}
    >
      <SVGExt width="100%" height="100%">
        <G fill={backgroundColor ?? colors.foregroundColor}>{children}</G>
      </SVGExt>
    </Animated.View>
  );
}
