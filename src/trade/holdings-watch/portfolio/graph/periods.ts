import { findPortfolioSpan } from '@/forms-charts/graph/periods';
import { numbered } from '@/services/analytics/eventTable';
import type { AnalyticsEventTuple } from '@/services/analytics/logEvent';
import type { NavPoint } from '@/store/trade-account/slice';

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

export const periodChangeEvent = (period: Period): AnalyticsEventTuple => [
  'homepage_button_clicks',
  'tr_homepage_graph_filter_click',
  numbered('success', WORDS[period]),
  'Portfolio graph click',
];
