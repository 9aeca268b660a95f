import { useEffect, useSyncExternalStore } from 'react';

import type { ExchangeEnum } from '@/constants/trade';
import { getStore } from '@/store/access';
import { useAppDispatch } from '@/store/hooks';
import { areMarketHoursOver, fetchMarketHours } from '@/store/trade-account/accountDataThunks';
import { selectMarketHours } from '@/store/trade-account/selectors';
import { useIsInFront } from '@/ui/hooks/useIsInFront';

import { watchClock } from './useIsMarketOpen';

const MINUTE = 60_000;

/** Asks for a market's hours again once those that are held are over: a page may stay open overnight. */
export function useMarketHoursRefresh(exchange: ExchangeEnum) {
  const dispatch = useAppDispatch();
  const isInFront = useIsInFront();
  // Once a minute until there are others: a phone that wakes up may not have found its network yet.
  const minuteToAsk = useSyncExternalStore(watchClock, () => {
    const state = getStore().getState();
    const areOver = selectMarketHours(state, exchange) && areMarketHoursOver(state, exchange);
    return areOver ? Math.floor(Date.now() / MINUTE) : undefined;
  });
  useEffect(() => {
    if (isInFront && minuteToAsk !== undefined) dispatch(fetchMarketHours(exchange));
  }, [dispatch, exchange, isInFront, minuteToAsk]);
}
