import { TierEnum } from '@/constants/account';
import { COUNTRIES } from '@/constants/countries';
import type { PastValues } from '@/wealth/catalogue/store/records';
import { portfolioNames } from '@backend/fixtures/reference/portfolios';
import { service } from '@backend/http/service';
import type { World } from '@backend/world';
import type { Customer } from '@backend/world/customer/customers';
import { tierOf } from '@backend/world/customer/tier';
import { priceOfType, typeValues } from '@backend/world/managed/catalogue/returns';

const { get } = service('backend');

function pastValues(world: World, customer: Customer | undefined): PastValues {
  const tier = customer ? tierOf(world, customer) : TierEnum.BLUE;
  return Object.fromEntries(
    portfolioNames[customer?.region ?? COUNTRIES.SG].map(({ type, theme = type }) => [
      theme,
      typeValues(world, theme, priceOfType(world, theme, tier)),
    ]),
  );
}

get('MONTHLY_PAST_RETURNS_API', ({ world, customer }) => pastValues(world, customer));

// Also for those who only look around.
get('PAST_RETURNS', ({ world, customer }) => pastValues(world, customer), { open: true });
