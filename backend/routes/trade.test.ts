import type { Holding } from '@/store/trade-account/slice';
import { createBackend } from '@backend/index';
import { inDollars, logIn } from '@backend/testing';

async function start(id = 'mei') {
  const backend = createBackend();
  const app = await logIn(backend, id);
  const portfolioId = backend.customer(id).brokeragePortfolioId ?? '';
  // Whatever placeholders a path has.
  const path = { portfolioId, currency: 'USD', exchange: 'US', page: '0', limit: '50' };
  const get = async (key: string, query?: Record<string, string>) =>
    (await app(key, undefined, { path, query })).body;
  const place = async (order: object) =>
    app('PLACE_ORDER', {
      portfolioId,
      clientId: 'TAVREL',
      side: 'BUY',
      ticker: 'AAPL',
      country: 'US',
      orderType: 'MARKET',
      ...order,
    });
  const statusOf = async (orderId: string) =>
    (await app('FETCH_ORDER_DETAILS', undefined, { path: { portfolioId, orderId } })).body.status;
  const unitsOf = async (ticker: string): Promise<number> =>
    (await get('FETCH_HOLDINGS')).holdings.find((one: { ticker: string }) => one.ticker === ticker)
      ?.units ?? 0;
  return { backend, app, portfolioId, get, place, statusOf, unitsOf };
}

test('a market order is filled at the live price and paid for', async () => {
  const { backend, get, place, statusOf, unitsOf } = await start();
  const before = await unitsOf('AAPL');
  const power = Number((await get('FETCH_BUYING_POWER')).buyingPower);
  const { body } = await place({ units: '2' });
  expect(body).toMatchObject({ status: 'PENDING', orderType: 'MARKET_SHARE', units: '2' });
  expect(Number((await get('FETCH_BUYING_POWER')).buyingPower)).toBeLessThan(power - 400);
  expect(await unitsOf('AAPL')).toBe(before);
  backend.clock.advance('3 seconds');
  expect(await statusOf(body.id)).toBe('EXECUTED');
  expect(await unitsOf('AAPL')).toBe(before + 2);
  const [notice] = await get('FETCH_NOTIFICATIONS');
  expect(notice).toMatchObject({ type: 'ORDER_BUY_SUCCESS', refId: `order-${body.id}` });
});

test('an order for an amount comes to the amount and its fees', async () => {
  const { backend, app, portfolioId } = await start();
  backend.situation('free trades used up', 'mei');
  const order = { side: 'BUY', ticker: 'AAPL', country: 'US', value: '500' };
  const { body } = await app('FETCH_ORDER_ESTIMATE', { portfolioId, ...order });
  expect(body).toMatchObject({ estimatedTxnValue: '501.00', platformFees: '1.00' });
});

test('what a customer can’t pay for, doesn’t have or may not trade is refused', async () => {
  const { place } = await start();
  for (const order of [
    { units: 100_000 },
    { units: 0 },
    { side: 'SELL', units: 21 },
    { ticker: 'D05', country: 'SG', units: 150 },
    // Only of shares less than a lot can be bought.
    { ticker: 'ES3', country: 'SG', units: 5 },
    { ticker: 'DIS', units: 1 },
    { ticker: 'NOPE', units: 1 },
    { orderType: 'LIMIT', units: 1 },
  ])
    expect(await place(order)).toMatchObject({
      status: 400,
      body: { message: expect.any(String) },
    });
});

test.each([
  ['waits for the market', { ticker: 'D05', country: 'SG', units: 100 }, 'SCHEDULED', '10 hours'],
  ['is bought with others', { ticker: 'CSPX', country: 'UCITS', value: 700 }, 'SUBMITTED', '1 day'],
])('an order outside its hours %s', async (_name, order, status, pause) => {
  const { backend, place, statusOf } = await start();
  const { body } = await place(order);
  expect(body.status).toBe(status);
  backend.clock.advance('1 hour');
  expect(await statusOf(body.id)).toBe(status);
  backend.clock.advance(pause);
  backend.clock.advance('3 seconds');
  expect(await statusOf(body.id)).toBe('EXECUTED');
});

