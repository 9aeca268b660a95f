/*
 * Tells whether an SRS account can still be added, and opens the form for a new account of a given
 * kind.
 */
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { BANK_LIST_EVENTS } from '@/funding/withdrawals/banks/events';
import type { AddBankParams } from '@/funding/withdrawals/banks/params';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import { FundSource } from '@/store/portfolio/constants';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { getUserBankDetails } from '@/store/user/selectors';

/** The ways to a new account. Nobody has more than one of the retirement scheme, which only Singapore knows. */
export function useAddBank() {
  const { navigate } = useAppNavigation();
  const { isSG } = useProductAndCountry();
  const accounts = useAppSelector(getUserBankDetails);
  // Undefined until the accounts are loaded, which counts as having none.
  const hasSrsAccount = accounts?.some(({ fundSource }) => fundSource === FundSource.SRS);
  return {
    canAddSrs: isSG && !hasSrsAccount,
    addAccount: (fundSource: FundSource, params?: AddBankParams) => {
      logAnalytics(BANK_LIST_EVENTS.bankTypeClick(fundSource));
      // The kind is set after the caller's params are spread, so they can't override it:
      // FundSource.SRS gives isSrsFlow true, any other source false.
      navigate(ActRoutes.ADD_BANK, { ...params, isSrsFlow: fundSource === FundSource.SRS });
    },
  };
}
