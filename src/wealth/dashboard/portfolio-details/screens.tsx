import type { PrefetchStep } from '@/app/navigation/navigation';
import { screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { Routes } from '@/constants/routes';
import { getStore } from '@/store/access';
import { loadPortfolio } from '@/store/portfolio/fetchPortfolioDetails';
import { getIsWealthInitialised } from '@/store/user/selectors';
import { loadWealthDashboard } from '@/wealth/dashboard/load';

import {
  type ActivePortfolioParams,
  type DormantPortfolioParams,
  toPortfolioId,
} from './screen/params';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [Routes.ACTIVE_PORTFOLIO]: ActivePortfolioParams;
    [Routes.DormantPortfolio]: DormantPortfolioParams;
  }
}

/** The screen learns from the store how it went, and leaves after a 404. */
const fetchActiveDetails: PrefetchStep = (dispatch, params) => {
  const portfolioId = toPortfolioId(params?.portfolioId);
  if (portfolioId === undefined || !getIsWealthInitialised(getStore().getState())) return true;
  dispatch(loadPortfolio(portfolioId));
};

export const portfolioDetailsScreens = {
  [Routes.ACTIVE_PORTFOLIO]: screenOf(loadWealthDashboard, 'ActivePortfolio', {
    prefetch: fetchActiveDetails,
  }),
  [Routes.DormantPortfolio]: screenOf(loadWealthDashboard, 'PortfolioDormant'),
} satisfies Screens;
