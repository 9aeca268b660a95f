import { getNow } from '@/localisation/dates';
import dayjs from '@/utils/dayjs';
import type { PastValue } from '@/wealth/catalogue/store/records';

/** What every line starts from, so that a portfolio and its benchmark can be compared. */
export const START_AMOUNT = 10_000;

export interface ChartRange {
  count?: number;
  text: 'week_text' | 'month_text' | 'year_text' | 'max_text';
  days: number;
}

const LIMITED: readonly ChartRange[] = [
  { count: 1, text: 'week_text', days: 7 },
  { count: 1, text: 'month_text', days: 30 },
  { count: 3, text: 'month_text', days: 90 },
  { count: 6, text: 'month_text', days: 180 },
  { count: 1, text: 'year_text', days: 365 },
];
export const MAX_RANGE: ChartRange = { text: 'max_text', days: Infinity };

/** The ranges that a series is long and recent enough for. The whole series always comes last. */
export function getChartRanges(series: readonly PastValue[], now = getNow()): ChartRange[] {
  const [first, last] = [series[0], series.at(-1)];
  if (!first || !last) return [MAX_RANGE];
  const span = Math.abs(dayjs(first.date).diff(now, 'day', true) - 1);
  const isRecent = (days: number) => !dayjs(last.date).isBefore(now.subtract(days - 1, 'day'));
  return [...LIMITED.filter(({ days }) => span >= days && isRecent(days)), MAX_RANGE];
}

export interface ChartPoint {
  x: number;
  y: number;
  date: string;
}

/** Counted back from the last point, as the trailing returns are. At least two points stay. */
export function cutToRange(series: readonly PastValue[], { days }: ChartRange) {
  const end = dayjs(series.at(-1)?.date);
  const distances = series.slice(0, -1).map(({ date }) => Math.abs(end.diff(date, 'day') - days));
  return series.slice(Math.max(0, distances.indexOf(Math.min(...distances))));
}

/** What the start amount grew to. A line that lacks a value isn't drawn. */
export function toGrowth(series: readonly PastValue[], field: 'value' | 'benchmark'): ChartPoint[] {
  const start = series[0]?.[field];
  if (!start || series.some((point) => point[field] === undefined)) return [];
  return series.map((point, x) => ({
    x,
    y: (START_AMOUNT * (point[field] ?? 0)) / start,
    date: point.date,
  }));
}
