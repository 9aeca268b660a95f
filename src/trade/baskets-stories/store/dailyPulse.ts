import type { ValueOf } from '@/constants/valueOf';

/** Category of a page in a daily-pulse story. */
export const DailyPulseStoryType = {
  INTRO: 'INTRO',
  TOP_MOVERS: 'TOP_MOVERS',
  PORTFOLIO_PERFORMANCE: 'PORTFOLIO_PERFORMANCE',
  BENCHMARK_INDEXES_PERFORMANCE: 'BENCHMARK_INDEXES_PERFORMANCE',
  BENCHMARK_INDEXES: 'BENCHMARK_INDEXES',
  BENCHMARK_INDEXES_NEWS: 'BENCHMARK_INDEXES_NEWS',
  INDIVIDUAL_TICKERS: 'INDIVIDUAL_TICKERS',
} as const;
export type DailyPulseStoryType = ValueOf<typeof DailyPulseStoryType>;

/** The server writes the second one with a small "i". */
export const DailyPulseKey = {
  marketInsights: 'marketInsights',
  portfolioinsights: 'portfolioinsights',
} as const;
export type DailyPulseKey = ValueOf<typeof DailyPulseKey>;
