import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { useSharedValue, withTiming } from 'react-native-reanimated';

import type { TabBarProps, TabRoute } from './TabView';

interface SectionTabsProps<Route extends TabRoute> {
  routes: readonly Route[];
  /** The tab that is shown first. */
  initialIndex?: number;
  renderTabBar: (bar: TabBarProps<Route>) => ReactNode;
  /** Only the scene that is shown is drawn, so that the page is never longer than it. */
  renderScene: (route: Route) => ReactNode;
}

/** Tabs in the middle of a page that scrolls as a whole. */
export function SectionTabs<Route extends TabRoute>({
  routes,
  initialIndex = 0,
  renderTabBar,
  renderScene,
}: SectionTabsProps<Route>) {
  const [index, setIndex] = useState(initialIndex);
  const position = useSharedValue(initialIndex);
  const jumpTo = (key: string) => {
    const next = routes.findIndex((route) => route.key === key);
    setIndex(next);
    position.set(withTiming(next));
  };
  const route = routes[index];
  return (
    <>
      {renderTabBar({ navigationState: { index, routes }, position, jumpTo })}
      {route && (
        <View role="tabpanel" aria-label={route.title}>
          {renderScene(route)}
        </View>
      )}
    </>
  );
}
