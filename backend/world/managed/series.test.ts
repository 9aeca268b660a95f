/*
 * Checks that the figures shown for portfolio types agree with the prices of their funds and with
 * what is promised of them. The first tests go through the backend as a logged-in customer and
 * compare charts, periods and yearly results. The later ones skip the API and compute daily prices
 * with `mixPrice` in worlds made from chosen seeds, so that each market can be repeated exactly.
 */
import { TierEnum } from '@/constants/account';
import { MANAGEMENT_FEES } from '@/constants/fees';
import { PORTFOLIO_TYPES as T } from '@/constants/portfolios';
import type { PastValue, TypeRecord } from '@/wealth/catalogue/store/records';
import { typeFigures } from '@backend/fixtures/catalogue/figures';
import { createBackend } from '@backend/index';
import { defaults } from '@backend/settings';
import { logIn } from '@backend/testing';
import { createWorld } from '@backend/world';
import { DAY } from '@backend/world/market/hours';

import { mixPrice } from './series';

/** Percent from month to month. */
const steps = (values: readonly PastValue[] = []) =>
  values.slice(1).map(({ value }, index) => 100 * (value / (values[index]?.value ?? 0) - 1));

/** How far the chart of a portfolio is from that of its funds, in the month in which they differ most. */
function distance({ pastValues, etfPastValues, etfComposition = {} }: TypeRecord, risk = 15) {
  // Funds of all groups are put into one list, with shares as fractions: 40 percent becomes 0.4.
  const funds = Object.values(etfComposition)
    .flat()
    .map(({ symbol, percentageOfPortfolio = 0 }) => ({
      share: percentageOfPortfolio / 100,
      months: steps(etfPastValues?.[symbol]),
    }));
  // With 60% in a fund that rose by 2 and 40% in one that fell by 1, the funds give 1.2 - 0.4 =
  // 0.8; a portfolio step of 0.7 is then 0.1 points away. A month that a fund lacks counts as no
  // move.
  const differences = steps(pastValues?.[risk]).map((step, month) =>
    Math.abs(
      step - funds.reduce((sum, { share, months }) => sum + share * (months[month] ?? 0), 0),
    ),
  );
  // Sixty steps need 61 values. This also keeps an empty chart from passing, as the maximum of no
  // numbers is -Infinity.
  expect(differences).toHaveLength(60);
  return Math.max(...differences);
}

test('all portfolios go the way of their funds', async () => {
  const app = await logIn(createBackend(), 'mei');
  const types = Object.keys(typeFigures);
  const { body } = await app('PORTFOLIOS_DATA_API', undefined, {
    query: { types: types.join(',') },
  });
  // Our fee, and how far the shares stray until they are set right.
  const far = types.map((type): [string, number] => [type, distance(body[type])]);
  // Comparing the filtered list with an empty one makes a failure show which types strayed and by
  // how many points.
  expect(far.filter(([, points]) => points > 1)).toEqual([]);

  // A customer's own mix has a past of its own.
  const query = { types: 'CUSTOM_USD', portfolioId: '100105' };
  const own = (await app('PORTFOLIOS_DATA_API', undefined, { query })).body.CUSTOM_USD;
  expect(distance(own)).toBeLessThan(1);
});

test('a mix has no longer past than its youngest fund', async () => {
  const app = await logIn(createBackend(), 'mei');
  const path = { portfolioId: '100105' };
  const pastWith = async (symbol: string) => {
    const etfs = [
      { symbol, value: 10 },
      { symbol: 'VOO', value: 90 },
    ];
    // Replaces the mix of the same portfolio each time, so the calls below must be awaited one
    // after the other.
    await app('PORTFOLIO_URL', { etfs }, { path, method: 'PATCH' });
    const query = { types: 'CUSTOM_USD', ...path };
    const { body } = await app('PORTFOLIOS_DATA_API', undefined, { query });
    const { pastPerformance, pastValues, etfPastValues } = body.CUSTOM_USD as TypeRecord;
    // The chart of the mix must be as long as that of the fund under test, which means that VOO's
    // longer past is cut to fit.
    expect(pastValues?.[15]).toHaveLength(etfPastValues?.[symbol]?.length ?? 0);
    const returns = pastPerformance?.ovra?.[15]?.['annualized return'] ?? [];
    // A dash stands for a period without a result; what remains are the periods that the past is
    // long enough for.
    return returns.filter((one) => one.returns !== '-').map(({ period }) => period);
  };
  expect(await pastWith('GLD')).toEqual([15, 10, 8, 5, 3, 1, 0]);
  expect(await pastWith('AIRB')).toEqual([1, 0]);
  expect(await pastWith('LNGV')).toEqual([]);
});

