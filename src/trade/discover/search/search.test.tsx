/*
 * Drives the search through its real screen against a fake backend: text is typed, time is moved
 * on by hand, and the cards, the requests or the route reached are checked. The tests cover when a
 * query is sent, which answer may be shown, what is remembered, and where a card leads for each
 * purpose. One test renders the plain search field alone to check its focus.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { TextInput } from 'react-native';

import { navigation } from '@/app/navigation/navigation';
import { ActRoutes } from '@/constants/routes';
import { recentSearchedStocks } from '@/store/trade-user/selectors';
import { openScreen } from '@/testing/openScreen';
import { renderScreen } from '@/testing/renderScreen';
import { settle } from '@/testing/settle';
import { signIn } from '@/testing/signIn';
import { stockCardTestIDs } from '@/trade/security/components/StockCard';
import { SearchTextInput } from '@/ui/fields/searchComponents';
import { type Backend, createBackend } from '@backend/index';

import { trendingSearchesTestIds } from './testIds';

// The typing pause and the delays run on faked time. The three exceptions stay real because
// promises and `settle` need them to move on; faked, the awaits could hang.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

/**
 * Fires the timers that are due first, then lets the requests and renders they started finish.
 */
async function pass(milliseconds: number) {
  act(() => jest.advanceTimersByTime(milliseconds));
  await settle();
}
const enter = (text: string) => fireEvent.changeText(screen.getByRole('searchbox'), text);
/**
 * The 300 ms are enough for the typing pause to end, so the query has been sent when this returns.
 */
async function search(text: string) {
  enter(text);
  await pass(300);
}
async function press(name: string | RegExp, role = 'link') {
  fireEvent.press(screen.getByRole(role, { name }));
  await settle();
}
const tickers = () =>
  screen
    .queryAllByTestId(stockCardTestIDs.STOCK_CARD_TICKER_TITLE)
    .map(({ props }) => props.children);
/**
 * Counts requests that reached the backend, which shows when a query was held back although the
 * screen looks the same.
 */
const countSearches = (backend: Backend) =>
  backend.requests().filter(({ endpoint }) => endpoint === 'SEARCH_STOCKS').length;

it('sends only what is long enough and not too long, once the typing pauses', async () => {
  const { backend } = await openScreen('mei', ActRoutes.SEARCH, {});
  // Trimmed, this is one letter: too short, so the six suggestions stay.
  await search(' a ');
  expect(screen.getAllByTestId(trendingSearchesTestIds.STOCK_CARD)).toHaveLength(6);
  // With 101 letters the query is too long: the screen says that nothing was found, but no request
  // goes out.
  await search('a'.repeat(101));
  expect(screen.getByText('No results found')).toBeOnTheScreen();
  expect(countSearches(backend)).toBe(0);

  // "co" is replaced before the pause ends, so just the second text is sent; the count of one
  // proves it. Spaces and mixed case must not keep KO from being found.
  enter('co');
  await search(' kO ');
  expect(countSearches(backend)).toBe(1);
  expect(tickers()[0]).toBe('KO');
  await search('S&P');
  expect(tickers()).toEqual(expect.arrayContaining(['VOO', 'CSPX']));
  // Choosing the market narrows the same query: VOO goes, CSPX stays.
  await press('UCITS', 'radio');
  expect(tickers()).toContain('CSPX');
  expect(tickers()).not.toContain('VOO');
});

it('shows what is trending in the customer’s markets only', async () => {
  await openScreen('olivia', ActRoutes.SEARCH, {});
  // Five rather than six, as fewer of the trending securities belong to this customer's markets.
  expect(tickers()).toEqual(['NVDA', 'AAPL', 'TSLA', 'VOO', 'BHP']);
});

it('says what is in the way of a recurring buy, and goes on with it afterwards', async () => {
  await openScreen(
    'olivia',
    ActRoutes.SEARCH,
    { defaultOrderType: 'Daily', sourceScreen: 'Recurring buy setup' },
    (backend) => backend.situation('AU and crypto contracts to sign', 'olivia'),
  );
  // The first press leads to the contracts instead of the order. After signing and a second's wait
  // the search is there again, and the same press now reaches the order form.
  await press(/BHP/);
  await press(/I’ve read/, 'checkbox');
  await press('Sign', 'button');
  await pass(1000);
  await press(/BHP/);
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: ActRoutes.TRADE_EXECUTION,
    params: { stockId: 'BHP:AU', orderBuyOption: 'RECURRING' },
  });
});

it('leads to the recurring buy also while the balance isn’t known', async () => {
  await openScreen(
    'olivia',
    ActRoutes.SEARCH,
    { defaultOrderType: 'Daily', sourceScreen: 'Recurring buy setup' },
    ({ faults }) => void faults.hold('FETCH_TOTAL_CASH_BALANCE'),
  );
  await press(/BHP/);
  expect(navigation.getCurrentRoute()?.name).toBe(ActRoutes.TRADE_EXECUTION);
});

