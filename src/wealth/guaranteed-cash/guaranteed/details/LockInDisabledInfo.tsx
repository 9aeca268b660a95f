import { View } from 'react-native';

import { Information } from '@/forms-charts/icons/Information';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

/** Why the rate can't be locked in. The server's first line is the title. */
export function LockInDisabledInfo({ message, testID }: { message?: string; testID?: string }) {
  const styles = useStyles();
  const [title, ...caption] = (message ?? '').split('\n');
  return (
    <View style={styles.box} testID={testID}>
      <ZUIIcon source={Information} size={16} color="B03" />
      <View style={styles.texts}>
        <ZUITextView variant="Label3-Wide">{title}</ZUITextView>
        <ZUITextView variant="Caption1-Reg" color="B01">
          {caption.join('\n')}
        </ZUITextView>
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  box: {
    flexDirection: 'row',
    gap: spacing.s3,
    padding: spacing.s3,
    borderRadius: radius.m,
    backgroundColor: colors.B06,
  },
  texts: { flex: 1, gap: spacing.s1 },
}));
