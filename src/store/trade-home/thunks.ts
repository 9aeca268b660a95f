/*
 * Loads the home screen's lists and puts them into its slice. Each thunk dispatches a request and
 * returns at once; the answer reaches the store in the success callback. Where there is an
 * onLoaded, it runs last, after the data has been stored.
 */
import { apiAction } from '@/app/request/apiAction';
import { ApiUrls } from '@/constants/endpoints';
import { fetchOrdersByPage } from '@/store/trade-account/orderLists';
import { selectHoldings } from '@/store/trade-account/selectors';
import type { TavrelConfig } from '@/store/trade-account/slice';
import type { AppThunk } from '@/store/types';
import type { NewsItem } from '@/trade/discover/store/newsSlice';
import type { Ticker } from '@/trade/security/store/records';
import { assertAnswer } from '@/utils/assertAnswer';

import {
  type NewsIndex,
  setMarketNews,
  setNewsIndexesData,
  setPendingOrders,
  setPortfolioNews,
  setTopMovers,
  setTopMoversDataFailure,
  type TopMover,
} from './slice';

/**
 * Passes only the callback, so which orders come is up to the defaults of fetchOrdersByPage. The
 * answer replaces the home list.
 */
export const fetchPendingOrders = (): AppThunk => (dispatch) => {
  dispatch(fetchOrdersByPage((orders) => dispatch(setPendingOrders(orders))));
};

/** The indexes that the brokerage's configuration names, with their prices. */
export const fetchNewsIndexesData =
  (indexes: NonNullable<TavrelConfig['marketBenchmarkIndices']>): AppThunk =>
  (dispatch) => {
    // The tickers travel in the body, hence POST. onlyReads marks that the request changes nothing
    // in spite of the method.
    dispatch(
      apiAction<NewsIndex[]>({
        method: 'POST',
        onlyReads: true,
        url: ApiUrls.NEWS_INDEXES,
        service: 'zentik',
        data: indexes.map(({ trackingInstrumentTicker }) => trackingInstrumentTicker),
        onSuccess: (data) => dispatch(setNewsIndexesData({ data })),
      }),
    );
  };

// These go through the request cache: `onLoaded` tells it that the data is fresh.

export const fetchGenericTopMovers =
  (onLoaded?: () => void): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction<TopMover[]>({
        url: ApiUrls.TOP_MOVERS,
        service: 'zentik',
        onSuccess: (data) => {
          // Stands before both the store and onLoaded, so an answer that fails the check isn't
          // reported as fresh.
          assertAnswer(Array.isArray(data));
          dispatch(setTopMovers({ data }));
          onLoaded?.();
        },
        // onLoaded isn't called here, so the cache doesn't take a failed load for a fresh one.
        onFailure: (error) => dispatch(setTopMoversDataFailure({ error })),
      }),
    );
  };

export const fetchMarketNews =
  (onLoaded?: () => void): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction<NewsItem[]>({
        url: ApiUrls.TRADE_NEWS,
        service: 'zentik',
        onSuccess: (data) => {
          // The reducer checks the list, so this has to come before onLoaded: if it throws,
          // nothing is marked as fresh.
          dispatch(setMarketNews({ data }));
          onLoaded?.();
        },
      }),
    );
  };

/** News of what the customer holds. */
export const fetchPortfolioSpecificNews =
  (onLoaded?: () => void): AppThunk =>
  (dispatch, getState) => {
    // The news service wants a symbol where a holding has a ticker: { ticker: 'AAPL', country:
    // 'US' } becomes { symbol: 'AAPL', country: 'US' }. Without holdings the thunk ends with
    // neither a request nor onLoaded, so that the cache doesn't count the news as loaded.
    const tickers: Ticker[] = selectHoldings(getState()).map(({ ticker, country }) => ({
      symbol: ticker,
      country,
    }));
    // The holdings may still be on their way.
    if (tickers.length === 0) return;
    dispatch(
      apiAction<NewsItem[]>({
        method: 'POST',
        onlyReads: true,
        url: ApiUrls.STOCK_NEWS_V2,
        service: 'zentik',
        data: tickers,
        onSuccess: (data) => {
          dispatch(setPortfolioNews({ data }));
          onLoaded?.();
        },
      }),
    );
  };
