import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigation, navigationRef } from '@/app/navigation/navigation';
import { toRouteCallback } from '@/app/navigation/RouteCallback';
import { client } from '@/app/request/client';
import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { ProductEnum } from '@/constants/products';
import { Routes } from '@/constants/routes';
import { copyText } from '@/platform/clipboard';
import { updatePendingPortfolio } from '@/store/user/accountThunks';
import { openScreen, type Prepare } from '@/testing/openScreen';
import { openStep } from '@/testing/openStep';
import { settle } from '@/testing/settle';
import { whileAway } from '@/testing/whileAway';
import { showToast } from '@/ui/feedback/showToast';
import type { Backend } from '@backend/index';

jest.mock('@/platform/clipboard');
jest.mock('@/ui/feedback/showToast');

beforeEach(() => jest.mocked(showToast).mockClear());
const toasts = () => jest.mocked(showToast).mock.calls.map(([text]) => text);

const portfolioId = 100_101;
const route = () => navigationRef.getCurrentRoute()?.name;
const deposits = (backend: Backend) =>
  backend.requests().filter(({ endpoint }) => endpoint === 'CONFIRM_DEPOSIT');

async function press(name: string | RegExp, role: 'button' | 'tab' | 'link' = 'button') {
  fireEvent.press(screen.getByRole(role, { name }));
  await settle();
}
const confirm = () => press('i have funded');

/** What is posted as a deposit from now on. */
function watchDeposits() {
  const bodies: unknown[] = [];
  client.interceptors.request.use((config) => {
    if (/confirm-?deposit/i.test(config.url ?? '')) bodies.push(config.data);
    return config;
  });
  return bodies;
}

test('a PayNow deposit is recorded once, and "done" goes back to the caller', async () => {
  const onDone = jest.fn();
  const { backend } = await openScreen('mei', Routes.ADD_FUNDS_METHOD, {
    portfolioId,
    product: ProductEnum.CASH,
    onDonePress: toRouteCallback(onDone),
  });
  expect(screen.getByText('OV100101')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'i have funded' }));
  await confirm();
  expect(deposits(backend)).toHaveLength(1);
  expect(route()).toBe(Routes.ADD_FUNDS_SUCCESS);
  await press('done');
  expect(onDone).toHaveBeenCalledTimes(1);
});

test.each<[string, Prepare, RegExp]>([
  [
    'without an answer',
    ({ faults }) => faults.next('CONFIRM_DEPOSIT', { answer: 'lost' }),
    /before (you )?try/i,
  ],
  [
    'not recorded',
    (backend) => backend.situation('deposit not recorded', 'mei'),
    /couldn’t record/,
  ],
])('a deposit that is %s is no success', async (_, prepare, message) => {
  await openScreen('mei', Routes.ADD_FUNDS_METHOD, { portfolioId }, prepare);
  await confirm();
  expect(toasts()).toEqual([expect.stringMatching(message)]);
  expect(route()).toBe(Routes.ADD_FUNDS_METHOD);
});

test.each([
  ['mei', /Online remittance/, 'OTHER', 'USD'],
  ['mei', /FAST/, 'FAST_GIRO', 'SGD'],
  ['ava', /International/, 'BANK_TRANSFER', 'USD'],
  ['ava', /Local/, 'BANK_TRANSFER', 'AUD'],
])(
  '%s wants dollars in the brokerage: %s is sent as %s in %s',
  async (account, tab, transferType, currency) => {
    await openScreen(account, Routes.ADD_FUNDS_METHOD, {
      product: ProductEnum.ACTIVE_TRADING,
      selectedCurrency: 'USD',
    });
    const bodies = watchDeposits();
    await press(tab, 'tab');
    await confirm();
    expect(bodies).toEqual([{ amount: null, documents: null, transferType, currency, isAt: true }]);
    expect(route()).toBe(Routes.ADD_FUNDS_SUCCESS);
  },
);

test('the link on scheduling deposits opens its article, and back returns', async () => {
  await openScreen('mei', Routes.ADD_FUNDS_METHOD, { portfolioId });
  await press(/schedul/i, 'link');
  expect(route()).toBe(Routes.STANDING_INSTRUCTION_WEB_VIEW);
  await press('Back');
  expect(route()).toBe(Routes.ADD_FUNDS_METHOD);
});

test('without our account there is nothing to confirm', async () => {
  const { backend } = await openScreen('mei', Routes.DASHBOARD);
  backend.faults.next('BANK_DETAILS', { status: 500 });
  act(() => navigation.navigate(Routes.ADD_FUNDS_METHOD, { portfolioId }));
  await settle();
  expect(screen.getByRole('button', { name: 'i have funded' })).toBeDisabled();
  await press('Retry');
  expect(screen.getByText('OV100101')).toBeOnTheScreen();
});

