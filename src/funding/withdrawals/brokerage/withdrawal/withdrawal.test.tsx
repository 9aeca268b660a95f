import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { navigation, navigationRef } from '@/app/navigation/navigation';
import { LOGIN_METHOD } from '@/constants/auth';
import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { ActRoutes, Routes } from '@/constants/routes';
import { BiometricsService } from '@/services/biometrics/BiometricsService';
import { deviceInfo } from '@/services/device/deviceInfo';
import { updateDeviceInfo } from '@/services/device/deviceInfoSlice';
import { refreshAfterChange } from '@/store/user/accountThunks';
import { updateUserProfile } from '@/store/user/slice';
import { openInstead, openScreen } from '@/testing/openScreen';
import { expectPage } from '@/testing/page';
import { settle } from '@/testing/settle';
import { watchBodies } from '@/testing/watchBodies';
import { ZUIToast } from '@/ui/feedback/ZUIToast';
import type { Fault } from '@backend/http/faults';
import { logIn } from '@backend/testing';

import { toRequestBody } from './requestBody';
import { findFailingBuys } from './useFailingBuys';

// A toast may still wait for that of an earlier test.
let toast: jest.SpyInstance;
beforeEach(() => {
  toast = jest.spyOn(ZUIToast, 'show');
});
const hear = (message: string) =>
  waitFor(() => expect(JSON.stringify(toast.mock.lastCall)).toMatch(message));

const press = async (name: string | RegExp, role: 'button' | 'radio' = 'button') => {
  fireEvent.press(await screen.findByRole(role, { name }));
  await settle();
};
const at = (route: string) => waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe(route));

/** From the funds hub to the review. */
async function review(amount: string) {
  const opened = await openScreen('olivia', ActRoutes.MANAGE_FUNDS, undefined);
  const sent = watchBodies(opened.backend, 'WITHDRAW_FUND', 'POST');
  await press(/^Withdraw funds/);
  await press(/^Why are you withdrawing/);
  await press('The fees are too high', 'radio');
  await press('Withdraw');
  fireEvent.changeText(screen.getByLabelText('Amount'), amount);
  await press('Withdraw');
  await screen.findByText('You withdraw');
  const enterCode = async () => {
    const field = await screen.findByTestId('otp_input_text');
    await settle();
    fireEvent.changeText(field, opened.backend.outbox().at(-1)?.code ?? '');
    await settle();
  };
  return { ...opened, sent, enterCode };
}

