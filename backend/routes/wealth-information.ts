import { COUNTRIES, type Country } from '@/constants/countries';
import type { PastValues } from '@/wealth/catalogue/store/records';
import { portfolioNames } from '@backend/fixtures/reference/portfolios';
import { service } from '@backend/http/service';
import type { World } from '@backend/world';
import { typeValues } from '@backend/world/managed/catalogue/returns';

const { get } = service('backend');

const pastValues = (world: World, region: Country): PastValues =>
  Object.fromEntries(
    portfolioNames[region].map(({ type, theme = type }) => [theme, typeValues(world, theme)]),
  );

get('MONTHLY_PAST_RETURNS_API', ({ world, customer }) => pastValues(world, customer.region));

// Also for those who only look around.
get('PAST_RETURNS', ({ world, customer }) => pastValues(world, customer?.region ?? COUNTRIES.SG), {
  open: true,
});
