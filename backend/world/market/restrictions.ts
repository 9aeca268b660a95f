import { AVAILABLE_EXCHANGE_SPECIFIC_FILTERS, type OrderSideEnum } from '@/constants/money';
import { REGIONS } from '@/constants/regions';
import type { ExchangeEnum } from '@/constants/trade';
import type { World } from '@backend/world';
import { part } from '@backend/world/core/part';
import type { Customer } from '@backend/world/customer/customers';

type Restriction = 'sell only' | 'halted';

interface Restricted {
  restriction: Restriction;
  /** An account's past is played late, and nothing was restricted then. */
  since: number;
}

/** Securities that can't be traded freely, such as one that leaves its exchange. The latest restriction holds. */
const restrictions = part(() => new Map<string, Restricted[]>());

const restrictionAt = (world: World, id: string, time: number) =>
  restrictions(world)
    .get(id)
    ?.findLast(({ since }) => since <= time);

export function restrictSecurity(world: World, id: string, restriction: Restriction): void {
  const since = world.clock.now();
  // Said again, it goes on as it was.
  if (restrictionAt(world, id, since)?.restriction === restriction) return;
  restrictions(world).set(id, [...(restrictions(world).get(id) ?? []), { restriction, since }]);
}

export function isTradable(world: World, id: string, side: OrderSideEnum): boolean {
  const { restriction } = restrictionAt(world, id, world.clock.now()) ?? {};
  return !restriction || (restriction === 'sell only' && side === 'SELL');
}

/** When a security was last traded, seen from an instant: its price stands still while it is halted. */
export function tradedUntil(world: World, id: string, time: number): number {
  const { restriction, since } = restrictionAt(world, id, time) ?? {};
  return restriction === 'halted' && since !== undefined ? since : time;
}

/** Customers buy where their region trades, but for the markets that their account leaves out. */
export const isMarketOffered = (
  { region, excludedExchanges = [] }: Customer,
  exchange: ExchangeEnum,
): boolean =>
  !excludedExchanges.includes(exchange) &&
  (REGIONS[region].markets.includes(exchange) ||
    exchange in AVAILABLE_EXCHANGE_SPECIFIC_FILTERS[region]);
