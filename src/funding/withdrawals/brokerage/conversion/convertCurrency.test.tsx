import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { navigation } from '@/app/navigation/navigation';
import { ActRoutes } from '@/constants/routes';
import { openScreen } from '@/testing/openScreen';
import { expectPage } from '@/testing/page';
import { settle } from '@/testing/settle';
import { watchBodies } from '@/testing/watchBodies';
import { ZUIToast } from '@/ui/feedback/ZUIToast';
import { logIn } from '@backend/testing';

let toast: jest.SpyInstance;
beforeEach(() => {
  toast = jest.spyOn(ZUIToast, 'show');
});
const heard = () => JSON.stringify(toast.mock.lastCall);

const press = async (name: string | RegExp, role: 'button' | 'radio' = 'button') => {
  fireEvent.press(screen.getByRole(role, { name }));
  await settle();
};
const type = async (currency: string, amount: string) => {
  fireEvent.changeText(screen.getByLabelText(`Amount in ${currency}`), amount);
  await settle();
};
const amountIn = (currency: string) =>
  screen.getByLabelText(`Amount in ${currency}`).props.value as string;

test('converts once, at the quoted rate, and lists it in the history', async () => {
  // She has none of what she buys.
  const { backend } = await openScreen('mei', ActRoutes.CONVERT_CURRENCY, {}, (world) =>
    world.situation('settled dollars of 0', 'mei'),
  );
  const sent = watchBodies(backend, 'FOREX_CONVERT', 'POST');
  await type('SGD', '100');
  expect(amountIn('USD')).toBe('74.55');
  await press('Review');
  const confirm = screen.getByRole('button', { name: 'Convert' });
  fireEvent.press(confirm);
  fireEvent.press(confirm);
  await settle();
  expectPage('S$100.00 converted to US$74.55 Available now: US$74.55. Start');
  expect(sent).toEqual([expect.objectContaining({ amount: '100', rateId: expect.any(String) })]);

  await press('See conversions');
  expect(navigation.getCurrentRoute()?.name).toBe(ActRoutes.CONVERSION_HISTORY);
  expectPage('+US$74.55 4 Mar 2026 -S$100.00 1 SGD = 0.7455 USD');
});

test('what is bought is bought once, although it costs something else after a lost answer', async () => {
  const { backend } = await openScreen('mei', ActRoutes.CONVERT_CURRENCY, {});
  const sent = watchBodies(backend, 'FOREX_CONVERT', 'POST');
  const count = () => backend.possessions('mei').movements.length;
  const before = count();
  const buy = async () => {
    await type('USD', '500');
    await press('Review');
    await press('Convert');
  };
  backend.faults.next('FOREX_CONVERT', { answer: 'lost' });
  backend.faults.next('FETCH_FOREX_RATE', { body: { rate: '0.74', rateId: 'next' } });
  await buy();
  const after = count();
  expect(after).toBeGreaterThan(before);
  await buy();
  screen.getByText(/converted to US\$500/);
  const [first, second] = sent as { amount: string }[];
  expect(second?.amount).not.toBe(first?.amount);
  expect(count()).toBe(after);
});

test('says where the money went that an order was waiting for', async () => {
  const { backend } = await openScreen('mei', ActRoutes.CONVERT_CURRENCY, {}, (world) =>
    world.situation('settled dollars of 0', 'mei'),
  );
  const app = await logIn(backend, 'mei');
  const order = { side: 'BUY', orderType: 'LIMIT', ticker: 'AAPL', country: 'US' };
  const { brokeragePortfolioId: portfolioId } = backend.customer('mei');
  await app('PLACE_ORDER', { ...order, portfolioId, units: 1, price: 100 });
  await type('SGD', '100');
  await press('Review');
  await press('Convert');
  expectPage('Available now: US$0.00. The rest is set aside for orders and sold options.');
});

test('the hub begins a conversion anew, whatever another was left open for', async () => {
  await openScreen('mei', ActRoutes.CONVERT_CURRENCY, {
    fromCurrency: 'USD',
    toCurrency: 'SGD',
    showWithdrawalCtaOnSuccess: true,
  });
  await type('USD', '100');
  act(() => navigation.navigate(ActRoutes.MANAGE_FUNDS));
  await settle();
  await press(/^Convert currency/);
  expect(amountIn('USD')).toBe('');
});

