import { apiAction, type Failure, fillPath } from '@/app/request/apiAction';
import { ApiUrls } from '@/constants/endpoints';
import type { AppThunk } from '@/store/types';
import { assertAnswer } from '@/utils/assertAnswer';

import type { Portfolio } from './records';
import {
  type PortfolioId,
  setIsPortfolioFetching,
  setPortfolioDetails,
  setPortfolioFetchFailure,
} from './slice';

// Apart from the other thunks: the route table uses it, and so it loads when the app starts.

export const fetchPortfolioDetails =
  (
    portfolioId: PortfolioId,
    onSuccess?: (portfolio: Portfolio) => void,
    onFailure?: (failure: Failure, message?: string) => void,
    showLoader = true,
  ): AppThunk =>
  (dispatch) => {
    dispatch(setIsPortfolioFetching({ portfolioId, isFetching: true }));
    dispatch(
      apiAction<Portfolio>({
        url: fillPath(`${ApiUrls.ACCOUNT_PORTFOLIO_DETAILS}{{portfolioId}}`, { portfolioId }),
        version: 3,
        showLoader,
        onSuccess: (data) => {
          assertAnswer(data.id);
          dispatch(setPortfolioDetails({ data, portfolioId }));
          onSuccess?.(data);
        },
        onFailure: (failure, message) => {
          dispatch(setPortfolioFetchFailure({ portfolioId, status: failure.response?.status }));
          onFailure?.(failure, message);
        },
        onFinish: () => dispatch(setIsPortfolioFetching({ portfolioId, isFetching: false })),
      }),
    );
  };
