import type { ValueOf } from '@/constants/valueOf';

// What the questions about an investor may be answered with. The order is that of the menus.

export const INVESTMENT_OBJECTIVE = {
  WEALTH: 'WEALTH',
  HOME: 'HOME',
  RETIREMENT: 'RETIREMENT',
  HOLIDAY: 'HOLIDAY',
  OTHER: 'OTHER',
} as const;
export type InvestmentObjective = ValueOf<typeof INVESTMENT_OBJECTIVE>;

export const RISK_TYPES = {
  VERY_HIGH: 'VERY_HIGH',
  HIGH: 'HIGH',
  BALANCED: 'BALANCED',
  LOW: 'LOW',
  NO_RISK: 'NO_RISK',
} as const;
export type RiskType = ValueOf<typeof RISK_TYPES>;

/** Years that the money stays invested. */
export const TIME_HORIZON = {
  MORE_THAN_TEN: 'MORE_THAN_TEN',
  FIVE_TO_TEN: 'FIVE_TO_TEN',
  THREE_TO_FIVE: 'THREE_TO_FIVE',
  ONE_TO_THREE: 'ONE_TO_THREE',
  LESS_THAN_ONE: 'LESS_THAN_ONE',
} as const;
export type TimeHorizon = ValueOf<typeof TIME_HORIZON>;

/** Under `recommender_quiz.time_horizon` in the texts. */
export const TIME_HORIZON_TEXTS = {
  MORE_THAN_TEN: 'more_than_10',
  FIVE_TO_TEN: 'five_to_ten',
  THREE_TO_FIVE: 'three_to_five',
  ONE_TO_THREE: 'one_to_three',
  LESS_THAN_ONE: 'less_than_one',
} as const satisfies Record<TimeHorizon, string>;

/** Years until an objective is reached, in Hong Kong. The first two only occur in older answers. */
export const TARGET_PERIOD = {
  LESS_THAN_FIVE: 'LESS_THAN_FIVE',
  FIVE_TO_TEN: 'FIVE_TO_TEN',
  MORE_THAN_TEN: 'MORE_THAN_TEN',
  LESS_THAN_THREE: 'LESS_THAN_THREE',
  THREE_TO_TEN: 'THREE_TO_TEN',
} as const;
export type TargetPeriod = ValueOf<typeof TARGET_PERIOD>;

/** How much of the money is to pay out, and how much to grow. */
export const INVESTMENT_BREAKDOWNS = [
  'INCOME_ONLY',
  'THREE_FOURTHS_INCOME_ONE_FOURTH_GROWTH',
  'HALF_INCOME_HALF_GROWTH',
  'ONE_FOURTH_INCOME_THREE_FOURTHS_GROWTH',
  'GROWTH_ONLY',
] as const;
export type InvestmentBreakdown = (typeof INVESTMENT_BREAKDOWNS)[number];

/** Percent of the income that is saved. */
export const SAVINGS_VALUE = {
  LESS_THAN_AND_EQUAL_FIFTEEN: 'LESS_THAN_AND_EQUAL_FIFTEEN',
  FIFTEEN_TO_TWENTY_FIVE: 'FIFTEEN_TO_TWENTY_FIVE',
  TWENTY_FIVE_TO_THIRTY_FIVE: 'TWENTY_FIVE_TO_THIRTY_FIVE',
  MORE_THAN_THIRTY_FIVE: 'MORE_THAN_THIRTY_FIVE',
} as const;
export type SavingsValue = ValueOf<typeof SAVINGS_VALUE>;

/** Under `recommender_quiz.savings_management` in the texts. */
export const SAVINGS_TEXTS = {
  LESS_THAN_AND_EQUAL_FIFTEEN: 'less_than_15',
  FIFTEEN_TO_TWENTY_FIVE: 'fifteen_to_twentyfive',
  TWENTY_FIVE_TO_THIRTY_FIVE: 'twentyfive_to_thirtyfive',
  MORE_THAN_THIRTY_FIVE: 'more_than_thirtyfive',
} as const satisfies Record<SavingsValue, string>;

export const NET_LIQUID_ASSETS = {
  LESS_THAN_50000: 'LESS_THAN_50000',
  IS_BETWEEN_50000_TO_100000: 'IS_BETWEEN_50000_TO_100000',
  IS_BETWEEN_100001_TO_250000: 'IS_BETWEEN_100001_TO_250000',
  IS_BETWEEN_250001_TO_500000: 'IS_BETWEEN_250001_TO_500000',
  IS_BETWEEN_500001_TO_1000000: 'IS_BETWEEN_500001_TO_1000000',
  GREATER_THAN_1000000: 'GREATER_THAN_1000000',
} as const;
export type NetLiquidAssets = ValueOf<typeof NET_LIQUID_ASSETS>;

export const NET_LIQUID_ASSETS_LABLELS: Readonly<Record<NetLiquidAssets, string>> = {
  LESS_THAN_50000: 'Less than 50,000',
  IS_BETWEEN_50000_TO_100000: '50,001 - 100,000',
  IS_BETWEEN_100001_TO_250000: '100,001 - 250,000',
  IS_BETWEEN_250001_TO_500000: '250,001 - 500,000',
  IS_BETWEEN_500001_TO_1000000: '500,001 - 1,000,000',
  GREATER_THAN_1000000: 'More than 1,000,000',
};

/** Sent as it is shown. */
export const ANNUAL_INCOME = {
  LESS_THAN_30000: 'Less than 30,000',
  IS_BETWEEN_30001_TO_60000: '30,001 - 60,000',
  IS_BETWEEN_60001_TO_100000: '60,001 - 100,000',
  IS_BETWEEN_100001_TO_200000: '100,001 - 200,000',
  IS_BETWEEN_200001_TO_300000: '200,001 - 300,000',
  GREATER_THAN_300000: 'More than 300,000',
} as const;
