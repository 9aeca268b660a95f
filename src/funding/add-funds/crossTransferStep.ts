import { KYC_SOURCE_MOBILE as kycSource } from '@/constants/onboarding';
import { ProductEnum } from '@/constants/products';
import { selectReportingCurrency } from '@/store/trade-account/selectors';
import type { AppThunk } from '@/store/types';
import { patchAccountInfo } from '@/store/user/accountThunks';
import { patchUpdateReportingCurrency } from '@/store/user/kycUpdateThunks';

/** Records that the onboarding's first transfer is made or put off, which opens the account. */
export const crossTransferStep =
  (
    product: ProductEnum,
    currency: string,
    done: () => void,
    failed: Parameters<typeof patchAccountInfo>[2],
  ): AppThunk =>
  (dispatch, getState) => {
    const reportingCurrency = selectReportingCurrency(getState());
    dispatch(
      product === ProductEnum.ACTIVE_TRADING
        ? patchUpdateReportingCurrency(
            { reportingCurrency, isTransferFundsStepCrossed: true, kycSource },
            done,
            failed,
          )
        : patchAccountInfo(
            { fundDepositDetails: { currency, sipDate: null }, kycSource },
            done,
            failed,
          ),
    );
  };
