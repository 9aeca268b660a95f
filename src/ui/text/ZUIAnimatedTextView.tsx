import type { ComponentProps } from 'react';
import Animated from 'react-native-reanimated';

import { type KitTextProps, useTextProps } from './useTextProps';

type AnimatedStyle = ComponentProps<typeof Animated.Text>['style'];

/** `ZUITextView` with a style that may change on the UI thread. */
export function ZUIAnimatedTextView(props: KitTextProps<AnimatedStyle>) {
  return <Animated.Text {...useTextProps(props, { variant: 'Body2-Reg', color: 'B01' })} />;
}
