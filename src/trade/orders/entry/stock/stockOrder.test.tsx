import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigation } from '@/app/navigation/navigation';
import { UserFlags } from '@/constants/flags';
import { ActRoutes } from '@/constants/routes';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { formatNumberWithCommas } from '@/localisation/amounts';
import { ordinal_suffix_of } from '@/localisation/dates';
import * as analytics from '@/services/analytics/logEvent';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { placeOrder } from '@/store/trade-account/orderThunks';
import { putUserAccountMetadata } from '@/store/user/metadataThunks';
import { selectUserFlag } from '@/store/user/selectors';
import { openInstead, openScreen } from '@/testing/openScreen';
import { expectPage, tellPage } from '@/testing/page';
import { settle } from '@/testing/settle';
import type { TradeExecutionParams } from '@/trade/orders/entry/routeParams';
import type { Backend } from '@backend/index';

const NEW_YORK_OPEN = '2026-03-04T15:00:00Z';
const ASIA_OPEN = '2026-03-05T02:00:00Z';

beforeEach(() => keyValueStorage.setBoolean(STORAGE_KEYS.ODD_LOTS_INTRO_MODAL_SHOWN, true));
afterEach(() => {
  // A toast whose timer never ends would hold up those of the next test.
  act(() => jest.advanceTimersByTime(30_000));
  jest.useRealTimers();
});

interface Options extends TradeExecutionParams {
  customer?: string;
  prepare?: (backend: Backend) => void;
}

/** Opens the form while the security's market is open. */
async function openOrder(stockId: string, { customer = 'mei', prepare, ...params }: Options = {}) {
  const now = /:(SG|HK|AU)$/.test(stockId) ? ASIA_OPEN : NEW_YORK_OPEN;
  jest.useFakeTimers({
    now: new Date(now),
    advanceTimers: true,
    doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'],
  });
  const { backend, store } = await openScreen(
    customer,
    ActRoutes.TRADE_EXECUTION,
    { stockId, orderSide: 'BUY', ...params },
    (fresh) => {
      fresh.clock.set(now);
      prepare?.(fresh);
    },
  );
  const known = backend.possessions(customer).orders.length;
  return {
    backend,
    store,
    newOrders: () => backend.possessions(customer).orders.slice(known),
    held: () => Number(backend.possessions(customer).positions[stockId] ?? 0),
    setFlag: (flag: UserFlags, value: boolean) =>
      act(() => store.dispatch(putUserAccountMetadata({ [flag]: value }))),
  };
}

async function press(name: string | RegExp, role: 'button' | 'link' = 'button', times = 1) {
  const target = await screen.findByRole(role, { name });
  for (let count = 0; count < times; count += 1) fireEvent.press(target);
  await settle();
}
async function enter(text: string) {
  for (const key of text) {
    fireEvent.press(screen.getByLabelText(key === '.' ? 'Decimal point' : key));
    await settle();
  }
}
async function slide(times = 1) {
  const button = screen.getByRole('button', { name: /^Slide to/ });
  for (let count = 0; count < times; count += 1) fireEvent(button, 'accessibilityAction');
  await settle();
}
async function pass(milliseconds: number) {
  act(() => jest.advanceTimersByTime(milliseconds));
  await settle();
}
async function slideAndConfirm() {
  await slide();
  await press('Confirm');
}
const route = () => navigation.getCurrentRoute()?.name;
const field = (name: string | RegExp) => screen.queryByRole('button', { name });

