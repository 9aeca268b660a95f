/*
 * Ties the three interest routes to screens that loadTrade brings in, so naming a route here
 * doesn't import its screen. The dashboard alone adds a prefetch step from the same module, and
 * its parameters may be left out altogether.
 */
import { screenOf, stepOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { ActRoutes } from '@/constants/routes';
import { loadTrade } from '@/trade/load';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [ActRoutes.INTEREST_INCOME_DASHBOARD]: { isFetchTriggered?: boolean } | undefined;
  }
}

export const guaranteedCashScreens = {
  [ActRoutes.INTEREST_INCOME_DASHBOARD]: screenOf(loadTrade, 'InterestIncomeDashboardScreen', {
    prefetch: stepOf(loadTrade, 'fetchInterestIncomeDashboardData'),
  }),
  [ActRoutes.INTEREST_INCOME_DETAILS]: screenOf(loadTrade, 'InterestIncomeDetailsScreen'),
  [ActRoutes.INTEREST_INCOME_SUCCESS]: screenOf(loadTrade, 'InterestIncomeSuccessScreen'),
} satisfies Screens;
