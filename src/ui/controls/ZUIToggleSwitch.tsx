/*
 * Draws an on/off switch as a track with a thumb that slides across it. A press hands the opposite
 * of `isOn` to `onToggle` and changes nothing here; colour and thumb follow once the caller passes
 * the new `isOn`. While `showLoader` is set the press is disabled and a spinner turns in the
 * thumb.
 */
import Animated, { useReducedMotion } from 'react-native-reanimated';

import { AnimatedRipple, type AnimatedRippleProps } from '@/ui/press/AnimatedRipple';
import { Spinner } from '@/ui/surfaces/Spinner';
import { motion } from '@/ui/theme/tokens';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

interface ZUIToggleSwitchProps extends Omit<
  AnimatedRippleProps,
  'role' | 'aria-label' | 'onPress' | 'variant' | 'children'
> {
  /** Says what is switched on or off. */
  'aria-label': string;
  isOn: boolean;
  /** Gets the new value; the caller keeps it. */
  onToggle: (isOn: boolean) => unknown;
  /** The change is being sent: no press until it is answered. */
  showLoader?: boolean;
}

export function ZUIToggleSwitch({
  isOn,
  onToggle,
  showLoader = false,
  disabled = false,
  style,
  ...rest
}: ZUIToggleSwitchProps) {
  const { colors } = useTheme();
  const styles = useStyles();
  const reduced = useReducedMotion();
  // The track's colour unless `disabled` is set. Loading keeps it: `showLoader` stops the press
  // without greying the track, and the spinner is drawn in the same colour.
  const enabled = isOn ? colors.primaryPrimary : colors.neutralOutline;
  return (
    <AnimatedRipple
      throttleTime={0}
      showRipple={false}
      scaleOnPress={false}
      {...rest}
      role="switch"
      aria-checked={isOn}
      aria-busy={showLoader}
      disabled={disabled || showLoader}
      onPress={() => onToggle(!isOn)}
      style={[
        styles.track,
        { backgroundColor: disabled ? colors.neutralOutlineVariant : enabled },
        style,
      ]}
    >
      <Animated.View
        style={[
          styles.thumb,
          {
            transform: [{ translateX: isOn ? 18 : 0 }],
            transitionProperty: 'transform',
            transitionDuration: reduced ? 0 : motion.duration.fast,
          },
        ]}
      >
        {showLoader && <Spinner color={enabled} size={14} />}
      </Animated.View>
    </AnimatedRipple>
  );
}

/**
 * The thumb's travel follows from these sizes: 44 less 3 of padding on each side leaves 38, and
 * less the thumb's 20 that is the 18 in `translateX`. Change one and the other has to follow.
 */
const useStyles = makeStyles(({ colors }) => ({
  track: { width: 44, height: 26, padding: 3, borderRadius: 13 },
  thumb: {
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.materialSurfaceBright,
  },
}));
