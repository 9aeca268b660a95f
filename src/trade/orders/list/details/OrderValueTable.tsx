import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

export interface AmountRow {
  /** The label. */
  key: string;
  value: string;
  isTotal?: boolean;
  toolTipComponent?: ReactNode;
}

/** An order's amounts, one a line. */
export function OrderValueTable({ details = [] }: { details?: readonly AmountRow[] }) {
  const styles = useStyles();
  if (details.length === 0) return null;
  return (
    <View style={styles.panel}>
      {details.map(({ key, value, isTotal, toolTipComponent }, position) => (
        <View key={key} style={[styles.row, position > 0 && styles.divided]}>
          <ZUITextView variant="Body2-Reg" color="B01">
            {key}
          </ZUITextView>
          {toolTipComponent}
          <ZUITextView variant="Sub3-Semi" color={isTotal ? 'B07' : 'B01'} style={styles.value}>
            {value}
          </ZUITextView>
        </View>
      ))}
    </View>
  );
}

const useStyles = makeStyles(({ card, colors, fonts, spacing }) => ({
  panel: {
    ...card,
    paddingHorizontal: spacing.s4,
  },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: spacing.s3 },
  divided: { borderTopWidth: 0.5, borderTopColor: colors.B05 },
  value: { flexGrow: 1, textAlign: 'right', ...fonts.figures },
}));
