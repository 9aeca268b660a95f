import type { ValueOf } from '@/constants/valueOf';
import { DATE_FORMAT_BACKEND, getNow } from '@/localisation/dates';
import dayjs from '@/utils/dayjs';

/** Keys of the buttons that choose how much of a series is shown. */
export const durations = {
  ONE_DAY: '1D',
  ONE_WEEK: '1W',
  ONE_MONTH: '1M',
  THREE_MONTHS: '3M',
  YEAR_TO_DATE: 'YTD',
  ONE_YEAR: '1Y',
  ALL: 'ALL',
} as const;

export type GraphPeriod = ValueOf<typeof durations> | '5Y';

/** Drawn from a daily series of the last three months instead of the whole history. */
export const HIGH_GRANULARITY_FILTERS: readonly GraphPeriod[] = ['1W', '1M', '3M'];

interface DatedPoint {
  /** "YYYY-MM-DD". */
  date: string;
}
type DatedPoints<Point extends DatedPoint> = readonly Point[] | null | undefined;

/** `neededDays` is the length of the next shorter period: less data would look the same there. */
const LIMITED_PERIODS = {
  '1D': { length: [1, 'day'], neededDays: 0 },
  '1W': { length: [1, 'week'], neededDays: 0 },
  '1M': { length: [1, 'month'], neededDays: 7 },
  '3M': { length: [3, 'month'], neededDays: 30 },
  '1Y': { length: [1, 'year'], neededDays: 90 },
  '5Y': { length: [5, 'year'], neededDays: 365 },
} as const;

const isLimited = (period: string): period is keyof typeof LIMITED_PERIODS =>
  period in LIMITED_PERIODS;

/** The first day that a period keeps. Asked for each time, since the app may run past midnight. */
function getPeriodStart(period: string): string {
  if (!isLimited(period)) return '';
  const [count, unit] = LIMITED_PERIODS[period].length;
  const start = getNow().subtract(count, unit);
  return (period === '1D' ? start : start.add(1, 'day')).format(DATE_FORMAT_BACKEND);
}

/** The points between two days, or all without one of them. */
function filterGraphValue<Point extends DatedPoint>(
  points: DatedPoints<Point>,
  start: string,
  end: string,
): readonly Point[] {
  if (!points || !start || !end) return points ?? [];
  const [from, to] = [dayjs(start).valueOf(), dayjs(end).valueOf()];
  return points.filter(({ date }) => {
    const time = dayjs(date).valueOf();
    return time >= from && time <= to;
  });
}

/** Numbers the points: `x` is the position in the list. */
export const convertData = <Point extends object>(points: readonly Point[]) =>
  points.map((point, x) => ({ ...point, x }));

/** The points of a period up to today, numbered from 0. */
export const filterData = <Point extends DatedPoint>(period: string, points: DatedPoints<Point>) =>
  convertData(
    filterGraphValue(points, getPeriodStart(period), getNow().format(DATE_FORMAT_BACKEND)),
  );

const ALL_PERIODS: readonly GraphPeriod[] = ['1D', '1W', '1M', '3M', '1Y', '5Y', 'ALL'];
const DEFAULT_PERIODS = ALL_PERIODS.filter((period) => period !== '5Y');

/** The periods for which a series is long and recent enough, shortest first. */
export function findPortfolioSpan(
  points: DatedPoints<DatedPoint>,
  allowed: readonly GraphPeriod[] = DEFAULT_PERIODS,
): GraphPeriod[] {
  const now = getNow();
  const first = dayjs(points?.[0]?.date ?? Number.NaN);
  const last = dayjs(points?.at(-1)?.date ?? Number.NaN);
  const span = Math.abs(first.diff(now, 'day', true) - 1);

  return ALL_PERIODS.filter((period) => {
    if (period === '1W') return Boolean(points?.length);
    if (!allowed.includes(period)) return false;
    if (!isLimited(period)) return true;
    const { length, neededDays } = LIMITED_PERIODS[period];
    const isLongEnough = neededDays === 0 || span >= neededDays;
    return isLongEnough && last.valueOf() >= now.subtract(length[0], length[1]).valueOf();
  });
}