describe('from the form to the fill', () => {
  it.each([
    ['mei', 'AAPL:US', 'BUY', 'MARKET_SHARE', '1.5', 1.5],
    ['mei', 'AAPL:US', 'SELL', 'MARKET_SHARE', '3', -3],
    ['mei', 'D05:SG', 'BUY', 'MARKET_SHARE', '100', 100],
    ['mei', '0700:HK', 'BUY', 'MARKET_SHARE', '', 100],
    ['olivia', 'CBA:AU', 'BUY', 'MARKET_SHARE', '2', 2],
    ['olivia', 'BTC:CRYPTO', 'BUY', 'MARKET_SHARE', '0.001', 0.001],
  ] as const)('%s: %s %s %s "%s"', async (customer, id, orderSide, type, typed, change) => {
    const { backend, held } = await openOrder(id, { customer, orderSide, initialOrderType: type });
    const before = held();
    await enter(typed);
    await slideAndConfirm();
    expect(route()).toBe(ActRoutes.TRADE_SUCCESS);
    backend.clock.advance('5 seconds');
    expect(held() - before).toBeCloseTo(change, 8);
    backend.check();
  });

  it.each([
    ['mei', 'AAPL:US', 'Max', 'Paid from USD, SGD, HKD'],
    ['mei', 'CSPX:UCITS', 'US$1,000', 'Expected on 05/03/2026 23:00 Trading fee US$1.00'],
    ['olivia', 'BTC:CRYPTO', 'US$100', 'Trading fee US$0.60'],
  ])('%s buys %s for %s, once for two confirms', async (customer, stockId, amount, terms) => {
    const { backend, newOrders } = await openOrder(stockId, { customer });
    await press(amount);
    await slide();
    expectPage(terms);
    await press('Confirm', 'button', 2);
    backend.clock.advance(stockId.endsWith('UCITS') ? '2 days' : '5 seconds');
    expect(newOrders()).toMatchObject([{ type: 'MARKET', status: 'EXECUTED' }]);
  });

  it.each([
    ['AAPL:US', 'LIMIT', '2', 0.99],
    ['AAPL:US', 'STOP', '2', 1.01],
    ['D05:SG', 'LIMIT', '100', 0.99],
    ['D05:SG', 'ODD_LOT_LIMIT', '40', 0.99],
    ['0700:HK', 'LIMIT', '', 0.99],
  ] as const)('%s %s waits at the proposed price', async (id, type, typed, move) => {
    const { backend, newOrders } = await openOrder(id, { initialOrderType: type });
    await enter(typed);
    const [, estimate = ''] = /Estimated value \D+(\S+)/.exec(tellPage()) ?? [];
    await slideAndConfirm();
    const [order] = newOrders();
    expect(order).toMatchObject({ type, status: 'PENDING' });
    expect(Number(estimate.replace(',', ''))).toBeCloseTo(
      Number(order?.units) * Number(order?.price),
    );
    backend.prices.set(id, Number(newOrders()[0]?.price) * move);
    backend.clock.advance('10 minutes');
    expect(newOrders()).toMatchObject([{ status: 'EXECUTED' }]);
  });

  it.each([
    ['LIMIT', /^Limit price/],
    ['STOP', /^Trigger price/],
  ] as const)('%s: the first digit replaces a proposed number', async (type, price) => {
    await openOrder('AAPL:US', { initialOrderType: type, initialQuantity: 5 });
    // A look at the price proposes it no less.
    await press(price);
    await press(/^Quantity/);
    await enter('20');
    await press(price);
    await enter('61');
    await press(/^Quantity/);
    await enter('0');
    expect(field(/^Quantity/)).toHaveAccessibleName('Quantity, 200 shares');
    expect(field(price)).toHaveAccessibleName(/\$61$/);
  });

  it('fails at the fill when the price has outrun the cash', async () => {
    const { backend, newOrders } = await openOrder('AAPL:US', { initialOrderType: 'MARKET_SHARE' });
    await enter('200');
    await slideAndConfirm();
    backend.prices.set('AAPL:US', 500);
    backend.clock.advance('5 seconds');
    expect(newOrders()).toMatchObject([{ status: 'FAILED', message: expect.any(String) }]);
  });

  it('warns of a penny stock first, also when the review is switched off', async () => {
    const { newOrders, setFlag } = await openOrder('SNDL:US');
    setFlag(UserFlags.AT_SKIP_ORDER_REVIEW, true);
    await press('US$100');
    await slide();
    expect(newOrders()).toEqual([]);
    await press('Continue', 'button', 2);
    expect(newOrders()).toHaveLength(1);
  });

  it.each([
    ['mei', 'VOO:US', 12.5],
    ['mei', 'CSPX:UCITS', 3],
    ['olivia', 'ETH:CRYPTO', 0.8],
  ])('%s sells all of %s', async (customer, stockId, held) => {
    const { backend, newOrders } = await openOrder(stockId, { customer, orderSide: 'SELL' });
    await press(/^sell all$/i);
    await pass(100);
    await slideAndConfirm();
    backend.clock.advance('2 days');
    const [sale] = newOrders();
    expect([sale?.status, Number(sale?.units)]).toEqual(['EXECUTED', held]);
  });
});

