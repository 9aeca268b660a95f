import { FROM_BOTTOM, screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { Routes } from '@/constants/routes';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [Routes.FUTURE_VALUE]: { portfolioId?: number; previousScreen?: string; sourceScreen?: string };
  }
}

const area = () => import('@/wealth/dashboard/area');

export const portfolioScreens: Screens = {
  [Routes.FUTURE_VALUE]: screenOf(area, 'FutureValue'),
  [Routes.FIRST_PORTFOLIO_LIVE]: screenOf(area, 'FirstPortfolioLive', { options: FROM_BOTTOM }),
};
