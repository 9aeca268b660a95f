import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';

/** Calls the function again and again while the screen is focused. Without a delay it stands still. */
export function useInterval(run: () => void, delay?: number | null) {
  const latest = useRef(run);
  useEffect(() => {
    latest.current = run;
  });
  useFocusEffect(
    useCallback(() => {
      if (delay === null || delay === undefined) return;
      const timer = setInterval(() => latest.current(), delay);
      return () => clearInterval(timer);
    }, [delay]),
  );
}
