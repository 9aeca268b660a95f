import { NavigationContainer, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { navigationRef } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import { LocalizationProvider } from '@/localisation/LocalizationProvider';
import type { AppStore } from '@/store/makeStore';
import { ZUIToast } from '@/ui/feedback/ZUIToast';
import { pressThrottle } from '@/ui/hooks/useThrottleFunction';

// Tests press faster than fingers.
pressThrottle.time = 0;

const Stack = createNativeStackNavigator();

/** Stands for every screen that is opened: `navigationRef.getCurrentRoute()` tells which, and with what. */
const Destination = () => <Text>{useRoute().name}</Text>;

/** Where `whileAway` goes. */
export const OTHER_PAGE = Routes.FAQ;

interface Options {
  params?: object;
  /** The routes that the screen may open. */
  destinations?: readonly string[];
}

/** One screen over a store of the caller's, which `signIn` makes. */
export function renderScreen(
  store: AppStore,
  Screen: ComponentType,
  { params, destinations = [] }: Options = {},
) {
  const metrics = {
    frame: { x: 0, y: 0, width: 390, height: 844 },
    insets: { top: 0, left: 0, right: 0, bottom: 0 },
  };
  return render(
    <SafeAreaProvider initialMetrics={metrics}>
      <Provider store={store}>
        <LocalizationProvider>
          <NavigationContainer ref={navigationRef}>
            <Stack.Navigator>
              <Stack.Screen name="ScreenInTest" component={Screen} initialParams={params} />
              {[...new Set([OTHER_PAGE, ...destinations])].map((name) => (
                <Stack.Screen key={name} name={name} component={Destination} />
              ))}
            </Stack.Navigator>
          </NavigationContainer>
          <ZUIToast />
        </LocalizationProvider>
      </Provider>
    </SafeAreaProvider>,
  );
}
