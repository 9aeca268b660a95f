import { type ReactNode, useEffect, useState } from 'react';

const DEFAULT_RENDER_DELAY = 100;
const NO_RENDER_DELAY = 0;

interface RenderWithDelayProps {
  /** In milliseconds. */
  delay?: number;
  children: ReactNode;
}

/** Lets the rest of the screen come first. */
export function RenderWithDelay({ delay = DEFAULT_RENDER_DELAY, children }: RenderWithDelayProps) {
  const [isReady, setReady] = useState(delay === NO_RENDER_DELAY);
  useEffect(() => {
    const timer = setTimeout(() => setReady(true), delay);
    return () => clearTimeout(timer);
  }, [delay]);
  return isReady ? children : null;
}
