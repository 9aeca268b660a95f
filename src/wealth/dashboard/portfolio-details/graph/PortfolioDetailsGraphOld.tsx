/*
 * Feeds the shared investment graph with just the invested amount and the value, over a faint
 * gradient.
 */
import { useTranslations } from '@/localisation/context';
import { useTheme } from '@/ui/theme/useTheme';

import { FAINT_GRADIENT } from './faintGradient';
import { InvestmentGraph, type LabelledLine } from './InvestmentGraph';
import { type PortfolioGraphProps, usePortfolioGraph } from './usePortfolioGraph';

/** Two plain lines. Enough for cash, which has neither payouts nor protection. */
export function PortfolioDetailsGraphOld(props: PortfolioGraphProps) {
  const { colors } = useTheme();
  const texts = useTranslations().portfolio;
  const graph = usePortfolioGraph(props);
  // The order matters, as a selected day is read by position: investment, then value.
  const lines: LabelledLine[] = [
    {
      name: 'investment',
      label: texts.investedAmount,
      color: colors.B03,
      mark: 'dot',
      dashed: true,
      thickness: 1,
    },
    { name: 'value', label: texts.currentValue, color: colors.B07, mark: 'dot' },
  ];
  // Without a dividend entry no payouts are marked, and without a maximum height the canvas keeps
  // its three to two shape.
  return (
    <InvestmentGraph
      graph={graph}
      currency={props.portfolio.currency}
      lines={lines}
      gradientColors={FAINT_GRADIENT}
    />
  );
}
