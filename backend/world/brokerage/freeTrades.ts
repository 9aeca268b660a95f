import { pricing } from '@backend/fixtures/pricing';
import type { World } from '@backend/world';
import { part } from '@backend/world/core/part';

import type { Asset } from './assets';
import { assetsOf, isOpenOrder, isTrade, type Order, ordersOf } from './orders';

interface Offer {
  perMonth: number;
  /** Of this month, whatever the orders say. */
  areUsedUp?: boolean;
}

/** What an account has in place of the usual free trades. */
export const freeTradeOffers = part(() => new Map<string, Offer>());

/** Each month. Only markets with free trades have special offers. */
export function freeTradesOf(world: World, account: string, exchange: Asset['country']): number {
  const usual = pricing[exchange].freeTrades;
  return usual && (freeTradeOffers(world).get(account)?.perMonth ?? usual);
}

/** A market order is filled for sure: it has its free trade from the beginning, before those that come after it. */
const isComing = (order: Order, asking = Infinity) =>
  order.type === 'MARKET' &&
  order.fills.length === 0 &&
  isOpenOrder(order) &&
  Number(order.id) < asking;

/** Trades of the month that cost nothing, as far as they aren't used up. `asking` is the id of the order that asks. */
export function freeTradesLeft(
  world: World,
  account: string,
  exchange: Asset['country'],
  asking?: string,
): number {
  if (freeTradeOffers(world).get(account)?.areUsedUp) return 0;
  const month = new Date(world.clock.now()).toISOString().slice(0, 7);
  const used = ordersOf(world, account).filter(
    (order) =>
      isTrade(order) &&
      (isComing(order, asking === undefined ? undefined : Number(asking)) ||
        order.fills.some(
          ({ time, fees }) => fees.isFree && new Date(time).toISOString().startsWith(month),
        )) &&
      // Contracts always have a fee.
      assetsOf(order).some(({ country, contract }) => country === exchange && !contract),
  );
  return Math.max(0, freeTradesOf(world, account, exchange) - used.length);
}
