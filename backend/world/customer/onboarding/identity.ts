import type { World } from '@backend/world';
import { Refusal } from '@backend/world/core/refusal';
import type { Customer } from '@backend/world/customer/customers';

import { awaitsPhotos } from './documents';
import { hasSigned, progressOf } from './progress';

/** Who somebody is, is settled with the contract, in Hong Kong with the photos after it. */
export function isIdentityKnown(world: World, customer: Customer): boolean {
  const progress = progressOf(world, customer);
  return hasSigned(progress) && !awaitsPhotos(progress);
}

export function checkIdentity(world: World, customer: Customer): void {
  if (!isIdentityKnown(world, customer))
    throw new Refusal(0, 'Please finish opening your account first.');
}
