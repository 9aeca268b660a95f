/*
 * Registers the summary under its route, with the screen loaded through `loadWealth` by its name,
 * and merges its params into the app's `RouteParams`, which gives the route typed params.
 */
import { NO_SWIPE_BACK, screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { Routes } from '@/constants/routes';
import { loadWealth } from '@/wealth/load';

import type { AddPortfolioParams } from './params';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [Routes.ADD_PORTFOLIO]: AddPortfolioParams;
  }
}

export const summaryScreens = {
  // Back doesn't always lead to the screen underneath.
  [Routes.ADD_PORTFOLIO]: screenOf(loadWealth, 'AddPortfolioNative', { options: NO_SWIPE_BACK }),
} satisfies Screens;
