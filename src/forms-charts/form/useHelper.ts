import { useInsertionEffect, useRef, useState } from 'react';

/** A function that stays the same while it always does what the latest one does. */
export function useHelper<Args extends unknown[], Result>(run?: (...args: Args) => Result) {
  const latest = useRef(run);
  useInsertionEffect(() => {
    latest.current = run;
  });
  const [helper] = useState(
    () =>
      (...args: Args) =>
        typeof latest.current === 'function' ? latest.current(...args) : undefined,
  );
  return helper;
}
