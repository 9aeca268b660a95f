import Big from 'big.js';

import { CASHBACK_FEE_LIMIT } from '@/constants/discover';
import { StockCurrencyEnum } from '@/constants/trade';
import { renderPriceValue } from '@/localisation/amounts';

/** Percent of the trading fee; the server sends it as a text. */
export type CashbackPercentage = number | string;

const toPercent = (percentage: CashbackPercentage | undefined) =>
  Number.parseFloat(String(percentage));

/** "0" is no offer either. */
export const hasCashback = (percentage: CashbackPercentage | undefined) =>
  toPercent(percentage) > 0;

/** The most that one order brings back: "US$1.49". */
export function getCashbackValue(percentage: CashbackPercentage | undefined): string {
  const percent = toPercent(percentage);
  const value = new Big(CASHBACK_FEE_LIMIT)
    .times(Number.isFinite(percent) ? percent : 100)
    .div(100);
  return renderPriceValue(value.round(2, Big.roundHalfUp), StockCurrencyEnum.USD);
}
