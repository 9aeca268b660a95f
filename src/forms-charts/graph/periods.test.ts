/*
 * Checks how a daily series is cut to a period and numbered, and which periods are offered for it.
 * All of it depends on today, so the clock is frozen at `NOW` and set back after each test. The
 * sample days are counted from the same date, 31 March 2026, but don't follow the clock when a
 * test moves it.
 */
import { convertData, filterData, findPortfolioSpan, type GraphPeriod } from './periods';

const NOW = Date.parse('2026-03-31T15:30+08:00');
jest.useFakeTimers({ now: NOW });
afterEach(() => jest.setSystemTime(NOW));

/**
 * `Date.UTC` rolls days below 1 into earlier months: 31 days before gives 28 February.
 */
const dayBefore = (days: number) => {
  const date = new Date(Date.UTC(2026, 2, 31 - days));
  return date.toISOString().slice(0, 10);
};
/** One point a day, from the first day ago to the last. */
const series = (first: number, last = 0) =>
  Array.from({ length: first - last + 1 }, (_, index) => ({ date: dayBefore(first - index) }));

// A month before 31 March is 28 February, the last day there is, and the day after it starts the
// period: 1 March.
test.each([
  ['1D', dayBefore(1)],
  ['1W', dayBefore(6)],
  ['1M', '2026-03-01'],
  ['3M', '2026-01-01'],
  ['1Y', '2025-04-01'],
  ['5Y', '2021-04-01'],
  ['YTD', dayBefore(2000)],
  ['ALL', dayBefore(2000)],
])('%s starts on %s and ends today', (period, first) => {
  const cut = filterData(period, series(2000));
  expect(cut[0]).toEqual({ date: first, x: 0 });
  expect(cut.at(-1)).toEqual({ date: '2026-03-31', x: cut.length - 1 });
});

test('a period moves on at the region’s midnight while the app runs', () => {
  const points = series(10);
  expect(filterData('1W', points)).toHaveLength(7);
  // In UTC it is still 31 March. The week now starts on 26 March, and the series ends on the 31st:
  // six points.
  jest.setSystemTime(Date.parse('2026-04-01T00:05+08:00'));
  expect(filterData('1W', points)).toHaveLength(6);
});

test('a cut drops unreadable days, and no list is an empty one', () => {
  expect(filterData('1W', [{ date: 'soon' }, { date: dayBefore(0) }])).toHaveLength(1);
  expect(filterData('1W', undefined)).toEqual([]);
});

test('points are numbered anew in copies', () => {
  const points = [
    { x: 7, y: 1 },
    { x: 8, y: 2 },
  ];
  expect(convertData(points)).toEqual([
    { x: 0, y: 1 },
    { x: 1, y: 2 },
  ]);
  expect(points[0]).toEqual({ x: 7, y: 1 });
});

const withFiveYears: GraphPeriod[] = ['1D', '1W', '1M', '3M', '1Y', '5Y', 'ALL'];

// Yesterday's point counts from 00:00, more than a day before 15:30, so `1D` is missing for ten
// days up to yesterday. An unreadable start makes the span NaN, which leaves only periods that
// need no length.
test.each([
  ['nothing', [], undefined, ['ALL']],
  ['today', series(0), undefined, ['1D', '1W', 'ALL']],
  ['ten days up to yesterday', series(10, 1), undefined, ['1W', '1M', 'ALL']],
  ['a few allowed periods', series(400), ['1M', 'ALL'], ['1W', '1M', 'ALL']],
  ['400 days', series(400), undefined, ['1D', '1W', '1M', '3M', '1Y', 'ALL']],
  ['400 days with five years allowed', series(400), withFiveYears, withFiveYears],
  ['a series that ended two months ago', series(400, 60), undefined, ['1W', '3M', '1Y', 'ALL']],
  ['an unreadable start', [{ date: '?' }, ...series(3)], undefined, ['1D', '1W', 'ALL']],
] as [string, { date: string }[], GraphPeriod[] | undefined, GraphPeriod[]][])(
  'periods offered for %s',
  (_name, points, allowed, offered) => {
    expect(findPortfolioSpan(points, allowed)).toEqual(offered);
  },
);
