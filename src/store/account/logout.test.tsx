import { persistReducer, persistStore } from 'redux-persist';

import { client } from '@/app/request/client';
import { inProcess } from '@/app/request/inProcess';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { fileSystem } from '@/platform/fileSystem';
import { attribution, engagement, primaryAnalytics, surveys } from '@/platform/marketing';
import { otherTabs } from '@/platform/otherTabs';
import { secrets } from '@/platform/secrets';
import { storage } from '@/platform/storage';
import { setAnalyticsUserId, setMoengageUserProps } from '@/services/analytics/identity';
import { BiometricsService } from '@/services/biometrics/BiometricsService';
import { updateDeviceInfo, updateTrackingStatus } from '@/services/device/deviceInfoSlice';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { Blitzllama } from '@/services/surveys';
import { makeStore } from '@/store/makeStore';
import { persistConfig } from '@/store/persistence';
import { fetchPortfolioDetails } from '@/store/portfolio/thunks';
import { rootReducer, type RootState } from '@/store/rootReducer';
import { setTradeBannerSegment } from '@/store/trade-user/slice';
import { fetchUserInfoData, refreshAccountInfo } from '@/store/user/accountThunks';
import { fetchWealthKycDetails } from '@/store/user/kycThunks';
import { getProfile } from '@/store/user/selectors';
import { loginUATUser } from '@/store/user/testLogin';
import { createBackend } from '@backend/index';

import { fetchBankDetail } from './bankThunks';
import { forgetCustomer, logoutUser } from './logout';

jest.mock('@/platform/push', () => ({ push: { hasPermission: async () => true } }));
jest.mock('@/platform/otherTabs', () => ({ otherTabs: { tell: jest.fn(), listen: jest.fn() } }));
const tabs = jest.mocked(otherTabs as NonNullable<typeof otherTabs>);
const [[hearTab] = []] = tabs.listen.mock.calls;

/** Under which the phone remembers something of a customer's. */
const KEYS_OF_CUSTOMERS = [
  'withdrawPayload',
  'residentialStatus',
  // An assessment that isn't finished
  'CUSTOM_USD',
  STORAGE_KEYS.KIDS_GOAL,
  STORAGE_KEYS.VIEWED_MATURING_PORTFOLIOS,
  STORAGE_KEYS.DEFAULT_PORTFOLIO_MARKET,
  STORAGE_KEYS.FIRST_DERIVATIVE_ORDER_EXECUTED,
  STORAGE_KEYS.SMART_ORDER_PLACED,
  STORAGE_KEYS.BROKERAGE_ACTIVATION_AWAITED,
  // Closed warnings
  STORAGE_KEYS.WEALTH_HOME_ANNOUNCEMENT_IDS,
  // Of a new feature
  'keyOfTomorrow',
];
const textUnder = (key: string) => `planted under ${key}`;

/** Names of the documents that lie on the phone. */
let documents: string[] = [];
beforeEach(() => {
  jest.spyOn(fileSystem, 'clear').mockImplementation(() => void (documents = []));
});

const OF_MEI = /mei@demo|S8812345Z|Rainy day|planted/;

/** The backend answers in process: a few turns are enough for a chain of requests. */
const settled = () => new Promise((resolve) => setTimeout(resolve, 100));

/** A phone that keeps its state, on which Mei has logged in. */
async function phoneOfMei() {
  storage.clearAll();
  const backend = createBackend();
  const { password, code } = backend.accounts();
  Object.assign(process.env, { EXPO_PUBLIC_UAT_PASSWORD: password, EXPO_PUBLIC_UAT_OTP: code });
  client.defaults.adapter = inProcess(backend.fetch);
  const store = makeStore(persistReducer<RootState>(persistConfig, rootReducer) as never);
  const persistor = persistStore(store);
  while (!persistor.getState().bootstrapped) await Promise.resolve();
  store.dispatch(updateTrackingStatus('authorized'));
  store.dispatch(setTradeBannerSegment('b'));
  const fresh = store.getState();
  const logIn = async (id: string) => {
    await store.dispatch(loginUATUser(backend.customer(id).email));
    await settled();
  };
  await logIn('mei');
  return { backend, store, fresh, logIn };
}
type Phone = Awaited<ReturnType<typeof phoneOfMei>>;

async function useApp({ store }: Phone) {
  store.dispatch(fetchUserInfoData());
  store.dispatch(refreshAccountInfo());
  store.dispatch(fetchWealthKycDetails());
  store.dispatch(fetchBankDetail());
  await settled();
  const [portfolio] = store.getState().portfolioReducer.portfolios;
  if (portfolio) store.dispatch(fetchPortfolioDetails(portfolio.id));
  store.dispatch(updateDeviceInfo({ credentialId: 'planted credential' }));
  for (const key of KEYS_OF_CUSTOMERS) keyValueStorage.setString(key, textUnder(key));
  documents = ['planted statement'];
  await BiometricsService.createKeys();
  const { userId, email } = getProfile(store.getState());
  setAnalyticsUserId(userId);
  await setMoengageUserProps(userId, 'Mei', 'Lim', email);
  await Blitzllama.createUser(String(userId), email, 'Mei', 'Lim');
  await settled();
}

