import type { ReactNode } from 'react';
import { View } from 'react-native';

import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface NoticeProps {
  text: string;
  /** The next transfer can't be made as things are. */
  isWarning: boolean;
  /** What to do about it */
  children?: ReactNode;
}

export function Notice({ text, isWarning, children }: NoticeProps) {
  const styles = useStyles();
  return (
    <View style={[styles.banner, isWarning && styles.warning]}>
      <TextView variant="Body-Regular-Sm" style={styles.text}>
        {text}
      </TextView>
      {children}
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    padding: spacing.s3,
    borderRadius: radius.m,
    backgroundColor: colors.primaryContainerLow,
  },
  warning: { backgroundColor: colors.secondaryContainer },
  text: { flex: 1 },
}));
