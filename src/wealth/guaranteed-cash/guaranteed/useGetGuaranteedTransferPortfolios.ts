import { useFeatureToggle } from '@/services/features/useFeatureToggle';
import { useAppSelector } from '@/store/hooks';
import {
  getActiveInvestmentPortfolios,
  getPlovaTransferPortfolios,
  getTransferablePortfolios,
  getTransferPortfolios,
} from '@/store/portfolio/selectors';
import type { PortfolioId } from '@/store/portfolio/slice';

interface TransferOptions {
  sourcePortfolioId?: PortfolioId | null;
  isCashTransfer?: boolean;
  isManageFundsHome?: boolean;
  includeGuaranteedPortfolios?: boolean;
}

/** The portfolios that a transfer can be made with. */
export function useGetGuaranteedTransferPortfolios({
  sourcePortfolioId,
  isCashTransfer = false,
  isManageFundsHome = false,
  includeGuaranteedPortfolios = true,
}: TransferOptions) {
  const { isEnabled } = useFeatureToggle();
  const isPlanned = isEnabled('transferPlan') && !sourcePortfolioId;
  const portfolios = useAppSelector((state) => {
    if (isPlanned)
      return isCashTransfer
        ? getActiveInvestmentPortfolios(state, state.appReducer.appCountry)
        : getTransferablePortfolios(state);
    return isCashTransfer
      ? getPlovaTransferPortfolios(state)
      : getTransferPortfolios(state, sourcePortfolioId, includeGuaranteedPortfolios);
  });
  return isManageFundsHome
    ? portfolios.filter(({ isWithdrawalBlocked }) => !isWithdrawalBlocked)
    : portfolios;
}