test('a new year leaves the results of those before it', async () => {
  // Two days before the year ends, so that the 40 days below lead to 8 February of the next one.
  const backend = createBackend({ now: '2026-12-30T03:00:00Z' });
  const app = await logIn(backend, 'mei');
  const results = async () => {
    const { body } = await app('PORTFOLIOS_DATA_API', undefined, { query: { types: 'REIT' } });
    const past = (body.REIT as TypeRecord).pastPerformance?.ovra?.[15] ?? {};
    return [past['calendar year return'], past['calendar year dividend']].map((rows = []) =>
      rows.map(({ year, returns }) => `${year}: ${returns}`),
    );
  };
  const [returns = [], dividends = []] = await results();
  backend.clock.advance('40 days');
  const [later, laterDividends] = await results();
  // The last row is left out, as its year was still running at the first reading and may change;
  // the earlier ones must come back unaltered.
  expect(later).toEqual(expect.arrayContaining(returns.slice(0, -1)));
  expect(laterDividends).toEqual(expect.arrayContaining(dividends.slice(0, -1)));
  // With a single row the slice above would be empty, and an empty list is contained in any other.
  expect(dividends.length).toBeGreaterThan(1);
});

const YEAR = 365;

/** Of each day from 15 years ago on. */
function pricesOf(seed: number, mix: Record<string, number>, years: number) {
  const world = createWorld({ ...defaults, seed });
  // Fifteen years of 365 days before the world begins, so 25 years of prices reach ten years
  // beyond its start.
  const first = Math.floor(world.start / DAY) - 15 * YEAR;
  return Array.from({ length: years * YEAR }, (_, day) => mixPrice(world, mix)(first + day));
}

test.each([1, 2, 3, 4, 5])(
  'protected portfolios keep their promise in every year of market %d',
  (seed) => {
    const promises = Object.entries(typeFigures).filter(([, { protection }]) => protection);
    // Without this the loop could run over nothing and the test would still pass.
    expect(promises.length).toBeGreaterThan(1);
    for (const [type, { mix, protection }] of promises) {
      const prices = pricesOf(seed, mix, 25);
      // A year is measured from every day, not just from each January: index `day` is its
      // beginning and the sliced price its end. From 10 to 10.5 makes 5 percent. 25 years of
      // prices give 8760 such years.
      const years = prices.slice(YEAR).map((price, day) => 100 * (price / (prices[day] ?? 0) - 1));
      // Our fee is to make no loss of it either.
      expect([type, Math.min(...years) > MANAGEMENT_FEES[TierEnum.BLUE].managed]).toEqual([
        type,
        true,
      ]);
      // The type stands beside the result so that a failure names it. Reaching the cap exactly is
      // allowed.
      expect([type, Math.max(...years) <= (protection?.cap ?? 0)]).toEqual([type, true]);
    }
  },
);

test('whoever bears more risk has earned more over the years that the app looks back on', () => {
  // The order matters: from the calmest to the boldest, since growth is expected to rise along
  // this list.
  const core = [T.CORE_DEFENSIVE, T.CORE_BALANCED, T.CORE_GROWTH, T.GLOBALE100];
  const earned = core.map((type) => {
    const prices = pricesOf(defaults.seed, typeFigures[type]?.mix ?? {}, 15);
    // Counted back from the last price, which is that of the day before the world begins.
    return [3, 5, 8, 10].map((years) => (prices.at(-1) ?? 0) / (prices.at(-years * YEAR) ?? 0));
  });
  // Positions in the list of 3, 5, 8 and 10 above, not numbers of years.
  for (const years of [0, 1, 2, 3]) {
    const growth = earned.map((all) => all[years] ?? 0);
    // `toSorted` leaves `growth` as it is, so this compares the given order with the ascending
    // one; equal results pass.
    expect(growth).toEqual(growth.toSorted((one, other) => one - other));
  }
});

test('each portfolio moves as much as is said of it', () => {
  // Types that share one object of figures are checked once, as the set compares by identity.
  for (const { mix, swing } of new Set(Object.values(typeFigures))) {
    const prices = pricesOf(1, mix, 10);
    const moves = prices.slice(1).map((price, day) => Math.log(price / (prices[day] ?? 0)));
    // The squared moves of ten years, divided by 10, give the variance of one year. A sum of 0.144
    // becomes 0.0144, whose root is 0.12, so a swing of 12 percent.
    const yearly = 100 * Math.sqrt(moves.reduce((sum, move) => sum + move ** 2, 0) / 10);
    // Interest moves prices too, but by the same each day.
    expect([mix, Math.abs(yearly - swing) < 0.8]).toEqual([mix, true]);
  }
});
