/*
 * Draws one tab for each entry of the graph's filter table and reports presses back by position.
 * The bar keeps no state of its own: graph.selectedFilter decides which tab is marked, and a press
 * only calls graph.handleFilterChange.
 */
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { arrowKeys } from '@/ui/press/arrowKeys';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { testIds } from './testIds';
import type { PortfolioGraph } from './usePortfolioGraph';

/** The periods of a graph. Those that the history can't fill stand there pale. */
export function GraphFilterBar({ graph }: { graph: PortfolioGraph }) {
  const styles = useStyles();
  const texts = useTranslations().portfolio;
  // The keys of the table, such as 1W or YTD, are also the texts on the tabs. None of them is a
  // bare number, so Object.entries keeps the order in which they were added.
  return (
    <View
      role="tablist"
      {...arrowKeys('tab')}
      aria-label={texts.graph_period_label}
      style={styles.bar}
      testID={testIds.DAYS_CONTAINER}
    >
      {Object.entries(graph.filters).map(([key, { isActive }], position) => {
        // The selection is an index into the table, not its key, so the table's order has to agree
        // with what handleFilterChange expects.
        const isSelected = position === graph.selectedFilter;
        return (
          <AnimatedRipple
            key={key}
            role="tab"
            aria-label={undefined}
            aria-selected={isSelected}
            disabled={!isActive}
            throttleTime={0}
            onPress={() => graph.handleFilterChange(position)}
            style={[styles.filter, isSelected && styles.selected]}
            testID={testIds.DAYS_FILTER}
          >
            <ZUITextView
              variant="Caption1-Semi"
              color={isSelected ? 'W01' : 'B03'}
              style={!isActive && styles.inactive}
            >
              {key}
            </ZUITextView>
          </AnimatedRipple>
        );
      })}
    </View>
  );
}

/**
 * Tabs grow to share the width of a row, and wrap to another row where they don't fit.
 */
const useStyles = makeStyles(({ colors, growLength, radius, spacing }) => ({
  bar: { flexDirection: 'row', flexWrap: 'wrap' },
  filter: {
    flexGrow: 1,
    flexBasis: growLength(31),
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: spacing.s8,
    borderRadius: radius.m,
  },
  selected: { backgroundColor: colors.B03 },
  inactive: { opacity: 0.35 },
}));
