import {
  setIsCashInitialised,
  setIsManagedInitialised,
  setIsWealthInitialised,
} from '@/store/user/slice';

import { useInitialisedFlag } from './useInitialisedFlag';
import { useWealthInit, type WealthProducts } from './useWealthInit';

export function WealthContextInitialise(products: WealthProducts) {
  const { isWealthInitialised, isCashInitialised, isManagedInitialised } = useWealthInit(products);
  useInitialisedFlag(isWealthInitialised, setIsWealthInitialised);
  useInitialisedFlag(isCashInitialised, setIsCashInitialised);
  useInitialisedFlag(isManagedInitialised, setIsManagedInitialised);
  return null;
}
