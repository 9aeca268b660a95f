import type { Reducer } from '@reduxjs/toolkit';
import { cleanupAsync } from '@testing-library/react-native';
import { persistReducer, persistStore } from 'redux-persist';

import { initialState as initState } from '@/app/init/store/slice';
import { ActRoutes, Routes } from '@/constants/routes';
import { setNotificationBanner, updateUserLocalePreferences } from '@/localisation/store/slice';
import { crashReporter } from '@/platform/crashReporter';
import { secrets } from '@/platform/secrets';
import { storage } from '@/platform/storage';
import { openScreen } from '@/testing/openScreen';
import { readPage } from '@/testing/page';
import { renderRoot } from '@/testing/renderApp';
import { settle } from '@/testing/settle';

import { makeStore } from './makeStore';
import { persistConfig } from './persistence';
import type { Portfolio } from './portfolio/records';
import { setPortfolioDetails } from './portfolio/slice';
import { persisted, rootReducer, type RootState } from './rootReducer';
import { updateUserDetails } from './user/slice';

const KEY = 'persist:root';
const profile = { email: 'mei@demo.example', firstName: 'Mei', isLoggedIn: true };

/** The state as a phone holds it: each slice is a text inside the text. */
function keep(version: number, slices: Record<string, unknown>) {
  const texts = Object.entries({ ...slices, _persist: { version, rehydrated: true } }).map(
    ([key, slice]) => [key, typeof slice === 'string' ? slice : JSON.stringify(slice)],
  );
  storage.set(KEY, JSON.stringify(Object.fromEntries(texts)));
}

/** A start of the app over what is stored. */
async function start(reducer: Reducer<RootState> = rootReducer) {
  const store = makeStore(persistReducer(persistConfig, reducer) as never);
  const persistor = persistStore(store);
  while (!persistor.getState().bootstrapped) await Promise.resolve();
  return { store, persistor };
}

beforeEach(() => {
  storage.clearAll();
  secrets.set('accessToken', '');
  crashReporter.records.length = 0;
});

test.each([0, 1])('a state of version %i loads, but for the start data', async (version) => {
  keep(version, {
    initReducer: { isLoading: false, isDataLoaded: true, data: { bankDetails: 'of another form' } },
    userReducer: { profile },
    appReducer: { appCountry: 'hk', appLanguage: 'zh' },
  });
  const state = (await start()).store.getState();
  expect(state.initReducer).toEqual(initState);
  expect(state.userReducer.profile).toMatchObject(profile);
  expect(state.appReducer).toMatchObject({ appCountry: 'hk', appLanguage: 'zh' });
});

test('a token that lay in the stored state moves to the secrets', async () => {
  keep(2, { userReducer: { profile: { ...profile, accessToken: 'planted' } } });
  const { store, persistor } = await start();
  expect(store.getState().userReducer.profile.accessToken).toBe('planted');

  store.dispatch(updateUserDetails({ ...store.getState().userReducer.profile, firstName: 'May' }));
  await persistor.flush();
  expect(storage.getString(KEY)).toContain('May');
  expect(storage.getString(KEY)).not.toContain('planted');
  expect(secrets.get('accessToken')).toBe('planted');
});

test('a portfolio is stored without its history, and counts as not fetched', async () => {
  const { store, persistor } = await start();
  const data = { id: 7, name: 'Retirement', historicalData: [{ nav: 123.45 }] } as Portfolio;
  store.dispatch(setPortfolioDetails({ portfolioId: 7, data }));
  await persistor.flush();

  const { portfolios, isPortfolioDetailsFetched } = (await start()).store.getState()
    .portfolioReducer;
  expect(portfolios).toEqual([{ id: 7, name: 'Retirement' }]);
  expect(isPortfolioDetailsFetched).toEqual({});
});

test('a message that was open when the app was closed isn’t shown again', async () => {
  const { store, persistor } = await start();
  const message = { open: true, title: '', message: 'Transferred', type: 'success' };
  store.dispatch(setNotificationBanner(message));
  store.dispatch(updateUserLocalePreferences({ countryCode: 'hk' }));
  await persistor.flush();
  const { appReducer } = (await start()).store.getState();
  expect(appReducer).toMatchObject({ appCountry: 'hk', notificationBanner: { open: false } });
});

test('nulls in a stored list are dropped', async () => {
  const apple = { ticker: 'AAPL', country: 'US' };
  keep(2, { atUserReducer: { recentSearcheStocks: [null, apple] } });
  const { atUserReducer } = (await start()).store.getState();
  expect(atUserReducer.recentSearcheStocks).toEqual([apple]);
});

