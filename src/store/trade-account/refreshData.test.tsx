import { act, fireEvent, screen } from '@testing-library/react-native';

import { ActRoutes, Routes } from '@/constants/routes';
import { getStockId } from '@/constants/security';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { logoutUser } from '@/store/account/logout';
import { updateTickerPrice } from '@/store/actions';
import { fetchUserInfoData } from '@/store/user/accountThunks';
import { openScreen } from '@/testing/openScreen';
import { tellPage } from '@/testing/page';
import { settle } from '@/testing/settle';
import { whileAway } from '@/testing/whileAway';
import { logIn } from '@backend/testing';

import type { PortfolioHoldingsAnswer } from './holdingsThunks';
import { refreshData, refreshDay, refreshFunds } from './refreshData';
import { selectHoldings } from './selectors';

jest.setTimeout(60_000);
beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  // It would lie over the page.
  keyValueStorage.setBoolean(STORAGE_KEYS.HAS_SEEN_INTEREST_INCOME_INTRO, true);
});
afterEach(() => {
  // A toast whose timer never ends would hold up those of the next test.
  act(() => jest.advanceTimersByTime(30_000));
  jest.useRealTimers();
});

type Opened = Awaited<ReturnType<typeof openScreen>>;
type ValuePage =
  | typeof Routes.BROKERAGE_HOME_TAB
  | typeof ActRoutes.PORTFOLIO_SCREEN
  | typeof ActRoutes.PERFORMANCE_SCREEN;

const PARTS = [
  'FETCH_HOLDINGS',
  'FETCH_TOTAL_CASH_BALANCE',
  'TAVREL_CONFIG',
  'FETCH_BUYING_POWER',
] as const;
const isPart = (endpoint: string) => PARTS.some((one) => one === endpoint);

/** The account's value, and all that the page says about it. */
function tellFigures() {
  const page = tellPage();
  const found = /(Portfolio|Current) value .*?(Buying power|Pending|Dividends) \S+/.exec(page);
  if (!found) throw new Error(`There is no value in "${page}"`);
  return found[0];
}

/** As whoever comes back to the page reads it. */
async function expectFresh() {
  const shown = tellFigures();
  await whileAway(() => {});
  expect(shown).toBe(tellFigures());
}

async function pass(milliseconds: number) {
  act(() => jest.advanceTimersByTime(milliseconds));
  await settle();
}

async function open(id: string, route: ValuePage) {
  const opened = await openScreen(id, route);
  // The start's loader fades out.
  await pass(1000);
  return opened;
}

/** Sells shares, pays in and leaves money aside for an order, all on another phone. */
async function tradeElsewhere({ backend, store }: Opened, id: string, currency: string) {
  const app = await logIn(backend, id);
  const portfolioId = String(backend.customer(id).brokeragePortfolioId);
  const options = { path: { portfolioId } };
  const ticker = selectHoldings(store.getState()).find(({ country }) => country === 'US')?.ticker;
  const order = { ticker, country: 'US', portfolioId, clientId: 'TAVREL' };
  const sale = { ...order, side: 'SELL', orderType: 'MARKET', units: '3' };
  const offer = { ...order, side: 'BUY', orderType: 'LIMIT', price: '100', units: '2' };
  const deposit = { amount: 5000, currency, transferType: 'WIRE_TRANSFER' };
  for (const [endpoint, body] of [
    ['PLACE_ORDER', sale],
    ['PLACE_ORDER', { ...offer, timeInForce: 'GTC' }],
    ['CONFIRM_DEPOSIT', deposit],
  ] as const)
    expect(await app(endpoint, body, options)).toMatchObject({ status: 200 });
  backend.clock.advance('5 minutes');
}

/** The first price of a market's new day, of which the service never knows unless told. */
async function beginDay({ store }: Opened, lastClose?: number) {
  const [held] = selectHoldings(store.getState());
  if (!held) throw new Error('Nothing is held.');
  const { ticker: s, country: c, currentPrice: cp } = held;
  const tick = { s, c, cp, lp: lastClose ?? cp + 1, t: Date.now() + 1e12 };
  act(() => void store.dispatch(updateTickerPrice({ [getStockId(s, c)]: tick })));
  await settle();
}

const CUSTOMERS = [
  ['daniel', 'USD'],
  ['olivia', 'AUD'],
] as const;

describe.each(CUSTOMERS)('%s', (id, currency) => {
  test.each(PARTS)('on the home %s is asked for again, alone', async (lost) => {
    const opened = await open(id, Routes.BROKERAGE_HOME_TAB);
    const { backend } = opened;
    await tradeElsewhere(opened, id, currency);
    backend.requests();
    await whileAway(() => backend.faults.next(lost, { status: 500 }));
    const asked = backend.requests().map(({ endpoint }) => endpoint);
    expect(asked.filter(isPart).toSorted()).toEqual([...PARTS, lost].toSorted());
    await expectFresh();
  });

  test.each([
    Routes.BROKERAGE_HOME_TAB,
    ActRoutes.PORTFOLIO_SCREEN,
    ActRoutes.PERFORMANCE_SCREEN,
  ] as const)('a market’s new day renews all of %s', async (route) => {
    const opened = await open(id, route);
    const before = tellFigures();
    await tradeElsewhere(opened, id, currency);
    await beginDay(opened);
    expect(tellFigures()).not.toBe(before);
    await expectFresh();
  });
});

