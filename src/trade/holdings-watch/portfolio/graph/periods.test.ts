import { cutPeriod, isSinceOpening, type Period } from './periods';

jest.useFakeTimers();

/** One point a day, from the first to the last. */
const series = (first: string, last: string) => {
  const points = [];
  for (let time = Date.parse(first); time <= Date.parse(last); time += 86_400_000)
    points.push({ date: new Date(time).toISOString().slice(0, 10), value: 1, paidIn: 0 });
  return points;
};

test.each([
  ['1W', '2026-03-31T15:30+08:00', '2025-01-01', '2026-03-24'],
  ['1M', '2026-03-15T15:30+08:00', '2025-01-01', '2026-02-15'],
  ['3M', '2026-03-31T15:30+08:00', '2025-01-01', '2025-12-31'],
  ['1Y', '2026-03-31T15:30+08:00', '2025-01-01', '2025-03-31'],
  ['ALL', '2026-03-31T15:30+08:00', '2025-01-01', '2025-01-01'],
  // In the region it is April already.
  ['1W', '2026-04-01T07:00+08:00', '2025-01-01', '2026-03-24'],
  ['1M', '2026-03-31T15:30+08:00', '2026-03-20', '2026-03-20'],
] as [Period, string, string, string][])(
  '%s on %s, of a series since %s, is counted from %s',
  (period, now, since, first) => {
    jest.setSystemTime(Date.parse(now));
    const points = cutPeriod(period, series(since, new Date().toISOString().slice(0, 10)));
    expect(points[0]).toMatchObject({ date: first, x: 0 });
    expect(points.at(-1)?.date).toBe(new Date().toISOString().slice(0, 10));
  },
);

test.each([
  ['1W', '2026-03-31', ['2026-03-25', '2026-03-24', '2026-03-23']],
  ['1M', '2026-03-15', ['2026-02-16', '2026-02-15', '2026-02-14']],
  ['3M', '2026-03-15', ['2025-12-16', '2025-12-15', '2025-12-14']],
  ['1Y', '2026-03-15', ['2025-03-16', '2025-03-15', '2025-03-14']],
  // A year ago there was no such day.
  ['1Y', '2028-02-29', ['2027-03-01', '2027-02-28', '2027-02-27']],
  ['1Y', '2029-02-28', ['2028-02-29', '2028-02-28', '2028-02-27']],
] as const)('%s until %s has the first day of a younger account only', (period, today, days) => {
  jest.setSystemTime(Date.parse(today));
  const isSince = (first: string, chosen: Period) => {
    const history = series(first, today);
    return isSinceOpening(chosen, cutPeriod(chosen, history), history);
  };
  expect(days.map((first) => isSince(first, period))).toEqual([true, false, false]);
  expect(days.map((first) => isSince(first, 'ALL'))).toEqual([true, true, true]);
});

test('a series that ended long ago has nothing of the last week', () => {
  jest.setSystemTime(Date.parse('2026-03-31T15:30+08:00'));
  expect(cutPeriod('1W', series('2025-01-01', '2026-02-01'))).toEqual([]);
});
