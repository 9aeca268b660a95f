import type { ValueOf } from '@/constants/valueOf';

/** @public */
export const EventTypeEnum = {
  EARNINGS_RELEASE: 'EARNINGS_RELEASE',
  MERGER_N_ACQUISITION: 'MERGER_N_ACQUISITION',
  ANALYST_RATING: 'ANALYST_RATING',
  C_LEVEL_CHANGE: 'C_LEVEL_CHANGE',
  EQUITY_DEBT_OFFERING: 'EQUITY_DEBT_OFFERING',
  DIVIDEND: 'DIVIDEND',
  STOCK_SPLIT: 'STOCK_SPLIT',
  SPINOFF: 'SPINOFF',
} as const;
export type EventTypeEnum = ValueOf<typeof EventTypeEnum>;

export const EventStateEnum = { PAST: 'PAST', UPCOMING: 'UPCOMING' } as const;
export type EventStateEnum = ValueOf<typeof EventStateEnum>;

/** The analysts' consensus, from best to worst. */
export const AnalystRatingTypeEnum = {
  BUY: 'BUY',
  OVERWEIGHT: 'OVERWEIGHT',
  HOLD: 'HOLD',
  UNDERWEIGHT: 'UNDERWEIGHT',
  SELL: 'SELL',
} as const;
export type AnalystRatingTypeEnum = ValueOf<typeof AnalystRatingTypeEnum>;