test.each([Routes.BROKERAGE_HOME_TAB, ActRoutes.PORTFOLIO_SCREEN] as const)(
  'all of %s is renewed together when the service learns late of a new day',
  async (route) => {
    const opened = await open('daniel', route);
    const { backend, store } = opened;
    const app = await logIn(backend, 'daniel');
    const path = { portfolioId: String(backend.customer('daniel').brokeragePortfolioId) };
    const getHoldings = () => app('FETCH_PORTFOLIO_HOLDINGS_V2', undefined, { path });
    const { body: old } = await getHoldings();
    backend.clock.advance('1 day');
    const { body } = (await getHoldings()) as { body: PortfolioHoldingsAnswer };
    const [held] = selectHoldings(store.getState());
    const next = body.activeHoldings.find(({ ticker }) => ticker === held?.ticker);
    // Asked when the day begins, and half a minute later.
    backend.faults.next('FETCH_PORTFOLIO_HOLDINGS_V2', { body: old, times: 2 });
    await beginDay(opened, Number(next?.lastClosingPrice));
    await tradeElsewhere(opened, 'daniel', 'USD');
    const before = tellFigures();
    await pass(30_000);
    expect(tellFigures()).toBe(before);
    await pass(30_000);
    expect(tellFigures()).not.toBe(before);
    await expectFresh();
  },
);

test('what is lost twice is said to be old, and comes without the others', async () => {
  const opened = await openScreen('olivia', Routes.BROKERAGE_HOME_TAB);
  const { backend, store } = opened;
  backend.faults.next('FETCH_TOTAL_CASH_BALANCE', { status: 500, times: 3 });
  act(() => store.dispatch(refreshFunds));
  await settle();
  expect(screen.getByText(/^We couldn’t load the latest state/)).toBeOnTheScreen();
  backend.requests();
  await pass(60_500);
  await pass(600_000);
  const asked = backend.requests().map(({ endpoint }) => endpoint);
  expect(asked.filter(isPart)).toEqual(Array(2).fill('FETCH_TOTAL_CASH_BALANCE'));
});

test.each<[string, (opened: Opened) => void]>([
  [
    'the service is down',
    ({ backend, store }) => {
      backend.situation('service impaired', 'olivia');
      store.dispatch(fetchUserInfoData());
    },
  ],
  ['the customer has logged out', ({ store }) => void store.dispatch(logoutUser())],
])('nothing is asked for again once %s', async (_, happen) => {
  const opened = await openScreen('olivia', Routes.BROKERAGE_HOME_TAB);
  const { backend, store } = opened;
  for (const part of PARTS) backend.faults.next(part, { status: 500, times: 2 });
  act(() => store.dispatch(refreshFunds));
  await settle();
  act(() => happen(opened));
  await settle();
  backend.requests();
  await pass(600_000);
  expect(backend.requests().filter(({ endpoint }) => isPart(endpoint))).toEqual([]);
});

test('what is missing for long is asked for twice a minute, until it comes', async () => {
  const { backend, store } = await openScreen('olivia', ActRoutes.TRANSFER_HISTORY);
  backend.faults.next('TAVREL_CONFIG', { status: 500, times: 999 });
  act(() => store.dispatch(refreshFunds));
  await settle();
  const countParts = () =>
    backend.requests().filter(({ endpoint }) => endpoint === 'TAVREL_CONFIG').length;
  countParts();
  for (let minute = 0; minute < 20; minute += 1) await pass(60_000);
  expect(countParts()).toBe(40);
  // Nor does it get a second try at once, whoever else asks.
  act(() => store.dispatch(refreshFunds));
  await settle();
  expect(countParts()).toBe(1);
  backend.faults.clear();
  await pass(30_000);
  expect(countParts()).toBe(1);
  await pass(60_000);
  expect(countParts()).toBe(0);
});

test('who has no account is asked about nothing', async () => {
  const { backend, store } = await openScreen('chloe', Routes.DASHBOARD);
  backend.requests();
  for (const refresh of [refreshData, refreshDay, refreshFunds]) act(() => store.dispatch(refresh));
  await settle();
  expect(backend.requests()).toEqual([]);
});

describe('where cash is explained', () => {
  test.each([
    [Routes.BROKERAGE_HOME_TAB, 'How your cash is made up'],
    [ActRoutes.MANAGE_FUNDS, 'Cash balance'],
  ] as const)('on %s, its parts are of one moment', async (route, name) => {
    const opened = await openScreen('olivia', route);
    await tradeElsewhere(opened, 'olivia', 'AUD');
    fireEvent.press(screen.getByRole('button', { name }));
    await settle();
    const [, total = '', power = ''] = /Total A\$(\S+).* power A\$(\S+)/.exec(tellPage()) ?? [];
    const toNumber = (text: string) => Number(text.replace(',', ''));
    expect(toNumber(total)).toBeGreaterThan(34_000);
    // All but a cushion for the price, a percent.
    expect(toNumber(power) / toNumber(total)).toBeCloseTo(0.99, 2);
  });
});
