/*
 * Finds the colours and ripple of the older screens' buttons in one table, by type, surface, fill
 * and disabled state in that order. The looks are built once, when the module loads, from the
 * fixed light and dark palettes, so they don't follow the theme around the button: the caller
 * names the surface. Sizes and layout styles stand beside them as plain objects.
 */
import type { ViewStyle } from 'react-native';

import { getColor } from '@/ui/theme/appTheme';
import { darkColors, lightColors } from '@/ui/theme/tokens';

import type { AnimatedRippleProps } from './AnimatedRipple';

interface Look {
  textColor: string;
  backgroundColor: string;
  borderColor: string;
  /**
   * Left out, it counts as 1.
   */
  opacity?: number;
  rippleVariant: AnimatedRippleProps['variant'];
}
type Looks = Record<'default' | 'disabled', Look>;

const { B07, W01, neutralContainerHigh, neutralNeutral } = lightColors;
/**
 * Shared by both surfaces, so a filled button keeps the light palette on dark too. The border
 * repeats the fill and so can't be seen, but it takes the same room as that of an outlined button.
 */
const solid: Looks = {
  default: { textColor: W01, backgroundColor: B07, borderColor: B07, rippleVariant: 'light' },
  disabled: {
    textColor: neutralNeutral,
    backgroundColor: neutralContainerHigh,
    borderColor: neutralContainerHigh,
    rippleVariant: 'light',
  },
};
/**
 * Without `border` the outline is transparent rather than absent. With it, the disabled state only
 * asks whether there is one and takes a neutral colour in its place.
 */
const bare = (colors: typeof lightColors, border?: string): Looks => ({
  default: {
    textColor: colors.B07,
    backgroundColor: 'transparent',
    borderColor: border ?? 'transparent',
    rippleVariant: 'blue',
  },
  disabled: {
    textColor: colors.neutralOutline,
    backgroundColor: 'transparent',
    borderColor: border ? colors.neutralOutlineVariant : 'transparent',
    rippleVariant: 'blue',
  },
});
const family = {
  dark: { solid, outlined: bare(darkColors, darkColors.primaryOutlineVariant) },
  light: { solid, outlined: bare(lightColors, lightColors.primaryOutlineVariant) },
};
const onDark = bare(darkColors);
const onLight = bare(lightColors);

/**
 * For 'at-transparent' both fills lead to the same look, so `fillType` makes no difference there.
 */
const looks = {
  primary: family,
  'at-primary': family,
  'at-transparent': {
    dark: { solid: onDark, outlined: onDark },
    light: { solid: onLight, outlined: onLight },
  },
};

export interface LegacyLookProps {
  type?: keyof typeof looks;
  /** What it stands on. */
  theme?: 'dark' | 'light';
  fillType?: 'solid' | 'outlined';
  disabled?: boolean;
  /** In place of the look's colour for label and icon: a reference such as "N.1", or a colour. */
  propTextColor?: string;
}

/** Colours of the older screens' buttons. */
export function getLegacyLook({
  type = 'primary',
  theme = 'dark',
  fillType = 'solid',
  disabled = false,
  propTextColor,
}: LegacyLookProps) {
  // For example, 'at-transparent' on 'light' while disabled leads to `onLight.disabled`:
  // `neutralOutline` on a transparent ground. `propTextColor` wins over the look in the disabled
  // state as well.
  const look = looks[type][theme][fillType][disabled ? 'disabled' : 'default'];
  return {
    color: getColor(propTextColor ?? look.textColor),
    backgroundColor: getColor(look.backgroundColor),
    borderColor: getColor(look.borderColor),
    opacity: look.opacity || 1,
    rippleVariant: look.rippleVariant,
  };
}

export const legacySizes = {
  smallest: { minHeight: 28, paddingHorizontal: 8 },
  small: { minHeight: 36, paddingHorizontal: 12 },
  medium: { minHeight: 48, paddingHorizontal: 24 },
} satisfies Record<string, ViewStyle>;

export const legacyButtonStyles = {
  container: { justifyContent: 'center', borderWidth: 1, borderRadius: 4 },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  label: { flexShrink: 1 },
  fullWidth: { width: '100%' },
  centered: { alignSelf: 'center' },
  withIcon: { gap: 8 },
} satisfies Record<string, ViewStyle>;
