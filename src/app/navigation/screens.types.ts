import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

import type { RouteName } from '@/constants/routes';

import type { PrefetchStep } from './navigation';

export interface ScreenEntry {
  /** Lazy: one import() an area, whatever the number of its screens. */
  screen: ComponentType;
  /** Logging in or out takes the other side's screens away. */
  for: 'guests' | 'customers' | 'everybody';
  options?: NativeStackNavigationOptions;
  initialParams?: object;
  /** Loads the screen's data while it opens. */
  prefetch?: PrefetchStep;
}

/** The screens that a feature brings, by route name. */
export type Screens = Partial<Record<RouteName, ScreenEntry>>;
