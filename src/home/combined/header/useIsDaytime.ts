import { useEffect, useState } from 'react';

import { useAppState } from '@/services/useAppState';

import { getTimeoutDuration, isDaytime } from './dayTime';

/** Changes by itself in the morning and in the evening. */
export function useIsDaytime(): boolean {
  const [isDay, setDay] = useState(isDaytime);
  // Timers stand still in the background.
  const isInFront = useAppState() === 'active';
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const update = () => {
      setDay(isDaytime());
      timer = setTimeout(update, getTimeoutDuration());
    };
    update();
    return () => clearTimeout(timer);
  }, [isInFront]);
  return isDay;
}
