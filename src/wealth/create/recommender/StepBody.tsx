/*
 * Lays out a page as a scrolling column of children with an optional footer under it, and hands
 * the chosen look on to whatever is drawn inside.
 */
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';

import { ThemeScope } from '@/ui/theme/ThemeScope';
import { darkTheme, makeStyles } from '@/ui/theme/useTheme';

import type { Look } from './look';

interface StepBodyProps {
  theme?: Look;
  /** Stays at the bottom while the rest scrolls. */
  footer?: ReactNode;
  testID?: string;
  children: ReactNode;
}

/** What stands below the header, whoever draws that. */
export function StepBody({ theme, footer, testID, children }: StepBodyProps) {
  const isDark = theme === 'dark';
  // This component stands outside the ThemeScope that it renders, so it passes the dark theme to
  // its own styles directly.
  const styles = useStyles({ theme: isDark ? darkTheme : undefined });
  return (
    <ThemeScope isDark={isDark}>
      <View testID={testID} style={styles.page}>
        <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
        {footer}
      </View>
    </ThemeScope>
  );
}

/**
 * With flexGrow, short content still fills the height, and longer content scrolls.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.G01 },
  content: { flexGrow: 1, gap: spacing.s4, padding: spacing.s4, paddingBottom: spacing.s6 },
}));
