import { useRef } from 'react';

import { useTimeout } from '@/ui/hooks/useTimeout';

import type { SwipeRowHandle } from './SwipeRow';

const OPENS_AT = 700;
const CLOSES_AT = 1800;

/** For the first row of a list: it slides aside once by itself, to show how a row is deleted. */
export function useSwipeDemo(isDue: boolean, onEnd: () => void) {
  const row = useRef<SwipeRowHandle>(null);
  useTimeout(() => row.current?.openRight(), isDue ? OPENS_AT : undefined);
  useTimeout(
    () => {
      row.current?.close();
      onEnd();
    },
    isDue ? CLOSES_AT : undefined,
  );
  return row;
}
