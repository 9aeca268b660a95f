import type { ReactNode } from 'react';

import { darkTheme, type PartialTheme, ThemeProvider } from './useTheme';

const INHERITED: PartialTheme = {};

/** Gives its children the dark colours when asked, and otherwise leaves them the theme in force. */
export function ThemeScope({ isDark, children }: { isDark?: boolean; children: ReactNode }) {
  return <ThemeProvider theme={isDark ? darkTheme : INHERITED}>{children}</ThemeProvider>;
}
