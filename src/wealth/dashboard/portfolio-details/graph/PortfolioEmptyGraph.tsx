/*
 * Stands in for the graph when a period has no days: ruled bands with fixed numbers, two dates and
 * a message laid over them. Nothing in it depends on the portfolio.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { getDateAndMonth, getNow } from '@/localisation/dates';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { emptyGraphTestIDs as ids } from './testIds';

/**
 * Each label makes one band and is its key, so they must differ.
 */
const Y_LABELS = ['85', '80', '75', '70'];
const MUTED = { variant: 'Label-Regular-Sm', color: 'materialOutlineVariant' } as const;

/** The shape of a graph where there is nothing to plot. Its axes are decoration. */
export function PortfolioEmptyGraph() {
  const styles = useStyles();
  const texts = useTranslations().portfolio;
  // Passing the function itself reads the clock once per mount, so both dates stay put across
  // renders.
  const [today] = useState(getNow);
  // A calendar month back: 17 June gives 17 May. It doesn't follow the chosen period.
  const monthAgo = today.subtract(1, 'month');
  // Bands and dates are hidden from screen readers, which leaves them the message alone.
  return (
    <View style={styles.graph} testID={ids.CONTAINER}>
      {Y_LABELS.map((label) => (
        <View key={label} aria-hidden style={styles.band}>
          <ZUITextView {...MUTED}>{label}</ZUITextView>
        </View>
      ))}
      <View aria-hidden style={styles.dates}>
        <ZUITextView {...MUTED} upperCase testID={ids.START_DATE}>
          {getDateAndMonth(monthAgo)}
        </ZUITextView>
        <ZUITextView {...MUTED} upperCase testID={ids.END_DATE}>
          {getDateAndMonth(today)}
        </ZUITextView>
      </View>
      <View style={[StyleSheet.absoluteFill, styles.overlay]}>
        <ZUITextView variant="Label-Bolder-Md" color="materialOnSurfaceVariant" testID={ids.LABEL}>
          {texts.empty_graph_label}
        </ZUITextView>
      </View>
    </View>
  );
}

/**
 * The bands share the height that the dates leave over. The overlay's bottom padding lifts the
 * message above the middle.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  graph: { aspectRatio: 3 / 2 },
  band: {
    flex: 1,
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.materialOutlineVariant,
  },
  dates: { flexDirection: 'row', justifyContent: 'space-between', marginTop: spacing.s1 },
  overlay: { alignItems: 'center', justifyContent: 'center', paddingBottom: spacing.s12 },
}));