test('a limit order waits for its price and never pays more', async () => {
  const { backend, app, portfolioId, get, place, statusOf } = await start();
  const order = { orderType: 'LIMIT', units: 3, price: 200, timeInForce: 'GTC' };
  const { body } = await place(order);
  backend.clock.advance('1 hour');
  expect(await statusOf(body.id)).toBe('PENDING');
  backend.prices.set('AAPL:US', 199);
  backend.clock.advance('3 seconds');
  const filled = await app('FETCH_ORDER_DETAILS', undefined, {
    path: { portfolioId, orderId: body.id },
  });
  expect(filled.body).toMatchObject({ status: 'EXECUTED', unitsAllocated: '3' });
  expect(Number(filled.body.executedPrice)).toBeLessThanOrEqual(200);

  const { body: late } = await place({ ...order, price: 100, timeInForce: 'GTD' });
  backend.clock.advance('1 day');
  const expired = await app('FETCH_ORDER_DETAILS', undefined, {
    path: { portfolioId, orderId: late.id },
  });
  const [{ message }] = expired.body.statusMessages;
  expect([expired.body.status, message]).toEqual(['CANCELLED', expect.stringMatching(/in time/)]);
  const notices: { refId: string }[] = await get('FETCH_NOTIFICATIONS');
  const notice = notices.find(({ refId }) => refId === `order-${late.id}`);
  expect(notice).toMatchObject({ body: message, dateTimeUTC: expired.body.expiryDateTime });
});

test('the rest of a large limit order waits for its price, too', async () => {
  const { backend, place, statusOf, unitsOf } = await start();
  backend.prices.set('SNDL:US', 1.6);
  const order = { ticker: 'SNDL', orderType: 'LIMIT', units: 1200, price: 1.64 };
  const { body } = await place({ ...order, timeInForce: 'GTC' });
  backend.clock.advance('3 seconds');
  backend.prices.set('SNDL:US', 1.94);
  backend.clock.advance('1 hour');
  expect([await statusOf(body.id), await unitsOf('SNDL')]).toEqual(['PARTIALLY_FILLED', 600]);
  backend.prices.set('SNDL:US', 1.6);
  backend.clock.advance('3 seconds');
  expect([await statusOf(body.id), await unitsOf('SNDL')]).toEqual(['EXECUTED', 1200]);
});

test('after a halt, a limit order waits for its price again', async () => {
  const { backend, place, statusOf } = await start();
  backend.prices.set('AAPL:US', 260);
  const order = { side: 'SELL', orderType: 'LIMIT', units: 1, price: 250, timeInForce: 'GTC' };
  const { body } = await place(order);
  backend.situation('Apple halted', 'mei');
  backend.clock.advance('1 minute');
  backend.prices.set('AAPL:US', 200);
  backend.situation('Apple only to be sold', 'mei');
  backend.clock.advance('1 hour');
  expect(await statusOf(body.id)).toBe('PENDING');
  backend.prices.set('AAPL:US', 260);
  backend.clock.advance('3 seconds');
  expect(await statusOf(body.id)).toBe('EXECUTED');
});

test('a large limit order is filled in two parts, the rest of it can be cancelled', async () => {
  const { backend, app, portfolioId, place, statusOf } = await start();
  const { body } = await place({
    ticker: 'SNDL',
    orderType: 'LIMIT',
    units: 3000,
    price: 5,
    timeInForce: 'GTC',
  });
  backend.clock.advance('3 seconds');
  expect(await statusOf(body.id)).toBe('PARTIALLY_FILLED');
  const cancel = () => app('CANCEL_ORDER', undefined, { path: { portfolioId, orderId: body.id } });
  expect((await cancel()).status).toBe(200);
  expect(await statusOf(body.id)).toBe('PENDING_CANCELLATION');
  expect((await cancel()).status).toBe(200);
  backend.clock.advance('5 seconds');
  expect(await statusOf(body.id)).toBe('PARTIALLY_FILLED_CANCELLED');
});

test('half of a large order is still whole lots', async () => {
  const { backend, place, unitsOf } = await start();
  backend.clock.advance('12 hours');
  backend.prices.set('D05:SG', 1);
  const before = await unitsOf('D05');
  const order = { ticker: 'D05', country: 'SG', orderType: 'LIMIT', units: 1100, price: 1 };
  expect((await place({ ...order, timeInForce: 'GTC' })).status).toBe(200);
  backend.clock.advance('3 seconds');
  expect((await unitsOf('D05')) - before).toBe(500);
});

