import { persistReducer, persistStore } from 'redux-persist';

import { secrets } from '@/platform/secrets';
import { storage } from '@/platform/storage';
import { keyValueStorage } from '@/services/storage/keyValueStorage';

import { logout } from './actions';
import { makeStore } from './makeStore';
import { persistConfig } from './persistence';
import { rootReducer, type RootState } from './rootReducer';
import { updateUserDetails } from './user/slice';

let mockTab = new Map<string, string>();
jest.mock('@/platform/tabStorage', () => ({
  tabStorage: {
    getString: (key: string) => mockTab.get(key),
    set: (key: string, value: string) => mockTab.set(key, value),
    remove: (key: string) => mockTab.delete(key),
  },
}));

const greeting = { userId: '1', email: 'mei@demo.example', firstName: 'Mei', isLoggedIn: true };
const mei = { ...greeting, residentialData: { street: 'Orchard Road' } };
const wei = { userId: '2', email: 'wei@demo.example', isLoggedIn: true };
const outlivingTheTab = () =>
  storage
    .getAllKeys()
    .map((key) => storage.getString(key))
    .join();

/** Loads the page in a tab, and lets it store what the actions bring. */
async function load(tab: typeof mockTab, ...actions: { type: string }[]) {
  mockTab = tab;
  const store = makeStore(persistReducer<RootState>(persistConfig, rootReducer) as never);
  const persistor = persistStore(store);
  while (!persistor.getState().bootstrapped) await Promise.resolve();
  for (const action of actions) store.dispatch(action);
  await persistor.flush();
  return { user: store.getState().userReducer, persistor };
}

beforeEach(() => storage.clearAll());

test('personal data survives a reload; after the tab only the greeting is left', async () => {
  const tab = new Map();
  await load(tab, updateUserDetails(mei));
  keyValueStorage.setJSON('withdrawPayload', { account: '0123456789' });
  expect(outlivingTheTab()).not.toMatch(/Orchard|0123456789/);

  expect((await load(tab)).user.profile).toMatchObject(mei);
  expect(keyValueStorage.getJSON('withdrawPayload')).toEqual({ account: '0123456789' });

  expect((await load(new Map())).user.profile).toEqual({ ...greeting, accessToken: '' });
});

test('what an earlier version left in the clear goes with the next start', async () => {
  const userReducer = JSON.stringify({ profile: mei, kycDetails: { nric: 'S1234567D' } });
  const portfolioReducer = JSON.stringify({ name: 'Retirement' });
  const _persist = JSON.stringify({ version: 2 });
  storage.set('persist:root', JSON.stringify({ userReducer, portfolioReducer, _persist }));
  await load(new Map());
  expect(outlivingTheTab()).toContain(mei.email);
  expect(outlivingTheTab()).not.toMatch(/Orchard|S1234567D|Retirement/);
});

test.each([
  ['nobody', logout(), undefined],
  ['somebody else', updateUserDetails(wei), wei.email],
])('a reload doesn’t bring back who has left for %s in another tab', async (_, action, email) => {
  const tab = new Map();
  await load(tab, updateUserDetails(mei));
  await load(new Map(), logout(), action);
  // Each tab has its own.
  secrets.set('accessToken', 'of this tab');
  const { profile } = (await load(tab)).user;
  expect([profile.email, profile.accessToken]).toEqual([email, '']);
  expect([...tab.values()].join()).not.toContain('Orchard');
  expect(secrets.get('accessToken')).toBe('');
});

test('clearing the stored state takes both copies', async () => {
  const tab = new Map();
  await (await load(tab, updateUserDetails(mei))).persistor.purge();
  expect([tab.size, storage.getString('persist:root')]).toEqual([0, undefined]);
});
