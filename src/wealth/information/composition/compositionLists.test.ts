/*
 * Checks the sort orders, the grouping by asset class, the share texts and the choice between a
 * one-year and a year-to-date return. The four sorts share one set of rows, which works because
 * none of them changes its input.
 */
import {
  getCompositionDataBasedOnAssetClass,
  getShareText,
  sortCountries,
  sortHoldings,
  sortSectors,
  sortSecurities,
} from './compositionLists';
import { getLast1OrYTDYearData } from './etfReturns';

/**
 * Shares mix numbers and strings on purpose of the cases below: `cn` and `sg` tie at 9 and must
 * keep their order, and `jp` at zero drops out of holdings and securities but stays in countries
 * and sectors.
 */
const rows = [
  { code: 'other', percentage: 45, allocation: '45' },
  { code: 'jp', percentage: 0, allocation: '0.00' },
  { code: 'cn', percentage: 9, allocation: '9' },
  { code: 'us', percentage: 37, allocation: 37 },
  { code: 'sg', percentage: 9, allocation: 9 },
];

test.each([
  ['countries', sortCountries(rows), 'us cn sg jp other'],
  ['sectors', sortSectors(rows), 'other us cn sg jp'],
  ['holdings', sortHoldings(rows), 'other us cn sg'],
  ['securities', sortSecurities(rows), 'other us cn sg'],
])('the order of %s', (_list, sorted, codes) => {
  expect(sorted.map(({ code }) => code).join(' ')).toBe(codes);
});

test('sub-classes add up exactly', () => {
  const a = { assetKey: 'equity', subCategory: 'US', allocation: 0.1 };
  const b = { assetKey: 'bonds', subCategory: 'US', allocation: 50 };
  const c = { assetKey: 'equity', subCategory: 'US', allocation: '0.2' };
  expect(getCompositionDataBasedOnAssetClass([a, b, c])).toEqual({
    equity: { US: { totalAllocation: 0.3, etfs: [a, c] } },
    bonds: { US: { totalAllocation: 50, etfs: [b] } },
  });
});

test.each([
  [0, '0.00%'],
  [12.5, '12.50%'],
  [null, '-'],
  [Number.NaN, '-'],
])('a share of %p reads %s', (share, text) => {
  expect(getShareText(share)).toBe(text);
});

// A return of 0 is a real figure and wins over the year to date; '-' counts as none.
test.each([
  [0, 2, { year: 1, returnValue: '0%' }],
  ['-', 2, { year: 'YTD', returnValue: '2%' }],
  ['-', '-', undefined],
] as const)('with %p for one year and %p to date', (oneYear, toDate, figure) => {
  const returns = [
    { period: 0, year: 'YTD', returns: toDate },
    { period: 1, year: 'Last 1 yr', returns: oneYear },
  ];
  expect(getLast1OrYTDYearData(returns)).toEqual(figure);
});
