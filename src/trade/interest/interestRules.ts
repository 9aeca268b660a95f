/*
 * Turns a balance and a rate into a status and into texts, all measured against the two thresholds
 * from the constants. Numbers go through the decimal helpers, and dollar amounts leave through one
 * writer, so they look alike wherever they are quoted.
 */
import { NotOptedUserStatusEnum, StockCurrencyEnum } from '@/constants/trade';
import { renderPercentage } from '@/localisation/amounts';
import { getFormattedBalanceValue } from '@/localisation/getFormattedBalanceValue';
import { type Numeric, product, sum, toDecimal } from '@/utils/decimal';

import { FUNDS_LOWER_THRESHOLD_IN_USD, FUNDS_THRESHOLD_IN_USD } from './constants';

/** Stands for a figure that isn't known. */
const NO_FIGURE = '–';

export const writeDollars = (amount: Numeric) =>
  getFormattedBalanceValue(amount, StockCurrencyEnum.USD);

export const writeRate = (rate: Numeric) => renderPercentage(rate) || NO_FIGURE;

/** For the texts that quote the threshold. */
export const THRESHOLD_VALUES = { value: writeDollars(FUNDS_THRESHOLD_IN_USD) };

export function getNotOptedUserStatus(amount: number): NotOptedUserStatusEnum {
  // The higher threshold has to be tested first, since an amount that reaches it also passes the
  // lower one.
  if (amount >= FUNDS_THRESHOLD_IN_USD) return NotOptedUserStatusEnum.HAS_FUNDS;
  return amount >= FUNDS_LOWER_THRESHOLD_IN_USD
    ? NotOptedUserStatusEnum.CLOSE_TO_THRESHOLD
    : NotOptedUserStatusEnum.WAY_BELOW_THRESHOLD;
}

export const writeMissingAmount = (balance: Numeric) =>
  writeDollars(sum([balance]).neg().plus(FUNDS_THRESHOLD_IN_USD));

/** What a balance earns in a year at the account's rate, without compounding. */
export function getEarningsTexts(balance: Numeric, accountRate: Numeric) {
  // Below the threshold the rate is 0 and not unknown: 5,000 at 4 gives 0% and US$0.00, while
  // 10,000 at a missing rate gives two dashes.
  const rate = sum([balance]).gte(FUNDS_THRESHOLD_IN_USD) ? toDecimal(accountRate) : 0;
  return {
    balance: writeDollars(balance),
    rate: writeRate(rate),
    earnings: rate === undefined ? NO_FIGURE : writeDollars(product(balance, rate).div(100)),
  };
}
