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
