import { useEffect, useRef } from 'react';

import { useLoad } from '@/app/request/useLoad';
import { useAppDispatch } from '@/store/hooks';
import { fetchOptionsDetails } from '@/trade/security/store/optionThunks';
import type { OptionContract, OptionDetail } from '@/trade/security/store/records';

/** The figures of this contract, and never those of one that was asked for before. */
export function useOptionDetails(
  underlyingTicker: string,
  contract: Pick<OptionContract, 'ticker' | 'country'> | undefined,
) {
  const dispatch = useAppDispatch();
  const stopAsking = useRef<() => void>(undefined);
  useEffect(() => () => stopAsking.current?.(), []);
  return useLoad<OptionDetail>(
    (done, failed) => {
      stopAsking.current?.();
      stopAsking.current =
        contract &&
        dispatch(
          fetchOptionsDetails(underlyingTicker, contract.country, contract.ticker, done, failed),
        );
    },
    { key: contract?.ticker, isEnabled: contract !== undefined },
  );
}
