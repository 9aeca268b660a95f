/*
 * Tests the interest screens against a simulated backend, from the intro sheet and the opt-in to
 * the dashboard and its payouts. A test signs a customer in, acts through accessible roles and
 * texts, lets the work settle and then checks the screen, the route, the requests or the store.
 * Faults are queued on the backend, so they have to be in place before the request they are meant
 * for.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { useState } from 'react';

import { navigationRef } from '@/app/navigation/navigation';
import { ActRoutes } from '@/constants/routes';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { fetchTavrelConfig } from '@/store/trade-account/accountDataThunks';
import { fetchTotalCashBalance } from '@/store/trade-account/cashThunks';
import { fetchUpcomingRecurringBuyData } from '@/store/trade-account/featureRequests';
import { selectTavrelConfig } from '@/store/trade-account/selectors';
import { fetchAccountConfig, fetchUserInfoData } from '@/store/user/accountThunks';
import { selectIsInterestIncomeOptedIn } from '@/store/user/selectors';
import { openScreen } from '@/testing/openScreen';
import { tellPage } from '@/testing/page';
import { renderScreen } from '@/testing/renderScreen';
import { settle } from '@/testing/settle';
import { signIn } from '@/testing/signIn';
import { watchBodies } from '@/testing/watchBodies';
import { whileAway } from '@/testing/whileAway';
import { ZelBottomSheetModal } from '@/ui/modals/ZelBottomSheetModal';
import { sum } from '@/utils/decimal';
import { type Backend, createBackend } from '@backend/index';
import { DAY } from '@backend/world/market/hours';

import { InterestIncomeIntro } from './InterestIncomeIntro';
import { MonthRow } from './PayoutRow';
import { monthlyPayoutTestIDs } from './testIds';

const { INTEREST_INCOME_DASHBOARD, INTEREST_INCOME_DETAILS, INTEREST_INCOME_SUCCESS } = ActRoutes;
const button = (name: string | RegExp) => screen.getByRole('button', { name });
/**
 * Uses the accessibility action in place of a drag, so no gesture has to be imitated.
 */
const slide = () => fireEvent(button('Slide to start earning'), 'accessibilityAction');
const here = () => navigationRef.getCurrentRoute()?.name;
/**
 * Takes `prepare` ahead of `params`, the other way round from openScreen, as more tests here need
 * the former alone.
 */
const openDashboard = (
  id: string,
  prepare?: (backend: Backend) => void,
  params?: { isFetchTriggered: boolean },
) => openScreen(id, INTEREST_INCOME_DASHBOARD, params, prepare);

/**
 * Settles after the press, so the next line sees the outcome and not a state in between.
 */
async function press(name: string | RegExp) {
  fireEvent.press(button(name));
  await settle();
}

describe('the intro', () => {
  // Waits in real time and inside `act`, so that timers and the updates they cause are done before
  // a check.
  const pause = () => act(() => new Promise<void>((resolve) => setTimeout(resolve, 900)));
  // A query returns null where `getBy` would throw, so the absence of the offer can be checked
  // too.
  const offer = () => screen.queryByText(/^You’re close to earning 3\.2% p\.a\. on/);

  // A page on which another sheet is already open, so the intro has something to wait for.
  function Home() {
    const [isWarning, setWarning] = useState(true);
    return (
      <>
        <ZelBottomSheetModal isVisible={isWarning} onDismiss={() => setWarning(false)} />
        <InterestIncomeIntro />
      </>
    );
  }

  // The user and account data settle first; the other requests are still under way when the page
  // is rendered. The closing pause gives a sheet time to open, so that finding none means
  // something.
  async function show(id: string, Page = InterestIncomeIntro) {
    const { store } = await signIn(createBackend(), id);
    store.dispatch(fetchUserInfoData());
    store.dispatch(fetchAccountConfig());
    await settle();
    store.dispatch(fetchTotalCashBalance());
    store.dispatch(fetchTavrelConfig());
    store.dispatch(fetchUpcomingRecurringBuyData());
    renderScreen(store, Page, { destinations: [INTEREST_INCOME_DETAILS] });
    await settle();
    await pause();
  }

  // The stored flag outlasts a test. Left in place, it would keep the intro away and let the tests
  // for its absence pass for the wrong reason.
  beforeEach(() => keyValueStorage.delete(STORAGE_KEYS.HAS_SEEN_INTEREST_INCOME_INTRO));

  test('waits for another sheet, leads to the opt-in and doesn’t come again', async () => {
    await show('daniel', Home);
    expect(offer()).toBeNull();
    await press(/close/i);
    // The text implies a balance of 7,000.10, since 10,000 less 2,999.90 is just above the lower
    // threshold of 7,000.
    await screen.findByText('Add US$2,999.90 to start earning');
    expect(offer()).not.toBeNull();
    await press('I’m interested');
    expect(here()).toBe(INTEREST_INCOME_DETAILS);
    await pause();
    act(() => navigationRef.goBack());
    await pause();
    expect(offer()).toBeNull();
  });

  test.each(['mei', 'olivia'])('is not for %s', async (id) => {
    await show(id);
    expect(screen.queryByText('I’m interested')).toBeNull();
  });
});

