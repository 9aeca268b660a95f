import type { ValueOf } from './valueOf';

/** `ONEOVRA` is the combined home, `CASH` and `MANAGED` are the two halves of `WEALTH`. */
export const ProductEnum = {
  ACTIVE_TRADING: 'ACTIVE_TRADING',
  WEALTH: 'WEALTH',
  ONEOVRA: 'ONEOVRA',
  CASH: 'CASH',
  MANAGED: 'MANAGED',
} as const;
export type ProductEnum = ValueOf<typeof ProductEnum>;

/** Which group of the customer's portfolios is loaded. */
export const ProductPageType = {
  CASH_MANAGEMENT: 'CASH_MANAGEMENT',
  MANAGED_PORTFOLIOS: 'MANAGED_PORTFOLIOS',
} as const;
export type ProductPageType = ValueOf<typeof ProductPageType>;

/** Keys of the account's product visibility. */
export const ProductVertical = {
  MANAGED_PORTFOLIOS: 'MANAGED_PORTFOLIOS',
  CASH_MANAGEMENT: 'CASH_MANAGEMENT',
  BROKERAGE: 'TRADING_PORTFOLIOS',
} as const;
export type ProductVertical = ValueOf<typeof ProductVertical>;

/** The two kinds of cash portfolio, listed beside the verticals but in lower case. */
export const SubProducts = {
  CASH_FLEXI: 'plova_flexi',
  CASH_GUARANTEED: 'plova_guaranteed',
} as const;
export type SubProducts = ValueOf<typeof SubProducts>;

/** Short product label of analytics events; the other products have none. */
export const AnalyticsProduct: Partial<Record<ProductEnum, string>> = {
  [ProductEnum.ACTIVE_TRADING]: 'tr',
  [ProductEnum.WEALTH]: 'wl',
};

/** The kind of customer for whom the onboarding steps are chosen. */
export const OnboardingFlowType = {
  NEW_WEALTH_USER: 'NEW_WEALTH_USER',
  OLD_WEALTH_USER: 'OLD_WEALTH_USER',
  TRADE_ONBOARDED_NEW_WEALTH_USER: 'TRADE_ONBOARDED_NEW_WEALTH_USER',
  TRADE_PARTIAL_ONBOARDED_NEW_WEALTH_USER: 'TRADE_PARTIAL_ONBOARDED_NEW_WEALTH_USER',
  NEW_USER: 'NEW_USER',
  OLD_USER: 'OLD_USER',
  UNAUTHENTICATED_USER: 'UNAUTHENTICATED_USER',
  AT_ONBOARDED_NEW_WEALTH_USER: 'AT_ONBOARDED_NEW_WEALTH_USER',
  AT_PARTIAL_ONBOARDED_NEW_WEALTH_USER: 'AT_PARTIAL_ONBOARDED_NEW_WEALTH_USER',
  WEALTH_ONBOARDED_NEW_USER: 'WEALTH_ONBOARDED_NEW_USER',
  WEALTH_ONBOARDED_OLD_USER: 'WEALTH_ONBOARDED_OLD_USER',
} as const;
export type OnboardingFlowType = ValueOf<typeof OnboardingFlowType>;