describe('the form', () => {
  it('starts clean with another type, and remembers that type', async () => {
    const { store } = await openOrder('AAPL:US', { initialOrderType: 'MARKET_SHARE' });
    await enter('7');
    await press(/^Market order, by quantity$/);
    await press(/^Limit order/);
    await pass(300);
    expect(field('Quantity, 0 shares')).toBeOnTheScreen();
    expect(field(/^Limit price, US\$\d{3}/)).toBeOnTheScreen();
    expect(screen.queryByText('Enter a quantity')).toBeNull();
    const flag = UserFlags.AT_USER_SELECTED_BUY_ORDER_TYPE;
    expect(selectUserFlag(store.getState(), flag)).toBe('LIMIT');
  });

  it.each([
    ['AAPL:US', 'LIMIT', /^Limit price/, '61', /\$61$/],
    ['AAPL:US', 'STOP', /^Trigger price/, '900', /\$900$/],
    // A lot is proposed there.
    ['0700:HK', 'LIMIT', /^Quantity/, '500', 'Quantity, 0 shares'],
  ] as const)(
    '%s %s: no proposal takes the place of what was typed as %s',
    async (stockId, initialOrderType, name, typed, shown) => {
      await openOrder(stockId, { initialOrderType });
      const own = initialOrderType === 'LIMIT' ? /^Limit order/ : /^Stop order/;
      const other = /^Market order, by quantity/;
      const change = async (from: RegExp, to: RegExp) => {
        await press(from);
        await press(to);
        await pass(300);
      };
      await press(name);
      await enter(typed);
      await change(own, other);
      await change(other, own);
      expect(field(name)).toHaveAccessibleName(shown);
    },
  );

  it('suggests selling all for an amount that would leave crumbs', async () => {
    await openOrder('AAPL:US', {
      orderSide: 'SELL',
      prepare: (backend) => backend.prices.set('AAPL:US', 100),
    });
    await enter('195');
    expect(screen.queryByText('Sell all instead')).toBeNull();
    await enter('0');
    await press('Sell all instead', 'link');
    expect(field('Quantity, 20 shares')).toBeOnTheScreen();
  });

  it('says that recurring buys go on when all is sold', async () => {
    await openOrder('VOO:US', { orderSide: 'SELL' });
    const text = 'Recurring buys of Vanguard S&P 500 ETF will go on.';
    expect(screen.queryByText(text)).toBeNull();
    await press(/^sell all$/i);
    expect(screen.getByText(text)).toBeOnTheScreen();
  });

  it('keeps the day that it proposed when it is open over midnight', async () => {
    const monthly = { orderBuyOption: 'RECURRING', defaultOrderType: 'Monthly' } as const;
    await openOrder('AAPL:US', monthly);
    const frequency = `Frequency, Monthly on ${ordinal_suffix_of(new Date().getDate())}`;
    jest.setSystemTime(new Date().setHours(24, 5));
    await press(frequency);
    await press('Done');
    await pass(1000);
    expect(field(frequency)).toBeOnTheScreen();
  });

  it('says that selling all gives up the limit', async () => {
    await openOrder('AAPL:US', { orderSide: 'SELL', initialOrderType: 'LIMIT' });
    await press(/^sell all$/i);
    expect(screen.getByText(/^Selling all is a market order/)).toBeOnTheScreen();
    expect(field('Market order, by quantity')).toBeOnTheScreen();
  });

  it('offers for sale what no other order sells already, and says so', async () => {
    const { store } = await openOrder('AAPL:US', { orderSide: 'SELL' });
    const other = { side: 'SELL', ticker: 'AAPL', country: 'US', units: 5 } as const;
    act(() => {
      store.dispatch(
        placeOrder({ ...other, orderType: 'LIMIT', price: '900', timeInForce: 'GTC' }),
      );
    });
    await settle();
    expect(screen.getByText(/^You can sell 15 of 20\./)).toBeOnTheScreen();
  });

  it.each([
    ['the details fail', 'FETCH_MINIMAL_SECURITY_DETAILS', { status: 400 }],
    ['the details are empty', 'FETCH_MINIMAL_SECURITY_DETAILS', { body: [] }],
    ['the holdings fail', 'FETCH_HOLDINGS', { status: 400 }],
  ] as const)('isn’t there while %s', async (_, endpoint, fault) => {
    const { backend } = await openOrder('AAPL:US', {
      orderSide: 'SELL',
      prepare: ({ faults }) => faults.next(endpoint, { ...fault, times: 9 }),
    });
    expect(field(/^Slide to/)).toBeNull();
    backend.faults.clear();
    await press('Retry');
    expect(screen.getByText('You hold 20')).toBeOnTheScreen();
  });

  it('sets a recurring buy up, and no single order', async () => {
    const { newOrders } = await openOrder('AAPL:US', {
      orderBuyOption: 'RECURRING',
      defaultOrderType: 'Daily',
    });
    await enter('50');
    await slide();
    expectPage('Trading fee US$');
    await press('Confirm');
    expect(screen.getByText('Your recurring buy is set up')).toBeOnTheScreen();
    expect(newOrders()).toEqual([]);
  });

  it('says how much of a regular amount whole lots take', async () => {
    await openOrder('D05:SG', {
      orderBuyOption: 'RECURRING',
      defaultOrderType: 'Weekly',
      prepare: (backend) => backend.prices.set('D05:SG', 43),
    });
    await enter('8000');
    expectPage('Estimated shares 100 We buy whole shares or lots only.');
    await slide();
    expectPage('Estimated quantity 100 We buy whole', 'Estimated total S$4,305.87');
  });
});