test('goes to the bank once, with a code, and is found in the history', async () => {
  const { sent, enterCode } = await review('1,250.5');
  const confirm = screen.getByRole('button', { name: 'Confirm' });
  fireEvent.press(confirm);
  fireEvent.press(confirm);
  expect(sent).toEqual([]);
  await enterCode();
  await at(ActRoutes.FUND_WITHDRAWAL_SUCCESS);
  expect(sent).toEqual([
    {
      bankId: expect.any(Number),
      wealthPortfolioId: null,
      currency: 'AUD',
      amount: '1250.5',
      remarks: 'FEES',
      transferToWealth: false,
    },
  ]);
  const names = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
  await waitFor(() =>
    expect(names()?.slice(-2)).toEqual([ActRoutes.MANAGE_FUNDS, ActRoutes.FUND_WITHDRAWAL_SUCCESS]),
  );

  expect(screen.getByText('A$1,250.50')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Okay' }));
  await at(ActRoutes.TRANSFER_HISTORY);
  await screen.findByText(/A\$1,250\.50$/);
  act(() => navigationRef.goBack());
  await at(ActRoutes.MANAGE_FUNDS);
});

test('whoever leaves the success is not taken to the history', async () => {
  const { enterCode } = await review('50');
  await press('Confirm');
  await enterCode();
  await at(ActRoutes.FUND_WITHDRAWAL_SUCCESS);
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  act(() => navigationRef.goBack());
  await act(() => jest.advanceTimersByTimeAsync(5000));
  jest.useRealTimers();
  expect(navigation.getCurrentRoute()?.name).toBe(ActRoutes.MANAGE_FUNDS);
});

test.each<[Fault, string]>([
  [{ status: 400, message: 'This was refused.' }, 'This was refused.'],
  [{ answer: 'lost' }, 'before you try again'],
])('the answer %j isn’t reported as done', async (fault, message) => {
  const { backend, enterCode } = await review('50');
  backend.faults.next('WITHDRAW_FUND', fault);
  await press('Confirm');
  await enterCode();
  await hear(message);
  await waitFor(() => expect(screen.queryByText('You withdraw')).toBeNull());
  expect(navigation.getCurrentRoute()?.name).toBe(ActRoutes.FUND_WITHDRAWAL);
  expect(screen.getByLabelText('Amount').props.value).toBe('50');
});

describe('an enrolled phone', () => {
  async function enrolled() {
    const { store, ...rest } = await review('50');
    act(() => {
      store.dispatch(updateUserProfile({ loginMethod: LOGIN_METHOD.PREFERENCES }));
      store.dispatch(updateDeviceInfo({ credentialId: 'phone' }));
    });
    jest.spyOn(deviceInfo, 'isPinOrFingerprintSet').mockReturnValue(true);
    jest
      .spyOn(BiometricsService, 'createSignature')
      .mockResolvedValue({ success: true, signature: 'signed' });
    return rest;
  }

  test('signs instead', async () => {
    const { backend } = await enrolled();
    backend.faults.next('WITHDRAW_FUND', { body: {} });
    await press('Confirm');
    await at(ActRoutes.FUND_WITHDRAWAL_SUCCESS);
    expect(backend.outbox().some(({ code }) => code)).toBe(false);
  });

  test('is asked for a code where its signature isn’t enough yet', async () => {
    const { enterCode } = await enrolled();
    await press('Confirm');
    await enterCode();
    await at(ActRoutes.FUND_WITHDRAWAL_SUCCESS);
  });

  test('hears why its withdrawal is refused', async () => {
    const { backend } = await enrolled();
    backend.faults.next('WITHDRAW_FUND', { status: 400, message: 'Not today.' });
    await press('Confirm');
    await hear('Not today.');
    await waitFor(() => expect(screen.queryByText('You withdraw')).toBeNull());
  });
});

test('a bank that isn’t in our list goes by its own name', async () => {
  await openScreen('mei', ActRoutes.FUND_WITHDRAWAL, { reason: 'FEES' }, (backend) =>
    backend.situation('bank Other', 'mei'),
  );
  await press('Withdraw to: Harbour Savings Bank 7700451290');
  await press('Harbour Savings Bank, 7700451290', 'radio');
});

test('nothing goes to an account that may have changed meanwhile', async () => {
  const { backend } = await openScreen('mei', ActRoutes.FUND_WITHDRAWAL, { reason: 'FEES' });
  fireEvent.changeText(screen.getByLabelText('Amount'), '50');
  act(() => navigation.navigate(Routes.CONTACT));
  await settle();
  backend.faults.next('BANK_DETAIL', { status: 500, method: 'GET' });
  act(() => navigationRef.goBack());
  await settle();
  expect(screen.queryByRole('button', { name: /^Withdraw to/ })).toBeNull();
  expect(screen.getByRole('button', { name: 'Withdraw' })).toBeDisabled();
  await press(/retry/i);
  screen.getByRole('button', { name: /^Withdraw to/ });
  expect(screen.getByRole('button', { name: 'Withdraw' })).toBeEnabled();
});

test('goes into a portfolio without a code', async () => {
  const { backend } = await openScreen('mei', ActRoutes.FUND_WITHDRAWAL_REASON);
  const sent = watchBodies(backend, 'WITHDRAW_FUND', 'POST');
  await press(/^Keep your money working/);
  await press(/^Transfer to/);
  const [first] = await screen.findAllByRole('radio');
  if (!first) throw new Error('There is no portfolio.');
  fireEvent.press(first);
  fireEvent.changeText(screen.getByLabelText('Amount'), '200');
  await press('Transfer');
  await press('Confirm');
  await at(ActRoutes.FUND_WITHDRAWAL_SUCCESS);
  screen.getByText(/will be in your portfolio/);
  expect(sent).toEqual([
    expect.objectContaining({
      bankId: null,
      wealthPortfolioId: expect.any(Number),
      transferToWealth: true,
    }),
  ]);
});

test('money that goes into another currency says so, and is asked about before a guaranteed return', async () => {
  const { backend, store } = await openScreen('mei', Routes.CONTACT);
  const app = await logIn(backend, 'mei');
  const term = { type: PORTFOLIO_TYPES.PLOVA_GUARANTEED_USD, name: 'Dollars for a year' };
  await app('PORTFOLIO_URL', { ...term, maturityPeriod: '12' });
  act(() => store.dispatch(refreshAfterChange({ showLoader: false })));
  await openInstead(ActRoutes.FUND_WITHDRAWAL, { isWealthTransfer: true });
  fireEvent.changeText(screen.getByLabelText('Amount'), '500');
  const choose = async (name: RegExp) => {
    // The sheet of the choice before takes its time to leave.
    await waitFor(() => expect(screen.queryAllByRole('radio').length).toBe(0));
    await press(/^Transfer to: /);
    await press(name, 'radio');
  };
  await choose(/^Rainy day/);
  expect(screen.queryByText('This portfolio is in USD.')).toBeNull();
  await choose(/^Dollars, /);
  await waitFor(() => expectPage('This portfolio is in USD. About US$373.13 will arrive.'));
  await press('Transfer');
  await screen.findByRole('button', { name: 'Confirm' });
  expectPage('About US$373.13 will arrive.');
  await press('Close');
  await choose(/^Dollars for a year/);
  await press('Confirm rate');
  await screen.findByRole('button', { name: 'Transfer to: Dollars for a year' });
  await press('Transfer');
  await press('Proceed with SGD');
  await screen.findByRole('button', { name: 'Confirm' });
  expectPage('About US$373.13 will arrive.');
});

test.each([
  ['mei', { SGD: '900.00', USD: '0' }, /\.\s+Vanguard S&P 500 ETF · US\$200/],
  // What stays there in US dollars pays for the smallest of hers.
  ['olivia', { AUD: '900.00', USD: '30' }, /\.\s+Bitcoin · US\$50\.00\s+Vanguard Australian/],
])(
  '%s takes out all cash, and learns which recurring buys will fail',
  async (id, body, warning) => {
    await openScreen(id, ActRoutes.FUND_WITHDRAWAL, { reason: 'FEES' }, ({ faults }) =>
      faults.next('FETCH_WITHDRAWABLE_BALANCE', { body, times: 9 }),
    );
    fireEvent.changeText(screen.getByLabelText('Amount'), '100');
    await press('Withdraw');
    await screen.findByText('You withdraw');
    expect(screen.queryByText(warning)).toBeNull();
    await press('Close');
    await press(/^withdraw all$/i);
    await press('Withdraw');
    expect(await screen.findByText(warning)).toBeOnTheScreen();
  },
);

test('whoever leaves enough for each recurring buy, but not for all, learns which will fail', async () => {
  await openScreen('olivia', ActRoutes.FUND_WITHDRAWAL, { reason: 'FEES' }, ({ faults }) =>
    faults.next('FETCH_WITHDRAWABLE_BALANCE', { body: { AUD: '900.00' }, times: 9 }),
  );
  fireEvent.changeText(screen.getByLabelText('Amount'), '300');
  await press('Withdraw');
  expect(
    await screen.findByText(/until you add money\.\s+Commonwealth.* · A\$400\.00$/),
  ).toBeTruthy();
});

test.each([
  ['the later one, wherever it stands', { USD: 500 }, ['9 USD 400', '8 USD 300'], ['9 USD 400']],
  [
    'none that comes after one that took nothing',
    { USD: 100 },
    ['8 USD 300', '9 USD 50'],
    ['8 USD 300'],
  ],
  [
    'one for which another currency has paid too much',
    { HKD: 800 },
    ['8 USD 60', '9 HKD 400'],
    ['9 HKD 400'],
  ],
  ['none that can be paid to the cent', { USD: 0.3 }, ['8 USD 0.1', '9 USD 0.2'], []],
])('of the recurring buys fails %s', (_which, cash, texts, failing) => {
  const rates = { USD: { USD: 1, HKD: 8 }, HKD: { HKD: 1, USD: 0.125 } };
  const buys = texts.map((text) => {
    const [day, currency = '', value = ''] = text.split(' ');
    return { text, currency, value, recurrences: { first: `2026-03-0${day}`, second: '' } };
  });
  const held = Object.entries(cash).map(([currency, value]) => ({ value, currency }));
  const found = findFailingBuys(buys, held, rates);
  expect(found.map(({ text }) => text)).toEqual(failing);
});

test.each([
  ['mei', 'SGD', 'S\\$'],
  ['olivia', 'AUD', 'A\\$'],
])(
  'an amount for which %s has too little goes through once the money is there',
  async (id, currency, sign) => {
    jest.useFakeTimers({ advanceTimers: true });
    AppState.currentState = 'active';
    const { backend } = await openScreen(id, ActRoutes.FUND_WITHDRAWAL, { reason: 'FEES' });
    fireEvent.changeText(screen.getByLabelText('Amount'), '90000');
    await press('Withdraw');
    const refusal = new RegExp(`^Enter up to ${sign}`);
    expect(screen.getByText(refusal)).toBeOnTheScreen();
    const pass = async () => {
      act(() => jest.advanceTimersByTime(30_000));
      await settle();
    };
    const app = await logIn(backend, id);
    const path = { portfolioId: String(backend.customer(id).brokeragePortfolioId) };
    const deposit = { amount: 100_000, currency, transferType: 'WIRE_TRANSFER' };
    await app('CONFIRM_DEPOSIT', deposit, { path });
    backend.clock.advance('3 days');
    backend.faults.next('FETCH_WITHDRAWABLE_BALANCE', { status: 500 });
    await pass();
    expect(screen.getByRole('button', { name: /^Withdraw to/ })).toBeOnTheScreen();
    await pass();
    expect(screen.queryByText(refusal)).toBeNull();
    await press('Withdraw');
    expect(await screen.findByText('You withdraw')).toBeOnTheScreen();
    jest.useRealTimers();
  },
);

test('a guaranteed portfolio is chosen once its rate is confirmed', async () => {
  const name = 'Fixed for a year';
  const portfolio = { portfolioId: 100_109, name, type: PORTFOLIO_TYPES.PLOVA_GUARANTEED_SGD };
  await openScreen('mei', ActRoutes.FUND_WITHDRAWAL_REASON, undefined, ({ faults }) =>
    faults.next('FETCH_WITHDRAWABLE_PORTFOLIOS', { body: [portfolio] }),
  );
  await press(/^Keep your money working/);
  await press('Transfer to: Select portfolio');
  await press(new RegExp(`^${name}`), 'radio');
  await press('Confirm rate');
  await press(`Transfer to: ${name}`);
});

test('US dollars are converted first, and the way leads back to the withdrawal', async () => {
  await openScreen('mei', ActRoutes.FUND_WITHDRAWAL, { reason: 'FEES' });
  await press(/^Currency/);
  await press(/^USD/, 'radio');
  fireEvent.changeText(screen.getByLabelText('Amount'), '50');
  await press('Withdraw');
  screen.getByText('Enter at least US$100');
  await press('Convert currency');
  fireEvent.changeText(await screen.findByLabelText('Amount in USD'), '50');
  await press('Review');
  await press('Convert');
  await press('Withdraw funds');
  expect(navigation.getCurrentRoute()?.name).toBe(ActRoutes.FUND_WITHDRAWAL);
  expect(screen.getByLabelText('Amount').props.value).toBe('50');
});

const VALUES = { amount: '10', currency: 'SGD', reason: 'OTHER', otherReason: 'A boat' };
test.each([
  [{ portfolioId: 7, id: 8 }, 7],
  [{ id: 8 }, 8],
])('the portfolio %j is asked for as %d', (ids, wealthPortfolioId) =>
  expect(
    toRequestBody({ ...VALUES, portfolio: { name: '', type: '', ...ids } }, true),
  ).toMatchObject({ wealthPortfolioId, remarks: 'A boat' }),
);
