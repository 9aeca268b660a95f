import { useRef } from 'react';

import { noteAct } from '@/app/navigation/customerStep';

/** Milliseconds in which a second press does nothing, unless a control sets its own. Tests set 0. */
export const pressThrottle = { time: 1_000 };

const isPromise = (value: unknown): value is Promise<unknown> =>
  typeof (value as { then?: unknown } | undefined)?.then === 'function';

/**
 * Lets the first press through at once and swallows the next ones until `ms` have passed and the
 * promise that the first one returned is settled. With 0 only the promise counts.
 */
export function useThrottleFunction<Args extends unknown[]>(
  run: ((...args: Args) => unknown) | undefined,
  ms = pressThrottle.time,
) {
  const last = useRef(-Infinity);
  const isBusy = useRef(false);
  return (...args: Args) => {
    const now = Date.now();
    // Either way: a clock that has been set back must not hold the button until it catches up.
    if (isBusy.current || Math.abs(now - last.current) < ms) return;
    last.current = now;
    noteAct();
    const result = run?.(...args);
    if (!isPromise(result)) return;
    isBusy.current = true;
    void result.finally(() => {
      isBusy.current = false;
    });
  };
}