test.each([
  ['the last free trade', '0.00', 1],
  ['the minimum fee', '1.00', 0],
])('an order that is filled in two parts takes %s once', async (_name, platformFees, free) => {
  const { backend, app, portfolioId, place } = await start();
  const path = { portfolioId, exchanges: 'US' };
  const { US } = (await app('FETCH_COMMISSION_DATA', {}, { path })).body;
  for (let left = US.remainingFreeTrades; left > free; left -= 1) await place({ units: 0.1 });
  backend.clock.advance('3 seconds');
  backend.prices.set('SNDL:US', 1);
  const draft = { portfolioId, side: 'BUY', ticker: 'SNDL', country: 'US', units: 1200, price: 1 };
  const order = { ...draft, orderType: 'LIMIT', timeInForce: 'GTC' };
  expect((await app('FETCH_ORDER_ESTIMATE', order)).body).toMatchObject({ platformFees });
  const { body } = await place(order);
  backend.clock.advance('3 seconds');
  backend.clock.advance('3 seconds');
  const paid = await app('FETCH_ORDER_DETAILS', undefined, {
    path: { portfolioId, orderId: body.id },
  });
  expect(paid.body).toMatchObject({ status: 'EXECUTED', platformFees });
});

test('orders that wait for the market have taken their free trades', async () => {
  const { backend, app, portfolioId, place } = await start();
  backend.clock.advance('8 hours');
  const path = { portfolioId, exchanges: 'US' };
  const { US } = (await app('FETCH_COMMISSION_DATA', {}, { path })).body;
  // It is filled first, and takes none from them.
  const limit = { orderType: 'LIMIT', price: 100, timeInForce: 'GTC' };
  await place({ ticker: 'KO', country: 'US', units: 1, ...limit });
  const order = { side: 'BUY', ticker: 'AAPL', country: 'US', units: 0.1 };
  const fees: [string, string][] = [];
  for (let left = US.remainingFreeTrades; left >= 0; left -= 1) {
    const { body } = await app('FETCH_ORDER_ESTIMATE', { portfolioId, ...order });
    fees.push([(await place(order)).body.id, body.platformFees]);
  }
  expect(fees.at(-1)?.[1]).toBe('1.00');
  backend.clock.advance('1 day');
  for (const [orderId, platformFees] of fees)
    expect(
      (await app('FETCH_ORDER_DETAILS', undefined, { path: { portfolioId, orderId } })).body,
    ).toMatchObject({ status: 'EXECUTED', platformFees });
});

test('orders come in pages, by groups of statuses', async () => {
  const { get, portfolioId } = await start();
  const page = async (query: Record<string, string>) =>
    get('FETCH_ORDERS_BY_PAGE', { portfolioId, ...query });
  const first = await page({ status: 'EXECUTED,FAILED', size: '5' });
  const next = await page({ status: 'EXECUTED,FAILED', size: '100', lastOrderId: first[4].id });
  expect(first).toHaveLength(5);
  expect(next[0].id).not.toBe(first[4].id);
  expect(new Set([...first, ...next].map(({ id }) => id)).size).toBe(first.length + next.length);
  expect(await page({ status: 'PENDING' })).toMatchObject([
    { status: 'SUBMITTED' },
    { status: 'SCHEDULED' },
    { status: 'PENDING', orderType: 'LIMIT' },
  ]);
});

test('a rate is good for one conversion, and for a minute', async () => {
  const { backend, app, portfolioId, get } = await start();
  const currencies = { portfolioId, fromCurrency: 'USD', toCurrency: 'SGD' };
  const quote = async () => (await app('FETCH_FOREX_RATE', { ...currencies, amount: 1 })).body;
  const convert = async (rate: object) =>
    (await app('FOREX_CONVERT', { ...currencies, amount: '100', ...rate })).status;
  const before = await get('FETCH_WITHDRAWABLE_BALANCE');
  const rate = await quote();
  // What is left is kept for her open orders.
  expect(await convert({ ...rate, amount: Number(before.USD) + 1 })).toBe(400);
  expect(await convert(rate)).toBe(200);
  expect(await convert(rate)).toBe(400);
  const after = await get('FETCH_WITHDRAWABLE_BALANCE');
  expect(before.USD - after.USD).toBeCloseTo(100, 2);
  expect(after.SGD - before.SGD).toBeCloseTo(100 * rate.rate, 1);

  const old = await quote();
  backend.clock.advance('61 seconds');
  expect(await convert(old)).toBe(400);
});

