import { NavigationContainer, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, configure, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { navigationRef } from '@/app/navigation/navigation';
import { COUNTRIES, type Country, LANGUAGES } from '@/constants/countries';
import { UserFlags } from '@/constants/flags';
import { ProductEnum } from '@/constants/products';
import { OnboardingRoutes, Routes } from '@/constants/routes';
import { LocalizationProvider } from '@/localisation/LocalizationProvider';
import { selectAppLocale } from '@/localisation/store/selectors';
import { updateUserLocalePreferences } from '@/localisation/store/slice';
import { eventRecord } from '@/platform/marketing';
import { makeStore } from '@/store/makeStore';
import { selectUserFlag } from '@/store/user/selectors';
import { setUserFlag } from '@/store/user/slice';
import { pressThrottle } from '@/ui/hooks/useThrottleFunction';

import { WelcomeScreen } from './WelcomeScreen';

configure({ asyncUtilTimeout: 20_000 });
pressThrottle.time = 0;

const Stack = createNativeStackNavigator();
const Destination = () => <Text>{JSON.stringify(useRoute().params)}</Text>;

function renderWelcome(countryCode: Country) {
  const store = makeStore();
  store.dispatch(updateUserLocalePreferences({ countryCode, languageCode: LANGUAGES.ENGLISH }));
  const metrics = {
    frame: { x: 0, y: 0, width: 390, height: 844 },
    insets: { top: 0, left: 0, right: 0, bottom: 0 },
  };
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <Provider store={store}>
        <LocalizationProvider>
          <NavigationContainer ref={navigationRef}>
            <Stack.Navigator>
              <Stack.Screen name={Routes.APP_INTRO} component={WelcomeScreen} />
              <Stack.Screen name={OnboardingRoutes.ONBOARDING_CONTAINER} component={Destination} />
            </Stack.Navigator>
          </NavigationContainer>
        </LocalizationProvider>
      </Provider>
    </SafeAreaProvider>,
  );
  return store;
}

async function press(role: 'button' | 'radio', name: string | RegExp) {
  const element = await screen.findByRole(role, { name });
  await act(async () => fireEvent.press(element));
}

test.each([
  [COUNTRIES.SG, OnboardingRoutes.SIGN_UP],
  [COUNTRIES.HK, OnboardingRoutes.CREATE_ACCOUNT],
  [COUNTRIES.AU, OnboardingRoutes.CREATE_ACCOUNT],
])('a newcomer in %s gets to a sign-up that the region has', async (country, first) => {
  renderWelcome(country);
  await press('button', 'Get started');
  expect(await screen.findByText(new RegExp(`"screen":"${first}"`))).toBeOnTheScreen();
  const clicks = eventRecord.filter(
    ({ sink, name }) => sink === 'attribution' && name !== 'screen_load',
  );
  expect(clicks.slice(-2).map(({ name }) => name)).toEqual([
    'intro_page_clicks',
    'ac_onboarding_new_start',
  ]);
});

test('a new region brings its own language and product', async () => {
  const store = renderWelcome(COUNTRIES.HK);
  const value = ProductEnum.WEALTH;
  act(() => {
    store.dispatch(setUserFlag({ flag: UserFlags.LAST_VISITED_PRODUCT, value }));
  });

  await press('button', /^Change region/);
  await press('radio', '繁體中文');
  // Australia isn't offered in Chinese.
  await press('radio', '澳洲');
  await press('button', 'Save');

  await waitFor(() =>
    expect(selectAppLocale(store.getState())).toEqual({ appCountry: 'au', appLanguage: 'en' }),
  );
  expect(selectUserFlag(store.getState(), UserFlags.LAST_VISITED_PRODUCT)).toBe(
    ProductEnum.ACTIVE_TRADING,
  );
});

test('a choice that was not saved is forgotten', async () => {
  const store = renderWelcome(COUNTRIES.SG);
  await press('button', /^Change region/);
  await press('radio', 'Hong Kong');
  await press('button', 'Close');
  await press('button', /^Change region/);
  expect(await screen.findByRole('radio', { name: 'Singapore' })).toBeChecked();
  expect(selectAppLocale(store.getState()).appCountry).toBe(COUNTRIES.SG);
});
