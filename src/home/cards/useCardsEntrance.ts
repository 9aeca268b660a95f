import { useEffect, useState } from 'react';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectCommonHomeAnimationStatus } from '@/store/ui/selectors';
import { setCommonHomeCardsAnimationShown } from '@/store/ui/slice';

const DURATION = 600;
const STAGGER = 50;
/** Cards whose pictures never come are shown all the same. */
const MAX_WAIT = 2000;
/** The cards that are in sight at first. */
const WAITED_FOR = 3;

/** How far a card has come in, from 0.5 (outside, half transparent) to 1 (in its place). */
export function getCardProgress(elapsed: number, index: number) {
  'worklet';
  const time = Math.min(1, Math.max(0, (elapsed - STAGGER * index) / DURATION));
  return time === 1 ? 1 : 1 - 0.5 * 2 ** (-10 * time);
}

/** Lets the cards slide in one after the other, the first time that a strip shows after the start of the app. */
export function useCardsEntrance(count: number) {
  const dispatch = useAppDispatch();
  const { cardsAnimationShown } = useAppSelector(selectCommonHomeAnimationStatus);
  const [loadedCount, setLoadedCount] = useState(0);
  /** Milliseconds since the first card set out. */
  const elapsed = useSharedValue(0);
  const hasPictures = loadedCount >= Math.min(WAITED_FOR, count);

  useEffect(() => elapsed.set(0), [count, elapsed]);
  useEffect(() => {
    if (count === 0 || cardsAnimationShown) return;
    const end = DURATION + STAGGER * (count - 1);
    const finish = () => dispatch(setCommonHomeCardsAnimationShown());
    const start = () =>
      elapsed.set(
        withTiming(
          end,
          { duration: end - elapsed.get(), easing: Easing.linear },
          (isFinished) => isFinished && scheduleOnRN(finish),
        ),
      );
    const timer = setTimeout(start, hasPictures ? 0 : MAX_WAIT);
    return () => clearTimeout(timer);
  }, [count, hasPictures, cardsAnimationShown, dispatch, elapsed]);

  const countPicture = (index: number) => {
    if (index < WAITED_FOR) setLoadedCount((loaded) => loaded + 1);
  };
  return { elapsed, hasEntered: cardsAnimationShown, countPicture };
}
