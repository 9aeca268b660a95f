import type { StyleProp, TextProps, TextStyle } from 'react-native';

import { pressByKey } from '@/ui/press/keys';
import { type ColorName, textScaling, type TypescaleKey } from '@/ui/theme/tokens';
import { type PartialTheme, useTheme } from '@/ui/theme/useTheme';

export interface KitTextProps<Style = StyleProp<TextStyle>> extends Omit<TextProps, 'style'> {
  variant?: TypescaleKey;
  /** A colour of the theme by its role. */
  color?: ColorName;
  upperCase?: boolean;
  bold?: boolean;
  theme?: PartialTheme;
  style?: Style;
}

const titles = /^(Headline|Title-|H1|Hline|PageTitle|Section|SecSection|S2)/;

function scalingOf(variant: TypescaleKey) {
  if (variant.startsWith('Price')) return textScaling.figure;
  return titles.test(variant) ? textScaling.title : textScaling.body;
}

const han = /[\u3400-\u9fff]/;

/** What all text views of the kit share: the variant's style, the colour and the largest size. */
export function useTextProps<Style>(
  { variant, color, upperCase, bold, theme, style, ...rest }: KitTextProps<Style>,
  defaults: { variant: TypescaleKey; color: ColorName },
) {
  const { colors, typescale } = useTheme(theme);
  const name = variant ?? defaults.variant;
  const base: TextStyle = { ...typescale[name], color: colors[color ?? defaults.color] };
  if (upperCase) base.textTransform = 'uppercase';
  if (bold) base.fontFamily = base.fontFamily?.replace(/-\w+$/, '-Bold');
  // Chinese characters are never set apart.
  if (typeof rest.children === 'string' && han.test(rest.children)) base.letterSpacing = 0;

  return {
    maxFontSizeMultiplier: scalingOf(name),
    ...(rest.onPress && { role: 'link' as const, ...pressByKey('Enter') }),
    ...rest,
    style: [base, style],
  };
}
