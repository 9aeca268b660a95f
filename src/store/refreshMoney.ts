import { COUNTRIES } from '@/constants/countries';
import { fetchCommonHomepageData } from '@/home/store/thunks';
import { selectAppCountry } from '@/localisation/store/selectors';

import { loadPortfolio } from './portfolio/fetchPortfolioDetails';
import { selectIsPortfolioDetailsFetched, selectIsPortfolioFetching } from './portfolio/selectors';
import type { PortfolioId } from './portfolio/slice';
import type { AppThunk } from './types';
import {
  getIsAccountInfoFetched,
  getIsCashPortfoliosInfoFetched,
  getIsManagedPortfoliosInfoFetched,
  getIsPortfoliosInfoFetched,
} from './ui/selectors';
import { fetchAccountInfo, fetchUserInfoData, loadPortfolios } from './user/accountThunks';

/**
 * Loads the portfolios anew, unseen, with the details of the one that is shown. What hasn't been loaded yet is the
 * business of the page that shows it.
 */
export const refreshMoney =
  (portfolioId?: PortfolioId | null): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    if (
      getIsPortfoliosInfoFetched(state) ||
      getIsManagedPortfoliosInfoFetched(state) ||
      getIsCashPortfoliosInfoFetched(state)
    )
      dispatch(loadPortfolios());
    if (
      portfolioId &&
      selectIsPortfolioDetailsFetched(state, portfolioId) &&
      !selectIsPortfolioFetching(state, portfolioId)
    )
      dispatch(loadPortfolio(portfolioId));
  };

/** For a home that opens over what is known from before. It loads the rest itself. */
export const refreshKnown: AppThunk = (dispatch, getState) => {
  dispatch(refreshMoney());
  if (getIsAccountInfoFetched(getState()))
    dispatch(fetchAccountInfo(undefined, { showLoader: false }));
};

/** All that a home adds up, at once: its parts would contradict each other. */
export const refreshHomeMoney: AppThunk = (dispatch, getState) => {
  // The tier, which goes by the sum. First: what is loaded after the answer "no more is on its way" has all of it.
  dispatch(fetchUserInfoData());
  // Only Singapore's home has a record of its own.
  if (selectAppCountry(getState()) === COUNTRIES.SG) dispatch(fetchCommonHomepageData());
  dispatch(refreshMoney());
  // The rates
  dispatch(fetchAccountInfo(undefined, { showLoader: false }));
};
