import { COUNTRIES, type Country } from '@/constants/countries';
import { MetaFlags } from '@/constants/flags';
import { EXCHANGE_TIMEZONE } from '@/constants/money';
import { isOnInRegion, products, visibleProducts } from '@backend/fixtures/switches';
import type { World } from '@backend/world';
import { localTime } from '@backend/world/market/hours';

import type { Customer } from './customers';

const zones: Record<Country, string> = {
  [COUNTRIES.SG]: EXCHANGE_TIMEZONE.SG,
  [COUNTRIES.HK]: EXCHANGE_TIMEZONE.HK,
  [COUNTRIES.AU]: EXCHANGE_TIMEZONE.AU,
};

/** "2026-03-04" where the customer lives. */
export const today = (world: World, { region }: Customer) =>
  localTime(zones[region], world.clock.now()).slice(0, 10);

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
