import {
  type BottomTabBarButtonProps,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import { type ParamListBase, useIsFocused } from '@react-navigation/native';
import { type ComponentType, type ReactNode, Suspense, useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';

import { ErrorBoundaryWrapper } from '@/app/errors/ErrorBoundaryWrapper';
import { navigateUnchecked } from '@/app/navigation/navigation';
import type { IconComponent } from '@/forms-charts/icons/createIcon';
import { useAppDispatch } from '@/store/hooks';
import { Loader } from '@/ui/feedback/Loader';
import { setCovered } from '@/ui/hooks/setInert';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';

import { useTabBarOptions } from './useTabBarOptions';

export interface Tab {
  route: string;
  label: string;
  testID: string;
  icon: { plain: IconComponent; filled: IconComponent };
  screen: ComponentType;
  /** Has a bar of its own, which takes the place of this one. */
  hasOwnTabBar?: boolean;
  onPress?: () => void;
}

const Tabs = createBottomTabNavigator<ParamListBase>();

interface TabSetProps {
  tabs: Tab[];
  /** Away while something asks for all attention. */
  tabBarVisible?: boolean;
}

/** The bar at the foot of a region's home. */
export function TabSet({ tabs, tabBarVisible }: TabSetProps) {
  const dispatch = useAppDispatch();
  const options = useTabBarOptions({ tabBarVisible });
  const withoutBar = useTabBarOptions({ tabBarVisible: false });
  return (
    <Tabs.Navigator
      screenOptions={options}
      screenLayout={({ children, route }) => (
        <ErrorBoundaryWrapper>
          <TabPage>
            <Suspense fallback={<Loader />}>
              {route.name === tabs[0]?.route ? children : <AfterPress>{children}</AfterPress>}
            </Suspense>
          </TabPage>
        </ErrorBoundaryWrapper>
      )}
      backBehavior="firstRoute"
    >
      {tabs.map(({ route, label, testID, icon, screen, hasOwnTabBar, onPress }) => (
        <Tabs.Screen
          key={route}
          name={route}
          component={screen}
          listeners={({ navigation }) => ({
            tabPress: () => {
              onPress?.();
              // The navigator changes the tab by itself.
              if (!navigation.isFocused())
                navigateUnchecked({ dispatch, screen: route, navigate: () => {} });
            },
          })}
          options={{
            ...(hasOwnTabBar && withoutBar),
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

/** In a browser the pages of the other tabs are still there, out of sight: no key may lead into them. */
function TabPage({ children }: { children: ReactNode }) {
  const isOpen = useIsFocused();
  return (
    <View ref={(view) => setCovered(view, !isOpen)} style={styles.page}>
      {children}
    </View>
  );
}

/** Answers the press on a tab before its page is drawn for the first time. */
function AfterPress({ children }: { children: ReactNode }) {
  const isAnswered = useDeferredValue(true, false);
  return isAnswered ? children : <Loader />;
}

function TabButton({
  children,
  style,
  onPress,
  testID,
  'aria-label': label,
  'aria-selected': isSelected,
}: BottomTabBarButtonProps) {
  return (
    <AnimatedRipple
      role="tab"
      aria-label={label}
      aria-selected={isSelected}
      testID={testID}
      // Leafing through the tabs is quick and does no harm.
      throttleTime={0}
      centreRipple
      onPress={(event) => onPress?.(event)}
      style={[StyleSheet.flatten(style) as object, styles.button]}
    >
      {children}
    </AnimatedRipple>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, button: { padding: 0 } });
