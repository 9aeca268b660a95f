import { DEFAULT_AT_REPORTING_CURRENCY as reportingCurrency } from '@/constants/money';
import { KYC_SOURCE_MOBILE as kycSource } from '@/constants/onboarding';
import { ProductEnum } from '@/constants/products';
import { patchAccountInfo } from '@/store/user/accountThunks';
import { patchUpdateReportingCurrency } from '@/store/user/kycUpdateThunks';

/** Records that the onboarding's first transfer is made or put off, which opens the account. */
export const crossTransferStep = (
  product: ProductEnum,
  currency: string,
  done: () => void,
  failed: Parameters<typeof patchAccountInfo>[2],
) =>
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
      );
