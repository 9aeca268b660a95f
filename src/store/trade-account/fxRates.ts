import { type Numeric, product, sum } from '@/utils/decimal';

/** "(USD, SGD)" → decimal text: one unit of the first in the second. */
export type ConversionRates = Record<string, string>;

/** An amount in the first currency times the entry is the amount in the second. */
export type FxRates = Record<string, Record<string, number>>;

export function getFxRates(rates: ConversionRates): FxRates {
  const table: FxRates = {};
  for (const [pair, text] of Object.entries(rates)) {
    const [from = '', to = ''] = pair.replace(/[(),]/g, '').split(' ');
    const rate = Number(text);
    // Without a rate the callers count the amount as it is; a zero would make it infinite.
    if (!(rate > 0)) continue;
    table[from] = { ...table[from], [to]: rate, [from]: 1 };
    // A rate that is given holds: the other way round, it can differ in the last digit.
    table[to] = { ...table[to], [from]: table[to]?.[from] ?? 1 / rate, [to]: 1 };
  }
  return table;
}

export interface Amount {
  value: Numeric;
  currency: string;
}

/** Each amount is converted by itself. Without a rate it counts as it is. */
export const sumInCurrency = (amounts: readonly Amount[], to: string, rates: FxRates) =>
  sum(amounts.map(({ value, currency }) => product(value, rates[currency]?.[to] ?? 1))).toNumber();
