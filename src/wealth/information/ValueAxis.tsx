import type { ReactNode } from 'react';
import { View } from 'react-native';

import { getCommaSeparatedNumber } from '@/localisation/amounts';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

export const GRAPH_HEIGHT = 180;
export const GRAPH_MARGIN = 8;

interface ValueAxisProps {
  /** Evenly spaced, from the bottom of the graph's range to its top. */
  ticks: readonly number[];
  /** A graph with the margin as its vertical padding. */
  children: ReactNode;
}

/** Writes a graph's values at its side, where no line crosses them. */
export function ValueAxis({ ticks, children }: ValueAxisProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <View style={styles.plot}>{children}</View>
      <View aria-hidden style={styles.axis}>
        {ticks.toReversed().map((tick) => (
          <ZUITextView key={tick} variant="Caption2-Reg" color="B03" style={styles.tick}>
            {getCommaSeparatedNumber(tick)}
          </ZUITextView>
        ))}
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ fonts }) => ({
  row: { flexDirection: 'row', gap: GRAPH_MARGIN },
  plot: { flex: 1 },
  axis: { height: GRAPH_HEIGHT, justifyContent: 'space-between' },
  tick: { ...fonts.figures, lineHeight: 2 * GRAPH_MARGIN, textAlign: 'right' },
}));
