import { View } from 'react-native';

import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface FigureCardProps {
  /** An empty value is shown as a dash. */
  rows: readonly (readonly [label: string, value: string])[];
  testIDs: Record<'card' | 'row' | 'label' | 'value', string>;
}

export function FigureCard({ rows, testIDs }: FigureCardProps) {
  const styles = useStyles();
  return (
    <View testID={testIDs.card} style={styles.card}>
      {rows.map(([label, value], index) => (
        <View
          key={label}
          accessible
          testID={testIDs.row}
          style={[styles.row, index > 0 && styles.divided]}
        >
          <ZUITextView variant="Body2-Reg" color="B02" testID={testIDs.label} style={styles.label}>
            {label}
          </ZUITextView>
          <ZUITextView variant="Sub3-Semi" testID={testIDs.value} style={styles.value}>
            {value || '-'}
          </ZUITextView>
        </View>
      ))}
    </View>
  );
}

const useStyles = makeStyles(({ card, colors, fonts, spacing }) => ({
  card: {
    ...card,
    paddingHorizontal: spacing.s4,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2, minHeight: 44 },
  divided: { borderTopWidth: 1, borderTopColor: colors.B06 },
  label: { flex: 1 },
  value: fonts.figures,
}));
