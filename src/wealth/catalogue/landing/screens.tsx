import { screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { Routes } from '@/constants/routes';
import type { ForecastResultParams } from '@/wealth/information/params';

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

const area = () => import('@/wealth/area');

export const landingScreens = {
  [Routes.PORTFOLIO_LANDING]: screenOf(area, 'PortfolioLanding', { for: 'everybody' }),
  [Routes.SRS_SCREEN]: screenOf(area, 'SRSScreen'),
  [Routes.THEME_DETAILS]: screenOf(area, 'ThemeDetails', { for: 'everybody' }),
  [Routes.CHOOSE_THEME_PORTFOLIO]: screenOf(area, 'ThemeDetails'),
} satisfies Screens;
