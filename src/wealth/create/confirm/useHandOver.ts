import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import type { CreatePortfolioRequest } from '@/store/portfolio/records';

import type { CreationRoad } from './params';

/**
 * Hands a new portfolio on where it was opened for a child, or is funded out of another portfolio.
 * The function answers false for all others, whose funding is the caller's to choose.
 */
export function useHandOver(road: CreationRoad, previousScreen: string) {
  const { navigate } = useAppNavigation();
  const { isKidsFlow, childName, withdrawingPortfolioId, sourceScreen } = road;
  return (portfolioId: string, body: CreatePortfolioRequest) => {
    if (isKidsFlow) navigate(Routes.KIDS_PORTFOLIO_SUCCESS, { childName, portfolioId });
    else if (withdrawingPortfolioId)
      navigate(Routes.INTERNAL_TRANSFER, {
        portfolioId: withdrawingPortfolioId,
        previousScreen,
        sourceScreen,
        isTradeTransfer: false,
        crossTransferPortfolio: { id: portfolioId, ...body },
      });
    else return false;
    return true;
  };
}
