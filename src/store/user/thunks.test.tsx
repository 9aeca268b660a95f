import { setUserUnauthenticated } from '@/app/init/sessionThunks';
import { UserFlags } from '@/constants/flags';
import { ProductEnum } from '@/constants/products';
import { crashReporter } from '@/platform/crashReporter';
import { push } from '@/platform/push';
import { deviceInfo } from '@/services/device/deviceInfo';
import { selectPortfolioId } from '@/store/trade-account/selectors';
import { logIn as logInAgain, signIn } from '@/testing/signIn';
import { createBackend } from '@backend/index';
import { logIn } from '@backend/testing';

import { fetchUserInfoData, refreshAccountInfo, updateAccountStatus } from './accountThunks';
import {
  patchDashboardKycDetails,
  patchUpdateEmploymentInfo,
  patchUpdateTaxInfo,
} from './kycUpdateThunks';
import { putUserAccountMetadata } from './metadataThunks';
import { createTradeUserAndSaveInMeta } from './productThunks';
import { saveFCMTokenWithUserId } from './pushRegistration';
import type { AccountMetadata, TaxEntry } from './records';
import { getConversionRates, selectUserFlag } from './selectors';

jest.mock('@/platform/push', () => ({
  push: {
    hasPermission: async () => false,
    requestPermission: async () => true,
    getToken: async () => 'token',
  },
}));

const { AT_SKIP_ORDER_REVIEW, HAS_SEEN_TRADE, LAST_VISITED_PRODUCT, USER_TYPE } = UserFlags;

async function signedIn(id = 'mei', backend = createBackend()) {
  const { store } = await signIn(backend, id);
  backend.requests();
  const sent = () => backend.requests().map(({ method, endpoint }) => `${method} ${endpoint}`);
  return { backend, store, sent, flags: () => backend.customer(id).flags };
}
/** The backend answers in process: a few turns are enough for a chain of requests. */
const settled = () => new Promise((resolve) => setTimeout(resolve, 50));

describe('flags of the account', () => {
  test('a new phone adds to what the account remembers', async () => {
    const backend = createBackend();
    backend.customer('mei').flags = { [HAS_SEEN_TRADE]: true, [LAST_VISITED_PRODUCT]: 'WEALTH' };
    const { store, sent, flags } = await signedIn('mei', backend);
    const onSuccess = jest.fn();
    const changes = { [LAST_VISITED_PRODUCT]: ProductEnum.ONEOVRA };
    store.dispatch(putUserAccountMetadata(changes, onSuccess));
    expect(onSuccess).toHaveBeenCalledWith(changes);
    await settled();
    expect(flags()).toEqual({ [HAS_SEEN_TRADE]: true, [LAST_VISITED_PRODUCT]: 'ONEOVRA' });
    expect(selectUserFlag(store.getState(), HAS_SEEN_TRADE)).toBe(true);
    expect(sent().filter((request) => request === 'PUT USER_ACCOUNT_METADATA')).toHaveLength(1);

    store.dispatch(putUserAccountMetadata({ [USER_TYPE]: 'wealth_and_tr' }));
    await settled();
    expect(flags()).toMatchObject({ [HAS_SEEN_TRADE]: true, [USER_TYPE]: 'wealth_and_tr' });
    expect(sent()).toEqual(['GET USER_ACCOUNT_METADATA', 'PUT USER_ACCOUNT_METADATA']);
  });

  test('as long as the account’s flags can’t be read, none are written', async () => {
    const backend = createBackend();
    backend.customer('mei').flags = { [HAS_SEEN_TRADE]: true };
    // The login asks for them, and so does the first change.
    backend.faults.next('USER_ACCOUNT_METADATA', { status: 500, times: 2 });
    const { store, flags } = await signedIn('mei', backend);
    const onFailure = jest.fn();
    store.dispatch(putUserAccountMetadata({ [USER_TYPE]: 'tr_to_wealth' }, undefined, onFailure));
    await settled();
    expect(onFailure).toHaveBeenCalledTimes(1);
    expect(flags()).toEqual({ [HAS_SEEN_TRADE]: true });

    store.dispatch(putUserAccountMetadata({ [LAST_VISITED_PRODUCT]: ProductEnum.WEALTH }));
    await settled();
    expect(flags()).toEqual({
      [HAS_SEEN_TRADE]: true,
      [USER_TYPE]: 'tr_to_wealth',
      [LAST_VISITED_PRODUCT]: 'WEALTH',
    });
  });
});

