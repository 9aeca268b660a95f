/*
 * Checks the arithmetic against a benchmark and the choice of key figures, with small hand-made
 * records in place of a store.
 */
import { performanceKeys, PORTFOLIO_TYPES as T } from '@/constants/portfolios';

import { getFullTextValues, getPortfolioSummaryData } from './summaryFigures';

/**
 * The year label must match the one the code builds, letter for letter. Without a return the
 * series is empty, which stands for unknown.
 */
const series = (years: number, returns?: number) => ({
  [performanceKeys.annual]:
    returns === undefined
      ? []
      : [{ period: years, year: `Last ${years} yrs`, displayText: '', returns }],
});
const counts = { 15: { etfs: 3, reits: 10, sectors: 9, countries: 11 } };

// For 8 against 6, 1 - 6/8 leaves 25 percent. A zero on either side gives 0, and an unknown side
// gives dashes.
test.each([
  [8, 6, 6, 25],
  [8, 8, 8, 0],
  [4, 6, 6, -50],
  [0, 6, 6, 0],
  [8, 0, 0, 0],
  [8, undefined, '-', '-'],
  [undefined, 6, '-', '-'],
])('a return of %s against a benchmark of %s', (own, benchmark, benchmarkReturns, diff) => {
  const values = getFullTextValues({
    portfolioType: T.GLOBAL,
    risk: 15,
    compositionSummary: counts,
    pastPerformance: { ovra: { 15: series(5, own) }, 'S&P': { index: series(5, benchmark) } },
    benchmarkDetails: { mapping: { 15: { 'S&P': 'index' } } },
  });
  expect(values).toMatchObject({ benchmarkReturns, diff });
});

// 7.46 is rounded to 7.5. The global type looks for a different span than eight years, hence its
// dash.
test.each([
  [T.GLOBALE100, ['7.5%', 3, 9, 11]],
  [T.GLOBAL, ['-', 3, 9, 11]],
  [T.REITS, ['7.5%', 10, '2', 'SGD']],
  [T.GLOBAL_EQUITY_100_HK, []],
])('the key figures of %s, when only eight years are known', (type, values) => {
  const past = { ovra: { 15: series(8, 7.46) } };
  const { data } = getPortfolioSummaryData(type, counts, past, { sectors: { a: 1, b: 1 } }, 15);
  expect(data.map(({ value }) => value)).toEqual(values);
});
