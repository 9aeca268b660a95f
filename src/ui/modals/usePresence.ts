import { useEffect, useLayoutEffect, useState } from 'react';

let leaving = 0;
const waiting = new Set<() => void>();

/**
 * Whether a layer is drawn: until its closing animation is over, `duration` after `isVisible` fell.
 * One that opens while another leaves waits for it, since iOS can't show a second modal before the
 * first has gone.
 */
export function usePresence(isVisible: boolean, duration: number) {
  const [isPresent, setPresent] = useState(false);
  const isLeaving = isPresent && !isVisible;

  // Layout effects run before the others, so one that opens in the same update knows of this.
  useLayoutEffect(() => {
    if (!isLeaving) return;
    leaving += 1;
    const timer = setTimeout(() => setPresent(false), duration);
    return () => {
      clearTimeout(timer);
      leaving -= 1;
      if (leaving > 0) return;
      const next = [...waiting];
      waiting.clear();
      for (const open of next) open();
    };
  }, [isLeaving, duration]);

  useEffect(() => {
    if (!isVisible) return;
    const open = () => setPresent(true);
    if (leaving > 0) waiting.add(open);
    else open();
    return () => void waiting.delete(open);
  }, [isVisible]);

  return isPresent;
}
