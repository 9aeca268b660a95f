/*
 * Tests goals through whole screens against a simulated backend, from choosing and creating one to
 * linking, editing and deleting it. A test opens a screen as a named customer, presses what is
 * found by role and text, and then checks the page, the route, the store or the requests that were
 * sent. Faults are set on the backend before the action they should hit. The last tests cover
 * stale answers, lost answers after a purchase, and a goal that is reached.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { navigationRef } from '@/app/navigation/navigation';
import { MetaFlags } from '@/constants/flags';
import { ActRoutes, Routes } from '@/constants/routes';
import {
  selectGoalData,
  selectGoalLinkedSecurites,
  selectGoalProjection,
} from '@/goals-kids/store/goalSelectors';
import { deleteGoal, fetchGoalData } from '@/goals-kids/store/goalThunks';
import { selectHoldings } from '@/store/trade-account/selectors';
import { fetchHoldingsAction } from '@/store/trade-account/slice';
import { openScreen } from '@/testing/openScreen';
import { expectPage, tellPage } from '@/testing/page';
import { settle } from '@/testing/settle';
import { whileAway } from '@/testing/whileAway';
import type { Backend } from '@backend/index';
import { logIn } from '@backend/testing';

import { testIds as cardIds } from './set-up/GoalSliderCard';

const { GOALS_SCREEN, SELECT_GOALS_SCREEN, GOAL_SETUP, GOAL_SUMMARY, GOALS_SUCCESS_SCREEN } =
  ActRoutes;

const here = () => navigationRef.getCurrentRoute()?.name;
const button = (name: string | RegExp) => screen.getByRole('button', { name });
/**
 * Waits for the control to appear and lets the app settle after the press, so that the next line
 * sees the result. Where two presses must come before the app reacts, a test calls fireEvent
 * directly.
 */
const press = async (name: string | RegExp, role = 'button') => {
  fireEvent.press(await screen.findByRole(role, { name }));
  await settle();
};
/**
 * Reading the requests also empties the list. That is why tests call backend.requests() and drop
 * the result just before an action: the count then covers that action alone.
 */
const asked = (backend: Backend, key: string) =>
  backend.requests().filter(({ endpoint }) => endpoint === key).length;

/** The plan for a home, from the choice of goals on. */
async function planHome() {
  const opened = await openScreen('ava', SELECT_GOALS_SCREEN);
  await press('A home', 'radio');
  await press(/next/i);
  expect(here()).toBe(GOAL_SETUP);
  return opened;
}
/**
 * Replaces the whole text of the amount field, as a paste would, instead of adding to it.
 */
const typeAmount = (amount: string) =>
  fireEvent.changeText(screen.getByTestId(cardIds.SLIDER_VALUE), amount);

