import { getStockId } from '@/constants/security';
import { AlertType } from '@/constants/trade';
import type { Ticker, TradableSecurity } from '@/trade/security/store/records';

import type { Alert, Holding } from './slice';

/** Movement alerts are a setting of the account, not an entry in the list of targets. */
export const filterTPAData = (alerts: readonly Alert[]) =>
  alerts.filter(
    ({ alertType }) => alertType === AlertType.TARGET_PRICE || alertType === AlertType.AVERAGE_COST,
  );

/** Each security once: several alerts may watch it. */
export const fetchTPATickers = (alerts: readonly Alert[]): Ticker[] => [
  ...new Map(alerts.map(({ ticker }) => [getStockId(ticker), ticker])).values(),
];

/** The alerts with what is known of their securities. By ticker and market: "BHP" is listed on two. */
export function mergeTPAwithStockData(
  securities: readonly TradableSecurity[],
  alerts: readonly Alert[],
) {
  const byId = new Map(securities.map((security) => [getStockId(security), security]));
  return alerts.map((alert) => ({ ...byId.get(getStockId(alert)), ...alert }));
}

/**
 * The alerts on a security. By ticker alone: the market in the stock id isn't compared. A target from the average
 * cost needs a holding that has one.
 */
export function checkStockInTpaData(
  stockId: string,
  alerts: readonly Alert[],
  holdings: Readonly<Partial<Record<string, Holding>>>,
) {
  const [symbol] = stockId.split(':');
  return alerts.filter(
    ({ alertType, ticker }) =>
      ticker.symbol === symbol &&
      (alertType !== AlertType.AVERAGE_COST || holdings[getStockId(ticker)]),
  );
}
