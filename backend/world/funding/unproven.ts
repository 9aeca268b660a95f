import type { World } from '@backend/world';
import { runApart } from '@backend/world/core/apart';
import { part } from '@backend/world/core/part';
import { Refusal } from '@backend/world/core/refusal';
import { findCustomer } from '@backend/world/customer/customers';
import { progressOf } from '@backend/world/customer/onboarding/progress';

const waiting = part(() => new Map<string, (() => void)[]>());

export function lacksProof(world: World, owner: string): boolean {
  const customer = findCustomer(world, owner);
  if (!customer) return false;
  const { owed, objection } = progressOf(world, customer);
  return owed.length > 0 || objection !== undefined;
}

/** For what customers buy with money that is theirs to spend: it stays with them. */
export function checkProven(world: World, owner: string): void {
  if (lacksProof(world, owner))
    throw new Refusal(
      0,
      'Please complete your documents before you invest. You’ll find them on your home screen.',
    );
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
