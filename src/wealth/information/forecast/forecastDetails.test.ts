import { getForecastDetails, getForecastPoints, getSelectedPoint } from './forecastDetails';

const every = (rate: number) => ({ 2026: rate, 2027: rate, 2028: rate });
const rates = { 15: { conservative: every(2), likely: every(6), optimistic: every(9) } };
const detailsOf = (goalPeriod: number, riskSelected = 15) =>
  getForecastDetails(
    rates,
    {
      depositOneTime: 1000,
      depositMonthly: 100,
      goalPeriod,
      riskSelected,
      riskRecommended: 15,
      portfolioType: 'REIT',
    },
    2026,
  );

test.each([
  [0, 1, '2026', '2026'],
  [1, 13, 'Nov 2026', 'Nov 2027'],
  [3, 4, '2026', '2029'],
])('%d years are %d points from %s to %s', (years, count, from, to) => {
  const details = detailsOf(years);
  const points = getForecastPoints(rates, details, 2026, 10);
  expect(points).toHaveLength(count);
  expect(points[0]).toMatchObject({ x: from, data: { y1: 1000, y2: 1000, y3_str: '1,000' } });
  // Also for an index that is left from a longer list.
  expect(getSelectedPoint(points, 20)).toMatchObject({
    x: to,
    data: { y2: details.savingsWithOvra },
  });
});

test('a risk without rates leaves the portfolio’s bar empty', () => {
  expect(detailsOf(1, 7)).toMatchObject({
    savingsWithOvra: 0,
    savingsWithOvraWidth: 0,
    savingsByItself: 2200,
  });
});
