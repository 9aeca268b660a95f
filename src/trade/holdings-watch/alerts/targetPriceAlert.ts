import { AlertType } from '@/constants/trade';
import { renderPriceValue } from '@/localisation/amounts';
import type { Alert, Holding } from '@/store/trade-account/slice';
import type { TradableSecurity } from '@/trade/security/store/records';

/** An alert with what is known of its security. The `value` of an average-cost alert is a percentage. */
export interface TargetPriceAlert extends Alert, Partial<Omit<TradableSecurity, 'ticker'>> {
  /** Only for an alert from the average cost. */
  averagePrice?: number;
}

export const getAverageCost = (holding?: Holding) =>
  holding?.units ? holding.cost / holding.units : undefined;

/** The price at which it goes off. */
export function renderTargetPrice({
  alertType,
  ticker,
  value,
  currency,
  averagePrice = 0,
}: Omit<TargetPriceAlert, 'alertId'>) {
  const isFromCost = alertType === AlertType.AVERAGE_COST;
  const price = isFromCost ? (averagePrice * (100 + Number(value))) / 100 : value;
  return renderPriceValue(price, currency, ticker.country);
}

export const withSign = (percentage: number) => `${percentage > 0 ? '+' : ''}${percentage}%`;
