import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type EventMapBase,
  type NavigationProp,
  type ParamListBase,
  type TabNavigationState,
  TabRouter,
  type TabRouterOptions,
  type TypedNavigator,
  useNavigationBuilder,
} from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { KeptPage, KeptPages } from '@/platform/KeptPage';
import { useTheme } from '@/ui/theme/useTheme';

type State = TabNavigationState<ParamListBase>;
type Id = string | undefined;
type Navigation = NavigationProp<ParamListBase, string, Id, State>;

type TabNavigatorProps = TabRouterOptions &
  DefaultNavigatorOptions<ParamListBase, Id, State, object, EventMapBase, Navigation> & {
    /** Draws the bar beneath the pages. A page that it opens keeps its parameters. */
    bar?: (openRoute: string, navigate: (route: string) => void) => ReactNode;
  };

/** Pages of which one is open. The others stay as they were left. */
function TabNavigator({ bar, ...options }: TabNavigatorProps) {
  const { state, descriptors, navigation, render } = useNavigationBuilder<
    State,
    TabRouterOptions,
    Record<never, () => void>,
    object,
    EventMapBase
  >(TabRouter, options);
  // Seen while a page loads.
  const ground = { backgroundColor: useTheme().colors.G01 };
  const open = state.routes[state.index];
  const [visited, setVisited] = useState<string[]>([]);
  if (open && !visited.includes(open.key)) setVisited([...visited, open.key]);
  return render(
    <View style={styles.whole}>
      <KeptPages style={styles.whole}>
        {state.routes.map(
          ({ key }) =>
            visited.includes(key) && (
              <KeptPage
                key={key}
                isOpen={key === open?.key}
                style={[StyleSheet.absoluteFill, ground]}
              >
                {descriptors[key]?.render()}
              </KeptPage>
            ),
        )}
      </KeptPages>
      {open && bar?.(open.name, (name) => navigation.navigate(name, undefined, { merge: true }))}
    </View>,
  );
}

export const createTabNavigator = createNavigatorFactory(TabNavigator) as () => TypedNavigator<{
  ParamList: ParamListBase;
  NavigatorID: Id;
  State: State;
  ScreenOptions: object;
  EventMap: EventMapBase;
  NavigationList: Record<string, Navigation>;
  Navigator: typeof TabNavigator;
}>;

const styles = StyleSheet.create({ whole: { flex: 1 } });
