/*
 * Decides which tabs the older pop-up shows for a portfolio type and which card each one opens.
 * TAB_LISTS leads from a type to its tab keys, CARDS from a key to a component, and
 * useSelectPopupData joins both with the translated titles. A new tab needs a key in TABS, a place
 * in TAB_LISTS and a card.
 */
import {
  GUARANTEED_PORTFOLIO_TYPES,
  INCOME_PORTFOLIO_TYPES,
  INCOME_PORTFOLIO_TYPES_HK,
  PORTFOLIO_TYPES as T,
} from '@/constants/portfolios';
import type { ValueOf } from '@/constants/valueOf';
import {
  buildTabs,
  COMMON_TAB_LISTS,
  COMMON_TABS,
  findTabs,
  type PopupCard,
  type TabLists,
} from '@/wealth/information/popup/shared/tabTable';
import { useTabTitles } from '@/wealth/information/popup/shared/useTabTitles';

import { CountriesData } from './cards/CountriesData';
import { Funds } from './cards/Funds';
import { GuaranteedReturns } from './cards/GuaranteedReturns';
import { GuaranteedReturnsPath } from './cards/GuaranteedReturnsPath';
import { MonthlyPayout } from './cards/MonthlyPayout';
import { PopupCashCompositionCard } from './cards/PopupCashCompositionCard';
import { PopupCashReturns } from './cards/PopupCashReturn';
import { PopupCompositionCard } from './cards/PopupCompositionCard';
import { PopupDividendYieldCard } from './cards/PopupDividendYieldCard';
import { PopupForecastCard } from './cards/PopupForecastCard';
import { PopupPastReturnsCard } from './cards/PopupPastReturnsCard';
import { PopupThemeCompositionCard } from './cards/PopupThemeCompositionCard';
import { SectorAllocations } from './cards/SectorAllocations';
import { UsdPotCalc } from './cards/UsdPotCalc';

/**
 * RETURNS and HOW_IT_WORKS are added to the common keys for the guaranteed portfolios.
 */
export const TABS = { ...COMMON_TABS, RETURNS: 'returns', HOW_IT_WORKS: 'howItWorks' } as const;
/** Two of the keys have no card in this design. */
type TabKey = Exclude<ValueOf<typeof TABS>, typeof TABS.DETAILS | typeof TABS.UNDERLYING_ASSETS>;

/**
 * Each entry pairs a group of types with the keys of their tabs. The common lists are spread in
 * first, and the entries below add the groups laid out for this design.
 */
const TAB_LISTS: TabLists<TabKey> = [
  ...COMMON_TAB_LISTS,
  [[T.CASH], [TABS.CASH_PAST_RETURNS, TABS.CASH_COMPOSITION]],
  [GUARANTEED_PORTFOLIO_TYPES, [TABS.RETURNS, TABS.HOW_IT_WORKS]],
  [
    [...INCOME_PORTFOLIO_TYPES, ...INCOME_PORTFOLIO_TYPES_HK],
    [TABS.MONTHLY_PAYOUT, TABS.FUNDS, TABS.SECTOR_ALLOCATION, TABS.COUNTRY_DATA],
  ],
];

/**
 * Being a Record over TabKey, this fails to compile when a key has no card, so a tab in TAB_LISTS
 * can't lack its component.
 */
const CARDS: Record<TabKey, PopupCard> = {
  [TABS.COMPOSITION]: PopupCompositionCard,
  [TABS.CASH_COMPOSITION]: PopupCashCompositionCard,
  [TABS.THEME_COMPOSITION]: PopupThemeCompositionCard,
  [TABS.PAST_RETURNS]: PopupPastReturnsCard,
  [TABS.CASH_PAST_RETURNS]: PopupCashReturns,
  [TABS.FORECAST]: PopupForecastCard,
  [TABS.DIVIDEND_YIELD]: PopupDividendYieldCard,
  [TABS.MONTHLY_PAYOUT]: MonthlyPayout,
  [TABS.SECTOR_ALLOCATION]: SectorAllocations,
  [TABS.FUNDS]: Funds,
  [TABS.COUNTRY_DATA]: CountriesData,
  [TABS.CALCULATOR]: UsdPotCalc,
  [TABS.RETURNS]: GuaranteedReturns,
  [TABS.HOW_IT_WORKS]: GuaranteedReturnsPath,
};

const getTabs = (type: string) => findTabs(TAB_LISTS, type);

/** The tabs of a type in the older design. */
export function useSelectPopupData(type: string) {
  // useTabTitles is a hook, so this function has to be called unconditionally while a component
  // renders.
  return buildTabs(type, getTabs(type), CARDS, useTabTitles(type));
}
