import type { ValueOf } from '@/constants/valueOf';

export const RiskToleranceFlowType = {
  CONSERVATIVE: 'CONSERVATIVE',
  MODERATE: 'MODERATE',
  SIGNIFICANT: 'SIGNIFICANT_RISK',
} as const;
export type RiskToleranceFlowType = ValueOf<typeof RiskToleranceFlowType>;

/** The broker's bands. Those of the financial assessment have the same name and other values. */
export const TIME_HORIZON = {
  LESS_THAN_ONE_YEAR: 'LESS_THAN_ONE_YEAR',
  ONE_TO_TWO_YEARS: 'ONE_TO_TWO_YEARS',
  THREE_TO_FIVE_YEARS: 'THREE_TO_FIVE_YEARS',
  SIX_TO_TEN_YEARS: 'SIX_TO_TEN_YEARS',
  MORE_THAN_TEN_YEARS: 'MORE_THAN_TEN_YEARS',
} as const;

export const MaritalStatus = {
  SINGLE: 'SINGLE',
  MARRIED: 'MARRIED',
  DIVORCED: 'DIVORCED',
  WIDOWED: 'WIDOWED',
} as const;

export const MARKET_SPECULATION = 'MARKET_SPECULATION';

/** Spelt as the server knows them. */
export interface OptionsAnswers {
  totalInfoWorth?: string;
  liquidityNeeds?: string;
  investmentExperienceWithStocks?: string;
  investmentExperienceWithOptions?: string;
  investmentObjective?: string[];
  riskTolerance?: RiskToleranceFlowType;
  investmentHHorizon?: string;
  maritalStatus?: string;
}
