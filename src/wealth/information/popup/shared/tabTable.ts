import type { ComponentType } from 'react';

import {
  CORE_PORTFOLIO_TYPES,
  PORTFOLIO_TYPES as T,
  type PortfolioType,
  THEME_PORTFOLIO_TYPES,
} from '@/constants/portfolios';
import { Routes } from '@/constants/routes';
import { getIsPortfolioTheme } from '@/utils/portfolios';

import type { PopupCardProps } from './PopupCardProps';

/** The tabs that both designs know. */
export const COMMON_TABS = {
  COMPOSITION: 'composition',
  CASH_COMPOSITION: 'cashComposition',
  THEME_COMPOSITION: 'themeComposition',
  PAST_RETURNS: 'pastReturns',
  CASH_PAST_RETURNS: 'cashPastReturn',
  FORECAST: 'forecast',
  DIVIDEND_YIELD: 'dividendyield',
  MONTHLY_PAYOUT: 'monthlyPayout',
  SECTOR_ALLOCATION: 'sectorAllocations',
  FUNDS: 'funds',
  COUNTRY_DATA: 'countryData',
  DETAILS: 'details',
  UNDERLYING_ASSETS: 'underlyingAssets',
  CALCULATOR: 'calculator',
} as const;

/** Types and their tabs, in order. The first row that names a type counts. */
export type TabLists<Key extends string> = readonly (readonly [
  types: readonly PortfolioType[],
  tabs: readonly Key[],
])[];

const { COMPOSITION, THEME_COMPOSITION, PAST_RETURNS, FORECAST, DIVIDEND_YIELD } = COMMON_TABS;
const { CASH_COMPOSITION, CASH_PAST_RETURNS, CALCULATOR } = COMMON_TABS;

/** Where the designs agree. */
export const COMMON_TAB_LISTS = [
  [
    [T.GLOBALE100, T.CORE_DEFENSIVE, T.CORE_BALANCED, T.CORE_GROWTH],
    [COMPOSITION, PAST_RETURNS, FORECAST],
  ],
  [CORE_PORTFOLIO_TYPES, [COMPOSITION, PAST_RETURNS]],
  [[T.PLOVA_USD], [CASH_PAST_RETURNS, CASH_COMPOSITION, CALCULATOR]],
  [[T.PLOVA_HK_USD], [CASH_PAST_RETURNS, CASH_COMPOSITION]],
  [[T.THEME_CHINA_GROWTH_HK], [THEME_COMPOSITION]],
  [THEME_PORTFOLIO_TYPES, [THEME_COMPOSITION, PAST_RETURNS]],
  [
    [T.REITS100, T.REITS],
    [DIVIDEND_YIELD, COMPOSITION, PAST_RETURNS, FORECAST],
  ],
] as const satisfies TabLists<string>;

export const findTabs = <Key extends string>(lists: TabLists<Key>, type: string) =>
  lists.find(([types]) => types.some((one) => one === type))?.[1] ?? [];

/** Where "view more" on a tab's card leads. */
export interface TabDetail {
  routeToNavigate?: (typeof Routes)[
    | 'COMPOSITION_PAGE'
    | 'DIVIDEND_THEME_COMPOSITION_PAGE'
    | 'PAST_RETURNS'
    | 'DIVIDENT_THEME_PAST_RETURNS_PAGE'
    | 'FORECAST_PAGE'
    | 'DIVIDEND_YIELD'];
  routeParams?: { isThemeDark: boolean };
}

const LIGHT = { isThemeDark: false };

function getDetail(key: string, type: string): TabDetail {
  switch (key) {
    case COMPOSITION:
      return { routeToNavigate: Routes.COMPOSITION_PAGE };
    case THEME_COMPOSITION:
      return { routeToNavigate: Routes.DIVIDEND_THEME_COMPOSITION_PAGE, routeParams: LIGHT };
    case PAST_RETURNS:
      return getIsPortfolioTheme(type)
        ? { routeToNavigate: Routes.DIVIDENT_THEME_PAST_RETURNS_PAGE, routeParams: LIGHT }
        : { routeToNavigate: Routes.PAST_RETURNS };
    case FORECAST:
      return { routeToNavigate: Routes.FORECAST_PAGE };
    case DIVIDEND_YIELD:
      return { routeToNavigate: Routes.DIVIDEND_YIELD };
    default:
      return {};
  }
}

export type PopupCard = ComponentType<PopupCardProps>;

export interface PopupTab extends TabDetail {
  key: string;
  index: number;
  title: string;
  component: PopupCard;
}

export const buildTabs = <Key extends string>(
  type: string,
  keys: readonly Key[],
  cards: Record<NoInfer<Key>, PopupCard>,
  titles: Record<NoInfer<Key>, string>,
): PopupTab[] =>
  keys.map((key, index) => ({
    key,
    index,
    title: titles[key],
    component: cards[key],
    ...getDetail(key, type),
  }));

const GOAL_PERIODS: Partial<Record<string, number>> = {
  [T.GLOBALE100]: 10,
  [T.SRS_GLOBALE100]: 10,
  [T.CORE_DEFENSIVE]: 10,
  [T.CORE_BALANCED]: 10,
  [T.CORE_GROWTH]: 10,
  [T.REITS]: 5,
  [T.REITS100]: 5,
  [T.GLOBAL_EQUITY_100_HK]: 5,
  [T.CORE_DEFENSIVE_HK]: 5,
  [T.CORE_BALANCED_HK]: 5,
  [T.CORE_GROWTH_HK]: 5,
};

/** Years that a type's forecast looks ahead, unless the customer says otherwise. */
export const getGoalPeriod = (type?: string | null) => GOAL_PERIODS[type ?? ''] ?? 15;
