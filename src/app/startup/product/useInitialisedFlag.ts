import type { ActionCreatorWithPayload } from '@reduxjs/toolkit';
import { useEffect } from 'react';

import { useAppDispatch } from '@/store/hooks';

/** Tells the product's screens as long as it is initialised. */
export function useInitialisedFlag(
  isInitialised: boolean,
  setter: ActionCreatorWithPayload<boolean>,
) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (isInitialised) dispatch(setter(true));
    return () => void dispatch(setter(false));
  }, [isInitialised, setter, dispatch]);
}
