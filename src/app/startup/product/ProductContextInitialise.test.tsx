import { act, configure, render, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { setUserUnauthenticated } from '@/app/init/sessionThunks';
import { fetchInitialScreenData, navigationRef } from '@/app/navigation/navigation';
import { addWaitingPage } from '@/app/product/waitingPages';
import type { Fetch } from '@/app/request/follow';
import { ProductEnum } from '@/constants/products';
import { Routes } from '@/constants/routes';
import { getStockId } from '@/constants/security';
import { primaryAnalytics } from '@/platform/marketing';
import { updateTickerPrice } from '@/store/actions';
import { selectHoldings } from '@/store/trade-account/selectors';
import { setUnreadNotification } from '@/store/trade-user/slice';
import { fetchUnreadNotification } from '@/store/trade-user/thunks';
import { selectActNotificationBanner } from '@/store/ui/selectors';
import { setAtNotificatonBanner } from '@/store/ui/slice';
import { fetchAccountConfig, fetchUserInfoData } from '@/store/user/accountThunks';
import {
  setCashInitialise,
  setManagedInitialise,
  setTradeInitialise,
  setWealthInitialise,
} from '@/store/user/slice';
import { signIn } from '@/testing/signIn';
import { createBackend } from '@backend/index';

import { ProductContextInitialise } from './ProductContextInitialise';

jest.mock('@/platform/push', () => ({ push: {} }));
configure({ asyncUtilTimeout: 20_000 });

const settled = () => act(() => new Promise<void>((resolve) => setTimeout(resolve, 200)));

async function open(id: string, { isKnown = true } = {}) {
  const backend = createBackend();
  const { store } = await signIn(backend, id);
  const load = async () => {
    store.dispatch(fetchAccountConfig());
    store.dispatch(fetchUserInfoData());
    await settled();
  };
  if (isKnown) await load();
  render(
    <Provider store={store}>
      <ProductContextInitialise>{null}</ProductContextInitialise>
    </Provider>,
  );
  backend.requests();
  const sent = () => backend.requests().map(({ endpoint }) => endpoint);
  const expectTradeRequests = async () => {
    const all: string[] = [];
    await waitFor(() => {
      all.push(...sent());
      expect(all).toEqual(expect.arrayContaining(TRADE_REQUESTS));
    });
  };
  return {
    backend,
    store,
    sent,
    expectTradeRequests,
    load,
    user: () => store.getState().userReducer,
  };
}

const TRADE_REQUESTS = [
  'FETCH_HOLDINGS',
  'PEER_PICKS',
  'FETCH_TOTAL_CASH_BALANCE',
  'FETCH_MARKET_HOURS',
  'FETCH_RELEVANT_TICKERS',
  'FETCH_ALL_ALERTS',
  'UPCOMING_RECURRING_BUY_DATA',
  'FETCH_COMMISSION_DATA',
  'TAVREL_CONFIG',
];

test('the brokerage loads what its screens share, and ends with the session', async () => {
  const { store, expectTradeRequests, user } = await open('mei');
  act(() => void store.dispatch(setTradeInitialise(true)));
  await waitFor(() => expect(user().isTradeInitialised).toBe(true));
  await expectTradeRequests();
  expect(user().accountMetadata).toMatchObject({ HAS_STARTED_TRADE_ONBOARDING: true });
  await waitFor(() => expect(primaryAnalytics.user.properties).toHaveProperty('user_holdings'));

  act(() => store.dispatch(setUserUnauthenticated()));
  expect(user()).toMatchObject({ isTradeInitialised: false, initialiseTrade: true });
});

test('holdings load anew when a market’s day begins, until the service knows of it', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  const { backend, store, sent } = await open('mei');
  act(() => void store.dispatch(setTradeInitialise(true)));
  const held = () => selectHoldings(store.getState())[0];
  await waitFor(() => expect(held()).toBeDefined());
  await settled();
  const { ticker: s = '', country: c = '', currentPrice: cp = 0 } = held() ?? {};
  const lp = cp + 1;
  const countLoads = () => sent().filter((one) => one === 'FETCH_PORTFOLIO_HOLDINGS_V2').length;
  countLoads();
  backend.faults.next('FETCH_PORTFOLIO_HOLDINGS_V2', { answer: 'lost' });
  for (const later of [1, 2]) {
    const tick = { s, c, cp, lp, t: Date.now() + later };
    act(() => void store.dispatch(updateTickerPrice({ [getStockId(s, c)]: tick })));
    await settled();
  }
  // The lost one is asked for again at once.
  expect(countLoads()).toBe(2);
  act(() => jest.advanceTimersByTime(30_000));
  await settled();
  expect(countLoads()).toBe(1);
  // That may take it a while.
  act(() => jest.advanceTimersByTime(1_200_000));
  await settled();
  expect(countLoads()).toBe(40);
  jest.useRealTimers();
});

