import { type IconSource, ZUIIcon, type ZUIIconProps } from '@/ui/surfaces/ZUIIcon';

import { AnimatedRipple, type AnimatedRippleProps } from './AnimatedRipple';

export interface ZUIIconButtonProps extends Omit<
  AnimatedRippleProps,
  'role' | 'aria-label' | 'children'
> {
  role?: AnimatedRippleProps['role'];
  /** Names the action, such as "Hide amounts". */
  'aria-label': string;
  icon: IconSource;
  iconColor?: ZUIIconProps['color'];
  iconWidth?: number;
  iconHeight?: number;
  /** Width and height of the icon. */
  size?: number;
  iconProps?: ZUIIconProps;
}

/** An icon that can be pressed, without a surface of its own. */
export function ZUIIconButton({
  role = 'button',
  icon,
  iconColor = 'B07',
  size = 24,
  iconWidth = size,
  iconHeight = iconWidth,
  iconProps,
  style,
  ...rest
}: ZUIIconButtonProps) {
  return (
    <AnimatedRipple
      borderless
      centreRipple
      rippleRadius={Math.max(iconWidth, iconHeight) * 0.85}
      {...rest}
      role={role}
      style={[{ alignItems: 'center', justifyContent: 'center' }, style]}
    >
      <ZUIIcon
        source={icon}
        color={rest.disabled ? 'B04' : iconColor}
        width={iconWidth}
        height={iconHeight}
        {...iconProps}
      />
    </AnimatedRipple>
  );
}
