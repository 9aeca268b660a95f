import type { ViewProps } from 'react-native';
import Animated, {
  makeMutable,
  ReduceMotion,
  useAnimatedStyle,
  withSpring,
  withTiming,
} from 'react-native-reanimated';

import { FADE_IN, FADE_OUT, RISE, toasts } from './toastQueue';

// Shared by all layers, so that a toast goes on undisturbed when a sheet above or below it changes.
const offset = makeMutable(RISE);
const opacity = makeMutable(1);
const fade = (duration: number) => ({ duration, reduceMotion: ReduceMotion.Never });

toasts.subscribe(() => {
  const shown = toasts.getShown();
  if (!shown) offset.set(RISE);
  else if (shown.isLeaving) opacity.set(withTiming(0, fade(FADE_OUT)));
  else if (shown.entry === 'fade') opacity.set(withTiming(1, fade(FADE_IN)));
  else {
    opacity.set(1);
    offset.set(withSpring(0));
  }
});

/** Lets what is inside come and go as the toast that is shown does. */
export function ToastMovement(props: ViewProps) {
  const style = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateY: offset.get() }],
  }));
  return <Animated.View {...props} style={style} />;
}
