/*
 * Draws the dot that marks a selected point and animates its size. Whether it shows is mirrored
 * into React state to start the spring, while its position is read from shared values and follows
 * the finger without a render.
 */
import { useEffect } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

import type { SelectionPointProps } from '@/forms-charts/graph/PlainSelectionPoint';
import { useSharedState } from '@/ui/hooks/useSharedState';
import { makeStyles } from '@/ui/theme/useTheme';

const RADIUS = 6;
/**
 * Damping of 50 is below the critical 2 * √1000, about 63, so the dot slightly overshoots its size
 * before it settles.
 */
const SPRING = { mass: 1, stiffness: 1000, damping: 50, velocity: 0 };

type DotProps = Pick<SelectionPointProps, 'isActive' | 'circleX' | 'circleY' | 'color'>;

/** Springs up on the point under the finger, with a ring in its line's colour. */
export function PastReturnsSelectionDot({ isActive, circleX, circleY, color }: DotProps) {
  const styles = useStyles();
  const isShown = useSharedState(isActive);
  const radius = useSharedValue(0);
  useEffect(() => radius.set(withSpring(isShown ? RADIUS : 0, SPRING)), [isShown, radius]);
  // The scale is a share of the full size: a radius of 3 gives 0.5. It comes after the
  // translations, which it would otherwise shrink.
  const place = useAnimatedStyle(() => ({
    transform: [
      { translateX: circleX.get() },
      { translateY: circleY.get() },
      { scale: radius.get() / RADIUS },
    ],
  }));
  return <Animated.View style={[styles.dot, { borderColor: color }, place]} />;
}

/**
 * The negative offsets put the dot's centre, not its corner, on the point.
 */
const useStyles = makeStyles(({ colors }) => ({
  dot: {
    position: 'absolute',
    left: -RADIUS,
    top: -RADIUS,
    width: 2 * RADIUS,
    height: 2 * RADIUS,
    borderRadius: RADIUS,
    borderWidth: 2,
    backgroundColor: colors.N[1],
  },
}));
