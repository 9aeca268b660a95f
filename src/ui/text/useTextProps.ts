import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  type TextProps,
  type TextStyle,
} from 'react-native';

import { noteAct } from '@/app/navigation/customerStep';
import { useHeading } from '@/app/navigation/followPages';
import { fitText } from '@/platform/fitText';
import { growText } from '@/platform/textSize';
import { pressByKey } from '@/ui/press/keys';
import { type ColorName, scalingOf, typescale, type TypescaleKey } from '@/ui/theme/tokens';
import { type PartialTheme, type Theme, useTheme } from '@/ui/theme/useTheme';

export interface KitTextProps<Style = StyleProp<TextStyle>> extends Omit<TextProps, 'style'> {
  variant?: TypescaleKey;
  /** A colour of the theme by its role. */
  color?: ColorName;
  upperCase?: boolean;
  bold?: boolean;
  theme?: PartialTheme;
  style?: Style;
}

const looks = new WeakMap<Theme, Map<string, TextStyle>>();

/** Made once: a browser then gives each text a few classes, where it would work out and set every property anew. */
function lookOf(theme: Theme, variant: TypescaleKey, color: ColorName, most: number): TextStyle {
  const known = looks.get(theme) ?? new Map<string, TextStyle>();
  const key = `${variant} ${color} ${most}`;
  const look =
    known.get(key) ??
    StyleSheet.create({
      text: { ...growText(theme.typescale[variant], most), color: theme.colors[color] },
    }).text;
  looks.set(theme, known.set(key, look));
  return look;
}

const han = /[\u3400-\u9fff]/;

/** What all text views of the kit share: the variant's style, the colour and the largest size. */
export function useTextProps<Style>(
  {
    variant,
    color,
    upperCase,
    bold,
    theme,
    maxFontSizeMultiplier,
    style,
    ...rest
  }: KitTextProps<Style>,
  defaults: { variant: TypescaleKey; color: ColorName },
) {
  const name = variant ?? defaults.variant;
  const most = maxFontSizeMultiplier ?? scalingOf(typescale[name].fontSize);
  let base = lookOf(useTheme(theme), name, color ?? defaults.color, most);
  if (upperCase) base = { ...base, textTransform: 'uppercase' };
  if (bold) base = { ...base, fontFamily: base.fontFamily?.replace(/-\w+$/, '-Bold') };
  // Chinese characters are never set apart.
  if (typeof rest.children === 'string' && han.test(rest.children))
    base = { ...base, letterSpacing: 0 };

  // Colour alone wouldn't tell everybody that words within a sentence can be pressed.
  if ((rest.role ?? (rest.onPress && 'link')) === 'link')
    base = { ...base, textDecorationLine: 'underline' };

  return {
    ...(rest.adjustsFontSizeToFit && { ref: fitText }),
    ...useHeading(rest.role),
    ...(rest.onPress && { role: 'link' as const, ...pressByKey('Enter') }),
    ...rest,
    ...(rest.onPress && {
      onPress(event: GestureResponderEvent) {
        noteAct();
        rest.onPress?.(event);
      },
    }),
    maxFontSizeMultiplier: most,
    style: [base, growText(style, most)],
  };
}
