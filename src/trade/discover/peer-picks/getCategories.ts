import type { PeerPicks } from '@/store/trade-account/slice';

import type { BubbleItem } from './BubbleView';

export interface Category {
  name: string;
  /** The most held first */
  items: BubbleItem[];
}

/** The categories that have enough to show, each cut to as many as the service allows. */
export const getCategories = ({
  insightCategoryDetails,
  minCategoryTickers,
  maxCategoryTickers,
}: PeerPicks): Category[] =>
  insightCategoryDetails
    .filter(({ tickers }) => tickers.length >= Math.max(1, minCategoryTickers))
    .map(({ name, tickers }) => ({
      name,
      items: tickers
        .map(({ ticker, value = 0, stockId, isInHoldings }) => ({
          symbol: ticker,
          value,
          stockId,
          isInHoldings,
        }))
        .sort((one, other) => other.value - one.value)
        .slice(0, maxCategoryTickers),
    }));
