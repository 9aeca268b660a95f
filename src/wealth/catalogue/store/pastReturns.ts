import type { Failure } from '@/app/request/apiAction';
import { apiActionHandler } from '@/app/request/apiActionHandler';
import { client } from '@/app/request/client';
import { getApiUrl } from '@/app/request/urls/selectors';
import { ApiUrls } from '@/constants/endpoints';
import { bearer } from '@/constants/headers';
import { captureMessage } from '@/services/crashReporting';
import type { AppThunk } from '@/store/types';

import type { PastValues } from './records';
import { pastDataFetched, pastReturns5YearsFetched } from './slice';

/** What the portfolios on offer were worth in the last five years, month by month. */
export const fetchMonthlyPastReturns =
  (
    accessToken: string,
    apiUrl: string,
    onSuccess?: () => void,
    onFailure?: () => void,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      const { status, data } = await client.get<PastValues>(
        apiUrl + ApiUrls.MONTHLY_PAST_RETURNS_API,
        { headers: bearer(accessToken) },
      );
      if (status !== 200) return onFailure?.();
      dispatch(pastReturns5YearsFetched(data));
      onSuccess?.();
    } catch (error) {
      captureMessage('ERROR in fetching MonthlyPastReturns', { error });
      onFailure?.();
    }
  };

/** The same for everybody, also before the login. Nobody hears of a failure without an answer. */
export const fetchPortfoliosPastData =
  (onSuccess?: (values: PastValues) => void, onFailure?: (failure?: Failure) => void): AppThunk =>
  (dispatch, getState) => {
    const fail = (error?: Failure) => {
      onFailure?.(error);
      captureMessage('ERROR in fetching Past returns', { error });
    };
    void apiActionHandler(
      client.get<PastValues>(getApiUrl(getState()) + ApiUrls.PAST_RETURNS),
      (values) => {
        dispatch(pastDataFetched(values));
        onSuccess?.(values);
      },
      (error) => {
        if (error?.response?.data) fail(error);
      },
      () => fail(),
    );
  };
