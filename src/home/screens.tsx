import type { NoParams } from '@/app/navigation/routeParams';
import { screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { ActRoutes, Routes } from '@/constants/routes';

interface OfProductLine {
  /** The group of portfolios. It may come from a link. */
  type?: string;
}

interface OfTab {
  /** The category whose tab the list opens on, as a link spells it. */
  tab?: string;
}

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [ActRoutes.NOTIFICATIONS]: NoParams;
    [Routes.MENU]: { showBackButton?: boolean };
    [Routes.ADVISE]: OfProductLine;
    [Routes.PORTFOLIO_CARDS]: OfProductLine & OfTab & { category?: string };
    [Routes.MANAGED_PORTFOLIOS]: OfProductLine & OfTab;
  }
}

const area = () => import('@/home/area');

/** What the tabs of the homes lead to. */
export const homeScreens: Screens = {
  [ActRoutes.NOTIFICATIONS]: screenOf(area, 'NotificationsScreen'),
  // Both are tabs too; from elsewhere they open with a way back.
  [Routes.MENU]: screenOf(area, 'MenuScreen', { initialParams: { showBackButton: true } }),
  [Routes.ADVISE]: screenOf(area, 'ConnectPageWithHeader'),
  [Routes.PORTFOLIO_CARDS]: screenOf(area, 'PortfolioCardsScreen'),
};
