import { View } from 'react-native';

import { ZUITextView } from './ZUITextView';
import type { TypescaleKey } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

export function BulletList({
  lines,
  variant,
}: {
  lines: readonly string[];
  variant: TypescaleKey;
}) {
  const styles = useStyles();
  return (
    <View role="list" style={styles.list}>
      {lines.map((line) => (
        <View key={line} role="listitem" style={styles.row}>
          <ZUITextView aria-hidden variant={variant} color="B03">
            •
          </ZUITextView>
          <ZUITextView variant={variant} color="B03" style={styles.text}>
            {line}
          </ZUITextView>
        </View>
      ))}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  list: { gap: spacing.s2 },
  row: { flexDirection: 'row', gap: spacing.s2 },
  text: { flex: 1 },
}));
