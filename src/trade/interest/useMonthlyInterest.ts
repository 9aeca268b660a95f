import { useState } from 'react';

import { useStoreLoad } from '@/app/request/useStoreLoad';
import { useAppSelector } from '@/store/hooks';
import { fetchMonthlyInterestEarningData } from '@/store/trade-account/cashThunks';
import { selectMonthlyInterest, selectMonthlyInterestMeta } from '@/store/trade-account/selectors';

/** The payouts. Where they were asked for while the screen opened, it asks again only after a failure. */
export function useMonthlyInterest(isFetchTriggered: boolean) {
  const interest = useAppSelector(selectMonthlyInterest);
  const { error } = useAppSelector(selectMonthlyInterestMeta);
  const [isOwnLoad, setOwnLoad] = useState(!isFetchTriggered);
  const load = useStoreLoad(fetchMonthlyInterestEarningData(), { isEnabled: isOwnLoad });
  return {
    interest,
    hasFailed: !interest && (isOwnLoad ? !load.isLoading : error !== null),
    retry: isOwnLoad ? load.retry : () => setOwnLoad(true),
  };
}
