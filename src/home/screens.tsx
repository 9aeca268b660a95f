import type { NoParams } from '@/app/navigation/routeParams';
import { screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { ActRoutes, Routes } from '@/constants/routes';
import { loadHomePages } from '@/home/load';

interface OfProductLine {
  /** The group of portfolios. It may come from a link. */
  type?: string;
}

interface OfTab {
  /** The category whose tab the list opens on, as a link spells it. */
  tab?: string;
}

interface MenuParams {
  showBackButton?: boolean;
}

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [ActRoutes.NOTIFICATIONS]: NoParams;
    [Routes.MENU]: MenuParams;
    [Routes.SETTINGS]: MenuParams;
    [ActRoutes.DRAWER]: MenuParams;
    [Routes.ADVISE]: OfProductLine;
    [Routes.PORTFOLIO_CARDS]: OfProductLine & OfTab & { category?: string };
    [Routes.MANAGED_PORTFOLIOS]: OfProductLine & OfTab;
  }
}

const menu = screenOf(loadHomePages, 'MenuScreen', { initialParams: { showBackButton: true } });

/** What the tabs of the homes lead to. */
export const homeScreens = {
  [ActRoutes.NOTIFICATIONS]: screenOf(loadHomePages, 'NotificationsScreen'),
  // Both are tabs too; from elsewhere they open with a way back.
  [Routes.MENU]: menu,
  [Routes.SETTINGS]: menu,
  [ActRoutes.DRAWER]: menu,
  [Routes.ADVISE]: screenOf(loadHomePages, 'ConnectPageWithHeader'),
  [Routes.PORTFOLIO_CARDS]: screenOf(loadHomePages, 'PortfolioCardsScreen'),
} satisfies Screens;
