import { getColor } from '@/ui/theme/appTheme';
import { legacyColors } from '@/ui/theme/legacyColors';
import { darkTheme as kitDark, lightTheme as kitLight, useTheme } from '@/ui/theme/useTheme';

/** Looks of the older inputs: the brokerage's, and those for light and for navy surfaces. */
export type InputThemeKey = 'at' | 'light' | 'dark';

const lightTheme = {
  ...kitLight,
  colors: {
    ...kitLight.colors,
    primaryPrimary: legacyColors.MADISON,
    B01: legacyColors.MADISON,
    R02: legacyColors.ERROR_MESSAGE_COLOR,
    neutralOutline: legacyColors.FADED_BLUE,
  },
};

const darkTheme = {
  ...kitDark,
  colors: {
    ...kitDark.colors,
    primaryPrimary: legacyColors.SPINDLE,
    B01: legacyColors.SPINDLE,
    /** The placeholder. */
    B04: legacyColors.SPINDLE,
    W02: legacyColors.BG_PRIMARY,
    neutralOutline: getColor('B.3'),
  },
};

export const inputThemes = { at: lightTheme, light: lightTheme, dark: darkTheme };

/** The look to take. At night every surface is dark. */
export function useInputTheme(theme: InputThemeKey = 'light', isThemeDark = false): InputThemeKey {
  const { isDark } = useTheme();
  return isThemeDark || isDark ? 'dark' : theme;
}
