import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ZUISurface } from '@/ui/surfaces/ZUISurface';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

/** The raised row of buttons along the bottom of a page. It keeps clear of the phone's lower edge. */
export function ActionBar({ testID, children }: { testID?: string; children: ReactNode }) {
  const styles = useStyles();
  const { spacing } = useTheme();
  const { bottom } = useSafeAreaInsets();
  return (
    <ZUISurface
      elevation={4}
      testID={testID}
      style={[styles.bar, { paddingBottom: spacing.s4 + bottom }]}
    >
      {children}
    </ZUISurface>
  );
}

const useStyles = makeStyles(({ radius, spacing }) => ({
  bar: {
    flexDirection: 'row',
    gap: spacing.s2,
    padding: spacing.s4,
    borderRadius: radius.m,
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
  },
}));
