/*
 * Folds an analyst rating's five counts into three verdicts, with overweight joining buy and
 * underweight joining sell; a missing rating or count adds 0, so 5 buy and 2 overweight give 7.
 */
import type { AnalystRating } from '@/trade/security/store/slice';
import type { ColorName } from '@/ui/theme/tokens';

export const VERDICTS = ['buy', 'hold', 'sell'] as const;
export type Verdict = (typeof VERDICTS)[number];

export const VERDICT_COLORS: Record<Verdict, ColorName> = {
  buy: 'systemPositiveOutline',
  hold: 'neutralOutlineVariant',
  sell: 'R02',
};

/** The analysts' five grades as three. */
export const countVerdicts = (rating?: Partial<AnalystRating> | null): Record<Verdict, number> => ({
  buy: (rating?.buyCount ?? 0) + (rating?.overweightCount ?? 0),
  hold: rating?.holdCount ?? 0,
  sell: (rating?.sellCount ?? 0) + (rating?.underweightCount ?? 0),
});
