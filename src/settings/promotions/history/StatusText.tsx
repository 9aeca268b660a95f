import { View } from 'react-native';

import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

interface StatusTextProps {
  color?: string;
  children: string;
}

/** A state in its colour. On white paper these colours are too pale for letters, so a dot wears them. */
export function StatusText({ color, children }: StatusTextProps) {
  const styles = useStyles();
  const { isDark } = useTheme();
  if (children === '') return null;
  return (
    <View style={styles.row}>
      {!isDark && color && <View style={[styles.dot, { backgroundColor: color }]} />}
      <ZUITextView
        variant="Caption1-Semi"
        color="B01"
        style={isDark && color ? { color } : undefined}
      >
        {children}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  dot: { width: 8, height: 8, borderRadius: 4 },
}));
