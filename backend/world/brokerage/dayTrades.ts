import { PDT_USD_HOLDING_THRESHOLD } from '@/constants/limits';
import type { World } from '@backend/world';
import { total } from '@backend/world/core/money';
import { DAY, dayIn, nextTrade } from '@backend/world/market/hours';
import { quoteOf } from '@backend/world/market/quotes';

import type { BrokerageAccount } from './accounts';
import { isOpenOrder, isTrade, type Order, ordersOf } from './orders';
import { heldPositions } from './positions';

/** Buying and selling the same thing on one day: the US market allows it only so often. */
export const DAY_TRADE_LIMIT = 3;
/** Weekdays, together with the weekend between them. */
const WINDOW = 7 * DAY;

const dayOf = (asset: string, time: number) => `${asset} ${dayIn('America/New_York', time)}`;

/** On which sides an account has traded US assets lately, by asset and day. Market orders are filled for sure. */
function sidesByDay(world: World, account: string) {
  const sides = new Map<string, Set<Order['side']>>();
  for (const order of ordersOf(world, account).filter(isTrade)) {
    const isComing = order.type === 'MARKET' && isOpenOrder(order);
    const coming = isComing
      ? order.parts.map((part) => ({ ...part, time: nextTrade(world, 'US') }))
      : [];
    for (const { asset, time } of [...order.fills, ...coming]) {
      if (!asset.endsWith(':US') || time < world.clock.now() - WINDOW) continue;
      const key = dayOf(asset, time);
      sides.set(key, (sides.get(key) ?? new Set()).add(order.side));
    }
  }
  return sides;
}

export const countDayTrades = (world: World, account: string) =>
  [...sidesByDay(world, account).values()].filter((traded) => traded.size === 2).length;

/** The limit is for small accounts. */
export function mayDayTradeFreely(world: World, account: BrokerageAccount): boolean {
  const american = heldPositions(world, account).filter(({ asset }) => asset.id.endsWith(':US'));
  const values = american.map(({ asset, units }) =>
    units.times(asset.multiplier).times(quoteOf(world, asset.id).price),
  );
  return total(values).gte(PDT_USD_HOLDING_THRESHOLD);
}

export const isDayTradingPaused = (world: World, account: BrokerageAccount) =>
  countDayTrades(world, account.id) > DAY_TRADE_LIMIT && !mayDayTradeFreely(world, account);

/** What an order would trade both ways within a day, while that is paused. */
export function barredDayTrade(
  world: World,
  account: BrokerageAccount,
  { side, parts }: Pick<Order, 'side' | 'parts'>,
): string | undefined {
  const sides = sidesByDay(world, account.id);
  const completed = parts.find(({ asset }) => {
    const traded = sides.get(dayOf(asset, nextTrade(world, 'US')));
    return traded?.size === 1 && !traded.has(side);
  });
  return completed && isDayTradingPaused(world, account) ? completed.asset : undefined;
}
