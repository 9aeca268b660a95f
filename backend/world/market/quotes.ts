import type { World } from '@backend/world';

import { findContract, optionQuote } from './options';
import { type Quote, securityQuote } from './prices';

/** What anything on sale costs, now or at another instant, by "AAPL:US" or a contract's id. */
export function quoteOf(world: World, id: string, time = world.clock.now()): Quote {
  const contract = findContract(id);
  return contract ? optionQuote(world, contract, time) : securityQuote(world, id, time);
}
