/*
 * Declares which parameters the discover routes take and ties the routes to their screens. The
 * declared types are merged into the app's `RouteParams`, so code that navigates or reads
 * parameters is checked against them. The screens are given as a loader plus a name, which keeps
 * their components out of this module's imports.
 */
import type { NoParams } from '@/app/navigation/routeParams';
import { screenOf, stepOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import type { BundleType, CollectionTypeEnum, SMART_BASKETS_ROUTE_KEY } from '@/constants/discover';
import type { RecurringBuyTypeEnum } from '@/constants/money';
import { ActRoutes } from '@/constants/routes';
import type { ExchangeEnum, MoverCategories } from '@/constants/trade';
import { loadTrade } from '@/trade/load';

import type { DiscoverTabKey } from './home/discoverTabs';
import type { NewsPageData } from './store/newsSlice';
import type { MoversByTab } from './top-movers/TopMoversSection';

/**
 * This merges with the interface in the named module instead of replacing it. It exists for the
 * compiler alone, so nothing here checks what a link really brings: a flag typed as boolean can
 * arrive as text, and the reading screen has to cope with that.
 */
declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [ActRoutes.DISCOVER]: {
      /** The tab to show: a market, "UCITS" or the baskets. */
      exchange?: DiscoverTabKey;
      defaultTab?: 'discover' | typeof SMART_BASKETS_ROUTE_KEY;
      defaultBundleTab?: BundleType;
      /** Years until a goal: only the baskets that suit them are listed. */
      investmentPeriod?: number | string;
    };
    [ActRoutes.COLLECTION]: {
      collectionId: string;
      /** The record knows it, so a link can do without it. */
      collectionType?: CollectionTypeEnum;
      sourceScreen?: string;
    };
    /**
     * Both are optional, so the screen can be opened with no movers handed over.
     */
    [ActRoutes.TOP_MOVERS_SCREEN]: { stocks?: MoversByTab; currentIndex?: number };
    [ActRoutes.DAILY_TOP_MOVERS]: { exchange?: ExchangeEnum; category?: MoverCategories };
    [ActRoutes.CRYPTO_ETF]: NoParams;
    [ActRoutes.HKEX_INTRO]: NoParams;
    [ActRoutes.PEER_PICKS_SCREEN]: NoParams;
    [ActRoutes.SEARCH]: {
      sourceScreen?: string;
      /** Options can be searched for too. */
      showDerivativeResults?: boolean;
      /** A result starts a recurring buy of this frequency, */
      defaultOrderType?: RecurringBuyTypeEnum;
      /** or a price alert. */
      openAlertModal?: boolean;
    };
    [ActRoutes.NEWS]: { routeKey?: keyof NewsPageData };
    /**
     * The article's address is required, while the stock it belongs to may be left out.
     */
    [ActRoutes.NEWS_DETAILS]: { articleUrl: string; stockId?: string };
    [ActRoutes.RELATED_NEWS]: { collectionId?: string; stockId?: string };
    [ActRoutes.SMART_ORDER_WALKTHROUGH]: NoParams;
    [ActRoutes.UCITS_WALKTHROUGH]: NoParams;
  }
}

/**
 * `loadTrade` is handed over, not called, and the screen or step is picked by its name, so a
 * renamed export must be renamed here too. Search and news details also name a step to prefetch.
 * `satisfies` checks the table yet keeps its exact keys for whoever reads it.
 */
export const discoverScreens = {
  [ActRoutes.SEARCH]: screenOf(loadTrade, 'SearchScreen', {
    prefetch: stepOf(loadTrade, 'fetchSearchData'),
  }),
  [ActRoutes.NEWS]: screenOf(loadTrade, 'NewsScreen'),
  [ActRoutes.NEWS_DETAILS]: screenOf(loadTrade, 'NewsDetailsScreen', {
    prefetch: stepOf(loadTrade, 'fetchNewsDetails'),
  }),
  [ActRoutes.RELATED_NEWS]: screenOf(loadTrade, 'RelatedNewsScreen'),
  [ActRoutes.SMART_ORDER_WALKTHROUGH]: screenOf(loadTrade, 'SmartOrderWalkthroughScreen', {
    for: 'accountHolders',
  }),
  [ActRoutes.UCITS_WALKTHROUGH]: screenOf(loadTrade, 'UcitsWalkthroughScreen'),
  [ActRoutes.COLLECTION]: screenOf(loadTrade, 'CollectionScreen'),
  [ActRoutes.TOP_MOVERS_SCREEN]: screenOf(loadTrade, 'TopMoversScreen'),
  [ActRoutes.DAILY_TOP_MOVERS]: screenOf(loadTrade, 'ActTopMoversScreen'),
  [ActRoutes.CRYPTO_ETF]: screenOf(loadTrade, 'CryptoEtfScreen'),
  [ActRoutes.PEER_PICKS_SCREEN]: screenOf(loadTrade, 'PeerPicksScreen'),
  [ActRoutes.HKEX_INTRO]: screenOf(loadTrade, 'HkexIntro'),
} satisfies Screens;
