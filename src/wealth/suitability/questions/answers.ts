import {
  type InvestmentObjective,
  NET_LIQUID_ASSETS,
  RISK_TYPES,
  type RiskType,
  SAVINGS_VALUE,
  type SavingsValue,
  TIME_HORIZON,
  type TimeHorizon,
} from '@/onboarding/assessment/store/options';
import type { KycStepPatch } from '@/store/user/records';

export interface SuitabilityAnswers {
  timeHorizon?: TimeHorizon;
  riskLevel?: RiskType;
  investmentPortion?: boolean;
  incomeSavings?: SavingsValue;
  netLiquidAsset?: string;
  annualIncome?: string;
}

/** Only what was asked: the server keeps the rest of the record. */
export const toUpdate = (
  answers: SuitabilityAnswers,
  goal?: InvestmentObjective,
): KycStepPatch => ({
  financialAssessment: {
    investmentTimeHorizon: answers.timeHorizon,
    riskPreference: answers.riskLevel,
    isInvestingSubstantialPortion: answers.investmentPortion,
    savedIncomePercentage: answers.incomeSavings,
    ...(goal && { investmentObjective: { goal } }),
  },
  userDetails: { netLiquidAsset: answers.netLiquidAsset, annualIncome: answers.annualIncome },
});

const WATCHED = [
  ['timeHorizon', 'Time horizon', TIME_HORIZON],
  ['riskLevel', 'Risk preference', RISK_TYPES],
  ['netLiquidAsset', 'Net worth', NET_LIQUID_ASSETS],
  ['incomeSavings', 'Savings', SAVINGS_VALUE],
] as const;

/** A report for each of the given answers that no menu offers. */
export const describeStrayAnswers = (answers: SuitabilityAnswers, initial: SuitabilityAnswers) =>
  WATCHED.filter(
    ([name, , offered]) => name in answers && !Object.hasOwn(offered, answers[name] ?? ''),
  ).map(
    ([name, title]) =>
      `${title} dropdown value incorrect: ${answers[name]} with initial value ${initial[name]}`,
  );
