/*
 * Reads the payouts from the store and runs in one of two modes: relying on a request made
 * elsewhere, or loading by itself. The switch goes one way, and failure is judged by the store's
 * error before it and by the own load after it.
 */
import { useState } from 'react';

import { useOnReturn } from '@/app/navigation/useOnReturn';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { useAppSelector } from '@/store/hooks';
import { fetchMonthlyInterestEarningData } from '@/store/trade-account/cashThunks';
import { selectMonthlyInterest, selectMonthlyInterestMeta } from '@/store/trade-account/selectors';

/** The payouts. Where the screen's opening has asked for them, it asks itself on a return or after a failure. */
export function useMonthlyInterest(isFetchTriggered: boolean) {
  const interest = useAppSelector(selectMonthlyInterest);
  const { error } = useAppSelector(selectMonthlyInterestMeta);
  // Only the first render's argument counts.
  const [isOwnLoad, setOwnLoad] = useState(!isFetchTriggered);
  const load = useStoreLoad(fetchMonthlyInterestEarningData(), {
    isEnabled: isOwnLoad,
    refreshOnFocus: true,
  });
  const loadOneself = () => setOwnLoad(true);
  // Needed until the switch; afterwards refreshOnFocus covers returns.
  useOnReturn(loadOneself, !isOwnLoad);
  return {
    interest,
    hasFailed: !interest && (isOwnLoad ? !load.isLoading : error !== null),
    retry: isOwnLoad ? load.retry : loadOneself,
  };
}