/** Everything that the app holds, in memory and on the phone. */
const everything = ({ store }: Phone) =>
  JSON.stringify([
    store.getState(),
    storage.getAllKeys().map((key) => [key, storage.getString(key)]),
    secrets.get('accessToken'),
    documents,
    [primaryAnalytics, attribution, engagement, surveys].map(({ user }) => user),
  ]);

test('logging out leaves nothing of the customer on the phone', async () => {
  const phone = await phoneOfMei();
  await useApp(phone);
  const { store, fresh } = phone;
  const { accessToken = '', email = '' } = getProfile(store.getState());
  const planted = [
    accessToken,
    email,
    'S8812345Z',
    'Tanjong Pagar',
    'Rainy day',
    'planted credential',
    'planted statement',
    ...KEYS_OF_CUSTOMERS.map(textUnder),
    'BIOMETRIC_PUB_KEY',
    'MOENGAGE_USER_UNIQUE_ID',
  ];
  const left = () => planted.filter((value) => everything(phone).includes(value));
  expect(left()).toEqual(planted);

  const onSuccess = jest.fn();
  await store.dispatch(logoutUser(onSuccess));
  expect(onSuccess).toHaveBeenCalledTimes(1);
  expect(left()).toEqual([]);
  const { userReducer } = fresh;
  expect(store.getState()).toEqual({
    ...fresh,
    userReducer: { ...userReducer, profile: { isLoggedOut: true } },
  });
});

test('whoever logs out in another tab is logged out here, and this tab’s own session ends', async () => {
  const phone = await phoneOfMei();
  await useApp(phone);
  const { backend, store } = phone;
  hearTab?.(backend.customer('wei').id);
  expect(getProfile(store.getState()).email).toBe(backend.customer('mei').email);

  backend.requests();
  tabs.tell.mockClear();
  hearTab?.(backend.customer('mei').id);
  await settled();
  expect(getProfile(store.getState())).toEqual({ isLoggedOut: true });
  expect(JSON.stringify([store.getState(), documents])).not.toMatch(OF_MEI);
  expect(secrets.get('accessToken')).toBe('');
  expect(backend.requests()).toMatchObject([{ endpoint: 'LOGOUT_URL', status: 200 }]);
  expect(tabs.tell).not.toHaveBeenCalled();
  // By now somebody else may have enrolled this browser in the other tab.
  expect(await BiometricsService.biometricKeysExist()).toEqual({ keysExist: true });
});

test.each([
  ['"Log out" tells the other tabs', logoutUser, [['mei']]],
  ['who makes room for somebody else tells nobody', forgetCustomer, []],
])('%s', async (_, leave, told) => {
  const { store } = await phoneOfMei();
  tabs.tell.mockClear();
  await store.dispatch(leave());
  expect(tabs.tell.mock.calls).toEqual(told);
});

/** Asks for Mei's details, which the backend gives. They reach the phone only with the call of what this answers. */
async function holdAnswer({ backend, store }: Phone) {
  let deliver = () => {};
  const delivered = new Promise<void>((resolve) => (deliver = resolve));
  client.defaults.adapter = inProcess(async (request) => {
    const answer = await backend.fetch(request);
    await delivered;
    return answer;
  });
  backend.requests();
  store.dispatch(fetchUserInfoData());
  await settled();
  expect(backend.requests()).toMatchObject([{ customer: 'mei', status: 200 }]);
  client.defaults.adapter = inProcess(backend.fetch);
  return async () => {
    deliver();
    await settled();
  };
}

test('an answer that arrives after the logout is not kept', async () => {
  const phone = await phoneOfMei();
  const deliver = await holdAnswer(phone);
  await phone.store.dispatch(logoutUser());
  await deliver();
  expect(everything(phone)).not.toMatch(OF_MEI);
});

test('the next customer sees nothing of the one before, not even what arrives late', async () => {
  const phone = await phoneOfMei();
  await useApp(phone);
  const { backend, store, logIn } = phone;
  const deliver = await holdAnswer(phone);

  // With a second factor
  await logIn('wei');
  await deliver();
  expect(everything(phone)).not.toMatch(OF_MEI);

  store.dispatch(fetchUserInfoData());
  await settled();
  expect(getProfile(store.getState()).email).toBe(backend.customer('wei').email);
  expect(everything(phone)).toContain(backend.customer('wei').details.identityNumber);
  expect(everything(phone)).not.toMatch(OF_MEI);
});

test.each([
  ['the phone is offline', () => (client.defaults.adapter = () => Promise.reject(new Error()))],
  [
    'an outside service fails',
    () => {
      jest.spyOn(engagement, 'logout').mockImplementationOnce(() => {
        throw new Error('No connection to the service');
      });
    },
  ],
])('the customer is logged out, also when %s', async (_, prepare) => {
  const { store } = await phoneOfMei();
  prepare();
  const onSuccess = jest.fn();
  await store.dispatch(logoutUser(onSuccess));
  expect(onSuccess).toHaveBeenCalledTimes(1);
  expect(getProfile(store.getState())).toEqual({ isLoggedOut: true });
  expect(secrets.get('accessToken')).toBe('');
  expect(surveys.user).toBeUndefined();
});