describe('odd lots', () => {
  it.each([
    ['Switch to an odd-lot order', { type: 'ODD_LOT_LIMIT', timeInForce: 'GTC' }],
    ['Keep my order', { type: 'MARKET' }],
  ])('are offered for a market order below a lot: %s', async (answer, order) => {
    const { newOrders } = await openOrder('D05:SG', { initialOrderType: 'MARKET_SHARE' });
    await enter('40');
    await slide();
    await press(answer);
    if (answer !== 'Keep my order') await slide();
    await press('Confirm');
    expect(newOrders()).toMatchObject([order]);
    expect(Number(newOrders()[0]?.units)).toBe(40);
  });

  it.each([
    ['Switch to 100 shares', 'LIMIT', 100, 'GTD'],
    ['Keep my order', 'ODD_LOT_LIMIT', 95, 'GTC'],
  ])('ask about nearly a lot: %s', async (answer, type, units, timeInForce) => {
    const { newOrders } = await openOrder('D05:SG', { initialOrderType: 'ODD_LOT_LIMIT' });
    await enter('95');
    await slide();
    await press(answer);
    if (type === 'LIMIT') await slide();
    await press('Confirm');
    expect(newOrders()).toMatchObject([{ type, timeInForce }]);
    expect(Number(newOrders()[0]?.units)).toBe(units);
  });

  it.each([
    ['LIMIT', '40', 'Trade an odd lot', 'ODD_LOT_LIMIT', 40],
    ['ODD_LOT_LIMIT', '95', 'Switch to 100 shares', 'LIMIT', 100],
  ] as const)(
    'take over a typed limit: %s of %s, %s',
    async (type, typed, answer, newType, units) => {
      const { newOrders, setFlag } = await openOrder('D05:SG', {
        initialOrderType: type,
        prepare: ({ prices }) => prices.set('D05:SG', 43),
      });
      setFlag(UserFlags.AT_SKIP_ORDER_REVIEW, true);
      await enter(typed);
      await press(/^Limit price/);
      await enter('40.5');
      if (type === 'LIMIT') await press(answer, 'link');
      else {
        await slide();
        await press(answer);
      }
      await slide();
      expect(newOrders()).toMatchObject([{ type: newType, status: 'PENDING' }]);
      expect([Number(newOrders()[0]?.units), Number(newOrders()[0]?.price)]).toEqual([units, 40.5]);
    },
  );

  it('leave a limit order as long as it was to last', async () => {
    await openOrder('D05:SG', { initialOrderType: 'LIMIT' });
    fireEvent.press(screen.getByRole('radio', { name: 'Until cancelled' }));
    await enter('40');
    await press('Trade an odd lot', 'link');
    await enter('100');
    await press('Place a limit order', 'link');
    expect(screen.getByRole('radio', { name: 'Until cancelled' })).toBeChecked();
    expect(field('Limit order')).toBeOnTheScreen();
  });

  it.each([
    ['0005:HK', undefined],
    ['D05:SG', 'odd lots off'],
  ])('aren’t offered for %s (%s)', async (stockId, situation) => {
    await openOrder(stockId, {
      initialOrderType: 'MARKET_SHARE',
      initialQuantity: 40,
      prepare: (backend) => situation && backend.situation(situation, 'mei'),
    });
    await slide();
    expect(screen.getByText(/^Enter full lots/)).toBeOnTheScreen();
  });

  it('are introduced once', async () => {
    keyValueStorage.delete(STORAGE_KEYS.ODD_LOTS_INTRO_MODAL_SHOWN);
    await openOrder('D05:SG');
    await press(/try it now/i);
    expect(field('Odd-lot order')).toBeOnTheScreen();
    expect(keyValueStorage.getBoolean(STORAGE_KEYS.ODD_LOTS_INTRO_MODAL_SHOWN)).toBe(true);
  });
});

