import { useState } from 'react';

import {
  GUARANTEED_PORTFOLIO_TYPES,
  INCOME_PORTFOLIO_TYPES,
  INCOME_PORTFOLIO_TYPES_HK,
  PORTFOLIO_TYPES as T,
  PROTECTED_PORTFOLIO_TYPES,
} from '@/constants/portfolios';
import type { ValueOf } from '@/constants/valueOf';

import {
  buildTabs,
  COMMON_TAB_LISTS,
  COMMON_TABS,
  findTabs,
  type PopupCard,
  type TabLists,
} from './shared/tabTable';
import { useTabTitles } from './shared/useTabTitles';

export { getGoalPeriod } from './shared/tabTable';

export const TABS = {
  ...COMMON_TABS,
  PROTECTED_BANNER: 'protected_banner',
  PROTECTED_COMPOSITION: 'protected_composition',
  PROTECTED_FUNDING: 'protected_funding',
  KEY_DETAILS: 'keyDetails',
} as const;
type TabKey = ValueOf<typeof TABS>;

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
    [
      ...INCOME_PORTFOLIO_TYPES,
      ...INCOME_PORTFOLIO_TYPES_HK,
      T.SRS_INCOME_ENHANCED,
      T.SRS_INCOME_PRESERVE,
    ],
    [TABS.FUNDS, TABS.SECTOR_ALLOCATION, TABS.COUNTRY_DATA],
  ],
  [
    PROTECTED_PORTFOLIO_TYPES,
    [TABS.PROTECTED_BANNER, TABS.PROTECTED_FUNDING, TABS.PROTECTED_COMPOSITION],
  ],
];

const CARDS: Partial<Record<TabKey, PopupCard>> = {};

const getTabs = (type: string) => findTabs(TAB_LISTS, type);

/** The other types are told about by the server, in `TemplatePortfolioPopup`. */
export const getHasPopupTabs = (type: string) => getTabs(type).length > 0;

/** The tabs of a type, built once: call it when the type's data are held, and under a key for each type. */
export function useSelectPopupData(type: string) {
  const titles = useTabTitles(type);
  const [tabs] = useState(() => buildTabs(type, getTabs(type), CARDS, titles));
  return tabs;
}
