/*
 * Opens the screen with its web view and plays the page's part by firing the events that a real
 * page would cause. What is checked is the app route that follows, the text sent to the crash
 * reporter, and the encoding and removal of the token. After each reported address the tests wait
 * for the app to settle, since the route is read straight afterwards.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import { crashReporter } from '@/platform/crashReporter';
import { getAccessToken } from '@/store/user/selectors';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';

import { futureValueAddress, withoutToken } from './pageAddress';

const portfolioId = 100_101;
const SITE = 'https://web.example/dashboard/portfolio/100101';

const open = () => openScreen('mei', Routes.FUTURE_VALUE, { portfolioId, sourceScreen: 'Home' });
const page = () => screen.getByLabelText('Forecast');
const route = () => navigationRef.getCurrentRoute();
/**
 * The address stands both at the top level and in nativeEvent, so one helper serves both kinds of
 * event, whichever place the handler's address is taken from.
 */
async function report(how: 'navigationStateChange' | 'message', url: string) {
  fireEvent(page(), how, { url, nativeEvent: { url, data: 'statechange' } });
  await settle();
}

// The first row matches both page tests and must end at adding funds, so it holds the order in
// which they are made. The last row shows that a message alone doesn't lead to adding funds.
test.each([
  ['navigationStateChange', '/overview/add-funds', Routes.ADD_FUNDS],
  ['navigationStateChange', '/overview', Routes.ACTIVE_PORTFOLIO],
  ['navigationStateChange', '/history', Routes.FUTURE_VALUE],
  ['message', '/overview', Routes.ACTIVE_PORTFOLIO],
  ['message', '/add-funds', Routes.FUTURE_VALUE],
] as const)('%s at %s leads to %s', async (how, path, name) => {
  await open();
  await report(how, SITE + path);
  expect(route()).toMatchObject({ name, params: { portfolioId } });
});

test('who comes back from adding funds isn’t sent there again, until they ask anew', async () => {
  await open();
  await report('navigationStateChange', `${SITE}/add-funds`);
  expect(route()?.params).toMatchObject({ previousScreen: 'FutureValue', sourceScreen: 'Home' });
  act(() => navigationRef.goBack());
  await report('navigationStateChange', `${SITE}/add-funds`);
  expect(route()?.name).toBe(Routes.FUTURE_VALUE);

  // Another address in between replaces the remembered one, so the next add-funds address counts
  // as new.
  await report('navigationStateChange', SITE);
  await report('navigationStateChange', `${SITE}/add-funds`);
  expect(route()?.name).toBe(Routes.ADD_FUNDS);
});

test('a page that fails is reported without the token', async () => {
  const { store } = await open();
  const url: string = page().props.source.uri;
  expect(url).toContain(encodeURIComponent(getAccessToken(store.getState())));
  fireEvent(page(), 'error', { nativeEvent: { url, description: `No answer from ${url}` } });
  // The token is the last part of the address, so cutting all that follows "token=" leaves the
  // expected text.
  const bare = url.replace(/token=.*/, 'token=');
  expect(crashReporter.records.at(-1)?.text).toBe(
    `Could not open webview url: ${bare} description: No answer from ${bare}`,
  );
});

test('a token with signs in it is encoded, and removed in each of its forms', () => {
  // Encoded once, "+" becomes %2B, and encoded twice %252B. With all three forms gone, just the
  // two bars are left.
  const token = 'a+b/c=&';
  const address = futureValueAddress('https://web.example', 1, token);
  expect(new URL(address).searchParams.get('token')).toBe(token);
  expect(withoutToken(`${token}|a%2Bb%2Fc%3D%26|a%252Bb%252Fc%253D%2526`, token)).toBe('||');
});
