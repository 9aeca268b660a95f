import { type SharedValue, useDerivedValue, withTiming } from 'react-native-reanimated';

/** Points after which a page counts as scrolled. */
const THRESHOLD = 20;

export function isScrolledAt(offset: number): boolean {
  'worklet';
  return offset > THRESHOLD;
}

/** Moves from 0 to 1 when the page leaves its top, and back. */
export const useScrolled = (offsetY: SharedValue<number>) =>
  useDerivedValue(() => withTiming(isScrolledAt(offsetY.get()) ? 1 : 0));
