import { NavigationContainer, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Provider } from 'react-redux';

import { Routes } from '@/constants/routes';
import { makeStore } from '@/store/makeStore';

import { navigationRef } from './navigation';
import { useAppNavigation } from './useAppNavigation';

const NOTICE = Routes.NO_INTERNET_CONNECTION;
const Stack = createNativeStackNavigator();
const screens: Record<string, ReturnType<typeof useAppNavigation>> = {};
function Screen() {
  const { name } = useRoute();
  const navigation = useAppNavigation();
  useEffect(() => {
    screens[name] = navigation;
  });
  return null;
}
const Steps = () => (
  <Stack.Navigator>
    {['first', 'second'].map((name) => (
      <Stack.Screen key={name} name={name} component={Screen} />
    ))}
  </Stack.Navigator>
);

describe.each(['goBack', 'pop'] as const)('%s under the notice of a lost connection', (way) => {
  test.each([
    [['first'], 'first', ['home', NOTICE], []],
    [['first', 'second'], 'second', ['home', 'steps', NOTICE], ['first']],
    [['first'], NOTICE, ['home', 'steps'], ['first']],
  ])('with the steps %j closes what %s stands for', (steps, from, left, stepsLeft) => {
    const inner = { index: steps.length - 1, routes: steps.map((name) => ({ name })) };
    const routes = [{ name: 'home' }, { name: 'steps', state: inner }, { name: NOTICE }];
    render(
      <Provider store={makeStore()}>
        <NavigationContainer ref={navigationRef} initialState={{ index: 2, routes }}>
          <Stack.Navigator>
            <Stack.Screen name="home" component={Screen} />
            <Stack.Screen name="steps" component={Steps} />
            <Stack.Screen name={NOTICE} component={Screen} />
          </Stack.Navigator>
        </NavigationContainer>
      </Provider>,
    );
    act(() => screens[from]?.[way]());
    const state = navigationRef.getRootState();
    expect(state?.routes.map(({ name }) => name)).toEqual(left);
    expect(state?.routes[1]?.state?.routes.map(({ name }) => name) ?? []).toEqual(stepsLeft);
  });
});
