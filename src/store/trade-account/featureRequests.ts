import { apiAction, dispatchApiAction, type Failure } from '@/app/request/apiAction';
import { ApiUrls } from '@/constants/endpoints';
import type { AppThunk } from '@/store/types';
import { fetchRelevantTickersData, type RelevantTicker } from '@/trade/holdings-watch/store/slice';
import {
  setUpcomingRecurringBuyData,
  setUpcomingRecurringBuyDataFailure,
} from '@/trade/orders/store/slice';
import type { Security, Ticker } from '@/trade/security/store/records';

import { selectPortfolioId } from './selectors';

// What the start of the brokerage, its orders and its alerts need of features' data.

/** What an order form and a list row need to know of a security, option contracts included. */
export interface TradableSecurity extends Pick<
  Security,
  'ticker' | 'name' | 'country' | 'currency' | 'isEtf' | 'currentPrice' | 'lastClosingPrice'
> {
  livePrice?: number;
  minTradableUnitsSize: string;
  minTradableUnitsIncr: string;
  minTradableValueIncr: string;
  minTradableValueBuffer: string;
  roundingMultiple: string;
  oddLotToRoundLotSwitchMargin?: number;
  pennyStockMaxThresholdPrice?: string;
}

/** In the order asked. */
export const fetchMinimalTickerDetails =
  (
    tickers: readonly Ticker[],
    onSuccess?: (securities: TradableSecurity[]) => void,
    onFailure?: (failure: Failure, message?: string) => void,
  ): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction<TradableSecurity[]>({
        method: 'POST',
        onlyReads: true,
        url: ApiUrls.FETCH_MINIMAL_SECURITY_DETAILS,
        service: 'tavrel',
        data: tickers,
        onSuccess,
        onFailure,
      }),
    );
  };

export const fetchUpcomingRecurringBuyData = (): AppThunk => (dispatch, getState) => {
  dispatch(
    dispatchApiAction({
      type: setUpcomingRecurringBuyData.type,
      errorType: setUpcomingRecurringBuyDataFailure.type,
      url: ApiUrls.UPCOMING_RECURRING_BUY_DATA,
      service: 'tavrel',
      interpolateValues: { portfolioId: selectPortfolioId(getState()) },
    }),
  );
};

/** Which securities are watched. The full lists, once they are there, know it better. */
export const fetchRelevantTickers = (): AppThunk => (dispatch, getState) => {
  const isEmpty = () => getState().watchlistsReducer.relevantTickers.length === 0;
  dispatch(
    apiAction<RelevantTicker[]>({
      url: ApiUrls.FETCH_RELEVANT_TICKERS,
      service: 'tavrel',
      interpolateValues: { portfolioId: selectPortfolioId(getState()) },
      onSuccess: (data) => {
        if (isEmpty()) dispatch(fetchRelevantTickersData({ data }));
      },
    }),
  );
};
