import type { ValueOf } from '@/constants/valueOf';

/** The homes by the names that banner events give them. */
export const XSellSourceScreensEnum = {
  COMMON_HOME: 'homepage',
  BROKERAGE_HOME: 'bk_homepage',
  CASH_MANAGEMENT: 'cm_homepage',
  MANAGE_PORTFOLIO: 'mp_homepage',
  UCITS_TAB: 'ucits_tab',
} as const;
export type XSellSourceScreensEnum = ValueOf<typeof XSellSourceScreensEnum>;
