/*
 * Reads the live tick for a security's price outside the regular hours, and falls back on the
 * caller's initial values where the tick has none.
 */
import type { ExchangeEnum } from '@/constants/trade';
import { selectTickerOutsideMarketHoursData } from '@/store/prices/selectors';
import { useFocusedSelector } from '@/store/prices/useFocusedSelector';

interface OutsideMarketHoursOptions {
  ticker: string;
  country: ExchangeEnum;
  initialOutsideMarketHoursPrice: number;
  initialOutsideMarketHoursPriceTimestamp: string | null | undefined;
}

/** The latest price that was paid before or after the regular hours. */
export function useOutsideMarketHoursData({
  ticker,
  country,
  initialOutsideMarketHoursPrice,
  initialOutsideMarketHoursPriceTimestamp,
}: OutsideMarketHoursOptions) {
  const tick = useFocusedSelector((state) =>
    selectTickerOutsideMarketHoursData(state, ticker, country),
  );
  // Price and time fall back separately. `Number` turns a price held as text into a number, '12.5'
  // into 12.5; the time keeps its form.
  return {
    outsideMarketHoursPrice: Number(tick?.cp ?? initialOutsideMarketHoursPrice),
    outsideMarketHoursPriceTimestamp: tick?.t ?? initialOutsideMarketHoursPriceTimestamp,
  };
}
