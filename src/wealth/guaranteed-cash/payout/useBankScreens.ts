import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { useAppSelector } from '@/store/hooks';
import { getUserBankDetails } from '@/store/user/selectors';

/** The way to the screen on which a payout bank is chosen, or a first account added. */
export function useBankScreens(portfolioId: number) {
  const { navigate } = useAppNavigation();
  const hasBanks = Boolean(useAppSelector(getUserBankDetails)?.length);
  const openBankScreens = () =>
    navigate(hasBanks ? ActRoutes.BANK_DETAILS : ActRoutes.ADD_BANK, {
      isSelectionMode: true,
      portfolioId,
      isReplaceRequired: true,
    });
  return { hasBanks, openBankScreens };
}
