import type { ValueOf } from './valueOf';

/** The ways through the onboarding of somebody who is logged in. */
export const FlowId = {
  /** Once for all products, each of which is added afterwards. */
  SG_UNIFIED: 'SG_UNIFIED',
  SG_WEALTH_NEW_USER: 'SG_WEALTH_NEW_USER',
  /** Managed portfolios for a customer of the brokerage. */
  SG_TRADE_ONBOARDED_NEW_WEALTH_USER: 'SG_TRADE_ONBOARDED_NEW_WEALTH_USER',
  /** Managed portfolios for somebody who had begun with the brokerage. */
  SG_TRADE_PARTIAL_ONBOARDED_NEW_WEALTH_USER: 'SG_TRADE_PARTIAL_ONBOARDED_NEW_WEALTH_USER',
  SG_TRADE_NEW_USER: 'SG_TRADE_NEW_USER',
  SG_RECOMMENDER: 'SG_RECOMMENDER',
  SG_WEALTH_EXTENSION: 'SG_WEALTH_EXTENSION',
  SG_CASH_EXTENSION: 'SG_CASH_EXTENSION',
  /** The brokerage is added. */
  SG_WEALTH_ONBOARDED_NEW_TRADE_USER: 'SG_WEALTH_ONBOARDED_NEW_TRADE_USER',
  /** The brokerage is added by one of the first customers, who were asked less. */
  SG_WEALTH_ONBOARDED_RA1_TRADE_USER: 'SG_WEALTH_ONBOARDED_RA1_TRADE_USER',
  HK_WEALTH_NEW_USER: 'HK_WEALTH_NEW_USER',
  AU_TRADE_NEW_USER: 'AU_TRADE_NEW_USER',
} as const;
export type FlowId = ValueOf<typeof FlowId>;
