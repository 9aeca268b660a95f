import { act, fireEvent, screen, within } from '@testing-library/react-native';

import { navigateUnchecked, navigationRef } from '@/app/navigation/navigation';
import { ActRoutes, Routes } from '@/constants/routes';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { formatCurrencyAmount } from '@/localisation/amounts';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { updateTickerPrice } from '@/store/actions';
import { placeOrder } from '@/store/trade-account/orderThunks';
import { selectHoldings } from '@/store/trade-account/selectors';
import { openScreen } from '@/testing/openScreen';
import { tellPage } from '@/testing/page';
import { settle } from '@/testing/settle';
import { whileAway } from '@/testing/whileAway';
import { portfolioValueTestIds as homeIds } from '@/trade/holdings-watch/PortfolioValue';
import type { Backend } from '@backend/index';

import { aggregatedHoldingsCardTestIds as card, nestedHoldingsCardTestIds } from './list/testIds';
import {
  DIVIDENDS_SHEET_TEST_ID,
  EMPTY_VIEW_TEST_IDS,
  MARKET_SELECTOR_TEST_ID as market,
  OVERVIEW_SECTION_TEST_ID as tiles,
  PNL_MODAL_TEST_IDS,
  PORTFOLIO_NAV_BAR_TEST_ID,
  PORTFOLIO_VALUE_TEST_ID,
} from './testIds';

const open = (account: string, prepare?: (backend: Backend) => void) =>
  openScreen(account, ActRoutes.PORTFOLIO_SCREEN, undefined, prepare);
const failing = (key: Parameters<Backend['faults']['next']>[0]) => (backend: Backend) =>
  backend.faults.next(key, { status: 500 });

async function press(element: Parameters<typeof fireEvent.press>[0] | undefined) {
  if (!element) throw new Error('There is nothing to press.');
  fireEvent.press(element);
  await settle();
}
const retry = () => press(screen.getByText(/^(retry|try again)$/i));
const choosePeriod = (name: string) => press(screen.getByRole('tab', { name: new RegExp(name) }));
const tickers = () => screen.getAllByTestId(card.TICKER_TEXT).map(({ children }) => children[0]);
const rowOf = (ticker: string) =>
  within(screen.getByRole('button', { name: new RegExp(`^${ticker}`) }));

afterEach(() => {
  keyValueStorage.delete(STORAGE_KEYS.DEFAULT_PORTFOLIO_MARKET);
  jest.useRealTimers();
});

test('a row follows its price, and shows the change that is asked for', async () => {
  const { store } = await open('mei');
  const {
    units = 0,
    cost = 0,
    lastClosingPrice = 0,
    unitsTillYesterday = 0,
  } = selectHoldings(store.getState()).find(({ ticker }) => ticker === 'AAPL') ?? {};
  act(() => {
    store.dispatch(
      updateTickerPrice({
        'AAPL:US': { s: 'AAPL', c: 'US', cp: 300, lp: lastClosingPrice, t: Date.now() + 1e9 },
      }),
    );
  });
  await settle();
  expect(await rowOf('AAPL').findByText(formatCurrencyAmount(300 * units, 'USD'))).toBeTruthy();
  const percent = ((300 * units - cost) / cost) * 100;
  expect(rowOf('AAPL').getByTestId(card.OVERALL_CHANGE)).toHaveTextContent(
    `${percent.toFixed(2)}%`,
  );

  await press(screen.getByRole('tab', { name: '$' }));
  await press(screen.getByRole('tab', { name: 'Daily P&L' }));
  const today = ((300 - lastClosingPrice) * unitsTillYesterday).toFixed(2);
  expect(rowOf('AAPL').getByTestId(card.CHANGE_VALUE)).toHaveTextContent(
    formatCurrencyAmount(today, 'USD'),
  );
});

test('a sale changes the holding, the cash and the realised returns, and the home agrees', async () => {
  const { backend, store } = await openScreen('mei', Routes.BROKERAGE_HOME_TAB, undefined);
  const textOf = (element: ReturnType<typeof screen.getByText> | string): string =>
    typeof element === 'string' ? element : element.children.map(textOf).join('');
  const figure = (element: ReturnType<typeof screen.getByText>) =>
    Number(/\d[\d,.]*/.exec(textOf(element))?.[0].replaceAll(',', ''));
  const shown = (testID: string) => figure(screen.getByTestId(testID));
  const visit = async () => {
    const atHome = shown(homeIds.PRICE_TEXT);
    act(() => navigateUnchecked({ dispatch: store.dispatch, screen: ActRoutes.PORTFOLIO_SCREEN }));
    await settle();
    expect(atHome).toBeGreaterThan(0);
    expect(shown(PORTFOLIO_VALUE_TEST_ID)).toBe(atHome);
    return figures();
  };
  const figures = () => ({
    units: figure(rowOf('AAPL').getByTestId(card.QTY)),
    cash: shown(tiles.CASH),
    realised: shown(tiles.REALISED_PNL),
  });
  const goBack = async () => {
    act(() => navigationRef.goBack());
    await settle();
  };
  const sell = async () => {
    const order = {
      side: 'SELL',
      orderType: 'MARKET',
      ticker: 'AAPL',
      country: 'US',
      units: 2,
    } as const;
    act(() => store.dispatch(placeOrder(order)));
    await settle();
    backend.clock.advance('5 seconds');
  };

  const before = await visit();
  await press(screen.getByTestId(PORTFOLIO_NAV_BAR_TEST_ID.ORDER_CTA));
  await sell();
  await goBack();
  const after = figures();
  expect(after.units).toBe(before.units - 2);
  expect(after.cash).toBeGreaterThan(before.cash);
  expect(after.realised).toBeGreaterThan(before.realised);

  // This one the home has to learn of by itself.
  await sell();
  await goBack();
  expect((await visit()).units).toBe(before.units - 4);
});

