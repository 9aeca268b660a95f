/*
 * Applies two money rules to basket orders: a minimum value, checked before an order is accepted,
 * and a cashback on the platform fee of its fills. Orders without a basket pass through both
 * untouched. A cashback is recorded as a movement and as a ledger entry, tied together by the
 * movement's id.
 */
import Big from 'big.js';

import { CASHBACK_FEE_LIMIT } from '@/constants/discover';
import { basketLimits, CASHBACK_PERCENTAGE } from '@backend/fixtures/baskets';
import type { World } from '@backend/world';
import { book } from '@backend/world/core/ledger';
import { smaller, toCents, total } from '@backend/world/core/money';
import { addMovement } from '@backend/world/core/movements';
import { Refusal } from '@backend/world/core/refusal';
import { convert } from '@backend/world/market/forex';

import { type BrokerageAccount, cashPot } from './accounts';
import { currencyOfOrder, exchangeOf, type Order } from './orders';

export function checkBasketMinimum(order: Pick<Order, 'basket' | 'parts' | 'value'>): void {
  if (!order.basket) return;
  const { minOrderValue } = basketLimits[exchangeOf(order)];
  // An order without a value fails this comparison and is refused as well. Exactly the minimum is
  // enough.
  if (order.value?.gte(minOrderValue)) return;
  const least = `${currencyOfOrder(order)} ${Number(minOrderValue).toLocaleString('en')}`;
  throw new Refusal(0, `The minimum order for this basket is ${least}.`);
}

/** Gives back a share of our own fee for an executed basket order. What others charge isn't ours to give. */
export function payCashback(world: World, account: BrokerageAccount, order: Order): void {
  if (!order.basket) return;
  const currency = currencyOfOrder(order);
  const paid = total(order.fills.map(({ fees }) => fees.platform));
  // The limit is set in USD, so it has to be converted before it can be compared with fees in the
  // order's currency.
  const limit = convert(world, new Big(CASHBACK_FEE_LIMIT), 'USD', currency);
  // The limit caps the fee, not the cashback: with a fee of 8 and a limit of 5, the percentage is
  // taken of 5.
  const amount = toCents(smaller(paid, limit).times(CASHBACK_PERCENTAGE).div(100));
  // A tiny fee can round to no cents at all, and then nothing is recorded.
  if (amount.lte(0)) return;
  const way = { from: 'rewards', to: cashPot(account), amount } as const;
  const { owner } = account;
  const basket = order.basket.name;
  const { id } = addMovement(world, { ...way, owner, kind: 'reward', currency, basket });
  // A part of the fee that comes back, unlike a reward for paying in.
  book(world, { kind: 'rebate', id: String(id) }, [{ ...way, unit: currency }]);
}
