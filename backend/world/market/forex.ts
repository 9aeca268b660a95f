import Big from 'big.js';

import type { Currency } from '@/constants/countries';
import type { World } from '@backend/world';
import { part } from '@backend/world/core/part';

/** What one US dollar costs. All rates come from here and move only when somebody changes them. */
export const dollarRates = part((): Record<Currency, number> => ({
  USD: 1,
  SGD: 1.34,
  HKD: 7.8,
  AUD: 1.52,
}));

/** One unit of the first currency in the second. */
export function exchangeRate(world: World, from: Currency, to: Currency): Big {
  const rates = dollarRates(world);
  return new Big(rates[to]).div(rates[from]);
}

/** Not rounded: sums of converted amounts must not drift apart. */
export const convert = (world: World, amount: Big | number, from: Currency, to: Currency) =>
  new Big(amount).times(dollarRates(world)[to]).div(dollarRates(world)[from]);

/**
 * What an amount buys of another currency: never more than the rate gives, or small amounts would grow by being changed
 * back and forth.
 */
export const exchanged = (world: World, amount: Big, from: Currency, to: Currency) =>
  convert(world, amount, from, to).round(2, Big.roundDown);

/** Every pair in both directions, as "(USD, SGD)". */
export function ratePairs(world: World): Record<string, string> {
  const currencies = Object.keys(dollarRates(world)) as Currency[];
  return Object.fromEntries(
    currencies.flatMap((from) =>
      currencies
        .filter((to) => to !== from)
        .map((to) => [`(${from}, ${to})`, exchangeRate(world, from, to).round(10).toString()]),
    ),
  );
}
