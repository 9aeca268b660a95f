import type { ReactNode } from 'react';

import { darkTheme, ThemeProvider, useTheme } from '@/ui/theme/useTheme';

/** Gives what floats over the page a dark surface in both themes, and its content the colours for it. */
export function DarkSurface({ children }: { children: (background: string) => ReactNode }) {
  const { isDark, colors } = useTheme();
  // On a dark page it has to be lighter than the cards.
  const background = isDark ? colors.materialContainerHigh : colors.header;
  return <ThemeProvider theme={darkTheme}>{children(background)}</ThemeProvider>;
}
