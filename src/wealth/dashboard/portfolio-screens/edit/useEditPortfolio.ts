import { navigationRef } from '@/app/navigation/navigation';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import type { Portfolio } from '@/store/portfolio/records';

import { getEditPage } from './getEditPage';

/** Opens the page on which a portfolio is changed. Saving comes back to where the customer is now. */
export function useEditPortfolio() {
  const { navigate } = useAppNavigation();
  return (portfolio: Portfolio) => {
    // Of an own mix only fresh details tell whether it is locked, and its page loads them.
    const hasPage = getEditPage({ ...portfolio, customRebalancing: undefined }) !== undefined;
    navigate(hasPage ? Routes.EDIT_PORTFOLIO : Routes.EDIT_ACTIVE_PORTFOLIO_NEW, {
      portfolioId: portfolio.id,
      sourceScreen: navigationRef.getCurrentRoute()?.name,
    });
  };
}
