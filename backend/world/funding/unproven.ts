import type { World } from '@backend/world';
import { runApart } from '@backend/world/core/apart';
import { part } from '@backend/world/core/part';
import { findCustomer } from '@backend/world/customer/customers';
import { progressOf } from '@backend/world/customer/onboarding/progress';

const waiting = part(() => new Map<string, (() => void)[]>());

export function lacksProof(world: World, owner: string): boolean {
  const customer = findCustomer(world, owner);
  if (!customer) return false;
  const { owed, objection } = progressOf(world, customer);
  return owed.length > 0 || objection !== undefined;
}

/** Nothing is invested for a customer whose proof of identity or residence is still missing, or was refused. */
export function onceProven(world: World, owner: string, run: () => void): void {
  if (!lacksProof(world, owner)) run();
  else waiting(world).set(owner, [...(waiting(world).get(owner) ?? []), run]);
}

/** What has waited for the customer's documents goes on. */
export function investProven(world: World, owner: string): void {
  const runs = waiting(world).get(owner) ?? [];
  waiting(world).delete(owner);
  for (const run of runs) runApart(() => onceProven(world, owner, run));
}
