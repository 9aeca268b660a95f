/*
 * Draws a switch from a coloured track, a sliding circle and an optional icon. It is controlled:
 * `value` picks the colours, the icon and the place of the circle, and a press only asks for the
 * opposite value through `onValueChange`. Nothing moves until the caller passes the new value.
 */
import type { SwitchProps } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';

import { Cancel } from '@/forms-charts/icons/Cancel';
import { CheckHeavy } from '@/forms-charts/icons/CheckHeavy';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { legacyColors } from '@/ui/theme/legacyColors';
import { motion } from '@/ui/theme/tokens';
import type { AppSupportedThemes } from '@/ui/theme/useAppTheme';

const testIds = addPackage({ ICON: 'icon', SWITCH: 'switch' });

const { CHRISTMAS_ORANGE, LIGHT_NAVY } = legacyColors;

interface Look {
  background: string;
  circle: string;
  border: string;
}

/**
 * Looked up by theme and then by state. In `dark` and `light` the circle of a switch that is off
 * has the colour of the track, so only its border sets it apart.
 */
const looks: Record<AppSupportedThemes, Record<'on' | 'off', Look>> = {
  dark: {
    on: { background: CHRISTMAS_ORANGE, circle: '#F8F4F4', border: '#DDDDDD' },
    off: { background: LIGHT_NAVY, circle: LIGHT_NAVY, border: '#DDDDDD' },
  },
  light: {
    on: { background: '#3D56F0', circle: '#F8F4F4', border: '#DDDDDD' },
    off: { background: '#C5BEFF', circle: '#C5BEFF', border: '#DDDDDD' },
  },
  at: {
    on: { background: '#3D56F0', circle: '#F8F4F4', border: '#2C48F9' },
    off: { background: '#C5BEFF', circle: '#F8F4F4', border: '#BAB3FD' },
  },
};

interface SwitchViewProps extends Pick<
  SwitchProps,
  'value' | 'onValueChange' | 'disabled' | 'style' | 'testID'
> {
  /** Says what is switched on or off. */
  'aria-label': string;
  theme?: AppSupportedThemes;
  hideIcons?: boolean;
}

/** The switch of the older screens. */
export function SwitchView({
  'aria-label': label,
  theme = 'dark',
  hideIcons = false,
  value = false,
  onValueChange,
  disabled,
  style,
  testID = testIds.SWITCH,
}: SwitchViewProps) {
  // With reduced motion the circle jumps to its new place instead of sliding.
  const isReduced = useReducedMotion();
  const { background, circle, border } = looks[theme][value ? 'on' : 'off'];
  // The circle is 28 wide on a track of 56, so a shift of 28 takes it from the left half to the
  // right. The icon stands in the half that is left free: on the left when on, on the right when
  // off. A `style` with another width would not change the shift.
  return (
    <AnimatedRipple
      role="switch"
      aria-label={label}
      aria-checked={value}
      testID={testID}
      disabled={disabled ?? false}
      showRipple={false}
      scaleOnPress={false}
      throttleTime={0}
      style={[styles.track, { backgroundColor: background }, disabled && styles.disabled, style]}
      onPress={() => onValueChange?.(!value)}
    >
      {!hideIcons && (
        <ZUIIcon
          source={value ? CheckHeavy : Cancel}
          size={10}
          color="white"
          testID={testIds.ICON}
          style={[styles.icon, value ? styles.start : styles.end]}
        />
      )}
      <Animated.View
        style={[
          styles.circle,
          {
            borderColor: border,
            backgroundColor: circle,
            transform: [{ translateX: value ? 28 : 0 }],
            transitionProperty: 'transform',
            transitionDuration: isReduced ? 0 : motion.duration.fast,
          },
        ]}
      />
    </AnimatedRipple>
  );
}

/**
 * The icon has a size of 10 in a track 28 high, so a `top` of 9 centres it: 9 + 10 + 9.
 */
const styles = {
  track: { width: 56, height: 28, borderRadius: 14 },
  disabled: { opacity: 0.5 },
  circle: { width: 28, height: 28, borderRadius: 14, borderWidth: 1 },
  icon: { position: 'absolute', top: 9 },
  start: { left: 10 },
  end: { right: 10 },
} as const;
