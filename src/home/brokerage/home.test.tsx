import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import { navigationRef } from '@/app/navigation/navigation';
import { MetaFlags, UserFlags } from '@/constants/flags';
import { ProductEnum } from '@/constants/products';
import { ActRoutes } from '@/constants/routes';
import { formatAmountValue } from '@/localisation/amounts';
import { cashBalanceModalTestIds } from '@/shared/cash/testIds';
import { fetchTavrelConfig } from '@/store/trade-account/accountDataThunks';
import { fetchTotalCashBalance } from '@/store/trade-account/cashThunks';
import { fetchUpcomingRecurringBuyData } from '@/store/trade-account/featureRequests';
import { fetchHoldings } from '@/store/trade-account/holdingsThunks';
import { selectPortfolioId, selectTopCardData } from '@/store/trade-account/selectors';
import { fetchUserInfoData } from '@/store/user/accountThunks';
import { selectUserFlag } from '@/store/user/selectors';
import {
  setKycDetails,
  setOnboardingProduct,
  setUserFlag,
  updateUserInfoData,
} from '@/store/user/slice';
import { renderScreen } from '@/testing/renderScreen';
import { settle } from '@/testing/settle';
import { signIn } from '@/testing/signIn';
import { portfolioValueTestIds } from '@/trade/holdings-watch/PortfolioValue';
import { createBackend } from '@backend/index';
import { logIn } from '@backend/testing';

import { ActHomeScreen } from './ActHomeScreen';
import { testIds as headerIds } from './header/testIds';

type Backend = ReturnType<typeof createBackend>;

const destinations = Object.values(ActRoutes);
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
const openTab = (name: string | RegExp) => fireEvent.press(screen.getByRole('tab', { name }));
const here = () => navigationRef.getCurrentRoute();

/** The home of a customer whose account is known. */
async function open(id: string, before?: (backend: Backend) => void) {
  const backend = createBackend();
  const { store } = await signIn(backend, id);
  before?.(backend);
  renderScreen(store, ActHomeScreen, { destinations });
  await screen.findByTestId(portfolioValueTestIds.PRICE_TEXT);
  return { backend, store };
}

/** What the start of the brokerage loads for all its screens. */
async function openAll(id: string, before?: (backend: Backend) => void) {
  const { backend, store } = await open(id, before);
  store.dispatch(fetchTotalCashBalance());
  store.dispatch(fetchHoldings());
  store.dispatch(fetchTavrelConfig());
  store.dispatch(fetchUpcomingRecurringBuyData());
  await waitFor(() => {
    const { atPortfolioReducer, atRecurringReducer } = store.getState();
    expect(atPortfolioReducer.meta.isHoldingsLoaded).toBe(true);
    expect(atPortfolioReducer.tavrelConfig).not.toBeNull();
    expect(atRecurringReducer.meta.isRecurringDataLoading).toBe(false);
  });
  return { backend, store };
}

test.each([
  [true, ActRoutes.PORTFOLIO_SCREEN, ActRoutes.PORTFOLIO_SCREEN],
  [false, ActRoutes.PERFORMANCE_SCREEN, ActRoutes.HOLDINGS],
])('with the portfolio page %s, overview and holdings open %s and %s', async (isOn, ...routes) => {
  await openAll('mei', (backend) => {
    backend.customer('mei').features = { [MetaFlags.BROKERAGE_PORTFOLIO_SCREEN]: isOn };
  });
  press('Portfolio overview');
  await waitFor(() => expect(here()?.name).toBe(routes[0]));
  act(() => navigationRef.goBack());
  fireEvent.press(screen.getByTestId(portfolioValueTestIds.PRICE_TEXT));
  await waitFor(() => expect(here()?.name).toBe(routes[0]));
  act(() => navigationRef.goBack());
  // The first is that of the notification, the next that of the holdings.
  const [, viewAll] = screen.getAllByRole('button', { name: 'View all' });
  if (viewAll) fireEvent.press(viewAll);
  await waitFor(() => expect(here()?.name).toBe(routes[1]));
});

test('shows the largest holdings and the open orders, and opens what is pressed', async () => {
  await openAll('mei', (backend) => backend.prices.set('0700:HK', 9_000));
  const tickers = screen.getAllByTestId('holdings_ticker_text');
  expect(tickers).toHaveLength(3);
  expect(tickers[0]).toHaveTextContent('0700');
  openTab(/^Open orders/);
  fireEvent.press(await screen.findByText('Pending'));
  await waitFor(() => expect(here()?.name).toBe(ActRoutes.ORDER_DETAILS));
  expect(here()?.params).toMatchObject({ orderId: expect.any(String) });
});

test('an account without money is led to funds, ideas and past orders', async () => {
  await openAll('ava');
  screen.getByText(/^Add funds to your brokerage account/);
  screen.getByText('Your holdings will show here.');
  openTab(/^Open orders/);
  press('View past orders');
  await waitFor(() =>
    expect(here()).toMatchObject({ name: ActRoutes.ORDERS, params: { tab: 'past' } }),
  );
});

