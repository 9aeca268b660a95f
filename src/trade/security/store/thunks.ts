import { apiAction } from '@/app/request/apiAction';
import { ApiUrls } from '@/constants/endpoints';
import { selectPortfolioId } from '@/store/trade-account/selectors';
import type { AppThunk } from '@/store/types';
import { getEnabledExchanges } from '@/store/user/selectors';

import type { Security } from './records';
import { setSimilarStocks } from './slice';

/** Securities like those that the customer holds and watches, of the markets that they may trade in. */
export const fetchSimilarStocks =
  (onLoaded?: () => void): AppThunk =>
  (dispatch, getState) => {
    const portfolioId = selectPortfolioId(getState());
    if (!portfolioId) return;
    const exchanges = getEnabledExchanges(getState()).map(({ value }) => value);
    dispatch(
      apiAction<{ similarStocks: Security[] }>({
        url: ApiUrls.SIMILAR_STOCKS,
        interpolateValues: { portfolioId, exchanges: exchanges.join() },
        onSuccess: (data) => {
          onLoaded?.();
          dispatch(setSimilarStocks({ data }));
        },
      }),
    );
  };
