/*
 * Drives the recommender through rendered screens against a test backend: the dashboard quiz, the
 * recommendation, an existing basket and the onboarding steps. Tests press controls by their
 * accessible names and then look at the route, the toasts and the request bodies. Clock and toast
 * queue are replaced before each test, and `press` moves the clock on. `watch` sees only later
 * requests, so it has to be called before the action under test.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { navigation, navigationRef } from '@/app/navigation/navigation';
import type { RouteCallback } from '@/app/navigation/RouteCallback';
import type { EndpointKey } from '@/constants/endpoints';
import { OnboardingFlowTypeVariants } from '@/constants/onboarding';
import { ProductEnum } from '@/constants/products';
import { OnboardingRoutes, Routes } from '@/constants/routes';
import { OnboardingScreenFooter } from '@/shared/onboarding/OnboardingScreenFooter';
import { fetchUserInfoData } from '@/store/user/accountThunks';
import { openScreen } from '@/testing/openScreen';
import { openStep } from '@/testing/openStep';
import { renderScreen } from '@/testing/renderScreen';
import { settle } from '@/testing/settle';
import { signIn } from '@/testing/signIn';
import { toasts } from '@/ui/feedback/toastQueue';
import { type Backend, createBackend } from '@backend/index';

import { CrossRoadContainer } from './quiz/CrossRoadContainer';
import { InvestmentBreakdownContainer } from './quiz/InvestmentBreakdownContainer';
import { RiskPreferenceRecommenderContainer } from './quiz/RiskPreferenceRecommenderContainer';
import { SavingManagementContainer } from './quiz/SavingManagementContainer';
import type { QuizStepProps } from './quiz/step';
import { TimeHorizonContainer } from './quiz/TimeHorizonContainer';
import { PortfolioConfirmationContainer } from './results/PortfolioConfirmationContainer';
import { RecommenderResultsContainer } from './results/RecommenderResultsContainer';

const RESULTS = Routes.PORTFOLIO_RECOMMENDER_RESULTS_SCREEN;

const route = () => navigationRef.getCurrentRoute();
/**
 * The names of the root routes in order, which tells a screen that is gone from one that is only
 * covered.
 */
const stack = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
const button = (name: string | RegExp) => screen.getByRole('button', { name });

/**
 * Taken before the spy is set, since the mocked clock calls it; calling `Date.now` there would
 * recurse without end.
 */
const realNow = Date.now;
/**
 * Milliseconds by which the mocked clock runs ahead. It isn't reset between tests, so the time
 * doesn't jump back.
 */
let skipped = 0;
/** Toasts would be shown one after the other, each for seconds. */
let shown: unknown[] = [];
beforeEach(() => {
  shown = [];
  jest.spyOn(toasts, 'add').mockImplementation((toast) => void shown.push(toast));
  jest.spyOn(Date, 'now').mockImplementation(() => realNow() + skipped);
});
/**
 * Searches all the values of the last toast, whichever field holds the text. Without a toast the
 * list is empty and the check fails.
 */
const expectToast = (text: string) => expect(Object.values(shown.at(-1) ?? {})).toContain(text);

async function press(name: string | RegExp, role = 'button') {
  // Else a button that is pressed again takes it for a second tap.
  skipped += 1000;
  fireEvent.press(await screen.findByRole(role, { name }));
  await settle();
}

/**
 * A sheet counts as closed when no button is left whose name starts with "close".
 */
const untilClosed = () =>
  waitFor(() => expect(screen.queryByRole('button', { name: /^close/i })).toBeNull());
const next = () => press(/^next$/i);
/**
 * Moves the thumb through the accessibility action, so no drag has to be imitated.
 */
const slide = (actionName: 'increment' | 'decrement') =>
  fireEvent(screen.getByRole('slider'), 'accessibilityAction', { nativeEvent: { actionName } });

/**
 * Waits for the sheet to go, so that the next press can't find a control of the old one.
 */
async function choose(field: RegExp, answer: string) {
  await press(field);
  await press(answer, 'radio');
  await untilClosed();
}

/**
 * Enters a share digit by digit, so 45 is '4' and then '5'. The share editor has to be open
 * already.
 */
async function type(share: number) {
  for (const digit of String(share)) await press(digit);
  await press('Save');
  await untilClosed();
}
/**
 * The pattern is tied to the start of the name only, so 'Disruptive' finds "Change the share of
 * Disruptive Technology, now 5%".
 */
async function setShare(name: string, share: number) {
  await press(new RegExp(`^(Add|Change the share of) ${name}`));
  await type(share);
}

