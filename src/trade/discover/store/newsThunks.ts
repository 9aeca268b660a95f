import { apiAction, dispatchApiAction } from '@/app/request/apiAction';
import { ApiUrls } from '@/constants/endpoints';
import { getStockId, toTicker } from '@/constants/security';
import { selectHoldings } from '@/store/trade-account/selectors';
import type { AppThunk } from '@/store/types';
import { selectRelevantTickers } from '@/trade/holdings-watch/store/selectors';
import { assertAnswer } from '@/utils/assertAnswer';

import {
  type NewsPageData,
  setNewsData,
  setNewsDetails,
  setNewsDetailsFailure,
  setStockNewsData,
} from './newsSlice';

export const fetchStockNewsData = (stockId: string) =>
  dispatchApiAction({
    type: setStockNewsData.type,
    method: 'POST',
    onlyReads: true,
    url: ApiUrls.STOCK_NEWS,
    service: 'zentik',
    data: [toTicker(stockId)],
    metadata: { stockId },
  });

/** The article is stored under `articleUrl` as it is given. */
export const fetchNewsDetailsData = (articleUrl: string, stockId = '') =>
  dispatchApiAction({
    type: setNewsDetails.type,
    errorType: setNewsDetailsFailure.type,
    url: ApiUrls.NEWS_DETAIL,
    service: 'zentik',
    interpolateValues: { articleUrl, ...toTicker(stockId) },
    metadata: { articleUrl },
  });

/** Both lists of the news page. The customer's securities are those held and those watched. */
export const fetchNewsPageData = (): AppThunk => (dispatch, getState) => {
  const own = [...selectHoldings(getState()), ...selectRelevantTickers(getState())];
  const stockIds = new Set(own.map((security) => getStockId(security)));
  dispatch(
    apiAction<NewsPageData>({
      method: 'POST',
      onlyReads: true,
      latest: 'news-page',
      url: ApiUrls.NEWS_PAGE,
      service: 'zentik',
      data: [...stockIds].map(toTicker),
      onSuccess: (data) => {
        assertAnswer(Array.isArray(data.genericMarketNews));
        dispatch(setNewsData({ data }));
      },
    }),
  );
};
