import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { navigateUnchecked, navigationRef } from '@/app/navigation/navigation';
import { ActRoutes, Routes } from '@/constants/routes';
import { button, slide } from '@/testing/money/acts';
import { openScreen } from '@/testing/openScreen';
import { expectPage, tellPage } from '@/testing/page';
import { settle } from '@/testing/settle';
import type { Backend } from '@backend/index';

const DOWN = 'We’ll be right back';
const FAILED = /went wrong|couldn’t load/;

/** What the services that are down know, on the home and in the tabs. */
const customers = {
  mei: {
    home: ['7 portfolios', '10 holdings', '3 portfolios', 'Dividends received: S$'],
    tabs: {
      Invest: ['Retirement'],
      Cash: ['Rainy day'],
      Trade: ['Portfolio value', 'NVDA', 'Recurring buys'],
    },
    page: [Routes.ACTIVE_PORTFOLIO, { portfolioId: 100_101 }, 'Net invested'],
  },
  chloe: {
    home: ['Dividends received: HK$', 'HK$452,'],
    tabs: { Portfolios: ['Plova Flexi'], Connect: ['Schedule a call'] },
    page: [Routes.ACTIVE_PORTFOLIO, { portfolioId: 100_201 }, 'Net invested'],
  },
  olivia: {
    home: ['Portfolio value', 'VOO', 'Recurring buys Invest a little, regularly. 4'],
    tabs: { Discover: ['Peer picks'], Goals: ['Cottage by the sea'] },
    page: [ActRoutes.HOLDINGS, {}, 'Value of your holdings'],
  },
} as const;
type Id = keyof typeof customers;
const ids = Object.keys(customers) as Id[];

beforeEach(() => {
  AppState.currentState = 'active';
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
});
afterEach(() => jest.useRealTimers());

async function pass(milliseconds: number) {
  act(() => jest.advanceTimersByTime(milliseconds));
  await settle();
  await settle();
}
const openTab = async (name: string) => {
  fireEvent.press(screen.getByRole('tab', { name }));
  await pass(300);
};

/** The app was away for a moment, so the open page loads what it shows anew. */
async function leaveAndReturn() {
  const states = ['background', 'active'] as const;
  for (const state of states)
    act(() => {
      AppState.currentState = state;
      for (const [, listener] of jest.mocked(AppState).addEventListener.mock.calls) listener(state);
    });
  await pass(300);
}

function expectNotice() {
  expectPage(DOWN);
  expect(tellPage()).not.toMatch(FAILED);
}

/** Wherever the customer looks, they read that the outage is known, and can get help or log out. */
async function expectOutage(id: Id) {
  for (const name of [...Object.keys(customers[id].tabs), 'Home']) {
    await openTab(name);
    expectNotice();
  }
  await openTab('Menu');
  expectPage('Help', 'Log out');
  await openTab('Home');
}

async function endOutage(backend: Backend, id: Id) {
  backend.situation('service restored', id);
  await pass(30_000);
  expect(tellPage()).not.toContain(DOWN);
}

async function expectFigures(id: Id) {
  const { home, tabs } = customers[id];
  expectPage(...home);
  for (const [name, texts] of Object.entries(tabs)) {
    await openTab(name);
    expectPage(...texts);
  }
}

test.each(ids)('%s starts the app in an outage', async (id) => {
  const { backend, store } = await openScreen(id, Routes.DASHBOARD, {}, ({ situation }) =>
    situation('service impaired', id),
  );
  expectNotice();
  await expectOutage(id);
  await endOutage(backend, id);
  await expectFigures(id);
  if (id === 'chloe') return;
  const { atPortfolioReducer: shared } = store.getState();
  expect(Object.keys(shared.marketHours)).not.toHaveLength(0);
  expect(shared.targetPriceAlertsMinimal).not.toHaveLength(0);
  expect([shared.peerPicks, shared.remainingFreeUSTrades]).not.toContain(null);
});

test.each(ids)('an outage begins while %s has the home open', async (id) => {
  const { backend } = await openScreen(id, Routes.DASHBOARD);
  backend.situation('service impaired', id);
  await expectOutage(id);
  await endOutage(backend, id);
  await expectFigures(id);
});

test.each(ids)('an outage begins while %s looks at a portfolio', async (id) => {
  const [route, params, figure] = customers[id].page;
  const { backend, store } = await openScreen(id, Routes.DASHBOARD);
  act(() => navigateUnchecked({ dispatch: store.dispatch, screen: route, params }));
  await pass(300);
  expectPage(figure);
  backend.situation('service impaired', id);
  await leaveAndReturn();
  expectNotice();
  await endOutage(backend, id);
  expectPage(figure);

  backend.situation('service impaired', id);
  await leaveAndReturn();
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  await pass(300);
  await expectOutage(id);
});

