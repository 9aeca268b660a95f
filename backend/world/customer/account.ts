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

/** The months that have ended since an instant, where the customer lives, the newest first. */
export function monthsSince(world: World, customer: Customer, time: number) {
  // Counted from year 0.
  const monthOf = (date: string) => Number(date.slice(0, 4)) * 12 + Number(date.slice(5, 7)) - 1;
  const now = monthOf(today(world, customer));
  return Array.from({ length: now - monthOf(dateFor(customer, time)) }, (_, back) => ({
    year: String(Math.floor((now - 1 - back) / 12)),
    month: ((now - 1 - back) % 12) + 1,
  }));
}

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
