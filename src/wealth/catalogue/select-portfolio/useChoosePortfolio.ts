import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import type { PortfolioType } from '@/constants/portfolios';
import { Routes } from '@/constants/routes';
import { useAppDispatch } from '@/store/hooks';
import { setUserOnboardingPortfolio } from '@/store/user/slice';
import { getIsPlovaPortfolio } from '@/utils/portfolios';
import type { CatalogueEntry } from '@/wealth/catalogue/store/records';

/** Where the buttons of a card lead. */
export function useChoosePortfolio(sourceScreen?: string) {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const paramsOf = ({ portfolioType }: CatalogueEntry) => ({
    portfolioType: portfolioType as PortfolioType,
    sourceScreen,
    // Cash suits everybody.
    checkSuitability: !getIsPlovaPortfolio(portfolioType),
  });
  return {
    onBrowse: (portfolio: CatalogueEntry) =>
      navigate(Routes.PORTFOLIO_LANDING, { ...paramsOf(portfolio), insideDashboard: true }),
    onConfirm: (portfolio: CatalogueEntry) => {
      dispatch(setUserOnboardingPortfolio({ type: portfolio.portfolioType }));
      navigate(Routes.ADD_PORTFOLIO, paramsOf(portfolio));
    },
  };
}
