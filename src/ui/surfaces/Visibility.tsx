import type { ReactNode } from 'react';

interface VisibilityProps {
  on?: boolean;
  off?: boolean;
  children: ReactNode;
}

/** Shows its children while `on` is true or `off` is false. */
export function Visibility({ on = false, off = true, children }: VisibilityProps) {
  return on || !off ? children : null;
}
