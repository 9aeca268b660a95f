import { COUNTRIES, type Country } from '@/constants/countries';
import { ActRoutes, Routes } from '@/constants/routes';

/** Only the dashboard knows these; the stack around it doesn't. */
export const HOME_TABS: Record<Country, readonly string[]> = {
  [COUNTRIES.SG]: [
    Routes.COMMON_HOME_TAB,
    Routes.MP_HOME_TAB,
    Routes.CM_HOME_TAB,
    Routes.BROKERAGE_HOME_TAB,
    Routes.MENU,
  ],
  [COUNTRIES.HK]: [
    Routes.TAB_HOME,
    Routes.TAB_PORTFOLIOS,
    Routes.KNOWLEDGE,
    Routes.ADVISE,
    Routes.MENU,
  ],
  [COUNTRIES.AU]: [ActRoutes.TAB_HOME, ActRoutes.DISCOVER, ActRoutes.WATCHLIST],
};

/** Singapore has a tab for each product line. What other regions have as tabs stands inside them. */
export const HOSTING_TABS: Partial<Record<string, string>> = {
  [ActRoutes.DISCOVER]: Routes.BROKERAGE_HOME_TAB,
  [ActRoutes.WATCHLIST]: Routes.BROKERAGE_HOME_TAB,
  [ActRoutes.TAB_HOME]: Routes.BROKERAGE_HOME_TAB,
  [Routes.TAB_HOME]: Routes.COMMON_HOME_TAB,
  [Routes.KNOWLEDGE]: Routes.MP_HOME_TAB,
  [Routes.ADVISE]: Routes.MP_HOME_TAB,
  [Routes.TAB_PORTFOLIOS]: Routes.MP_HOME_TAB,
  [Routes.MANAGED_PORTFOLIOS]: Routes.MP_HOME_TAB,
};
