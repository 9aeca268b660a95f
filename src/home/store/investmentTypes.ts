import type { ValueOf } from '@/constants/valueOf';

/** The product lines of the combined home. */
export const InvestmentTypeEnum = {
  BROKERAGE: 'brokerage',
  MANAGED_PORTFOLIOS: 'managedPortfolios',
  CASH_MANAGEMENT: 'cashManagement',
} as const;
export type InvestmentTypeEnum = ValueOf<typeof InvestmentTypeEnum>;

/** The lines that Hong Kong's home lists. */
export const HKInvestmentTypeEnum = {
  INCOME: 'income',
  MANAGED_PORTFOLIOS: 'managedPortfolios',
  CASH_MANAGEMENT: 'cashManagement',
} as const;
export type HKInvestmentTypeEnum = ValueOf<typeof HKInvestmentTypeEnum>;
