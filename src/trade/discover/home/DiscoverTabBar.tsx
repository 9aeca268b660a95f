/*
 * Draws the row of tabs and turns a pressed key into an index for the parent, which owns the
 * selection. The scroll offset arrives as a shared value, so the bar can change colour during a
 * scroll without a React render.
 */
import { memo } from 'react';
import { type SharedValue, useDerivedValue } from 'react-native-reanimated';

import { TabItem } from '@/ui/tabs/TabStrip';
import { ZUITabBar } from '@/ui/tabs/ZUITabBar';
import { useTheme } from '@/ui/theme/useTheme';

import type { DiscoverTab } from './discoverTabs';

/**
 * Also subtracted from the viewport height by the tab container, so the bar and the page's minimum
 * height change together.
 */
export const TAB_HEIGHT = 44;

interface DiscoverTabBarProps {
  tabs: readonly DiscoverTab[];
  index: number;
  onIndexChange: (index: number) => void;
  offsetY: SharedValue<number>;
  /** Beyond it the bar touches the navy one above, and turns navy too. */
  headerScrollDistance: number;
}

export const DiscoverTabBar = memo(function DiscoverTabBar({
  tabs,
  index,
  onIndexChange,
  offsetY,
  headerScrollDistance,
}: DiscoverTabBarProps) {
  const { colors } = useTheme();
  // Strictly greater: with a distance of 125, an offset of 125 still gives false and 126 gives
  // true.
  const isScrolled = useDerivedValue(() => offsetY.get() > headerScrollDistance);
  const position = useDerivedValue(() => index);
  const jumpTo = (key: string) => {
    const next = tabs.findIndex((tab) => tab.key === key);
    // Pressing the tab already shown reports nothing to the parent.
    if (next !== index) onIndexChange(next);
  };
  return (
    <ZUITabBar
      condensed
      capitalizeLabel={false}
      navigationState={{ index, routes: tabs }}
      position={position}
      jumpTo={jumpTo}
      isDarkThemeAnimated={isScrolled}
      containerStyle={{ backgroundColor: colors.G01 }}
      contentContainerStyle={tabs.length > 3 && styles.spread}
      renderTabBarItem={(item) => <TabItem {...item} style={styles.tab} />}
    />
  );
});

const styles = {
  spread: { justifyContent: 'space-between' },
  tab: { minWidth: 44, minHeight: TAB_HEIGHT, alignItems: 'stretch', paddingHorizontal: 4 },
} as const;
