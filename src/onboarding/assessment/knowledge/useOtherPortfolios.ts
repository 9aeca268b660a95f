/*
 * Returns one handler that leads to the portfolio choice by one of three ways, tested in order:
 * back to the lower-risk screen if that was the source, then the catalogue when inside the
 * dashboard, and otherwise the onboarding's own choice. The design flag matters only to the
 * catalogue.
 */
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { Routes } from '@/constants/routes';
import { addPortfolioOptSpan } from '@/services/addPortfolioOptSpan';
import { startTransaction } from '@/services/tracing';
import { useOwnChoice } from '@/shared/onboarding/useOwnChoice';

import type { SecondPageProps } from './knowledgeProps';

/** Leads somebody who hasn't passed to the portfolios that need no assessment. */
export function useOtherPortfolios(
  { sourceScreen, isInsideDashboard }: SecondPageProps,
  isOlder: boolean,
) {
  const { navigate } = useAppNavigation();
  const chooseInOnboarding = useOwnChoice();

  function openCatalogue() {
    if (isOlder) {
      startTransaction(SENTRY_TRANSACTIONS.WEALTH_ADD_NEW_PORTFOLIO);
      return navigate(Routes.CHOOSE_PORTFOLIO_NEW, { loadPartial: addPortfolioOptSpan() });
    }
    // The order matters: the catalogue is asked for last, so it is the screen that ends up in
    // front.
    navigate(Routes.DASHBOARD);
    navigate(Routes.CHOOSE_PORTFOLIO_NEW);
  }

  return function navigateToSelectPortfolio() {
    if (sourceScreen === Routes.LOWER_RISK_PORTFOLIOS) return navigate(sourceScreen);
    if (isInsideDashboard) return openCatalogue();
    chooseInOnboarding();
  };
}
