import type { ReactNode } from 'react';
import { View } from 'react-native';

import { formatNumberWithCommas } from '@/localisation/amounts';
import { ZUITextView } from '@/ui/text/ZUITextView';
import type { ColorName } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

export const GRAPH_HEIGHT = 180;
export const GRAPH_MARGIN = 8;

interface ValueAxisProps {
  /** Evenly spaced, from the bottom of the graph's range to its top. */
  ticks: readonly number[];
  /** Of the graph's canvas. */
  height?: number;
  color?: ColorName;
  /** A graph with the margin as its vertical padding. */
  children: ReactNode;
}

/** Writes a graph's values at its side, where no line crosses them. */
export function ValueAxis({
  ticks,
  height = GRAPH_HEIGHT,
  color = 'B03',
  children,
}: ValueAxisProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <View style={styles.plot}>{children}</View>
      <View aria-hidden style={[styles.axis, { height }]}>
        {ticks.toReversed().map((tick) => (
          <View key={tick} style={styles.tick}>
            <ZUITextView variant="Caption2-Reg" color={color} style={styles.value}>
              {formatNumberWithCommas(tick)}
            </ZUITextView>
          </View>
        ))}
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ fonts }) => ({
  row: { flexDirection: 'row', gap: GRAPH_MARGIN },
  plot: { flex: 1 },
  axis: { justifyContent: 'space-between', paddingVertical: GRAPH_MARGIN },
  /** Takes no height, so that a text of any size has its middle at its line. */
  tick: { height: 0, justifyContent: 'center' },
  value: { ...fonts.figures, textAlign: 'right' },
}));
