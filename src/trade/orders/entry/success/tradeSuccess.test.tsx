import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigation, navigationRef } from '@/app/navigation/navigation';
import { ActRoutes, Routes } from '@/constants/routes';
import * as analytics from '@/services/analytics/logEvent';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';
import type { TradeSuccessParams } from '@/trade/orders/entry/routeParams';

const apple = {
  side: 'BUY',
  stockId: 'AAPL:US',
  name: 'Apple',
  ticker: 'AAPL',
  currency: 'USD',
} as const;
const biweekly: TradeSuccessParams = {
  ...apple,
  isRecurring: 'Biweekly',
  value: '50',
  interval: 'other ',
  timeLine: 'Monday',
};

const stack = () =>
  navigationRef
    .getRootState()
    ?.routes.map(({ name }) => name)
    .slice(1);
async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
}

it('sums a limit order up, and leads home', async () => {
  await openScreen('mei', ActRoutes.TRADE_SUCCESS, {
    ...apple,
    isRecurring: false,
    type: 'LIMIT',
    quantity: '3',
    limitPrice: '200',
    timeInForce: 'GTC',
    expiryDateTime: '2027-01-25T20:00:00Z',
  });
  expect(screen.getByTestId('limit_price_value')).toHaveTextContent('US$200.00');
  expect(screen.getByTestId('expiry_value')).toHaveTextContent('26 Jan 2027');
  expect(screen.getByText(/cancelled 30 days after/)).toBeOnTheScreen();
  await press('Back to home');
  await waitFor(() => expect(stack()).toEqual([]));
});

it.each([
  ['EXECUTED', 'Past'],
  ['PENDING', 'Open'],
])('leads to where an order that is %s stands', async (status, tab) => {
  const { backend } = await openScreen('daniel', Routes.DASHBOARD, undefined);
  const order = backend.possessions('daniel').orders.findLast((one) => one.status === status);
  act(() =>
    navigation.navigate(ActRoutes.TRADE_SUCCESS, {
      ...apple,
      isRecurring: false,
      orderId: order?.id,
    }),
  );
  await settle();
  await press('View orders');
  expect(screen.getByRole('tab', { name: tab })).toBeSelected();
});

it.each([
  [ActRoutes.RECURRING_BUY_STOCK, [ActRoutes.RECURRING_BUY_STOCK], 'RecurringBuyEdit'],
  [ActRoutes.ORDERS, [ActRoutes.ORDERS, ActRoutes.RECURRING_BUY_STOCK], ActRoutes.ORDERS],
] as const)('opens one list of recurring buys from above %s', async (below, routes, label) => {
  const logged = jest.spyOn(analytics, 'logAnalytics');
  await openScreen('olivia', below, undefined);
  act(() => navigation.navigate(ActRoutes.TRADE_SUCCESS, biweekly));
  await settle();
  expect(
    screen.getByText('We’ll buy Apple for up to US$50.00 every other Monday.'),
  ).toBeOnTheScreen();
  await press('View all recurring buys');
  expect(stack()).toEqual(routes);
  expect(navigation.getCurrentRoute()?.params).toMatchObject({
    sourceScreen: ActRoutes.TRADE_SUCCESS,
  });
  expect(logged).toHaveBeenCalledWith(
    expect.arrayContaining([
      'tr_trade_view_all_recurring_buys_button_click',
      [{ name: 'Label1', desc: label }],
    ]),
  );
});