describe('a new goal', () => {
  test('one that is off track is brought on track, and created once', async () => {
    const { backend, store } = await planHome();
    // Types digit by digit, each time adding to what the field itself shows. Whatever the field
    // does to its text is thereby fed back into it, and the amount must still come out as 200,000
    // at the end of the test.
    typeAmount('0');
    for (const digit of '200000')
      typeAmount(screen.getByTestId(cardIds.SLIDER_VALUE).props.value + digit);
    await press(/next/i);
    expect(screen.getByText('Your goal needs a little more')).toBeOnTheScreen();
    expect(button(/^Take \d+ years$/)).toBeOnTheScreen();
    await press(/^Invest A\$/);
    // Accepting the higher monthly investment leads back to the set-up, not onwards. The plan is
    // on track now, so the second press on Next reaches the summary.
    expect(here()).toBe(GOAL_SETUP);
    await press(/next/i);
    expect(here()).toBe(GOAL_SUMMARY);

    // Forgets the requests made so far, so that only those caused by the two presses count.
    backend.requests();
    const create = button(/create goal/i);
    // Both presses happen before anything can settle, as with a quick double tap. One request must
    // come of them, or the goal would be created twice.
    fireEvent.press(create);
    fireEvent.press(create);
    await settle();
    expect(asked(backend, 'MODIFY_GOAL')).toBe(1);
    expect(here()).toBe(GOALS_SUCCESS_SCREEN);
    // The screens of the set-up must be gone from the stack, so that going back from the success
    // screen leads to the dashboard and not into a finished plan.
    expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual([
      Routes.DASHBOARD,
      GOALS_SUCCESS_SCREEN,
    ]);
    expect(selectGoalData(store.getState())).toMatchObject({ type: 'HOUSE', amount: 200_000 });
  });

  // The same amount as above without the repair: the off-track dialog also lets the customer go
  // on, and that leads straight to the success screen, past the summary.
  test('can be created as it is', async () => {
    const { store } = await planHome();
    typeAmount('200000');
    await press(/next/i);
    await press('Create it as it is');
    expect(here()).toBe(GOALS_SUCCESS_SCREEN);
    expect(selectGoalData(store.getState())?.amount).toBe(200_000);
  });

  // An empty text, one dollar below the minimum of 10,000, one dollar above the maximum of
  // 1,000,000, and a text that is no number.
  test.each(['', '9,999', '1000001', '50.5.1'])('an amount of "%s" is never sent', async (text) => {
    const { backend } = await planHome();
    typeAmount(text);
    backend.requests();
    await press(/next/i);
    expect(screen.getByText('Enter an amount from A$10,000 to A$1,000,000')).toBeOnTheScreen();
    expect(asked(backend, 'MODIFY_GOAL')).toBe(0);
    // With the card closed meanwhile, the amount is asked for again.
    await press(/^Time/);
    await press(/next/i);
    // The refused text is not kept: the card opens again with an empty field. The next amount,
    // typed with a comma, is accepted.
    expect(screen.getByTestId(cardIds.SLIDER_VALUE)).toHaveDisplayValue('');
    typeAmount('20,000');
    await press(/next/i);
    expect(here()).toBe(GOAL_SUMMARY);
  });

  test('that is refused keeps its plan, and says why', async () => {
    const { backend, store } = await planHome();
    await press(/next/i);
    // The fault hits one request only. The second press therefore succeeds, which shows that the
    // plan was still there to be sent.
    backend.faults.next('MODIFY_GOAL', { status: 400, message: 'Not today.' });
    await press(/create goal/i);
    expect(here()).toBe(GOAL_SUMMARY);
    expect(store.getState().uiReducer.actErrorBanner).toMatchObject({ message: 'Not today.' });
    await press(/create goal/i);
    expect(here()).toBe(GOALS_SUCCESS_SCREEN);
  });

  test('is chosen once the kinds have been loaded, and unchosen by a second press', async () => {
    // The first load of the goal kinds fails, so the choice starts from the retry button.
    await openScreen('ava', SELECT_GOALS_SCREEN, {}, ({ faults }) =>
      faults.next('GOAL_TEMPLATES', { status: 500 }),
    );
    await press(/retry/i);
    await press('Retirement', 'radio');
    await press('A home', 'radio');
    // Choosing a home replaced Retirement. Pressing it again leaves nothing chosen, and Next is
    // disabled.
    expect(screen.getAllByRole('radio', { checked: true })).toHaveLength(1);
    await press('A home', 'radio');
    expect(button(/next/i)).toBeDisabled();
  });
});

