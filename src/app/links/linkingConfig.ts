import {
  findFocusedRoute,
  getStateFromPath,
  type NavigatorScreenParams,
  type PathConfigMap,
} from '@react-navigation/native';

import { COUNTRIES, type Country } from '@/constants/countries';
import {
  CHOOSE_PORTFOLIO_DASHBOARD_URL,
  CHOOSE_PORTFOLIO_ONBOARDING_URL,
  EGIRO_RETURN_PATH,
  GotoLinks,
  PROMO_URL,
} from '@/constants/links';
import { ActRoutes, OnboardingRoutes, Routes } from '@/constants/routes';

import { getDeepLinkPathAndParams, getScreenName, isGotoLink } from './linkFunctions';

interface Screens {
  [name: string]: NavigatorScreenParams<Screens>;
}
type Paths = PathConfigMap<Screens>;

// Every path begins with a segment that asks for a login.

const managedTabs = {
  [Routes.TAB_HOME]: 'dashboard',
  [Routes.TAB_PORTFOLIOS]: 'dashboard/portfolios',
  [Routes.KNOWLEDGE]: 'dashboard/knowledge',
  [Routes.ADVISE]: 'dashboard/connect',
};
const MANAGED = {
  [Routes.DASHBOARD]: {
    [COUNTRIES.HK]: { ...managedTabs, [Routes.MENU]: 'dashboard/menu' },
    [COUNTRIES.SG]: managedTabs,
  },
  OTHERS: {
    [Routes.CHOOSE_PORTFOLIO_NEW]: CHOOSE_PORTFOLIO_DASHBOARD_URL.slice(1),
    // Where the government's identity service and the sign-up mails lead back to.
    [OnboardingRoutes.ONBOARDING_CONTAINER]: 'dashboard/account-setup/*',
    [Routes.ACTIVE_PORTFOLIO]: 'dashboard/portfolio/:portfolioId/overview',
    [Routes.ADD_FUNDS]: 'dashboard/portfolio/:portfolioId/add-funds',
    [Routes.MANAGE_FUNDS]: 'dashboard/portfolio/:portfolioId/manage-funds',
    [Routes.EGIRO_BANK_REDIRECTION]: EGIRO_RETURN_PATH.slice(1),
    [Routes.CATEGORY_DETAILS]: 'dashboard/guides/:id',
    [Routes.ARTICLE_TEXT_PAGE]: 'dashboard/guides/:guideId/:id',
    [Routes.PERSONAL_DETAILS]: 'dashboard/personal-details',
    [Routes.PRICING]: 'dashboard/pricing',
    [Routes.REDEEM]: { path: `${PROMO_URL}/:promo?`, alias: [`trade/${PROMO_URL}/:promo?`] },
  },
} satisfies Record<string, Paths | Partial<Record<Country, Paths>>>;

const BROKERAGE = {
  [Routes.DASHBOARD]: {
    [ActRoutes.TAB_HOME]: 'trade',
    [ActRoutes.DISCOVER]: 'trade/discover',
    [ActRoutes.WATCHLIST]: 'trade/watchlist',
  },
  OTHERS: {
    [ActRoutes.PORTFOLIO_SCREEN]: 'trade/portfolio',
    [ActRoutes.ORDERS]: 'trade/orders',
    [ActRoutes.MANAGE_FUNDS]: 'trade/funds',
    [ActRoutes.SEARCH]: 'trade/search',
    [ActRoutes.STOCK_DETAILS]: 'trade/stock/:securityId',
    [ActRoutes.NOTIFICATIONS]: 'trade/notifications',
  },
} satisfies Record<string, Paths>;

const dashboards: Record<Country, Paths> = {
  [COUNTRIES.HK]: MANAGED[Routes.DASHBOARD].hk,
  [COUNTRIES.AU]: BROKERAGE[Routes.DASHBOARD],
  [COUNTRIES.SG]: {
    [Routes.BROKERAGE_HOME_TAB]: { screens: BROKERAGE[Routes.DASHBOARD] },
    [Routes.MP_HOME_TAB]: { screens: MANAGED[Routes.DASHBOARD].sg },
  },
};

/** Which screen stands behind a path. */
const getDeepLinkConfig = (appCountry: Country): { screens: Paths } => ({
  screens: {
    [Routes.DASHBOARD]: { screens: { ...dashboards[appCountry] } },
    ...MANAGED.OTHERS,
    ...BROKERAGE.OTHERS,
    [Routes.NOT_FOUND]: '*',
  },
});

/** Singapore has a tab for each product line, where other regions have one for all portfolios. */
export const toCashTab = (path: string, appCountry: Country) =>
  appCountry === COUNTRIES.SG
    ? path.replace(GotoLinks.cashManagement, GotoLinks.cashManagementTab)
    : path;

const toRegion = (path: string, appCountry: Country) => {
  const moved = toCashTab(path, appCountry).replace(
    CHOOSE_PORTFOLIO_ONBOARDING_URL,
    CHOOSE_PORTFOLIO_DASHBOARD_URL,
  );
  return appCountry === COUNTRIES.SG
    ? moved.replace(GotoLinks.managedPortfolio, GotoLinks.managedPortfolioTab)
    : moved;
};

/** The screen of a path, with what the path says about it. */
export function findScreen(path: string, appCountry: Country): { name: string; params?: object } {
  const moved = toRegion(path, appCountry);
  if (isGotoLink(moved))
    return { name: getScreenName(moved), params: getDeepLinkPathAndParams(moved).params };
  const state = getStateFromPath(moved, getDeepLinkConfig(appCountry));
  return (state && findFocusedRoute(state)) ?? { name: Routes.NOT_FOUND };
}
