/*
 * Runs the automated onboarding against a test backend, first without a screen and then through
 * one. `start` gives every test a fresh backend and store and gathers the outcomes in `calls`,
 * whose exact content shows both what was reported and how often. The last test presses the real
 * button and reads the progress card.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { getInitDetails } from '@/app/init/getInitDetails';
import { PORTFOLIO_TYPES as T, type PortfolioType } from '@/constants/portfolios';
import { DEV_ROUTES } from '@/constants/routes';
import { setTestValues } from '@/devtools/setTestValues';
import { getProfile } from '@/store/user/selectors';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';
import { storeOver } from '@/testing/signIn';
import { type Backend, createBackend } from '@backend/index';

import type { AutomatedOnboardingStep } from './automatedSteps';
import { createAccount } from './createAccount';
import { completeManagedOnboarding, getManagedOnboardingSteps } from './managedSteps';
import { getUnifiedSteps } from './unifiedSteps';

async function start() {
  const backend = createBackend();
  setTestValues(backend);
  const store = storeOver(backend);
  await store.dispatch(getInitDetails());
  // One list for successes and failures, so their order and number can be checked together.
  const calls: unknown[] = [];
  const done = () => calls.push('done');
  // Keeps a failure without a reason apart from one with an empty reason: the first gives
  // 'failed', the second `{ reason: '' }`.
  const failed = (reason?: unknown) => calls.push(reason === undefined ? 'failed' : { reason });
  const makeAccount = async (steps: AutomatedOnboardingStep[]) => {
    // Reports through the callbacks and isn't awaited, so the settling has to come before anyone
    // looks at `calls`.
    createAccount('new@demo.example', steps, done, failed);
    await settle();
  };
  return { backend, store, calls, done, failed, makeAccount };
}
/**
 * Fixed values in place of the invented person, so that each run sends the same details.
 */
const allSteps = () => getUnifiedSteps('+65-81234999', 'S1234567D');

test.each([
  T.CORE_BALANCED,
  T.INCOME_PRESERVE,
  T.SRS_INCOME_ENHANCED,
  T.BUFFER_PROTECTED,
  T.THEME_CHINA_GROWTH,
] as PortfolioType[])('a new customer gets an account and then %s', async (type) => {
  const { backend, store, calls, done, failed, makeAccount } = await start();
  await makeAccount(allSteps());
  // Checked before the second part, which needs the account and its session.
  expect(calls).toEqual(['done']);
  await completeManagedOnboarding(getManagedOnboardingSteps(type, false), done, failed);
  await settle();
  expect(calls).toEqual(['done', 'done']);
  // The final state could look right even if a request had been refused on the way, so the answers
  // are checked too.
  expect(backend.requests().filter(({ status }) => status >= 400)).toEqual([]);
  const { portfolios } = store.getState().portfolioReducer;
  // Compares theme before type, as the page's dropdown does, and allows exactly one portfolio.
  expect(portfolios.map((one) => one.theme ?? one.type)).toEqual([type]);
  expect(store.getState().userReducer.userInfo).toMatchObject({
    suitabilityDataId: expect.stringContaining('suitability'),
    managedPortfolioOnboardingCompleted: true,
  });
});

// Each row holds the name, the arguments for the backend's next fault and the expected outcome.
// The backend's own message is passed on; without one the reason is an empty string.
test.each<[string, Parameters<Backend['faults']['next']>, unknown]>([
  ['refused', ['SIGNUP', { status: 400, body: { message: 'Taken.' } }], { reason: 'Taken.' }],
  ['answered with nothing', ['SIGNUP', { body: null }], { reason: '' }],
  ['verified without user data', ['ACCOUNT_USER_INFO', { status: 500 }], { reason: '' }],
])('a sign-up that is %s ends in one failure', async (_, fault, outcome) => {
  const { backend, calls, makeAccount } = await start();
  backend.faults.next(...fault);
  await makeAccount(allSteps());
  // Equality with a list of one also rules out a second report or a success after the failure.
  expect(calls).toEqual([outcome]);
});

test('whoever is logged in goes first, and the screen says which step failed', async () => {
  const { store } = await openScreen('mei', DEV_ROUTES.AUTOMATED_ONBOARDING, {}, (backend) => {
    setTestValues(backend);
    // The fault waits for the request whose body names this employment status, so "Personal
    // Details" still goes through and the failure lands on a known step.
    const isEmployment = (body: unknown) => JSON.stringify(body).includes('Retired');
    backend.faults.next('ACCOUNT_KYC_DETAILS', { status: 500, when: isEmployment });
  });
  fireEvent.press(screen.getByRole('button', { name: 'Create account' }));
  // Found by its text, since the failure comes some time after the press.
  await screen.findByText(/^Failed: Employment Details/);
  expect(screen.getByLabelText('Sign-up: done')).toBeTruthy();
  expect(screen.getByLabelText('Personal Details: done')).toBeTruthy();
  // The profile is that of the invented person and no longer the one the screen was opened with,
  // even though a later step failed.
  expect(getProfile(store.getState()).email).toMatch(/^test\..*@demo\.example$/);
});
