import { View } from 'react-native';

import { LOADER_TAG } from '@/constants/names';
import { useAppSelector } from '@/store/hooks';
import { selectInlineLoaders } from '@/store/ui/selectors';
import { ZUIButton, type ZUIButtonProps } from '@/ui/press/ZUIButton';
import { makeStyles } from '@/ui/theme/useTheme';

interface ButtonPairProps {
  left: ZUIButtonProps;
  right: ZUIButtonProps;
  testID?: string;
}

/** Two buttons of one width at the foot of the page. The right one waits while the account's status is sent. */
export function ButtonPair({ left, right, testID }: ButtonPairProps) {
  const styles = useStyles();
  const isSending = useAppSelector(
    (state) => selectInlineLoaders(state)[LOADER_TAG.CLOSE_ACCOUNT] ?? false,
  );
  const common = {
    uppercase: true,
    size: 'medium',
    containerStyle: styles.button,
    contentStyle: styles.label,
  } as const;
  return (
    <View testID={testID} style={styles.row}>
      <ZUIButton {...common} variant="outlined" {...left} />
      <ZUIButton {...common} showLoader={isSending} {...right} />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', gap: spacing.s3, marginTop: 'auto', paddingTop: spacing.s6 },
  button: { flex: 1, minWidth: 0 },
  label: { marginHorizontal: spacing.s2 },
}));