test('the stored test accounts replace those of the build', async () => {
  const fresh = rootReducer(undefined, { type: 'start' });
  const accounts = (sg: Record<string, number>) => ({
    ...fresh.urlReducer,
    uatAccounts: { sg, hk: {}, au: {} },
  });
  const built = { ...fresh, urlReducer: accounts({ 'new@demo.example': 0 }) };
  const used = accounts({ 'used@demo.example': 3 });
  keep(2, { urlReducer: used });
  const { store } = await start((state) => state ?? built);
  expect(store.getState().urlReducer).toEqual(used);
});

test('a slice that nobody has listed is not stored', async () => {
  const withNewSlice = (state: RootState | undefined) =>
    state ?? { ...rootReducer(undefined, { type: 'start' }), newSlice: { of: 'the customer' } };
  const persistor = persistStore(makeStore(persistReducer(persistConfig, withNewSlice) as never));
  while (!persistor.getState().bootstrapped) await Promise.resolve();
  await persistor.flush();
  expect(storage.getString(KEY)).toContain('userReducer');
  expect(storage.getString(KEY)).not.toContain('newSlice');
});

test('a slice that can’t be read starts afresh, the others stay', async () => {
  keep(2, { userReducer: '{"profile":{"ema', appReducer: { appCountry: 'au', appLanguage: 'en' } });
  const state = (await start()).store.getState();
  expect(state.userReducer.profile.isLoggedIn).toBeFalsy();
  expect(state.appReducer.appCountry).toBe('au');
  expect(crashReporter.records).toHaveLength(1);
});

test('a state that can’t be read at all is a fresh start', async () => {
  storage.set(KEY, 'not a state');
  const { store } = await start();
  expect(store.getState().appReducer.appCountry).toBe('sg');
  expect(crashReporter.records).toHaveLength(1);
});

test('with a full storage the app works on and reports it once', async () => {
  const set = jest.spyOn(storage, 'set').mockImplementation(() => {
    throw new Error('QuotaExceededError');
  });
  const { store, persistor } = await start();
  store.dispatch(updateUserLocalePreferences({ countryCode: 'hk' }));
  store.dispatch(updateUserLocalePreferences({ countryCode: 'au' }));
  await persistor.flush();
  expect(store.getState().appReducer.appCountry).toBe('au');
  expect(crashReporter.records).toHaveLength(1);

  set.mockRestore();
  store.dispatch(updateUserLocalePreferences({ countryCode: 'hk' }));
  await persistor.flush();
  expect(storage.getString(KEY)).toContain('hk');
});

const change = (part: unknown, by: (inner: unknown) => unknown): unknown => {
  if (typeof part !== 'object' || part === null) return part;
  if (Array.isArray(part)) return part.map(by);
  return Object.fromEntries(Object.entries(part).map(([key, inner]) => [key, by(inner)]));
};
const empty = (part: unknown) => {
  if (typeof part !== 'object' || part === null) return part;
  return Array.isArray(part) ? [] : {};
};

const DAMAGES: Record<string, (slice: unknown) => unknown> = {
  none: (slice) => slice,
  'an empty slice': empty,
  'empty fields': (slice) => change(slice, empty),
  'empty parts of fields': (slice) => change(slice, (field) => change(field, empty)),
  'null as a slice': () => null,
  'null in all fields': (slice) => change(slice, () => null),
  'null in all parts of fields': (slice) => change(slice, (field) => change(field, () => null)),
  'text in all fields': (slice) => change(slice, () => 'of another form'),
};

describe('the app opens', () => {
  let used: Record<string, unknown> = {};
  beforeAll(async () => {
    const { store } = await openScreen('mei', ActRoutes.BANK_DETAILS);
    const state = store.getState();
    used = Object.fromEntries(persisted.map((key) => [key, state[key]]));
    await cleanupAsync();
  });

  test.each(persisted)('whatever is stored of the %s', async (slice) => {
    const closed: unknown[] = [];
    for (const [kind, damage] of Object.entries(DAMAGES)) {
      keep(2, { ...used, [slice]: damage(used[slice]) });
      const { store } = await start();
      renderRoot(store);
      await settle();
      const route = readPage().routes.at(-1);
      if (route !== Routes.LOGIN_PASSWORD && route !== Routes.APP_INTRO) closed.push([kind, route]);
      await cleanupAsync();
    }
    expect(closed).toEqual([]);
  });
});
