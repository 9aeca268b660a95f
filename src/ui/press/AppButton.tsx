/*
 * Draws the older button as an AnimatedRipple around a box with label and icon. getLegacyLook
 * turns type, theme, fill and state into colours, which are then shared out between surface, label
 * and icon. Presses go straight to the ripple, which without onPress or onLongPress is a plain
 * view that can't be pressed.
 */
import type { ComponentProps, ReactNode } from 'react';
import { type DimensionValue, type StyleProp, View, type ViewStyle } from 'react-native';

import type { IconComponent, IconProps } from '@/forms-charts/icons/createIcon';
import { Icon } from '@/ui/surfaces/Icon';
import { AppText } from '@/ui/text/AppText';
import { textScaling } from '@/ui/theme/tokens';

import { AnimatedRipple, type AnimatedRippleProps } from './AnimatedRipple';
import {
  getLegacyLook,
  legacyButtonStyles as styles,
  type LegacyLookProps,
  legacySizes,
} from './legacyButtons';

type RippleProps = Pick<
  AnimatedRippleProps,
  'onPress' | 'onLongPress' | 'throttleTime' | 'hitSlop' | 'showRipple' | 'testID'
>;

export interface AppButtonProps extends LegacyLookProps, RippleProps {
  children?: ReactNode;
  /** For a button that shows only an icon. */
  'aria-label'?: string;
  /**
   * Picks an entry of legacySizes, which is laid over `width` and the full-width style.
   */
  size?: keyof typeof legacySizes;
  /** Swallows a second press within `throttleTime`. */
  throttle?: boolean;
  /**
   * 0 counts as not set.
   */
  width?: DimensionValue;
  fullWidth?: boolean;
  centered?: boolean;
  icon?: IconComponent;
  iconPosition?: 'left' | 'right';
  /**
   * Win over the button's own icon, colour and width of 16.
   */
  iconProps?: IconProps;
  textVariant?: ComponentProps<typeof AppText>['variant'];
  /**
   * Of the pressable surface. It comes last and so wins over look and size.
   */
  style?: StyleProp<ViewStyle>;
  /** Of the box around icon and label. */
  buttonStyleCustom?: StyleProp<ViewStyle>;
}

/** The button of the older screens. */
export function AppButton({
  children,
  'aria-label': label,
  type,
  theme,
  fillType,
  disabled = false,
  propTextColor,
  size = 'medium',
  throttle = false,
  throttleTime,
  width,
  fullWidth = false,
  centered = false,
  icon,
  iconPosition = 'right',
  iconProps,
  textVariant = 'button1',
  style,
  buttonStyleCustom,
  ...rest
}: AppButtonProps) {
  // The label and the icon take `color`, but only the label takes `opacity`. What remains in
  // `surface` is spread into the container's style, so a new field of the look ends up there
  // unless it is taken out here.
  const { color, opacity, rippleVariant, ...surface } = getLegacyLook({
    type,
    theme,
    fillType,
    disabled,
    propTextColor,
  });
  const drawing = <Icon icon={icon} color={color} width={16} {...iconProps} />;
  // Without `throttle` the time passed is 0, even if `throttleTime` is set. With it, a missing
  // time leaves the choice to the ripple.
  return (
    <AnimatedRipple
      {...rest}
      role="button"
      aria-label={label}
      disabled={disabled}
      variant={rippleVariant}
      throttleTime={throttle ? throttleTime : 0}
      style={[
        styles.container,
        surface,
        fullWidth && styles.fullWidth,
        centered && styles.centered,
        width ? { width } : undefined,
        legacySizes[size],
        style,
      ]}
    >
      <View style={[styles.content, icon && styles.withIcon, buttonStyleCustom]}>
        {iconPosition === 'left' && drawing}
        {children !== undefined && (
          <AppText
            centered
            variant={textVariant}
            color={color}
            maxFontSizeMultiplier={textScaling.controlLabel}
            style={[styles.label, { opacity }]}
          >
            {children}
          </AppText>
        )}
        {iconPosition === 'right' && drawing}
      </View>
    </AnimatedRipple>
  );
}
