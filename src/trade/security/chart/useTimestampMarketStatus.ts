import type { ExchangeEnum } from '@/constants/trade';
import type { DateValue } from '@/localisation/dates';
import { useAppSelector } from '@/store/hooks';
import { selectMarketHours } from '@/store/trade-account/selectors';

import { getTimestampMarketStatus } from './marketStatus';

/** Where a price's time lies in its market's day; nothing until the market's hours are known. */
export function useTimestampMarketStatus(timestamp: DateValue, exchange: ExchangeEnum | undefined) {
  const hours = useAppSelector((state) => exchange && selectMarketHours(state, exchange));
  return timestamp && exchange && hours
    ? getTimestampMarketStatus(timestamp, exchange, hours)
    : null;
}
