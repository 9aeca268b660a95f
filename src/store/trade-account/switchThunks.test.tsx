import { navigation } from '@/app/navigation/navigation';
import { UserFlags } from '@/constants/flags';
import { Routes } from '@/constants/routes';
import { eventRecord, primaryAnalytics } from '@/platform/marketing';
import { fetchUserInfoData } from '@/store/user/accountThunks';
import { selectUserFlag } from '@/store/user/selectors';
import { setUserFlag } from '@/store/user/slice';
import { signIn } from '@/testing/signIn';
import { createBackend } from '@backend/index';

import { selectPortfolioId } from './selectors';
import { switchToAt, switchToAtFromDashBoard, switchToWealthFromDashboard } from './switchThunks';

jest.mock('@/platform/push', () => ({ push: {} }));

const { LAST_VISITED_PRODUCT, USER_TYPE } = UserFlags;
const settled = (time = 50) => new Promise((resolve) => setTimeout(resolve, time));

async function signedIn(id: string) {
  const backend = createBackend();
  const { store } = await signIn(backend, id);
  store.dispatch(fetchUserInfoData());
  await settled();
  const reset = jest.spyOn(navigation, 'reset').mockReset();
  const flag = (name: typeof LAST_VISITED_PRODUCT | typeof USER_TYPE) =>
    selectUserFlag(store.getState(), name);
  return { backend, store, reset, flag, isLoading: () => store.getState().uiReducer.showLoader };
}
const toDashboard = [{ index: 0, routes: [{ name: Routes.DASHBOARD }] }];

test('the first switch to the brokerage opens an account there', async () => {
  const { store, reset, flag, isLoading } = await signedIn('wei');
  store.dispatch(switchToAt('home_button'));
  await settled(200);
  expect(selectPortfolioId(store.getState())).not.toBe('');
  expect([flag(LAST_VISITED_PRODUCT), flag(USER_TYPE)]).toEqual(['ACTIVE_TRADING', 'wealth_to_tr']);
  expect(primaryAnalytics.user.properties).toMatchObject({ [USER_TYPE]: 'wealth_to_tr' });
  expect(eventRecord.find(({ name }) => name === 'platform_switch_clicks')).toMatchObject({
    parameters: { Action: 'home_button', Label1: 'success' },
  });
  expect(reset.mock.calls).toEqual([toDashboard]);
  expect(isLoading()).toBe(true);
  await settled(500);
  expect(isLoading()).toBe(false);
});

test.each(['CREATE_PORTFOLIO', 'ACCOUNT_USER_INFO'] as const)(
  'a switch from the dashboard that fails at %s ends, and changes nothing',
  async (endpoint) => {
    const { backend, store, flag, isLoading } = await signedIn('wei');
    backend.faults.next(endpoint, { status: 500 });
    const onDone = jest.fn();
    store.dispatch(switchToAtFromDashBoard(onDone));
    expect(isLoading()).toBe(true);
    await settled();
    expect(onDone).toHaveBeenCalledTimes(1);
    expect(isLoading()).toBe(false);
    expect(flag(LAST_VISITED_PRODUCT)).not.toBe('ACTIVE_TRADING');
  },
);

test('a switch is done once, also when noting it on the server fails', async () => {
  const { backend, store, flag } = await signedIn('mei');
  backend.faults.next('USER_ACCOUNT_METADATA', { status: 500, method: 'PUT' });
  const onDone = jest.fn();
  store.dispatch(switchToAtFromDashBoard(onDone));
  await settled();
  expect(onDone).toHaveBeenCalledTimes(1);
  expect(flag(LAST_VISITED_PRODUCT)).toBe('ACTIVE_TRADING');
});

test('whoever uses both sides stays a customer of both', async () => {
  const { backend, store, reset, flag, isLoading } = await signedIn('mei');
  store.dispatch(setUserFlag({ flag: USER_TYPE, value: 'wealth_and_tr' }));
  backend.faults.next('SWITCH_PRODUCT', { status: 500 });
  store.dispatch(switchToWealthFromDashboard());
  await settled();
  expect([isLoading(), reset.mock.calls]).toEqual([false, []]);
  store.dispatch(switchToWealthFromDashboard());
  await settled();
  expect([isLoading(), reset.mock.calls]).toEqual([false, [toDashboard]]);
  expect([flag(LAST_VISITED_PRODUCT), flag(USER_TYPE)]).toEqual(['WEALTH', 'wealth_and_tr']);
});
