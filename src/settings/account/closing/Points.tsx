import { View } from 'react-native';

import { ArrowRight } from '@/forms-charts/icons/ArrowRight';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

/** One row for each of the texts. */
export function Points({ texts, testID }: { texts: readonly string[]; testID?: string }) {
  const styles = useStyles();
  return texts.map((text) => (
    <View key={text} testID={testID} style={styles.row}>
      <View style={styles.bullet}>
        <ZUIIcon source={ArrowRight} size={16} color="B03" />
      </View>
      <ZUITextView style={styles.text}>{text}</ZUITextView>
    </View>
  ));
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', gap: spacing.s3 },
  bullet: { paddingTop: 3 },
  text: { flex: 1 },
}));
