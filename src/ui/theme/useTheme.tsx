import { createContext, type ReactNode, useContext, useMemo } from 'react';
import {
  type ImageStyle,
  StyleSheet,
  type TextStyle,
  useColorScheme,
  type ViewStyle,
} from 'react-native';

import { useFontScale } from '@/platform/textSize';

import {
  charts,
  darkColors,
  fonts,
  lightColors,
  neutrals,
  products,
  radius,
  shadows,
  spacing,
  surfaces,
  textScaling,
  typescale,
} from './tokens';

const colorsFor = (mode: 'light' | 'dark') => ({
  ...(mode === 'dark' ? darkColors : lightColors),
  N: neutrals[mode],
  /** Fill of headers that are navy in both themes. */
  header: surfaces.header[mode],
});

/** The edge and the ground of the first generation's cards. */
const cardIn = ({ B05, W02 }: ReturnType<typeof colorsFor>) =>
  ({ borderWidth: 1, borderColor: B05, borderRadius: radius.m, backgroundColor: W02 }) as const;

const themeFor = (mode: 'light' | 'dark') => ({
  isDark: mode === 'dark',
  colors: colorsFor(mode),
  card: cardIn(colorsFor(mode)),
  products: products[mode],
  charts: charts[mode],
  shadows: shadows[mode],
  spacing,
  radius,
  fonts,
  typescale,
});

type Look = ReturnType<typeof themeFor>;

type Merged = 'colors' | 'spacing' | 'radius';
export type PartialTheme = Partial<Omit<Look, Merged>> & {
  [Key in Merged]?: Partial<Look[Key]>;
};

export const lightTheme = themeFor('light');
export const darkTheme = themeFor('dark');

const withText = (look: Look, fontScale: number) => ({
  ...look,
  /** How much larger than usual text is, as the customer has set it: twice at most. */
  fontScale,
  /** A length that grows with the text in it. */
  growLength: (length: number) => length * fontScale,
});

export type Theme = ReturnType<typeof withText>;

const ThemeContext = createContext(withText(lightTheme, 1));

/** Merged themes are kept, so that the styles made for them are made once. */
const overlays = new WeakMap<Theme, WeakMap<PartialTheme, Theme>>();

function merge(base: Theme, part: PartialTheme): Theme {
  const colors = { ...base.colors, ...part.colors };
  return {
    ...base,
    card: cardIn(colors),
    ...part,
    colors,
    spacing: { ...base.spacing, ...part.spacing },
    radius: { ...base.radius, ...part.radius },
  };
}

function overlay(base: Theme, part: PartialTheme): Theme {
  const known = overlays.get(base) ?? new WeakMap<PartialTheme, Theme>();
  const theme = known.get(part) ?? merge(base, part);
  overlays.set(base, known.set(part, theme));
  return theme;
}

/** The theme in force, with the caller's own part laid over it. */
export function useTheme(part?: PartialTheme): Theme {
  const theme = useContext(ThemeContext);
  return part ? overlay(theme, part) : theme;
}

/** For the root of the app: the theme and the text size that the system is set to. */
export function SystemTheme({ children }: { children: ReactNode }) {
  const look = useColorScheme() === 'dark' ? darkTheme : lightTheme;
  const fontScale = Math.min(useFontScale(), textScaling.body);
  const theme = useMemo(() => withText(look, fontScale), [look, fontScale]);
  return <ThemeContext.Provider value={theme}>{children}</ThemeContext.Provider>;
}

interface ThemeProviderProps {
  /** Laid over the theme in force; `darkTheme` for what stands on a dark surface. */
  theme: PartialTheme;
  children: ReactNode;
}

export const ThemeProvider = ({ theme, children }: ThemeProviderProps) => (
  <ThemeContext.Provider value={useTheme(theme)}>{children}</ThemeContext.Provider>
);

type Styles<T> = { [Name in keyof T]: ViewStyle | TextStyle | ImageStyle };

/**
 * Makes a style hook: `const useStyles = makeStyles((theme) => ({ page: { … } }))`. The table is
 * built once a theme, and anew when the customer changes the text size. `useStyles({ theme })` lays a
 * partial theme over the one in force.
 */
export function makeStyles<T extends Styles<T>>(
  build: (theme: Theme) => T & Styles<Record<string, unknown>>,
) {
  const tables = new WeakMap<Theme, T>();
  return function useStyles(options?: { theme?: PartialTheme }): T {
    const theme = useTheme(options?.theme);
    const table = tables.get(theme) ?? StyleSheet.create<T>(build(theme));
    tables.set(theme, table);
    return table;
  };
}

/** 0 flat, 1 card, 2 segment slider, 3 tab bar, 4 sheet, 5 dialog. */
export type ShadowLevel = 0 | 1 | 2 | 3 | 4 | 5;

export const shadowStyle = (level: ShadowLevel, theme = lightTheme): ViewStyle => ({
  boxShadow: theme.shadows[level],
});
