import type { ApiOptions } from '@/app/request/apiAction';
import { catchUp } from '@/app/request/catchUp';
import type { Currency } from '@/constants/countries';
import type { AppThunk } from '@/store/types';
import { fetchUserInfoData, loadPortfolios } from '@/store/user/accountThunks';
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
          // An answer that is still on its way names the former one, unless a newer one is known.
          dispatch(catchUp(fetchUserInfoData()));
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