/** The bodies that an endpoint gets from now on. */
function watch(backend: Backend, key: EndpointKey) {
  const bodies: unknown[] = [];
  // `push` returns the new length, at least 1, so the condition is false: the body is noted, but
  // the fault doesn't apply and the request goes through. The rule stays in place for later
  // requests too.
  for (const method of ['POST', 'PATCH'])
    backend.faults.next(key, { method, when: (body) => bodies.push(body) < 0 });
  // The array is filled later, as requests come in, so tests read it after their presses.
  return bodies;
}
const countOf = (backend: Backend, id: string) => backend.possessions(id).portfolios.length;

/** Siti after the quiz: Core Balanced 45, income 50 and a theme 5. */
const openResults = (prepare?: (backend: Backend) => void) =>
  openScreen('siti', RESULTS, {}, (backend) => {
    // Set before `prepare` runs, so a test can still overrule it.
    backend.customer('siti').assessment.investmentObjectiveBreakdown = 'HALF_INCOME_HALF_GROWTH';
    prepare?.(backend);
  });

describe('the quiz', () => {
  test('stores each answer beside the earlier ones and ends at their mix', async () => {
    const { backend } = await openScreen('siti', Routes.PORTFOLIO_RECOMMENDER_INTRO_SCREEN);
    const bodies = watch(backend, 'DASHBOARD_KYC_DETAILS');
    await press(/let’s start/i);
    expect(screen.getByRole('radio', { name: 'In more than 10 years' })).toBeChecked();
    await press('In 5 to 10 years', 'radio');
    await next();
    // The thumb starts at Balanced, so one increment gives the HIGH in the last body.
    slide('increment');
    await next();
    slide('increment');
    await next();
    // Income is filled from Siti's details and goes out as it stands; the other three fields are
    // chosen below.
    expect(button(/^next$/i)).toBeDisabled();
    await choose(/cash and investments/, '50,001 - 100,000');
    await choose(/do you save/, '15% to 25%');
    await choose(/^Are you investing a large part/, 'No');
    await next();

    // One request for each step: horizon, risk, breakdown and savings.
    expect(bodies).toHaveLength(4);
    expect(bodies[2]).not.toHaveProperty('isRecommenderQuizComplete');
    // The goal and the knowledge screening aren't asked in this quiz. They are here because `send`
    // merges the stored assessment under the new answer.
    expect(bodies[3]).toEqual({
      currentStep: 'savingsManagement',
      isRecommenderQuizComplete: true,
      userDetails: {
        annualIncome: '60,001 - 100,000',
        netLiquidAsset: 'IS_BETWEEN_50000_TO_100000',
      },
      financialAssessment: {
        investmentObjective: { goal: 'RETIREMENT' },
        investmentKnowledgeCar: { isCarFirstScreeningPassed: false },
        investmentTimeHorizon: 'FIVE_TO_TEN',
        riskPreference: 'HIGH',
        investmentObjectiveBreakdown: 'ONE_FOURTH_INCOME_THREE_FOURTHS_GROWTH',
        savedIncomePercentage: 'FIFTEEN_TO_TWENTY_FIVE',
        isInvestingSubstantialPortion: false,
      },
    });
    await press(/see my mix/i);
    button('Change the share of Core Growth, now 65%');
    // Neither end of the quiz is left in the stack, so going back from the results can't lead into
    // it.
    expect(stack()).not.toContain(Routes.PORTFOLIO_RECOMMENDER_INTRO_SCREEN);
    expect(stack()).not.toContain(Routes.PORTFOLIO_RECOMMENDER_SUCCESS_SCREEN);
  });

  test('stops at the lowest risk without sending it, and stays on a step that is refused', async () => {
    const { backend } = await openScreen('siti', Routes.PORTFOLIO_RISK_PREF_SCREEN);
    const bodies = watch(backend, 'DASHBOARD_KYC_DETAILS');
    // Two steps down from Balanced, from index 2 to 0, is the lowest risk.
    slide('decrement');
    slide('decrement');
    await next();
    await press(/change my answer/i);
    expect(bodies).toEqual([]);

    // The fault hits one request: the first Next is refused and stays, and the second stores LOW,
    // which is one step above the lowest.
    backend.faults.next('DASHBOARD_KYC_DETAILS', { status: 400, message: 'Not today.' });
    slide('increment');
    await next();
    expectToast('Not today.');
    expect(route()?.name).toBe(Routes.PORTFOLIO_RISK_PREF_SCREEN);
    await next();
    expect(backend.customer('siti').assessment.riskPreference).toBe('LOW');
  });
});

