import type { Currency } from '@/constants/countries';
import type { World } from '@backend/world';
import { random } from '@backend/world/core/random';
import type { Customer } from '@backend/world/customer/customers';
import { checkIdentity } from '@backend/world/customer/onboarding/identity';

/** Every customer pays into a number of their own, so that nobody has to name a reference. */
export function virtualAccount(world: World, customer: Customer, currency: Currency) {
  checkIdentity(world, customer);
  const digits = Math.floor(random(world.seed, customer.id, currency, 'account') * 1e9);
  return { accountNumber: `8${String(digits).padStart(9, '0')}`, currency };
}
