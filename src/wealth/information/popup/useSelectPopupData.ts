/*
 * Decides which tabs a type of portfolio has in the pop-up and which card fills each. `TAB_LISTS`
 * pairs groups of types with tab keys, `CARDS` pairs the keys with components, and `useTabTitles`
 * adds the titles; `buildTabs` joins the three. `getHasPopupTabs` asks the same lists, so a type
 * has a pop-up with tabs as soon as it is given a list here.
 */
import { useState } from 'react';

import {
  GUARANTEED_PORTFOLIO_TYPES,
  INCOME_PORTFOLIO_TYPES,
  INCOME_PORTFOLIO_TYPES_HK,
  PORTFOLIO_TYPES as T,
  PROTECTED_PORTFOLIO_TYPES,
  SRS_INCOME_PORTFOLIO_TYPES,
} from '@/constants/portfolios';
import type { ValueOf } from '@/constants/valueOf';

import { CountriesData } from './cards/CountriesData';
import { Funds } from './cards/Funds';
import { GuaranteedReturns } from './cards/GuaranteedReturns';
import { GuaranteedReturnsPath } from './cards/GuaranteedReturnsPath';
import { KeyDetails } from './cards/KeyDetails';
import { MonthlyPayout } from './cards/MonthlyPayout';
import { PopupCashCompositionCard } from './cards/PopupCashCompositionCard';
import { PopupCashReturns } from './cards/PopupCashReturn';
import { PopupCompositionCard } from './cards/PopupCompositionCard';
import { PopupDividendYieldCard } from './cards/PopupDividendYieldCard';
import { PopupForecastCard } from './cards/PopupForecastCard';
import { PopupPastReturnsCard } from './cards/PopupPastReturnsCard';
import { PopupThemeCompositionCard } from './cards/PopupThemeCompositionCard';
import { ProtectedPath } from './cards/ProtectedPath';
import { SectorAllocations } from './cards/SectorAllocations';
import { UsdPotCalc } from './cards/UsdPotCalc';
import {
  buildTabs,
  COMMON_TAB_LISTS,
  COMMON_TABS,
  findTabs,
  type PopupCard,
  type TabLists,
} from './shared/tabTable';
import { useTabTitles } from './shared/useTabTitles';

/**
 * The values serve as keys of the record from `useTabTitles` too, so a new tab needs a title there
 * under the same value.
 */
const TABS = {
  ...COMMON_TABS,
  PROTECTED_BANNER: 'protected_banner',
  PROTECTED_COMPOSITION: 'protected_composition',
  PROTECTED_FUNDING: 'protected_funding',
  KEY_DETAILS: 'keyDetails',
} as const;
type TabKey = ValueOf<typeof TABS>;

/**
 * Mind the order of the keys within an entry: PLOVA_HK_HKD names the same two tabs as CASH, but
 * the other way round.
 */
const TAB_LISTS: TabLists<TabKey> = [
  ...COMMON_TAB_LISTS,
  [[T.SRS_GLOBALE100], [TABS.COMPOSITION, TABS.PAST_RETURNS, TABS.FORECAST]],
  [
    [T.CASH, T.SRS_CASH],
    [TABS.CASH_COMPOSITION, TABS.CASH_PAST_RETURNS],
  ],
  [[T.PLOVA_HK_HKD], [TABS.CASH_PAST_RETURNS, TABS.CASH_COMPOSITION]],
  [[T.PLOVA_GUARANTEED_USD], [TABS.KEY_DETAILS, TABS.DETAILS, TABS.UNDERLYING_ASSETS]],
  [GUARANTEED_PORTFOLIO_TYPES, [TABS.DETAILS, TABS.UNDERLYING_ASSETS]],
  [
    [...INCOME_PORTFOLIO_TYPES, ...INCOME_PORTFOLIO_TYPES_HK, ...SRS_INCOME_PORTFOLIO_TYPES],
    [TABS.FUNDS, TABS.SECTOR_ALLOCATION, TABS.COUNTRY_DATA],
  ],
  [
    PROTECTED_PORTFOLIO_TYPES,
    [TABS.PROTECTED_BANNER, TABS.PROTECTED_FUNDING, TABS.PROTECTED_COMPOSITION],
  ],
];

/**
 * The record type demands a card for every key, so a tab added to `TABS` doesn't compile until it
 * has one. `Funds` and `GuaranteedReturnsPath` each serve two tabs, which differ in key and title.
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
  [TABS.DETAILS]: GuaranteedReturns,
  [TABS.UNDERLYING_ASSETS]: GuaranteedReturnsPath,
  [TABS.KEY_DETAILS]: KeyDetails,
  [TABS.PROTECTED_BANNER]: ProtectedPath,
  [TABS.PROTECTED_FUNDING]: GuaranteedReturnsPath,
  [TABS.PROTECTED_COMPOSITION]: Funds,
};

/**
 * The one lookup behind both exports, so the check for tabs and the tabs themselves agree.
 */
const getTabs = (type: string) => findTabs(TAB_LISTS, type);

/** The other types are told about by the server, in `TemplatePortfolioPopup`. */
export const getHasPopupTabs = (type: string) => getTabs(type).length > 0;

/** The tabs of a type, built once: call it when the type's data are held, and under a key for each type. */
export function useSelectPopupData(type: string) {
  // Read on every render, as hooks must be, but only the titles of the first render are used.
  const titles = useTabTitles(type);
  // The initialiser runs on mount alone. If the type changed without a new key, the tabs of the
  // former type would stay, and a projected return that arrived later would not reach the title.
  const [tabs] = useState(() => buildTabs(type, getTabs(type), CARDS, titles));
  return tabs;
}
