import {
  type LinkingOptions,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ReactNode, Suspense, useEffect, useState } from 'react';

import { ErrorBoundaryWrapper } from '@/app/errors/ErrorBoundaryWrapper';
import { loadLinks } from '@/app/links/load';
import { noteAct } from '@/app/navigation/customerStep';
import { followPages } from '@/app/navigation/followPages';
import { navigationRef, registerPrefetch } from '@/app/navigation/navigation';
import { partOf, sidePartOf } from '@/app/navigation/partOf';
import { useInitialNavigation } from '@/app/startup/useInitialNavigation';
import { type RouteName, Routes } from '@/constants/routes';
import { loadHomePages } from '@/home/load';
import { SentryServiceClass } from '@/services/crashReportingSetup';
import { useAppSelector } from '@/store/hooks';
import { getIsUserAuthenticated, selectIsAppLaunched } from '@/store/ui/selectors';
import { getIsAtOnboardingCompleted, selectIsAccountKnown } from '@/store/user/selectors';
import { Loader } from '@/ui/feedback/Loader';
import { toasts } from '@/ui/feedback/toastQueue';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { legacyColors } from '@/ui/theme/legacyColors';
import { makeStyles } from '@/ui/theme/useTheme';
import { camelToHyphen } from '@/utils/text';

import { SETTLING_TIME } from './dashboard/home';
import { loadDashboard } from './dashboard/screens';
import { screens } from './screens';
import { useNoConnection } from './useNoConnection';

const Stack = createNativeStackNavigator<ParamListBase>();
const Links = sidePartOf(loadLinks)((links) => links.Links);

for (const [name, { prefetch }] of Object.entries(screens))
  if (prefetch) registerPrefetch(name, prefetch);

/**
 * A browser shows where somebody is, by name only: parameters may hold codes, addresses and amounts. Reading the
 * address back isn't possible either, since the app always begins with its start. Links come in by `Links`,
 * on phones too.
 */
const linking: LinkingOptions<ParamListBase> = {
  prefixes: [],
  getInitialURL: () => null,
  subscribe: () => () => {},
  getStateFromPath: () => undefined,
  getPathFromState: ({ routes, index }) =>
    `/${camelToHyphen(routes[index ?? routes.length - 1]?.name ?? '')}`,
};

/** Logging in or out takes screens away; the navigator then leaves those that are gone. */
export function RootScreens() {
  const styles = useStyles();
  const isAuthenticated = useAppSelector(getIsUserAuthenticated);
  // Logging out forgets that the app was launched, but what the start fetched is still there.
  const isLaunched = useAppSelector(selectIsAppLaunched);
  const [hasStarted, setHasStarted] = useState(false);
  if (isLaunched && !hasStarted) setHasStarted(true);
  const guestRoute = useInitialNavigation(false);
  const first = isAuthenticated ? Routes.DASHBOARD : hasStarted ? guestRoute : Routes.SPLASH;
  const [isReady, setReady] = useState(false);
  useNoConnection(isReady);
  useEffect(followPages, []);
  // Nobody else is told what became of a customer's money.
  useEffect(() => (isAuthenticated ? () => toasts.clear() : undefined), [isAuthenticated]);
  useTimeout(
    () => void loadDashboard(),
    hasStarted && !isAuthenticated ? SETTLING_TIME : undefined,
  );
  const side = isAuthenticated ? 'customers' : 'guests';
  const visible = Object.entries(screens)
    .filter(
      ([, entry]) => entry.for === 'everybody' || (entry.for !== 'guests') === isAuthenticated,
    )
    .sort(([a], [b]) => Number(b === first) - Number(a === first));
  return (
    <>
      <Links />
      <NavigationContainer
        ref={navigationRef}
        linking={linking}
        onReady={() => {
          setReady(true);
          SentryServiceClass.routingInstrumentation.registerNavigationContainer(navigationRef);
        }}
        documentTitle={{ enabled: false }}
      >
        <Stack.Navigator
          screenOptions={{
            animation: 'slide_from_right',
            headerShown: false,
            contentStyle: { backgroundColor: legacyColors.BG_PRIMARY },
            orientation: 'portrait',
          }}
          screenListeners={({ navigation }) => ({
            // A page that the app closes has left the stack by then, and only a swipe takes one from the front.
            transitionStart: ({ data }: { data?: { closing?: boolean } }) => {
              if (data?.closing && navigation.isFocused()) noteAct();
            },
          })}
          screenLayout={({ children, route }) => (
            <ErrorBoundaryWrapper>
              <Suspense fallback={<Loader style={isAuthenticated && styles.page} />}>
                {screens[route.name as RouteName]?.for === 'accountHolders' ? (
                  <ForAccountHolders>{children}</ForAccountHolders>
                ) : (
                  children
                )}
              </Suspense>
            </ErrorBoundaryWrapper>
          )}
        >
          {visible.map(([name, { screen, options, initialParams }]) => (
            <Stack.Screen
              key={name}
              name={name}
              component={screen}
              options={options}
              initialParams={initialParams}
              // What a guest had open isn't what a customer comes back to, nor the other way round.
              navigationKey={side}
            />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </>
  );
}

const AccountToOpen = partOf(loadHomePages)((home) => home.AccountToOpen);

function ForAccountHolders({ children }: { children: ReactNode }) {
  const hasNone = useAppSelector(
    (state) => selectIsAccountKnown(state) && !getIsAtOnboardingCompleted(state),
  );
  return hasNone ? <AccountToOpen /> : children;
}

const useStyles = makeStyles(({ colors }) => ({
  // While a customer's screen loads: the stack's own navy would flash between two light pages.
  page: { backgroundColor: colors.G01 },
}));
