import { useEffect, useEffectEvent } from 'react';
import {
  cancelAnimation,
  Easing,
  ReduceMotion,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { useIsOnScreen } from '@/ui/hooks/useIsOnScreen';

export const PAGE_SECONDS = 10;

interface PageTimer {
  /** Another page begins anew. */
  page: string;
  seconds: number;
  /** Off, the time stands still, as it does while nobody can see the page. */
  isRunning: boolean;
  onEnd: () => void;
}

/** The time of a page, and how much of it has passed: from 0 to 1. */
export function usePageTimer({ page, seconds, isRunning, onEnd }: PageTimer) {
  const progress = useSharedValue(0);
  const isOnScreen = useIsOnScreen();
  const end = useEffectEvent(onEnd);
  useEffect(() => progress.set(0), [page, progress]);
  useEffect(() => {
    if (!isRunning || !isOnScreen) return;
    const duration = (1 - progress.get()) * seconds * 1000;
    progress.set(
      // It tells the time, also to those who want no motion.
      withTiming(1, { duration, easing: Easing.linear, reduceMotion: ReduceMotion.Never }),
    );
    const timer = setTimeout(end, duration);
    return () => {
      clearTimeout(timer);
      cancelAnimation(progress);
    };
  }, [page, seconds, isRunning, isOnScreen, progress]);
  return progress;
}
