import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';

import { navigateToScreen, navigation } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import { primaryAnalytics } from '@/platform/marketing';
import type { AppStore } from '@/store/makeStore';
import type { Portfolio } from '@/store/portfolio/records';
import { getPortfolio } from '@/store/portfolio/selectors';
import { setPortfolioDetails } from '@/store/portfolio/slice';
import { setAccountInfoNew } from '@/store/user/slice';
import { openInstead, openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';
import { watchBodies } from '@/testing/watchBodies';
import { logIn } from '@backend/testing';

import { useUpdateMessage } from './useUpdateMessage';

const { ACTIVE_PORTFOLIO, DormantPortfolio } = Routes;
const DETAILS = 'ACCOUNT_PORTFOLIO_DETAILS';
const [CORE, INCOME, NEVER_FUNDED, DORMANT] = [100301, 100302, 100305, 100306];

const press = async (name: string | RegExp) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
};
const shownId = () => screen.queryByTestId('portfolio_id');
const isOnDetails = () =>
  [ACTIVE_PORTFOLIO, DormantPortfolio].some((name) => name === navigation.getCurrentRoute()?.name);

async function open({ dispatch }: AppStore, portfolioId: number) {
  act(() => navigateToScreen({ dispatch, screen: ACTIVE_PORTFOLIO, params: { portfolioId } }));
  await settle();
}
function change(store: AppStore, portfolioId: number, fields: Partial<Portfolio>) {
  const held = getPortfolio(store.getState(), portfolioId);
  if (!held) throw new Error(`${portfolioId} isn't held`);
  act(
    () => void store.dispatch(setPortfolioDetails({ portfolioId, data: { ...held, ...fields } })),
  );
}

test.each([
  [ACTIVE_PORTFOLIO, String(CORE)],
  [ACTIVE_PORTFOLIO, NEVER_FUNDED],
  [DormantPortfolio, DORMANT],
  [DormantPortfolio, CORE],
])('%s shows portfolio %p and logs one load', async (route, portfolioId) => {
  const track = jest.spyOn(primaryAnalytics, 'track').mockClear();
  await openScreen('siti', route, { portfolioId });
  await settle();
  expect(shownId()).toHaveTextContent(`OV${portfolioId}`);
  expect(track.mock.calls.filter(([, event]) => event?.Action === 'portfolio_details')).toEqual([
    ['screen_load', expect.objectContaining({ Label1: 'success' })],
  ]);
});

test.each([
  [ACTIVE_PORTFOLIO, 'somebody else’s', 100101],
  [ACTIVE_PORTFOLIO, 'no number', '1/../2'],
  [DormantPortfolio, 'unknown', '7'],
  [DormantPortfolio, 'never funded', NEVER_FUNDED],
])('%s leaves for the dashboard when the id is %s', async (route, _, portfolioId) => {
  await openScreen('siti', route, { portfolioId });
  await settle();
  expect(isOnDetails()).toBe(false);
  expect(screen.queryByTestId('portfolio_details_container')).toBeNull();
});

test('a portfolio is asked for once, and opens while another still loads', async () => {
  const { backend, store } = await openScreen('siti', ACTIVE_PORTFOLIO, { portfolioId: DORMANT });
  const requests = watchBodies(backend, DETAILS, 'GET');
  backend.faults.hold(DETAILS);
  await open(store, CORE);
  expect(screen.getByTestId('portfolio_details_skeleton')).toBeOnTheScreen();
  // As from a link, which loads nothing ahead.
  act(() => navigation.navigate(ACTIVE_PORTFOLIO, { portfolioId: INCOME }));
  await settle();
  expect(shownId()).toHaveTextContent(`OV${INCOME}`);
  expect(requests).toHaveLength(2);
});

