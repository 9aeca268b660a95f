import { GoalInputFieldsEnum } from '@/constants/trade';
import type { Goal, GoalMeta, GoalTracking } from '@/goals-kids/store/goalSlice';
import { toDecimal } from '@/utils/decimal';

import { roundDownToStepSize, roundUpToStepSize } from './planValues';

/** What the customer sets. Rates are in percent. */
export interface GoalPlan {
  name: string;
  amount: number;
  years: number;
  monthlyInvestment: number;
  firstInvestment: number;
  adjustForInflation: boolean;
  inflationRate: number;
  expectedReturn: number;
}

/** In percent a year. */
export const DEFAULT_RATES = { expectedReturn: 6, inflationRate: 2.5 };

const toNumber = (value: number | string | undefined) => toDecimal(value)?.toNumber() ?? 0;
export const toPercent = (fraction: number) => toDecimal(fraction)?.times(100).toNumber() ?? 0;
const toFraction = (percent: number) => toDecimal(percent)?.div(100).toNumber() ?? 0;

/** Where the set-up begins: at a template, or at the goal as it is. */
export const getFirstPlan = (goal: Goal, name: string): GoalPlan => ({
  name,
  amount: toNumber(goal.amount),
  years: goal.duration.value,
  monthlyInvestment: toNumber(goal.monthlyInvestment),
  firstInvestment: toNumber(goal.initialInvestment),
  adjustForInflation: goal.inflationRate > 0,
  inflationRate: toPercent(goal.inflationRate) || DEFAULT_RATES.inflationRate,
  expectedReturn: toPercent(goal.expectedReturnRate),
});

/** Everything else about the goal stays as it is. */
export const getGoalPayload = (goal: Goal, plan: GoalPlan): Goal => ({
  ...goal,
  name: plan.name.trim(),
  amount: plan.amount,
  duration: { unit: goal.duration.unit, value: plan.years },
  monthlyInvestment: plan.monthlyInvestment,
  initialInvestment: plan.firstInvestment,
  expectedReturnRate: toFraction(plan.expectedReturn),
  inflationRate: plan.adjustForInflation ? toFraction(plan.inflationRate) : 0,
});

/** Each alone would bring the plan on track. What no change can do isn't a number. */
export interface OffTrackSuggestions {
  goalAmount: number;
  duration: number;
  monthlyInvestment: number;
}

export const getSuggestions = (
  tracking: GoalTracking,
  { goalAmountScale, yearsScale, monthlyInvestmentScale }: GoalMeta['goalMetaScaleValues'],
): OffTrackSuggestions => ({
  goalAmount: roundDownToStepSize(
    Number(tracking.goalAmountToStayOnTrack),
    Number(goalAmountScale.stepSize),
  ),
  duration: roundUpToStepSize(
    Number(tracking.durationInYearsToStayOnTrack),
    Number(yearsScale.stepSize),
  ),
  monthlyInvestment: roundUpToStepSize(
    Number(tracking.monthlyInvestmentToStayOnTrack),
    Number(monthlyInvestmentScale.stepSize),
  ),
});

const suggestionOf = {
  [GoalInputFieldsEnum.GOAL]: 'goalAmount',
  [GoalInputFieldsEnum.HORIZON]: 'duration',
  [GoalInputFieldsEnum.MONTHLY_INVESTMENT]: 'monthlyInvestment',
} as const;

interface Bounds {
  id: GoalInputFieldsEnum;
  minValue: number;
  maxValue: number;
}

/** Only what the card's slider can reach is offered. */
export function isSuggestionInBounds(
  suggestions: OffTrackSuggestions,
  { id, minValue, maxValue }: Bounds,
) {
  const suggestion = suggestions[suggestionOf[id]];
  return suggestion >= minValue && suggestion <= maxValue;
}
