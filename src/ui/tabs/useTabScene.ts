import { useEffect, useState } from 'react';
import { useAnimatedScrollHandler } from 'react-native-reanimated';

import type { BrandSceneProps } from './BrandTabWrapper';

/** What can scroll: a list or a scroll view. */
interface Scrollable {
  scrollToOffset?: (to: { offset: number; animated: boolean }) => void;
  scrollTo?: (to: { y: number; animated: boolean }) => void;
}

/**
 * Joins the list of a scene to the header of its `BrandTabWrapper`: spread the answer over an animated list or
 * scroll view.
 */
export function useTabScene({
  route,
  offsetY,
  updateOffsetY,
  ref,
}: Pick<BrandSceneProps, 'route' | 'offsetY' | 'updateOffsetY' | 'ref'>) {
  const [list, setList] = useState<Scrollable | null>(null);
  useEffect(() => {
    if (!list) return;
    const scrollToOffset = (offset: number) => {
      if (list.scrollToOffset) list.scrollToOffset({ offset, animated: false });
      else list.scrollTo?.({ y: offset, animated: false });
    };
    ref({ scrollToOffset });
    // A scene that comes late begins where the header is. Before its first layout it can't scroll.
    const frame = requestAnimationFrame(() => scrollToOffset(offsetY.get()));
    return () => {
      cancelAnimationFrame(frame);
      ref(null);
    };
    // The wrapper makes a new reference with every drawing.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [list, offsetY]);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) =>
    updateOffsetY(contentOffset.y, route.key),
  );
  return { ref: setList as (list: unknown) => void, onScroll, scrollEventThrottle: 16 };
}
