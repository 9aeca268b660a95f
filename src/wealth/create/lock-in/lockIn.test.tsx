/*
 * Drives the lock-in pages against a simulated backend and checks what the customer reads, which
 * requests go out and where the navigation ends up. Most tests open the confirmation page, arrange
 * a fault, a changed rate or a later day on the backend, and then press the button. The order
 * matters: the recorders from watchBodies are set up before the press whose requests they are to
 * catch, and settle lets the pending work finish before the next check.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { navigateToScreen, navigationRef } from '@/app/navigation/navigation';
import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { Routes } from '@/constants/routes';
import { createPortfolio } from '@/store/portfolio/createPortfolio';
import { getGroupedPortfolios, getPortfolio } from '@/store/portfolio/selectors';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';
import { watchBodies } from '@/testing/watchBodies';
import type { Fault } from '@backend/http/faults';

const portfolioId = 100_703;
/**
 * Passes no sourceScreen, so a successful lock-in replaces the page with the portfolio's details
 * instead of going back.
 */
const open = () => openScreen('wei', Routes.FD_LOCKIN_CONFIRMATION, { portfolioId });
/**
 * Matches the whole label, so it finds nothing once the page offers to view the portfolio instead.
 */
const lockInButton = () => screen.getByRole('button', { name: /^lock in$/i });
const route = () => navigationRef.getCurrentRoute();

afterEach(() => jest.useRealTimers());

async function lockIn() {
  fireEvent.press(lockInButton());
  await settle();
}

// The second press comes before anything has settled, while the first submission is still running,
// so one PATCH and one POST are expected in all.
test('two taps lock in once, under the new name, and the portfolio stands in one list', async () => {
  const { backend, store } = await open();
  const updates = watchBodies(backend, 'PORTFOLIO_URL', 'PATCH');
  const lockIns = watchBodies(backend, 'LOCK_IN_PORTFOLIO', 'POST');
  screen.getByText('S$15,000.00');
  screen.getByText('4 Sep 2026');
  screen.getByText('+S$230.63');
  screen.getByText('Your investment starts today. You can’t take it out before 4 Sep 2026.');
  // This customer isn't in Hong Kong, so there is no switch, and the update below carries
  // PAYOUT_TO_WALLET.
  expect(screen.queryByRole('switch')).toBeNull();
  fireEvent.changeText(screen.getByLabelText('Name your investment'), 'Kitchen');
  fireEvent.press(lockInButton());
  await lockIn();

  await screen.findByText('Rate locked in');
  expect(updates).toEqual([
    { name: 'Kitchen', maturityOptionInfo: { maturityOption: 'PAYOUT_TO_WALLET' } },
  ]);
  expect(lockIns).toEqual([{ portfolioId, showReinvestOption: true }]);
  expect(route()).toMatchObject({
    name: Routes.ACTIVE_PORTFOLIO,
    params: { portfolioId, previousScreen: Routes.FD_LOCKIN_SUCCESS },
  });
  // Flattens the groups into pairs of status and bucket and keeps those that hold the portfolio.
  // Exactly one pair, 'active', shows that it was neither left in its former list nor entered
  // twice.
  const lists = Object.values(getGroupedPortfolios(store.getState()))
    .flatMap((group) => Object.entries(group?.allPortfolios ?? {}))
    .filter(([, bucket]) => bucket?.portfolios.some(({ id }) => id === portfolioId));
  expect(lists.map(([status]) => status)).toEqual(['active']);
});

test('from the details it leads back to them, and they show the rate as locked in', async () => {
  await openScreen('wei', Routes.ACTIVE_PORTFOLIO, { portfolioId });
  fireEvent.press(await screen.findByRole('button', { name: /^lock in/i }));
  await settle();
  await lockIn();
  await screen.findByText('Rate locked in');
  // The whole stack is compared, not just the top: the lock-in page is gone and the details
  // weren't opened a second time.
  const names = navigationRef.getRootState()?.routes.map(({ name }) => name);
  expect(names).toEqual([Routes.DASHBOARD, Routes.ACTIVE_PORTFOLIO]);
  expect(screen.queryByRole('button', { name: /^lock in/i })).toBeNull();
});

// The two rows are the two kinds of failure that useLockIn tells apart: a 400 is a clear refusal,
// while no answer leaves open whether the choices were saved. In both the lock-in request still
// follows, so the portfolio ends up active and the warning takes the place of the success message.
test.each<[Fault, RegExp]>([
  [{ status: 400 }, /locked in, but .* weren’t saved/],
  [{ answer: 'none' }, /locked in, but .* may not have been saved/],
])('where the update meets %j, the rate is locked in and that is told', async (fault, text) => {
  const { backend, store } = await open();
  backend.faults.next('PORTFOLIO_URL', { method: 'PATCH', ...fault });
  await lockIn();
  await screen.findByText(text);
  expect(screen.queryByText('Rate locked in')).toBeNull();
  expect(getPortfolio(store.getState(), portfolioId)?.status).toBe('active');
});

