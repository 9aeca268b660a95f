import { getStockId } from '@/constants/security';
import type { Security } from '@/trade/security/store/records';

import type { PeerPicks } from './slice';

type ListedTicker = Pick<Security, 'ticker' | 'country'>;

export interface PeerPicksAnswer {
  holdingTickers: ListedTicker[];
  /** `peerPercentage` is a decimal text. */
  tickerPeerPercentageDetails: {
    ticker: ListedTicker & { name?: string };
    peerPercentage: string;
  }[];
  insightCategoryDetails: { name: string; tickers: ListedTicker[] }[];
  insightCategoryTickersMinSize?: number;
  insightCategoryTickersMaxSize?: number;
}

/** What the customer's peers hold, and which of it the customer holds as well. */
export function getPeerPicks(answer: PeerPicksAnswer): PeerPicks {
  const held = new Set(answer.holdingTickers.map((ticker) => getStockId(ticker)));
  const percentages: Record<string, number> = {};
  const allStocks = answer.tickerPeerPercentageDetails.map(({ ticker, peerPercentage }) => {
    const stockId = getStockId(ticker);
    const percentage = Number.parseInt(peerPercentage, 10);
    const value = Number.isNaN(percentage) ? undefined : percentage;
    if (value !== undefined) percentages[stockId] = value;
    return { ...ticker, stockId, value, isInHoldings: held.has(stockId) };
  });
  return {
    insightCategoryDetails: answer.insightCategoryDetails.map((category) => {
      const tickers = category.tickers.map((ticker) => {
        const stockId = getStockId(ticker);
        return {
          ...ticker,
          stockId,
          isInHoldings: held.has(stockId),
          value: percentages[stockId],
        };
      });
      const holdingsCount = tickers.filter(({ isInHoldings }) => isInHoldings).length;
      return {
        ...category,
        // Those that nobody else holds are counted, but not shown.
        tickers: tickers.filter(({ value }) => value),
        holdingsCount,
        ...(holdingsCount > 0 && { hasHoldings: true }),
      };
    }),
    minCategoryTickers: answer.insightCategoryTickersMinSize ?? 5,
    maxCategoryTickers: answer.insightCategoryTickersMaxSize ?? 20,
    stockIdPeerPercentageMap: percentages,
    allStocks,
  };
}
