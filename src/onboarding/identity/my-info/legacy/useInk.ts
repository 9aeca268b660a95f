import { darkTheme, useTheme } from '@/ui/theme/useTheme';

/** The colours of a value and of its label: for a dark ground, or for the page as it is. */
export function useInk(isDark = false) {
  const { colors } = useTheme(isDark ? darkTheme : undefined);
  return { main: colors.B01, quiet: colors.B03 };
}
