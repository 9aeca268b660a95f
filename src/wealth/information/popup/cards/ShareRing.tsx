/*
 * Draws one list of shares twice: the ring takes `percent` and `color`, and the legend takes
 * `label`, `value` and the same `color`, which ties an entry to its arc. `isStacked` decides
 * whether the legend stands beside the ring or under it.
 */
import { View } from 'react-native';

import { useSplit } from '@/ui/surfaces/useSplit';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { PieChart } from '@/wealth/information/composition/PieChart';

import type { ShownRow } from './shared/ShownRow';

export interface Share extends ShownRow {
  /**
   * Sizes the arc, while the legend prints the inherited `value`; both must come from the same
   * figure or ring and legend disagree.
   */
  percent: number;
  color: string;
}

/** Shares of a whole as a ring, and a legend that says the same. Long names stand under the ring. */
export function ShareRing({
  shares,
  isStacked,
}: {
  shares: readonly Share[];
  isStacked?: boolean;
}) {
  const styles = useStyles();
  const split = useSplit();
  // Labels serve as React keys in the legend, so they have to be unique within `shares`.
  return (
    <View style={[styles.block, !isStacked && styles.sideBySide]}>
      <PieChart
        size={112}
        strokeWidth={18}
        data={shares.map(({ percent, color }) => ({ percent, color }))}
      />
      <View role="list" style={[styles.legend, isStacked ? styles.under : styles.beside]}>
        {shares.map(({ label, value, color }) => (
          <View key={label} role="listitem" style={styles.entry}>
            <View style={[styles.swatch, { backgroundColor: color }]} />
            <View style={split.row}>
              <ZUITextView variant="Body2-Reg" style={split.start}>
                {label}
              </ZUITextView>
              <ZUITextView variant="Sub3-Semi" style={styles.value}>
                {value}
              </ZUITextView>
            </View>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * `beside` takes the width the ring leaves free in the row. `under` stretches over the full width,
 * which the centring in `block` would otherwise prevent. Tabular digits keep the figures aligned
 * from entry to entry.
 */
const useStyles = makeStyles(({ spacing }) => ({
  block: { alignItems: 'center', gap: spacing.s5, paddingVertical: spacing.s2 },
  sideBySide: { flexDirection: 'row' },
  legend: { gap: spacing.s3 },
  beside: { flex: 1 },
  under: { alignSelf: 'stretch' },
  entry: { flexDirection: 'row', gap: spacing.s2 },
  swatch: { width: 10, height: 10, marginTop: 5, borderRadius: 2 },
  value: { fontVariant: ['tabular-nums'] },
}));
