import { APP_BASE_URL } from '@/constants/links';
import { ActRoutes, OnboardingRoutes, Routes } from '@/constants/routes';

import { isBelow } from './linkFunctions';

/** Links from outside open these for everybody who isn't logged in. */
export const PUBLIC_SCREENS: readonly string[] = [
  Routes.APP_INTRO,
  Routes.LOGIN,
  Routes.FORGOT_PASSWORD,
  OnboardingRoutes.ONBOARDING_CONTAINER,
];

/**
 * Links from outside open these after login, and no others. Anybody can write such a link, parameters included.
 * So screens that confirm something, move money with values already filled in, or show an address they are
 * given don't belong here; those that do get their parameters as texts.
 */
export const CUSTOMER_SCREENS: readonly string[] = [
  Routes.ACCOUNT_STATEMENTS,
  Routes.ACTIVE_PORTFOLIO,
  Routes.ADD_FUNDS,
  Routes.ADVICE_DETAILS,
  Routes.ADVISE,
  Routes.APP_PREFERENCES,
  Routes.ARTICLE_TEXT_PAGE,
  Routes.AUTO_INVEST_LIST,
  Routes.BROKERAGE_HOME_TAB,
  Routes.CATEGORY_DETAILS,
  Routes.CHOOSE_PORTFOLIO_NEW,
  Routes.CM_HOME_TAB,
  Routes.COMMON_HOME_TAB,
  Routes.CONTACT,
  Routes.DASHBOARD,
  Routes.DormantPortfolio,
  Routes.EGIRO_BANK_REDIRECTION,
  Routes.FUNDS_IN_TRANSIT,
  Routes.INSIGHTS_DETAILS,
  Routes.KIDS_INTRO,
  Routes.KNOWLEDGE,
  Routes.MAGAZINE_ARTICLE,
  Routes.MANAGED_PORTFOLIOS,
  Routes.MANAGE_FUNDS,
  Routes.MARKET_COMMENTARY,
  Routes.MARKET_COMMENTARY_ARTICLE,
  Routes.MENU,
  Routes.MP_HOME_TAB,
  Routes.PERSONAL_DETAILS,
  Routes.PORTFOLIO_CARDS,
  Routes.PORTFOLIO_INSIGHTS,
  Routes.PRICING,
  Routes.REDEEM,
  Routes.REFERRALS,
  Routes.REFERRAL_HISTORY,
  Routes.RESEARCH,
  Routes.SETTINGS,
  Routes.STORY,
  Routes.StandingInstructions,
  Routes.TAB_HOME,
  Routes.TAB_PORTFOLIOS,
  Routes.TAX_INFORMATION_UPDATE,
  Routes.TRANSACTIONS,
  Routes.VIDEO_DETAILS,
  Routes.WEALTH_INVITE,

  ActRoutes.ADD_FUNDS,
  ActRoutes.COLLECTION,
  ActRoutes.DAILY_TOP_MOVERS,
  ActRoutes.DISCOVER,
  ActRoutes.DIVIDENDS,
  ActRoutes.GOALS_SCREEN,
  ActRoutes.HELP,
  ActRoutes.HOLDINGS,
  ActRoutes.HOLDING_TOP_MOVERS,
  ActRoutes.INTEREST_INCOME_DASHBOARD,
  ActRoutes.LEARN,
  ActRoutes.MANAGE_FUNDS,
  ActRoutes.NEWS,
  ActRoutes.NEWS_DETAILS,
  ActRoutes.NOTIFICATIONS,
  ActRoutes.ORDERS,
  ActRoutes.PEER_PICKS_SCREEN,
  ActRoutes.PERFORMANCE_SCREEN,
  ActRoutes.PORTFOLIO_SCREEN,
  ActRoutes.RECURRING_BUY_STOCK,
  ActRoutes.REPORTS,
  ActRoutes.RESEARCH,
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
];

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

export function lacksId(screen: string, params: object = {}) {
  const given = new Map<string, unknown>(Object.entries(params));
  return IDS[screen]?.every((name) => (given.get(name) ?? '') === '') ?? false;
}

/** What it shows stands under our header, so a link may only name a page of ours. */
export function namesForeignPage(screen: string, params: object = {}) {
  const url = 'url' in params ? params.url : undefined;
  return screen === ActRoutes.LEARN && Boolean(url) && !isBelow(String(url), APP_BASE_URL);
}
