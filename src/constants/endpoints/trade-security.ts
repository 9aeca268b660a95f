export const tradeSecurity = {
  SECURITY_DETAILS: '/securities/details',
  SECURITY_META: '/investors/{{investorId}}/securities/meta',
  FETCH_MINIMAL_SECURITY_DETAILS: '/securities/minimal',
  AGGREGATED_TICKS: '/prices/aggregated',
  STOCK_ANALYST_RATING: '/securities/{{country}}/{{ticker}}/rating',
  STOCK_ANALYST_RATING_GRAPH: '/securities/{{country}}/{{ticker}}/rating/history',
  STOCK_TARGET_PRICE: '/securities/{{country}}/{{ticker}}/target-price',
  STOCK_VALUATION_ANALYSIS: '/securities/{{country}}/{{ticker}}/valuation',
  SECURITY_METRICS: '/securities/metrics',
  RELATED_COLLECTIONS: '/securities/collections',
  STOCK_EVENTS: '/securities/events',
  SIMILAR_STOCKS: '/trade/{{portfolioId}}/similar-stocks/{{exchanges}}',
  STOCK_NEWS: '/news/securities',
  /** On the web host, followed by "/icon_AAPL_US". */
  TICKER_LOGO_URL: '/logos',
} as const;
