import type { Bounds } from '@/forms-charts/graph/types';
import { countVerdicts } from '@/trade/security/analysis/ratings';
import type { AnalystRatingMonth } from '@/trade/security/store/slice';

export const LABEL_COUNT = 4;
/** From the bottom of a bar to its top */
export const STACK_ORDER = ['sell', 'hold', 'buy'] as const;

/** Holds both values, and has a whole number at each of its labels. */
export function getWholeRange(lowest: number, highest: number): Bounds {
  const steps = LABEL_COUNT - 1;
  const min = Math.floor(lowest);
  return { min, max: min + steps * Math.max(1, Math.ceil((highest - min) / steps)) };
}

/** A bar for each month, and a point of the line for each month that has a target price. */
export function toRatingPlot(months: readonly AnalystRatingMonth[]) {
  const verdicts = months.map(countVerdicts);
  const targets = months
    .map(({ date, targetPrice }, x) => ({ x, y: Number(targetPrice), date }))
    .filter(({ y }) => y > 0);
  const prices = targets.map(({ y }) => y);
  const mostAnalysts = Math.max(0, ...verdicts.map(({ buy, hold, sell }) => buy + hold + sell));
  return {
    stacks: verdicts.map((counts) => STACK_ORDER.map((verdict) => counts[verdict])),
    countRange: getWholeRange(0, mostAnalysts),
    targets,
    /** A line needs two points. */
    priceRange:
      prices.length > 1 ? getWholeRange(Math.min(...prices), Math.max(...prices)) : undefined,
  };
}
