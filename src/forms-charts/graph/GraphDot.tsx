/*
 * Draws a dot from up to three concentric discs, halo, ring and core, whose common centre follows
 * two shared values. Position and pulse are separate transforms, so the halo can change size while
 * the dot moves.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

/**
 * Ring and halo are multiples of the dot's radius.
 */
const RING = 1.5;
const HALO = 3.2;
const PULSE_TIME = 1500;

interface GraphDotProps {
  x: SharedValue<number>;
  y: SharedValue<number>;
  radius: number;
  color: string;
  /** A ring round the dot that sets it off from the line. */
  ringColor?: string;
  /** A light disc behind both. */
  haloColor?: string;
  pulsating?: boolean;
  testID?: string;
}

/**
 * The negative offsets put the disc's centre on its parent's origin: radius 3 gives left and top
 * -3 and a size of 6.
 */
const disc = (radius: number, color: string) => ({
  position: 'absolute' as const,
  left: -radius,
  top: -radius,
  width: 2 * radius,
  height: 2 * radius,
  borderRadius: radius,
  backgroundColor: color,
});

/** A dot on a line that moves without a render. */
export function GraphDot({
  x,
  y,
  radius,
  color,
  ringColor,
  haloColor,
  pulsating = false,
  testID,
}: GraphDotProps) {
  const pulse = useSharedValue(1);
  useEffect(() => {
    // The halo shrinks to 1.5 / 3.2, about 0.47 of its size, which is just the ring's, and grows
    // back, endlessly and with 1.5 seconds each way. Setting 1 replaces the running animation and
    // restores the full halo.
    if (pulsating)
      pulse.set(withRepeat(withTiming(RING / HALO, { duration: PULSE_TIME }), -1, true));
    else pulse.set(1);
  }, [pulse, pulsating]);

  const place = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }],
  }));
  const size = useAnimatedStyle(() => ({ transform: [{ scale: pulse.get() }] }));
  return (
    <Animated.View testID={testID} style={[styles.place, place]}>
      {haloColor && <Animated.View style={[disc(HALO * radius, haloColor), styles.halo, size]} />}
      {ringColor && <View style={disc(RING * radius, ringColor)} />}
      <View style={disc(radius, color)} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, top: 0 },
  halo: { opacity: 0.2 },
});
