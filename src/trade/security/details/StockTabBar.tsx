import { View } from 'react-native';

import { stockTabBarTestIDs } from '@/trade/security/testIds';
import { TabItem, TabStrip } from '@/ui/tabs/TabStrip';
import type { TabBarProps } from '@/ui/tabs/TabView';
import { darkTheme, lightTheme, useTheme } from '@/ui/theme/useTheme';

export const TAB_BAR_HEIGHT = 44;

export interface StockTab {
  key: 'overview' | 'analysis' | 'news';
  title: string;
}

const TAB_IDS = {
  overview: stockTabBarTestIDs.OVERVIEW_TAB,
  analysis: stockTabBarTestIDs.ANALYSIS_TAB,
  news: stockTabBarTestIDs.NEWS_TAB,
};

function getTabTextColorWorklet(isSelected: boolean, isDark: boolean) {
  'worklet';
  if (isDark) return isSelected ? 'W01' : 'B08';
  return isSelected ? 'B01' : 'B07';
}

/** Light inside the overview; dark where it hangs under the dark navigation bar. */
export function StockTabBar({
  isDark = false,
  ...bar
}: TabBarProps<StockTab> & { isDark?: boolean }) {
  const { colors, spacing } = useTheme();
  // The dark bar is navy in both themes.
  const roles = isDark ? { ...darkTheme.colors, W01: lightTheme.colors.W01 } : colors;
  const colorOf = (isSelected: boolean) => roles[getTabTextColorWorklet(isSelected, isDark)];
  return (
    <TabStrip
      {...bar}
      activeColor={colorOf(true)}
      inactiveColor={colorOf(false)}
      pressColor={isDark ? darkTheme.colors.B06 : undefined}
      indicatorStyle={{ backgroundColor: colorOf(true) }}
      tabStyle={{ minHeight: TAB_BAR_HEIGHT, paddingHorizontal: spacing.s1 }}
      testID={stockTabBarTestIDs.TAB_BAR}
      style={
        isDark
          ? { backgroundColor: colors.header }
          : { borderBottomWidth: 1, borderBottomColor: colors.B05 }
      }
      renderTabBarItem={(item) => (
        <View testID={TAB_IDS[item.route.key]}>
          <TabItem {...item} />
        </View>
      )}
    />
  );
}