describe('the goal', () => {
  test('counts what is linked to it', async () => {
    const { store } = await openScreen('olivia', GOALS_SCREEN);
    const linked = () => selectGoalLinkedSecurites(store.getState());
    expect(linked()).toEqual(['VOO:US', 'VAS:AU', 'CBA:AU']);

    await press('Add investments');
    await press('Link investments that you hold');
    // VOO is linked already, so it isn't among the holdings that can be linked.
    expect(screen.queryByRole('checkbox', { name: /VOO/ })).toBeNull();
    // Two presses tick and untick AAPL, which leaves nothing to save. The third press ticks it
    // again.
    await press(/AAPL/, 'checkbox');
    await press(/AAPL/, 'checkbox');
    expect(button(/save/i)).toBeDisabled();
    await press(/AAPL/, 'checkbox');
    await press(/BTC/, 'checkbox');
    await press(/save/i);
    // New links are added at the end in the order in which they were ticked, AAPL before BTC.
    expect(linked()).toEqual(['VOO:US', 'VAS:AU', 'CBA:AU', 'AAPL:US', 'BTC:CRYPTO']);

    await press('Investments', 'tab');
    await press('Unlink');
    // The sheet for unlinking starts with nothing ticked, although the one for linking was saved
    // with two ticks.
    expect(screen.queryByRole('checkbox', { checked: true })).toBeNull();
    await press(/VOO/, 'checkbox');
    await press(/save/i);
    expect(linked()).not.toContain('VOO:US');
  });

  test('is edited, and each page shows the plan that was chosen', async () => {
    // The figures on the page belong together: A$21,077.98 less the gain of A$1,607.65 leaves
    // A$19,470.33, of which the gain is 8.26%. The value is 21% of the target of A$100,000.
    const { store } = await openScreen('olivia', GOALS_SCREEN);
    // Some of what is linked to it is in US dollars.
    expectPage(
      'A$21,077.98 + A$1,607.65 (8.26%) 21% Target A$100,000 Target date May 2032 Every month A$900',
    );
    // The two parts add up to the monthly plan: 420.32 + 479.68 = 900.
    expectPage('Invested so far A$420.32 / A$900 A$479.68 to go');
    await press('Manage goal');
    await press('Edit goal');
    expect(here()).toBe(GOAL_SETUP);
    typeAmount('50,000');
    await press(/^Time/);
    // Moves the slider one step through its accessibility action, which needs no gesture or
    // layout. The plan below then says 8 years.
    fireEvent(screen.getByRole('slider'), 'accessibilityAction', {
      nativeEvent: { actionName: 'increment' },
    });
    await press(/next/i);
    // One text for both pages, so the summary before saving and the success page after it must
    // show the very same plan.
    const plan =
      'Target amount A$50,000 Time 8 years Monthly investment A$900 First investment A$5,000 Expected return 6% p.a. Inflation 0% p.a.';
    expectPage(plan);
    await press(/save goal/i);
    expectPage(`Goal saved ${plan}`);
    expect(selectGoalData(store.getState())).toMatchObject({
      name: 'Cottage by the sea',
      amount: 50_000,
      duration: { value: 8 },
    });
  });

  test.each([
    ['goal off track', /review goal/i, GOAL_SETUP, { editExistingGoal: true }],
    [
      'goal nearly on track',
      /invest more/i,
      ActRoutes.DISCOVER,
      { defaultTab: 'smart-baskets', investmentPeriod: 7 },
    ],
  ])('with the %s leads to what helps', async (situation, name, route, params) => {
    // The situation is set up before the screen opens, so the first load already shows it.
    await openScreen('olivia', GOALS_SCREEN, {}, (backend) =>
      backend.situation(situation, 'olivia'),
    );
    // The second one belongs to the month.
    const [repair] = screen.getAllByRole('button', { name });
    // getAllByRole throws when nothing matches, so this condition never skips the press unnoticed.
    if (repair) fireEvent.press(repair);
    await settle();
    expect(navigationRef.getCurrentRoute()).toMatchObject({ name: route, params });
  });

  test('is deleted after a question', async () => {
    const { backend } = await openScreen('olivia', GOALS_SCREEN);
    // The anchors in the last pattern matter: without them it would also match the option Delete
    // goal.
    const remove = async () => {
      await press('Manage goal');
      await press('Delete goal');
      await press(/^delete$/i);
    };
    // The first attempt is refused and must leave the goal on the page. The second one meets no
    // fault and removes it.
    backend.faults.next('DELETE_GOAL', { status: 500 });
    await remove();
    expect(screen.getByText('Cottage by the sea')).toBeOnTheScreen();
    await remove();
    await press(/create a goal/i);
    expect(here()).toBe(SELECT_GOALS_SCREEN);
  });

  test('is gone when the answer to its deletion was lost, and isn’t created again', async () => {
    const { backend, store } = await openScreen('olivia', GOALS_SCREEN);
    // The backend carries out the deletion, but its answer doesn't arrive. The app must still end
    // up without a goal and offer to create one.
    backend.faults.next('DELETE_GOAL', { answer: 'lost' });
    act(() => store.dispatch(deleteGoal('HOUSE')));
    await settle();
    expect(selectGoalData(store.getState())).toBeNull();
    expect(screen.getByRole('button', { name: /create a goal/i })).toBeOnTheScreen();
  });

  test('stays deleted when an older answer still arrives', async () => {
    const { backend, store } = await openScreen('olivia', GOALS_SCREEN);
    // Holds back the answer with the goal until answer() is called. The deletion is sent later but
    // finishes first, so the held answer is out of date when it arrives.
    const answer = backend.faults.hold('GOAL_DATA');
    let hasArrived = false;
    act(() => {
      store.dispatch(fetchGoalData(() => (hasArrived = true)));
      store.dispatch(deleteGoal('HOUSE'));
    });
    await settle();
    expect(selectGoalData(store.getState())).toBeNull();
    answer();
    // Without waiting for the late answer, the last check could pass before there was anything
    // that might bring the goal back.
    await waitFor(() => expect(hasArrived).toBe(true));
    expect(selectGoalData(store.getState())).toBeNull();
  });

  test('that can’t be loaded is no missing goal', async () => {
    // Both requests that the page makes for the goal have to fail, as one good answer would be
    // enough to show it.
    await openScreen('olivia', GOALS_SCREEN, {}, ({ faults }) =>
      faults.next('GOAL_DATA', { status: 500, times: 2 }),
    );
    expect(screen.queryByText(/create a goal/i)).toBeNull();
    await press(/retry/i);
    expect(screen.getByText('Cottage by the sea')).toBeOnTheScreen();
  });

  test('isn’t offered in Singapore, to which a link may lead', async () => {
    const { backend } = await openScreen('mei', GOALS_SCREEN);
    // Makes sure that the feature is off for this customer, so that the message below is really
    // about availability.
    expect(backend.customer('mei').features?.[MetaFlags.GOAL_BASED_INVESTING]).toBeFalsy();
    expect(screen.getByText(/^Goals aren’t available/)).toBeOnTheScreen();
  });

  test('is loaded anew when an order has changed what is linked to it', async () => {
    const { backend, store } = await openScreen('olivia', GOALS_SCREEN);
    // Puts changed holdings into the store and tells how often the goal was asked for as a result.
    // The change is merged into the holding of the given stock. With null the holding is left out,
    // because flatMap drops an empty list.
    const arrive = async (stock: string, change: object | null) => {
      const holdings = selectHoldings(store.getState()).flatMap((holding) =>
        holding.ticker !== stock ? holding : change ? { ...holding, ...change } : [],
      );
      backend.requests();
      act(() => void store.dispatch(fetchHoldingsAction({ data: { holdings } })));
      await settle();
      return asked(backend, 'GOAL_DATA');
    };
    // A new price alone doesn't count as an order, and neither do new units of AAPL, which isn't
    // linked to the goal. New units of a linked stock, or its disappearance, ask for the goal
    // once.
    expect(await arrive('CBA', { currentPrice: 1 })).toBe(0);
    expect(await arrive('AAPL', { units: 99 })).toBe(0);
    expect(await arrive('CBA', { units: 99 })).toBe(1);
    // Sold.
    expect(await arrive('CBA', null)).toBe(1);
  });
});

