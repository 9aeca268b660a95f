import { GoalTrackingStatusEnum as Status } from '@/constants/trade';

/** What somebody wants to reach, and how. */
export interface GoalPlan {
  /** In today's money, unless the goal isn't adjusted for inflation. */
  amount: number;
  /** From the day on which the goal was set. */
  years: number;
  monthlyInvestment: number;
  /** Yearly fractions. */
  expectedReturnRate: number;
  inflationRate: number;
}

/** Where they are on the way there. */
export interface Standing {
  value: number;
  yearsGone: number;
}

/** What an amount becomes with a monthly investment, when each grows from the day it is made. */
function grown({ monthlyInvestment, expectedReturnRate }: GoalPlan, value: number, years: number) {
  const factor = (1 + expectedReturnRate) ** years;
  const monthly = (1 + expectedReturnRate) ** (1 / 12) - 1;
  const investments = monthly === 0 ? years * 12 : (factor - 1) / monthly;
  return { factor, investments, total: value * factor + monthlyInvestment * investments };
}

const yearsLeft = ({ years }: GoalPlan, { yearsGone }: Standing) => Math.max(0, years - yearsGone);

/** What has to be there at the end. */
const target = ({ amount, inflationRate, years }: GoalPlan) =>
  amount * (1 + inflationRate) ** years;

/** To the cent, since nobody misses a goal by less. */
const isReached = (plan: GoalPlan, standing: Standing) =>
  grown(plan, standing.value, yearsLeft(plan, standing)).total + 0.005 >= target(plan);

/** From this part of the target on, the goal isn't far off. */
const NEARLY = 0.8;

export function trackingStatus(plan: GoalPlan, standing: Standing): Status {
  if (isReached(plan, standing)) return Status.ON_TRACK;
  const { total } = grown(plan, standing.value, yearsLeft(plan, standing));
  return total >= NEARLY * target(plan) ? Status.INTERMEDIATE : Status.OFF_TRACK;
}

const upToCents = (amount: number) => Math.ceil(amount * 100 - 1e-6) / 100;
const downToCents = (amount: number) => Math.floor(amount * 100 + 1e-6) / 100;

/** Each of these changes alone would lead to the goal; what no change can do is left out. */
export function waysToGoal(plan: GoalPlan, standing: Standing, mostYears: number) {
  const left = yearsLeft(plan, standing);
  const { factor, investments, total } = grown(plan, standing.value, left);
  const longer = Array.from({ length: mostYears }, (_, index) => index + 1).find(
    (years) => years > plan.years && isReached({ ...plan, years }, standing),
  );
  return {
    amount: downToCents((total / target(plan)) * plan.amount),
    years: longer,
    monthlyInvestment:
      investments > 0
        ? upToCents((target(plan) - standing.value * factor) / investments)
        : undefined,
  };
}

/** The course that the plan expects, from today to the goal's last day. */
export function projectedValues(plan: GoalPlan, standing: Standing, most: number) {
  const left = yearsLeft(plan, standing);
  const steps = Math.min(most, Math.ceil(left * 12));
  return Array.from({ length: steps + 1 }, (_, step) => {
    const years = steps === 0 ? 0 : (left * step) / steps;
    return { years, value: grown(plan, standing.value, years).total };
  });
}
