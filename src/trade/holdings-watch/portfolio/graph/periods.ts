import { convertData, filterData, findPortfolioSpan } from '@/forms-charts/graph/periods';
import { DATE_FORMAT_BACKEND } from '@/localisation/dates';
import { numbered } from '@/services/analytics/eventTable';
import type { AnalyticsEventTuple } from '@/services/analytics/logEvent';
import type { NavPoint } from '@/store/trade-account/slice';
import dayjs from '@/utils/dayjs';

const PERIODS = ['1W', '1M', '3M', '1Y', 'ALL'] as const;
export type Period = (typeof PERIODS)[number];

const WORDS: Record<Period, string> = {
  '1W': 'week',
  '1M': 'month',
  '3M': 'three_month',
  '1Y': 'year',
  ALL: 'max',
};

/** A young account isn't offered periods that would all look the same. */
export function getFilters(history: readonly NavPoint[]) {
  const offered = findPortfolioSpan(history, PERIODS);
  return PERIODS.filter((period) => offered.includes(period));
}

const LENGTHS = {
  '1W': [1, 'week'],
  '1M': [1, 'month'],
  '3M': [3, 'month'],
  '1Y': [1, 'year'],
} as const;

/** The day whose end a period's change is counted from; before all days for the whole history. */
function getBaseDay(period: Period, last: string) {
  if (period === 'ALL') return '';
  const [count, unit] = LENGTHS[period];
  return dayjs(last).subtract(count, unit).format(DATE_FORMAT_BACKEND);
}

/**
 * The points of a period, with the one that its change is counted from: a week ago, not the first of the seven days.
 * Days end at midnight UTC, so the last point may be yesterday's.
 */
export function cutPeriod(period: Period, series: readonly NavPoint[]) {
  const days = filterData(period, series);
  const last = days.at(-1)?.date;
  if (period === 'ALL' || !last) return days;
  const start = getBaseDay(period, last);
  const first = series.findLast(({ date }) => date <= start)?.date ?? '';
  return convertData(series.filter(({ date }) => date >= first && date <= last));
}

/** Whether a period's points begin with the account, so that what its first day brought belongs to their change. */
export function isSinceOpening(
  period: Period,
  points: readonly NavPoint[],
  [opening]: readonly NavPoint[],
) {
  const [start] = points;
  const last = points.at(-1);
  if (!start || !last || start.date !== opening?.date) return false;
  return getBaseDay(period, last.date) < start.date;
}

export const periodChangeEvent = (period: Period): AnalyticsEventTuple => [
  'homepage_button_clicks',
  'tr_homepage_graph_filter_click',
  numbered('success', WORDS[period]),
  'Portfolio graph click',
];
