import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { selectHasBanks } from '@/shared/funding/payoutBank';
import { useAppSelector } from '@/store/hooks';

/** The way to the screen on which a payout bank is chosen, or a first account added. */
export function useBankScreens(portfolioId?: number) {
  const { navigate } = useAppNavigation();
  const hasBanks = useAppSelector((state) => selectHasBanks(state, portfolioId));
  const openBankScreens = () =>
    navigate(hasBanks ? ActRoutes.BANK_DETAILS : ActRoutes.ADD_BANK, {
      isSelectionMode: true,
      portfolioId,
      isReplaceRequired: true,
    });
  return { hasBanks, openBankScreens };
}