describe('a recommendation', () => {
  test('is changed, and made a basket once', async () => {
    const { backend } = await openResults();
    const bodies = watch(backend, 'PORTFOLIO_BASKET');
    const before = countOf(backend, 'siti');
    // This is the income portfolio with its 50. The 45 and 5 that remain leave 50 open, so Create
    // is off.
    await press(/^Change the share of .*Preserve/);
    await press('Remove');
    await untilClosed();
    screen.getByText('Add 50% more to go on');
    expect(button(/^create$/i)).toBeDisabled();

    await press('Edit');
    await press('China Growth', 'checkbox');
    expect(screen.getByRole('checkbox', { name: 'Global Income' })).toBeDisabled();
    await press(/^done$/i);
    await setShare('China Growth', 50);

    // China Growth's 50 and the other theme's 5 make the 55% in themes that has to be confirmed
    // first.
    await press(/^create$/i);
    await screen.findByText(/^55% of your money would be in themes/);
    // The same button is pressed twice without settling in between. The clock moves on a second,
    // so the second press isn't dropped as a double tap, and still only one basket may be
    // requested.
    const keep = button(/keep it/i);
    fireEvent.press(keep);
    skipped += 1000;
    fireEvent.press(keep);
    await settle();
    // The array must match in length, so a second request would fail here. The shares are the kept
    // 45 and 5, then the new 50.
    expect(bodies).toMatchObject([
      {
        recommendedBasketAllocation: { allocations: expect.any(Array) },
        portfolioDetails: [45, 5, 50].map((allocationPercentage) => ({ allocationPercentage })),
      },
    ]);
    expect(countOf(backend, 'siti')).toBe(before + 3);
    expect(route()).toMatchObject({
      name: Routes.ADD_FUND_TRANSFER_PLAN,
      params: { previousScreen: RESULTS },
    });

    // Back on the results the basket exists, so the button offers an update and not another
    // creation.
    act(() => navigationRef.goBack());
    await settle();
    button(/^update$/i);
  });

  test('waits for the figures of new shares, and can be reset', async () => {
    const { backend } = await openResults();
    await setShare('Disruptive', 0);
    // Set after the first change, so that it hits the figures for the second. The shares are
    // complete again, 50 and 50, so only the missing figures keep Create off.
    backend.faults.next('REC_DATA', { status: 500 });
    await setShare('Core Balanced', 50);
    expect(button(/^create$/i)).toBeDisabled();
    await press('Retry');
    expect(button(/^create$/i)).toBeEnabled();

    const bodies = watch(backend, 'REC_DATA');
    await press('Reset');
    button('Change the share of Disruptive Technology, now 5%');
    // A reset sends no shares; it asks for the recommendation again, which brings the theme back
    // to 5.
    expect(bodies).toEqual([{ resetToRecommendedAllocation: true }]);
  });

  test('stays after a refusal, and is the basket after a lost answer', async () => {
    const { backend } = await openResults();
    backend.faults.next('PORTFOLIO_BASKET', { status: 400, message: 'Not today.' });
    await press(/^create$/i);
    expectToast('Not today.');
    // The app gets no reply although the basket is made. Update in place of Create shows that the
    // screen has noticed, and it stays where it is instead of opening the transfer plan.
    backend.faults.next('PORTFOLIO_BASKET', { answer: 'lost' });
    await press(/^create$/i);
    await screen.findByRole('button', { name: /^update$/i });
    expect(route()?.name).toBe(RESULTS);
  });

  test('with an income portfolio goes through the knowledge assessment', async () => {
    const { backend } = await openResults((prepared) => {
      prepared.customer('siti').isCkaPassed = false;
    });
    const bodies = watch(backend, 'PORTFOLIO_BASKET');
    await press(/^create$/i);
    expect(route()).toMatchObject({ name: Routes.INVESTMENT_KNOWLEDGE, params: { isCka: 'true' } });
    expect(bodies).toEqual([]);

    // The assessment isn't taken here: the backend is told that it is passed, and the callback in
    // the route's params is run by hand. The creation then goes on without another press.
    backend.customer('siti').isCkaPassed = true;
    const params: { onSubmit?: RouteCallback } | undefined = route()?.params;
    act(() => params?.onSubmit?.run());
    await settle();
    expect(bodies).toMatchObject([{ isCKAPassed: true }]);
    expect(stack()).not.toContain(Routes.INVESTMENT_KNOWLEDGE);
    expect(route()?.name).toBe(Routes.ADD_FUND_TRANSFER_PLAN);
  });

  test('that fails to load can be tried again', async () => {
    // Has to be set while the backend is prepared, because the first request goes out as the
    // screen opens.
    await openResults(({ faults }) => faults.next('REC_DATA', { status: 500 }));
    await press('Retry');
    screen.getByText('Your recommended mix');
  });
});

