import { Pressable } from 'react-native';
import Animated from 'react-native-reanimated';

export { useReducedMotion } from 'react-native-reanimated';

/** A view whose style may say how it moves: `animationName`, `transitionProperty` and what goes with them. */
export const MovingView = Animated.View;
export const MovingPressable = Animated.createAnimatedComponent(Pressable);
