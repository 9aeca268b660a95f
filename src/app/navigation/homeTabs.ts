import { COUNTRIES, type Country } from '@/constants/countries';
import { ActRoutes, type RouteName, Routes } from '@/constants/routes';

const homeTabs = {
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
} as const satisfies Record<Country, readonly RouteName[]>;

/** Only the dashboard knows these; the stack around it doesn't. */
export const HOME_TABS: Record<Country, readonly string[]> = homeTabs;

const hostingTabs = {
  [ActRoutes.DISCOVER]: Routes.BROKERAGE_HOME_TAB,
  [ActRoutes.WATCHLIST]: Routes.BROKERAGE_HOME_TAB,
  [ActRoutes.TAB_HOME]: Routes.BROKERAGE_HOME_TAB,
  [Routes.TAB_HOME]: Routes.COMMON_HOME_TAB,
  [Routes.KNOWLEDGE]: Routes.MP_HOME_TAB,
  [Routes.ADVISE]: Routes.MP_HOME_TAB,
  [Routes.TAB_PORTFOLIOS]: Routes.MP_HOME_TAB,
  [Routes.MANAGED_PORTFOLIOS]: Routes.MP_HOME_TAB,
} as const satisfies Partial<Record<RouteName, RouteName>>;

/** Singapore has a tab for each product line. What other regions have as tabs stands inside them. */
export const HOSTING_TABS: Partial<Record<string, string>> = hostingTabs;

/** Found in the dashboard, so they need no screen of their own. */
export type HomeTab = (typeof homeTabs)[Country][number] | keyof typeof hostingTabs;

/** What a region has in place of the tabs that only others have. */
const COUNTERPARTS: Record<Country, Partial<Record<string, string>>> = {
  [COUNTRIES.SG]: { [Routes.TAB_HOME]: Routes.COMMON_HOME_TAB },
  [COUNTRIES.HK]: {
    [Routes.COMMON_HOME_TAB]: Routes.TAB_HOME,
    [Routes.MP_HOME_TAB]: Routes.TAB_PORTFOLIOS,
    [Routes.CM_HOME_TAB]: Routes.TAB_PORTFOLIOS,
    [Routes.MANAGED_PORTFOLIOS]: Routes.TAB_PORTFOLIOS,
  },
  [COUNTRIES.AU]: {
    [Routes.COMMON_HOME_TAB]: ActRoutes.TAB_HOME,
    [Routes.TAB_HOME]: ActRoutes.TAB_HOME,
    [Routes.BROKERAGE_HOME_TAB]: ActRoutes.TAB_HOME,
  },
};

export const isHomeTab = (name: string) =>
  name in HOSTING_TABS || Object.values(HOME_TABS).some((tabs) => tabs.includes(name));

/** The dashboard's parameters that open a tab. Where the region has nothing like it, the dashboard stays as it is. */
export function toTab(name: string, params: object | undefined, country: Country, merge = false) {
  const screen = COUNTERPARTS[country][name] ?? name;
  const tab = { screen, params, merge };
  if (HOME_TABS[country].includes(screen)) return tab;
  const host = HOSTING_TABS[screen];
  return host && HOME_TABS[country].includes(host) ? { screen: host, params: tab } : undefined;
}