describe('a basket', () => {
  test('stands in place of the quiz, and is updated after a word about a transfer', async () => {
    const { backend } = await openScreen(
      'nora',
      Routes.PORTFOLIO_RECOMMENDER_INTRO_SCREEN,
      {},
      ({ situation }) => {
        situation('transfer under way, received', 'nora');
        situation('allocation warning', 'nora');
      },
    );
    const bodies = watch(backend, 'PORTFOLIO_BASKET');
    await screen.findByText('Your mix of portfolios');
    expect(stack()).not.toContain(Routes.PORTFOLIO_RECOMMENDER_INTRO_SCREEN);
    expect(screen.queryByRole('button', { name: 'Edit' })).toBeNull();
    await setShare('Core Growth', 90);
    await setShare('Disruptive', 10);
    await press(/^update$/i);
    // Update leads to the word about the transfer alone, without the notice about the mix.
    expect(screen.queryByText('Check your mix')).toBeNull();
    await press(/^continue$/i);
    expect(bodies).toMatchObject([
      {
        basketItems: [
          { portfolioId: 100_401, allocationPercentage: 90 },
          { portfolioId: 100_402, allocationPercentage: 10 },
        ],
      },
    ]);
    expectToast('Your mix was updated');
    // It can be paid into with its new shares, or later.
    expect(route()).toMatchObject({ name: Routes.ADD_FUND_TRANSFER_PLAN });
    await press(/^complete later$/i);
    expect(route()?.name).toBe(RESULTS);
  });

  test('gives up its income portfolio without the knowledge assessment', async () => {
    const { backend, store } = await openResults();
    await press(/^create$/i);
    // The basket is made while the assessment counts as passed. Only then is the flag taken back,
    // and the fetch brings it into the store.
    backend.customer('siti').isCkaPassed = false;
    act(() => store.dispatch(fetchUserInfoData()));
    act(() => navigation.navigate(RESULTS, { isViewBasket: true }));
    await settle();
    // This is the share it has already. The income portfolio is still in the mix, so the update
    // leads to the assessment.
    await setShare('Core Balanced', 45);
    await press(/^update$/i);
    expect(route()?.name).toBe(Routes.INVESTMENT_KNOWLEDGE);
    await press('Back');
    // The income portfolio's 50 go to Core Balanced, and 95 with the theme's 5 make 100. With no
    // income left, the update goes through directly.
    await setShare('Rendo', 0);
    await setShare('Core Balanced', 95);
    await press(/^update$/i);
    expectToast('Your mix was updated');
  });

  test('keeps a dormant portfolio out, also after a reset, until it is asked for', async () => {
    const { backend } = await openScreen('nora', RESULTS, { isViewBasket: true }, ({ situation }) =>
      situation('basket with a dormant entry', 'nora'),
    );
    const bodies = watch(backend, 'PORTFOLIO_BASKET');
    await setShare('Core Growth', 100);
    await press('Reset');
    // The name still starts with "Add" after the reset, so the dormant portfolio hasn't come back
    // by itself.
    await press('Add Disruptive Technology');
    // Confirming opens the share editor directly, hence `type` and not `setShare`.
    await press(/^add it$/i);
    await type(15);
    await press(/^update$/i);
    // The dormant entry goes out without a portfolio id and with `isDisabled` false, beside the
    // existing Core Growth.
    expect(bodies).toMatchObject([
      { basketItems: [{ portfolioId: 100_401 }, { portfolioId: null, isDisabled: false }] },
    ]);
  });
});