test.each([{ status: 500 }, { body: {} }])(
  'a load that fails by %j keeps what is held and can be tried again',
  async (fault) => {
    const { backend, store } = await openScreen('siti', ACTIVE_PORTFOLIO, { portfolioId: INCOME });
    backend.faults.next(DETAILS, fault);
    await open(store, CORE);
    expect(screen.getByRole('heading', { name: 'Retirement' })).toBeOnTheScreen();
    expect(shownId()).toBeNull();
    await press('Retry');
    expect(shownId()).toHaveTextContent(`OV${CORE}`);

    backend.faults.next(DETAILS, { answer: 'none' });
    await open(store, INCOME);
    expect(shownId()).toHaveTextContent(`OV${INCOME}`);
    await press('Retry');
    expect(screen.queryByText('Retry')).toBeNull();
  },
);

test('an emptied portfolio shows the auto-investments that go on, and invites to none', async () => {
  const { backend } = await openScreen('chloe', DormantPortfolio, { portfolioId: 100_208 });
  expect(screen.queryByText('Auto-invest for success')).toBeNull();
  const app = await logIn(backend, 'chloe');
  const [fromPortfolioId, toPortfolioId] = [100_201, 100_208];
  const schedule = { amount: 500, currency: 'HKD', frequency: 'Monthly', dayOrDate: 1 };
  await app('STANDING_INSTRUCTIONS', { fromPortfolioId, toPortfolioId, ...schedule });
  await openInstead(DormantPortfolio, { portfolioId: 100_208 });
  await press(/^Auto-invest for success/);
  expect(navigation.getCurrentRoute()?.name).toBe(Routes.AUTO_INVEST_LIST);
});

test('the disclaimer names an exchange rate only where it has one', async () => {
  const { store } = await openScreen('siti', ACTIVE_PORTFOLIO, { portfolioId: CORE });
  await press('Disclaimer');
  change(store, CORE, { baseCurrency: 'SGD', currency: 'USD' });
  expect(screen.getByText(/closing prices of \d.* S\$1 = US\$0\.7462\. Amounts/)).toBeOnTheScreen();
  act(() => void store.dispatch(setAccountInfoNew({})));
  expect(screen.getByText(/closing prices of \d+ \w+ \d+\. Amounts/)).toBeOnTheScreen();
});

test('a nudge opens its own sheet, also after others have gone', async () => {
  const { store } = await openScreen('siti', ACTIVE_PORTFOLIO, { portfolioId: CORE }, (backend) =>
    backend.situation('all nudges', 'siti'),
  );
  const nudges = getPortfolio(store.getState(), CORE)?.nativeNudges;
  change(store, CORE, { nativeNudges: nudges?.slice(2, 4) });
  await press(/Markets are closed on Monday/);
  expect(screen.getByRole('heading', { name: 'Markets are closed on Monday' })).toBeOnTheScreen();
  fireEvent.press(screen.getByTestId('cta'));
  await settle();
  expect(navigation.getCurrentRoute()?.name).toBe(Routes.WEBVIEW);
});

test('an income portfolio that is too small for payouts leads to adding funds', async () => {
  await openScreen('siti', ACTIVE_PORTFOLIO, { portfolioId: INCOME }, (backend) =>
    backend.situation('not eligible for payout', 'siti'),
  );
  expect(screen.queryByTestId('paginator')).toBeNull();
  await press(/Top up your portfolio/);
  fireEvent.press(screen.getByTestId('add_funds_cta'));
  await settle();
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: Routes.ADD_FUNDS,
    params: { portfolioId: INCOME, previousScreen: Routes.PORTFOLIO_ACTIVE },
  });
});

test('the update message stays for three seconds after the latest update', () => {
  jest.useFakeTimers();
  const refreshData = jest.fn();
  const { result } = renderHook(() => useUpdateMessage(refreshData));
  const isShownAfter = (time: number, update?: { showMessage?: boolean }) => {
    if (update)
      act(() => result.current.onFetchPrtfSuccessAfterUpdate(undefined, update.showMessage));
    act(() => jest.advanceTimersByTime(time));
    return result.current.isMessageShown;
  };
  expect([
    isShownAfter(0, { showMessage: false }),
    isShownAfter(2000, {}),
    isShownAfter(2999, {}),
    isShownAfter(1),
  ]).toEqual([false, true, true, false]);
  expect(refreshData).toHaveBeenCalledTimes(3);
  jest.useRealTimers();
});
