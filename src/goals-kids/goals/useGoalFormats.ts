import { useGoalCurrencySymbol } from '@/forms-charts/graph/useGoalCurrencySymbol';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';

import { formatValue, pluralize } from './set-up/planValues';

/** How amounts and times of a goal are written. */
export function useGoalFormats() {
  const symbol = useGoalCurrencySymbol();
  const texts = useActTranslations().goal_based_investing.cards.horizon;
  return {
    /** With both digits of the cents, or none. */
    formatAmount: (amount: number | string) =>
      symbol + formatValue(amount).replace(/(\.\d)$/, '$10'),
    formatHorizon: (years: number) =>
      interpolate(texts[`${pluralize('year', years)}_text`], { value: years }),
  };
}
