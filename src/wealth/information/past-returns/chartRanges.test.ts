/*
 * Checks which ranges a series offers, where a cut series starts and how values scale to growth,
 * all against a fixed clock.
 */
import dayjs from '@/utils/dayjs';

import { cutToRange, getChartRanges, MAX_RANGE, toGrowth } from './chartRanges';

const now = dayjs('2026-06-15T10:00');
const daysAgo = (...days: number[]) =>
  days.map((ago) => ({ date: now.subtract(ago, 'day').format('YYYY-MM-DD'), value: 1 }));

// The dates are midnights and now is 10:00, so a first point 6 days ago spans about 7.4 days and
// passes 7, while 5 days ago gives 6.4 and fails.
test.each([
  [[], []],
  [[5, 0], []],
  [[6, 0], [7]],
  [[20, 6], []],
  [[20, 5], [7]],
  [
    [730, 40],
    [90, 180, 365],
  ],
])('a series with points %j days ago offers ranges of %j days, then all', (ago, days) => {
  expect(getChartRanges(daysAgo(...ago), now).map((range) => range.days)).toEqual([
    ...days,
    Infinity,
  ]);
});

// From 31 March, 28 February is 31 days back, the nearest month end to both 7 and 30.
test.each([
  [7, '2026-02-28'],
  [30, '2026-02-28'],
  [90, '2025-12-31'],
  [Infinity, '2025-11-30'],
])('%d days of month ends start on %s', (days, start) => {
  const series = ['2025-11-30', '2025-12-31', '2026-01-31', '2026-02-28', '2026-03-31'].map(
    (date) => ({ date, value: 1 }),
  );
  expect(cutToRange(series, { ...MAX_RANGE, days })[0]?.date).toBe(start);
});

test('lines start from the same amount, and one with a gap is left out', () => {
  const series = [
    { date: '2026-01-31', value: 2, benchmark: 4 },
    { date: '2026-02-28', value: 3 },
  ];
  expect(toGrowth(series, 'value').map(({ y }) => y)).toEqual([10_000, 15_000]);
  expect(toGrowth(series, 'benchmark')).toEqual([]);
});
