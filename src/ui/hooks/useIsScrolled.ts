import { useAnimatedScrollHandler, useDerivedValue, useSharedValue } from 'react-native-reanimated';

import { useSharedState } from './useSharedState';

/** Whether a page has scrolled further than this. Only crossing the distance draws it anew. */
export function useIsScrolled(distance: number) {
  const offsetY = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => offsetY.set(contentOffset.y));
  const isScrolled = useSharedState(useDerivedValue(() => offsetY.get() > distance));
  return { isScrolled, onScroll };
}
