import { type ReactNode, useState } from 'react';

import { useTimeout } from '@/ui/hooks/useTimeout';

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
  useTimeout(() => setReady(true), delay);
  return isReady ? children : null;
}
