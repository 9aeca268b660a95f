/*
 * Checks the rules behind the chart without rendering anything: market status and times, written
 * moments, the periods and their references, the line with its live end, its layout, and the texts
 * of a change. Most cases share one trading day in New York, whose prices are placed by the hour
 * through at. The day's ticks and the filters made from the history are built once and read by
 * several tests, so a change to them shifts many expected values.
 */
import type { MarketHours } from '@/store/trade-account/slice';
import type { PriceHistory } from '@/trade/security/store/slice';

import { changeTextFn, getOutsideHoursTexts } from './changeTexts';
import { getChartLayout } from './chartLayout';
import { getMarketTimes, getTimestampMarketStatus } from './marketStatus';
import { getFilters, getGraphModel, getSelectedFilter } from './priceHistory';
import { formatMoment } from './priceTimes';

/**
 * New York is five hours behind UTC on this day, so the session runs from 9:30 to 16:00. It has no
 * times before or after the regular hours.
 */
const hours: MarketHours = {
  startTimeUTC: '2026-03-04T14:30:00Z',
  endTimeUTC: '2026-03-04T21:00:00Z',
  isHoliday: false,
  orderSideAndTypeToAllowedTimeRangeMap: {},
};
/** At an hour of that day in New York. */
const at = (hour: number, price: number) => ({
  price,
  timestampInMillis: Date.parse('2026-03-04T05:00:00Z') + hour * 3_600_000,
});

// Hour 16 shows that the close itself is already after hours. Hour 19.5 is 00:30 UTC of the next
// day, and hour -4 is 20:00 of the day before, which belongs to that day's late trade and not to
// this morning's.
test.each([
  [8, false, 'PRE_MARKET_HOURS'],
  [9.5, false, 'MARKET_HOURS'],
  [16, false, 'AFTER_HOURS'],
  // Another day by then in UTC.
  [19.5, false, 'AFTER_HOURS'],
  [-4, false, 'AFTER_HOURS'],
  [11, true, 'AFTER_HOURS'],
])('a price of hour %d (holiday: %s) is of %s', (hour, isHoliday, status) => {
  const { timestampInMillis } = at(hour, 1);
  expect(getTimestampMarketStatus(timestampInMillis, 'US', { ...hours, isHoliday })).toBe(status);
});

test('market times are on the exchange’s clocks, and empty where it has none', () => {
  expect(getMarketTimes(hours, 'US')).toMatchObject({
    startTime: { time: '9:30 AM' },
    preMarketStartTime: { time: '' },
  });
});

// The first three rows are one moment written in three ways: in UTC, with an offset that falls on
// the next day, and without an offset as New York's own time. The pairs of summer and winter dates
// check that the zone's name follows the clocks.
test.each([
  ['2026-10-03T20:00:00Z', 'US', 'Oct 3, 16:00 EDT'],
  ['2026-10-04T04:00:00.000+08:00', 'US', 'Oct 3, 16:00 EDT'],
  ['2026-10-03T16:00:00', 'US', 'Oct 3, 16:00 EDT'],
  ['2026-12-03T16:00:00', 'US', 'Dec 3, 16:00 EST'],
  ['2026-12-03T21:00:00Z', 'US', 'Dec 3, 16:00 EST'],
  ['2026-12-03T05:00:00Z', 'AU', 'Dec 3, 16:00 AEDT'],
  ['2026-07-03T06:00:00Z', 'AU', 'Jul 3, 16:00 AEST'],
  ['2026-12-03T16:30:00Z', 'UCITS', 'Dec 3, 16:30 GMT'],
  ['2026-07-03T15:30:00Z', 'UCITS', 'Jul 3, 16:30 BST'],
  ['2026-10-03T09:00:00Z', 'SG', 'Oct 3, 17:00 SGT'],
  [undefined, 'US', ''],
] as const)('%s reads "%s"', (closedAt, exchange, text) => {
  expect(formatMoment(closedAt, exchange)).toBe(text);
});

/**
 * The last tick, at 10:00, is what live prices are compared with below.
 */
const day = [at(9.5, 101), at(10, 102)];
/**
 * Out of order on purpose of the test, as the filters must follow the order of the buttons.
 * ONE_DAY_PRE_POST has no button and so must not become a period.
 */
