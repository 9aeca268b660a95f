import { PDT_USD_HOLDING_THRESHOLD } from '@/constants/limits';
import type { World } from '@backend/world';
import { total } from '@backend/world/core/money';
import { DAY, dayIn } from '@backend/world/market/hours';
import { quoteOf } from '@backend/world/market/quotes';

import type { BrokerageAccount } from './accounts';
import { isTrade, ordersOf } from './orders';
import { heldPositions } from './positions';

/** Buying and selling the same thing on one day: the US market allows it only so often. */
export const DAY_TRADE_LIMIT = 3;
/** Weekdays, together with the weekend between them. */
const WINDOW = 7 * DAY;

export function countDayTrades(world: World, account: string): number {
  const sides = new Map<string, Set<string>>();
  for (const { side, fills } of ordersOf(world, account).filter(isTrade))
    for (const { asset, time } of fills) {
      if (!asset.endsWith(':US') || time < world.clock.now() - WINDOW) continue;
      const key = `${asset} ${dayIn('America/New_York', time)}`;
      sides.set(key, (sides.get(key) ?? new Set()).add(side));
    }
  return [...sides.values()].filter((traded) => traded.size === 2).length;
}

/** The limit is for small accounts. */
export function mayDayTradeFreely(world: World, account: BrokerageAccount): boolean {
  const american = heldPositions(world, account).filter(({ asset }) => asset.id.endsWith(':US'));
  const values = american.map(({ asset, units }) =>
    units.times(asset.multiplier).times(quoteOf(world, asset.id).price),
  );
  return total(values).gte(PDT_USD_HOLDING_THRESHOLD);
}
