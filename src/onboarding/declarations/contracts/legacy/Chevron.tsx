/*
 * Draws a line chevron and animates its turn between 0 and 180 degrees on a shared value.
 */
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { createLineIcon } from '@/forms-charts/icons/createLineIcon';
import { getColor } from '@/ui/theme/appTheme';

import { useLayoutNoFirst } from './useLayoutNoFirst';

const Down = createLineIcon(14, 8, 'M1 1l6 6 6-6', { color: getColor('N.1'), thickness: 1.5 });
const TURN = { duration: 500, easing: Easing.inOut(Easing.ease) };

/** Points down, and turns over while it is activated. */
export function Chevron({ activated, color }: { activated: boolean; color?: string }) {
  const target = activated ? 180 : 0;
  // Starts at the target, so a chevron mounted as activated is turned at once, without an
  // animation.
  const angle = useSharedValue(target);
  useLayoutNoFirst(() => angle.set(withTiming(target, TURN)), [target]);
  // Turns about the horizontal axis: edge-on at 90 degrees, pointing up at 180.
  const turned = useAnimatedStyle(() => ({ transform: [{ rotateX: `${angle.get()}deg` }] }));
  return (
    <Animated.View style={turned}>
      <Down color={color} />
    </Animated.View>
  );
}
