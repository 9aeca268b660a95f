import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';

import { deviceUtils } from '@/ui/theme/device';
import { shadowStyle, type Theme, useTheme } from '@/ui/theme/useTheme';

/** The options that all tab sets share. */
export const getTabBarOptions = (
  tabBarVisible: boolean,
  theme: Theme,
): BottomTabNavigationOptions => {
  const { colors, spacing } = theme;
  return {
    headerShown: false,
    tabBarLabelPosition: 'below-icon',
    tabBarActiveTintColor: colors.B07,
    tabBarInactiveTintColor: colors.B01,
    tabBarItemStyle: { flexGrow: 1 },
    tabBarStyle: tabBarVisible
      ? {
          borderTopWidth: 0,
          paddingTop: spacing.s2,
          backgroundColor: colors.G01,
          alignItems: 'center',
          ...shadowStyle(3, theme),
          ...(deviceUtils.isAndroid && { height: 60, paddingBottom: spacing.s2 }),
        }
      : { display: 'none' },
  };
};

export const useTabBarOptions = ({ tabBarVisible = true } = {}) =>
  getTabBarOptions(tabBarVisible, useTheme());
