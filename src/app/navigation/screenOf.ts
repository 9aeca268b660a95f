import { type ComponentType, createElement, lazy, useState } from 'react';

import { loadArea } from './loadArea';
import type { ScreenEntry } from './screens.types';

/** A screen that loads with its area when it is first opened. It is for customers unless `entry` says otherwise. */
export const screenOf = <Name extends string>(
  area: () => Promise<Record<NoInfer<Name>, ComponentType>>,
  name: Name,
  entry?: Partial<Omit<ScreenEntry, 'screen'>>,
): ScreenEntry => {
  const Later = lazy<ComponentType>(async () => ({
    default: (await loadArea(area).promise)[name],
  }));
  function Screen(props: object) {
    const [component] = useState<ComponentType>(() => loadArea(area).area?.[name] ?? Later);
    return createElement(component, props);
  }
  return { screen: Screen, for: 'customers', ...entry };
};

type Options = ScreenEntry['options'];

export const NO_SWIPE_BACK: Options = { gestureEnabled: false };
export const FROM_BOTTOM: Options = { animation: 'slide_from_bottom' };
/** The screen below stays in sight. @public */
export const TRANSPARENT: Options = {
  presentation: 'transparentModal',
  animation: 'fade',
  contentStyle: { backgroundColor: 'transparent' },
};