const history: PriceHistory[] = [
  { duration: 'FIVE_YEARS', ticks: [at(-999, 50), at(-99, 60)] },
  { duration: 'YEAR_TO_DATE', ticks: [] },
  { duration: 'ONE_MONTH', ticks: [] },
  { duration: 'ONE_DAY_PRE_POST', ticks: [at(5, 99)] },
  { duration: 'ONE_DAY', ticks: day },
];
const filters = getFilters(history, 100);

// 1D takes the last close of 100, 5Y its first tick of 50, and the empty month has no tick to take
// one from.
test('periods stand in order with their reference price; only an empty year to date is left out', () => {
  expect([...filters].map(([label, { lastClosingPrice }]) => [label, lastClosingPrice])).toEqual([
    ['1D', 100],
    ['1M', undefined],
    ['5Y', 50],
  ]);
  expect(getSelectedFilter(filters, '5Y')?.filter).toBe('5Y');
  expect(getSelectedFilter(filters, '1W')?.filter).toBe('1D');
  // The first three entries have no day, and the year to date is empty, so the month is the
  // shortest left.
  expect(getSelectedFilter(getFilters(history.slice(0, 3), 100), undefined)?.filter).toBe('1M');
});

// A live price as old as the last tick, or older, adds no point. A price equal to the reference of
// 100 is still a gain, while 99.99 is a loss for the day but a gain against the 50 of five years.
// An empty series stays empty.
test.each([
  ['1D', at(9.9, 90), [101, 102], 'gain'],
  ['1D', at(10, 102), [101, 102], 'gain'],
  ['1D', at(10.1, 100), [101, 102, 100], 'gain'],
  ['1D', at(10.1, 99.99), [101, 102, 99.99], 'loss'],
  ['5Y', at(10.1, 99.99), [50, 60, 99.99], 'gain'],
  ['1M', at(10.1, 99.99), [], 'gain'],
] as const)('%s with the live price %j is %j, a %s', (period, livePoint, prices, trend) => {
  const filter = filters.get(period);
  const model = getGraphModel({ filter, today: day, detailsPoint: at(9, 1), livePoint });
  expect([model.data.map(({ price }) => price), model.trend]).toEqual([prices, trend]);
});

describe('the day’s line', () => {
  const layOut = (data: typeof day, prePostTicks: typeof day) =>
    getChartLayout({
      data,
      prePostTicks,
      filter: { filter: '1D', displayName: '1D', lastClosingPrice: 100, ticks: data },
      marketTimes: getMarketTimes(hours, 'US'),
      exchange: 'US',
    });

  // Half an hour of trade spans one step and the session has 6.5 hours, so the axis ends at 1 ×
  // 6.5 / 0.5 = 13. The tick of hour 5 is older than the line's end and is dropped, so the lowest
  // value is the last close of 100, not 99.
  test('leaves room until the close', () => {
    expect(layOut(day, [at(5, 99)])).toMatchObject({
      extendedPoints: [],
      range: { x: { max: 13 }, y: { min: 100, max: 102 } },
      xLabels: ['9:30 AM', '12:45 PM', '4:00 PM'],
    });
  });

  // The extended line begins with the last regular point, 103, so that the two join. Four points
  // in all put the end of the axis at 3.
  test('goes on after the close, within the canvas', () => {
    expect(layOut([...day, at(16, 103)], [at(5, 99), at(17, 110)])).toMatchObject({
      extendedPoints: [{ price: 103 }, { price: 110 }],
      range: { x: { max: 3 }, y: { min: 100, max: 110 } },
    });
  });
});

test('a change is written without its sign', () => {
  expect(changeTextFn(61_000, 64_000.5, 'CRYPTO')).toEqual({
    currentPrice: '61,000.00',
    change: '3,000.50',
    changePercent: '4.69',
    changeType: 'negative',
    changeSign: '-',
  });
});

// In US the change of 0.004 rounds to nothing, which makes the percentage and the type neutral
// too; AU keeps three decimals and so shows it. A regular price of 0 must give 0.00 percent, not a
// division by zero.
test.each([
  [1.804, 1.8, 'US', { change: '0.00', changePercent: '0.00', changeType: 'neutral' }],
  [1.804, 1.8, 'AU', { change: '0.004', changePercent: '0.222', changeType: 'positive' }],
  [5, 0, 'US', { change: '5.00', changePercent: '0.00' }],
] as const)('outside the hours, %d after %d in %s', (price, regular, exchange, texts) => {
  expect(getOutsideHoursTexts(price, regular, exchange)).toMatchObject(texts);
});
