/*
 * Tests the rules behind the graph without rendering anything: which periods are offered, which
 * records and payouts they keep, how records become lines, and how a selected day becomes returns
 * and then texts. The clock is fixed and records are dated by their distance from it, so the
 * expected days hold whenever the tests run.
 */
import { wealthDashboard } from '@/localisation/tables/en-sg/wealth-dashboard';
import type { HistoricalValue } from '@/store/portfolio/records';
import { getFigureTexts } from '@/wealth/dashboard/portfolio-details/figures/figureTexts';

import { getGraphFilters } from './getGraphFilters';
import { DAY, filterData, findPortfolioSpan } from './periods';
import { NO_SELECTION, selectDay } from './selection';
import { convertData } from './series';

// A Wednesday.
const NOW = Date.UTC(2026, 5, 17, 12);
// The filters count back from the current day, which therefore has to be the one that ago() counts
// from.
beforeEach(() => void jest.useFakeTimers({ now: NOW }));
afterEach(() => void jest.useRealTimers());

const filters = (withYearToDate = true) =>
  getGraphFilters(wealthDashboard.portfolio, withYearToDate);
const ago = (days: number) => new Date(NOW - days * DAY).toISOString().slice(0, 10);
/**
 * A plain record with no profit and no protection, so each test states only what matters to it.
 */
const day = (days: number, rest?: Partial<HistoricalValue>): HistoricalValue => ({
  date: ago(days),
  nav: 1000,
  investmentAmount: 1000,
  cumulativeSimpleReturn: 0,
  cumulativeTimeWeightedReturn: 1,
  capValue: null,
  bufferValue: null,
  gapToBufferValue: null,
  capPercentage: null,
  bufferPercentage: null,
  gapToBufferPercentage: null,
  ...rest,
});

// Days count today: a record 6 days old makes 7 days and offers the week, one 5 days old doesn't.
// With records 100 and 7 days old the week is missing, as the newest lies before its first day.
// Year to date and Max need no records.
test.each([
  [[], true, 'YTD Max'],
  [[], false, 'Max'],
  [[5, 0], true, 'YTD Max'],
  [[6, 0], true, '1W YTD Max'],
  [[100, 7], true, '1M 3M YTD Max'],
  [[364, 1], true, '1W 1M 3M 6M 1Y YTD Max'],
])('records of %j days ago, year to date %s, offer %s', (days, withYearToDate, offered) => {
  const table = findPortfolioSpan(
    filters(withYearToDate),
    days.map((one) => day(one)),
  );
  expect(Object.keys(table).filter((key) => table[key]?.isActive)).toEqual(offered.split(' '));
});

// Three days before the Wednesday is a Sunday. The week drops it and the Saturday, leaving 5 of 7
// days and no payout. The base is the last record before the period: 7 days ago for the week, 30
// for the month. Max has nothing before it.
test.each([
  ['1W', 5, 0, ago(7)],
  ['1M', 30, 1, ago(30)],
  ['Max', 40, 1, undefined],
])('%s keeps %d days and %d payouts of a Sunday', (key, days, payouts, base) => {
  const history = Array.from({ length: 40 }, (_, index) => day(39 - index));
  const period = filterData(filters()[key], history, [{ date: ago(3) }]);
  expect([period.records.length, period.payouts.length, period.base?.date]).toEqual([
    days,
    payouts,
    base,
  ]);
});

test('all payouts of a day count, and share one mark', () => {
  const { lines, dividendPoints } = convertData(
    [day(3), day(2), day(1), day(0)],
    [
      { date: ago(0), amount: 7 },
      { date: ago(2), amount: 0.1 },
      { date: ago(2), amount: 0.2 },
    ],
  );
  // A running total by day, free of floating-point residue: 0.1 and 0.2 make exactly 0.3, and 7
  // more make 7.3.
  expect(lines.value.map((point) => point.dividendPaidOut)).toEqual(['0', '0.3', '0.3', '7.3']);
  expect(dividendPoints.map(({ value }) => value)).toEqual([7, 0.3]);
});

