import { View } from 'react-native';

import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { transferFieldTestIDs as testIds } from './testIds';

interface TransferFieldProps {
  label: string;
  title: string;
  caption?: string;
  onPress?: () => void;
  testID?: string;
}

/** One end of a transfer that isn't typed. */
export function TransferField({
  label,
  title,
  caption,
  onPress,
  testID = testIds.FROM_PORTFOLIO_NAME,
}: TransferFieldProps) {
  const styles = useStyles();
  return (
    <View style={styles.field}>
      <ZUITextView variant="Label6-WideReg" color="B04">
        {label}
      </ZUITextView>
      <AnimatedRipple role="button" aria-label={undefined} style={styles.box} onPress={onPress}>
        <ZUITextView variant="Sub3-Semi" testID={testID}>
          {title}
        </ZUITextView>
        {Boolean(caption) && (
          <ZUITextView variant="Caption1-Reg" color="B03">
            {caption}
          </ZUITextView>
        )}
      </AnimatedRipple>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  field: { gap: spacing.s1 },
  box: {
    justifyContent: 'center',
    minHeight: 64,
    paddingHorizontal: spacing.s4,
    paddingVertical: spacing.s3,
    borderRadius: 4,
    backgroundColor: colors.B06,
  },
}));
