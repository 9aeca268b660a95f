import { useEffect, useEffectEvent, useState } from 'react';

import { useBackHandler } from './useBackHandler';
import { useIsInFront } from './useIsInFront';

/**
 * Keeps a success page up for a time, or until its reader goes on, and then leaves. While another screen covers it, it
 * waits. `beforeLeaving` holds it up until it calls back. Answers whether it shows, what shows it and what goes on.
 */
export function useSuccessPause(
  time: number,
  goOn: () => void,
  beforeLeaving?: (done: () => void) => void,
) {
  const [phase, setPhase] = useState<'shown' | 'leaving'>();
  const isInFront = useIsInFront();
  const leave = useEffectEvent(goOn);
  const prepare = useEffectEvent((done: () => void) =>
    beforeLeaving ? beforeLeaving(done) : done(),
  );
  useEffect(() => {
    if (!phase || !isInFront) return;
    let isWanted = true;
    const end = () => {
      if (!isWanted) return;
      setPhase(undefined);
      leave();
    };
    const timer = setTimeout(() => prepare(end), phase === 'shown' ? time : 0);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [phase, time, isInFront]);
  useBackHandler(() => true, phase !== undefined);

  return [phase !== undefined, () => setPhase('shown'), () => setPhase('leaving')] as const;
}