test('opened before the account is known, the page doesn’t take it for empty', async () => {
  await open('mei', (backend) =>
    backend.faults.next('ACCOUNT_USER_INFO', { status: 500, times: 9 }),
  );
  expect(screen.queryByTestId(EMPTY_VIEW_TEST_IDS.EMPTY_VIEW_CONTAINER)).toBeNull();
  expect(screen.getByText(/^(retry|try again)$/i)).toBeTruthy();
});

test('an option is unfolded and leads to its contract', async () => {
  await open('mei');
  expect(screen.queryByTestId(nestedHoldingsCardTestIds.CONTAINER)).toBeNull();
  await press(screen.getAllByTestId(card.EXPAND_CTA)[0]);
  await press(screen.getByTestId(nestedHoldingsCardTestIds.CONTAINER));
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: ActRoutes.CONTRACT_DETAILS,
    params: { option: { assetClass: 'DERIVATIVE' } },
  });
});

test.each([
  [true, 'Hong Kong'],
  [false, 'All markets'],
])(
  'a market narrows the list; made the default (%s), the page next opens on %s',
  async (isDefault, next) => {
    const { store } = await open('mei');
    await press(screen.getByTestId(market.MARKET_SELECT_CTA));
    await press(screen.getByRole('radio', { name: 'Hong Kong' }));
    if (isDefault) await press(screen.getByRole('checkbox'));
    await press(screen.getByText('Confirm'));
    expect(tickers()).toEqual(['0700']);

    act(() => navigationRef.goBack());
    await settle();
    act(() => navigateUnchecked({ dispatch: store.dispatch, screen: ActRoutes.PORTFOLIO_SCREEN }));
    await settle();
    expect(screen.getByTestId(market.MARKET_SELECT_CTA)).toHaveTextContent(next);
  },
);

test.each([
  [
    tiles.DIVIDENDS_YTD,
    DIVIDENDS_SHEET_TEST_ID.DIVIDEND_ROW,
    { name: ActRoutes.DIVIDEND_DETAILS, params: { stockId: 'VOO:US' } },
  ],
  [
    tiles.REALISED_PNL,
    PNL_MODAL_TEST_IDS.PNL_ROW,
    { name: ActRoutes.REALIZED_RETURNS, params: { exchange: 'US' } },
  ],
])('a row in the sheet of %s leads to what it is about', async (tile, row, route) => {
  await open('mei');
  await press(screen.getByTestId(tile));
  await press(screen.getAllByTestId(row)[0]);
  expect(navigationRef.getCurrentRoute()).toMatchObject(route);
});

test('the net investment is that of shares and options', async () => {
  await open('mei');
  const read = (pattern: RegExp) =>
    (pattern.exec(tellPage()) ?? []).slice(1).map((text) => Number(text.replaceAll(',', '')));
  const [all] = read(/Net invested US\$(\S+)/);
  await press(screen.getByTestId(tiles.NET_INVESTED));
  const [shares = 0, options = 0] = read(/Stocks & ETFs US\$(\S+) .* Options US\$(\S+)/);
  expect(options).toBeGreaterThan(0);
  expect(all).toBeCloseTo(shares + options, 1);
});

test('where options are not offered, the net investment has no line for them', async () => {
  await open('olivia');
  await press(screen.getByTestId(tiles.NET_INVESTED));
  expect(screen.getByText('Stocks, ETFs & crypto')).toBeTruthy();
  expect(screen.queryByText('Options')).toBeNull();
});

test('whoever holds nothing is led to the markets', async () => {
  await open('ava');
  expect(screen.getByText('No history yet')).toBeTruthy();
  await press(screen.getByTestId(EMPTY_VIEW_TEST_IDS.EMPTY_VIEW_BUTTON));
  expect(navigationRef.getCurrentRoute()?.name).toBe(ActRoutes.DISCOVER);
});

test('holdings that fail to load are not taken for none', async () => {
  await open('mei', failing('FETCH_PORTFOLIO_HOLDINGS_V2'));
  expect(screen.queryByTestId(EMPTY_VIEW_TEST_IDS.EMPTY_VIEW_CONTAINER)).toBeNull();
  await retry();
  expect(tickers()).toContain('AAPL');
});

