import type { World } from '@backend/world';
import { part } from '@backend/world/core/part';

import type { OptionContract } from './options';

interface Followed {
  /** The last one that was asked for. */
  chain: readonly OptionContract[];
  chosen?: OptionContract;
}

const followed = part(() => new Map<string, Followed>());

/** The contracts that a customer is looking at. There are too many to send everybody all prices. */
export function followedContracts(world: World, customer: string): Followed {
  const known = followed(world).get(customer) ?? { chain: [] };
  followed(world).set(customer, known);
  return known;
}