test('a change leaves alone what was chosen on another phone meanwhile', async () => {
  const backend = createBackend();
  backend.customer('mei').flags = { [AT_SKIP_ORDER_REVIEW]: true };
  const { store, flags } = await signedIn('mei', backend);
  await settled();
  backend.customer('mei').flags = { ...flags(), [AT_SKIP_ORDER_REVIEW]: false };
  // A form sends along what nobody has changed in it.
  const changes = { [HAS_SEEN_TRADE]: true, [AT_SKIP_ORDER_REVIEW]: true };
  store.dispatch(putUserAccountMetadata(changes));
  await settled();
  expect(flags()).toMatchObject({ [HAS_SEEN_TRADE]: true, [AT_SKIP_ORDER_REVIEW]: false });
});

test('of two changes to the flags the later one is the last to arrive, with all that changed meanwhile', async () => {
  const { backend, store, sent, flags } = await signedIn();
  await settled();
  sent();
  backend.faults.next('USER_ACCOUNT_METADATA', { method: 'PUT', delay: 100 });
  const change = (changes: AccountMetadata) => store.dispatch(putUserAccountMetadata(changes));
  change({ [HAS_SEEN_TRADE]: true });
  await settled();
  change({ [USER_TYPE]: 'tr_to_wealth' });
  change({ [LAST_VISITED_PRODUCT]: ProductEnum.WEALTH });
  await new Promise((resolve) => setTimeout(resolve, 150));
  expect(flags()).toMatchObject({
    [HAS_SEEN_TRADE]: true,
    [USER_TYPE]: 'tr_to_wealth',
    [LAST_VISITED_PRODUCT]: 'WEALTH',
  });
  expect(sent().filter((request) => request.startsWith('PUT'))).toHaveLength(2);
});

describe('a refresh of the account', () => {
  test('ends once, after both answers', async () => {
    const { store } = await signedIn();
    const onSuccess = jest.fn(() => getConversionRates(store.getState())?.USD?.SGD);
    store.dispatch(refreshAccountInfo({ onSuccess, popupMessage: 'Done' }));
    expect(store.getState().uiReducer.showLoader).toBe(true);
    await settled();
    expect(onSuccess.mock.results).toEqual([{ type: 'return', value: expect.any(Number) }]);
    expect(store.getState().uiReducer).toMatchObject({
      showLoader: false,
      successPopupMessage: 'Done',
    });
  });

  test('ends also when only the portfolios arrive', async () => {
    const { backend, store } = await signedIn();
    backend.faults.next('ACCOUNTINFOURL', { status: 500 });
    const onSuccess = jest.fn();
    store.dispatch(refreshAccountInfo({ onSuccess }));
    await settled();
    expect(onSuccess).toHaveBeenCalledTimes(1);
    expect(store.getState().uiReducer.fetchMeta.accountInfoFailed).toBe(true);
  });

  test('without the portfolios says so, and leaves the session alone', async () => {
    const { backend, store } = await signedIn();
    backend.faults.next('ACCOUNT_PORTFOLIOS_INFO', { status: 500 });
    const [onSuccess, onFailure] = [jest.fn(), jest.fn()];
    store.dispatch(refreshAccountInfo({ onSuccess, onFailure }));
    await settled();
    expect(onFailure).toHaveBeenCalledTimes(1);
    expect(onSuccess).not.toHaveBeenCalled();
    expect(store.getState().uiReducer).toMatchObject({
      showLoader: false,
      showExpiredMessage: false,
    });
  });

  test('covers nothing of the next session', async () => {
    const { backend, store } = await signedIn();
    const answer = backend.faults.hold('ACCOUNT_PORTFOLIOS_INFO');
    store.dispatch(refreshAccountInfo());
    await settled();
    store.dispatch(setUserUnauthenticated());
    await logInAgain(store, backend, 'mei');
    answer();
    await settled();
    expect(store.getState().uiReducer.showLoader).toBe(false);
  });
});

