/*
 * Shows a set of tabs and leaves the content of each to the caller's renderTab. The selected index
 * is local state: a tab change goes through choose, which stores the index and then reports the
 * title to the caller. The bar is either a second-row variant or a strip that becomes scrollable
 * from three tabs up.
 */
import { type ReactNode, useState } from 'react';

import type { MethodTab } from '@/funding/add-funds/legacy/tables/records';
import { TabStrip } from '@/ui/tabs/TabStrip';
import { TabView } from '@/ui/tabs/TabView';
import { TopMoversTabBar } from '@/ui/tabs/TopMoversTabBar';
import { makeStyles } from '@/ui/theme/useTheme';

import { testIds } from './testIds';

interface MethodTabsProps {
  tabs: readonly MethodTab[];
  /** The first tab stands in for one that isn't there. */
  defaultTab?: string;
  isSecondRow?: boolean;
  onTabClick: (title: string) => void;
  renderTab: (tab: MethodTab) => ReactNode;
}

export function MethodTabs({
  tabs,
  defaultTab,
  isSecondRow,
  onTabClick,
  renderTab,
}: MethodTabsProps) {
  const styles = useStyles();
  // findIndex gives -1 for a missing or unknown defaultTab, and Math.max lifts that to 0. The
  // initialiser runs on mount only, so a later change of defaultTab doesn't move the selection.
  const [index, setIndex] = useState(() =>
    Math.max(
      0,
      tabs.findIndex(({ key }) => key === defaultTab),
    ),
  );
  // Reports the title, not the key, and an empty string when no tab has that index.
  const choose = (next: number) => {
    setIndex(next);
    onTabClick(tabs[next]?.title ?? '');
  };
  return (
    <TabView
      lazy
      // Two rows would compete for the same swipe.
      swipeEnabled={false}
      navigationState={{ index, routes: tabs }}
      renderTabBar={(bar) =>
        isSecondRow ? (
          <TopMoversTabBar {...bar} testID={testIds.FUNDS_TAB} containerBackground={styles.pills} />
        ) : (
          <TabStrip
            {...bar}
            scrollEnabled={tabs.length > 2}
            testID={testIds.ADD_FUNDS_TAB_TITLE}
            style={styles.bar}
          />
        )
      }
      renderScene={({ route }) => renderTab(route)}
      onIndexChange={choose}
    />
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  bar: { backgroundColor: 'transparent' },
  pills: {
    alignSelf: 'stretch',
    marginTop: spacing.s2,
    marginLeft: spacing.s2,
    backgroundColor: 'transparent',
  },
}));