test.each([
  // Without the notice
  [ActRoutes.TAX_STATEMENTS, 'We couldn’t load this', 'Tax statements Year 2025'],
  [Routes.PORTFOLIO_INSIGHTS, 'We couldn’t load this', 'What moved most'],
  // With it, in place of pages whose data is loaded while they open
  [ActRoutes.INTEREST_INCOME_DASHBOARD, DOWN, 'Interest earned'],
  [ActRoutes.BUNDLE_STOCK_SEARCH, DOWN, 'Most popular'],
])(
  '%s has all that it shows after an outage in which it was opened',
  async (route, then, after) => {
    const { backend, store } = await openScreen('mei', Routes.DASHBOARD);
    backend.situation('service impaired', 'mei');
    act(() => navigateUnchecked({ dispatch: store.dispatch, screen: route, params: {} }));
    await pass(300);
    expectPage(then);
    await endOutage(backend, 'mei');
    expectPage(after);
  },
);

test('an order whose answer is lost as the outage begins may still have gone through', async () => {
  const { backend, store } = await openScreen('mei', Routes.DASHBOARD);
  const params = { stockId: 'AAPL:US', orderSide: 'BUY' };
  act(() =>
    navigateUnchecked({ dispatch: store.dispatch, screen: ActRoutes.TRADE_EXECUTION, params }),
  );
  const steps = [button('US$100'), slide, button('Confirm')];
  for (const step of steps) {
    for (let wait = 0; wait < 10 && !step.find(); wait += 1) await pass(300);
    const target = step.find();
    if (!target) throw new Error(`The order form stops at: ${tellPage()}`);
    if (step === steps.at(-1)) {
      backend.situation('service impaired', 'mei');
      backend.faults.next('PLACE_ORDER', { status: 502 });
    }
    act(() => void step.do(target, backend));
    await pass(300);
  }
  expectNotice();
  expect(screen.getByText(/^We couldn’t confirm whether this went through/)).toBeOnTheScreen();
});

test('a failure that the account doesn’t explain leaves help and the way out within reach', async () => {
  await openScreen('chloe', Routes.DASHBOARD, {}, ({ faults }) =>
    faults.next('ACCOUNT_PORTFOLIOS_INFO', { status: 503, times: 99 }),
  );
  expect(navigationRef.getCurrentRoute()?.name).toBe(Routes.ERROR_FALLBACK);
  fireEvent.press(screen.getByRole('button', { name: 'Menu' }));
  await pass(300);
  expectPage('Help', 'Log out');
});

const openRoute = () => navigationRef.getCurrentRoute()?.name;

/** Opens the tab while its portfolios are still on their way, which fails when the returned function is called. */
async function waitForPortfolios(id: Id, tab: string) {
  let fail = () => {};
  const { backend } = await openScreen(id, Routes.DASHBOARD, {}, ({ faults }) => {
    // Singapore's home loads them for all tabs.
    if (id === 'mei') faults.next('ACCOUNT_PORTFOLIOS_INFO', { status: 500 });
    else fail = faults.hold('ACCOUNT_PORTFOLIOS_INFO', { status: 504 });
  });
  if (id === 'mei') fail = backend.faults.hold('ACCOUNT_PORTFOLIOS_INFO', { status: 504 });
  backend.requests();
  await openTab(tab);
  return { backend, fail };
}

test('portfolios that time out are asked for once, and lead to one error page', async () => {
  const { backend, fail } = await waitForPortfolios('mei', 'Cash');
  const tellWhatIsDown = backend.faults.hold('ACCOUNT_USER_INFO');
  fail();
  await pass(300);
  tellWhatIsDown();
  await pass(300);
  expect(openRoute()).toBe(Routes.ERROR_FALLBACK);
  const asked = backend.requests().filter(({ endpoint }) => endpoint === 'ACCOUNT_PORTFOLIOS_INFO');
  expect(asked).toHaveLength(1);
});

test.each([
  ['mei', 'Cash', Routes.MENU, 'Rainy day'],
  ['mei', 'Cash', Routes.CONTACT, 'Rainy day'],
  ['chloe', 'Home', Routes.MENU, 'HK$452,'],
  ['chloe', 'Home', Routes.CONTACT, 'HK$452,'],
  ['chloe', 'Home', Routes.CHOOSE_PORTFOLIO_NEW, 'HK$452,'],
] as const)(
  'when the portfolios of %s fail, whoever has gone from %s to %s stays there',
  async (id, tab, route, figure) => {
    const { fail } = await waitForPortfolios(id, tab);
    if (route === Routes.MENU) await openTab('Menu');
    else act(() => navigationRef.navigate(route as never));
    await pass(300);
    fail();
    await pass(300);
    expect(openRoute()).toBe(route);
    if (route === Routes.MENU) await openTab(tab);
    else act(() => navigationRef.goBack());
    await pass(300);
    expectPage(figure);
  },
);

test.each([
  [Routes.TAB_PORTFOLIOS, {}],
  [Routes.PORTFOLIO_CARDS, {}],
  [Routes.ACTIVE_PORTFOLIO, { portfolioId: 100_205 }],
  [Routes.TRANSACTIONS, { id: 100_205 }],
])('%s, which waits for them too, doesn’t go on loading when they fail', async (route, params) => {
  const { fail } = await waitForPortfolios('chloe', 'Home');
  act(() => navigateUnchecked({ screen: route, params }));
  await pass(300);
  fail();
  await pass(300);
  expect(openRoute()).toBe(Routes.ERROR_FALLBACK);
});
