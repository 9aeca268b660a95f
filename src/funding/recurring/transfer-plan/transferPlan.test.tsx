import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ScrollView } from 'react-native';

import { navigation, navigationRef } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import * as clipboard from '@/platform/clipboard';
import { deletePortfolio } from '@/store/portfolio/thunks';
import { selectIsSessionEnding } from '@/store/ui/selectors';
import { getIsKycFlowCompleted } from '@/store/user/onboardingSelectors';
import { getUserTransferPlanById, selectTransferInProcess } from '@/store/user/selectors';
import { openInstead, openScreen } from '@/testing/openScreen';
import { openStep } from '@/testing/openStep';
import { tellPage } from '@/testing/page';
import { settle } from '@/testing/settle';
import { logIn } from '@/testing/signIn';
import { whileAway } from '@/testing/whileAway';
import type { Fault } from '@backend/http/faults';

import { selectLatestSummary } from './selectors';

const button = (name: string) => screen.findByRole('button', { name });
const press = async (name: string) => {
  fireEvent.press(await button(name));
  await settle();
};
const amountField = () => screen.findByLabelText('Amount');
const share = (name: string) => screen.getByLabelText(`Percentage for ${name}`);
const atHome = () =>
  waitFor(() =>
    expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual([
      Routes.DASHBOARD,
    ]),
  );

test('the onboarding leads from the first transfer to an open account', async () => {
  const { store } = await openStep('jason', 'transferPlanSetup');
  await press('Next');
  await press('Set up transfer plan');
  fireEvent.changeText(await amountField(), '999.99');
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo').mockClear();
  await press('Next');
  expect(screen.getByText('Enter at least HK$1,000')).toBeOnTheScreen();
  // The amount may be out of sight by then.
  expect(scrollTo).toHaveBeenCalledWith({ y: 0 });
  fireEvent.changeText(await amountField(), '100000000');
  await press('Next');
  expect(screen.getByText('Enter less than 100,000,000')).toBeOnTheScreen();
  fireEvent.changeText(await amountField(), '2,500');
  await press('Next');
  await press('I have transferred');
  await press('Submit');
  await press('Okay');
  await atHome();
  expect(selectLatestSummary(store.getState())).toMatchObject({
    status: 'CONFIRMED_BY_USER',
    totalAmount: 2500,
  });
  expect(getIsKycFlowCompleted(store.getState())).toBe(true);
});

test.each(['ACCOUNT_PORTFOLIOS_INFO', 'ACCOUNT_TRANSFER_PLAN'] as const)(
  'a newcomer whose %s doesn’t load can try again, and stays logged in',
  async (endpoint) => {
    const { backend, store } = await openStep('jason', 'transferPlanSetup');
    await press('Next');
    backend.faults.next(endpoint, { method: 'GET', status: 500 });
    await press('Set up transfer plan');
    fireEvent.press(await screen.findByRole('button', { name: 'Retry' }, { timeout: 5000 }));
    expect(await amountField()).toBeOnTheScreen();
    expect(selectIsSessionEnding(store.getState())).toBe(false);
  },
);

test.each([
  ['transferInstructionsSetup', 'Transfer later'],
  ['transferSummaryCreation', 'I haven’t sent it'],
] as const)('at %s, "%s" opens the account too', async (step, name) => {
  const { store } = await openStep('jason', step);
  await press(name);
  if (name === 'I haven’t sent it') await press('Okay');
  await atHome();
  expect(getIsKycFlowCompleted(store.getState())).toBe(true);
});

test('the portfolio that the customer came for comes first, even without a share', async () => {
  await openScreen('chloe', Routes.TRANSFER_INSTRUCTION, { portfolioId: 100_206 });
  const first = async () => (await screen.findAllByTestId(/portfolio_name/i))[0];
  expect(await first()).toHaveTextContent('每月收益');
  expect(screen.getAllByText('Gets nothing from this transfer yet')).toHaveLength(1);
  await press('Edit plan');
  expect(await amountField()).toHaveDisplayValue('1,000');
  expect(await first()).toHaveTextContent('每月收益');
  expect(share('每月收益')).toHaveDisplayValue('100');
  fireEvent.changeText(share('每月收益'), '');
  expect(screen.getByText('Gets nothing from this transfer yet')).toBeOnTheScreen();
  await press('Back');
  expect(await button('Edit plan')).toBeOnTheScreen();
});

test('what arrives in portfolios of another currency is told before the transfer', async () => {
  await openScreen('chloe', Routes.TRANSFER_INSTRUCTION, {});
  expect(tellPage()).toMatch(/HK\$7,200\.00 About US\$9\d\d\.\d\d will arrive\. Today’s rate/);
  expect(screen.getAllByText(/^Today’s rate/)).toHaveLength(1);
});

