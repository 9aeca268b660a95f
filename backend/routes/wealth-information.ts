import { COUNTRIES, type Country } from '@/constants/countries';
import type { PastValues } from '@/wealth/catalogue/store/records';
import { portfolioNames } from '@backend/fixtures/reference/portfolios';
import { service } from '@backend/http/service';
import type { World } from '@backend/world';
import { monthEnds, priceOfType } from '@backend/world/managed/catalogue/returns';
import { fundPrice } from '@backend/world/managed/series';
import { dateOf } from '@backend/world/market/hours';

const { get } = service('backend');

const MONTHS = 60;
/** What all of them are compared with. */
const BENCHMARK = 'VOO';

function pastValues(world: World, region: Country): PastValues {
  const days = monthEnds(world, MONTHS);
  return Object.fromEntries(
    portfolioNames[region].map(({ type, theme = type }) => [
      theme,
      days.map((day) => ({
        date: dateOf(day),
        value: priceOfType(world, theme)(day),
        benchmark: Number(fundPrice(world, BENCHMARK, day).toFixed(2)),
      })),
    ]),
  );
}

get('MONTHLY_PAST_RETURNS_API', ({ world, customer }) => pastValues(world, customer.region));

// Also for those who only look around.
get('PAST_RETURNS', ({ world, customer }) => pastValues(world, customer?.region ?? COUNTRIES.SG), {
  open: true,
});
