/*
 * Checks the plain functions behind the cards with small made-up records: the cash return rows,
 * the dollar calculator, the past returns and the ring's shares. No component is rendered and no
 * store is needed, so a failure here points at the arithmetic or the selection of rows.
 */
import { PORTFOLIO_TYPES as T } from '@/constants/portfolios';
import { TRANSLATIONS } from '@/localisation/tables/en-sg/index';
import type { CashYield, PastReturn } from '@/wealth/catalogue/store/records';

import { getProjectedReturnsData } from './cashReturnRows';
import { largestShares } from './largestShares';
import { getPastReturnData, getReturn } from './pastReturnRows';
import { getActualValue, getInvestmentReturn } from './usdPot';

/**
 * The two rebate figures differ on purpose of the checks: 0.15 or 0.1 in a result shows which
 * field was read.
 */
const figures: CashYield = {
  grossReturn: 4.4,
  fundFee: 0.2,
  rebates: 0.15,
  rebatePercentage: 0.1,
  managementFee: 0,
  projectedReturn: 4.3,
  yield: 4.35,
};
const projected = '4.3% p.a.<asterisk>*</asterisk>';

// The sparse records show that missing figures leave no gaps, and the last case that a full record
// gives nothing for a type without a cash layout.
test.each([
  [T.CASH, figures, ['4.4% p.a.', '0.2%', '0.15%', 'Free', projected]],
  [T.SRS_CASH, { rebates: 'All of them', managementFee: 0.05 }, ['All of them', '0.05%']],
  [T.PLOVA_USD, figures, ['4.4% p.a.', '0.2%', '0.1%', 'Free', projected]],
  [T.PLOVA_HK_HKD, figures, ['4.35%*', 'Free', '0.1% <SubText>rebated to you</SubText>']],
  [T.PLOVA_HK_USD, {}, []],
  [T.CORE_GROWTH, figures, []],
])('the projected return of %s', (type, record, values) => {
  expect(getProjectedReturnsData(type, record, TRANSLATIONS).map(({ value }) => value)).toEqual(
    values,
  );
});

// Slider positions are not evenly spaced: 0, 1 and 2 stand for 10,000, 15,000 and 20,000, but 11
// and 12 for 150,000 and 200,000. At position 1, 15,000 plus 4.15% is 15,622.5.
test.each([
  [0, 4.15, 10_415],
  [1, 4.15, 15_622.5],
  [2, 0.05, 20_010],
  [7, 4.07, 72_849],
  [11, 0, 150_000],
  [12, 4.15, 208_300],
])('the calculator at %s and %s%% gives %s', (position, rate, amount) => {
  expect(getInvestmentReturn(getActualValue(position), rate)).toBe(amount);
});

describe('past returns', () => {
  // The periods are out of numeric order to show that the record's order is kept. The "-" stands
  // for a period without a return, and the 0 is a real return that must survive.
  const entries = (
    [
      [8, 7.08],
      [0, 6.34],
      [1, 9.87],
      [3, '-'],
      [5, 0],
      [10, 6.93],
    ] as const
  ).map(([period, returns]): PastReturn => ({
    period,
    returns,
    displayText: `${period}y`,
    year: '',
  }));
  const record = { ovra: { 15: { 'annualized return': entries } } };

  // Period 3 is dropped because its return is "-". `T.GLOBAL` also asks for 15 years, which the
  // record lacks; that is no error, since only periods found in the record are looked up.
  test.each([
    [T.CORE_BALANCED, '15', ['8y 7.1', '0y 6.3', '5y 0']],
    [T.GLOBALE100, '15', ['8y 7.1', '0y 6.3', '5y 0']],
    [T.GLOBAL, '15', ['1y 9.9', '10y 6.9']],
    [T.THEME_CHINA_GROWTH, '15', ['0y 6.3', '1y 9.9']],
    [T.THEME_CHINA_GROWTH_HK, '15', ['0y 6.3', '1y 9.9', '5y 0']],
    [T.CASH, '15', []],
    [T.CORE_BALANCED, '20', []],
  ])('of %s at the risk %s', (type, risk, lines) => {
    const rows = getPastReturnData(record, risk, type);
    expect(rows.map((row) => `${row.year} ${row.return}`)).toEqual(lines);
  });

  // Reached by a direct call only, as `getPastReturnData` asks just for periods it has found in
  // the same entries.
  test('of a period that the record lacks are an error', () => {
    expect(() => getReturn(entries, 15)).toThrow('Performance data not found for year 15');
  });
});

// In the second case the five largest add up to 70.1, so 29.9 is left, which includes the dropped
// 0.1. An empty list stays empty and does not become a remainder of 100.
test.each([
  [
    [40, undefined, 60],
    [60, 40],
  ],
  [
    [0.1, 30.1, 20.2, 10.3, 5.4, 4.1],
    [30.1, 20.2, 10.3, 5.4, 4.1, 29.9],
  ],
  [[], []],
])('the ring of %j is %j', (all, shown) => {
  const shares = largestShares(all.map((allocation) => ({ displayName: 'Fund', allocation })));
  expect(shares.map(({ percent }) => percent)).toEqual(shown);
});
