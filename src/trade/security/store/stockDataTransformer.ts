import { wholeRecords } from '@/app/request/brokenRecords';
import type { AssetClass } from '@/constants/trade';

import { type Security, SECURITY_FIELDS } from './records';

/** Funds and crypto lack some. */
type Figure = number | null | undefined;

const FIGURES = [
  'currentPrice',
  'lowestLastYearPeRatio',
  'highestLastYearPeRatio',
  'averageLastYearPeRatio',
  'lastClosingPrice',
  'deviation',
  'avgVolume',
  'yearHigh',
  'yearLow',
  'marketCap',
  'priceEarningsRatio',
  'dividendYield',
  'pastTwelveMonthsDividendYield',
  'outsideMarketHoursPrice',
] as const;
type FigureName = (typeof FIGURES)[number];

interface Received {
  assetClass: AssetClass;
  lastClosingPriceTimestamp?: string;
  currentPriceTimestampInMillis: number;
  fractionable: boolean;
  isTradable: boolean;
  companyDetails?: { description?: string };
  outsideMarketHoursPriceTimestamp?: string | null;
  yearOfListing?: number;
}

interface Header extends Pick<Security, 'assetClass' | 'name' | 'ticker' | 'country' | 'currency'> {
  fullName: string;
  /** The exchange's local time */
  closedAt?: string;
  currentPriceTimestamp?: string;
}

export type SecurityDetailsAnswer = Header &
  Received &
  Partial<Record<FigureName | 'afterHoursPrice', Figure | string>> & {
    similarSecurities: Security[];
  };

/** What the security's screen reads. */
export interface StockDetailsOverview extends Header {
  afterHoursPrice: Figure;
  stockDetails: Received & Partial<Record<FigureName, Figure>>;
  similarStocks: Security[];
}

/** Some numbers come as text. */
const toNumber = (value: Figure | string): Figure => {
  if (typeof value !== 'string') return value;
  return value === '' ? null : Number.parseFloat(value);
};

export function stockDataTransformer(answer: SecurityDetailsAnswer): StockDetailsOverview {
  const figures = Object.fromEntries(FIGURES.map((name) => [name, toNumber(answer[name])]));
  return {
    assetClass: answer.assetClass,
    name: answer.name,
    fullName: answer.fullName,
    ticker: answer.ticker,
    country: answer.country,
    currency: answer.currency,
    afterHoursPrice: toNumber(answer.afterHoursPrice),
    closedAt: answer.closedAt,
    currentPriceTimestamp: answer.currentPriceTimestamp,
    stockDetails: {
      ...figures,
      assetClass: answer.assetClass,
      lastClosingPriceTimestamp: answer.lastClosingPriceTimestamp,
      currentPriceTimestampInMillis: answer.currentPriceTimestampInMillis,
      fractionable: answer.fractionable,
      isTradable: answer.isTradable,
      companyDetails: answer.companyDetails,
      outsideMarketHoursPriceTimestamp: answer.outsideMarketHoursPriceTimestamp,
      yearOfListing: answer.yearOfListing,
    },
    similarStocks: wholeRecords(answer.similarSecurities, ...SECURITY_FIELDS),
  };
}
