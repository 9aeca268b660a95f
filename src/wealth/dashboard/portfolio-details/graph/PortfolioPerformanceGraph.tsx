/*
 * Feeds the shared investment graph with up to five lines and the payouts, and limits its height.
 */
import { useTranslations } from '@/localisation/context';
import { useTheme } from '@/ui/theme/useTheme';

import { InvestmentGraph, type LabelledLine } from './InvestmentGraph';
import { type PortfolioGraphProps, usePortfolioGraph } from './usePortfolioGraph';

/** Leaves room on the screen for the figures below. */
const MAX_HEIGHT = 200;
/**
 * Common to the three protection levels, which differ only in name, label and colour.
 */
const LEVEL = { mark: 'line', thickness: 1 } as const;

/** How an invested portfolio did, with its payouts and its protection levels where it has any. */
export function PortfolioPerformanceGraph(props: PortfolioGraphProps) {
  const { charts, colors } = useTheme();
  const texts = useTranslations().portfolio;
  const graph = usePortfolioGraph(props, true);
  // Investment and value must stay the first two. The levels can be listed for any portfolio,
  // since InvestmentGraph drops lines without points.
  const lines: LabelledLine[] = [
    {
      name: 'investment',
      label: texts.investedAmount,
      color: charts.invested,
      mark: 'dashes',
      dashed: true,
      thickness: 1.5,
    },
    { name: 'value', label: texts.graph_value_text, color: charts.line, mark: 'line' },
    { name: 'gapToBuffer', label: texts.bufferStartText, color: colors.GR02, ...LEVEL },
    { name: 'cap', label: texts.upsideCapText, color: charts.cap, ...LEVEL },
    { name: 'buffer', label: texts.protectedLevelText, color: charts.buffer, ...LEVEL },
  ];
  // Passing the entry turns the payout marks on; the legend shows it only when the period has
  // payouts. A canvas 330 wide would be 220 high, so the limit holds it at 200.
  return (
    <InvestmentGraph
      graph={graph}
      currency={props.portfolio.currency}
      lines={lines}
      maxHeight={MAX_HEIGHT}
      dividend={{ label: texts.graph_dividend_text, color: charts.dividend, mark: 'diamond' }}
    />
  );
}
