import type { AssetClass, ExchangeEnum, StockCurrencyEnum } from '@/constants/trade';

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
