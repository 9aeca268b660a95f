import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';

import { makeStyles } from '@/ui/theme/useTheme';

import { OTPTimer } from './OTPTimer';

interface ResendRowProps extends ComponentProps<typeof OTPTimer> {
  /** The ways to get another code. */
  children: ReactNode;
  testID?: string;
}

/** Under a code's digits: the ways to another code, and how long they are closed. */
export function ResendRow({ children, testID, ...timer }: ResendRowProps) {
  const styles = useStyles();
  return (
    <View testID={testID} style={styles.row}>
      <View style={styles.modes}>{children}</View>
      <OTPTimer {...timer} />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  /** Where both don't fit, the countdown takes the next line before the ways are parted. */
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.s3,
    marginVertical: spacing.s6,
  },
  modes: {
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: spacing.s3,
  },
}));
