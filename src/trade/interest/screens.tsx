import type { PrefetchStep } from '@/app/navigation/navigation';
import { screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { ActRoutes } from '@/constants/routes';
import { getStore } from '@/store/access';
import { fetchMonthlyInterestEarningData } from '@/store/trade-account/cashThunks';
import { selectPortfolioId } from '@/store/trade-account/selectors';
import { loadTrade } from '@/trade/load';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [ActRoutes.INTEREST_INCOME_DASHBOARD]: { isFetchTriggered?: boolean } | undefined;
  }
}

/** A link may come before the account is known; the screen then loads by itself. */
const fetchInterestIncomeDashboardData: PrefetchStep = (dispatch) => {
  if (!selectPortfolioId(getStore().getState())) return true;
  dispatch(fetchMonthlyInterestEarningData());
};

export const guaranteedCashScreens = {
  [ActRoutes.INTEREST_INCOME_DASHBOARD]: screenOf(loadTrade, 'InterestIncomeDashboardScreen', {
    prefetch: fetchInterestIncomeDashboardData,
  }),
  [ActRoutes.INTEREST_INCOME_DETAILS]: screenOf(loadTrade, 'InterestIncomeDetailsScreen'),
  [ActRoutes.INTEREST_INCOME_SUCCESS]: screenOf(loadTrade, 'InterestIncomeSuccessScreen'),
} satisfies Screens;
