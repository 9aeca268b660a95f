import { type ReactNode, type Ref, useState } from 'react';
import {
  type GestureResponderEvent,
  type Insets,
  Platform,
  Pressable,
  type PressableProps,
  type Role,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { MovingPressable, MovingView, useReducedMotion } from '@/platform/moving';
import { useThrottleFunction } from '@/ui/hooks/useThrottleFunction';
import { motion } from '@/ui/theme/tokens';
import { useTheme } from '@/ui/theme/useTheme';

import { pressByKey } from './keys';

const rippleColors = { light: 'neutralNeutral', dark: 'B01', blue: 'B07', at: 'B07' } as const;

export type PressHandler = (event: GestureResponderEvent) => unknown;

type Replaced = 'children' | 'style' | 'onPress' | 'onLongPress' | 'hitSlop' | 'role' | 'disabled';

export interface AnimatedRippleProps extends Omit<PressableProps, Replaced> {
  /** A row that holds buttons of its own is a link: browsers allow no button inside a button. */
  role: Role;
  /** What a press does, or undefined where the text inside says it. */
  'aria-label': string | undefined;
  /** While a promise that it returns is open, further presses do nothing. */
  onPress?: PressHandler;
  onLongPress?: PressHandler;
  /** Milliseconds in which a second press is swallowed. Keys that are typed fast need 0. */
  throttleTime?: number;
  disabled?: boolean;
  hitSlop?: number | Insets;
  /** However small the surface is drawn, a finger finds so much of it. Less, where a row around it can be pressed, too. */
  reach?: number;
  showRipple?: boolean;
  rippleColor?: string;
  variant?: keyof typeof rippleColors;
  /** The ripple may leave the surface. */
  borderless?: boolean;
  /** The ripple starts in the middle, wherever the finger is. */
  centreRipple?: boolean;
  rippleRadius?: number;
  maxRippleRadius?: number;
  scaleOnPress?: boolean;
  /** Size while pressed. */
  scale?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<View>;
}

interface Ripple {
  key: number;
  x: number;
  y: number;
  radius: number;
}

/** The base of everything that can be pressed. Without a handler it is a plain view. */
export function AnimatedRipple({
  role,
  onPress,
  onLongPress,
  onPressIn,
  onPressOut,
  throttleTime,
  disabled = false,
  hitSlop,
  reach = 44,
  showRipple = true,
  rippleColor,
  variant = 'light',
  borderless = false,
  centreRipple = false,
  rippleRadius,
  maxRippleRadius = Infinity,
  scaleOnPress = true,
  scale = motion.pressScale,
  style,
  children,
  ...rest
}: AnimatedRippleProps) {
  const { colors } = useTheme();
  const reduced = useReducedMotion();
  const [isPressed, setPressed] = useState(false);
  const [ripple, setRipple] = useState<Ripple | null>(null);
  const press = useThrottleFunction(onPress, throttleTime);

  if (!onPress && !onLongPress && !onPressIn && !onPressOut) {
    return (
      <View {...rest} style={style}>
        {children}
      </View>
    );
  }

  const startRipple = ({ currentTarget, nativeEvent }: GestureResponderEvent) => {
    currentTarget.measure((_x, _y, width, height, pageX, pageY) => {
      // A press by key has no place.
      const isCentred = centreRipple || nativeEvent.pageX === undefined;
      const x = isCentred ? width / 2 : nativeEvent.pageX - pageX;
      const y = isCentred ? height / 2 : nativeEvent.pageY - pageY;
      const farthest = Math.hypot(Math.max(x, width - x), Math.max(y, height - y));
      const radius = Math.min(rippleRadius ?? farthest, maxRippleRadius);
      setRipple((last) => ({ key: (last?.key ?? 0) + 1, x, y, radius }));
    });
  };
  const { borderRadius, transform } = StyleSheet.flatten(style) ?? {};
  const own = Array.isArray(transform) ? transform : [];
  // The animated one costs more to make, which the rows of a long list would feel.
  const Surface = scaleOnPress ? MovingPressable : Pressable;

  return (
    <Surface
      {...rest}
      role={role}
      disabled={disabled}
      hitSlop={hitSlop}
      onPress={press}
      onLongPress={onLongPress}
      onPressIn={(event) => {
        setPressed(true);
        if (showRipple) startRipple(event);
        onPressIn?.(event);
      }}
      onPressOut={(event) => {
        setPressed(false);
        onPressOut?.(event);
      }}
      {...(role !== 'button' && pressByKey(role === 'link' ? 'Enter' : ' '))}
      style={[
        style,
        scaleOnPress &&
          !reduced && {
            transform: [...own, { scale: isPressed ? scale : 1 }],
            transitionProperty: 'transform',
            transitionDuration: motion.duration.fast,
          },
      ]}
    >
      <View style={[styles.finger, { minWidth: reach, minHeight: reach }]} />
      {/* Browsers know no hitSlop. */}
      {Platform.OS === 'web' && hitSlop !== undefined && <View style={outset(hitSlop)} />}
      {ripple && (
        <View
          pointerEvents="none"
          style={[StyleSheet.absoluteFill, !borderless && styles.clip, { borderRadius }]}
        >
          <MovingView
            key={ripple.key}
            style={{
              position: 'absolute',
              left: ripple.x - ripple.radius,
              top: ripple.y - ripple.radius,
              width: 2 * ripple.radius,
              height: 2 * ripple.radius,
              borderRadius: ripple.radius,
              backgroundColor: rippleColor ?? colors[rippleColors[variant]],
              opacity: isPressed ? 0.14 : 0,
              transitionProperty: 'opacity',
              transitionDuration: motion.duration.slow,
              animationName: reduced ? undefined : grow,
              animationDuration: motion.duration.slow,
            }}
          />
        </View>
      )}
      {children}
    </Surface>
  );
}

const grow = { from: { transform: [{ scale: 0.2 }] }, to: { transform: [{ scale: 1 }] } };

function outset(slop: number | Insets): ViewStyle {
  const { top, right, bottom, left } =
    typeof slop === 'number' ? { top: slop, right: slop, bottom: slop, left: slop } : slop;
  return {
    position: 'absolute',
    top: -(top ?? 0),
    right: -(right ?? 0),
    bottom: -(bottom ?? 0),
    left: -(left ?? 0),
  };
}

const styles = StyleSheet.create({
  finger: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: '100%',
    height: '100%',
    transform: [{ translateX: '-50%' }, { translateY: '-50%' }],
  },
  clip: { overflow: 'hidden' },
});
