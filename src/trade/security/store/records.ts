import type {
  AssetClass,
  ExchangeEnum,
  OptionTypeEnum,
  StockCurrencyEnum,
} from '@/constants/trade';

import type { GraphFilterDurationEnum } from './graphFilters';

// Records that the brokerage's services share. Amounts marked `dec` there are decimal texts.

/** A security in requests, and wherever only its identity counts. */
export interface Ticker {
  symbol: string;
  country: ExchangeEnum;
}

export interface Security {
  id: string;
  ticker: string;
  /** The market; `exchange` has the same value. */
  country: ExchangeEnum;
  exchange: ExchangeEnum;
  name: string;
  assetClass: AssetClass;
  currency: StockCurrencyEnum;
  currentPrice: number;
  lastClosingPrice: number;
  currentPriceTimestampInMillis: number;
  fractionable: boolean;
  isEtf: boolean;
  /** False: only for customers who passed the account review. */
  eip: boolean;
}

/** What the lists of securities can't do without. */
export const SECURITY_FIELDS = ['ticker', 'country', 'name', 'currency'] as const;
export const TICKER_FIELDS = ['symbol', 'country'] as const;

export interface YearReturn {
  investmentPeriodInYears: number;
  /** Percent */
  value: number;
}

/** One entry a ticker, in the order asked; the oldest tick comes first. */
export type AggregatedTicks = {
  aggregatedTicksForDurations: {
    duration: GraphFilterDurationEnum;
    ticks: { price: string; timestampInMillis: number }[];
  }[];
}[];

/** What an order needs to know of a security or an option contract. Sizes and steps are decimal texts. */
export interface TradableSecurity extends Pick<
  Security,
  | 'ticker'
  | 'name'
  | 'country'
  | 'currency'
  | 'assetClass'
  | 'isEtf'
  | 'currentPrice'
  | 'lastClosingPrice'
> {
  minTradableUnitsSize: string;
  minTradableUnitsIncr: string;
  minTradableValueIncr: string;
  minTradableValueBuffer?: string;
  roundingMultiple?: string;
  oddLotToRoundLotSwitchMargin?: number;
  pennyStockMaxThresholdPrice?: string;
}

export interface OptionContract {
  name: string;
  ticker: string;
  country: ExchangeEnum;
  type: OptionTypeEnum;
  strikePrice: number;
  /** "2026-03-20" */
  expirationDate: string;
  lastPrice: number;
  bidPrice: number;
  askPrice: number;
}

export interface OptionChain {
  expiryDates: string[];
  /** Of the date asked for, else of the nearest */
  contracts: OptionContract[];
}

export interface OptionDetail {
  performanceMetrics: { bidPrice: number; askPrice: number; currency: StockCurrencyEnum };
  /** `impliedVolatility` is a fraction. */
  keyMetrics: Record<
    'volume' | 'openInterest' | 'impliedVolatility' | 'mark' | 'high' | 'low',
    number
  >;
  greeks: Record<'delta' | 'gamma' | 'theta' | 'vega', number>;
}
