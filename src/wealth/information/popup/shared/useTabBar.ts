import { useDerivedValue } from 'react-native-reanimated';

import type { TabBarProps, TabRoute } from '@/ui/tabs/TabView';

/**
 * A tab bar without pages to swipe. In a pop-up only the open tab is drawn, as high as it needs to be, and the
 * sliders on the cards keep their gestures. An unknown key opens the first tab.
 */
export function useTabBar<Route extends TabRoute>(
  routes: readonly Route[],
  openKey: string | undefined,
  jumpTo: (key: string) => void,
) {
  const index = Math.max(
    routes.findIndex(({ key }) => key === openKey),
    0,
  );
  const position = useDerivedValue(() => index, [index]);
  const bar: TabBarProps<Route> = { navigationState: { index, routes }, position, jumpTo };
  return { bar, open: routes[index] };
}
