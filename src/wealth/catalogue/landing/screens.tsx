import { screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { Routes } from '@/constants/routes';
import type { ForecastResultParams } from '@/wealth/information/params';
import { loadWealth } from '@/wealth/load';

import type { PortfolioLandingParams } from './frame/params';
import type { ThemeDetailsParams } from './theme/params';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [Routes.PORTFOLIO_LANDING]: PortfolioLandingParams;
    [Routes.SRS_SCREEN]: { showCalculator?: boolean } & ForecastResultParams;
    [Routes.THEME_DETAILS]: ThemeDetailsParams;
    [Routes.CHOOSE_THEME_PORTFOLIO]: ThemeDetailsParams;
  }
}

export const landingScreens = {
  [Routes.PORTFOLIO_LANDING]: screenOf(loadWealth, 'PortfolioLanding', { for: 'everybody' }),
  [Routes.SRS_SCREEN]: screenOf(loadWealth, 'SRSScreen'),
  [Routes.THEME_DETAILS]: screenOf(loadWealth, 'ThemeDetails', { for: 'everybody' }),
  [Routes.CHOOSE_THEME_PORTFOLIO]: screenOf(loadWealth, 'ThemeDetails'),
} satisfies Screens;
