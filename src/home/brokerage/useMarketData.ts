import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { ApiUrls } from '@/constants/endpoints';
import { useAppSelector } from '@/store/hooks';
import { selectHoldings, selectPortfolioId } from '@/store/trade-account/selectors';
import {
  fetchGenericTopMovers,
  fetchMarketNews,
  fetchPortfolioSpecificNews,
} from '@/store/trade-home/thunks';
import { useApiCache } from '@/store/useApiCache';
import { getEnabledExchanges, getFeatures } from '@/store/user/selectors';
import { fetchSimilarStocks } from '@/trade/security/store/thunks';

/** Sends the request of an endpoint, unless its last answer is still fresh. */
export function useFetchData() {
  const fetchCached = useApiCache();
  // The features say what may come from the cache, the markets what there is to know.
  const isAccountKnown = useAppSelector(getFeatures) !== undefined;
  const hasMarkets = useAppSelector(getEnabledExchanges).length > 0;
  return useCallback(
    (apiUrl: string) => {
      const isReady = isAccountKnown && hasMarkets;
      if (apiUrl === ApiUrls.TOP_MOVERS && isReady)
        fetchCached(fetchGenericTopMovers, apiUrl, 'zentik');
      else if (apiUrl === ApiUrls.TRADE_NEWS && isReady)
        fetchCached(fetchMarketNews, apiUrl, 'zentik');
      else if (apiUrl === ApiUrls.SIMILAR_STOCKS) fetchCached(fetchSimilarStocks, apiUrl);
      else if (apiUrl === ApiUrls.STOCK_NEWS_V2)
        fetchCached(fetchPortfolioSpecificNews, apiUrl, 'zentik');
    },
    [fetchCached, isAccountKnown, hasMarkets],
  );
}

/** Keeps movers, news and suggestions fresh while the home is in front. */
export function useMarketData() {
  const fetchData = useFetchData();
  const hasAccount = useAppSelector(selectPortfolioId) !== '';
  const hasHoldings = useAppSelector(selectHoldings).length > 0;
  useFocusEffect(
    useCallback(() => {
      fetchData(ApiUrls.TOP_MOVERS);
      fetchData(ApiUrls.TRADE_NEWS);
      if (hasAccount) fetchData(ApiUrls.SIMILAR_STOCKS);
      if (hasHoldings) fetchData(ApiUrls.STOCK_NEWS_V2);
    }, [fetchData, hasAccount, hasHoldings]),
  );
}
