import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { brNavigate } from '@/app/links/brNavigate';
import { navigationRef } from '@/app/navigation/navigation';
import { ProductEnum } from '@/constants/products';
import { Routes } from '@/constants/routes';
import type { AddFundsMethodParams } from '@/funding/add-funds/params';
import { openScreen } from '@/testing/openScreen';
import { openStep } from '@/testing/openStep';
import { settle } from '@/testing/settle';

const RETIREMENT = 100101;
const FIXED_TERM = 100109;
const PENSION_INCOME = 100308;
const route = () => navigationRef.getCurrentRoute();
const methodParams = () => route()?.params as AddFundsMethodParams;
const arrivesAt = (name: string) => waitFor(() => expect(route()?.name).toBe(name));

async function press(role: string, name: string | RegExp) {
  fireEvent.press(await screen.findByRole(role, { name }));
  await settle();
}
async function chooseQrCode() {
  if (!screen.queryByRole('radio', { name: 'QR code' })) await press('button', /In a few minutes/);
  await press('radio', 'QR code');
  await press('button', 'Select');
}

test.each([
  [RETIREMENT, Routes.PORTFOLIO_CARDS],
  [FIXED_TERM, Routes.CM_HOME_TAB],
])('a transfer to %d, opened by a link, ends at %s', async (id, tab) => {
  await openScreen('mei', Routes.ADD_FUNDS, { portfolioId: String(id) });
  await chooseQrCode();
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
  act(() => brNavigate(`/dashboard/portfolio/${FIXED_TERM}/add-funds`));
  expect(await screen.findByRole('button', { name: 'Select' })).toBeOnTheScreen();
  expect(route()?.params).toMatchObject({ portfolioId: String(FIXED_TERM) });
  await settle();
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
  const openCash = () => openStep('arjun', 'transferFunds', { product: ProductEnum.CASH });

  test('made, it opens the account', async () => {
    const { backend } = await openCash();
    await chooseQrCode();
    expect(methodParams()).toMatchObject({ isOnboardingFlow: true, portfolio: { type: 'PLOVA' } });
    act(() => methodParams().onDonePress?.run());
    await screen.findByRole('button', { name: 'Continue' }, { timeout: 8000 });
    expect(backend.customer('arjun').onboarding.cash).toBe('done');
  }, 20_000);

  test('put off, it opens the account once the server has heard of it', async () => {
    const { backend } = await openCash();
    backend.faults.next('ACCOUNTINFOURL', { method: 'PATCH', status: 500, message: 'Not now' });
    await press('button', 'Fund later');
    expect(screen.getByText('Not now')).toBeOnTheScreen();

    await waitFor(async () => {
      await press('button', 'Fund later');
      expect(backend.customer('arjun').onboarding.cash).toBe('done');
    });
  });
});
