import type { World } from '@backend/world';
import { DAY, dayIn } from '@backend/world/market/hours';

import { ordersOf } from './orders';

/** Buying and selling the same thing on one day: the US market allows it only so often. */
export const DAY_TRADE_LIMIT = 3;
/** Weekdays, together with the weekend between them. */
const WINDOW = 7 * DAY;

export function countDayTrades(world: World, account: string): number {
  const sides = new Map<string, Set<string>>();
  for (const { side, fills } of ordersOf(world, account))
    for (const { asset, time } of fills) {
      if (!asset.endsWith(':US') || time < world.clock.now() - WINDOW) continue;
      const key = `${asset} ${dayIn('America/New_York', time)}`;
      sides.set(key, (sides.get(key) ?? new Set()).add(side));
    }
  return [...sides.values()].filter((traded) => traded.size === 2).length;
}
