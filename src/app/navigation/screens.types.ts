import type { ComponentType } from 'react';

import type { PrefetchStep } from './navigation';

export interface ScreenEntry {
  /** Lazy: one import() an area, whatever the number of its screens. */
  screen: ComponentType;
  /** Logging in or out takes the other side's screens away. */
  for: 'guests' | 'customers' | 'everybody';
  initialParams?: object;
  /** Loads the screen's data while it opens. */
  prefetch?: PrefetchStep;
}

/** The screens that a feature brings, by route name. */
export type Screens = Record<string, ScreenEntry>;
