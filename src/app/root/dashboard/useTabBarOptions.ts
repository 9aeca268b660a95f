import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { deviceUtils } from '@/ui/theme/device';
import { shadowStyle, type Theme, useTheme } from '@/ui/theme/useTheme';

const HEIGHT = 60;

/** The options that all tab sets share. */
const getTabBarOptions = (
  bottomInset: number,
  tabBarVisible: boolean,
  theme: Theme,
): BottomTabNavigationOptions => {
  const { colors, spacing, typescale } = theme;
  return {
    headerShown: false,
    // Seen while a tab's screen loads.
    sceneStyle: { backgroundColor: colors.G01 },
    tabBarLabelPosition: 'below-icon',
    tabBarActiveTintColor: colors.B07,
    tabBarInactiveTintColor: colors.B01,
    tabBarItemStyle: { flexGrow: 1, padding: 0 },
    tabBarLabelStyle: typescale['Caption2-Semi'],
    tabBarStyle: tabBarVisible
      ? {
          borderTopWidth: 0,
          paddingTop: spacing.s2,
          backgroundColor: colors.G01,
          ...shadowStyle(3, theme),
          // Android draws its own bar over the app's foot.
          ...(deviceUtils.isAndroid && {
            height: HEIGHT + bottomInset,
            paddingBottom: spacing.s2 + bottomInset,
          }),
        }
      : { display: 'none' },
  };
};

export const useTabBarOptions = ({ tabBarVisible = true } = {}) =>
  getTabBarOptions(useSafeAreaInsets().bottom, tabBarVisible, useTheme());
