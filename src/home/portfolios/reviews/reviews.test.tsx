/*
 * Runs the real screens against a test backend to check when the maturity and contract sheets
 * appear, what they say and that they stay away once answered. The maturity tests share openOn,
 * which freezes time on a given day and returns helpers to move the day or change the portfolio's
 * instruction. Backend clock and Jest's clock must be moved together, as the data come from one
 * and the app's idea of today from the other.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { MaturityOptionsEnum } from '@/constants/portfolios';
import { Routes } from '@/constants/routes';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { resetAppAction } from '@/store/actions';
import { updatePortfolioInfo } from '@/store/portfolio/thunks';
import { loadPortfolios } from '@/store/user/accountThunks';
import { openInstead, openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';

/**
 * The portfolio whose term the tests follow; instruct changes it, and one test opens its screen.
 */
const TERM = 100_204;

// The storage outlives a test, so a term noted as viewed in one would keep the sheet closed in the
// next. Real timers are put back for tests that don't freeze time.
afterEach(() => {
  jest.useRealTimers();
  keyValueStorage.setString(STORAGE_KEYS.VIEWED_MATURING_PORTFOLIOS, '');
});

/** What the home shows on a day; the clock then stands still until it is set again. */
async function openOn(day: string) {
  const { backend, store } = await openScreen('chloe', Routes.DASHBOARD, undefined, (one) => {
    // Her terms began before the time that follows.
    one.possessions('chloe');
    one.clock.set(`${day}T03:00Z`);
    // These stay real so that promises and queued work can still finish while the timers stand
    // still.
    const doNotFake = ['nextTick', 'setImmediate', 'queueMicrotask'] as const;
    jest.useFakeTimers({ now: one.clock.now(), doNotFake: [...doNotFake] });
  });
  // Setting the time fires no timers and renders nothing by itself. Loading the portfolios again
  // makes the home judge them by the new day.
  const goTo = async (later: string) => {
    backend.clock.set(`${later}T03:00Z`);
    jest.setSystemTime(backend.clock.now());
    act(() => store.dispatch(loadPortfolios()));
    await settle();
  };
  const instruct = async (maturityOption: MaturityOptionsEnum) => {
    act(() =>
      store.dispatch(updatePortfolioInfo(TERM, { maturityOptionInfo: { maturityOption } })),
    );
    await settle();
  };
  return { goTo, instruct };
}
async function close() {
  fireEvent.press(screen.getByRole('button', { name: /^close$/i }));
  // Frozen timers don't run on their own, so the second in which the sheet may close is played by
  // hand.
  act(() => jest.advanceTimersByTime(1000));
  await settle();
}

// The term ends on 4 May. From 26 April that is 8 days, more than the notice of 7, and from 27
// April exactly 7, which is enough.
test.each([
  ['2026-04-26', 0],
  ['2026-04-27', 1],
])('the end of a term is told a week before it (%s: %i)', async (day, count) => {
  await openOn(day);
  expect(screen.queryAllByText('美元儲備 matures on 4 May 2026')).toHaveLength(count);
});

// The last option has no sentence of its own and shows the fallback.
test.each([
  ['REINVEST', /Unless you choose otherwise by 3:00 PM HKT .* locked in for another term/],
  ['PAYOUT_TO_WALLET', /While it waits for your decision, it earns nothing/],
  ['INTERNAL_TRANSFER', /Please check by 3:00 PM HKT/],
] as const)('money that is to %s is told of what comes then', async (option, text) => {
  const { goTo, instruct } = await openOn('2026-04-27');
  await instruct(option);
  await goTo('2026-04-27');
  expect(screen.getByText(text)).toBeOnTheScreen();
});

// A viewed term is stored as id and end date. On 28 April the same term is still within the notice
// but already viewed; on 30 July the end has moved to 4 August, 5 days away, so the key is new and
// the sheet opens.
test('the end of the next term is told as well', async () => {
  const { goTo } = await openOn('2026-04-27');
  await close();
  await goTo('2026-04-28');
  expect(screen.queryByText(/matures on/)).toBeNull();
  await goTo('2026-07-30');
  screen.getByText('美元儲備 matures on 4 Aug 2026');
});

// Closing the early notice must not use up the later message on the portfolio's own screen, which
// is opened here the day after the term's end.
test('who was told that a term ends soon still hears that it has ended', async () => {
  const { goTo, instruct } = await openOn('2026-04-27');
  await close();
  await instruct(MaturityOptionsEnum.PAYOUT_TO_WALLET);
  await goTo('2026-05-05');
  await openInstead(Routes.ACTIVE_PORTFOLIO, { portfolioId: TERM });
  expect(await screen.findByTestId('maturity_popup_button')).toBeOnTheScreen();
});

test('an agreement that was accepted isn’t asked for by the next start', async () => {
  const { store } = await openScreen('siti', Routes.MP_HOME_TAB, undefined, (backend) =>
    backend.situation('new contract', 'siti'),
  );
  fireEvent.press(await screen.findByText('I Agree'));
  expect(await screen.findByText('Contract Accepted')).toBeTruthy();
  await waitFor(() => expect(screen.queryByText('I Agree')).toBeNull());
  // The reset plays the next start, and settling gives the sheet time to return before its absence
  // is checked.
  act(() => void store.dispatch(resetAppAction()));
  await settle();
  expect(screen.queryByText('I Agree')).toBeNull();
});
