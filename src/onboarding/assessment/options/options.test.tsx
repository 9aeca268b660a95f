/*
 * Drives the options application through the real navigation against a simulated backend. It
 * covers the full path from the door to the chain, answers that are turned away, and a status
 * request that fails. The helpers press, wait for requests and then move the fake clock, in that
 * order, so that each step begins on a screen at rest.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';

import { navigation, navigationRef } from '@/app/navigation/navigation';
import { ActRoutes, Routes } from '@/constants/routes';
import { openScreen, type Prepare } from '@/testing/openScreen';
import { settle } from '@/testing/settle';

/**
 * Route names from the bottom of the root stack to the top; undefined as long as there is no
 * navigation state.
 */
const stack = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

const openChain = (prepare?: Prepare) =>
  openScreen('mei', ActRoutes.OPTIONS_LIST, { stockId: 'AAPL:US' }, (backend) => {
    // The situation is set first, so a test's own `prepare` can still change it before the screen
    // opens.
    backend.situation('options not applied for', 'mei');
    prepare?.(backend);
  });

beforeEach(() => {
  // Timers are faked but still advance with real time. The three exceptions stay real so that
  // promises and queued callbacks can finish without the test moving the clock.
  jest.useFakeTimers({
    advanceTimers: true,
    doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'],
  });
});
afterEach(() => jest.useRealTimers());

/** Afterwards a sheet that it closed has gone, and the button takes a press again. */
async function press(name: string | RegExp, role = 'button') {
  fireEvent.press(screen.getByRole(role, { name }));
  // Requests have to settle before the clock moves on, because their answers may start the closing
  // of a sheet or a change of page. The 600 ms run inside `act` so that the resulting state
  // updates are rendered.
  await settle();
  act(() => jest.advanceTimersByTime(600));
}

async function goBack() {
  act(() => navigationRef.goBack());
  await settle();
}

/**
 * The keys are the test ids of the fields and the values the labels in their sheets. Objectives
 * and risk level are missing because they aren't chosen from a sheet.
 */
const CHOICES = {
  totalInfoWorth: 'More than 1,000,000',
  liquidityNeeds: 'At any time',
  investmentExperienceWithStocks: 'More than 5 years',
  investmentExperienceWithOptions: 'Never',
  investmentHHorizon: '3 to 5 years',
  maritalStatus: 'Married',
};

async function chooseFromLists() {
  for (const [name, choice] of Object.entries(CHOICES)) {
    // The placeholder is how a field is found, so each question must still be unanswered. The
    // fields are done one after another, since the choice is then looked up on the whole screen.
    fireEvent.press(within(screen.getByTestId(name)).getByText('Select'));
    await settle();
    await press(choice, 'radio');
  }
}

test('the application stands before the chain, resumes where it was left, and ends in the chain', async () => {
  const { backend } = await openChain();
  // The chain was asked for, yet the door stands in its place on top of the dashboard.
  expect(stack()).toEqual([Routes.DASHBOARD, ActRoutes.OPTIONS_PRE_KYC]);
  await press('Get started');
  await press(/let’s go/i);
  await press(/^Yes/, 'radio');
  await press(/^next$/i);
  await goBack();
  await press('Continue application');

  await chooseFromLists();
  await press('Grow my wealth', 'checkbox');
  await press('Speculate on the market', 'checkbox');
  // The lists and the objectives are answered but the risk level isn't, which is enough to keep
  // the button disabled.
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
  await press(/Significant/, 'radio');
  await press('Next');
  expect(backend.customer('mei').optionsInvestmentDetails).toEqual({
    totalInfoWorth: 'GREATER_THAN_1000000',
    liquidityNeeds: 'VERY_IMPORTANT',
    investmentExperienceWithStocks: 'MORE_THAN_FIVE_YEARS',
    investmentExperienceWithOptions: 'NONE',
    investmentObjective: ['GROWTH', 'MARKET_SPECULATION'],
    riskTolerance: 'SIGNIFICANT_RISK',
    investmentHHorizon: 'THREE_TO_FIVE_YEARS',
    maritalStatus: 'MARRIED',
  });

  // Just the next request for the account details fails. The first press therefore leaves the
  // agreement on top, and the second one gets through.
  backend.faults.next('ACCOUNT_KYC_DETAILS', { status: 500 });
  await press('Sign and continue');
  expect(stack()?.at(-1)).toBe(ActRoutes.OPTIONS_KYC_AGREEMENT);
  await press('Sign and continue');
  expect(backend.customer('mei').mayTradeOptions).toBe(true);
  // Neither the door nor the pages of the application remain, so going back from the chain leads
  // to the dashboard.
  expect(stack()).toEqual([Routes.DASHBOARD, ActRoutes.OPTIONS_LIST]);
});

// Either reason alone is enough: the first row has a fitting risk level but lacks speculation, the
// second has speculation but a conservative level.
test.each([
  ['Earn an income', /Moderate/, 'Options are only for people who also want to speculate'],
  ['Speculate on the market', /Conservative/, 'Options don’t fit a conservative risk level'],
])('"%s" with %s is turned away and not sent', async (objective, risk, reason) => {
  const { backend } = await openScreen('mei', ActRoutes.OPTIONS_KYC_INVESTMENT_DETAILS, {});
  await chooseFromLists();
  await press(objective, 'checkbox');
  await press(risk, 'radio');
  await press('Next');
  await press(/redo check/i);
  expect(screen.getByText(reason)).toBeOnTheScreen();
  // Nothing may have reached the backend, although all questions were answered and the button was
  // pressed.
  expect(backend.customer('mei').optionsInvestmentDetails).toBeUndefined();
});

test('while it is unknown how the application stands, the chain stays shut', async () => {
  // Starts on another screen, so that the fault is in place before the chain asks for the status.
  const { backend } = await openScreen('mei', Routes.ACCREDITED_INVESTOR_ONBOARDING, undefined);
  backend.faults.next('ACCOUNT_KYC_DETAILS', { status: 500 });
  act(() => navigation.navigate(ActRoutes.OPTIONS_LIST, { stockId: 'AAPL:US' }));
  await settle();
  expect(screen.queryByText('Calls')).toBeNull();
  await press(/retry/i);
  expect(screen.getByText('Calls')).toBeOnTheScreen();
});
