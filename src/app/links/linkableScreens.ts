import type { Country } from '@/constants/countries';
import { APP_BASE_URL } from '@/constants/links';
import { ProductEnum } from '@/constants/products';
import { REGIONS } from '@/constants/regions';
import { ActRoutes, OnboardingRoutes, Routes } from '@/constants/routes';

import { isBelow } from './linkFunctions';

/** Links from outside open these for everybody who isn't logged in. */
export const PUBLIC_SCREENS: readonly string[] = [
  Routes.APP_INTRO,
  Routes.LOGIN,
  Routes.FORGOT_PASSWORD,
  OnboardingRoutes.ONBOARDING_CONTAINER,
];

// Links from outside open these after login, and no others. Anybody can write such a link, parameters included. So
// screens that confirm something, move money with values already filled in, or show an address they are given don't
// belong here; those that do get their parameters as texts.

const OF_EVERYBODY: readonly string[] = [
  Routes.ADVICE_DETAILS,
  Routes.APP_PREFERENCES,
  Routes.ARTICLE_TEXT_PAGE,
  Routes.CATEGORY_DETAILS,
  Routes.COMMON_HOME_TAB,
  Routes.CONTACT,
  Routes.DASHBOARD,
  Routes.INSIGHTS_DETAILS,
  Routes.KNOWLEDGE,
  Routes.MAGAZINE_ARTICLE,
  Routes.MARKET_COMMENTARY,
  Routes.MARKET_COMMENTARY_ARTICLE,
  Routes.MENU,
  Routes.PERSONAL_DETAILS,
  Routes.REDEEM,
  Routes.REFERRAL_HISTORY,
  Routes.RESEARCH,
  Routes.SETTINGS,
  Routes.STORY,
  Routes.TAB_HOME,
  Routes.TAX_INFORMATION_UPDATE,
  Routes.VIDEO_DETAILS,

  ActRoutes.HELP,
  ActRoutes.LEARN,
  ActRoutes.NOTIFICATIONS,
  ActRoutes.RESEARCH,
];

/** Regions that don't offer the product don't have its screens either. */
const OF_PRODUCT: Partial<Record<ProductEnum, readonly string[]>> = {
  [ProductEnum.WEALTH]: [
    Routes.ACCOUNT_STATEMENTS,
    Routes.ACTIVE_PORTFOLIO,
    Routes.ADD_FUNDS,
    Routes.ADVISE,
    Routes.AUTO_INVEST_LIST,
    Routes.CHOOSE_PORTFOLIO_NEW,
    Routes.CM_HOME_TAB,
    Routes.DormantPortfolio,
    Routes.EGIRO_BANK_REDIRECTION,
    Routes.FUNDS_IN_TRANSIT,
    Routes.KIDS_INTRO,
    Routes.MANAGED_PORTFOLIOS,
    Routes.MANAGE_FUNDS,
    Routes.MP_HOME_TAB,
    Routes.PORTFOLIO_CARDS,
    Routes.REFERRALS,
    Routes.StandingInstructions,
    Routes.TAB_PORTFOLIOS,
    Routes.TRANSACTIONS,
    Routes.WEALTH_INVITE,
  ],
  [ProductEnum.ACTIVE_TRADING]: [
    Routes.BROKERAGE_HOME_TAB,
    Routes.PORTFOLIO_INSIGHTS,
    Routes.PRICING,

    ActRoutes.ADD_FUNDS,
    ActRoutes.COLLECTION,
    ActRoutes.DAILY_TOP_MOVERS,
    ActRoutes.DISCOVER,
    ActRoutes.DIVIDENDS,
    ActRoutes.GOALS_SCREEN,
    ActRoutes.HOLDINGS,
    ActRoutes.HOLDING_TOP_MOVERS,
    ActRoutes.INTEREST_INCOME_DASHBOARD,
    ActRoutes.MANAGE_FUNDS,
    ActRoutes.NEWS,
    ActRoutes.NEWS_DETAILS,
    ActRoutes.OPTION_HOLDINGS,
    ActRoutes.ORDERS,
    ActRoutes.PEER_PICKS_SCREEN,
    ActRoutes.PERFORMANCE_SCREEN,
    ActRoutes.PORTFOLIO_SCREEN,
    ActRoutes.RECURRING_BUY_STOCK,
    ActRoutes.REPORTS,
    ActRoutes.SEARCH,
    ActRoutes.SETTINGS,
    ActRoutes.SMART_BASKET_DETAILS,
    ActRoutes.STOCK_DETAILS,
    ActRoutes.STOCK_EVENTS,
    ActRoutes.TAB_HOME,
    ActRoutes.TARGET_PRICE_ALERT,
    ActRoutes.TOP_MOVERS_SCREEN,
    ActRoutes.TRADE_INVITE,
    ActRoutes.TRANSFER_HISTORY,
    ActRoutes.WATCHLIST,
  ],
};

export const CUSTOMER_SCREENS = [...OF_EVERYBODY, ...Object.values(OF_PRODUCT).flat()];

/** It belongs to no product, whichever a link names. */
export const isOfEverybody = (screen: string) => OF_EVERYBODY.includes(screen);

/** A customer of the region can follow a link to it. */
export const isLinkableIn = (country: Country, screen: string) =>
  [OF_EVERYBODY, ...REGIONS[country].products.map((product) => OF_PRODUCT[product])].some(
    (screens) => screens?.includes(screen),
  );

/** Screens that have nothing to show without an id: a link must bring one of these parameters. */
const IDS: Partial<Record<string, string[]>> = {
  [Routes.ACTIVE_PORTFOLIO]: ['portfolioId'],
  [Routes.ADVICE_DETAILS]: ['id'],
  [Routes.ARTICLE_TEXT_PAGE]: ['id'],
  [Routes.CATEGORY_DETAILS]: ['id'],
  [Routes.DormantPortfolio]: ['portfolioId'],
  [Routes.EGIRO_BANK_REDIRECTION]: ['boTransactionRefNo'],
  [Routes.FUNDS_IN_TRANSIT]: ['portfolioId'],
  [Routes.INSIGHTS_DETAILS]: ['id'],
  [Routes.MAGAZINE_ARTICLE]: ['id', 'slug'],
  [Routes.MARKET_COMMENTARY_ARTICLE]: ['id'],
  [Routes.STORY]: ['id'],
  [Routes.TRANSACTIONS]: ['id'],
  [Routes.VIDEO_DETAILS]: ['id'],
  [ActRoutes.COLLECTION]: ['collectionId'],
  [ActRoutes.NEWS_DETAILS]: ['articleUrl'],
  [ActRoutes.SMART_BASKET_DETAILS]: ['basketIdentifier'],
  [ActRoutes.STOCK_DETAILS]: ['securityId'],
  [ActRoutes.STOCK_EVENTS]: ['stockId'],
};

/** Of a text or a number. */
const idsOf = (screen: string, params: object = {}) => {
  const given = new Map<string, string | number>(Object.entries(params));
  return IDS[screen]?.map((name) => String(given.get(name) ?? '')) ?? [];
};

export const lacksId = (screen: string, params?: object) =>
  screen in IDS && idsOf(screen, params).every((id) => id === '');

export const hasSameId = (screen: string, one?: object, other?: object) =>
  idsOf(screen, one).join() === idsOf(screen, other).join();

/** What it shows stands under our header, so a link may only name a page of ours. */
export function namesForeignPage(screen: string, params: object = {}) {
  const url = 'url' in params ? params.url : undefined;
  return screen === ActRoutes.LEARN && Boolean(url) && !isBelow(String(url), APP_BASE_URL);
}
