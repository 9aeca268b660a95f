import { getPeerPicks } from './peerPicks';

const ticker = (symbol: string) => ({ ticker: symbol, country: 'US' as const });

test('peer picks say how many peers hold what, and which of it the customer holds', () => {
  const picks = getPeerPicks({
    holdingTickers: [ticker('AAPL'), ticker('KO')],
    tickerPeerPercentageDetails: [
      { ticker: ticker('AAPL'), peerPercentage: '12.9' },
      { ticker: ticker('KO'), peerPercentage: '0.4' },
      { ticker: ticker('TSLA'), peerPercentage: '' },
    ],
    insightCategoryDetails: [
      { name: 'Popular', tickers: [ticker('AAPL'), ticker('KO'), ticker('VOO')] },
      { name: 'New', tickers: [ticker('TSLA')] },
    ],
  });
  expect(picks).toMatchObject({
    minCategoryTickers: 5,
    maxCategoryTickers: 20,
    stockIdPeerPercentageMap: { 'AAPL:US': 12, 'KO:US': 0 },
    allStocks: [
      { stockId: 'AAPL:US', value: 12, isInHoldings: true },
      { stockId: 'KO:US', value: 0, isInHoldings: true },
      { stockId: 'TSLA:US', value: undefined, isInHoldings: false },
    ],
    insightCategoryDetails: [
      { holdingsCount: 2, hasHoldings: true, tickers: [{ stockId: 'AAPL:US' }] },
      { holdingsCount: 0, tickers: [] },
    ],
  });
});
