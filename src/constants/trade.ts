import type { ValueOf } from './valueOf';

// Markets

export const ExchangeEnum = {
  US: 'US',
  SG: 'SG',
  AU: 'AU',
  CRYPTO: 'CRYPTO',
  HK: 'HK',
  UCITS: 'UCITS',
} as const;
export type ExchangeEnum = ValueOf<typeof ExchangeEnum>;

export const StockCurrencyEnum = { USD: 'USD', SGD: 'SGD', AUD: 'AUD', HKD: 'HKD' } as const;
export type StockCurrencyEnum = ValueOf<typeof StockCurrencyEnum>;

/** What an order or a buying-power request is for. */
export const SecurityTypeEnum = { INDIVIDUAL: 'INDIVIDUAL', BASKET: 'BASKET' } as const;
export type SecurityTypeEnum = ValueOf<typeof SecurityTypeEnum>;

export const SortOrderEnum = { ASC: 'ASC', DESC: 'DESC', None: 'None' } as const;
export type SortOrderEnum = ValueOf<typeof SortOrderEnum>;

/** The choice of everything in a filter. */
export const AllFilterEnum = { ALL: 'ALL' } as const;
export type AllFilterEnum = ValueOf<typeof AllFilterEnum>;

/** When a price was made, by its market's hours. */
export const TimestampMarketStatusEnum = {
  PRE_MARKET_HOURS: 'PRE_MARKET_HOURS',
  AFTER_HOURS: 'AFTER_HOURS',
  MARKET_HOURS: 'MARKET_HOURS',
} as const;
export type TimestampMarketStatusEnum = ValueOf<typeof TimestampMarketStatusEnum>;

/** Zone label after a market's closing time, the same all year; crypto never closes. */
export const TIMEZONE: Partial<Record<ExchangeEnum, string>> = {
  US: 'EDT',
  SG: 'SGT',
  AU: 'AEDT',
  HK: 'HKT',
  UCITS: 'GMT',
};

/** How often the details of an option are asked for again while the server says to wait. */
export const MAX_OPTION_DETAILS_RETRY_COUNT = 10;

// Top movers

/** In the order of the chips. */
export const MoverCategories = {
  GAINERS: 'GAINERS',
  LOSERS: 'LOSERS',
  NEAR_52W_HIGH: 'NEAR_52W_HIGH',
  NEAR_52W_LOW: 'NEAR_52W_LOW',
  POSITIVE_MOMENTUM: 'POSITIVE_MOMENTUM',
  NEGATIVE_MOMENTUM: 'NEGATIVE_MOMENTUM',
  VOLUME: 'VOLUME',
  BOUGHT_BY_VALUE: 'BOUGHT_BY_VALUE',
} as const;
export type MoverCategories = ValueOf<typeof MoverCategories>;

/** The other categories keep the server's order. */
export const moverCategorySortOrder: Partial<Record<MoverCategories, SortOrderEnum>> = {
  GAINERS: SortOrderEnum.DESC,
  LOSERS: SortOrderEnum.ASC,
};

// Assets

export const CRYPTO = 'CRYPTO';
export const EQUITY = 'EQUITY';
export const DERIVATIVE = 'DERIVATIVE';
export type AssetClass = typeof CRYPTO | typeof EQUITY | typeof DERIVATIVE;

/** Indexed by the number. @public */
export const NUMBER_WORDS = [
  'Zero',
  'One',
  'Two',
  'Three',
  'Four',
  'Five',
  'Six',
  'Seven',
  'Eight',
  'Nine',
  'Ten',
] as const;

/**
 * A monthly order on a late day runs on the last of these that the month has.
 * Days up to the 28th exist in every month and have no entry.
 */
export const DAYS_BASED_ON_MONTH_SELECTION: Readonly<Record<number, readonly number[]>> = {
  31: [28, 29, 30, 31],
  30: [28, 29, 30],
  29: [28, 29],
};

/** Names of the circular flags; crypto has none. */
export const EXCHANGE_FLAGS = {
  US: 'us_flag_circular',
  SG: 'sg_flag_circular',
  HK: 'hk_flag_circular',
  AU: 'au_flag_circular',
  UCITS: 'ucits_flag_circular',
} as const satisfies Partial<Record<ExchangeEnum, string>>;

// Goals

export const GoalTrackingStatusEnum = {
  ON_TRACK: 'ON_TRACK',
  OFF_TRACK: 'OFF_TRACK',
  INTERMEDIATE: 'INTERMEDIATE',
} as const;
export type GoalTrackingStatusEnum = ValueOf<typeof GoalTrackingStatusEnum>;

export const GoalInputFieldsEnum = {
  GOAL: 'Goal',
  HORIZON: 'Horizon',
  MONTHLY_INVESTMENT: 'Monthly investment',
} as const;
export type GoalInputFieldsEnum = ValueOf<typeof GoalInputFieldsEnum>;

// Orders and alerts

export const OrderGroupingTypeEnum = { BASKET: 'BASKET', INDIVIDUAL: 'INDIVIDUAL' } as const;
export type OrderGroupingTypeEnum = ValueOf<typeof OrderGroupingTypeEnum>;

