import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { brNavigate } from '@/app/links/brNavigate';
import { navigation, navigationRef } from '@/app/navigation/navigation';
import { catchUp } from '@/app/request/catchUp';
import { OnboardingFlowTypeVariants } from '@/constants/onboarding';
import { ProductEnum } from '@/constants/products';
import { OnboardingRoutes, Routes } from '@/constants/routes';
import type { AddFundsMethodParams } from '@/funding/add-funds/params';
import { loadPortfolios } from '@/store/user/accountThunks';
import { openScreen } from '@/testing/openScreen';
import { openStep } from '@/testing/openStep';
import { settle } from '@/testing/settle';
import { logIn } from '@backend/testing';

const RETIREMENT = 100101;
const RAINY_DAY = 100107;
const FIXED_TERM = 100109;
const PENSION_INCOME = 100308;
const FIRST_SAVINGS = 100401;
const route = () => navigationRef.getCurrentRoute();
const methodParams = () => route()?.params as AddFundsMethodParams;
const arrivesAt = (name: string) => waitFor(() => expect(route()?.name).toBe(name));

async function press(role: string, name: string | RegExp) {
  fireEvent.press(await screen.findByRole(role, { name }));
  await settle();
}
async function chooseMethod(name = 'QR code') {
  if (!screen.queryByRole('radio', { name })) await press('button', /In a few minutes/);
  await press('radio', name);
  await press('button', 'Select');
}

test.each([
  [RETIREMENT, Routes.PORTFOLIO_CARDS],
  [RAINY_DAY, Routes.CM_HOME_TAB],
])('a transfer to %d, opened by a link, ends at %s', async (id, tab) => {
  await openScreen('mei', Routes.ADD_FUNDS, { portfolioId: String(id) });
  await chooseMethod();
  expect(methodParams()).toMatchObject({
    portfolio: { id },
    selectedCurrency: 'SGD',
    selectedPaymentMethod: 'PAYNOW',
  });
  act(() => methodParams().onDonePress?.run());
  await arrivesAt(tab);
  await settle();
});

test('the link to a portfolio’s funding opens its page', async () => {
  await openScreen('mei', Routes.DASHBOARD);
  act(() => brNavigate(`/dashboard/portfolio/${RAINY_DAY}/add-funds`));
  expect(await screen.findByRole('button', { name: 'Select' })).toBeOnTheScreen();
  expect(route()?.params).toMatchObject({ portfolioId: String(RAINY_DAY) });
  await settle();
});

test('a link to the funding of no portfolio of the customer’s leads to no bank details', async () => {
  await openScreen('mei', Routes.ADD_FUNDS, { portfolioId: '7' });
  expect(
    screen.getByRole('heading', { name: /not found|doesn’t exist|isn’t here/i }),
  ).toBeOnTheScreen();
});

