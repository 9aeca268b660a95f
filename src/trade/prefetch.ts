import type { PrefetchStep } from '@/app/navigation/navigation';
import { isStockId } from '@/constants/security';
import { getStore } from '@/store/access';
import { fetchMonthlyInterestEarningData } from '@/store/trade-account/cashThunks';
import { selectPortfolioId } from '@/store/trade-account/selectors';
import { fetchTrendingStocks } from '@/store/trade-user/thunks';
import { getIsTradeInitialised } from '@/store/user/selectors';

import { fetchCustomBundleStockRecommendations } from './baskets-stories/store/recommendationThunks';
import { fetchNewsDetailsData } from './discover/store/newsThunks';
import { readArticleParams } from './discover/store/readArticleParams';
import { fetchDynamicInitialData, fetchStaticInitialData } from './security/store/thunks';

/** Before the brokerage has started, the screen waits for that and loads by itself. */
export const fetchStockDetails: PrefetchStep = (dispatch, params) => {
  const stockId = params?.securityId;
  if (!isStockId(stockId) || !getIsTradeInitialised(getStore().getState())) return true;
  dispatch(fetchDynamicInitialData(stockId));
  dispatch(fetchStaticInitialData(stockId));
};

export const fetchSearchData: PrefetchStep = (dispatch) => {
  dispatch(fetchTrendingStocks());
};

export const fetchNewsDetails: PrefetchStep = (dispatch, params) => {
  const { articleUrl, stockId } = readArticleParams(params);
  dispatch(fetchNewsDetailsData(articleUrl, stockId));
};

/** A link may come before the account is known; the screen then loads by itself. */
export const fetchInterestIncomeDashboardData: PrefetchStep = (dispatch) => {
  if (!selectPortfolioId(getStore().getState())) return true;
  dispatch(fetchMonthlyInterestEarningData());
};

export const fetchDiyRecommendationsStocks: PrefetchStep = (dispatch) => {
  dispatch(fetchCustomBundleStockRecommendations());
};
