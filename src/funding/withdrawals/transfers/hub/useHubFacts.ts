import { useStoreLoad } from '@/app/request/useStoreLoad';
import type { FeatureKey } from '@/constants/flags';
import { getIsEmpty } from '@/funding/withdrawals/shared/withdrawableAmounts';
import { getFeatureFlagValue } from '@/services/device/clientInfoSlice';
import { useFeatureToggle } from '@/services/features/useFeatureToggle';
import { fetchBankDetail } from '@/store/account/bankThunks';
import { useAppSelector } from '@/store/hooks';
import type { Portfolio } from '@/store/portfolio/records';
import {
  areActiveDrawablePrtfAvailable,
  areActivePortfoliosAvailable,
  getIsLockedIn,
  getTransferablePortfoliosCount,
  getTransferPortfolios,
  numDrawablePrtfAvailableExceptSelf,
} from '@/store/portfolio/selectors';
import { getUserBankDetails } from '@/store/user/selectors';

import type { HubFacts } from './options';
import { usePlovaYield } from './usePlovaYield';

/** What decides which ways to move money are open, for one portfolio or, without one, for all of them. */
export function useHubFacts(portfolio: Portfolio | undefined): HubFacts {
  const { isEnabled } = useFeatureToggle();
  const portfolioId = portfolio?.id ?? 0;
  const has = (feature: string) =>
    portfolio !== undefined && isEnabled(`${portfolio.type}.${feature}` as FeatureKey);
  const withdrawToPlovaAvailable = isEnabled('withdrawToPlovaAvailable');
  const disableFundWithdrawWithNoBankDetails = isEnabled('disableFundWithdrawWithNoBankDetails');

  const banks = useAppSelector(getUserBankDetails);
  useStoreLoad(fetchBankDetail(), { isEnabled: disableFundWithdrawWithNoBankDetails });
  return {
    hasPortfolio: portfolio !== undefined,
    isWithdrawalBlocked: portfolio?.isWithdrawalBlocked ?? false,
    isEmpty: portfolio !== undefined && getIsEmpty(portfolio),
    isLockedIn: portfolio !== undefined && getIsLockedIn(portfolio),
    showInternalTransfer: useAppSelector((state) =>
      Boolean(getFeatureFlagValue(state, 'internalTransfer')),
    ),
    isSinglePortfolio: useAppSelector((state) =>
      portfolioId
        ? getTransferPortfolios(state, portfolioId).length === 0
        : (getTransferablePortfoliosCount(state) ?? 0) <= 1,
    ),
    hasActivePortfolios: useAppSelector(areActivePortfoliosAvailable),
    numActiveDrawalPortfolio: useAppSelector(areActiveDrawablePrtfAvailable),
    numDrawablePrtfAvailableExceptSelf: useAppSelector((state) =>
      numDrawablePrtfAvailableExceptSelf(state, portfolioId),
    ),
    // Until they are known nobody is told that they are missing.
    hasBankDetails: banks?.length !== 0,
    plovaYield: usePlovaYield(withdrawToPlovaAvailable),
    disableFundWithdrawWithNoBankDetails,
    withdrawToPlovaAvailable,
    isInvestmentPortfolio: has('isInvestmentPortfolio'),
    showRecurringTransfer: has('showRecurringTransfer'),
  };
}
