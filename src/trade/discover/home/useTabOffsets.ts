import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type Animated from 'react-native-reanimated';
import { useAnimatedRef, useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

import { getOffsetOfTab } from './discoverTabs';

/** All tabs share one scroll view; each gets its place in it back when it is chosen. */
export function useTabOffsets(key: string | undefined, headerHeight: number) {
  const scrollView = useAnimatedRef<Animated.ScrollView>();
  const offsetY = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => offsetY.set(contentOffset.y));
  const offsets = useRef(new Map<string | undefined, number>());
  const shown = useRef(key);
  const isFocused = useIsFocused();

  useEffect(() => {
    // Behind the tab's introduction the page can't scroll.
    if (!isFocused || shown.current === key) return;
    const current = offsetY.get();
    offsets.current.set(shown.current, current);
    shown.current = key;
    const y = getOffsetOfTab(offsets.current.get(key) ?? 0, current, headerHeight);
    // The new content has to be laid out first.
    requestAnimationFrame(() => scrollView.current?.scrollTo({ y, animated: false }));
  }, [key, isFocused, headerHeight, offsetY, scrollView]);

  return { scrollView, offsetY, onScroll };
}
