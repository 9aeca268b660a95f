import { createMigrate, createTransform, type PersistConfig } from 'redux-persist';

import { secrets } from '@/platform/secrets';
import { tabStorage } from '@/platform/tabStorage';
import { captureException, captureMessage } from '@/services/crashReporting';
import { keyValueStorage } from '@/services/storage/keyValueStorage';

import { browserCopies } from './browserCopies';
import { persisted, type RootState } from './rootReducer';

const stored = tabStorage ? browserCopies : keyValueStorage;

// Promises, not values at once: redux-persist dispatches when they settle, which no reducer may do.
const reduxStorage = {
  getItem: (key: string) => Promise.resolve(stored.getString(key)),
  setItem: (key: string, value: string) => {
    stored.setString(key, value);
    return Promise.resolve(true);
  },
  removeItem: (key: string) => Promise.resolve(stored.delete(key)),
};

type User = RootState['userReducer'];

/** Tokens lie in the phone's secure storage, never beside the rest of the state. */
const tokensApart = createTransform<User, User | undefined>(
  (user) => {
    const { accessToken = '', token: _, ...profile } = user.profile;
    if (accessToken !== secrets.get('accessToken')) secrets.set('accessToken', accessToken);
    return { ...user, profile };
  },
  (user) => {
    if (!user?.profile) return undefined as never;
    // Copies written before tokens had a place of their own still hold one.
    const accessToken = user.profile.accessToken || secrets.get('accessToken');
    return { ...user, profile: { ...user.profile, accessToken } };
  },
  { whitelist: ['userReducer'] },
);

type Portfolios = RootState['portfolioReducer'];

const HISTORIES = ['historicalData', 'groupedTransactions'];

/**
 * Years of daily values would be written out with every change of the state, which holds the screen up and fills a
 * browser's storage. The details are asked for again whenever they are opened.
 */
const withoutHistories = createTransform<Portfolios, Portfolios>(
  (state) => {
    const text = JSON.stringify(state, (key, value: unknown) =>
      HISTORIES.includes(key) ? undefined : value,
    );
    return {
      ...(JSON.parse(text) as Portfolios),
      isPortfolioDetailsFetched: {},
      isPortfolioFetching: {},
    };
  },
  (state) => state,
  { whitelist: ['portfolioReducer'] },
);

/** What each start begins anew. */
const ofOneRun: Partial<Record<PropertyKey, object>> = {
  // A bank may have ended a mandate since the last run.
  egiroReducer: { meta: { isEgiroBanksFetched: false } },
  // Nobody would take away a message that was open when the app was closed.
  appReducer: { notificationBanner: undefined },
};
const begunAnew = createTransform<object, object>(
  (state) => state,
  (state, key) => ({ ...state, ...ofOneRun[key] }),
  { whitelist: Object.keys(ofOneRun) },
);

/** What can't be read is reported and starts afresh; the other slices keep their data. */
function readStored(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch (error) {
    captureException(error, { key: 'root' });
    return undefined;
  }
}

/** Values by name that are the phone's own: the stored names replace those with which the state begins. */
const BY_NAME = /^root\.urlReducer\.uatAccounts\./;

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value);

/**
 * What is stored may be damaged, or of another version of the app. Each part that isn't of the kind with which the
 * state begins gives way to that; the rest stays.
 */
function fit(fresh: unknown, stored: unknown, place: string): unknown {
  // What begins as nothing may have become anything.
  if (fresh === null || fresh === undefined) return stored;
  if (stored === null || kindOf(stored) !== kindOf(fresh)) {
    if (stored) captureMessage('Stored data doesn’t fit', { place }, { level: 'error' });
    return fresh;
  }
  if (Array.isArray(stored)) return stored.filter((one) => one !== null);
  if (kindOf(fresh) !== 'object' || BY_NAME.test(place)) return stored;
  const known = Object.entries(fresh).map(([key, part]) => [
    key,
    fit(part, (stored as Record<string, unknown>)[key], `${place}.${key}`),
  ]);
  return { ...stored, ...Object.fromEntries(known) };
}

const migrations = {
  0: (state: object) => state,
  // The start sequence's data changed their form: this start fetches them again.
  2: ({ initReducer: _, ...kept }: Record<string, unknown>) => kept,
};

/** Read by the library, but missing from its types. */
interface Reading {
  deserialize: (text: string) => unknown;
}

export const persistConfig: PersistConfig<RootState> & Reading = {
  key: 'root',
  version: 2,
  migrate: createMigrate(migrations as never),
  storage: reduxStorage,
  timeout: 0, // The storage answers at once; a timer would only keep tests open.
  stateReconciler: (stored, _, fresh) => fit(fresh, stored, 'root') as RootState,
  transforms: [tokensApart, withoutHistories, begunAnew],
  whitelist: persisted,
  deserialize: readStored,
};