describe('without the review', () => {
  it('places one order for two slides', async () => {
    const { newOrders, setFlag } = await openOrder('AAPL:US');
    setFlag(UserFlags.AT_SKIP_ORDER_REVIEW, true);
    await press('US$100');
    await slide(2);
    expect(newOrders()).toHaveLength(1);
    expect(route()).toBe(ActRoutes.TRADE_SUCCESS);
  });

  it('says in the form that the market is closed, and still reviews an order outside its hours', async () => {
    const { newOrders, setFlag } = await openOrder('D05:SG', {
      initialOrderType: 'MARKET_SHARE',
      prepare: (backend) => backend.situation('holiday today', 'mei'),
    });
    expect(screen.queryByText(/Your order waits until it opens/)).toBeNull();
    setFlag(UserFlags.AT_SKIP_ORDER_REVIEW, true);
    expect(screen.getByText(/waits until it opens on 6 Mar, 09:00 SGT/)).toBeOnTheScreen();
    await enter('100');
    await slide();
    const banner = 'The market is closed right now';
    expect(screen.getByText(banner, { includeHiddenElements: true })).toBeOnTheScreen();
    expect(screen.getByText('Review your order')).toBeOnTheScreen();
    expect(newOrders()).toEqual([]);
  });
});

const failedOrder = {
  id: '9',
  status: 'FAILED',
  statusMessages: [{ type: 'ERROR', message: 'Not {{x}} at once', messageParams: { x: '3' } }],
};

it.each([
  ['a success', undefined, 'Your order has been placed', ['Success'], true],
  ['a refusal', { status: 400, message: 'Not today' }, 'Not today', ['Failed'], false],
  ['a failure at once', { body: failedOrder }, 'Not 3 at once', ['Failed'], false],
  ['a lost answer', { answer: 'lost' }, /check your orders/, [], false],
] as const)('tells of %s, and reports it as such', async (_, fault, text, statuses, isDone) => {
  const { backend, store, setFlag } = await openOrder('AAPL:US');
  setFlag(UserFlags.IS_FIRST_TRADE_DONE, false);
  if (fault) backend.faults.next('PLACE_ORDER', fault);
  const logged = jest.spyOn(analytics, 'logAnalytics');
  await press('US$100');
  await slideAndConfirm();
  expect(await screen.findByText(text)).toBeOnTheScreen();
  expect(field('Amount, US$100') !== null).toBe(!isDone);
  const firstTrades = logged.mock.calls.filter(([event]) => event[0] === 'first_trade');
  expect(firstTrades.map(([event]) => event[2]?.at(-1)?.desc)).toEqual(statuses);
  expect(selectUserFlag(store.getState(), UserFlags.IS_FIRST_TRADE_DONE)).toBe(isDone);
});

