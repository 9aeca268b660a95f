import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigation, navigationRef } from '@/app/navigation/navigation';
import { ProductEnum } from '@/constants/products';
import { ActRoutes, Routes } from '@/constants/routes';
import { getPortfolios } from '@/store/portfolio/selectors';
import { getIsAtOnboardingCompleted } from '@/store/user/selectors';
import { openScreen } from '@/testing/openScreen';
import { openStep } from '@/testing/openStep';
import { settle } from '@/testing/settle';
import type { Backend } from '@backend/index';

async function press(name: string | RegExp, role: 'button' | 'tab' = 'button') {
  fireEvent.press(await screen.findByRole(role, { name }));
  await settle();
}
const route = () => navigation.getCurrentRoute();

describe('the brokerage’s instructions', () => {
  test('a one-time transfer is confirmed with the method and currency that are shown', async () => {
    await openScreen('mei', ActRoutes.ADD_FUNDS_INSTRUCTIONS, {});
    expect(await screen.findByText('Transaction reference')).toBeOnTheScreen();
    await press('Wire transfer', 'tab');
    expect(screen.queryByText('Transaction reference')).toBeNull();
    fireEvent.press(screen.getByRole('radio', { name: /USD/ }));
    expect(screen.getByDisplayValue(/Client Trust USD/)).toBeOnTheScreen();
    await press(/I have transferred/i);
    expect(route()).toMatchObject({
      name: ActRoutes.CONFIRM_DEPOSIT,
      params: { currency: 'USD', paymentMethod: 'WIRE_TRANSFER' },
    });
  });

  test('a regular transfer names the chosen bank; other banks have nothing to confirm', async () => {
    const params = { defaultTab: 'REGULAR', defaultBankTab: 'OTHER_BANKS' };
    await openScreen('mei', ActRoutes.ADD_FUNDS_INSTRUCTIONS, params);
    await screen.findByRole('button', { name: /Need help/i });
    expect(screen.queryByRole('button', { name: /set up a regular/i })).toBeNull();
    await press('OCBC', 'tab');
    await press('Ovra’s account details');
    expect(screen.getByText('EXAMPLE BANK SG')).toBeOnTheScreen();
    expect(screen.getAllByTestId('copy')).toHaveLength(2);
    await press(/set up a regular/i);
    expect(route()).toMatchObject({
      name: ActRoutes.ADD_FUNDS_SUCCESS,
      params: { isRegularTransfer: true },
    });
  });
});

test('a portfolio’s page confirms a remittance as "OTHER"', async () => {
  const { store } = await openScreen('mei', Routes.ADD_FUNDS_INSTRUCTIONS, {});
  const [portfolio] = getPortfolios(store.getState());
  act(() => navigation.navigate(Routes.ADD_FUNDS_INSTRUCTIONS, { portfolioId: portfolio?.id }));
  await settle();
  await press(/Online remittance/, 'tab');
  expect(screen.getByDisplayValue(portfolio?.referenceCode ?? '?')).toBeOnTheScreen();
  await press(/I have transferred/i);
  expect(route()).toMatchObject({
    name: Routes.DASHBOARD_CONFIRM_DEPOSIT,
    params: { portfolioId: portfolio?.id, paymentMethod: 'OTHER' },
  });
});

test('back returns to a portfolio’s choice of methods, and "later" leaves that too', async () => {
  await openScreen('mei', Routes.ADD_FUNDS, { portfolioId: 100_101 });
  await press(/bank transfer instructions/);
  expect(screen.getByRole('button', { name: /Have a promo/i })).toBeOnTheScreen();
  await press(/^(go )?back$/i);
  expect(route()?.name).toBe(Routes.ADD_FUNDS);
  await press(/bank transfer instructions/);
  await press(/transfer later/i);
  expect([Routes.ADD_FUNDS, Routes.ADD_FUNDS_INSTRUCTIONS]).not.toContain(route()?.name);
});

describe('the first transfer of an added brokerage', () => {
  const open = () => openStep('victor', 'transferFunds', { product: ProductEnum.ACTIVE_TRADING });
  const newDeposits = (backend: Backend) =>
    backend.possessions('victor').movements.filter(({ to }) => to.startsWith('cash:'));

  afterEach(() => jest.useRealTimers());

  test('opens the account once it is made, and ends on the home', async () => {
    const { backend, store } = await open();
    jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
    await press('FAST/GIRO');
    backend.faults.next('PATCH_REPORTING_CURRENCY', { method: 'PATCH', status: 500 });
    await press(/I have transferred/i);
    expect(getIsAtOnboardingCompleted(store.getState())).toBe(false);
    // The money was announced all the same, and isn't again.
    await press(/I have transferred/i);
    expect(newDeposits(backend)).toMatchObject([{ method: 'FAST_GIRO', state: 'announced' }]);
    expect(route()).toMatchObject({
      name: ActRoutes.ADD_FUNDS_SUCCESS,
      params: { paymentMethod: 'FAST_GIRO' },
    });
    expect(getIsAtOnboardingCompleted(store.getState())).toBe(true);
    act(() => jest.runOnlyPendingTimers());
    await settle();
    expect(navigationRef.getRootState()?.routes).toMatchObject([{ name: Routes.DASHBOARD }]);
  });

  test('is announced in the currency whose account is shown', async () => {
    const { backend } = await open();
    await press('Wire transfer');
    fireEvent.press(screen.getByRole('radio', { name: /USD/ }));
    await press(/I have transferred/i);
    expect(newDeposits(backend)).toMatchObject([{ method: 'WIRE_TRANSFER', currency: 'USD' }]);
  });

  test('opens the account when it is put off', async () => {
    const { backend, store } = await open();
    await press(/transfer later/i);
    expect(getIsAtOnboardingCompleted(store.getState())).toBe(true);
    expect(newDeposits(backend)).toEqual([]);
  });
});
