import Big from 'big.js';

import type { Currency } from '@/constants/countries';
import type { World } from '@backend/world';
import { book, type Pot } from '@backend/world/core/ledger';

import { exchanged, exchangeRate } from './forex';

interface Exchange {
  from: Currency;
  to: Currency;
  /** Today's unless another was agreed on. */
  rate?: Big;
  /** Of the movement behind it. */
  id?: string;
  /** What the amount was reckoned from, so that rounding twice doesn't lose a cent. */
  wanted?: Big;
}

/** Changes money that lies in a pot, and answers how much there is of the other currency. */
export function exchange(
  world: World,
  pot: Pot,
  amount: Big,
  { from, to, rate, id, wanted }: Exchange,
): Big {
  if (from === to) return amount;
  const price = rate ?? exchangeRate(world, from, to);
  const agreed = rate && amount.times(rate).round(2, Big.roundDown);
  const bought = wanted ?? agreed ?? exchanged(world, amount, from, to);
  book(world, { kind: 'conversion', id, price }, [
    { from: pot, to: 'market', unit: from, amount },
    { from: 'market', to: pot, unit: to, amount: bought },
  ]);
  return bought;
}