it('never shows the answer to an older query', async () => {
  const { backend } = await openScreen('mei', ActRoutes.SEARCH, {});
  // The delay hits the first query alone. "tesla" is answered while "apple" is still under way,
  // and the 2000 ms that follow let the late answer arrive, which must not replace the newer one.
  backend.faults.next('SEARCH_STOCKS', { delay: 2000 });
  await search('apple');
  await search('tesla');
  await pass(2000);
  expect(tickers()).toEqual(['TSLA']);
  // No time passes after this text, so the old results have to go at once and not when the new
  // answer comes.
  enter('nvidia');
  expect(tickers()).toEqual([]);
});

it('tells a failure from finding nothing', async () => {
  const { backend } = await openScreen('mei', ActRoutes.SEARCH, {});
  // Just the next request fails. The retry repeats the same query and gets a real, empty answer,
  // which shows the two messages in turn.
  backend.faults.next('SEARCH_STOCKS', { status: 500 });
  await search('zzz');
  expect(screen.queryByText('No results found')).toBeNull();
  await press(/^retry$/i, 'button');
  expect(screen.getByText('No results found')).toBeOnTheScreen();
});

it('remembers a share and its options apart, and offers options only where they are wanted', async () => {
  const { store } = await openScreen('mei', ActRoutes.SEARCH, { showDerivativeResults: true });
  await search('tesla');
  await press(/Tesla/);
  expect(navigation.getCurrentRoute()?.name).toBe(ActRoutes.STOCK_DETAILS);
  act(() => navigation.navigate(ActRoutes.SEARCH, { showDerivativeResults: true }));
  await press('Options', 'radio');
  await press(/Tesla/);
  expect(navigation.getCurrentRoute()?.name).toBe(ActRoutes.OPTIONS_LIST);
  // The share and the option have the same name, so two entries prove that the asset class tells
  // them apart.
  expect(recentSearchedStocks(store.getState())).toHaveLength(2);

  // An alert can't be set up with options on offer: the chip is gone, and the remembered option is
  // left out of the recent searches too.
  act(() => navigation.navigate(ActRoutes.SEARCH, { openAlertModal: true }));
  await settle();
  expect(screen.queryByRole('radio', { name: 'Options' })).toBeNull();
  await press('Clear search', 'button');
  // One is recent, one is trending.
  expect(tickers().filter((ticker) => ticker === 'TSLA')).toHaveLength(2);
});

it('ends in the recurring order form when it was opened for that, and only then', async () => {
  const setup = { sourceScreen: 'Recurring buy setup', defaultOrderType: 'Monthly' } as const;
  await openScreen('mei', ActRoutes.SEARCH, setup);
  // The open search gets new parameters here, and the recurring purpose must not outlive the old
  // ones: the card leads to the stock's page.
  act(() => navigation.navigate(ActRoutes.SEARCH, { sourceScreen: ActRoutes.WATCHLIST }));
  await search('coca');
  await press(/Coca-Cola/);
  expect(navigation.getCurrentRoute()?.name).toBe(ActRoutes.STOCK_DETAILS);

  act(() => navigation.navigate(ActRoutes.SEARCH, setup));
  await press(/Coca-Cola/);
  await waitFor(() =>
    expect(navigation.getCurrentRoute()).toMatchObject({
      name: ActRoutes.TRADE_EXECUTION,
      params: { stockId: 'KO:US', orderBuyOption: 'RECURRING', defaultOrderType: 'Monthly' },
    }),
  );
});

it('focuses the plain field after its screen has slid in, not while it leaves', async () => {
  const { store } = await signIn(createBackend(), 'mei');
  // Stands in for the navigation and records the listener, so the test can send the transition's
  // end itself. It returns a function because subscribing is expected to give a way to
  // unsubscribe.
  const addListener = jest.fn((_: string, _listener: (event: never) => void) => () => {});
  renderScreen(store, () => <SearchTextInput autoFocus navigation={{ addListener }} />);
  // Clearing the spy drops earlier calls, so the counts below start from zero.
  const focus = jest.spyOn(TextInput.prototype, 'focus').mockClear();
  // The leaving transition comes first and must leave the count at 0; the arriving one then raises
  // it to 1. The other order couldn't show that leaving does nothing.
  for (const closing of [true, false]) {
    addListener.mock.lastCall?.[1]({ data: { closing } } as never);
    await pass(1);
    expect(focus).toHaveBeenCalledTimes(closing ? 0 : 1);
  }
});

it('takes from a link neither an unknown frequency nor the text "false" for a wish', async () => {
  // Typed as a bare object because these values don't fit the declared parameters, just as a
  // link's may not. "Hourly" must be dropped and "false" must count as no, which leaves ordinary
  // browsing and ends on the stock's page.
  const fromLink: object = { defaultOrderType: 'Hourly', openAlertModal: 'false' };
  await openScreen('mei', ActRoutes.SEARCH, fromLink);
  await search('coca');
  await press(/Coca-Cola/);
  expect(navigation.getCurrentRoute()?.name).toBe(ActRoutes.STOCK_DETAILS);
});
