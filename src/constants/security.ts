import { ExchangeEnum } from './trade';

/** A security as the services name it, or a record that holds one under `ticker`. */
export interface SecurityRecord {
  ticker?: string | SecurityRecord;
  symbol?: string;
  country?: string;
  exchange?: string;
}

/** The key of a security in every table, ticker and market: "AAPL:US". */
export function getStockId(security: SecurityRecord): string;
export function getStockId(ticker: string, exchange: string): string;
export function getStockId(security: SecurityRecord | string, market?: string): string {
  if (typeof security === 'string') return `${security}:${market}`;
  const { ticker, symbol, country, exchange } = security;
  return typeof ticker === 'object'
    ? getStockId(ticker)
    : `${ticker ?? symbol}:${country ?? exchange}`;
}

/** The way back from `getStockId`. */
export function splitStockId(stockId: string) {
  const [ticker = '', exchange = ''] = stockId.split(':');
  return { ticker, exchange: exchange as ExchangeEnum };
}

/** A security as requests name it. Both are empty for an empty id. */
export function toTicker(stockId: string) {
  const { ticker: symbol, exchange: country } = splitStockId(stockId);
  return { symbol, country };
}

/** The sections of a security's analysis page @public */
export const AnalysisSections = {
  ANALYST_RATING: 'ANALYST_RATING',
  TARGET_PRICE: 'TARGET_PRICE',
  VALUATION_ANALYSIS: 'VALUATION_ANALYSIS',
} as const;
export type AnalysisSections = keyof typeof AnalysisSections;

const STOCK_ID = new RegExp(`^[\\w.&-]+:(${Object.values(ExchangeEnum).join('|')})$`);

/** For what comes from outside, such as a link. */
export const isStockId = (value: unknown): value is string =>
  typeof value === 'string' && STOCK_ID.test(value);
