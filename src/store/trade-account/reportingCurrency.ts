import type { ApiOptions } from '@/app/request/apiAction';
import type { Currency } from '@/constants/countries';
import type { AppThunk } from '@/store/types';
import { loadPortfolios } from '@/store/user/accountThunks';
import { patchUpdateReportingCurrency } from '@/store/user/kycUpdateThunks';
import { getIsKycFlowCompleted } from '@/store/user/onboardingSelectors';

import { fetchTavrelConfig } from './accountDataThunks';
import { fetchTotalCashBalance } from './cashThunks';
import { setReportingCurrency } from './slice';

/** The currency in which the brokerage account is shown. */
export const updateActReportingCurrency =
  (
    reportingCurrency: Currency,
    onDone: () => void,
    onFailure?: ApiOptions<unknown>['onFailure'],
  ): AppThunk =>
  (dispatch, getState) => {
    const isKycFlowCompleted = getIsKycFlowCompleted(getState());
    dispatch(
      patchUpdateReportingCurrency(
        { reportingCurrency },
        (answer) => {
          dispatch(setReportingCurrency(answer));
          dispatch(fetchTotalCashBalance(reportingCurrency));
          // The money that is set aside for open orders
          dispatch(fetchTavrelConfig());
          onDone();
          // The totals of all products are in this currency as well.
          if (isKycFlowCompleted) dispatch(loadPortfolios());
        },
        onFailure,
      ),
    );
  };
