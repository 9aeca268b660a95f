import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

import type { RouteName } from '@/constants/routes';

import type { PrefetchStep } from './navigation';

export interface ScreenEntry {
  /** Lazy: one import() an area, whatever the number of its screens. */
  screen: ComponentType;
  /**
   * Logging in or out takes the other side's screens away. Where a screen is for holders of a brokerage account, other
   * customers see how to get one.
   */
  for: 'guests' | 'customers' | 'accountHolders' | 'everybody';
  options?: NativeStackNavigationOptions;
  initialParams?: object;
  /** Loads the screen's data while it opens. */
  prefetch?: PrefetchStep;
}

/** The screens that a feature brings, by route name. */
export type Screens = Partial<Record<RouteName, ScreenEntry>>;