test('the brokerage’s figures agree wherever they stand', async () => {
  const { get, portfolioId } = await start();
  const query = { startDate: '2026-03-01', endDate: '2026-03-04', summaryTypes: 'HISTORICAL_NAVS' };
  const { holdings } = await get('FETCH_HOLDINGS');
  const { activeHoldings } = await get('FETCH_PORTFOLIO_HOLDINGS_V2');
  const cash = await get('FETCH_TOTAL_CASH_BALANCE');
  const config = await get('TAVREL_CONFIG');
  const top = await get('HOME_TOP_CARD_DATA');
  const { summaryTypeToSummaryDtosMap: summaries } = await get('HISTORICAL_NAVS', {
    ...query,
    portfolioIds: portfolioId,
    reportingCurrency: 'USD',
  });
  expect(activeHoldings.map((one: { currentVal: number }) => one.currentVal)).toEqual(
    holdings.map((one: { currentVal: number }) => one.currentVal),
  );
  const totalOf = (key: 'currentVal' | 'cost', all: Holding[] = holdings) =>
    all.reduce((sum, one) => sum + inDollars(one[key], one.currency), 0);
  const options = holdings.filter(({ optionSecurityMeta }: Holding) => optionSecurityMeta);
  expect(Number(top.netInvested.options)).toBeCloseTo(totalOf('cost', options), 0);
  expect(Number(top.netInvested.equity)).toBeCloseTo(totalOf('cost') - totalOf('cost', options), 0);
  const worth =
    totalOf('currentVal') + Number(cash.totalCashBalance) + Number(config.pendingBuyOrderAmount);
  expect(top.currentValue).toBeCloseTo(worth, 0);
  expect(top.historicalNavs.at(-1)).toMatchObject({ date: '2026-03-04', value: top.currentValue });
  expect(summaries.HISTORICAL_NAVS).toHaveLength(4);
  expect(summaries.HISTORICAL_NAVS.at(-1).historicalNav.value).toBe(top.currentValue);
});

test('the day’s change counts what was bought and what was sold today', async () => {
  const { backend, get, place } = await start();
  const trade = async (side: 'BUY' | 'SELL') => {
    await place({ side, ticker: 'TSLA', units: '4' });
    backend.clock.advance('3 seconds');
  };
  const look = async () => {
    const { oneDayChange } = await get('HOME_TOP_CARD_DATA');
    const { holdings } = await get('FETCH_HOLDINGS');
    const tesla = holdings.find((one: { ticker: string }) => one.ticker === 'TSLA');
    return { oneDayChange, tesla };
  };
  await trade('BUY');
  const { oneDayChange, tesla } = await look();
  expect(tesla).toMatchObject({ unitsTillYesterday: 0, addedToday: tesla.cost, soldToday: 0 });
  const price = tesla.currentPrice / 2;
  backend.prices.set('TSLA:US', price);
  const fallen = await look();
  expect(fallen.oneDayChange - oneDayChange).toBeCloseTo(-4 * price, 0);

  await trade('SELL');
  const sold = await look();
  expect(sold.tesla).toMatchObject({ units: 0, cost: 0, soldToday: expect.any(Number) });
  // Meanwhile the others have moved a little.
  expect(Math.abs(sold.oneDayChange - fallen.oneDayChange)).toBeLessThan(price / 2);
  backend.clock.advance('1 day');
  expect((await look()).tesla).toBeUndefined();
});

test('contracts that ended long ago have no part in the day’s change', async () => {
  const { holdings } = await (await start('daniel')).get('FETCH_HOLDINGS');
  expect(holdings.filter((one: { units: number }) => one.units === 0)).toEqual([]);
});

