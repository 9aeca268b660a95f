import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';

import { useBackHandler } from './useBackHandler';

/**
 * Keeps a success page up for a time, and then goes on: only while the customer is still on the screen.
 * `beforeLeaving` holds it up until it calls back.
 */
export function useSuccessPause(
  time: number,
  goOn: () => void,
  beforeLeaving?: (done: () => void) => void,
) {
  const [isShown, setShown] = useState(false);
  const leave = useEffectEvent(goOn);
  const prepare = useEffectEvent((done: () => void) =>
    beforeLeaving ? beforeLeaving(done) : done(),
  );
  useEffect(() => {
    if (!isShown) return;
    let isWanted = true;
    const end = () => {
      if (!isWanted) return;
      setShown(false);
      leave();
    };
    const timer = setTimeout(() => prepare(end), time);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [isShown, time]);
  useBackHandler(() => true, isShown);
  // A link or a notification may open another screen meanwhile.
  useFocusEffect(useCallback(() => () => setShown(false), []));

  return [isShown, () => setShown(true)] as const;
}