describe('a purchase for the goal is no gain, nor a loss,', () => {
  // The test below switches to fake timers, which must not leak into the tests after it.
  afterEach(() => jest.useRealTimers());

  test.each([
    // Asked for by the page, and again because of what it holds.
    [GOALS_SCREEN, 'GOAL_DATA', 2],
    [GOALS_SCREEN, 'FETCH_HOLDINGS', 1],
    [Routes.BROKERAGE_HOME_TAB, 'GOAL_DATA', 1],
  ] as const)('once %s has asked again for what was lost of %s', async (route, request, times) => {
    jest.useFakeTimers({ advanceTimers: true });
    AppState.currentState = 'active';
    const { backend } = await openScreen('olivia', route, undefined);
    // A second session of the same customer places the order, so the app under test doesn't know
    // of it until it asks.
    const app = await logIn(backend, 'olivia');
    const { brokeragePortfolioId: portfolioId } = backend.customer('olivia');
    const order = { side: 'BUY', orderType: 'MARKET', ticker: 'VOO', country: 'US', units: 2 };
    await app('PLACE_ORDER', { ...order, portfolioId });
    backend.clock.advance('5 seconds');
    // Loses the answers to the first requests after the return to the app, as many as the row
    // says, so that one half of the picture may be new while the other is old.
    backend.faults.next(request, { answer: 'lost', times });
    await whileAway(() => {});
    const tellGoal = () => /A\$[\d,.]+ [+-] A\$[\d,.]+ \([\d.]+%\)/.exec(tellPage())?.[0];
    // After two VOO are bought, A$22,722.56 less A$1,606.89 is A$21,115.67, and the gain is 7.61%
    // of that. Compared with the page in the editing test, value and cost both rise by about
    // A$1,645, while the gain moves by less than one dollar.
    const bought = 'A$22,722.56 + A$1,606.89 (7.61%)';
    // Proves that the lost answers had an effect. Otherwise the last check would say nothing about
    // asking again.
    expect(tellGoal()).not.toBe(bought);
    // Lets the time pass after which the app asks again for what was lost.
    act(() => jest.advanceTimersByTime(30_000));
    await settle();
    expect(tellGoal()).toBe(bought);
  });
});

test('a goal that is reached asks for nothing more', async () => {
  // At this price the 40 shares alone are worth A$360,000, far above the target.
  const { backend, store } = await openScreen('olivia', GOALS_SCREEN, undefined, ({ prices }) =>
    prices.set('CBA:AU', 9000),
  );
  expect(screen.getByText('You’ve reached your goal.')).toBeOnTheScreen();
  expect(screen.getByText(/^You have reached your goal/)).toBeOnTheScreen();
  expect(screen.queryByText(/to go$/)).toBeNull();
  expect(screen.queryByRole('button', { name: /invest more/i })).toBeNull();

  // Of 100,000, with 40 shares.
  const surplus = Number(selectGoalProjection(store.getState()).currentValue) - 99_700;
  backend.prices.set('CBA:AU', 9000 - surplus / 40);
  act(() => store.dispatch(fetchGoalData()));
  await settle();
  expect(screen.queryByText('You’ve reached your goal.')).toBeNull();
});
