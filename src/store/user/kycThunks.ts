import { apiAction, type Failure } from '@/app/request/apiAction';
import { ApiUrls } from '@/constants/endpoints';
import type { ProductEnum } from '@/constants/products';
import type { AppThunk } from '@/store/types';

import { selectOnboardingProduct } from './onboardingSelectors';
import type { KycAnswer } from './records';
import { setKycDetails } from './slice';

/** Loads the steps of an onboarding and what was entered so far. */
export const fetchKycDetails =
  (
    onSuccess?: () => void,
    onFailure?: (failure: Failure) => void,
    sendServiceType = false,
    isOptionsFlow = false,
    serviceType?: ProductEnum,
  ): AppThunk =>
  (dispatch, getState) => {
    dispatch(
      apiAction<KycAnswer>({
        url: ApiUrls.ACCOUNT_KYC_DETAILS,
        data: sendServiceType && {
          serviceType: serviceType ?? selectOnboardingProduct(getState()),
          ...(isOptionsFlow && { flow: 'OPTIONS' }),
        },
        showLoader: true,
        onSuccess: (details) => {
          dispatch(setKycDetails(details));
          onSuccess?.();
        },
        onFailure,
      }),
    );
  };
