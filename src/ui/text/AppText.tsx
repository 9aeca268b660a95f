/*
 * Builds a text element from a named variant, with font, weight, colour and decoration laid over
 * it. The variant table is the source for the types, the exported lists and the limit on text
 * scaling. `AppText` stacks the styles, passes them with that limit through `growText`, and draws
 * either an animated text or the given component.
 */
import type { ComponentProps, ComponentType } from 'react';
import { type StyleProp, Text, type TextProps, type TextStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { useHeading } from '@/app/navigation/followPages';
import { growText } from '@/platform/textSize';
import { fontMapping, getColor, theme } from '@/ui/theme/appTheme';
import { face, scalingOf } from '@/ui/theme/tokens';

const { regular, medium, semiBold } = theme.fonts.primary;

/**
 * The keys make up the `Variant` type, so a new entry is accepted and listed at once. `AppText`
 * reads `fontSize` from an entry, and `faceFor` looks up its `fontFamily` in `fontMapping`.
 */
const variants = {
  headline1: face(semiBold)(28, 36, -0.4),
  headline2: face(semiBold)(24, 32, -0.3),
  headline3: face(semiBold)(20, 28, -0.2),
  headline4: face(semiBold)(18, 24, -0.1),
  headline5: face(semiBold)(16, 24),
  headline6: face(semiBold)(14, 20),
  subtitle1: face(medium)(18, 26, -0.1),
  subtitle2: face(semiBold)(16, 24, -0.1),
  subtitle3: face(semiBold)(14, 20),
  subtitle4: face(medium)(14, 20),
  body1: face(regular)(16, 24, -0.1),
  body2: face(regular)(14, 20),
  caption1: face(regular)(12, 16),
  'caption1-medium': face(medium)(12, 16),
  caption2: face(regular)(11, 16, 0.1),
  caption3: face(regular)(10, 14, 0.2),
  button1: face(semiBold)(14, 20, 0.2),
  button2: face(semiBold)(12, 16, 0.2),
  button3: face(semiBold)(11, 16, 0.2),
  'button-unnamed-2': face(medium)(14, 20),
  'button-unnamed-3': face(medium)(12, 16),
  overline: face(semiBold)(10, 16, 1),
} satisfies Record<string, TextStyle>;

/** Single entries also style chart labels and text fields. */
export const textStyles = {
  default: face(regular)(14, 20),
  centered: { textAlign: 'center' },
  underlined: { textDecorationLine: 'underline' },
  ...variants,
} satisfies Record<string, TextStyle>;

type Variant = keyof typeof variants;
type Family = keyof typeof theme.fonts;
type Weight = keyof typeof theme.fonts.primary;

/**
 * `Object.keys` returns plain strings, hence the casts.
 */
export const APP_TEXT_VARIANTS = Object.keys(variants) as Variant[];
export const APP_TEXT_FONTS = Object.keys(theme.fonts) as Family[];
export const APP_TEXT_TYPES = Object.keys(theme.fonts.primary) as Weight[];

interface AppTextProps extends Omit<TextProps, 'style'> {
  variant?: Variant;
  /** A reference such as "N.15", or a colour. */
  color?: string;
  font?: Family;
  type?: Weight;
  centered?: boolean;
  underlined?: boolean;
  /** The style holds values that change on the UI thread. */
  animated?: boolean;
  maxFontSizeMultiplier?: number;
  /**
   * Ignored when `animated` is set.
   */
  component?: ComponentType<TextProps>;
  style?: StyleProp<TextStyle> | ComponentProps<typeof Animated.Text>['style'];
}

/**
 * An explicit weight wins in any family. Without one, the primary font returns undefined and the
 * variant keeps its own face. Another font takes the weight that matches the variant's face, or
 * regular when there is no variant or no match.
 */
function faceFor(font: Family, type?: Weight, variant?: Variant): string | undefined {
  if (type) return theme.fonts[font][type];
  if (font === 'primary') return undefined;
  const own = variant && fontMapping[variants[variant].fontFamily];
  return theme.fonts[font][own ?? 'regular'];
}

/** Text of the older screens. */
export function AppText({
  variant,
  color,
  font = 'primary',
  type,
  centered = false,
  underlined = false,
  animated = false,
  component: Component = Text,
  maxFontSizeMultiplier,
  style,
  ...rest
}: AppTextProps) {
  const fontFamily = faceFor(font, type, variant);
  // Later entries win: the variant over the default, the colour and family over the variant, and
  // the caller's `style` over them all.
  const look = [
    textStyles.default,
    variant && textStyles[variant],
    centered && textStyles.centered,
    (underlined || rest.role === 'link') && textStyles.underlined,
    color !== undefined && { color: getColor(color) },
    fontFamily !== undefined && { fontFamily },
    style,
  ];
  // The size comes from the variant, so a `fontSize` in `style` does not change the scaling limit.
  const { fontSize } = textStyles[variant ?? 'default'];
  const most = maxFontSizeMultiplier ?? scalingOf(fontSize);
  // `rest` comes last, so what the caller passes outright beats what `useHeading` adds.
  const props = { maxFontSizeMultiplier: most, ...useHeading(rest.role), ...rest };
  const all = growText(look as StyleProp<TextStyle>, most);
  return animated ? <Animated.Text {...props} style={all} /> : <Component {...props} style={all} />;
}