test.each([
  [false, 'Earn interest on your cash', ActRoutes.INTEREST_INCOME_DETAILS],
  [true, 'View interest income', ActRoutes.INTEREST_INCOME_DASHBOARD],
])(
  'the cash sheet waits for the balance; opted in %s, "%s" opens %s',
  async (isOptedIn, link, route) => {
    const { store } = await open('mei');
    act(() => void store.dispatch(updateUserInfoData({ isInterestIncomeOptedIn: isOptedIn })));
    press('How your cash is made up');
    expect(screen.queryByText('Cash balance')).toBeNull();
    act(() => store.dispatch(fetchTotalCashBalance()));
    const sheet = await screen.findByTestId(cashBalanceModalTestIds.CONTAINER);
    within(sheet).getByText('US dollar (US$)');
    within(sheet).getByText('Set aside for orders and sold options, not in the total');
    within(sheet).getByText(/^Cash for open orders, for fees and for small price moves/);
    press(link);
    await waitFor(() => expect(here()?.name).toBe(route));
    await waitFor(() => expect(screen.queryByText('Cash balance')).toBeNull());
  },
);

test.each([
  ['ava', ActRoutes.RECURRING_BUY_STOCK],
  ['olivia', ActRoutes.SEARCH],
])('%s can set up a recurring buy', async (id, route) => {
  await openAll(id);
  press(/^Recurring buys/);
  // Only who has some is asked.
  if (id === 'olivia') press(/^Set up a recurring buy/);
  await waitFor(() => expect(here()?.name).toBe(route));
});

test('who has never paid in is nudged until they close it', async () => {
  const { store } = await openAll('ava');
  const flag = UserFlags.LAST_VISITED_PRODUCT;
  act(() => void store.dispatch(setUserFlag({ flag, value: ProductEnum.ACTIVE_TRADING })));
  screen.getByText(/^Almost there!/);
  press('Close');
  expect(screen.queryByText(/^Almost there!/)).toBeNull();
  expect(selectUserFlag(store.getState(), UserFlags.HAS_SEEN_AT_ONBOARDING_FUNDING_NUDGE)).toBe(
    true,
  );
});

const TRANSFERRED = { key: 'transferFunds', status: 'COMPLETED', isScreen: true } as const;
const nudges = {
  'Finish opening your brokerage account': {
    isAtOnboardingCompleted: false,
    isAtKycCompleted: false,
  },
  'We’re reviewing your application': { isAtOnboardingCompleted: false, isAtKycCompleted: true },
  'We need more information from you': { postKycFlowStatus: { showUploadDocuments: true } },
};
test('says what the account still needs', async () => {
  const { store } = await open('mei');
  expect(screen.queryByTestId(headerIds.NUDGE_VIEW)).toBeNull();
  act(() => {
    store.dispatch(setOnboardingProduct(ProductEnum.ACTIVE_TRADING));
    store.dispatch(setKycDetails({ accountSetupStatus: [TRANSFERRED] }));
  });
  for (const [title, info] of Object.entries(nudges)) {
    act(() => void store.dispatch(updateUserInfoData(info)));
    expect(screen.getByTestId(headerIds.NUDGE_TITLE)).toHaveTextContent(title);
  }
  const both = { postKycFlowStatus: { showUploadDocuments: true, showEditDocuments: true } };
  act(() => void store.dispatch(updateUserInfoData(both)));
  expect(screen.getAllByTestId(headerIds.NUDGE_ACTION_BUTTON)).toHaveLength(2);
});

test.each([
  ['FETCH_TOTAL_CASH_BALANCE', 'exchange rates', /(?<="conversionRates":)\{[^}]*\}/, '{}'],
  ['FETCH_TOTAL_CASH_BALANCE', 'its cash', 'totalCashBalance', 'other'],
  ['TAVREL_CONFIG', 'the money in open orders', 'pendingBuyOrderAmount', 'other'],
  ['TAVREL_CONFIG', 'spreads', 'spreadPercentages', 'other'],
  ['FETCH_HOLDINGS', 'the class of one holding', 'assetClass', 'other'],
  ['FETCH_HOLDINGS', 'the ticker of one holding', 'ticker', 'other'],
] as const)('%s without %s makes the account worth no less', async (endpoint, _, found, text) => {
  const { backend, store } = await open('daniel');
  const path = { portfolioId: selectPortfolioId(store.getState()), currency: 'USD' };
  const app = await logIn(backend, 'daniel');
  const { body } = await app(endpoint, undefined, { path });
  backend.faults.next(endpoint, {
    body: JSON.parse(JSON.stringify(body).replace(found, text)),
    times: 9,
  });
  store.dispatch(fetchTotalCashBalance());
  store.dispatch(fetchHoldings());
  store.dispatch(fetchTavrelConfig());
  await settle();
  const { currentValue = 0 } = selectTopCardData(store.getState()) ?? {};
  expect(screen.getByTestId(portfolioValueTestIds.PRICE_TEXT)).toHaveTextContent(
    `US$ ${formatAmountValue(currentValue)}`,
  );
});

test('the value stays live in a currency that was chosen on another phone', async () => {
  const { backend, store } = await openAll('mei');
  const percentage = /%/;
  await settle();
  expect(screen.getByTestId(portfolioValueTestIds.PRICE_CONTAINER)).toHaveTextContent(percentage);
  backend.customer('mei').reportingCurrency = 'SGD';
  store.dispatch(fetchUserInfoData());
  await settle();
  const value = screen.getByTestId(portfolioValueTestIds.PRICE_CONTAINER);
  expect(value).toHaveTextContent(/^S\$/);
  // The service's own figure has none.
  expect(value).toHaveTextContent(percentage);
});

test('holdings that could not be loaded can be tried again', async () => {
  const { backend, store } = await open('mei');
  backend.faults.next('FETCH_HOLDINGS', { status: 500 });
  store.dispatch(fetchHoldings());
  fireEvent.press(await screen.findByRole('button', { name: /^retry$/i }));
  expect(await screen.findAllByTestId('holdings_card_container')).toHaveLength(3);
});
