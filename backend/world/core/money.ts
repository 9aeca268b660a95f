import Big from 'big.js';

import type { Currency } from '@/constants/countries';
import { NO_OF_DECIMAL } from '@/constants/money';
import type { ExchangeEnum } from '@/constants/trade';

/** Half up to the cent, as everywhere that money moves. */
export const toCents = (amount: Big | number) => new Big(amount).round(2, Big.roundHalfUp);

/** As it stands in a text: "1,250.00". */
export const written = (amount: Big) =>
  Number(amount.toFixed(2)).toLocaleString('en', { minimumFractionDigits: 2 });

/** Of a security, with the decimals that its market has: "147,135.94". */
export const writtenPrice = (price: number, market: ExchangeEnum) =>
  price.toLocaleString('en', {
    minimumFractionDigits: 2,
    maximumFractionDigits: NO_OF_DECIMAL.TICKER_PRICE[market],
  });

export const total = (amounts: Iterable<Big | number>) => {
  let sum = new Big(0);
  for (const amount of amounts) sum = sum.plus(amount);
  return sum;
};

export const smaller = (one: Big, other: Big) => (one.lt(other) ? one : other);

/**
 * Shares of a whole, in percent with two decimals, that add up to exactly 100 (or to
 * `sum`): what rounding leaves over goes to those that lost most by it.
 */
export function shares(parts: readonly number[], sum = 100): number[] {
  const whole = parts.reduce((all, part) => all + part, 0);
  if (!(whole > 0)) return parts.map(() => 0);
  const hundredths = Math.round(sum * 100);
  const exact = parts.map((part) => (part / whole) * hundredths);
  const floors = exact.map(Math.floor);
  const left = hundredths - floors.reduce((all, part) => all + part, 0);
  const lucky = exact
    .map((value, index) => ({ index, lost: value - Math.floor(value) }))
    .toSorted((one, other) => other.lost - one.lost)
    .slice(0, left);
  for (const { index } of lucky) floors[index] = (floors[index] ?? 0) + 1;
  return floors.map((part) => part / 100);
}

export const currencySigns: Record<Currency, string> = {
  SGD: 'S$',
  USD: 'US$',
  HKD: 'HK$',
  AUD: 'A$',
};

/** For prices and ratios. */
export const toTwoDecimals = (number: number) => Math.round(number * 100) / 100;
