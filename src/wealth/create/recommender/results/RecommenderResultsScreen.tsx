/*
 * Hosts the results in the dashboard flow, always dark, and translates the container's moves into
 * stack navigation. A move marked as previous goes back, and any other leads to adding funds. The
 * header's back button and the footer's share `goBack`, so they end in the same place.
 */
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { OnboardingScreenFooter } from '@/shared/onboarding/OnboardingScreenFooter';
import { useAppSelector } from '@/store/hooks';
import { selectBasketId } from '@/wealth/catalogue/store/basketSelectors';
import { DashboardPage } from '@/wealth/create/recommender/DashboardPage';

import { RecommenderResultsContainer } from './RecommenderResultsContainer';

/**
 * Routes that `goBack` skips once a basket exists. It is typed as plain strings so that `includes`
 * accepts any route name.
 */
const recommenderRoutes: readonly string[] = [
  Routes.PORTFOLIO_RECOMMENDER_TIME_HORIZON_SCREEN,
  Routes.PORTFOLIO_RISK_PREF_SCREEN,
  Routes.PORTFOLIO_INVESTMENT_BREAKDOWN_SCREEN,
  Routes.PORTFOLIO_SAVING_MANAGEMENT_SCREEN,
  Routes.PORTFOLIO_RECOMMENDER_RESULTS_SCREEN,
];

export function RecommenderResultsScreen() {
  const navigation = useAppNavigation();
  const hasBasket = useAppSelector(selectBasketId) !== undefined;

  /** Once there is a basket the questions below are done with. */
  function goBack() {
    // Finds the topmost route outside the list and pops everything above it. With a stack of home,
    // time horizon, risk and results, `before` is 0 and 4 - 1 - 0 = 3 screens go. Without a basket
    // just this one is popped.
    const { routes } = navigation.getState();
    const before = routes.findLastIndex(({ name }) => !recommenderRoutes.includes(name));
    navigation.pop(hasBasket ? routes.length - 1 - before : 1);
  }
  const addFunds = () =>
    navigation.navigate(Routes.ADD_FUND_TRANSFER_PLAN, {
      previousScreen: Routes.PORTFOLIO_RECOMMENDER_RESULTS_SCREEN,
    });

  return (
    <DashboardPage onBack={goBack}>
      <RecommenderResultsContainer
        isDashboardFlow
        theme="dark"
        footer={OnboardingScreenFooter}
        navigateToKYCScreen={(move) => (move?.isPreviousScreen ? goBack() : addFunds())}
      />
    </DashboardPage>
  );
}
