import { getForecastStart } from './getForecastStart';

const from = (...years: number[]) => {
  const likely = Object.fromEntries(years.map((year) => [year, 6]));
  return { 15: { conservative: likely, likely, optimistic: likely } };
};

test.each([
  ['this year among the rates', from(2025, 2026, 2027), '2026-03'],
  ['rates that begin next year', from(2027, 2028), '2027-01'],
  ['no rates', undefined, '2026-03'],
])('with %s', (_, rates, month) => {
  expect(getForecastStart(rates, 15).format('YYYY-MM')).toBe(month);
});
