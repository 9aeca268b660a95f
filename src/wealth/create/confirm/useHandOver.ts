import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import type { CreatePortfolioRequest } from '@/store/portfolio/records';

import type { CreationRoad } from './params';

/**
 * Hands a new portfolio on where it was opened for a child, or is funded out of another portfolio.
 * The function answers false for all others, whose funding is the caller's to choose.
 */
export function useHandOver({
  isKidsFlow,
  childName,
  withdrawingPortfolioId,
}: Pick<CreationRoad, 'isKidsFlow' | 'childName' | 'withdrawingPortfolioId'>) {
  const { navigate } = useAppNavigation();
  return (portfolioId: string, body: CreatePortfolioRequest) => {
    if (isKidsFlow) navigate(Routes.KIDS_PORTFOLIO_SUCCESS, { childName, portfolioId });
    else if (withdrawingPortfolioId)
      navigate(Routes.INTERNAL_TRANSFER, {
        portfolioId: withdrawingPortfolioId,
        isTradeTransfer: false,
        crossTransferPortfolio: { id: portfolioId, ...body },
      });
    else return false;
    return true;
  };
}
