import { useEffect, useEffectEvent } from 'react';

/** Calls the function once when the time is over, counted from when it gets one. Without a delay it waits. */
export function useTimeout(run: () => void, delay: number | undefined) {
  const end = useEffectEvent(run);
  useEffect(() => {
    if (delay === undefined) return;
    const timer = setTimeout(() => end(), delay);
    return () => clearTimeout(timer);
  }, [delay]);
}