test('the open form takes in a new portfolio, also one that only takes the other currency', async () => {
  await openScreen('chloe', Routes.EDIT_TRANSFER_PLAN, {});
  fireEvent.changeText(await amountField(), '5000');
  act(() => navigation.navigate(Routes.CHOOSE_PORTFOLIO_NEW, {}));
  await settle();
  const comeBackWith = async (portfolioId: number) => {
    const sourceScreen = Routes.DASHBOARD;
    act(() => navigation.navigate(Routes.EDIT_TRANSFER_PLAN, { portfolioId, sourceScreen }));
    await settle();
  };
  await comeBackWith(100_206);
  expect(share('每月收益')).toHaveDisplayValue('');
  expect(await amountField()).toHaveDisplayValue('5,000');
  await comeBackWith(100_202);
  expect(share('美元現金')).toHaveDisplayValue('100');
});

test('an edited plan is saved once its shares add up', async () => {
  const { store } = await openScreen('chloe', Routes.EDIT_TRANSFER_PLAN, {});
  fireEvent.changeText(await amountField(), '1e999');
  expect(screen.queryByText(/Infinity|∞|NaN/)).toBeNull();
  fireEvent.changeText(await amountField(), '5000');
  fireEvent.changeText(share('置業'), '35');
  expect(await button('Transfer')).toBeDisabled();
  fireEvent.changeText(share('每月收益'), '25');
  await press('Transfer');
  await button('I have transferred');
  expect(tellPage()).toMatch(
    /Total amount HK\$5,000\.00 .* 40% HK\$2,000\.00 .* 35% HK\$1,750\.00 .* 25% HK\$1,250\.00/,
  );
  expect(getUserTransferPlanById(store.getState()).amountAllocation).toEqual({
    100_201: 2000,
    100_205: 1750,
    100_206: 1250,
  });
});

test.each([
  [100_203, '半年儲備', /“半年儲備” is locked in/],
  [100_208, '旅行', /All money has left “旅行”/],
])(
  'a portfolio that takes no more money (%s) isn’t on offer, and holds up a plan that names it',
  async (portfolioId, name, reason) => {
    const { backend } = await openScreen('chloe', Routes.TRANSFER_INSTRUCTION, {});
    await whileAway(() => {
      const { plan } = backend.possessions('chloe');
      plan?.allocation.splice(1, 1, { portfolioId, amount: 7200, percentage: 60 });
    });
    await screen.findByText(reason);
    expect(await button('I have transferred')).toBeDisabled();
    expect(screen.queryByText('Account number')).toBeNull();
    await press('Edit plan');
    await amountField();
    expect(screen.queryByLabelText(`Percentage for ${name}`)).toBeNull();
    expect(await button('Transfer')).toBeDisabled();
  },
);

test.each([
  ['the plan', { currency: undefined }],
  ['a share', { allocation: [{ portfolioId: 100_201 }] }],
])('no money is asked for where the amount of %s is unknown', async (_, change) => {
  await openScreen('chloe', Routes.TRANSFER_INSTRUCTION, {}, (backend) => {
    const { plan } = backend.possessions('chloe');
    const body = { transferPlan: { ...plan, ...change } };
    backend.faults.next('ACCOUNT_TRANSFER_PLAN', { body, times: 9 });
  });
  expect(screen.getByText('We couldn’t load this.')).toBeOnTheScreen();
  expect(screen.queryByText('Account number')).toBeNull();
});

test('a plan that can’t be loaded isn’t edited as if there were none', async () => {
  await openScreen('chloe', Routes.EDIT_TRANSFER_PLAN, {}, ({ faults }) =>
    faults.next('ACCOUNT_TRANSFER_PLAN', { status: 500 }),
  );
  expect(screen.queryByLabelText('Amount')).toBeNull();
  await press('Retry');
  expect(await amountField()).toHaveDisplayValue('12,000');
});

test('no money is asked for while the plan names a portfolio that was deleted', async () => {
  const { store } = await openScreen('chloe', Routes.TRANSFER_INSTRUCTION, {}, (backend) => {
    const { plan } = backend.possessions('chloe');
    plan?.allocation.splice(1, 1, { portfolioId: 100_207, amount: 7200, percentage: 60 });
  });
  expect(screen.getByText('Account number')).toBeOnTheScreen();
  act(() => store.dispatch(deletePortfolio(100_207, () => {})));
  await settle();
  expect(screen.getByText('A portfolio in this plan was deleted')).toBeOnTheScreen();
  expect(screen.queryByText('Account number')).toBeNull();
  expect(await button('I have transferred')).toBeDisabled();
  await press('Edit plan');
  fireEvent.changeText(share('備用資金'), '100');
  await press('Transfer');
  expect(await button('I have transferred')).toBeEnabled();
  expect(screen.getByText('Account number')).toBeOnTheScreen();
});