test('a page that was left open shows the account that there is now', async () => {
  const { backend } = await openScreen('mei', Routes.ADD_FUNDS_METHOD, { portfolioId });
  await press(/FAST/, 'tab');
  const accountNumber = { SGD: '885-NEW', USD: '885-NEW', HKD: '885-NEW' };
  await whileAway(() => backend.faults.next('BANK_DETAILS', { body: { accountNumber } }));
  expect(screen.getByText('885-NEW')).toBeOnTheScreen();
});

test('a QR code that fails can be loaded again, and is saved only when it is there', async () => {
  await openScreen('mei', Routes.ADD_FUNDS_METHOD, { portfolioId });
  fireEvent(screen.getByTestId('qr_code'), 'error', { nativeEvent: {} });
  await press('Retry');
  expect(screen.getByRole('button', { name: /^Download QR code/ })).toBeDisabled();
  fireEvent(screen.getByTestId('qr_code'), 'load', { nativeEvent: {} });
  expect(screen.getByRole('button', { name: /^Download QR code/ })).toBeEnabled();
});

test.each([false, true])('"Copied" shows only if the clipboard took it (%s)', async (isTaken) => {
  jest.mocked(copyText).mockResolvedValue(isTaken);
  await openScreen('mei', Routes.ADD_FUNDS_METHOD, { portfolioId });
  await press(/copy Reference code/i);
  expect(copyText).toHaveBeenLastCalledWith('OV100101');
  expect(toasts()).toEqual(isTaken ? ['Copied'] : []);
});

test('in Hong Kong’s onboarding a failed step is repeated without a second deposit', async () => {
  const { backend } = await openStep('jason', 'transferPlanB', {
    portfolio: PORTFOLIO_TYPES.PLOVA_GUARANTEED_HKD,
  });
  backend.faults.next('ACCOUNT_KYC_DETAILS', { method: 'PATCH', status: 500 });
  await confirm();
  expect(screen.queryByText('Thank you!')).toBeNull();

  await waitFor(async () => {
    await confirm();
    expect(screen.getByText('Thank you!')).toBeOnTheScreen();
  });
  expect(deposits(backend)).toHaveLength(1);
  expect(backend.customer('jason').onboarding.managed).toBe('done');
  await press('Okay');
  await waitFor(() =>
    expect(navigationRef.getRootState()?.routes.at(-1)?.name).toBe(Routes.DASHBOARD),
  );
});

test('nor is it recorded again when that step is opened anew', async () => {
  const { backend } = await openStep('jason', 'transferPlanB', {
    portfolio: PORTFOLIO_TYPES.PLOVA_GUARANTEED_HKD,
  });
  backend.faults.next('ACCOUNT_KYC_DETAILS', { method: 'PATCH', status: 500 });
  await confirm();
  act(() => navigationRef.dispatch(StackActions.replace(Routes.ADD_FUNDS_METHOD)));
  await settle();
  await confirm();
  expect(screen.getByText('Thank you!')).toBeOnTheScreen();
  expect(deposits(backend)).toHaveLength(1);
});

test('there it goes to the portfolio that was chosen last, not to the one that was opened first', async () => {
  const { PLOVA_GUARANTEED_HKD, PLOVA_GUARANTEED_USD_HK: type } = PORTFOLIO_TYPES;
  const { backend, store } = await openStep('jason', 'transferPlanB', {
    portfolio: PLOVA_GUARANTEED_HKD,
  });
  act(() => store.dispatch(updatePendingPortfolio({ pendingPortfolio: { type } })));
  await settle();
  await confirm();
  const { portfolios, movements } = backend.possessions('jason');
  const chosen = portfolios.find((one) => one.type === type);
  expect(movements).toMatchObject([{ to: `portfolio:${chosen?.id}` }]);
});

test('the transfer at the end of Hong Kong’s onboarding can wait', async () => {
  await openStep('jason', 'transferPlanB', { portfolio: PORTFOLIO_TYPES.PLOVA_GUARANTEED_HKD });
  await press(/^fund later$/i);
  expect(route()).toBe(Routes.TAB_HOME);
});

test('a page that was left open for one portfolio begins anew for another', async () => {
  await openScreen('chloe', Routes.ADD_FUNDS_METHOD, { portfolioId: 100_207 });
  await confirm();
  expect(screen.getByText('Thank you!')).toBeOnTheScreen();
  act(() => navigationRef.dispatch(StackActions.push(Routes.ACTIVE_PORTFOLIO, { portfolioId })));
  act(() => navigation.navigate(Routes.ADD_FUNDS_METHOD, { portfolioId: 100_201 }));
  await settle();
  expect(screen.queryByText('Thank you!')).toBeNull();
});

test('in the place of the choice of methods it doesn’t lead back into the creation of the portfolio', async () => {
  await openScreen('mei', Routes.ADD_FUNDS, {
    portfolioId,
    previousScreen: Routes.CONFIRM_PORTFOLIO_NATIVE,
    redirectToQRCode: true,
  });
  await waitFor(() => expect(route()).toBe(Routes.ADD_FUNDS_METHOD));
  await press('back');
  await waitFor(() => expect(route()).toBe(Routes.PORTFOLIO_CARDS));
  await settle();
});
