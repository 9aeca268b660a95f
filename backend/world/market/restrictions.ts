import type { OrderSideEnum } from '@/constants/money';
import type { World } from '@backend/world';
import { part } from '@backend/world/core/part';

type Restriction = 'sell only' | 'halted';

/** Securities that can't be traded freely at the moment, such as one that leaves its exchange. */
const restrictions = part(() => new Map<string, Restriction>());

export const restrictSecurity = (world: World, id: string, restriction: Restriction) =>
  void restrictions(world).set(id, restriction);

export function isTradable(world: World, id: string, side: OrderSideEnum): boolean {
  const restriction = restrictions(world).get(id);
  return !restriction || (restriction === 'sell only' && side === 'SELL');
}