test('a protection line that lacks a day is not drawn', () => {
  const { lines } = convertData(
    [day(1, { bufferValue: 0 }), day(0, { capValue: 1100, bufferValue: 900 })],
    [],
  );
  // The cap is missing on the first day, so the whole line goes. A buffer of 0 is a value and
  // stays.
  expect(lines.cap).toEqual([]);
  expect(lines.buffer.map(({ value }) => value)).toEqual([0, 900]);
});

const base = day(1, { cumulativeSimpleReturn: 100, cumulativeTimeWeightedReturn: 1.05 });
test.each([
  [1000, base, 50, '5', 10],
  [1000, undefined, 150, '15', 15.5],
  [0, undefined, 150, null, 15.5],
  [-150, undefined, 150, null, 15.5],
])('the return on %d invested (case %#)', (investmentAmount, before, amount, percent, weighted) => {
  const record = day(0, {
    investmentAmount,
    cumulativeSimpleReturn: 150,
    cumulativeTimeWeightedReturn: 1.155,
  });
  const [point] = convertData([record], []).lines.value;
  const selection = point && selectDay({ point, base: before });
  expect(selection?.periodReturnAmount).toBe(String(amount));
  expect(selection?.periodReturnPercentage).toBe(percent);
  expect(Number(selection?.periodTimeWeightedReturn)).toBeCloseTo(weighted);
});

// The loss is 50. Without a base it is measured against 500 invested plus 2000 withdrawn, so 2%.
// With 1500 withdrawn earlier only 500 more counts, which makes 1000 and 5%. A starting value of
// 4000 outweighs that: 1.25%.
test.each([
  [undefined, '-2'],
  [day(1, { withdrawnAmount: 1500 }), '-5'],
  // The payouts had taken much of the profit with them.
  [day(1, { withdrawnAmount: 1500, nav: 4000 }), '-1.25'],
])('a loss is a share of what was there in the period (case %#)', (before, percent) => {
  const rest = { investmentAmount: 500, withdrawnAmount: 2000, cumulativeSimpleReturn: -50 };
  const [point] = convertData([day(0, rest)], []).lines.value;
  expect(point && selectDay({ point, base: before }).periodReturnPercentage).toBe(percent);
});

// Dividing the loss by the 12.24 still invested would read as -100%, so no percentage is given.
test('a portfolio that was emptied at a small loss has not lost everything', () => {
  const emptied = day(0, { nav: 0, investmentAmount: 12.24, cumulativeSimpleReturn: -12.24 });
  const [point] = convertData([emptied], []).lines.value;
  expect(point && selectDay({ point }).periodReturnPercentage).toBeNull();
});

// A missing figure reads as a dash, a zero as a number. Payouts are taken off the return: 12.304 -
// 12.3 rounds to 0.00, and -12.3 - 12.3 gives -24.60. The buffer amount is 10,090 - 9,081 = 1,009,
// whatever was invested.
test.each([
  [{}, { priceText: '-', returnText: '-', absPortfolioReturn: '-', selectedCapValue: '0.00%' }],
  [
    { selectedPointValue: 0, periodReturnPercentage: '0' },
    { priceText: '0.00', returnText: '0.00%' },
  ],
  [
    { periodReturnAmount: '12.304', selectedDividendPaidOut: '12.3' },
    { absPortfolioReturn: 'S$0.00' },
  ],
  [
    { periodReturnAmount: '-12.3', selectedDividendPaidOut: '12.3' },
    { absPortfolioReturn: '-S$24.60' },
  ],
  [{ selectedCapPercentage: 0.004 }, { selectedCapValue: '<0.01%' }],
  [
    { selectedGapToBufferValue: 10_090, selectedBufferValue: 9081, selectedInvestedAmount: 9490 },
    { bufferTooltipAmount: 'S$1,009.00' },
  ],
])('%j reads %j', (selection, texts) => {
  expect(getFigureTexts({ ...NO_SELECTION, ...selection }, 'S$')).toMatchObject(texts);
});
