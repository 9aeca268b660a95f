/*
 * Draws a filled or outlined button with a label, an optional icon and a loading state. The props
 * first select a look, a set of colour names, which is then resolved against the theme for the
 * surface, border, label, icon, ripple and spinner. While loading, the content stays in the layout
 * but is invisible, and the spinner lies over it. Presses are blocked both when the button is
 * disabled and when it is loading.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { Spinner } from '@/ui/surfaces/Spinner';
import { type IconSource, ZUIIcon, type ZUIIconProps } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { type ColorName, textScaling, type TypescaleKey } from '@/ui/theme/tokens';
import { makeStyles, type PartialTheme, useTheme } from '@/ui/theme/useTheme';

import { AnimatedRipple, type AnimatedRippleProps } from './AnimatedRipple';

const testIDs = addPackage({
  BUTTON_CONTENT_CONTAINER: 'BUTTON_CONTENT_CONTAINER',
  LOADER: 'BUTTON_LOADER',
});

export interface ZUIButtonProps extends Omit<
  AnimatedRippleProps,
  'role' | 'aria-label' | 'variant' | 'style' | 'children'
> {
  /**
   * Listed again, though left out above, to make it optional: a button unless the caller says
   * otherwise.
   */
  role?: AnimatedRippleProps['role'];
  /** Only where the label alone doesn't say what happens. */
  'aria-label'?: string;
  /** The label, written as an action. */
  children?: ReactNode;
  size?: 'small' | 'medium' | 'large';
  variant?: 'contained' | 'outlined';
  /** "light" and "unselected" are the chosen and the other answers of a row. */
  type?: 'dark' | 'light' | 'unselected';
  /**
   * Wins over the variant that size and uppercase would give.
   */
  textVariant?: TypescaleKey;
  uppercase?: boolean;
  theme?: PartialTheme;
  icon?: IconSource;
  iconSize?: number;
  /**
   * Applied after the icon's size and colour, so these can replace both.
   */
  iconProps?: ZUIIconProps;
  iconContainerStyles?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** A spinner takes the label's place, and presses do nothing. */
  showLoader?: boolean;
  /**
   * A colour value, not a name from the theme; without it the spinner takes the label's colour.
   */
  loaderColor?: string;
}

/**
 * Names of theme colours. Without a background the button has no fill of its own.
 */
interface Look {
  background?: ColorName;
  border?: ColorName;
  text: ColorName;
}
/**
 * The first two are looked up by variant, the other two by type.
 */
const looks: Record<'contained' | 'outlined' | 'light' | 'unselected', Look> = {
  contained: { background: 'B07', border: 'B07', text: 'W01' },
  outlined: { border: 'primaryOutlineVariant', text: 'B07' },
  light: { background: 'primaryContainerLow', border: 'B07', text: 'B07' },
  unselected: { background: 'W02', border: 'B05', text: 'B01' },
};
/**
 * Has no entry for "light" or "unselected": a disabled button of those types falls back on its
 * variant, which is "contained" unless set.
 */
const disabledLooks: Record<'contained' | 'outlined', Look> = {
  contained: {
    background: 'neutralContainerHigh',
    border: 'neutralContainerHigh',
    text: 'neutralNeutral',
  },
  outlined: { border: 'neutralOutlineVariant', text: 'neutralOutline' },
};

/** The text button of the first generation. */
export function ZUIButton({
  role = 'button',
  'aria-label': label,
  children,
  size = 'large',
  variant = 'contained',
  type = 'dark',
  textVariant,
  uppercase = false,
  theme,
  icon,
  iconSize = 20,
  iconProps,
  iconContainerStyles,
  labelStyle,
  contentStyle,
  containerStyle,
  disabled = false,
  showLoader = false,
  loaderColor,
  rippleColor,
  ...rest
}: ZUIButtonProps) {
  const { colors } = useTheme(theme);
  // Gets the same partial theme as the colours above, so that spacing and colours come from one
  // theme.
  const styles = useStyles({ theme });
  // A loading button keeps its normal colours even if it is disabled too; only a button that is
  // disabled and idle turns pale.
  const isPale = disabled && !showLoader;
  // Any type but "dark" overrules the variant. So "light" with "outlined" gives the light look,
  // while "dark" with "outlined" gives the outlined one.
  const look = isPale ? disabledLooks[variant] : looks[type === 'dark' ? variant : type];
  const color = colors[look.text];
  // For medium and large only: a small button has Caption1-Semi, in capitals or not.
  const plainText = uppercase ? 'Label1-Wide' : 'Sub3-Semi';

  // The caller's other props are spread first, so they can't undo the blocking of presses.
  // contentStyle comes after the hidden style, so an opacity in it would show the label under the
  // spinner. labelStyle can recolour the label, but the icon and the ripple keep the look's
  // colour.
  return (
    <AnimatedRipple
      {...rest}
      role={role}
      aria-label={label}
      aria-busy={showLoader}
      disabled={disabled || showLoader}
      rippleColor={rippleColor ?? color}
      style={[
        styles.container,
        styles[size],
        {
          backgroundColor: look.background && colors[look.background],
          borderColor: look.border && colors[look.border],
        },
        containerStyle,
      ]}
    >
      <View
        testID={testIDs.BUTTON_CONTENT_CONTAINER}
        style={[styles.content, showLoader && styles.hidden, contentStyle]}
      >
        <View style={[styles.inset, styles[`${size}Inset`]]} />
        {icon && (
          <View style={[styles.icon, iconContainerStyles]}>
            <ZUIIcon source={icon} size={iconSize} color={color} {...iconProps} />
          </View>
        )}
        <ZUITextView
          variant={textVariant ?? (size === 'small' ? 'Caption1-Semi' : plainText)}
          upperCase={uppercase}
          maxFontSizeMultiplier={textScaling.controlLabel}
          style={[styles.label, { color }, labelStyle]}
        >
          {children}
        </ZUITextView>
        <View style={[styles.inset, styles[`${size}Inset`]]} />
      </View>
      {showLoader && (
        <View style={styles.loader}>
          <Spinner testID={testIDs.LOADER} color={loaderColor ?? color} size={20} />
        </View>
      )}
    </AnimatedRipple>
  );
}

/**
 * Heights and widths are minimums, so a label that wraps or is enlarged makes the button grow.
 * Large and medium are equally high and differ in their least width and the room at the sides.
 * Each size needs a matching Inset entry, because the name is put together from the size.
 */
const useStyles = makeStyles(({ spacing }) => ({
  container: { borderRadius: 4, borderWidth: 1, justifyContent: 'center' },
  large: { minHeight: 48, minWidth: 140 },
  medium: { minHeight: 48, minWidth: 112 },
  small: { minHeight: 32, minWidth: 112 },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  /** In a narrow button the room at the sides goes before the label wraps, which a 50th of a point can make it do. */
  inset: { flexShrink: 1_000_000, minWidth: spacing.s2 },
  largeInset: { width: spacing.s10 },
  mediumInset: { width: spacing.s5 },
  smallInset: { width: spacing.s3 },
  /** The label stays, so that the button keeps its width and its name. */
  hidden: { opacity: 0 },
  label: { marginVertical: spacing.s1, textAlign: 'center', flexShrink: 1 },
  icon: { marginRight: spacing.s2 },
  loader: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
}));
