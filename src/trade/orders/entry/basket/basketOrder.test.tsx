import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigation } from '@/app/navigation/navigation';
import { UserFlags } from '@/constants/flags';
import { ActRoutes } from '@/constants/routes';
import * as analytics from '@/services/analytics/logEvent';
import { refreshBuyingPower } from '@/store/trade-account/refreshData';
import { selectHomePendingOrders } from '@/store/trade-home/selectors';
import { putUserAccountMetadata } from '@/store/user/metadataThunks';
import { openScreen } from '@/testing/openScreen';
import { expectPage, tellPage } from '@/testing/page';
import { settle } from '@/testing/settle';
import { fetchSmartOrderBasketDetails } from '@/trade/discover/store/discoverThunks';
import type { OrderCustomBasket } from '@/trade/orders/entry/routeParams';
import { selectUpcomingRecurringBuys } from '@/trade/orders/store/selectors';

const customBasket: OrderCustomBasket = {
  basketDisplayString: 'Big two',
  collectionType: 'THEME',
  weighting: 'By size',
  currency: 'USD',
  exchange: 'US',
  minimumOrderValue: '0',
  parsedComposition: [
    { ticker: 'AAPL', exchange: 'US', percentage: 60 },
    { ticker: 'MSFT', exchange: 'US', percentage: 40 },
  ],
};

async function openBasket(id: string) {
  const opened = await openScreen('mei', ActRoutes.ORDERS);
  act(() =>
    opened.store.dispatch(
      fetchSmartOrderBasketDetails(id, ({ basketDto, securitiesInfo }) =>
        navigation.navigate(ActRoutes.TRADE_EXECUTION, {
          orderSide: 'BUY',
          basket: { ...basketDto, parsedComposition: securitiesInfo },
        }),
      ),
    ),
  );
  await settle();
  return opened;
}

async function press(name: string | RegExp, role: 'button' | 'radio' = 'button', times = 1) {
  const target = screen.getByRole(role, { name });
  for (let count = 0; count < times; count += 1) fireEvent.press(target);
  await settle();
}
async function slide() {
  fireEvent(screen.getByRole('button', { name: /^Slide to/ }), 'accessibilityAction');
  await settle();
}
type Opened = Awaited<ReturnType<typeof openScreen>>;
const basketOrders = ({ store }: Opened) =>
  selectHomePendingOrders(store.getState()).filter(({ groupingType }) => groupingType === 'BASKET');

it('buys a ready-made basket once, however often it is confirmed, and leads to the orders', async () => {
  const app = await openBasket('steady-growth');
  await press('4');
  await slide();
  expect(screen.getByText('Enter at least US$50')).toBeOnTheScreen();
  await press('US$250');
  await slide();
  // A fee for each of its four assets, of which none is charged while she has free trades.
  expectPage('Amount US$250.00 Trading fee US$4.00 US$0.00');
  await press(/assets in this basket/i);
  expect(tellPage()).toMatch(/VOO .* ETF US\$\S+ 50% QQQ .* Trust US\$\S+ 20% TLT/);
  await press('Confirm', 'button', 2);
  expect(basketOrders(app)).toMatchObject([{ ticker: { symbol: 'steady-growth' }, value: '250' }]);
  expect(screen.getByText('Your basket order has been placed')).toBeOnTheScreen();
  await press('View orders');
  expect(navigation.getCurrentRoute()?.name).toBe(ActRoutes.ORDERS);
});

it('sets a monthly buy up without an estimate', async () => {
  const app = await openBasket('steady-growth');
  await press('US$250');
  await press('Monthly', 'radio');
  await slide();
  await press('Confirm');
  expect(app.backend.requests().map(({ endpoint }) => endpoint)).not.toContain(
    'FETCH_BASKET_ORDER_ESTIMATE',
  );
  expect(basketOrders(app)).toEqual([]);
  expect(selectUpcomingRecurringBuys(app.store.getState())).toContainEqual(
    expect.objectContaining({ ticker: 'steady-growth', recurrenceType: 'Monthly' }),
  );
  expect(screen.getByText('Your recurring buy is set up')).toBeOnTheScreen();
});

