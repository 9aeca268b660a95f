import type { NoParams } from '@/app/navigation/routeParams';
import { FROM_BOTTOM, screenOf, stepOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { ActRoutes, Routes } from '@/constants/routes';
import { loadTrade } from '@/trade/load';

import type { CustomBundleParams } from './baskets/details/CustomBundleDetailsContainer';
import type { StoryId } from './store/storiesSlice';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [ActRoutes.SMART_BASKET_DETAILS]: { basketIdentifier: string };
    [ActRoutes.CUSTOM_BUNDLE]: CustomBundleParams;
    /** `addMore`: for the bundle that is being composed, whose stocks are in the cart. */
    [ActRoutes.BUNDLE_STOCK_SEARCH]: { addMore?: boolean; isFetchTriggered?: boolean };
    [ActRoutes.BUNDLE_ASSET_ALLOCATION]: NoParams;
    [Routes.STORY]: { id: StoryId; type?: string };
    [Routes.PORTFOLIO_INSIGHTS]: NoParams;
  }
}

export const basketScreens = {
  [ActRoutes.SMART_BASKET_DETAILS]: screenOf(loadTrade, 'SmartBasketDetailsScreen', {
    for: 'accountHolders',
  }),
  [ActRoutes.CUSTOM_BUNDLE]: screenOf(loadTrade, 'CustomBundleDetailsScreen'),
  [ActRoutes.BUNDLE_STOCK_SEARCH]: screenOf(loadTrade, 'BundleStockSearchScreen', {
    prefetch: stepOf(loadTrade, 'fetchDiyRecommendationsStocks'),
  }),
  [ActRoutes.BUNDLE_ASSET_ALLOCATION]: screenOf(loadTrade, 'AssetAllocationScreen'),
  [Routes.STORY]: screenOf(loadTrade, 'SingleStory', { options: FROM_BOTTOM }),
  [Routes.PORTFOLIO_INSIGHTS]: screenOf(loadTrade, 'PortfolioInsightsScreen'),
} satisfies Screens;
