import Animated from 'react-native-reanimated';

import { Box } from './Box';

/** A `Box` that also takes animated styles, and a way to enter and to leave. */
export const AnimatedBox = Animated.createAnimatedComponent(Box);
