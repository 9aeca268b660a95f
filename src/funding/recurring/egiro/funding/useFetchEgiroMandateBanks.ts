import { useEffect, useEffectEvent } from 'react';

import { useEgiroEnabled } from '@/funding/recurring/egiro/useEgiroEnabled';
import {
  getHasLimitedEgiroBanks,
  getHasPendingMandateBanks,
  getHasUnverifiedEgiroBanks,
  getIsEgiroBanksFetched,
} from '@/funding/recurring/store/egiroSelectors';
import { fetchEgiroMandateBanks } from '@/funding/recurring/store/egiroThunks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** Loads the customer's mandates as a screen opens, unless they are there and none is waiting to change. */
export function useFetchEgiroMandateBanks(onFailure?: () => void) {
  const dispatch = useAppDispatch();
  const { isEgiroEnabled } = useEgiroEnabled();
  const isEgiroBanksFetched = useAppSelector(getIsEgiroBanksFetched);
  const hasUnverified = useAppSelector(getHasUnverifiedEgiroBanks);
  // The phone keeps the lists, and a link ends without the customer's doing.
  const hasLimited = useAppSelector(getHasLimitedEgiroBanks);
  const hasPending = useAppSelector(getHasPendingMandateBanks);

  const fetchIfDue = useEffectEvent(() => {
    if (!isEgiroBanksFetched || hasUnverified || hasLimited || hasPending)
      dispatch(fetchEgiroMandateBanks(undefined, onFailure));
  });
  // A link opens the screen before the account's features are known.
  useEffect(() => {
    if (isEgiroEnabled) fetchIfDue();
  }, [isEgiroEnabled]);
  return { isEgiroBanksFetched };
}
