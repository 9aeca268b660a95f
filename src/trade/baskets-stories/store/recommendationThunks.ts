import { dispatchApiAction } from '@/app/request/apiAction';
import { ApiUrls } from '@/constants/endpoints';
import { selectPortfolioId } from '@/store/trade-account/selectors';
import type { AppThunk } from '@/store/types';

import {
  setDiyRecommendations,
  setDiyRecommendationsFailure,
  setDiyRecommendationsLoading,
} from './bundlesSlice';

export const fetchCustomBundleStockRecommendations = (): AppThunk => (dispatch, getState) => {
  dispatch(setDiyRecommendationsLoading());
  dispatch(
    dispatchApiAction({
      type: setDiyRecommendations.type,
      errorType: setDiyRecommendationsFailure.type,
      url: ApiUrls.CUSTOM_BUNDLE_STOCK_RECOMMENDATIONS,
      service: 'tavrel',
      interpolateValues: { portfolioId: selectPortfolioId(getState()) },
    }),
  );
};
