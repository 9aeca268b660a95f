import {
  calculateConservativeForecastAmount,
  calculateForecastAmountFirstYear,
  calculateLikelyForecastAmount,
  calculateOptimisticForecastAmount,
} from './formulas';

const table = (likely: Record<string, number>) => ({
  10: { conservative: { 2025: 0 }, likely, optimistic: { 2025: 24 } },
});
const rates = table({ 2025: 12, 2026: 10 });

test.each([
  [0, 0],
  [1, 1000],
  [2, 1110],
  [3, 1222],
  [4, 1335],
  [13, 2406],
])('after %i steps of the first year there are %i', (steps, amount) => {
  expect(calculateForecastAmountFirstYear(rates, 1000, 100, steps, 10, 'likely', 2025)).toBe(
    amount,
  );
});

test.each([
  ['no years', rates, 0, 1000],
  ['one year', rates, 1, 2406],
  ['two years', rates, 2, 3966],
  ['a later year without a rate', rates, 3, 3966],
  ['a later year at 0', table({ 2025: 12, 2026: 0 }), 2, 2406],
  ['fractions carried between later years', table({ 2025: 12, 2026: 10, 2027: 10 }), 3, 5683],
  ['no rate for the start year', table({ 2026: 10 }), 2, 1320],
  ['no table', undefined, 5, 0],
])('the likely amount with %s', (_, given, years, amount) => {
  expect(calculateLikelyForecastAmount(given, 1000, 100, years, 10, 2025)).toBe(amount);
});

test('each scenario takes its own rates, a first year at 0 too', () => {
  expect(calculateConservativeForecastAmount(rates, 1000, 100, 1, 10, 2025)).toBe(2200);
  expect(calculateOptimisticForecastAmount(rates, 1000, 0, 1, 10, 2025)).toBe(1268);
});
