import { act } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { ActRoutes, type RouteName, Routes } from '@/constants/routes';
import { fetchUserInfoData } from '@/store/user/accountThunks';
import { openInstead, openScreen } from '@/testing/openScreen';
import { tellPage } from '@/testing/page';
import { settle } from '@/testing/settle';
import { whileAway } from '@/testing/whileAway';
import type { Backend } from '@backend/index';
import { logIn } from '@backend/testing';

/** Done on another phone, or by the service. */
type Happen = (backend: Backend, app: Awaited<ReturnType<typeof logIn>>) => unknown;

const deposit =
  (portfolioId: string): Happen =>
  (_, app) => {
    const money = { amount: 500, currency: 'SGD', transferType: 'WIRE_TRANSFER' };
    return app('CONFIRM_DEPOSIT', money, { path: { portfolioId } });
  };
const buy: Happen = (_, app) => {
  const order = { side: 'BUY', orderType: 'MARKET', ticker: 'AAPL', country: 'US', units: 1 };
  return app('PLACE_ORDER', { ...order, portfolioId: '700001' });
};
const reachTarget: Happen = ({ prices, clock }) => {
  prices.set('MSFT:US', 1000);
  clock.advance('1 second');
};

/** `begin` comes before the page opens, `end` while it is open. What `text` finds in the page is then another. */
interface Row {
  as: string;
  begin?: Happen;
  end?: Happen;
  text: RegExp;
}

async function open(route: RouteName, params: object, { as, begin, text }: Row) {
  const { backend, store } = await openScreen(as, Routes.MENU);
  const app = await logIn(backend, as);
  await begin?.(backend, app);
  jest.setSystemTime(backend.clock.now());
  act(() => store.dispatch(fetchUserInfoData()));
  await openInstead(route, params);
  return { backend, app, read: () => text.exec(tellPage())?.[1] };
}

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  AppState.currentState = 'active';
});
afterEach(() => jest.useRealTimers());

test.each<[RouteName, object, Row]>([
  [ActRoutes.TRANSFER_HISTORY, {}, { as: 'mei', begin: deposit('700001'), text: /(Pending)/ }],
  [ActRoutes.MANAGE_FUNDS, {}, { as: 'mei', begin: deposit('700001'), text: /balance (\S+)/ }],
  [Routes.COMMON_HOME_TAB, {}, { as: 'mei', begin: deposit('100110'), text: /(has arrived)/ }],
  [ActRoutes.HOLDINGS, {}, { as: 'mei', begin: buy, text: /AAPL.*?%\) ([\d.]+)/ }],
  [ActRoutes.PORTFOLIO_SCREEN, {}, { as: 'mei', begin: buy, text: /Net invested (\S+)/ }],
  [ActRoutes.PERFORMANCE_SCREEN, {}, { as: 'mei', begin: buy, text: /Net invested (\S+)/ }],
  [ActRoutes.TARGET_PRICE_ALERT, {}, { as: 'mei', end: reachTarget, text: /(MSFT)/ }],
  [
    Routes.TRANSFER_SUMMARY,
    {},
    {
      as: 'chloe',
      begin: (backend) => backend.situation('plan transfer confirmed', 'chloe'),
      end: (backend) => backend.situation('plan transfer processed', 'chloe'),
      text: /(waiting for your funds)/,
    },
  ],
  [
    Routes.ACTIVE_PORTFOLIO,
    { portfolioId: 100_704 },
    { as: 'wei', begin: ({ clock }) => clock.set('2026-03-09T06:59Z'), text: /(Matures today)/ },
  ],
  [
    Routes.ACTIVE_PORTFOLIO,
    { portfolioId: 100_704 },
    { as: 'wei', begin: ({ clock }) => clock.set('2026-03-08T15:59:40Z'), text: /(in 1 day)/ },
  ],
])('%s shows what happens while the customer looks', async (route, params, row) => {
  const { backend, app, read } = await open(route, params, row);
  const before = read();
  backend.clock.advance('5 minutes');
  await row.end?.(backend, app);
  for (const time of [30_000, 30_000]) {
    act(() => jest.advanceTimersByTime(time));
    await settle();
  }
  expect(read()).not.toBe(before);
});

test.each<[RouteName, object, Row]>([
  [
    Routes.PORTFOLIO_CARDS,
    { type: 'plova' },
    {
      as: 'mei',
      begin: (backend) => backend.situation('matured term lies idle', 'mei'),
      end: (_, app) =>
        app(
          'WITHDRAW_URL',
          { type: 'FULL', transferToTrade: true },
          { path: { portfolioId: '190001' } },
        ),
      text: /(earns nothing)/,
    },
  ],
  [ActRoutes.TRANSFER_HISTORY, {}, { as: 'mei', end: deposit('700001'), text: /(Pending)/ }],
  [
    ActRoutes.CONVERT_CURRENCY,
    {},
    {
      as: 'mei',
      end: async (backend, app) => {
        await deposit('700001')(backend, app);
        backend.clock.advance('5 minutes');
      },
      text: /(\S+) available/,
    },
  ],
  [ActRoutes.NOTIFICATIONS, {}, { as: 'mei', end: reachTarget, text: /(reached your target)/ }],
])('%s shows on the way back what has happened meanwhile', async (route, params, row) => {
  const { backend, app, read } = await open(route, params, row);
  const before = read();
  await row.end?.(backend, app);
  await whileAway(() => {});
  expect(read()).not.toBe(before);
});