test('a recurring buy runs on its day, moves on when skipped, and ends when deleted', async () => {
  const { backend, app, portfolioId, get, unitsOf } = await start('olivia');
  const all = async () =>
    (await get('UPCOMING_RECURRING_BUY_DATA')).recurringOrderResponse as {
      recurringOrderId: string;
      ticker: string;
      recurrences: { first: string };
    }[];
  const nextOf = async (ticker: string) =>
    (await all()).find((one) => one.ticker === ticker)?.recurrences.first;
  expect((await all()).map((one) => one.recurrences.first)).toEqual([
    '2026-03-05',
    '2026-03-09',
    expect.any(String),
    '2026-03-31',
  ]);
  const [daily, weekly] = await all();
  const path = { portfolioId, recurringOrderId: weekly?.recurringOrderId ?? '' };
  const skip = async (skipDate: string) =>
    (await app('SKIP_RECURRING_BUY_DATA', { skipDate }, { path })).status;
  // The second request is the first one again, after a lost answer.
  const dates = ['2026-03-09', '2026-03-09', '2026-03-10', '2026-03-23'];
  expect(await Promise.all(dates.map(skip))).toEqual([200, 200, 400, 400]);
  expect(await nextOf('VAS')).toBe('2026-03-16');

  const before = await unitsOf('VOO');
  backend.clock.advance('1 day');
  expect(await unitsOf('VOO')).toBeGreaterThan(before);
  expect(await nextOf('VOO')).toBe('2026-03-06');
  const remove = { path: { portfolioId, recurringOrderId: daily?.recurringOrderId ?? '' } };
  await app('DELETE_RECURRING_BUY_DATA', undefined, remove);
  const after = await unitsOf('VOO');
  backend.clock.advance('2 days');
  expect(await unitsOf('VOO')).toBe(after);
});

test('another schedule of a recurring buy begins tomorrow, the same one stays where it is', async () => {
  const { backend, app, portfolioId, get, unitsOf } = await start();
  const order = async () =>
    (await get('UPCOMING_RECURRING_BUY_DATA')).recurringOrderResponse[0] as {
      recurringOrderId: string;
      recurrenceRule: string;
      recurrences: { first: string };
    };
  const { recurringOrderId, recurrenceRule: monthly, recurrences } = await order();
  const change = async (recurrenceRule: string) => {
    const body = { portfolioId, recurringOrderId, value: 300, recurrenceRule };
    await app('UPDATE_RECURRING_BUY_DATA', body);
    return (await order()).recurrences.first;
  };
  const path = { portfolioId, recurringOrderId };
  await app('SKIP_RECURRING_BUY_DATA', { skipDate: recurrences.first }, { path });
  expect([recurrences.first, await change(monthly)]).toEqual(['2026-03-16', '2026-04-15']);

  // Nearly a month after the last purchase.
  backend.clock.set('2026-04-14T15:00:00Z');
  const before = await unitsOf('VOO');
  expect(await change('RRULE:FREQ=DAILY;INTERVAL=1')).toBe('2026-04-15');
  backend.clock.advance('1 hour');
  expect(await unitsOf('VOO')).toBe(before);
  backend.clock.advance('1 day');
  expect(await unitsOf('VOO')).toBeGreaterThan(before);
});

test('a recurring buy names the day on which it buys: after a holiday the next one with trade', async () => {
  const { backend, app, portfolioId, get } = await start('daniel');
  backend.clock.set('2026-12-22T12:00:00Z');
  await app('CREATE_RECURRING_BUY_DATA', {
    portfolioId,
    ticker: { symbol: 'KO', country: 'US' },
    value: 50,
    recurrenceRule: 'FREQ=WEEKLY;BYDAY=FR',
  });
  const next = async () => (await get('UPCOMING_RECURRING_BUY_DATA')).recurringOrderResponse[0];
  const { recurringOrderId, recurrences } = await next();
  expect(recurrences).toEqual({ first: '2026-12-28', second: '2027-01-04' });
  const path = { portfolioId, recurringOrderId };
  const { status } = await app('SKIP_RECURRING_BUY_DATA', { skipDate: '2026-12-28' }, { path });
  expect([status, (await next()).recurrences.first]).toEqual([200, '2027-01-04']);
  backend.clock.set('2027-01-04T18:00:00Z');
  const bought = backend.possessions('daniel').orders.filter(({ value }) => Number(value) === 50);
  expect(bought.map(({ placedAt }) => placedAt)).toEqual([Date.parse('2027-01-04T14:30:00Z')]);
});

test('what needs a review first can’t be bought regularly either', async () => {
  const { backend, app, portfolioId } = await start();
  const create = async () =>
    (
      await app('CREATE_RECURRING_BUY_DATA', {
        portfolioId,
        ticker: { symbol: 'DIS', country: 'US' },
        value: 100,
        recurrenceRule: 'FREQ=DAILY',
      })
    ).status;
  expect(await create()).toBe(400);
  backend.situation('account review passed', 'mei');
  expect(await create()).toBe(200);
});

