import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

/** A label, with its figure at the right edge. */
export function FigureRow({ label, children }: { label: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View accessible style={styles.row}>
      <ZUITextView variant="Caption1-Reg" color="B03" style={styles.label}>
        {label}
      </ZUITextView>
      {children}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  label: { flex: 1 },
}));
