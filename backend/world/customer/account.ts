import { MetaFlags } from '@/constants/flags';
import { REGIONS } from '@/constants/regions';
import { isOnInRegion, products, visibleProducts } from '@backend/fixtures/switches';
import type { World } from '@backend/world';
import { localTime } from '@backend/world/market/hours';

import type { Customer } from './customers';

/** "2026-03-04" where the customer lives. */
export const dateFor = ({ region }: Customer, time: number) =>
  localTime(REGIONS[region].timezone, time).slice(0, 10);

export const today = (world: World, customer: Customer) => dateFor(customer, world.clock.now());

/** The tax year of an instant, named after the year in which it ends. */
export function taxYearFor(customer: Customer, time: number): number {
  const { taxYearStart } = REGIONS[customer.region];
  const [year = 0, month = 0] = dateFor(customer, time).split('-').map(Number);
  return taxYearStart > 1 && month >= taxYearStart ? year + 1 : year;
}

/** The region's switches with the differences of this account. */
export function featuresOf({ region, features }: Customer): Partial<Record<MetaFlags, boolean>> {
  // It comes with the client info, before anybody has an account.
  const { ENABLE_AU_SIGNUP, ...flags } = MetaFlags;
  const regional = Object.values(flags).map((flag) => [flag, isOnInRegion(flag, region)]);
  return { ...Object.fromEntries(regional), ...features };
}

export const productVisibility = ({ region }: Customer): Record<string, { isDisabled: boolean }> =>
  Object.fromEntries(
    products.map((product) => [
      product,
      { isDisabled: !visibleProducts[region].includes(product) },
    ]),
  );