test.each([
  'every other day',
  'FREQ=MONTHLY;BYMONTH=2;BYMONTHDAY=30',
  'FREQ=DAILY;INTERVAL=1;COUNT=1',
  'FREQ=SECONDLY',
])('a recurring buy isn’t set up or changed to "%s"', async (recurrenceRule) => {
  const { app, get, portfolioId } = await start();
  const orders = async () => (await get('UPCOMING_RECURRING_BUY_DATA')).recurringOrderResponse;
  const before = await orders();
  const [{ recurringOrderId }] = before;
  const buy = { portfolioId, value: 300, recurrenceRule };
  const ticker = { symbol: 'VOO', country: 'US' };
  expect((await app('CREATE_RECURRING_BUY_DATA', { ...buy, ticker })).status).toBe(400);
  expect((await app('UPDATE_RECURRING_BUY_DATA', { ...buy, recurringOrderId })).status).toBe(400);
  expect(await orders()).toEqual(before);
});

test('an alert goes off once', async () => {
  const { backend, app, get, portfolioId } = await start();
  const notices = async () =>
    (await get('FETCH_NOTIFICATIONS')).filter(({ title }: { title: string }) =>
      title.endsWith('your target'),
    );
  const { length } = await get('FETCH_ALL_ALERTS');
  await app(
    'FETCH_ALL_ALERTS',
    { alertType: 'TARGET_PRICE', ticker: { symbol: 'KO', country: 'US' }, value: '100' },
    { path: { portfolioId } },
  );
  expect(await get('FETCH_ALL_ALERTS')).toHaveLength(length + 1);
  backend.prices.set('KO:US', 1234.5);
  backend.prices.set('KO:US', 90);
  expect(await notices()).toMatchObject([{ body: 'Coca-Cola is at USD 1,234.50.' }]);
  expect(await get('FETCH_ALL_ALERTS')).toHaveLength(length);
});

type Action = (chance: (below: number) => number) => Promise<unknown>;

test('whatever a customer does, nothing appears or gets lost', async () => {
  const { backend, app, portfolioId, place, get } = await start();
  const cash = { path: { portfolioId } };
  const managed = [100_101, 100_103, 100_105, 100_107, 100_108, 100_109];
  const pick = (list: readonly (string | number)[], chance: (below: number) => number) =>
    list[chance(list.length)] ?? '';
  const actions: Action[] = [
    (chance) => place({ ticker: pick(['AAPL', 'KO', 'TSLA'], chance), units: 1 + chance(9) }),
    (chance) => place({ side: 'SELL', units: 1 + chance(5) }),
    (chance) => place({ value: 50 + chance(2000) }),
    (chance) =>
      place({
        orderType: 'LIMIT',
        units: 1 + chance(5),
        price: 150 + chance(150),
        timeInForce: 'GTD',
      }),
    (chance) =>
      app(
        'WITHDRAW_URL',
        {
          type: chance(4) ? 'PARTIAL' : 'FULL',
          amount: 1 + chance(3000),
          transferToPortfolioId: pick(managed, chance),
        },
        { path: { portfolioId: String(pick(managed, chance)) } },
      ),
    (chance) =>
      app(
        'CONFIRM_DEPOSIT',
        { amount: 10 + chance(900), currency: 'SGD', transferType: 'PAYNOW' },
        { path: { portfolioId: String(pick([...managed, portfolioId], chance)) } },
      ),
    (chance) =>
      app(
        'WITHDRAW_FUND',
        {
          amount: 1 + chance(500),
          currency: 'USD',
          transferToWealth: true,
          wealthPortfolioId: pick(managed, chance),
        },
        cash,
      ),
    async (chance) => {
      const [pending] = await get('FETCH_ORDERS_BY_PAGE', { portfolioId, status: 'PENDING' });
      if (pending && chance(2))
        await app('CANCEL_ORDER', undefined, { path: { portfolioId, orderId: pending.id } });
    },
    async (chance) =>
      backend.clock.advance(`${1 + chance(90)} ${pick(['seconds', 'hours'], chance)}`),
  ];
  let state = 7;
  const chance = (below: number) => {
    state = (Math.imul(state, 1_664_525) + 1_013_904_223) >>> 0;
    return Math.floor((state / 2 ** 32) * below);
  };
  const statuses = new Set<number>();
  for (let step = 0; step < 250; step += 1) {
    const answer = await actions[chance(actions.length)]?.(chance);
    if (answer) statuses.add((answer as { status: number }).status);
    if (step % 10 === 0) backend.check();
  }
  // Some of it was refused, none of it went wrong.
  expect(statuses).toEqual(new Set([200, 400]));
});
