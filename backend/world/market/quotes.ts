import type { World } from '@backend/world';

import { calendar } from './hours';
import { findContract, optionQuote } from './options';
import { closeOf, type Quote, securityQuote } from './prices';
import { findSecurity } from './securities';

/** What anything on sale costs, now or at another instant, by "AAPL:US" or a contract's id. */
export function quoteOf(world: World, id: string, time = world.clock.now()): Quote {
  const contract = findContract(id);
  return contract ? optionQuote(world, contract, time) : securityQuote(world, id, time);
}

/** The same price for an instant that is long past, found faster. */
export function pastPrice(world: World, id: string, time: number): number {
  const security = findSecurity(id);
  const session = security && calendar(world, security.country).at(time);
  return session && session.close <= time
    ? closeOf(world, id, session, time)
    : quoteOf(world, id, time).price;
}
