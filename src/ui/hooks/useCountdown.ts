import { useState } from 'react';

import { useInterval } from './useInterval';

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** Minutes and seconds that are left. From zero on, `onFinish` is called each second. */
export function useCountdown(seconds: number, onFinish: () => void) {
  const [left, setLeft] = useState(seconds);
  const [start, setStart] = useState(seconds);
  if (seconds !== start) {
    setStart(seconds);
    setLeft(seconds);
  }
  useInterval(() => (left > 0 ? setLeft(left - 1) : onFinish()), 1000);
  return `${twoDigits(Math.floor(left / 60))}:${twoDigits(left % 60)}`;
}