test('a term that is locked in has no bank details to pay into', async () => {
  await openScreen('mei', Routes.ADD_FUNDS, { portfolioId: FIXED_TERM });
  expect(await screen.findByText('“Fixed for a year” is locked in')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Select' })).toBeNull();
});

test('a portfolio of SRS money has a page of its own', async () => {
  await openScreen('siti', Routes.ADD_FUNDS, { portfolioId: PENSION_INCOME });
  expect(await screen.findByRole('heading', { name: /Add funds from SRS/i })).toBeOnTheScreen();
});

test('a choice is dropped with its currency', async () => {
  await openScreen('mei', Routes.ADD_FUNDS, { portfolioId: RETIREMENT });
  await press('radio', /DBS/);
  fireEvent.press(screen.getByText('USD'));
  expect(screen.getByRole('button', { name: 'Select' })).toBeDisabled();
});

test('what was named for a basket in S$ isn’t paid as so many US$', async () => {
  await openScreen('nora', Routes.ADD_FUNDS, { portfolioId: '', isAIflow: true, amount: 200 });
  expect(screen.getByText('SGD')).toBeOnTheScreen();
  expect(screen.queryByText('USD')).toBeNull();
  await chooseMethod();
  expect(methodParams()).toMatchObject({ amount: 200, selectedCurrency: 'SGD' });
});

test('what was meant for a basket goes nowhere near the portfolio that is funded next', async () => {
  await openScreen('nora', Routes.ADD_FUNDS, { portfolioId: '', isAIflow: true, amount: 200 });
  act(() => navigation.navigate(Routes.ADD_FUNDS, { portfolioId: FIRST_SAVINGS }));
  await settle();
  await chooseMethod();
  expect(methodParams()).toMatchObject({ portfolioId: FIRST_SAVINGS });
  expect(methodParams()).not.toMatchObject({ isAIFlow: true });
  expect(methodParams()).not.toMatchObject({ amount: 200 });
});

test('after a creation there is a way out without a source screen', async () => {
  const previousScreen = Routes.CONFIRM_PORTFOLIO_NATIVE;
  const { store } = await openScreen('mei', Routes.ADD_FUNDS, {
    portfolioId: RETIREMENT,
    previousScreen,
  });
  await press('button', 'Fund later');
  await arrivesAt(Routes.PORTFOLIO_CARDS);
  await settle();
  expect(JSON.stringify(store.getState().uiReducer)).toContain('Portfolio added successfully');
});

describe('the first deposit of the onboarding', () => {
  const { ACTIVE_TRADING, CASH } = ProductEnum;
  const variant = OnboardingFlowTypeVariants.DEFAULT;
  const pass = (time: number) => act(() => jest.advanceTimersByTime(time));
  async function open(account: string, road: Parameters<typeof openStep>[2]) {
    const opened = await openStep(account, 'transferFunds', road);
    jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
    return opened;
  }
  afterEach(() => {
    // A toast that never ends would hold back those of the next test.
    pass(10_000);
    jest.useRealTimers();
  });

  test.each([
    ['arjun', 'cash', { product: CASH }, 'QR code'],
    ['arjun', 'brokerage', { product: ACTIVE_TRADING, variant }, 'QR code'],
    ['liam', 'brokerage', {}, 'Local bank transfer'],
  ] as const)('made by %s, it opens the account: %s', async (account, line, road, method) => {
    const { backend } = await open(account, road);
    const { reportingCurrency } = backend.customer(account);
    await chooseMethod(method);
    await press('button', 'Back');
    expect(route()?.name).toBe(OnboardingRoutes.CHOOSE_PAYMENT_METHOD);

    await press('button', 'Select');
    await press('button', /^I have funded$/i);
    await press('button', 'done');
    expect(screen.getByRole('button', { name: 'done' })).toBeBusy();
    pass(3000);
    await settle();
    expect(screen.queryByRole('button', { name: 'done' })).toBeNull();
    expect(backend.customer(account).onboarding[line]).toBe('done');
    expect(backend.customer(account).reportingCurrency).toBe(reportingCurrency);
  });

  test('goes to the portfolio that was opened for it, not to a later one of its type', async () => {
    const { backend, store } = await open('arjun', { product: CASH });
    const app = await logIn(backend, 'arjun');
    await app('PORTFOLIO_URL', { type: 'PLOVA' }, { method: 'POST' });
    act(() => store.dispatch(catchUp(loadPortfolios())));
    await settle();
    await chooseMethod();
    const { pendingCashPortfolio } = backend.customer('arjun');
    expect(String(methodParams().portfolio?.id)).toBe(pendingCashPortfolio?.id);
  });

  test('put off, it opens the account once the server has heard of it', async () => {
    const { backend } = await open('arjun', { product: CASH });
    backend.faults.next('ACCOUNTINFOURL', { method: 'PATCH', status: 500, message: 'Not now' });
    await press('button', 'Fund later');
    expect(screen.getByText('Not now')).toBeOnTheScreen();

    pass(1000);
    await press('button', 'Fund later');
    expect(backend.customer('arjun').onboarding.cash).toBe('done');
  });
});
