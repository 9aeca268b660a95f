import { type ComponentType, type ReactNode, Suspense, useDeferredValue } from 'react';

import { ErrorBoundaryWrapper } from '@/app/errors/ErrorBoundaryWrapper';
import { Loader } from '@/ui/feedback/Loader';

import { TabBar, type TabOfBar } from './TabBar';
import { createTabNavigator } from './TabNavigator';

export interface Tab extends TabOfBar {
  screen: ComponentType;
}

const Tabs = createTabNavigator();

interface TabSetProps {
  tabs: Tab[];
  /** Away while something asks for all attention. */
  tabBarVisible?: boolean;
}

/** A region's home: its pages, and the bar that opens them. */
export function TabSet({ tabs, tabBarVisible = true }: TabSetProps) {
  return (
    <Tabs.Navigator
      bar={(openRoute, navigate) => (
        <TabBar tabs={tabs} openRoute={openRoute} isVisible={tabBarVisible} navigate={navigate} />
      )}
      screenLayout={({ children, route }) => (
        <ErrorBoundaryWrapper>
          <Suspense fallback={<Loader />}>
            {route.name === tabs[0]?.route ? children : <AfterPress>{children}</AfterPress>}
          </Suspense>
        </ErrorBoundaryWrapper>
      )}
      backBehavior="firstRoute"
    >
      {tabs.map(({ route, screen }) => (
        <Tabs.Screen key={route} name={route} component={screen} />
      ))}
    </Tabs.Navigator>
  );
}

/** Answers the press on a tab before its page is drawn for the first time. */
function AfterPress({ children }: { children: ReactNode }) {
  const isAnswered = useDeferredValue(true, false);
  return isAnswered ? children : <Loader />;
}
