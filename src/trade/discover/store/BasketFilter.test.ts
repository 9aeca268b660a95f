import { BasketFilter, filterBasketsByYears } from './BasketFilter';

const chosen = (...values: string[]) => values.map((value) => ({ label: value, value }));
const [riskProfile, type] = [chosen('MEDIUM', 'HIGH'), chosen('GROWTH')];

test.each([
  ['one value of its list is chosen', { riskProfile: ['LOW', 'HIGH'], type: 'GROWTH' }, true],
  ['only one key matches', { riskProfile: 'HIGH', type: 'DIVIDENDS' }, false],
  ['it lacks a key', { riskProfile: 'HIGH' }, false],
  [
    'one of its other sets matches',
    { additionalProperties: [{ type: 'GROWTH' }, { riskProfile: 'MEDIUM', type: 'GROWTH' }] },
    true,
  ],
  [
    'two sets match a key each',
    { riskProfile: 'HIGH', additionalProperties: [{ type: 'GROWTH' }] },
    false,
  ],
])('a basket where %s: %j stays = %s', (_, basket, stays) => {
  const filter = new BasketFilter();
  filter.updateFilters({ investmentPeriods: [], riskProfile, type });
  expect(filter.applyFilter(basket)).toBe(stays);
});

const baskets = new BasketFilter()
  .getAllFilters()
  .investmentPeriods.map(({ label, value }) => ({ label, investmentPeriods: [value] }));

test.each([
  [3, ['0-3 yrs']],
  ['4', ['4-5 yrs']],
  [10, ['6-10 yrs']],
  [11, ['10+ yrs']],
  [undefined, ['0-3 yrs', '4-5 yrs', '6-10 yrs', '10+ yrs']],
])('a goal %s years away gets the baskets for %j', (years, labels) => {
  expect(filterBasketsByYears(baskets, years).map(({ label }) => label)).toEqual(labels);
});
