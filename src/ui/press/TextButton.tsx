/*
 * Draws a text label, with an optional icon on either side, that dims while it is pressed. The
 * type sets the colours and, together with the size, the default text variant; a caller's own
 * values go before both. One resolved colour is shared by the icon, the text and the border of the
 * pressed state. The only state is whether a finger is down.
 */
import { type ComponentProps, type ReactNode, useState } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import type { IconComponent, IconProps } from '@/forms-charts/icons/createIcon';
import { Icon } from '@/ui/surfaces/Icon';
import { AppText } from '@/ui/text/AppText';
import { getColor, radius, spacing } from '@/ui/theme/appTheme';

import { AnimatedRipple, type AnimatedRippleProps } from './AnimatedRipple';

/**
 * Values are what getColor takes: a reference into the theme or a colour as it is. Where both
 * entries are equal, disabling the button doesn't change its colour.
 */
const types = {
  primary: { color: 'B.1', disabledColor: 'B.3' },
  secondary: { color: 'F.4', disabledColor: 'BT.7' },
  tertiary: { color: 'F.3', disabledColor: 'BT.7' },
  accent: { color: 'B.4', disabledColor: 'B.4' },
  link: { color: 'BT.6', disabledColor: 'BT.6' },
  'at-primary': { color: '#7E73E8', disabledColor: '#7E73E8' },
  'at-secondary': { color: 'BT.6', disabledColor: 'BT.6' },
  bordered: { color: 'BT.6', disabledColor: 'BT.6' },
};

type Type = keyof typeof types;
type TextVariant = ComponentProps<typeof AppText>['variant'];

interface TextButtonProps extends Omit<
  AnimatedRippleProps,
  'role' | 'aria-label' | 'variant' | 'children'
> {
  'aria-label'?: string;
  type?: Type;
  children?: ReactNode;
  textVariant?: TextVariant;
  /** In place of the type's colour: a reference such as "B.3", or a colour. */
  color?: string;
  /**
   * Used only while the button is disabled.
   */
  disabledColor?: string;
  underlined?: boolean;
  /** Stands in the middle of its row. */
  fullWidth?: boolean;
  size?: 'small' | 'medium';
  icon?: IconComponent;
  iconAlign?: 'left' | 'right';
  iconProps?: IconProps;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * The size has no effect on the two "at-" types. As this is called in a default value of
 * TextButton's parameters, type and size must be taken out before textVariant there.
 */
function variantOf(type: Type, size: 'small' | 'medium'): TextVariant {
  if (type === 'at-primary' || type === 'at-secondary') return 'button-unnamed-2';
  return size === 'small' ? 'button2' : 'button1';
}

/** A label that can be pressed, in the older screens. */
export function TextButton({
  'aria-label': label,
  type = 'primary',
  children,
  size = 'medium',
  textVariant = variantOf(type, size),
  color: ownColor,
  disabledColor,
  underlined = false,
  fullWidth = false,
  disabled = false,
  icon,
  iconAlign = 'left',
  iconProps,
  style,
  textStyle,
  ...rest
}: TextButtonProps) {
  const [isPressed, setPressed] = useState(false);
  const ofType = disabled ? types[type].disabledColor : types[type].color;
  // The first that is set wins: disabledColor if disabled, then color, then the type's. So a
  // disabled button with only color set keeps that colour.
  const color = getColor((disabled && disabledColor) || ownColor || ofType);
  // iconProps come last and can replace the colour and the width.
  const drawing = <Icon icon={icon} color={color} width={16} {...iconProps} />;
  // Callers can change hitSlop, which stands before the rest, but not what stands after it. The
  // pressed look follows style, so the dimming wins over a caller's opacity.
  return (
    <AnimatedRipple
      hitSlop={10}
      {...rest}
      role="button"
      aria-label={label}
      disabled={disabled}
      showRipple={false}
      scaleOnPress={false}
      onPressIn={() => setPressed(true)}
      onPressOut={() => setPressed(false)}
      style={[
        styles.button,
        fullWidth && styles.fullWidth,
        type === 'bordered' && styles.bordered,
        style,
        isPressed && { opacity: 0.2, borderColor: color },
      ]}
    >
      {iconAlign === 'left' && drawing}
      <AppText
        variant={textVariant}
        color={color}
        underlined={underlined}
        style={[(type === 'at-primary' || type === 'bordered') && styles.capitals, textStyle]}
      >
        {children}
      </AppText>
      {iconAlign === 'right' && drawing}
    </AnimatedRipple>
  );
}

/**
 * The row hugs its content at the start of its parent; fullWidth only moves it to the middle and
 * doesn't stretch it.
 */
const styles = {
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spacing.xxxs,
  },
  fullWidth: { alignSelf: 'center' },
  bordered: {
    borderWidth: 1,
    borderRadius: radius.xxxl,
    borderColor: '#7E73E8',
    paddingVertical: spacing.xxs,
    paddingHorizontal: spacing.s,
  },
  capitals: { textTransform: 'uppercase' },
} as const;