test('who has portfolios isn’t told to add a first one when they don’t load', async () => {
  await openScreen('chloe', Routes.EDIT_TRANSFER_PLAN, {}, ({ faults }) =>
    faults.next('ACCOUNT_PORTFOLIOS_INFO', { status: 500 }),
  );
  await press('Retry');
  expect(await amountField()).toHaveDisplayValue('12,000');
});

test('what was typed stays while the plan loads again, also after it failed at first', async () => {
  const { backend } = await openScreen('chloe', Routes.TRANSFER_INSTRUCTION, {});
  backend.faults.next('ACCOUNT_TRANSFER_PLAN', { status: 500 });
  await press('Edit plan');
  fireEvent.changeText(await amountField(), '5000');
  await whileAway(() => {});
  expect(await amountField()).toHaveDisplayValue('5,000');
});

test.each([
  ['plan transfer received', 'We’re processing your funds'],
  ['plan transfer identified', 'You have a transfer under way'],
])('%s holds up a change', async (situation, title) => {
  const { backend, store } = await openScreen('chloe', Routes.EDIT_TRANSFER_PLAN, {});
  fireEvent.changeText(await amountField(), '5000');
  await whileAway(() => backend.situation(situation, 'chloe'));
  await press('Transfer');
  expect(screen.getByText(title)).toBeOnTheScreen();
  expect(getUserTransferPlanById(store.getState()).totalAmount).toBe(12_000);
});

test.each<[Fault, RegExp, string]>([
  [{ status: 400, message: 'This transfer was refused.' }, /was refused/, 'CREATED'],
  [{ answer: 'lost' }, /before you try again/, 'CONFIRMED_BY_USER'],
])('a transfer with the answer %j is not shown as a success', async (fault, notice, status) => {
  const { backend, store } = await openScreen('chloe', Routes.EDIT_TRANSFER_PLAN, {});
  backend.faults.next('TRANSFER_SUMMARY', fault);
  fireEvent.changeText(await amountField(), '2000');
  await press('Transfer');
  await press('I have transferred');
  await press('Submit');
  expect(await screen.findByText(notice)).toBeOnTheScreen();
  expect(screen.queryByTestId('modal_caption')).toBeNull();
  expect(selectLatestSummary(store.getState())?.status).toBe(status);
});

test('a plan that is changed after a lost answer is announced as it is then, also after another login', async () => {
  const { backend, store } = await openScreen('chloe', Routes.TRANSFER_INSTRUCTION, {});
  backend.faults.next('TRANSFER_SUMMARIES', { method: 'POST', answer: 'lost' });
  await press('I have transferred');
  await act(() => logIn(store, backend, 'chloe'));
  await press('Edit plan');
  fireEvent.changeText(await amountField(), '5000');
  await press('Transfer');
  await press('I have transferred');
  await press('Submit');
  expect(selectLatestSummary(store.getState())).toMatchObject({
    status: 'CONFIRMED_BY_USER',
    totalAmount: 5000,
  });
});

test('a transfer of another amount after a lost answer is another one', async () => {
  const { backend } = await openScreen('chloe', Routes.TRANSFER_INSTRUCTION, {});
  backend.faults.next('TRANSFER_SUMMARY', { answer: 'lost' });
  await press('I have transferred');
  await press('Submit');
  backend.clock.advance('1 hour');
  await openInstead(Routes.EDIT_TRANSFER_PLAN, {});
  fireEvent.changeText(await amountField(), '5000');
  await press('Transfer');
  await press('I have transferred');
  await press('Submit');
  const summaries = backend.possessions('chloe').plan?.summaries;
  expect(summaries).toMatchObject([
    { status: 'CONFIRMED_BY_USER', totalAmount: 5000 },
    { status: 'PROCESSED', totalAmount: 12_000 },
  ]);
});

test('a transfer that is submitted again is told as it is by then', async () => {
  const { backend } = await openScreen('chloe', Routes.TRANSFER_INSTRUCTION, {});
  backend.faults.next('TRANSFER_SUMMARY', { answer: 'lost' });
  await press('I have transferred');
  await press('Submit');
  backend.clock.advance('1 hour');
  await openInstead(Routes.TRANSFER_INSTRUCTION, {});
  await press('I have transferred');
  await press('Submit');
  expect(screen.getByTestId('modal_caption')).toHaveTextContent('Your funds are invested');
});

test('an onboarding whose last answer was lost ends even when the transfer was found meanwhile', async () => {
  const { backend } = await openStep('jason', 'transferPlanSetup');
  await press('Next');
  await press('Set up transfer plan');
  fireEvent.changeText(await amountField(), '2000');
  backend.faults.next('TRANSFER_SUMMARY', { answer: 'lost' });
  await press('Next');
  await press('I have transferred');
  await press('Submit');
  await press('Back');
  await press('I have transferred');
  backend.clock.advance('20 seconds');
  await press('Submit');
  await press('Okay');
  await atHome();
  expect(backend.possessions('jason').plan?.summaries).toHaveLength(1);
});

