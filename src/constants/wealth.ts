import type { ValueOf } from './valueOf';

/** Categories of the grouped portfolios. Hong Kong's two cash categories have no prefix. */
export const GroupedPortfoliosTabCategories = {
  GUARANTEED: 'PLOVA_GUARANTEED',
  FIXED: 'PLOVA_FIXED',
  FLEXI: 'PLOVA_FLEXI',
  FLEXI_HK: 'FLEXI',
  GUARANTEED_HK: 'GUARANTEED',
  CORE: 'CORE',
  PASSIVE_INCOME: 'PASSIVE_INCOME',
  SPECIALISED: 'SPECIALISED',
  BUILD_YOUR_OWN: 'BUILD_YOUR_OWN',
} as const;
export type GroupedPortfoliosTabCategories = ValueOf<typeof GroupedPortfoliosTabCategories>;

export const NudgeType = {
  REBALANCE: 'REBALANCE',
  INFO: 'INFO',
  QUESTION: 'QUESTION',
  ALERT: 'ALERT',
  TOPUP: 'TOPUP',
} as const;
export type NudgeType = ValueOf<typeof NudgeType>;

export const RebalanceStatus = {
  REQUESTED: 'REQUESTED',
  IN_PROGRESS: 'IN_PROGRESS',
  COMPLETED: 'COMPLETED',
} as const;
export type RebalanceStatus = ValueOf<typeof RebalanceStatus>;

/** Banner of the funds in transit on a portfolio card. */
export const FITBannerType = {
  IN_TRANSIT: 'IN_TRANSIT',
  TO_BE_INVESTED: 'TO_BE_INVESTED',
  INVESTED: 'INVESTED',
  WITHDRAWN: 'WITHDRAWN',
  TRANSFERRED: 'TRANSFERRED',
} as const;
export type FITBannerType = ValueOf<typeof FITBannerType>;

export const TransactionState = { CANCELLED: 'CANCELLED' } as const;
export type TransactionState = ValueOf<typeof TransactionState>;

export const TransitType = {
  TRANSFER_IN: 'TRANSFER_IN',
  INTERNAL_TRANSFER_IN: 'INTERNAL_TRANSFER_IN',
  INTERNAL_TRANSFER_OUT: 'INTERNAL_TRANSFER_OUT',
  TRANSFER_OUT: 'TRANSFER_OUT',
} as const;
export type TransitType = ValueOf<typeof TransitType>;