it('tells of a closed market and asks about odd lots in Singapore, also without the review', async () => {
  const app = await openBasket('singapore-income');
  act(() => app.store.dispatch(putUserAccountMetadata({ [UserFlags.AT_SKIP_ORDER_REVIEW]: true })));
  await press('S$500');
  expect(screen.getByText(/^The market is closed/)).toBeOnTheScreen();
  await slide();
  expect(basketOrders(app)).toEqual([]);
  await press('Continue');
  expect(basketOrders(app)).toHaveLength(1);
});

it('buys a custom basket by its composition, and never monthly', async () => {
  const engaged = jest.spyOn(analytics, 'logEventMoEngage');
  const app = await openScreen('mei', ActRoutes.TRADE_EXECUTION, { customBasket });
  expect(screen.queryByRole('radio', { name: 'Monthly' })).toBeNull();
  await press('US$100');
  await slide();
  await press('Confirm');
  expect(basketOrders(app)).toMatchObject([{ orderDisplayName: 'Big two', value: '100' }]);
  expect(engaged).toHaveBeenCalledWith(
    'order_placed',
    expect.arrayContaining([{ name: 'stock', desc: 'bundle_theme_Big two' }]),
  );
});

it.each([
  ['a refusal', { status: 400, message: 'Not today' }, 'Not today', 2],
  ['a lost answer', { answer: 'lost' }, /check your orders/, 0],
] as const)(
  'stays on the form after %s, and counts no first trade',
  async (_, fault, text, failures) => {
    const { backend, store } = await openScreen('mei', ActRoutes.TRADE_EXECUTION, { customBasket });
    act(() => store.dispatch(putUserAccountMetadata({ [UserFlags.IS_FIRST_TRADE_DONE]: false })));
    const engaged = jest.spyOn(analytics, 'logEventMoEngage').mockClear();
    const logged = jest.spyOn(analytics, 'logAnalytics').mockClear();
    backend.faults.next('PLACE_CUSTOM_BASKET_ORDER', fault);
    await press('US$100');
    await slide();
    await press('Confirm');
    expect(await screen.findByText(text)).toBeOnTheScreen();
    expect(navigation.getCurrentRoute()?.name).toBe(ActRoutes.TRADE_EXECUTION);
    expect(engaged).toHaveBeenCalledTimes(failures);
    expect(logged.mock.calls.map(([event]) => event[0])).not.toContain('first_trade');
  },
);

it('explains the limit of one order once the amount is above it', async () => {
  await openScreen('mei', ActRoutes.TRADE_EXECUTION, { customBasket });
  await press('2');
  await press('0', 'button', 5);
  expect(screen.queryByRole('button', { name: 'About the order limit' })).toBeNull();
  await press('0');
  await press('About the order limit');
  expect(screen.getByText(/single orders are limited/)).toBeOnTheScreen();
});

it('gives way to the order for a stock that is started while its form is still open', async () => {
  await openScreen('mei', ActRoutes.TRADE_EXECUTION, { customBasket });
  act(() =>
    navigation.navigate(ActRoutes.TRADE_EXECUTION, { stockId: 'AAPL:US', orderSide: 'BUY' }),
  );
  expect(await screen.findByRole('heading', { name: 'Buy AAPL' })).toBeOnTheScreen();
});

it('keeps to its buying power when that of single securities is loaded anew', async () => {
  const { store } = await openScreen('daniel', ActRoutes.TRADE_EXECUTION, { customBasket });
  await press('6');
  await press('0', 'button', 4);
  const findLimit = () => screen.queryByText(/more than your buying power/);
  expect(findLimit()).toBeOnTheScreen();
  act(() => store.dispatch(refreshBuyingPower));
  await settle();
  expect(findLimit()).toBeOnTheScreen();
});
