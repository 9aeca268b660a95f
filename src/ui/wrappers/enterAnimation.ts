import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { deviceUtils } from '@/ui/theme/device';

/** Milliseconds in which a screen's content comes in. */
export const ENTER_ANIMATION_DURATION = 250;

/** How far under its place the content starts. */
const INITIAL_CONTENT_Y_OFFSET = 0.4 * deviceUtils.height;

/** Of the tabs that some managed-portfolio screens float at the bottom. */
export const SECONDARY_TAB_HEIGHT = 40;

/** Lets content slide up and fade in once `start` is called. Calling it again moves nothing. */
export function useEnterAnimation() {
  const offset = useSharedValue(INITIAL_CONTENT_Y_OFFSET);
  const style = useAnimatedStyle(() => ({
    opacity: 1 - Math.min(1, Math.max(0, offset.get() / INITIAL_CONTENT_Y_OFFSET)),
    transform: [{ translateY: offset.get() }],
  }));
  const start = () =>
    offset.set(
      withTiming(0, { duration: ENTER_ANIMATION_DURATION, easing: Easing.inOut(Easing.ease) }),
    );
  return { start, style };
}
