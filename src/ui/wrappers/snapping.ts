import { Platform, type ViewStyle } from 'react-native';

const inBrowser = (style: object) => (Platform.OS === 'web' ? (style as ViewStyle) : undefined);

/**
 * For a list with `snapToInterval`, which browsers don't know: they stop at each `snapPoint` in it. `margin` is what
 * lies before the first card.
 */
export const snapping = (margin = 0) =>
  inBrowser({ scrollSnapType: 'x mandatory', scrollPaddingLeft: margin });
export const snapPoint = inBrowser({ scrollSnapAlign: 'start' });