export const AlertTypesEnum = {
  MARKET_MOVEMENT_ALERTS_FOR_HOLDINGS: 'marketMovementAlertsForHoldings',
  MARKET_MOVEMENT_ALERTS_FOR_WATCHLIST: 'marketMovementAlertsForWatchList',
  PERFORMANCE_ALERTS_FOR_HOLDINGS: 'performanceAlertsForHoldings',
} as const;
export type AlertTypesEnum = ValueOf<typeof AlertTypesEnum>;

/** The kind of a price alert on one security. */
export const AlertType = {
  PERCENTAGE_MOVEMENT: 'PERCENTAGE_MOVEMENT',
  TARGET_PRICE: 'TARGET_PRICE',
  AVERAGE_COST: 'TARGET_PRICE_FROM_AVERAGE_COST',
} as const;
export type AlertType = ValueOf<typeof AlertType>;

/** @public */
export const FeeEnum = { OVRA_FEE: 'OVRA_FEE', PENNY_STOCK_FEE: 'PENNY_STOCK_FEE' } as const;
export type FeeEnum = ValueOf<typeof FeeEnum>;

export const OrderStatusMessageType = { INFO: 'INFO', ERROR: 'ERROR' } as const;
export type OrderStatusMessageType = ValueOf<typeof OrderStatusMessageType>;

// Options

export const OptionTypeEnum = { CALL: 'CALL', PUT: 'PUT' } as const;
export type OptionTypeEnum = ValueOf<typeof OptionTypeEnum>;

/** Shares that one contract covers, where the contract doesn't say. */
export const OPTION_CONTRACT_SIZE = 100;

export const OptionStrategyEnum = {
  LONG_CALL: 'LONG_CALL',
  LONG_PUT: 'LONG_PUT',
  COVERED_CALL: 'COVERED_CALL',
  CASH_SECURED_PUT: 'CASH_SECURED_PUT',
} as const;
export type OptionStrategyEnum = ValueOf<typeof OptionStrategyEnum>;

export const OptionStatusEnum = {
  ACTIVE: 'ACTIVE',
  EXPIRED: 'EXPIRED',
  EXERCISED: 'EXERCISED',
  EXERCISE_IN_PROGRESS: 'EXERCISE_IN_PROGRESS',
  READY_FOR_EXERCISE: 'READY_FOR_EXERCISE',
  CLOSED: 'CLOSED',
  ASSIGNED: 'ASSIGNED',
} as const;
export type OptionStatusEnum = ValueOf<typeof OptionStatusEnum>;

/** @public */
export const ENABLE_SHORT_POSITIONS = false;

/** A held or watched security that is this far from its last close is worth a notification. */
export const MOVEMENT_ALERT_PERCENT = 5;

// Statements

export const STATEMENT_TYPE = {
  TAX_STATEMENT: 'TAX_STATEMENT',
  PORTFOLIO_STATEMENT: 'PORTFOLIO_STATEMENT',
  ALL_STATEMENTS: 'TAX_STATEMENT,PORTFOLIO_STATEMENT',
} as const;
export type StatementType = ValueOf<typeof STATEMENT_TYPE>;

// Interest on uninvested cash

/** Where a customer without interest income stands, by the cash that would earn it. */
export const NotOptedUserStatusEnum = {
  HAS_FUNDS: 'HAS_FUNDS',
  CLOSE_TO_THRESHOLD: 'CLOSE_TO_THRESHOLD',
  WAY_BELOW_THRESHOLD: 'WAY_BELOW_THRESHOLD',
} as const;
export type NotOptedUserStatusEnum = ValueOf<typeof NotOptedUserStatusEnum>;

// Wallet

export const WalletCurrencyEnum = { SGD: 'SGD', USD: 'USD', AUD: 'AUD', HKD: 'HKD' } as const;
export type WalletCurrencyEnum = ValueOf<typeof WalletCurrencyEnum>;

/** Names of the circular flags. */
export const CurrencyFlags = {
  SGD: 'sg_flag_circular',
  USD: 'us_flag_circular',
  AUD: 'au_flag_circular',
  HKD: 'hk_flag_circular',
} as const satisfies Record<WalletCurrencyEnum, string>;

// Daily pulse

export const DailyPulseABTestingCategory = {
  CATEGORY_A: 'CATEGORY_A',
  CATEGORY_B: 'CATEGORY_B',
  NONE: 'NONE',
} as const;
export type DailyPulseABTestingCategory = ValueOf<typeof DailyPulseABTestingCategory>;

export const FeedbackEnum = { UPVOTE: 'UPVOTE', DOWNVOTE: 'DOWNVOTE' } as const;
export type FeedbackEnum = ValueOf<typeof FeedbackEnum>;

export const DailyPulseCategory = {
  TOP_MOVERS: 'TOP_MOVERS',
  MARKET_MOVERS: 'MARKET_MOVERS',
  BENCHMARK_INDEXES: 'BENCHMARK_INDEXES',
  INDIVIDUAL_TICKERS: 'INDIVIDUAL_TICKERS',
  FEEDBACK: 'FEEDBACK',
} as const;
export type DailyPulseCategory = ValueOf<typeof DailyPulseCategory>;

export const DailyPulseSentimentEnum = {
  POSITIVE: 'POSITIVE',
  NEGATIVE: 'NEGATIVE',
  NEUTRAL: 'NEUTRAL',
} as const;
export type DailyPulseSentimentEnum = ValueOf<typeof DailyPulseSentimentEnum>;
