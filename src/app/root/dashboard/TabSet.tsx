import {
  type BottomTabBarButtonProps,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import type { ParamListBase } from '@react-navigation/native';
import type { ComponentType } from 'react';
import type { AccessibilityRole } from 'react-native';

import type { IconComponent } from '@/forms-charts/icons/createIcon';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';

import { useTabBarOptions } from './useTabBarOptions';

export interface Tab {
  route: string;
  label: string;
  testID: string;
  icon: { plain: IconComponent; filled: IconComponent };
  screen: ComponentType;
  onPress?: () => void;
}

const Tabs = createBottomTabNavigator<ParamListBase>();

/** The bar at the foot of a region's home. */
export function TabSet({ tabs, tabBarVisible }: { tabs: Tab[]; tabBarVisible?: boolean }) {
  const options = useTabBarOptions({ tabBarVisible });
  return (
    <Tabs.Navigator screenOptions={options} backBehavior="firstRoute">
      {tabs.map(({ route, label, testID, icon, screen, onPress }) => (
        <Tabs.Screen
          key={route}
          name={route}
          component={screen}
          listeners={{ tabPress: onPress }}
          options={{
            title: label,
            tabBarButtonTestID: testID,
            tabBarButton: TabButton,
            tabBarIcon: ({ focused, color, size }) => {
              const Icon = focused ? icon.filled : icon.plain;
              return <Icon color={String(color)} width={size} />;
            },
          }}
        />
      ))}
    </Tabs.Navigator>
  );
}

function TabButton({ children, style, onPress, testID, ...rest }: BottomTabBarButtonProps) {
  return (
    <AnimatedRipple
      role="tab"
      aria-label={rest['aria-label']}
      aria-selected={rest['aria-selected']}
      accessibilityRole={rest.accessibilityRole as AccessibilityRole}
      testID={testID}
      // Leafing through the tabs is quick and does no harm.
      throttleTime={0}
      centreRipple
      onPress={(event) => onPress?.(event)}
      style={style}
    >
      {children}
    </AnimatedRipple>
  );
}
