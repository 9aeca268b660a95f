import { PORTFOLIO_TYPES as T } from '@/constants/portfolios';
import type { RecommendedAllocation } from '@/wealth/catalogue/store/records';
import { createBackend } from '@backend/index';
import { logIn } from '@backend/testing';

const TECHNOLOGY = T.THEME_DISRUPTIVE_TECHNOLOGY;
const RESET = { resetToRecommendedAllocation: true };

const entriesOf = (allocations: RecommendedAllocation[]) =>
  allocations.flatMap(({ role, portfolios }) => portfolios.map((one) => ({ ...one, role })));
const mixOf = (allocations: RecommendedAllocation[]) =>
  entriesOf(allocations)
    .map(({ role, title, allocationPercentage }) => `${role}: ${title} ${allocationPercentage}`)
    .join(', ');

const share = (portfolioType: string, allocationPercentage: number, theme?: string) => ({
  portfolioType,
  theme,
  allocationPercentage,
});

async function start(id: string, situation?: string) {
  const backend = createBackend();
  if (situation) backend.situation(situation, id);
  const app = await logIn(backend, id);
  const change = (...portfolioAllocations: object[]) =>
    app('REC_DATA', { portfolioAllocations, resetToRecommendedAllocation: false });
  const create = (...portfolioDetails: object[]) =>
    app('PORTFOLIO_BASKET', { portfolioDetails, isCKAPassed: true }, { method: 'POST' });
  return { backend, app, change, create };
}

test.each([
  ['VERY_HIGH', 'MORE_THAN_TEN', 'GROWTH_ONLY', /^Core: .*100 80, Satellite: .* 20$/],
  ['VERY_HIGH', 'ONE_TO_THREE', 'GROWTH_ONLY', /^Core: Core Defensive 100$/],
  ['LOW', 'MORE_THAN_TEN', 'INCOME_ONLY', /^Income: .*Preserve 100$/],
  [
    'HIGH',
    'FIVE_TO_TEN',
    'HALF_INCOME_HALF_GROWTH',
    /^Core: Core Growth 45, Income: .*Enhance.* 50, Satellite: .* 5$/,
  ],
])('the answers %s, %s and %s', async (riskPreference, investmentTimeHorizon, breakdown, mix) => {
  const { app } = await start('siti');
  await app('DASHBOARD_KYC_DETAILS', {
    financialAssessment: {
      riskPreference,
      investmentTimeHorizon,
      investmentObjectiveBreakdown: breakdown,
    },
  });
  expect(mixOf((await app('REC_DATA', RESET)).body.allocations)).toMatch(mix);
});

test('changes are kept until the quiz is taken again, and never leave money over', async () => {
  const { app, change } = await start('nora');
  const kept = async () => (await app('ACCOUNT_KYC_DETAILS')).body.userAllocatedBasket;
  expect((await change(share('CORE_GROWTH', 60))).status).toBe(400);
  const { body } = await change(share('CORE_GROWTH', 60), share(T.CUSTOM_USD, 40, TECHNOLOGY));
  expect(body.allocationUpdateWarningMessage).toMatch(/^40% /);
  expect(mixOf(await kept())).toBe(mixOf(body.allocations));
  await app('DASHBOARD_KYC_DETAILS', { isRecommenderQuizComplete: true });
  expect(await kept()).toBeUndefined();
});

test('the figures of one portfolio are those of the catalogue', async () => {
  const { app, change } = await start('siti');
  const { data } = (await change(share('CORE_GROWTH', 100))).body;
  const { body } = await app('PORTFOLIOS_DATA_API', undefined, { query: { types: 'CORE_GROWTH' } });
  const [overTen] = body.CORE_GROWTH.pastPerformance.ovra[15]['annualized return'].filter(
    ({ period }: { period: number }) => period === 10,
  );
  expect(data.returns).toBeCloseTo(overTen.returns, 1);
  expect(data.nav).toBe(data.principalAmount + data.annualizedReturn);
  expect(data.traditionReturn).toBeGreaterThan(data.principalAmount);
  expect(data.topFiveCountriesData[0]).toEqual({ code: 'us' });
});

test('there is one basket, and income needs a pass in our own record', async () => {
  const { backend, app, create } = await start('siti');
  const count = () => backend.possessions('siti').portfolios.length;
  const before = count();
  const mix = [share('CORE_GROWTH', 50), share(T.INCOME_PRESERVE, 50)];
  backend.customer('siti').isCkaPassed = false;
  expect((await create(...mix)).body.message).toMatch(/knowledge assessment/);
  backend.customer('siti').isCkaPassed = true;
  const { body } = await create(...mix);
  expect((await create(...mix)).status).toBe(400);
  expect(count()).toBe(before + 2);
  expect((await app('ACCOUNTINFOURL')).body.recommendedBasketId).toBe(body.id);
});

test('a dormant entry gets a new portfolio once, and one that is switched off gets none', async () => {
  const { backend, app } = await start('nora', 'basket with a dormant entry');
  const path = { basketId: (await app('ACCOUNTINFOURL')).body.recommendedBasketId };
  const basketItems = [
    share('CORE_GROWTH', 85),
    share(T.CUSTOM_USD, 15, TECHNOLOGY),
    { ...share(T.CUSTOM_USD, 0, T.THEME_CHINA_GROWTH), isDisabled: true },
  ];
  const update = () => app('PORTFOLIO_BASKET', { basketItems }, { method: 'PATCH', path });
  await update();
  expect(entriesOf((await update()).body.allocations)).toMatchObject([
    { portfolioId: 100_401 },
    { isDormant: false },
  ]);
  expect(backend.possessions('nora').portfolios).toHaveLength(3);
});