test('the user info is one record, and prepares the forms of the region', async () => {
  const { store } = await signedIn();
  store.dispatch(fetchUserInfoData());
  await settled();
  expect(store.getState().userReducer).toMatchObject({
    userInfo: { plan: 'Gold', isKycFlowCompleted: true, brokeragePortfolioId: '700001' },
    identityInformation: { name: 'Mei Lim', dateOfBirth: '14/08/1988' },
    residentialInformation: { zip: '088444', state: 'Singapore' },
  });
});

const japan: TaxEntry = {
  taxResidenceCountry: 'Japan',
  taxResidenceCountryAvailablity: 'yes',
  tin: '123456789012',
  tinAvailablity: 'yes',
};

test.each([
  ['accountStatus', updateAccountStatus({ status: 'DELETION_REQUESTED' })],
  ['userDetails', patchUpdateEmploymentInfo({ employer: 'Harbour Ltd' })],
  ['userDetails', patchUpdateTaxInfo([japan])],
  [
    'financialAssessment',
    patchDashboardKycDetails({ financialAssessment: { isInvestingSubstantialPortion: true } }),
  ],
] as const)('an answer from before a change of the %s doesn’t undo it', async (part, change) => {
  const { backend, store } = await signedIn('ava');
  const { body } = await (await logIn(backend, 'ava'))('ACCOUNT_USER_INFO');
  const answer = backend.faults.hold('ACCOUNT_USER_INFO', { body });
  const onSuccess = jest.fn();
  store.dispatch(fetchUserInfoData(onSuccess));
  store.dispatch(change);
  await settled();
  const known = () => store.getState().userReducer.userInfo[part];
  const changed = known();
  expect(changed).toBeDefined();
  answer();
  await settled();
  expect(known()).toEqual(changed);
  // The onboarding waits for it.
  expect(onSuccess).toHaveBeenCalledTimes(1);
});

test('whoever enters the brokerage for the first time gets an account there', async () => {
  const { store, flags } = await signedIn('wei');
  store.dispatch(fetchUserInfoData());
  await settled();
  expect(selectPortfolioId(store.getState())).toBe('');
  const onDone = jest.fn();
  store.dispatch(createTradeUserAndSaveInMeta(onDone));
  await settled();
  expect(onDone).toHaveBeenCalledTimes(1);
  expect(selectPortfolioId(store.getState())).not.toBe('');
  expect(flags()).toMatchObject({ [LAST_VISITED_PRODUCT]: 'ACTIVE_TRADING' });
});

test('a phone is registered for push messages once for each customer', async () => {
  jest.spyOn(deviceInfo, 'getBuildNumber').mockReturnValue('120');
  const { sent } = await signedIn();
  await settled();
  sent();
  const sentFor = async (userId?: string) => {
    await saveFCMTokenWithUserId(userId);
    await settled();
    return sent();
  };
  expect(await sentFor(undefined)).toEqual([]);
  expect(await sentFor('mei')).toEqual(['POST CLIENT']);
  expect(await sentFor('mei')).toEqual([]);
});

test('a build that gets no push messages says so once', async () => {
  await signedIn();
  jest.spyOn(push, 'getToken').mockRejectedValue(new Error('Not initialised'));
  await saveFCMTokenWithUserId('mei');
  await saveFCMTokenWithUserId('mei');
  await settled();
  const told = crashReporter.records.filter(({ text }) => text.includes('FCM token'));
  expect(told).toHaveLength(1);
});
