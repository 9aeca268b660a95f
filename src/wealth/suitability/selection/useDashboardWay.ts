import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { PLOVA_USD_LUMPSUM_AMOUNT, PORTFOLIO_TYPES } from '@/constants/portfolios';
import { OnboardingRoutes, Routes } from '@/constants/routes';
import { useFeatureToggle } from '@/services/features/useFeatureToggle';
import { useOpenPlan } from '@/shared/funding/useOpenPlan';
import { useAppSelector } from '@/store/hooks';
import type { CreatePortfolioRequest } from '@/store/portfolio/records';
import { selectSuitabilityDetails } from '@/store/user/onboardingSelectors';
import { getIsGuaranteedPortfolio } from '@/utils/portfolios';
import { useOpenKidsStep } from '@/wealth/catalogue/choice/useOpenKidsStep';

import type { SelectionDesign, SelectionParams } from './selection.types';

/** Where a choice leads a customer who is through the onboarding. With an id, the portfolio has been created. */
export function useDashboardWay(design: SelectionDesign, params: SelectionParams) {
  const { navigate, pop } = useAppNavigation();
  const openPlan = useOpenPlan();
  const hasTransferPlans = useFeatureToggle().isEnabled('transferPlan');
  const { isSelectedPortfolioSuitable } = useAppSelector(selectSuitabilityDetails);
  const { sourceScreen = Routes.TAB_HOME, isKidsFlow } = params;
  const openKidsStep = useOpenKidsStep(isKidsFlow);

  return function navigateToNextScreen(portfolio: CreatePortfolioRequest, portfolioId?: string) {
    const isOlder = design === 'older';
    if (openKidsStep) openKidsStep(navigate, { portfolio, sourceScreen });
    else if (!isOlder && !hasTransferPlans) {
      const portfolioType = portfolio.theme ?? portfolio.type;
      navigate(Routes.ADD_PORTFOLIO, { portfolioType, checkSuitability: false, sourceScreen });
    } else if (getIsGuaranteedPortfolio(portfolio.type)) {
      // This list, and the verdict below it.
      if (isOlder) pop(2);
      navigate(OnboardingRoutes.PORTFOLIO_OVERVIEW, { portfolio, sourceScreen });
    } else if (hasTransferPlans) openPlan({ sourceScreen: Routes.DASHBOARD, portfolioId });
    else if (portfolio.type === PORTFOLIO_TYPES.PLOVA_USD) {
      if (isSelectedPortfolioSuitable) pop();
      navigate(Routes.CONFIRM_PORTFOLIO_NATIVE, {
        portfolio: { ...portfolio, depositOneTime: PLOVA_USD_LUMPSUM_AMOUNT },
        sourceScreen,
        isThemeCustomization: false,
      });
    } else
      navigate(Routes.CONFIRM_PORTFOLIO_NATIVE, {
        portfolio,
        sourceScreen: params.sourceScreen,
        withdrawingPortfolioId: params.withdrawingPortfolioId,
      });
  };
}
