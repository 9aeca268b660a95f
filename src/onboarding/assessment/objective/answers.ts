import { COUNTRIES, type Country } from '@/constants/countries';
import type { InvestmentObjective } from '@/onboarding/assessment/store/options';
import type { FinancialAssessment } from '@/store/user/records';

export type ObjectiveValues = Omit<FinancialAssessment, 'investmentObjective'> &
  Omit<NonNullable<FinancialAssessment['investmentObjective']>, 'goal'>;

/**
 * Whatever the form starts with is saved again, on the dashboard inside the objective. So neither a nested record
 * belongs there, which would grow with each save, nor the goal, which would overrule a later choice.
 */
const answersIn = (record: object): ObjectiveValues =>
  Object.fromEntries(
    Object.entries(record).filter(([key, value]) => key !== 'goal' && typeof value !== 'object'),
  );

/** The stored answers when they are about this goal, else the region's own start. */
export function getStartingValues(
  goal: InvestmentObjective,
  stored: FinancialAssessment | undefined,
  fresh: ObjectiveValues,
): ObjectiveValues {
  const objective = stored?.investmentObjective;
  if (!stored || objective?.goal !== goal) return fresh;
  return {
    // A goal may have been stored without its answers.
    ...fresh,
    ...answersIn(objective),
    ...answersIn(stored),
    otherInvestmentsValue: objective.otherInvestmentsValue || 'MEDIUM',
    confirm: true,
  };
}

/**
 * The update from the dashboard, which keeps the answers inside the objective. Singapore's also go to the top of the
 * record: every other form writes them there and reads them from there, so that is where the latest must be.
 */
export function toObjectiveUpdate(
  goal: InvestmentObjective | undefined,
  values: ObjectiveValues,
  region: Country,
): FinancialAssessment {
  const {
    targetAmount,
    investmentTimeHorizon,
    isInvestingSubstantialPortion,
    savedIncomePercentage,
  } = values;
  return {
    investmentObjective: { goal, ...values },
    ...(region !== COUNTRIES.HK && {
      targetAmount,
      investmentTimeHorizon,
      isInvestingSubstantialPortion,
      savedIncomePercentage,
    }),
  };
}

/** The whole record with the form's answers in it. */
export function toAssessment(
  goal: InvestmentObjective,
  { targetPeriod, ifInvestedMoreThanHalfOfAssets, ...remaining }: ObjectiveValues,
  stored: FinancialAssessment | undefined,
  region: Country,
): FinancialAssessment {
  const target =
    region === COUNTRIES.HK
      ? { targetPeriod, ifInvestedMoreThanHalfOfAssets }
      : { targetAmount: remaining.targetAmount };
  return { ...stored, ...remaining, investmentObjective: { goal, ...target } };
}