test('a notification slides in once, also on a phone whose clock is late', async () => {
  const { backend, store } = await open('mei');
  const announced = () => selectActNotificationBanner(store.getState())?.message;
  const run = async (...actions: Fetch[]) => {
    for (const action of actions) {
      act(() => void store.dispatch(action));
      await settled();
    }
  };
  await run(setTradeInitialise(true));
  expect(announced()).toBeUndefined();

  const news = { refId: 'new', type: 'FUNDS_ADD_SUCCESS', title: 'Money', body: 'It is here.' };
  const dateTimeUTC = new Date(Date.now() + 86_400_000).toISOString();
  backend.faults.next('FETCH_NOTIFICATIONS', { body: [{ ...news, dateTimeUTC }], times: 9 });
  await run(fetchUnreadNotification());
  expect(announced()).toBe(news.body);

  await run(setAtNotificatonBanner(), setUnreadNotification(null), fetchUnreadNotification());
  expect(announced()).toBeUndefined();
  await run(setTradeInitialise(false), setTradeInitialise(true));
  expect(announced()).toBeUndefined();
});

test('whoever has no brokerage account yet gets everything once it is there', async () => {
  const { store, sent, expectTradeRequests, load, user } = await open('mei', { isKnown: false });
  act(() => void store.dispatch(setTradeInitialise(true)));
  await settled();
  expect(user().isTradeInitialised).toBe(true);
  expect(sent().filter((endpoint) => TRADE_REQUESTS.includes(endpoint))).toEqual([]);
  await load();
  await expectTradeRequests();
});

test('each product line loads its own portfolios, all of them at most once', async () => {
  const { store, sent, user } = await open('mei');
  act(() => void store.dispatch(setCashInitialise(true)));
  await settled();
  expect(user()).toMatchObject({ isCashInitialised: true, isManagedInitialised: false });
  expect(sent()).toEqual([
    'ACCOUNTINFOURL',
    'PORTFOLIO_DASHBOARD_CONTENT_DATA',
    'GET_ALL_KIDS',
    'ACCOUNT_PORTFOLIOS_INFO',
  ]);

  act(() => {
    store.dispatch(setWealthInitialise(true));
    store.dispatch(setManagedInitialise(true));
  });
  await settled();
  expect(user()).toMatchObject({ isWealthInitialised: true, isManagedInitialised: true });
  expect(sent()).toEqual(['ACCOUNT_PORTFOLIOS_INFO']);
});

test('a home that already loads its portfolios while it opens isn’t doubled', async () => {
  const { store, sent, user } = await open('mei');
  act(() => {
    fetchInitialScreenData(store.dispatch, Routes.CM_HOME_TAB);
    store.dispatch(setCashInitialise(true));
  });
  await settled();
  expect(user().isCashInitialised).toBe(true);
  expect(sent().filter((endpoint) => endpoint === 'ACCOUNT_PORTFOLIOS_INFO')).toHaveLength(1);
});

test('portfolios that can’t be loaded lead to the error page, and are asked for again', async () => {
  const { backend, store, user } = await open('mei');
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue({ routes: [] } as never);
  const reset = jest.spyOn(navigationRef, 'reset').mockReturnValue();
  jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue({ key: 'cash', name: 'Cash' });
  addWaitingPage(ProductEnum.CASH, 'cash');
  backend.faults.next('ACCOUNT_PORTFOLIOS_INFO', { status: 500 });
  act(() => void store.dispatch(setCashInitialise(true)));
  await settled();
  expect(user()).toMatchObject({ initialiseCash: false, isCashInitialised: false });
  expect(reset).toHaveBeenCalledWith({ index: 0, routes: [{ name: Routes.ERROR_FALLBACK }] });
  act(() => void store.dispatch(setCashInitialise(true)));
  await settled();
  expect(user().isCashInitialised).toBe(true);
});