test('two slides opt in once, and there is no way back to the slide', async () => {
  const { backend } = await openScreen('daniel', INTEREST_INCOME_DETAILS);
  const bodies = watchBodies(backend, 'USER_TRADE_PORTFOLIO_DETAILS', 'PATCH');
  // The default stop is the one at index 2, so 20,000 at 3.2% gives 640 a year.
  screen.getByText('US$640.00');
  // Nothing settles between the two slides, so the second comes while the first is still being
  // handled.
  slide();
  slide();
  await settle();
  expect(bodies).toEqual([{ isInterestIncomeOptedIn: true }]);
  screen.getByText('You’ve opted in');
  // With the route gone from the stack, going back can't reach the slide.
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).not.toContain(
    INTEREST_INCOME_DETAILS,
  );
  await press('View interest income');
  screen.getByText('Add US$2,999.90 to earn interest');
  await press('Convert SGD');
  expect(here()).toBe(ActRoutes.CONVERT_CURRENCY);
});

test('the slide asks for consent to the rate of today, not to that of an earlier visit', async () => {
  const { backend, store } = await openScreen('daniel', INTEREST_INCOME_DETAILS);
  // Only the rate changes, so the rest of the answer stays as the store knows it.
  const body = { ...selectTavrelConfig(store.getState()), incomeInterestRate: 2.5 };
  await whileAway(() => backend.faults.next('TAVREL_CONFIG', { body }));
  // 20,000 at 2.5% gives 500, which shows that the rate was fetched again on return.
  screen.getByText('US$500.00');
});

test.each([
  [{ status: 400, message: 'Not just now' }, 'Not just now'],
  [{ answer: 'lost' } as const, /went wrong/i],
])('after %j the customer can slide again', async (fault, text) => {
  // Starts the customer at the threshold, so the success page can say that interest is being
  // earned already.
  const { backend } = await openScreen('daniel', INTEREST_INCOME_DETAILS, undefined, (world) =>
    world.situation('settled dollars of 10,000', 'daniel'),
  );
  // Only the next request fails, which lets the second slide go through.
  backend.faults.next('USER_TRADE_PORTFOLIO_DETAILS', fault);
  slide();
  await screen.findByText(text);
  expect(here()).toBe(INTEREST_INCOME_DETAILS);
  slide();
  await settle();
  expect(here()).toBe(INTEREST_INCOME_SUCCESS);
  screen.getByText('You’re earning interest now');
});

test.each([
  ['USER_TRADE_PORTFOLIO_DETAILS', { answer: 'lost' }],
  ['ACCOUNT_USER_INFO', { status: 500 }],
] as const)('an opt-in that went through counts, though %s ends with %j', async (key, fault) => {
  // The store is what counts here, not the page: the fault hits either the answer to the opt-in or
  // the user info.
  const { backend, store } = await openScreen('daniel', INTEREST_INCOME_DETAILS);
  backend.faults.next(key, fault);
  slide();
  await settle();
  expect(selectIsInterestIncomeOptedIn(store.getState())).toBe(true);
});

