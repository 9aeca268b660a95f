import type { EmploymentPageProps } from '@/onboarding/declarations/employment/definition';
import { getColor } from '@/ui/theme/appTheme';
import { darkTheme, useTheme } from '@/ui/theme/useTheme';

const PALETTES = {
  light: { caption: getColor('N.15'), link: getColor('B.3'), popupText: getColor('N.14') },
  dark: { caption: getColor('BT.2'), link: getColor('BT.4'), popupText: getColor('BT.2') },
};

/** The colours of the older employment pages. Unless told otherwise, the page's own background shows. */
export function usePalette({ theme, bgColor }: EmploymentPageProps) {
  const isNavy = theme === 'dark';
  const { isDark, colors } = useTheme(isNavy ? darkTheme : undefined);
  return {
    ...PALETTES[isDark ? 'dark' : 'light'],
    help: colors.B03,
    background: bgColor ?? (isNavy ? getColor('B.8') : undefined),
  };
}
