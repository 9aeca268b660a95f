/*
 * Ties five wealth routes to the parameters they take and to the screens that show them. The
 * module declaration merges the parameters into the app-wide `RouteParams`, and the map names each
 * screen by a string that is looked up through the same `loadWealth` loader.
 */
import { NO_SWIPE_BACK, screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { Routes } from '@/constants/routes';
import type { LockInParams, LockInSuccessParams } from '@/wealth/create/lock-in/params';
import { loadWealth } from '@/wealth/load';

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

/**
 * A route belongs in both places: the interface above types its parameters, this map gives it a
 * screen. `satisfies` checks the map against `Screens` yet keeps its exact keys.
 */
export const confirmScreens = {
  [Routes.CONFIRM_PORTFOLIO_NATIVE]: screenOf(loadWealth, 'ConfirmPortfolioNative'),
  [Routes.PRE_PORTFOLIO_OVERVIEW_DASHBOARD]: screenOf(loadWealth, 'PreOverviewDashboardScreen'),
  [Routes.PORTFOLIO_OVERVIEW]: screenOf(loadWealth, 'PortfolioOverviewDashboard'),
  [Routes.FD_LOCKIN_CONFIRMATION]: screenOf(loadWealth, 'LockInConfirmationScreen'),
  [Routes.FD_LOCKIN_SUCCESS]: screenOf(loadWealth, 'LockInSuccessScreen', {
    options: NO_SWIPE_BACK,
  }),
} satisfies Screens;
