import { apiAction, dispatchApiAction } from '@/app/request/apiAction';
import { takeRecords } from '@/app/request/brokenRecords';
import { ApiUrls } from '@/constants/endpoints';
import type { AppThunk } from '@/store/types';
import { fetchRelevantTickersData, type RelevantTicker } from '@/trade/holdings-watch/store/slice';
import {
  setUpcomingRecurringBuyData,
  setUpcomingRecurringBuyDataFailure,
} from '@/trade/orders/store/slice';

import { selectPortfolioId } from './selectors';

// What the start of the brokerage and its orders need of features' data.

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
        if (isEmpty())
          dispatch(fetchRelevantTickersData({ data: takeRecords(data, 'ticker', 'country') }));
      },
    }),
  );
};