describe('sent again after a lost answer', () => {
  it.each([
    ['is one order at the price that was proposed first', ['2', ''], ['2', ''], 1],
    [
      'is one order at the price that was typed, also where that is proposed',
      ['2', '239.95'],
      ['2', ''],
      1,
    ],
    ['is another order at another price that was typed', ['2', '200'], ['2', '201'], 2],
    ['is another order of another quantity', ['2', ''], ['3', ''], 2],
  ] as const)('%s', async (_, first, second, count) => {
    const { backend, newOrders } = await openOrder('AAPL:US', { initialOrderType: 'LIMIT' });
    const order = async ([quantity, price]: readonly [string, string]) => {
      await enter(quantity);
      if (price) await press(/^Limit price/);
      await enter(price);
      await slideAndConfirm();
    };
    backend.faults.next('PLACE_ORDER', { answer: 'lost' });
    await order(first);
    backend.prices.set('AAPL:US', 240);
    await openInstead(ActRoutes.TRADE_EXECUTION, {
      stockId: 'AAPL:US',
      orderSide: 'BUY',
      initialOrderType: 'LIMIT',
    });
    await order(second);
    expect(newOrders()).toHaveLength(count);
    const price = Number(newOrders().at(-1)?.price).toFixed(2);
    expect(screen.getByTestId('limit_price_value')).toHaveTextContent(`US$${price}`);
  });

  it.each([
    ['Max', 'Max', 1],
    ['US$100', 'US$500', 2],
  ])('as %s and %s counts %i times', async (first, second, count) => {
    const { backend, newOrders } = await openOrder('AAPL:US');
    const order = async (amount: string) => {
      await press(amount);
      await slideAndConfirm();
    };
    backend.faults.next('PLACE_ORDER', { answer: 'lost' });
    await order(first);
    backend.clock.advance('5 seconds');
    await openInstead(ActRoutes.TRADE_EXECUTION, { stockId: 'AAPL:US', orderSide: 'BUY' });
    await order(second);
    expect(newOrders()).toHaveLength(count);
    expectPage(`US$${formatNumberWithCommas(Number(newOrders().at(-1)?.value))}`);
  });

  it.each([
    ['is one recurring buy on the day that was proposed first', undefined, 1],
    ['is one recurring buy also where that day is chosen', new Date(NEW_YORK_OPEN).getDate(), 1],
    ['is another recurring buy on a day that was chosen', 20, 2],
  ])('%s', async (_, chosen, count) => {
    const params = { orderBuyOption: 'RECURRING', defaultOrderType: 'Monthly' } as const;
    const { backend } = await openOrder('AAPL:US', params);
    const { recurringOrders: before } = backend.possessions('mei');
    const day = ordinal_suffix_of(new Date().getDate());
    const order = async (date?: number) => {
      await enter('50');
      await press(/^Frequency/);
      if (date) fireEvent.press(screen.getByRole('radio', { name: String(date) }));
      await press('Done');
      await slideAndConfirm();
    };
    backend.faults.next('CREATE_RECURRING_BUY_DATA', { answer: 'lost' });
    await order();
    jest.setSystemTime(new Date().setHours(24, 5));
    await openInstead(ActRoutes.TRADE_EXECUTION, {
      ...params,
      stockId: 'AAPL:US',
      orderSide: 'BUY',
    });
    await order(chosen);
    expect(backend.possessions('mei').recurringOrders).toHaveLength(before.length + count);
    expectPage(
      'Your recurring buy is set up',
      `every ${chosen ? ordinal_suffix_of(chosen) : day}.`,
    );
  });
});

it('tells of an order that went through after the form was left', async () => {
  const { backend, newOrders, setFlag } = await openOrder('AAPL:US');
  setFlag(UserFlags.AT_SKIP_ORDER_REVIEW, true);
  backend.faults.next('PLACE_ORDER', { delay: 3000 });
  await press('US$100');
  await slide();
  act(() => navigation.navigate(ActRoutes.TAB_HOME));
  await pass(3000);
  expect(await screen.findByText('Your order has been placed')).toBeOnTheScreen();
  expect(route()).not.toBe(ActRoutes.TRADE_SUCCESS);
  expect(newOrders()).toHaveLength(1);
});

it('leaves the form when the session ends, and sends nothing again', async () => {
  const { backend, newOrders } = await openOrder('AAPL:US');
  await press('US$100');
  backend.faults.next('PLACE_ORDER', { status: 401 });
  await slideAndConfirm();
  await pass(5000);
  expect(field(/^Slide to/)).toBeNull();
  expect(backend.requests().filter(({ endpoint }) => endpoint === 'PLACE_ORDER')).toHaveLength(1);
  expect(newOrders()).toEqual([]);
});

it('says in the form and in the review until when a day order counts', async () => {
  await openOrder('AAPL:US', { initialOrderType: 'LIMIT' });
  expect(screen.getByText('Until the market’s day ends on 5 Mar, 05:00 SGT')).toBeOnTheScreen();
  await enter('2');
  await slide();
  expect(screen.getByText('Day, until 5 Mar, 05:00 SGT')).toBeOnTheScreen();
});

it('asks for the hours of the next day when it was left open overnight, until it has them', async () => {
  const { backend, setFlag } = await openOrder('AAPL:US');
  setFlag(UserFlags.AT_SKIP_ORDER_REVIEW, true);
  const closed = () => screen.queryByText(/^The market is closed/);
  expect(closed()).toBeNull();
  const nextDay = '2026-03-05T15:00:00Z';
  backend.clock.set(nextDay);
  jest.setSystemTime(new Date(nextDay));
  backend.faults.next('FETCH_MARKET_HOURS', { status: 500 });
  await pass(6000);
  expect(closed()).toBeOnTheScreen();
  await pass(60_000);
  expect(closed()).toBeNull();
});
