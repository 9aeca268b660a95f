/*
 * Draws a pressable label with an optional mark beside it: an icon or, while loading, a spinner.
 * Colours and spacing come from the theme, and one colour is worked out for label and mark alike.
 * Props that aren't used here go on to the ripple, `onPress` among them. Loading disables the
 * ripple too but leaves the colour alone, so a busy button doesn't turn grey.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { Spinner } from '@/ui/surfaces/Spinner';
import { type IconSource, ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { textScaling, type TypescaleKey } from '@/ui/theme/tokens';
import { type PartialTheme, useTheme } from '@/ui/theme/useTheme';

import { AnimatedRipple, type AnimatedRippleProps } from './AnimatedRipple';

export interface ZUITextButtonProps extends Omit<
  AnimatedRippleProps,
  'role' | 'aria-label' | 'variant' | 'children'
> {
  role?: AnimatedRippleProps['role'];
  /** Only where the label alone doesn't say what happens. */
  'aria-label'?: string;
  children: ReactNode;
  /** "dark" takes the colour of text instead of that of links. */
  type?: 'dark' | 'light';
  /**
   * Counts only when neither `textVariant` nor `upperCase` is set, and only for the label: the
   * mark stays at 16.
   */
  size?: 'small' | 'medium' | 'large';
  textVariant?: TypescaleKey;
  upperCase?: boolean;
  theme?: PartialTheme;
  icon?: IconSource;
  /**
   * 'right' reverses the row; the mark still comes before the label in the tree.
   */
  iconAlignment?: 'left' | 'right';
  /**
   * Comes after the computed colour, so a colour given here changes the label but not the mark.
   */
  labelStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  showLoader?: boolean;
}

const variants = { small: 'Caption1-Semi', medium: 'Sub3-Semi', large: 'Sub2-Semi' } as const;

/** A press target that is only its label. */
export function ZUITextButton({
  role = 'button',
  'aria-label': label,
  children,
  type = 'light',
  size = 'medium',
  textVariant,
  upperCase = false,
  theme,
  icon,
  iconAlignment = 'left',
  labelStyle,
  containerStyle,
  style,
  disabled = false,
  showLoader = false,
  ...rest
}: ZUITextButtonProps) {
  const { colors, spacing } = useTheme(theme);
  const enabled = type === 'dark' ? colors.B01 : colors.B07;
  const color = disabled ? colors.neutralOutline : enabled;
  // The spinner replaces the icon at the same size, so a button with an icon keeps its width while
  // loading. One without an icon grows by the spinner and the gap.
  const mark = showLoader ? (
    <Spinner color={color} size={16} />
  ) : (
    icon && <ZUIIcon source={icon} size={16} color={color} />
  );
  return (
    <AnimatedRipple
      {...rest}
      role={role}
      aria-label={label}
      aria-busy={showLoader}
      disabled={disabled || showLoader}
      style={[
        {
          flexDirection: iconAlignment === 'left' ? 'row' : 'row-reverse',
          alignItems: 'center',
          justifyContent: 'center',
          gap: spacing.s2,
          paddingVertical: spacing.s1,
          borderRadius: 4,
        },
        containerStyle,
        style,
      ]}
    >
      {mark}
      <ZUITextView
        variant={textVariant ?? (upperCase ? 'Label2-Wide' : variants[size])}
        upperCase={upperCase}
        maxFontSizeMultiplier={textScaling.controlLabel}
        style={[{ color }, labelStyle]}
      >
        {children}
      </ZUITextView>
    </AnimatedRipple>
  );
}
