import { useEffect, useMemo } from 'react';

import { loaderController } from '@/store/ui/loaderController';

/** The full-screen loader of one component. The tag names it in reports; the loader goes with the component. */
export function useLoader(tag: string) {
  // Another controller couldn't hide what this one shows.
  const controller = useMemo(() => loaderController(tag), [tag]);
  useEffect(() => controller.hideLoader, [controller]);
  return controller;
}
