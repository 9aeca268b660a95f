import { screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { Routes } from '@/constants/routes';
import { loadWealth } from '@/wealth/load';

import type { CatalogueParams } from './select-portfolio/useCatalogue';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [Routes.CHOOSE_PORTFOLIO_NEW]: CatalogueParams;
  }
}

export const catalogueScreens = {
  [Routes.CHOOSE_PORTFOLIO_NEW]: screenOf(loadWealth, 'ChoosePortfolioScreen'),
} satisfies Screens;
