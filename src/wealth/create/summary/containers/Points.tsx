import { View } from 'react-native';

import { type IconSource, ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { makeStyles } from '@/ui/theme/useTheme';
import { SummaryText } from '@/wealth/create/summary/SummaryText';

/** Short lines, each behind the same mark. */
export function Points({ icon, texts }: { icon: IconSource; texts: readonly string[] }) {
  const styles = useStyles();
  return texts.map((text) => (
    <View key={text} style={styles.row}>
      <View style={styles.mark}>
        <ZUIIcon source={icon} size={14} color="B03" />
      </View>
      <SummaryText style={styles.text}>{text}</SummaryText>
    </View>
  ));
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', gap: spacing.s3 },
  mark: { height: spacing.s5, justifyContent: 'center' },
  text: { flex: 1 },
}));