test('dividends that fail to load are no zero, and leave the holdings standing', async () => {
  await open('mei', failing('FETCH_DIVIDENDS'));
  expect(screen.getByTestId(tiles.DIVIDENDS_YTD)).toHaveTextContent(/–$/);
  expect(tickers()).toContain('AAPL');
  await retry();
  expect(screen.getByTestId(tiles.DIVIDENDS_YTD)).toHaveTextContent(/US\$[1-9]/);
});

test('the daily series is asked for once, and again only after a failure', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  const { backend } = await open('mei', (world) => {
    // The periods end today, by the phone's clock.
    jest.setSystemTime(world.clock.now());
    failing('HISTORICAL_NAVS')(world);
  });
  const asked = () =>
    backend.requests().filter(({ endpoint }) => endpoint === 'HISTORICAL_NAVS').length;
  await choosePeriod('All time');
  expect(asked()).toBe(0);
  await choosePeriod('Past week');
  expect(asked()).toBe(1);
  // The line of the earlier period doesn't stay under the new one's button.
  expect(screen.queryByText(/all time/i)).toBeNull();
  await retry();
  expect(screen.getByText(/past week/i)).toBeTruthy();
  await choosePeriod('Past month');
  expect(screen.getByText(/past month/i)).toBeTruthy();
  expect(asked()).toBe(1);
});

test.each([
  [ActRoutes.PORTFOLIO_SCREEN, (period: string) => `(\\S+)(?: \\(\\S+\\))? ${period}`],
  [ActRoutes.PERFORMANCE_SCREEN, (period: string) => `${period} \\S (\\S+)`],
] as const)('money that was moved is no return on %s', async (route, returnOver) => {
  jest.useFakeTimers({ advanceTimers: true });
  const { backend } = await openScreen('mei', route, undefined, ({ clock }) =>
    jest.setSystemTime(clock.now()),
  );
  const tell = async () => {
    const returns: Record<string, string | undefined> = {};
    for (const period of ['All time', 'Past year', 'Past month', 'Past week']) {
      await choosePeriod(period);
      returns[period] = new RegExp(returnOver(period)).exec(tellPage())?.[1];
    }
    const [value] = /(?<=Current value )US\$ \S+/.exec(tellPage()) ?? [];
    return { value, returns };
  };
  const before = await tell();
  expect(before.returns['All time']).toMatch(/^US\$[1-9]/);
  await whileAway(() => backend.situation('settled dollars of 10,000', 'mei'));
  const after = await tell();
  expect(after.value).not.toBe(before.value);
  expect(after.returns).toEqual(before.returns);

  // After more than a week nothing is left of what was loaded first.
  await whileAway(() => {
    backend.clock.advance('10 days');
    jest.setSystemTime(backend.clock.now());
  });
  expect(screen.queryByText('No history yet')).toBeNull();
});

test('what an account’s first day brought is no return of the month that has passed since', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  const historicalNavs = [
    { date: '2026-02-04', value: 1100, paidIn: 1000 },
    { date: '2026-03-04', value: 1200, paidIn: 1000 },
  ];
  const summary = { currentValue: 1200, oneDayChange: 0, netInvested: {}, historicalNavs };
  const summaryTypeToSummaryDtosMap = {
    HISTORICAL_NAVS: historicalNavs.map((historicalNav) => ({ historicalNav })),
  };
  await open('mei', ({ clock, faults }) => {
    jest.setSystemTime(clock.now());
    faults.next('HOME_TOP_CARD_DATA', { body: summary, times: 9 });
    faults.next('HISTORICAL_NAVS', { body: { summaryTypeToSummaryDtosMap }, times: 9 });
  });
  const returnOver = async (period: string) => {
    await choosePeriod(period);
    const [, amount = ''] = new RegExp(`US\\$(\\S+) \\(\\S+\\) ${period}`).exec(tellPage()) ?? [];
    return Number(amount.replaceAll(',', ''));
  };
  const all = await returnOver('All time');
  expect(all - (await returnOver('Past month'))).toBeCloseTo(100, 1);
});

test('a history that doesn’t tell what was paid in is drawn, and nothing is called a return', async () => {
  const historicalNavs = [
    { date: '2026-03-02', value: 1000 },
    { date: '2026-03-03', value: 102_000 },
  ];
  const body = { currentValue: 102_000, oneDayChange: 0, netInvested: {}, historicalNavs };
  await open('mei', ({ faults }) => faults.next('HOME_TOP_CARD_DATA', { body, times: 9 }));
  expect(screen.getByText(/2 Mar 2026/)).toBeTruthy();
  expect(screen.queryByText(/all time/i)).toBeNull();
});

test('the performance page offers another try when its summary fails', async () => {
  await openScreen('mei', ActRoutes.PERFORMANCE_SCREEN, undefined, failing('HOME_TOP_CARD_DATA'));
  expect(screen.queryByTestId(PORTFOLIO_VALUE_TEST_ID)).toBeNull();
  await retry();
  expect(screen.getByTestId(PORTFOLIO_VALUE_TEST_ID)).toHaveTextContent(/US\$ [1-9]/);
});
