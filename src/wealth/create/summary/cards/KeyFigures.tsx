/*
 * Sets values over their captions, each marked by a line on its left. The figures share one
 * wrapping row, and four or more of them on a screen narrower than 375 break into pairs.
 */
import { View } from 'react-native';

import { useFrame } from '@/ui/theme/device';
import { makeStyles } from '@/ui/theme/useTheme';
import { SummaryText } from '@/wealth/create/summary/SummaryText';

export interface KeyFigure {
  /**
   * Serves as the React key too, so titles must differ within one row.
   */
  title: string;
  value: string | number;
}

/** Figures in a row, each behind a bar. */
export function KeyFigures({ figures }: { figures: readonly KeyFigure[] }) {
  const styles = useStyles();
  // Four don't fit side by side on a small phone.
  const isInPairs = useFrame().width < 375 && figures.length > 3;
  return (
    <View style={styles.row}>
      {figures.map(({ title, value }) => (
        <View key={title} accessible style={[styles.figure, isInPairs && styles.half]}>
          <SummaryText variant="headline4">{value}</SummaryText>
          <SummaryText variant="caption1" color="B03">
            {title}
          </SummaryText>
        </View>
      ))}
    </View>
  );
}

/**
 * `half` puts two on a line: two bases of 45% leave 10% for the gap, while a third would need
 * 135%. `flexGrow` then stretches each pair to the full width.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s2, marginVertical: spacing.s2 },
  figure: { flexGrow: 1, paddingLeft: spacing.s2, borderLeftWidth: 2, borderLeftColor: colors.B05 },
  half: { flexBasis: '45%' },
}));
