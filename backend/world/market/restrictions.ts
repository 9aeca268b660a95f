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

/** Securities that can't be traded freely at the moment, such as one that leaves its exchange. */
const restrictions = part(() => new Map<string, Restricted>());

export const restrictSecurity = (world: World, id: string, restriction: Restriction) =>
  void restrictions(world).set(id, { restriction, since: world.clock.now() });

export function isTradable(world: World, id: string, side: OrderSideEnum): boolean {
  const { restriction, since = 0 } = restrictions(world).get(id) ?? {};
  if (!restriction || world.clock.now() < since) return true;
  return restriction === 'sell only' && side === 'SELL';
}

/** Customers buy where their region trades, but for the markets that their account leaves out. */
export const isMarketOffered = (
  { region, excludedExchanges = [] }: Customer,
  exchange: ExchangeEnum,
): boolean =>
  !excludedExchanges.includes(exchange) &&
  (REGIONS[region].markets.includes(exchange) ||
    exchange in AVAILABLE_EXCHANGE_SPECIFIC_FILTERS[region]);
