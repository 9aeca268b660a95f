import { useSyncExternalStore } from 'react';

import { ExchangeEnum } from '@/constants/trade';
import { useAppSelector } from '@/store/hooks';
import { selectMarketHours } from '@/store/trade-account/selectors';
import { isInMarketHours } from '@/trade/orders/rules/marketHours';

const CHECK_INTERVAL = 5000;

export function watchClock(onTime: () => void) {
  const timer = setInterval(onTime, CHECK_INTERVAL);
  return () => clearInterval(timer);
}

/** Follows the clock; unknown without the market's hours. Funds that trade once a day are never open. */
export function useIsMarketOpen(exchange: ExchangeEnum): boolean | undefined {
  const hours = useAppSelector((state) => selectMarketHours(state, exchange));
  return useSyncExternalStore(
    watchClock,
    () => hours && exchange !== ExchangeEnum.UCITS && isInMarketHours(hours),
  );
}
