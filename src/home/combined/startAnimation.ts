import type { ComponentProps } from 'react';
import Animated, { useReducedMotion } from 'react-native-reanimated';

import { motion } from '@/ui/theme/tokens';

/** A place for each part of a home that comes in: rows 0 to 2, notification 4, cards 5. */
export type StartAnimStyles = readonly ComponentProps<typeof Animated.View>['style'][];

const SLOTS = [0, 1, 2, 3, 4, 5];
const STAGGER = 40;

const fade = { from: { opacity: 0 }, to: { opacity: 1 } };
const rise = {
  from: { opacity: 0, transform: [{ translateY: 16 }] },
  to: { opacity: 1, transform: [{ translateY: 0 }] },
};

const rising: StartAnimStyles = SLOTS.map((slot) => ({
  animationName: rise,
  animationDuration: motion.duration.standard,
  animationDelay: slot * STAGGER,
  animationTimingFunction: 'ease-out',
  animationFillMode: 'backwards',
}));
const fading: StartAnimStyles = SLOTS.map(() => ({
  animationName: fade,
  animationDuration: motion.reducedMotion.duration,
}));

/** The parts of a home rise one after the other. */
export const useStartAnimation = () => (useReducedMotion() ? fading : rising);
