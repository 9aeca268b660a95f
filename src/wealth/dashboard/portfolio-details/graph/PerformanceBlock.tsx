/*
 * Shows a portfolio's figures with the fitting graph inside them, below a banner about its
 * settlement. A single selection object, made on the first render from the whole portfolio, is
 * handed to both the figures and the graph, so that the figures can follow a chosen day or period.
 * Later changes of the portfolio prop don't rebuild that object.
 */
import { useState } from 'react';
import { View } from 'react-native';

import type { Portfolio } from '@/store/portfolio/records';
import { makeStyles } from '@/ui/theme/useTheme';
import { getIsPlovaPortfolio } from '@/utils/portfolios';
import { DetailTooltipContextProvider } from '@/wealth/dashboard/portfolio-details/explanations/DetailTooltipContext';
import { PortfolioGraphDynamicPillGrid } from '@/wealth/dashboard/portfolio-details/figures/PortfolioGraphDynamicPillGrid';
import { PortfolioSettlementDurationBanner } from '@/wealth/dashboard/portfolio-details/figures/PortfolioSettlementDurationBanner';

import { DormantPortfolioDetailsGraph } from './DormantPortfolioDetailsGraph';
import { PortfolioDetailsGraphOld } from './PortfolioDetailsGraphOld';
import { PortfolioPerformanceGraph } from './PortfolioPerformanceGraph';
import { selectWholePortfolio } from './selection';
import { createSelectionValues } from './selectionValues';

interface PerformanceBlockProps {
  portfolio: Portfolio;
  isDormant?: boolean;
  sourceScreen?: string;
}

/** A portfolio's value, graph and returns. It holds one portfolio's period: give it the id as its key. */
export function PerformanceBlock({ portfolio, isDormant, sourceScreen }: PerformanceBlockProps) {
  const styles = useStyles();
  // The figures of the card stand there from the first frame on.
  const [selection] = useState(() =>
    createSelectionValues({
      ...selectWholePortfolio(portfolio),
      periodStartDate: portfolio.historicalData?.[0]?.date ?? null,
    }),
  );
  // The choice is between components with the same props, so the tree below needn't know which one
  // it got.
  const LiveGraph = getIsPlovaPortfolio(portfolio.type)
    ? PortfolioDetailsGraphOld
    : PortfolioPerformanceGraph;
  // Dormancy outranks the type: a dormant portfolio gets its own graph whichever kind it is.
  const Graph = isDormant ? DormantPortfolioDetailsGraph : LiveGraph;
  return (
    <DetailTooltipContextProvider>
      <View style={styles.block}>
        <PortfolioSettlementDurationBanner portfolio={portfolio} />
        <PortfolioGraphDynamicPillGrid
          portfolio={portfolio}
          selection={selection}
          sourceScreen={sourceScreen}
        >
          <Graph portfolio={portfolio} selection={selection} />
        </PortfolioGraphDynamicPillGrid>
      </View>
    </DetailTooltipContextProvider>
  );
}

/**
 * GraphCanvas reaches a little into the side padding with its negative margin.
 */
const useStyles = makeStyles(({ spacing }) => ({
  block: { gap: spacing.s4, paddingTop: spacing.s2, paddingHorizontal: spacing.s4 },
}));