test('after a submitted transfer the home knows that money is on its way', async () => {
  const { store } = await openScreen('chloe', Routes.TRANSFER_INSTRUCTION, {});
  expect(selectTransferInProcess(store.getState())).toBe(false);
  await press('I have transferred');
  await press('Submit');
  expect(tellPage()).toMatch(/Transfer submitted .* HK\$12,000\.00 .* 60% HK\$7,200\.00/);
  await press('Okay');
  await atHome();
  expect(selectTransferInProcess(store.getState())).toBe(true);
  // Each row of it, for the portfolios that get a share.
  expect(screen.getAllByText(/on its way$|正在途中$/)).toHaveLength(2);

  act(() => navigation.navigate(Routes.TRANSFER_INSTRUCTION, {}));
  await press('I have transferred');
  expect(screen.getByText('You have a transfer under way')).toBeOnTheScreen();
  expect(selectLatestSummary(store.getState())?.status).toBe('CONFIRMED_BY_USER');
  await press('Continue');
  await button('Submit');
});

test('it leads back to the portfolio, or home from a place that is no screen', async () => {
  const portfolioId = 100_205;
  await openScreen('chloe', Routes.ACTIVE_PORTFOLIO, { portfolioId });
  const openFrom = (sourceScreen: string) =>
    act(() => navigation.navigate(Routes.TRANSFER_INSTRUCTION, { portfolioId, sourceScreen }));
  openFrom(Routes.PORTFOLIO_ACTIVE);
  await press('Transfer later');
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: Routes.ACTIVE_PORTFOLIO,
    params: { portfolioId },
  });
  openFrom('createCustomPage');
  await press('I have transferred');
  await press('Submit');
  await press('Okay');
  await atHome();
});

test('a plan that is changed for a new portfolio doesn’t lead back to the one it was opened from', async () => {
  const portfolioId = 100_205;
  await openScreen('chloe', Routes.ACTIVE_PORTFOLIO, { portfolioId });
  const sourceScreen = Routes.PORTFOLIO_ACTIVE;
  act(() => navigation.navigate(Routes.TRANSFER_INSTRUCTION, { portfolioId, sourceScreen }));
  await button('Transfer later');
  act(() =>
    navigation.navigate(Routes.EDIT_TRANSFER_PLAN, {
      portfolioId: 100_206,
      sourceScreen: Routes.DASHBOARD,
    }),
  );
  await press('Transfer');
  await press('Transfer later');
  await atHome();
});

test('a second tap opens no second summary', async () => {
  const { store } = await openScreen('chloe', Routes.TRANSFER_INSTRUCTION, {});
  const confirm = await button('I have transferred');
  fireEvent.press(confirm);
  fireEvent.press(confirm);
  await button('Submit');
  await settle();
  expect(store.getState().userReducer.transferSummaries).toHaveLength(1);
});

test('"Copied" is said only when the value was copied', async () => {
  const copyText = jest
    .spyOn(clipboard, 'copyText')
    .mockResolvedValueOnce(false)
    .mockResolvedValueOnce(true);
  await openScreen('chloe', Routes.TRANSFER_INSTRUCTION, {});
  await press('Copy Account number');
  expect(screen.queryByText('Copied')).toBeNull();
  await press('Copy Amount (HKD)');
  expect(await screen.findByText('Copied')).toBeOnTheScreen();
  expect(copyText).toHaveBeenLastCalledWith('12,000.00');
});

test('an account number of an earlier visit isn’t shown unless the service still has it', async () => {
  const { backend } = await openScreen('chloe', Routes.TRANSFER_INSTRUCTION, {});
  await button('Copy Account number');
  backend.faults.next('BANK_DETAILS', { status: 500 });
  await openInstead(Routes.TRANSFER_INSTRUCTION, {});
  await button('I have transferred');
  expect(screen.queryByRole('button', { name: 'Copy Account number' })).toBeNull();
  await press('Retry');
  await button('Copy Account number');
});

test('a transfer that was cancelled elsewhere can’t be submitted any more', async () => {
  const { backend } = await openScreen('chloe', Routes.TRANSFER_INSTRUCTION, {});
  await press('I have transferred');
  await button('Submit');
  const summary = backend.possessions('chloe').plan?.summaries[0];
  if (summary) summary.status = 'CANCELLED_BY_USER';
  await openInstead(Routes.TRANSFER_SUMMARY, {});
  await screen.findByText('No transfer recorded');
  expect(await button('Submit')).toBeDisabled();
});
