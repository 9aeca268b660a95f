import type { World } from '@backend/world';
import { part } from '@backend/world/core/part';

import { contractDetails, type OptionContract } from './options';

/** A contract's figures come from a provider who isn't always ready. */
type Trouble = 'late' | 'never' | 'empty';

/** So many times a late provider asks to try again before each answer. */
const LATE_ANSWERS = 2;
const RETRY_AFTER = 500;

const troubles = part(() => new Map<string, { kind: Trouble; asked: Map<string, number> }>());

export const troubleOptionDetails = (world: World, customer: string, kind: Trouble) =>
  void troubles(world).set(customer, { kind, asked: new Map() });

export function optionDetails(world: World, customer: string, contract: OptionContract) {
  const trouble = troubles(world).get(customer);
  if (trouble?.kind === 'empty') return {};
  const asked = trouble?.asked.get(contract.id) ?? 0;
  if (trouble && (trouble.kind === 'never' || asked < LATE_ANSWERS)) {
    trouble.asked.set(contract.id, asked + 1);
    return { retryAfterMilliseconds: RETRY_AFTER };
  }
  trouble?.asked.delete(contract.id);
  return { derivativeDetail: contractDetails(world, contract) };
}
