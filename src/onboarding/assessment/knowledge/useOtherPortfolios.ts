import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useSubmit } from '@/app/product/useSubmit';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { OnboardingRoutes, type RouteName, Routes } from '@/constants/routes';
import { startTransaction } from '@/services/tracing';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  getFinancialAssessmentData,
  selectOnboardingFlowSelection,
} from '@/store/user/onboardingSelectors';
import { setOnboardingFlowType } from '@/store/user/settingThunks';
import { addPortfolioOptSpan } from '@/wealth/catalogue/addPortfolioOptSpan';
import { FlowType } from '@/wealth/catalogue/select-portfolio/flowTypes';

import type { SecondPageProps } from './knowledgeProps';

/** Leads somebody who hasn't passed to the portfolios that need no assessment. */
export function useOtherPortfolios(
  { sourceScreen, isInsideDashboard }: SecondPageProps,
  isOlder: boolean,
) {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { submit } = useSubmit();
  const flowType = useAppSelector(selectOnboardingFlowSelection);
  const hasObjective = Boolean(useAppSelector(getFinancialAssessmentData)?.investmentObjective);
  const openStep = (screen: RouteName) =>
    navigate(OnboardingRoutes.ONBOARDING_CONTAINER, { screen });

  function openCatalogue() {
    if (isOlder) {
      startTransaction(SENTRY_TRANSACTIONS.WEALTH_ADD_NEW_PORTFOLIO);
      return navigate(Routes.CHOOSE_PORTFOLIO_NEW, { loadPartial: addPortfolioOptSpan() });
    }
    navigate(Routes.DASHBOARD);
    navigate(Routes.CHOOSE_PORTFOLIO_NEW);
  }

  return function navigateToSelectPortfolio() {
    if (sourceScreen === Routes.LOWER_RISK_PORTFOLIOS) return navigate(sourceScreen);
    if (isInsideDashboard) return openCatalogue();
    if (flowType !== FlowType.PORTFOLIO_AI) return openStep(OnboardingRoutes.SELECT_PORTFOLIO);
    const screen = hasObjective
      ? OnboardingRoutes.SELECT_PORTFOLIO
      : OnboardingRoutes.CHOOSE_INVESTMENT_OBJECTIVE;
    submit((done, failed) => dispatch(setOnboardingFlowType(FlowType.DIY, done, failed)), {
      lookAt: null,
      onDone: () => openStep(screen),
    });
  };
}
