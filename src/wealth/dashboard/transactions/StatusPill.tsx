/*
 * Draws a short status text on a rounded, coloured background. Both colours have defaults, and a
 * caller that changes one should look at the other, since each is replaced separately.
 */
import { View } from 'react-native';

import { ZUITextView } from '@/ui/text/ZUITextView';
import type { ColorName } from '@/ui/theme/tokens';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

interface StatusPillProps {
  children: string;
  /** A colour's value, where the text takes a role. Of something that waits, unless told. */
  background?: string;
  color?: ColorName;
  testID?: string;
}

/**
 * The default for background is filled in below and not here, because it comes from the theme,
 * which is known only once the hook has run.
 */
export function StatusPill({ children, background, color = 'G04', testID }: StatusPillProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  return (
    <View style={[styles.pill, { backgroundColor: background ?? colors.G03 }]}>
      <ZUITextView variant="Caption1-Semi" color={color} testID={testID}>
        {children}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ radius, spacing }) => ({
  pill: { paddingHorizontal: spacing.s2, paddingVertical: 2, borderRadius: radius.m },
}));
