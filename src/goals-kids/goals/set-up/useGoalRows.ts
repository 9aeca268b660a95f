import { useGoalFormats } from '@/goals-kids/goals/useGoalFormats';
import type { Goal } from '@/goals-kids/store/goalSlice';
import { useActTranslations } from '@/localisation/context';

import { toPercent } from './goalPayload';

interface Row<Value> {
  data: string;
  value: Value;
}

/** A plan in rows: what it is, and the yearly rates that it is reckoned with. */
export function useGoalRows(goal: Goal): { items: Row<string>[]; rates: Row<number>[] } {
  const { formatAmount, formatHorizon } = useGoalFormats();
  const { cards, advanced_options } = useActTranslations().goal_based_investing;
  return {
    items: [
      { data: cards.goal.title, value: formatAmount(goal.amount) },
      { data: cards.horizon.title, value: formatHorizon(goal.duration.value) },
      { data: cards.monthly_investment.title, value: formatAmount(goal.monthlyInvestment) },
      {
        data: cards.monthly_investment.first_investment_caption,
        value: formatAmount(goal.initialInvestment ?? 0),
      },
    ],
    rates: [
      { data: advanced_options.labels.expectedReturn, value: toPercent(goal.expectedReturnRate) },
      { data: advanced_options.labels.inflationRate, value: toPercent(goal.inflationRate) },
    ],
  };
}
