import { NO_SWIPE_BACK, screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { Routes } from '@/constants/routes';
import type { LockInParams, LockInSuccessParams } from '@/wealth/create/lock-in/params';

import type { ConfirmPortfolioParams, OverviewParams } from './params';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [Routes.CONFIRM_PORTFOLIO_NATIVE]: ConfirmPortfolioParams;
    [Routes.PRE_PORTFOLIO_OVERVIEW_DASHBOARD]: OverviewParams;
    [Routes.PORTFOLIO_OVERVIEW]: OverviewParams;
    [Routes.FD_LOCKIN_CONFIRMATION]: LockInParams;
    [Routes.FD_LOCKIN_SUCCESS]: LockInSuccessParams;
  }
}

const area = () => import('@/wealth/area');

export const confirmScreens = {
  [Routes.CONFIRM_PORTFOLIO_NATIVE]: screenOf(area, 'ConfirmPortfolioNative'),
  [Routes.PRE_PORTFOLIO_OVERVIEW_DASHBOARD]: screenOf(area, 'PreOverviewDashboardScreen'),
  [Routes.PORTFOLIO_OVERVIEW]: screenOf(area, 'PortfolioOverviewDashboard'),
  [Routes.FD_LOCKIN_CONFIRMATION]: screenOf(area, 'LockInConfirmationScreen'),
  [Routes.FD_LOCKIN_SUCCESS]: screenOf(area, 'LockInSuccessScreen', { options: NO_SWIPE_BACK }),
} satisfies Screens;
