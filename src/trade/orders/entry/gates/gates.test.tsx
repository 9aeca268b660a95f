import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigationRef } from '@/app/navigation/navigation';
import { ActRoutes, Routes } from '@/constants/routes';
import { type OrderRequest, placeOrder } from '@/store/trade-account/orderThunks';
import { selectHoldingsDictionary } from '@/store/trade-account/selectors';
import { selectUserFlag } from '@/store/user/selectors';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';
import { watchBodies } from '@/testing/watchBodies';
import { logIn } from '@backend/testing';

const here = () => navigationRef.getCurrentRoute();
const open = (account: string, securityId: string, situation?: string) =>
  openScreen(account, ActRoutes.HOLDINGS_STOCK, { securityId }, (backend) => {
    if (situation) backend.situation(situation, account);
  });
async function press(name: string | RegExp, role = 'button') {
  fireEvent.press(await screen.findByRole(role, { name }));
  await settle();
}
/** A button swallows a second tap for a moment, so this taps until one counts. */
const pressUntil = (name: string, expectation: () => void) =>
  waitFor(() => {
    const button = screen.queryByRole('button', { name });
    if (button && here()?.name === ActRoutes.HOLDINGS_STOCK) fireEvent.press(button);
    expectation();
  });
const reachOrderScreen = () => waitFor(() => expect(here()?.name).toBe(ActRoutes.TRADE_EXECUTION));

test('a recurring buy counts once: the next press opens a single buy by amount', async () => {
  await open('daniel', 'AAPL:US');
  await press('Buy');
  await press(/Recurring buy/);
  await reachOrderScreen();
  expect(here()?.params).toMatchObject({
    initialOrderType: 'MARKET_VALUE',
    orderBuyOption: 'RECURRING',
  });
  await settle();
  act(() => navigationRef.goBack());
  await pressUntil('Buy', () =>
    expect(here()?.params).toMatchObject({
      initialOrderType: 'MARKET_VALUE',
      orderBuyOption: 'ONE_TIME',
    }),
  );
  await settle();
});

test('a type from the other tab is for that side, and is remembered for it alone', async () => {
  const { store } = await open('daniel', 'NVDA:US');
  await press('Buy');
  await press('Sell', 'tab');
  await press(/Limit order/);
  await reachOrderScreen();
  await settle();
  expect(here()?.params).toMatchObject({
    orderSide: 'SELL',
    initialOrderType: 'LIMIT',
    stockId: 'NVDA:US',
  });
  expect(selectUserFlag(store.getState(), 'at_user_selected_sell_order_type')).toBe('LIMIT');
  expect(selectUserFlag(store.getState(), 'at_user_selected_buy_order_type')).toBeFalsy();
});

test('without cash one can sell, but not buy by way of the sheet’s other tab', async () => {
  await open('daniel', 'NVDA:US', 'balance zero');
  await press('Sell');
  await press('Buy', 'tab');
  await press(/Limit order/);
  await screen.findByText('Your balance is low');
  await press('Add funds now');
  expect(here()?.name).toBe(ActRoutes.ADD_FUNDS);
});

test('who turns to buying before the holdings have come hears no more of selling', async () => {
  const { backend } = await open('daniel', 'V:US');
  backend.faults.next('FETCH_HOLDINGS', { delay: 300 });
  fireEvent.press(await screen.findByRole('button', { name: 'Sell' }));
  fireEvent.press(screen.getByRole('button', { name: 'Buy' }));
  await screen.findByText('Choose an order type');
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  expect(screen.queryByText(/You don’t hold/)).toBeNull();
});

test('what one doesn’t hold is not sold, but what was bought a moment ago is', async () => {
  const { backend } = await open('daniel', 'V:US');
  await press('Sell');
  await screen.findByText('You don’t hold any V to sell');
  expect(screen.queryByText('Choose an order type')).toBeNull();

  const order = { clientId: 'TAVREL', side: 'BUY', ticker: 'V', country: 'US', units: 1 };
  const portfolioId = backend.customer('daniel').brokeragePortfolioId;
  const app = await logIn(backend, 'daniel');
  const { status } = await app('PLACE_ORDER', { portfolioId, orderType: 'MARKET', ...order });
  expect(status).toBe(200);
  backend.clock.advance('1 minute');
  await waitFor(async () => {
    await press('Sell');
    screen.getByText('Choose an order type');
  });
});

test('what was all sold from here can’t be sold again', async () => {
  const { backend, store } = await open('daniel', 'AAPL:US');
  const units = selectHoldingsDictionary(store.getState())['AAPL:US']?.units;
  expect(Number(units)).toBeGreaterThan(0);
  const order = { side: 'SELL', orderType: 'MARKET', ticker: 'AAPL', country: 'US', units };
  act(() => navigationRef.navigate(ActRoutes.ORDERS));
  act(() => store.dispatch(placeOrder(order as OrderRequest)));
  await settle();
  backend.clock.advance('1 minute');
  act(() => navigationRef.goBack());
  await settle();
  await press('Sell');
  await screen.findByText('You don’t hold any AAPL to sell');
});

test('who has put off the documents is led to them by a buy, and can sell', async () => {
  await open('daniel', 'AAPL:US', 'documents put off');
  await press('Buy');
  await screen.findByText('Verify your identity');
  await press('Cancel');
  await press('Sell');
  await screen.findByText('Choose an order type');
  await press('Buy', 'tab');
  await press(/Limit order/);
  await press('Upload');
  expect(here()?.name).toBe(Routes.UPLOAD_IDENTITY_DASHBOARD);
});

test.each([
  ['siti', 'Buy', 'Open your brokerage account'],
  ['ken', 'Sell', 'You can’t trade right now'],
])('%s is stopped at %s', async (account, button, title) => {
  await open(account, 'AAPL:US');
  await press(button);
  await screen.findByText(title);
  expect(screen.queryByText('Choose an order type')).toBeNull();
});

test('the Australian documents are shown and signed once, and then funds are asked for', async () => {
  const { backend } = await open('ava', 'CBA:AU');
  const sent = watchBodies(backend, 'RE_SIGN_CONTRACT', 'POST');
  await press('Buy');
  expect(await screen.findAllByRole('button', { name: /^View / })).toHaveLength(3);
  expect(screen.getByRole('button', { name: 'Sign' })).toBeDisabled();
  await press(/agree/, 'checkbox');
  const sign = screen.getByRole('button', { name: 'Sign' });
  fireEvent.press(sign);
  fireEvent.press(sign);
  await settle();
  expect(sent).toEqual([expect.objectContaining({ exchange: 'AU' })]);
  await pressUntil('Buy', () => screen.getByRole('button', { name: 'Add funds now' }));
});

test('a US citizen is shown Form W-9 among them, since W-8BEN says that they are none', async () => {
  await open('ava', 'CBA:AU', 'US citizen');
  await press('Buy');
  expect(screen.getByRole('button', { name: 'View Form W-9' })).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: /W-8BEN/ })).toBeNull();
});

test('crypto terms that the server didn’t take stay to be accepted', async () => {
  const { backend } = await open('ava', 'BTC:CRYPTO');
  await press('Buy');
  backend.faults.next('RE_SIGN_CONTRACT', { status: 400, message: 'Not today' });
  await press('Accept');
  await screen.findByText('Not today');
  await pressUntil('Accept', () =>
    expect(screen.queryByText('Before you trade crypto')).toBeNull(),
  );
  await pressUntil('Buy', () => screen.getByRole('button', { name: 'Add funds now' }));
});
