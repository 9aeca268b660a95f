import { useEffect, useState } from 'react';
import {
  Easing,
  makeMutable,
  type SharedValue,
  useAnimatedStyle,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** A list that stays empty for so long shows what it has. */
const MAX_WAIT = 5000;

interface ListAnimation {
  isLoading?: boolean;
  isError?: boolean;
  /** The rows came in before and stand in their places at once. */
  animationShown?: boolean;
  animDuration?: number;
  staggerTiming?: number;
  /** How many rows move. It stays the same for the life of the list. */
  itemSize: number;
  onAnimComplete: () => void;
}

/** Lets the first rows of a list rise into their places, one after the other. */
export function useListAnimation({
  isLoading = false,
  isError = false,
  animationShown = false,
  animDuration = 600,
  staggerTiming = 50,
  itemSize,
  onAnimComplete,
}: ListAnimation) {
  // The compiler can't follow hooks in a row of fixed length.
  'use no memo';
  const [animOpacity] = useState(() =>
    Array.from({ length: itemSize }, () => makeMutable(animationShown ? 1 : 0)),
  );
  useEffect(() => {
    const show = (value: SharedValue<number> | undefined, delay = 0, onEnd?: () => void) =>
      value?.set(
        withDelay(
          delay,
          withTiming(
            1,
            { duration: animDuration, easing: Easing.out(Easing.exp) },
            (isFinished) => isFinished && onEnd && scheduleOnRN(onEnd),
          ),
        ),
      );
    const last = animOpacity.length - 1;
    if (isLoading || isError) {
      const timer = setTimeout(
        () => show(animOpacity[last], 0, onAnimComplete),
        isError ? 0 : MAX_WAIT,
      );
      return () => clearTimeout(timer);
    }
    animOpacity.forEach((value, index) =>
      show(value, staggerTiming * index, index === last ? onAnimComplete : undefined),
    );
    return undefined;
    // The rows come in once, whatever the caller's other values become.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [isLoading, isError]);
  const animStyles = animOpacity.map((value) =>
    // Their number never changes.
    // oxlint-disable-next-line react/rules-of-hooks
    useAnimatedStyle(() => ({
      opacity: value.get(),
      transform: [{ translateY: 400 * (1 - value.get()) }],
    })),
  );
  return { animOpacity, animStyles };
}