test('whoever comes back another day sees when it would end now, and keeps the typed name', async () => {
  const { backend, store } = await open();
  fireEvent.changeText(screen.getByLabelText('Name your investment'), 'Kitchen');
  // One day later the term ends on Monday 7 Sep 2026 instead of Friday 4 Sep. Coming back into
  // focus loads the portfolio again, and the typed name survives because the page stayed mounted
  // beneath the other screen.
  backend.clock.advance('1 day');
  act(() => navigateToScreen({ ...store, screen: Routes.MANAGE_FUNDS }));
  await settle();
  act(() => navigationRef.goBack());
  await screen.findByText(/before 7 Sep 2026/);
  screen.getByDisplayValue('Kitchen');
});

test('after a lost answer the page finds out that the rate is locked in', async () => {
  const { backend } = await open();
  // The customer gets no answer to the lock-in, and the page learns the outcome from the portfolio
  // loaded afterwards.
  backend.faults.next('LOCK_IN_PORTFOLIO', { answer: 'lost' });
  await lockIn();
  await screen.findByText('The rate of this investment is locked in.');
  expect(screen.queryByRole('button', { name: /^lock in$/i })).toBeNull();
});

test('no other rate is locked in than the one in sight', async () => {
  const { backend } = await open();
  const lockIns = watchBodies(backend, 'LOCK_IN_PORTFOLIO', 'POST');
  screen.getByText('3.05% p.a.');
  // A new rate alone isn't enough: the old offer holds until its last day, so the clock has to
  // move past that as well.
  backend.situation('rate changed since it was shown', 'wei');
  backend.clock.advance('8 days');
  await lockIn();
  await screen.findByText('The rate is now 2.95% p.a. Please confirm again.');
  // The check of the term comes before the requests, so the first press sends no lock-in. It does
  // bring 2.95% onto the page, and the second press, made with that rate in sight, goes through.
  expect(lockIns).toEqual([]);
  screen.getByText('2.95% p.a.');
  await lockIn();
  expect(lockIns).toHaveLength(1);
});

test('the page shows the rate of now, not the one that the card had', async () => {
  const { backend, store } = await open();
  screen.getByText('3.05% p.a.');
  act(() => navigationRef.goBack());
  await settle();
  backend.situation('rate changed since it was shown', 'wei');
  // What was on offer holds until its last day.
  backend.clock.advance('8 days');
  const { dispatch } = store;
  // Opened anew after going back, so the rate has to come from a fresh load and not from what the
  // store held before.
  act(() =>
    navigateToScreen({ dispatch, screen: Routes.FD_LOCKIN_CONFIRMATION, params: { portfolioId } }),
  );
  await screen.findByText('2.95% p.a.');
});

test('an offer that ends while the page is open gives way to the next', async () => {
  // Timers are faked so that the wait can be skipped, but the functions listed stay real, because
  // promises and settle need them to make progress. The afterEach above restores the real timers.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  AppState.currentState = 'active';
  const { backend } = await open();
  screen.getByText('3.05% p.a.');
  backend.situation('rate changed since it was shown', 'wei');
  backend.clock.advance('8 days');
  // Runs 30 seconds of the page's timers without a tap or a change of focus, so the look-out is
  // what fetches the new rate. The backend's clock is a separate one and was moved above.
  act(() => jest.advanceTimersByTime(30_000));
  await settle();
  expect(screen.getByText('2.95% p.a.')).toBeOnTheScreen();
});

test('Hong Kong chooses what happens at maturity; a refusal keeps the page', async () => {
  const { backend, store } = await openScreen('yuki', Routes.FD_LOCKIN_CONFIRMATION, {
    portfolioId,
  });
  const { dispatch } = store;
  // Creates a portfolio and points the open page at its id; the key on the container then mounts
  // it afresh for the new portfolio.
  await act(() =>
    dispatch(
      createPortfolio({ type: PORTFOLIO_TYPES.PLOVA_GUARANTEED_HKD }, ({ id }) =>
        navigationRef.setParams({ portfolioId: id }),
      ),
    ),
  );
  await settle();
  const updates = watchBodies(backend, 'PORTFOLIO_URL', 'PATCH');
  const renewal = /On 4 Mar 2027, your money is locked in again for 12 months, unless you/;
  expect(screen.getByText(renewal)).toBeOnTheScreen();
  // The choices are saved before the lock-in is refused, which is why the list at the end starts
  // with an update for REINVEST.
  await lockIn();
  await screen.findByText(/rate isn’t ready yet/);
  fireEvent.press(screen.getByRole('switch', { name: 'Reinvest at maturity' }));
  screen.getByText(/^The total value will stay in your portfolio at maturity\. It earns nothing/);
  expect(screen.queryByText(renewal)).toBeNull();
  await lockIn();
  // REINVEST travels with both targets set to null, PAYOUT_TO_WALLET without them. The field was
  // never touched, so the portfolio's own name is sent both times.
  expect(updates).toEqual(
    [
      { maturityOption: 'REINVEST', transferToPortfolioId: null, bankId: null },
      { maturityOption: 'PAYOUT_TO_WALLET' },
    ].map((maturityOptionInfo) => ({ name: 'Plova Guaranteed (HKD)', maturityOptionInfo })),
  );
});

test('the success page moves on by itself', async () => {
  // The amount is given as a bare number, 15_000, and the page is expected to show it as
  // 15,000.00.
  await openScreen('wei', Routes.FD_LOCKIN_SUCCESS, { portfolioId, amount: 15_000, rate: 3.05 });
  screen.getByText(/15,000\.00 .* 3\.05% p\.a\./);
  await screen.findByTestId('portfolio_details_container');
});