test('an expired quote is refused, and a new one taken', async () => {
  const { backend } = await openScreen('mei', ActRoutes.CONVERT_CURRENCY, {});
  await type('SGD', '100');
  backend.clock.advance('2 minutes');
  await press('Review');
  await press('Convert');
  expect(heard()).toMatch('This rate is no longer valid');
  await press('Convert');
  screen.getByText(/^S\$100.00 converted/);
});

test('an amount that was too much can be converted once the money is there', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  AppState.currentState = 'active';
  const { backend } = await openScreen('mei', ActRoutes.CONVERT_CURRENCY, {}, (world) =>
    world.situation('settled dollars of 0', 'mei'),
  );
  await press('Swap currencies');
  await type('USD', '5000');
  const review = () => screen.getByRole('button', { name: 'Review' });
  expect(review()).toBeDisabled();
  backend.situation('settled dollars of 10,000', 'mei');
  act(() => jest.advanceTimersByTime(30_000));
  await settle();
  expect(review()).toBeEnabled();
  jest.useRealTimers();
});

test('a balance from before the conversion isn’t told as the one after it', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  AppState.currentState = 'active';
  const { backend } = await openScreen('mei', ActRoutes.CONVERT_CURRENCY, {}, (world) =>
    world.situation('settled dollars of 0', 'mei'),
  );
  const pass = async (milliseconds: number) => {
    act(() => jest.advanceTimersByTime(milliseconds));
    await settle();
  };
  await type('SGD', '100');
  const tellFormer = backend.faults.hold('FETCH_WITHDRAWABLE_BALANCE');
  await pass(30_000);
  await press('Review');
  await pass(20_000);
  const convert = backend.faults.hold('FOREX_CONVERT');
  await press('Convert');
  tellFormer();
  await settle();
  await pass(10_000);
  const tellBalance = backend.faults.hold('FETCH_WITHDRAWABLE_BALANCE');
  convert();
  await settle();
  expectPage('S$100.00 converted to US$74.55 Start trading');
  tellBalance();
  await settle();
  expectPage('S$100.00 converted to US$74.55 Available now: US$74.55. Start trading');
  jest.useRealTimers();
});

test('a late quote for the former pair is not taken, and a failed one leaves no rate', async () => {
  const quote = (toCurrency: string) => (body: unknown) =>
    (body as { toCurrency: string }).toCurrency === toCurrency;
  const { backend } = await openScreen('mei', ActRoutes.CONVERT_CURRENCY, {}, ({ faults }) =>
    faults.next('FETCH_FOREX_RATE', {
      when: quote('USD'),
      delay: 200,
      body: { rate: '9', rateId: 'late' },
    }),
  );
  await type('SGD', '100');
  await press('To: USD');
  await press(/^HKD/, 'radio');
  const bought = amountIn('HKD');
  expect(Number(bought)).toBeGreaterThan(0);
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  expect(amountIn('HKD')).toBe(bought);

  backend.faults.next('FETCH_FOREX_RATE', { status: 400, message: 'No rates just now.' });
  await press('Swap currencies');
  expect(heard()).toMatch('No rates just now.');
  expect(amountIn('SGD')).toBe('');
  expect(screen.getByRole('button', { name: 'Review' })).toBeDisabled();
  await press(/retry/i);
  expect(Number(amountIn('SGD'))).toBeGreaterThan(0);
});

test('a lost answer isn’t reported as done, nor sent again with the same quote', async () => {
  const { backend } = await openScreen('mei', ActRoutes.CONVERT_CURRENCY, {});
  const sent = watchBodies(backend, 'FOREX_CONVERT', 'POST');
  backend.faults.next('FOREX_CONVERT', { answer: 'lost' });
  await type('SGD', '100');
  await press('Review');
  await press('Convert');
  expect(heard()).toMatch('before you try again');
  expect(screen.queryByText(/converted to/)).toBeNull();
  expect(amountIn('SGD')).toBe('');
  expect(sent).toHaveLength(1);
});
