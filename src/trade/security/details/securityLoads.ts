import { ApiUrls } from '@/constants/endpoints';
import { splitStockId } from '@/constants/security';
import { fetchMarketHours } from '@/store/trade-account/accountDataThunks';
import { fetchHoldings } from '@/store/trade-account/holdingsThunks';
import { selectIsHoldingsFetchInitialised } from '@/store/trade-account/selectors';
import type { AppThunk } from '@/store/types';
import { fetchStockNewsData } from '@/trade/discover/store/newsThunks';
import {
  fetchAnalystRatingGraphData,
  fetchDynamicInitialData,
  fetchRelatedCollections,
  fetchSecurityMetaData,
  fetchStaticInitialData,
  isHistoryOld,
} from '@/trade/security/store/thunks';

/** Loads one of the sections that have a request of their own. */
const fetchData =
  (stockId: string, url: string): AppThunk =>
  (dispatch) => {
    if (url === ApiUrls.STOCK_NEWS) dispatch(fetchStockNewsData(stockId));
    if (url === ApiUrls.RELATED_COLLECTIONS) dispatch(fetchRelatedCollections(stockId));
    if (url === ApiUrls.STOCK_ANALYST_RATING_GRAPH) dispatch(fetchAnalystRatingGraphData(stockId));
  };

/** All that a security's screen shows. After a prefetch the security's own data is under way already. */
export const loadSecurity =
  (stockId: string, { isPrefetched = false, force = false }): AppThunk =>
  (dispatch, getState) => {
    if (!isPrefetched) {
      dispatch(fetchDynamicInitialData(stockId));
      dispatch(fetchStaticInitialData(stockId, force));
    }
    dispatch(fetchData(stockId, ApiUrls.STOCK_NEWS));
    dispatch(fetchData(stockId, ApiUrls.RELATED_COLLECTIONS));
    // The graph asks for itself when it is first shown.
    if (force) dispatch(fetchData(stockId, ApiUrls.STOCK_ANALYST_RATING_GRAPH));
    // Who comes by a link hasn't passed the home, which loads these.
    dispatch(fetchMarketHours(splitStockId(stockId).exchange));
    // An order that is gone from the security's own data has become a holding.
    if (force || !selectIsHoldingsFetchInitialised(getState())) dispatch(fetchHoldings());
  };

/** For a page that the customer comes back to. What they may do with the security can be another thing at any time. */
export const reloadSecurity =
  (stockId: string): AppThunk =>
  (dispatch) =>
    dispatch(isHistoryOld(stockId) ? loadSecurity(stockId, {}) : fetchSecurityMetaData(stockId));