test('one answer is open at a time, and still open when the sheet comes back', async () => {
  await openScreen('daniel', INTEREST_INCOME_DETAILS);
  await press('FAQs');
  await press('When do I get paid?');
  await press('Who can earn interest?');
  // Opening the second answer must have closed the first.
  expect(screen.queryByText(/^At the start of each month/)).toBeNull();
  await press(/close/i);
  // Gives the sheet real time to close before it is opened again.
  await act(() => new Promise<void>((resolve) => setTimeout(resolve, 600)));
  await press('FAQs');
  // Found without pressing its question again, so the open answer was remembered.
  await screen.findByText(/^Everyone who holds at least US\$10,000\.00/);
});

test('payouts that failed to load are asked for again, and can be turned round', async () => {
  await openDashboard('mei', ({ faults }) =>
    faults.next('FETCH_MONTHLY_INTEREST_EARNING', { status: 500 }),
  );
  await press(/^retry$/i);
  screen.getByText('3.2% p.a.');
  // Takes the total from the text of the page. Without a match it is undefined, and the comparison
  // with the sum fails.
  const [, total] = /Interest earned US\$ (\S+)/.exec(tellPage()) ?? [];
  await press('View all');
  // Reads the rows afresh on each call, so the order can be compared before and after the turn.
  const dates = () =>
    screen.getAllByTestId(monthlyPayoutTestIDs.PAYOUT_ROW).map((row) => {
      const { children } = within(row).getByTestId(monthlyPayoutTestIDs.DATE_CELL).props;
      return Date.parse(String(children));
    });
  const newestFirst = dates();
  // More rows than the four of the dashboard.
  expect(newestFirst.length).toBeGreaterThan(4);
  // Keeps the digits at the end of a cell and drops the comma, so 'US$10,000.00' becomes
  // '10000.00'. The heading shares these test IDs but ends in no figure, and `flatMap` leaves it
  // out.
  const figures = (testID: string) =>
    screen
      .getAllByTestId(testID)
      .flatMap(({ props }) => /[\d,.]+$/.exec(String(props.children))?.[0].replace(',', '') ?? []);
  const balances = figures(monthlyPayoutTestIDs.BALANCE_CELL);
  const earnings = figures(monthlyPayoutTestIDs.EARNINGS_CELL);
  // In all months but the first, every day counts.
  newestFirst.slice(0, -1).forEach((date, index) => {
    // The days since the payout before, which is the next row down.
    const days = (date - (newestFirst[index + 1] ?? 0)) / DAY;
    // Simple interest over a year of 365 days: 10,000 for 31 days earns about 27.18.
    const earned = (Number(balances[index]) * 0.032 * days) / 365;
    // Balances and earnings are read as displayed, hence the leeway of under a cent.
    expect(Math.abs(Number(earnings[index]) - earned)).toBeLessThan(0.01);
  });
  // The total has to match the sum of the displayed rows to the cent.
  expect(sum(earnings).toFixed(2)).toBe(total);
  expect(newestFirst).toEqual([...newestFirst].sort((a, b) => b - a));
  // The button names the current order, so pressing 'Newest first' puts the oldest on top.
  await press('Newest first');
  expect(dates()).toEqual([...newestFirst].reverse());
});

test.each([false, true])(
  'a payout is there when the customer comes back (asked for ahead: %s)',
  async (isFetchTriggered) => {
    const { backend } = await openDashboard('mei', undefined, { isFetchTriggered });
    // No month is longer than 31 days, so this passes the start of one whatever the day.
    await whileAway(() => backend.clock.advance('31 days'));
    screen.getByText('1 Apr 2026');
  },
);

test.each([
  ['daniel', 'Start earning interest'],
  ['olivia', 'Not available for your account'],
])('the dashboard promises %s no rate', async (id, text) => {
  await openDashboard(id);
  screen.getByText(text);
  expect(screen.queryByText('3.2% p.a.')).toBeNull();
});

// Covers no earnings, an ordinary gain, and a gain below a cent that still gets its plus.
test.each([
  ['0', 'US$0.00'],
  ['12.5', '+US$12.50'],
  ['0.004', '+US$<0.01'],
])('earnings of %s read %s', async (earnings, text) => {
  const { store } = await signIn(createBackend(), 'mei');
  const payout = { date: '2026-03-01', balance: '10000', earnings };
  renderScreen(store, () => <MonthRow payout={payout} testIDs={monthlyPayoutTestIDs} />);
  await screen.findByText(text);
});