describe('in the onboarding', () => {
  // Signs Arjun in at the flow selection and returns the tools for single steps. `show` mounts one
  // step with a callback that only notes its argument, so nothing moves on by itself and the test
  // has to show the next step.
  async function begin() {
    const backend = createBackend();
    backend.putAtStep('arjun', {
      step: 'flowSelection',
      variant: OnboardingFlowTypeVariants.DEFAULT,
    });
    const { store } = await signIn(backend, 'arjun');
    store.dispatch(fetchUserInfoData());
    await settle();
    const moves: unknown[] = [];
    async function show(Step: ComponentType<QuizStepProps>) {
      // `isDashboardFlow` is left out, as the onboarding does.
      const Host = () => (
        <Step footer={OnboardingScreenFooter} navigateToKYCScreen={(move) => moves.push(move)} />
      );
      renderScreen(store, Host, { destinations: [OnboardingRoutes.ONBOARDING_CONTAINER] });
      await settle();
    }
    return { backend, moves, show };
  }

  // Answers the five steps in order and ends at the results. Each Next settles before the
  // following step is mounted, so that step starts from the answers saved so far.
  async function takeQuiz(show: (step: ComponentType<QuizStepProps>) => Promise<void>) {
    await show(CrossRoadContainer);
    expect(button(/^next$/i)).toBeDisabled();
    await press(/^Recommend portfolios/, 'radio');
    await next();
    await show(TimeHorizonContainer);
    await press('In more than 10 years', 'radio');
    await next();
    await show(RiskPreferenceRecommenderContainer);
    // The slider isn't touched: its starting level already counts as an answer.
    await next();
    await show(InvestmentBreakdownContainer);
    slide('increment');
    slide('increment');
    await next();
    await show(SavingManagementContainer);
    // Two answers are enough here, since income and assets have no fields in the onboarding.
    await choose(/do you save/, 'Up to 15%');
    await choose(/^Are you investing a large part/, 'Yes');
    await next();
    await show(RecommenderResultsContainer);
  }

  test('the steps lead to a confirmed basket', async () => {
    const { backend, moves, show } = await begin();
    const bodies = watch(backend, 'ACCOUNT_KYC_DETAILS');
    await takeQuiz(show);
    await press(/^create$/i);
    await show(PortfolioConfirmationContainer);
    screen.getByText('90%');
    await press('Confirm');

    // The horizon step calls back without an argument, which is noted as undefined and still
    // counts as a move.
    const [flow, horizon, risk, ...rest] = moves;
    expect([flow, horizon, risk]).toEqual([
      { navScreenProps: { isAISelected: true } },
      undefined,
      { navScreenProps: { hasNoRisk: false } },
    ]);
    // Seven screens move on once each; these four are breakdown, savings, results and
    // confirmation.
    expect(rest).toHaveLength(4);
    expect(bodies[4]).not.toHaveProperty('userDetails');
    expect(bodies[5]).toMatchObject({ currentStep: 'portfolioAIResults' });
  });

  // Starts at the results without taking the quiz, so a test that needs certain answers sets them
  // in `prepare`.
  const openMix = (prepare?: (backend: Backend) => void) =>
    openStep('arjun', 'portfolioAIResults', {
      selection: 'PORTFOLIO_AI',
      product: ProductEnum.WEALTH,
      prepare,
    });

  test('a refused basket leads back from the knowledge assessment', async () => {
    // Half income puts an income portfolio in the mix, and with the assessment not passed Create
    // leads there first.
    const { backend } = await openMix((prepared) => {
      const customer = prepared.customer('arjun');
      customer.assessment.investmentObjectiveBreakdown = 'HALF_INCOME_HALF_GROWTH';
      customer.isCkaPassed = false;
    });
    // Waits for the first basket request, which goes out only when the assessment's callback runs.
    backend.faults.next('PORTFOLIO_BASKET', { status: 400, message: 'Not today.' });
    await press(/^create$/i);
    expect(route()?.name).toBe(Routes.INVESTMENT_KNOWLEDGE);
    const params: { onSubmit?: RouteCallback } | undefined = route()?.params;
    act(() => params?.onSubmit?.run());
    await settle();
    expectToast('Not today.');
    button(/^create$/i);
    expect(stack()).not.toContain(Routes.INVESTMENT_KNOWLEDGE);
  });

  test('who has gone home before the answer stays there', async () => {
    const { backend } = await openMix();
    // The answer takes 300 ms, and the customer goes home in the meantime. The wait of 500 ms is
    // longer, so the late answer is in before the stack is checked.
    backend.faults.next('ACCOUNT_ONB_FLOW_TYPE', { delay: 300 });
    await press(/choose by myself/);
    await press(/^see all$/i);
    act(() => navigation.reset({ routes: [{ name: Routes.DASHBOARD }] }));
    await act(() => new Promise<void>((resolve) => setTimeout(resolve, 500)));
    await settle();
    expect(stack()).toEqual([Routes.DASHBOARD]);
  });

  test('the recommendation can be left for a choice of one’s own', async () => {
    const { show } = await begin();
    await takeQuiz(show);
    await press(/choose by myself/);
    await press(/^see all$/i);
    // `show` registers the onboarding container as a destination, so the way out of the
    // recommender can be read from the route.
    expect(route()).toMatchObject({
      name: OnboardingRoutes.ONBOARDING_CONTAINER,
      params: { screen: OnboardingRoutes.CHOOSE_INVESTMENT_OBJECTIVE },
    });
  });
});
