import { type DependencyList, type RefCallback, useCallback } from 'react';

/** A reference for a view that runs the function as soon as the view is there. */
export function useEffectWithRef<View>(
  run: (view: View) => void,
  dependencies: DependencyList = [],
): RefCallback<View> {
  // The compiler can't follow a list of dependencies that it doesn't see.
  'use no memo';
  return useCallback(
    (view: View | null) => {
      if (view) run(view);
    },
    // The caller says what the function depends on.
    // oxlint-disable-next-line react/exhaustive-deps react/use-memo
    dependencies,
  );
}
