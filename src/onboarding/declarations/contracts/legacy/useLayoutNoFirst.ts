import { type DependencyList, useLayoutEffect, useRef } from 'react';

/** Runs `effect` before the paint whenever `dependencies` have changed, but not on mounting. */
export function useLayoutNoFirst(effect: () => void, dependencies: DependencyList) {
  const last = useRef(dependencies);
  useLayoutEffect(() => {
    const hasChanged = dependencies.some((value, place) => !Object.is(value, last.current[place]));
    last.current = dependencies;
    if (hasChanged) effect();
  });
}
