import type { Currency } from '@/constants/countries';
import type { World } from '@backend/world';
import { random } from '@backend/world/core/random';
import type { Customer } from '@backend/world/customer/customers';

/** Every customer pays into a number of their own, so that nobody has to name a reference. */
export function virtualAccount(world: World, { id }: Customer, currency: Currency) {
  const digits = Math.floor(random(world.seed, id, currency, 'account') * 1e9);
  return { accountNumber: `8${String(digits).padStart(9, '0')}`, currency };
}
