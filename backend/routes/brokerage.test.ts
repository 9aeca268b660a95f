/*
 * Runs orders, option contracts, dividends, alerts and documents of the brokerage through a
 * backend made for each test. start logs a customer in and returns helpers; ready, sell and choose
 * build on it to bring a test to the point where a contract can be exercised, is sold short or
 * nears its end. Tests then place orders, set prices, apply named situations and move the clock,
 * and compare answers with possessions. The order of these steps matters: orders need the clock to
 * move before they fill, and a price set by hand holds only roughly once time goes on.
 */
import { OrderStatusEnum } from '@/constants/money';
import type { OptionHolding } from '@/store/trade-account/holdingsThunks';
import type { Holding, ReceivedTransfer } from '@/store/trade-account/slice';
import type { Notification } from '@/store/trade-user/slice';
import { createBackend } from '@backend/index';
import { trade } from '@backend/situations/trade';
import { logIn } from '@backend/testing';
import type { WorldOptions } from '@backend/world';
import { isOpenOrder } from '@backend/world/brokerage/orders';
import { HOUR } from '@backend/world/market/hours';
import { findContract } from '@backend/world/market/options';

async function start(id: string, options?: Partial<WorldOptions>) {
  const backend = createBackend(options);
  const app = await logIn(backend, id);
  const portfolioId = backend.customer(id).brokeragePortfolioId ?? '';
  const path = { portfolioId, currency: 'USD', exchange: 'US', page: '0', limit: '50' };
  const get = async (key: string, query?: Record<string, string>, more?: object) =>
    (await app(key, undefined, { path: { ...path, ...more }, query })).body;
  // Asks for up to 100 contracts, so that a test sees the whole list in one answer. What is in
  // query goes last and can narrow the list or ask for smaller pages.
  const optionsIn = async (query?: object): Promise<OptionHolding[]> =>
    get('DERIVATIVES', { size: '100', sortOrder: 'DESCENDING', ...query });
  // Other kinds of notification are left out, so tests can compare the whole list without minding
  // what else the world has reported.
  const notices = async (): Promise<Notification[]> =>
    (await get('FETCH_NOTIFICATIONS')).filter(
      ({ type }: Notification) => type === 'PERCENTAGE_MOVEMENT_ALERT',
    );
  const titles = async () => (await notices()).map(({ title }) => title);
  const owned = () => backend.possessions(id);
  return { backend, app, portfolioId, path, get, optionsIn, notices, titles, owned };
}

// The starting points include a weekend, the days between Christmas and New Year, New Year's Day
// itself, and moments shortly before or after midnight UTC, where sums with dates most easily
// slip.
test.each<Partial<WorldOptions>>([
  {},
  { now: '2026-03-08T03:00:00Z' },
  { now: '2026-12-28T12:00:00Z', seed: 2 },
  { now: '2026-07-09T00:10:00Z', hours: 'always' },
  { now: '2027-01-01T23:50:00Z', hours: 'always', seed: 3 },
])('daniel’s account is whole whenever the world begins: %j', async (options) => {
  const { get, optionsIn, owned } = await start('daniel', options);
  const { orders } = owned();
  // Each status of the enum has to occur at least once among the orders, so a status added to the
  // enum fails here until the account has an order for it.
  expect(new Set(orders.map(({ status }) => status))).toEqual(
    new Set(Object.values(OrderStatusEnum)),
  );
  expect(orders.filter((order) => !isOpenOrder(order))).toHaveLength(120);
  expect((await get('FETCH_TOTAL_CASH_BALANCE')).withdrawableBalanceSplit.USD).toBe('7000.10');
  expect(await get('FETCH_PDT_DATA')).toMatchObject({ dayTradeCount: 3, isBlocked: false });
  expect(await get('TAX_STATEMENTS', undefined, { listOfStatements: 'TAX' })).not.toEqual([]);

  const all = await optionsIn();
  // The states counted below add up to the same number: 11 + 2 + 1 + 2 + 4 + 3 = 23.
  expect(new Set(all.map(({ createdAt }) => createdAt)).size).toBe(23);
  const counts: Record<string, number> = {};
  for (const { optionSecurityMeta: meta } of all)
    if (meta) counts[meta.state] = (counts[meta.state] ?? 0) + 1;
  expect(counts).toEqual({
    ACTIVE: 11,
    READY_FOR_EXERCISE: 2,
    EXERCISE_IN_PROGRESS: 1,
    EXERCISED: 2,
    EXPIRED: 4,
    CLOSED: 3,
  });
});

test('contracts that were bought at the same moment come once each, page by page', async () => {
  const { backend, app, portfolioId, get, optionsIn } = await start('daniel', { hours: 'always' });
  const query = { ticker: 'NVDA', country: 'US' };
  const { expiryDates } = await get('OPTIONS_CHAIN', query);
  const { contracts } = await get('OPTIONS_CHAIN', { ...query, expiryDate: expiryDates[1] });
  // No time passes between these orders, so the contracts share their moment of purchase, which is
  // the hard case for paging by createdAt.
  for (const { ticker } of contracts)
    await app('PLACE_ORDER', { portfolioId, side: 'BUY', ticker, country: 'US', units: 1 });
  backend.clock.advance('1 minute');

  const all = (await optionsIn()).map(({ ticker }) => ticker);
  const listed: string[] = [];
  let createdAt: string | undefined;
  // The createdAt of a page's last contract is the cursor for the next page. If two contracts had
  // the same one, a page break between them could skip or repeat a contract. The loop stops by
  // count, so a repeated contract would end it early and fail the comparison below.
  while (listed.length < all.length) {
    const page = await optionsIn({ size: '5', ...(createdAt && { createdAt }) });
    listed.push(...page.map(({ ticker }) => ticker));
    createdAt = page.at(-1)?.createdAt;
  }
  expect(listed).toEqual(all);
});

test('an Australian’s documents go by Sydney’s days and a tax year from July to June', async () => {
  // Builds a new world for every moment, so the documents are those of an account that begins
  // then, not of one that has lived through the turn of the year.
  const at = async (now: string) => {
    const { get, owned } = await start('olivia', { now });
    const confirmations: Record<string, { date: string }[]> = await get('TRADE_CONFIRMS');
    const [latest] = await get('TAX_STATEMENTS', undefined, { listOfStatements: 'TAX' });
    const fills = owned().orders.flatMap(({ fills: some }) => some.map(({ time }) => time));
    return { year: latest.year, confirmations, latestFill: Math.max(...fills) };
  };
  // Sydney is ten hours ahead of UTC in June: 13:59 is 23:59 on 30 June there, and 14:01 is
  // already 1 July, when the next tax year has begun.
  expect(await at('2026-06-30T13:59:00Z')).toMatchObject({ year: 2025 });
  const { year, confirmations, latestFill } = await at('2026-06-30T14:01:00Z');
  expect(year).toBe(2026);
  // This locale writes dates as year-month-day, the form that the confirmations use.
  const sydney = new Intl.DateTimeFormat('en-CA', { timeZone: 'Australia/Sydney' });
  expect(Object.values(confirmations)[0]?.[0]?.date).toBe(sydney.format(latestFill));
});

test.each([
  ['olivia', 0.15],
  ['daniel', 0.3],
])('of %s’s US dividends, the US keeps %d', async (id, share) => {
  const { get } = await start(id);
  const months: Record<string, ReceivedTransfer[]> = await get('TRANSFER_HISTORY');
  const paid = Object.values(months)
    .flat()
    .filter(({ type, currency }) => type === 'CASH_DIVIDEND' && currency === 'USD');
  expect(paid).not.toEqual([]);
  // The value is the dividend before tax: with a share of 0.3, a value of 10.00 needs a tax of
  // 3.00, less than a cent more or less. An entry without a tax counts as 0 and fails, unless the
  // dividend is tiny.
  for (const { value, tax = 0 } of paid) expect(Math.abs(value * share - tax)).toBeLessThan(0.01);
});

test('of a US citizen’s dividends, the US keeps nothing', async () => {
  const { backend, get } = await start('mei');
  const dividends = async (): Promise<ReceivedTransfer[]> =>
    Object.values<ReceivedTransfer[]>(await get('TRANSFER_HISTORY'))
      .flat()
      .filter(({ type }) => type === 'CASH_DIVIDEND');
  // Dividends paid before the change of citizenship may carry tax, so they are remembered by id
  // and left out of the check.
  const known = new Set((await dividends()).map(({ id }) => id));
  backend.situation('US citizen', 'mei');
  backend.clock.advance('8 days');
  const paid = (await dividends()).filter(({ id }) => !known.has(id));
  expect(paid).not.toEqual([]);
  // A missing tax becomes NaN, which isn't above 0, so it passes as no tax. The line before makes
  // sure that there was a dividend to look at.
  expect(paid.filter(({ tax }) => Number(tax) > 0)).toEqual([]);
});

describe('an exercise', () => {
  // Takes one of daniel's contracts that wait to be exercised, by type, and asks for the estimate
  // before any order is placed. exercise sends the same body at each call, so calling it twice
  // tries to exercise the same unit twice.
  async function ready(type: string) {
    const daniel = await start('daniel');
    const { app, portfolioId, optionsIn } = daniel;
    const contract = (await optionsIn({ filterBy: 'READY_FOR_EXERCISE' })).find(
      ({ optionSecurityMeta }) => optionSecurityMeta?.type === type,
    );
    const strike = contract?.optionSecurityMeta?.strikePrice ?? 0;
    // An exercise gives the contract away, hence the side SELL for calls and puts alike; the price
    // is the strike, per share.
    const body = {
      portfolioId,
      orderType: 'EXERCISE_DERIVATIVE',
      side: 'SELL',
      ticker: contract?.ticker,
      country: 'US',
      units: 1,
      price: strike,
    };
    const estimate = (await app('FETCH_ORDER_ESTIMATE', body)).body;
    const statusOf = (id: string) => daniel.owned().orders.find((one) => one.id === id)?.status;
    return { ...daniel, strike, estimate, statusOf, exercise: () => app('PLACE_ORDER', body) };
  }

  test('of a call keeps back the cash that its estimate names, and is taken once', async () => {
    const { backend, get, strike, estimate, exercise, statusOf } = await ready('CALL');
    const free = async () => (await get('FETCH_TOTAL_CASH_BALANCE')).totalCashBalanceSplit;
    expect(estimate).toMatchObject({
      estimatedTxnValue: (strike * 100).toFixed(2),
      estimatedFundsUsed: { USD: '7000.10' },
      platformFees: '0.00',
    });
    // Dollars are used up first, and only the rest is converted. With a strike of 100 the shares
    // would cost 10,000.00, so 2,999.90 would have to come from Singapore dollars after the
    // 7,000.10.
    const converted = Number(estimate.estimatedFundsUsed.SGD);
    expect(converted * estimate.fxRatesMap['(SGD, USD)']).toBeCloseTo(strike * 100 - 7000.1, 1);

    const before = await free();
    const { body } = await exercise();
    // The cash is kept back as soon as the order is placed, though the exercise itself is done
    // only later, when the clock has moved.
    expect(before.SGD - (await free()).SGD).toBeCloseTo(converted, 2);
    expect((await exercise()).status).toBe(400);
    backend.clock.advance('1 day');
    expect(statusOf(body.id)).toBe('EXERCISED');
  });

  test('of a put keeps back the shares, until it is cancelled', async () => {
    const { backend, app, portfolioId, get, estimate, exercise, statusOf } = await ready('PUT');
    const sellable = async () =>
      (await get('FETCH_HOLDINGS')).holdings.find(
        ({ ticker }: { ticker: string }) => ticker === 'NVDA',
      ).sellableUnits;
    // A put hands over shares and brings in cash, so it needs no funds; what it ties up is the 100
    // shares behind its one unit.
    expect(estimate.estimatedFundsUsed).toEqual({});
    expect(await sellable()).toBe(100);
    const { body } = await exercise();
    expect(await sellable()).toBe(0);
    await app('CANCEL_ORDER', undefined, { path: { portfolioId, orderId: body.id } });
    // Time has to pass after the cancelling, to show that the exercise doesn't go through all the
    // same and take the shares.
    backend.clock.advance('1 day');
    expect(statusOf(body.id)).toBe('CANCELLED');
    expect(await sellable()).toBe(100);
  });
});

test('a daily buy runs once a trading day, and names only such days', async () => {
  const { backend, get, owned } = await start('olivia');
  const before = owned().orders.length;
  backend.clock.set('2026-03-06T20:00:00Z');
  const [daily] = (await get('UPCOMING_RECURRING_BUY_DATA')).recurringOrderResponse;
  // 6 March 2026 is a Friday and that day's buy is already done, so the next two fall on Monday
  // and Tuesday.
  expect(daily.recurrences).toEqual({ first: '2026-03-09', second: '2026-03-10' });
  backend.clock.set('2026-03-09T20:00:00Z');
  // Cutting off the orders that existed at the start relies on new ones being added at the end of
  // the list.
  const days = owned()
    .orders.slice(before)
    .filter(({ parts }) => parts[0]?.asset === 'VOO:US')
    .map(({ placedAt }) => new Date(placedAt).getUTCDate());
  expect(days).toEqual([5, 6, 9]);
});

test('an order for a fund is scheduled at the cut-off', async () => {
  const { backend, owned } = await start('mei');
  // The order is looked up once and its status read again after each move of the clock. This works
  // because the backend changes the order object itself; were it replaced by a copy, the status
  // here would stay SUBMITTED.
  const submitted = owned().orders.find(({ status }) => status === 'SUBMITTED');
  backend.clock.set('2026-03-05T14:00:00Z');
  expect(submitted?.status).toBe('SCHEDULED');
  backend.clock.advance('1 hour');
  expect(submitted?.status).toBe('EXECUTED');
});

describe('a big move', () => {
  test('is told once a day, with the security’s name, and leads to it', async () => {
    const { backend, notices, titles } = await start('mei');
    const told = async () => (await titles()).filter((title) => title.startsWith('Coca-Cola'));
    backend.prices.set('KO:US', 69);
    expect(await told()).toEqual([]);
    backend.prices.set('KO:US', 80);
    backend.prices.set('KO:US', 90);
    // The list must hold this one entry: 69 was too small a move, and 90 came on the same day as
    // 80, which is the price the text names.
    expect(await notices()).toMatchObject([
      {
        title: expect.stringMatching(/^Coca-Cola.* is up/),
        body: expect.stringMatching(/^Coca-Cola.* USD 80\.00\.$/),
        link: expect.stringContaining('securityId=KO:US'),
      },
    ]);
    backend.clock.advance('1 day');
    backend.prices.set('KO:US', 70);
    // A new day allows a second notice, here for the fall to 70. Other securities may have moved
    // in the meantime, so only titles about Coca-Cola are counted.
    expect(await told()).toHaveLength(2);
  });

  // She holds Coca-Cola and Tencent, watches AMD, and has nothing to do with Boeing.
  test.each([
    [{}, ['AMD', 'Coca-Cola', 'Tencent']],
    [{ marketMovementAlertsForHoldings: false }, ['AMD']],
    [{ marketMovementAlertsForWatchList: false }, ['Coca-Cola', 'Tencent']],
    [{ performanceAlertsForHoldings: { US: false } }, ['AMD', 'Tencent']],
  ])('is told only where the switch is on: %j', async (change, names) => {
    const { backend, app, path, titles } = await start('mei');
    await app('UPDATE_ALERT_PREFERENCES', change, { path });
    // A price of 10 is a big move for all four. Boeing is there to show that a security she
    // neither holds nor watches stays silent, and Tencent that the switch for US holdings leaves
    // Hong Kong alone.
    for (const id of ['KO:US', '0700:HK', 'AMD:US', 'BA:US']) backend.prices.set(id, 10);
    expect((await titles()).toSorted().map((title) => title.split(' ')[0])).toEqual(names);
  });
});

test('an alert on the average cost rests while the security isn’t held', async () => {
  const { backend, app, portfolioId, get, titles } = await start('olivia');
  backend.prices.set('DIS:US', 200);
  // Both alerts are still there at a price of 200: without a holding there is no average cost to
  // compare with, so the alert is neither set off nor removed.
  expect(await get('FETCH_ALL_ALERTS')).toHaveLength(2);
  await app('PLACE_ORDER', { portfolioId, side: 'BUY', ticker: 'DIS', country: 'US', units: 1 });
  backend.clock.advance('3 seconds');
  expect(await get('FETCH_ALL_ALERTS')).toHaveLength(2);
  // The share was bought at about 200, so 250 is far enough above the average cost to set the
  // alert off. Buying alone didn't.
  backend.prices.set('DIS:US', 250);
  expect(await titles()).toContainEqual(expect.stringContaining('your target'));
});

test.each([
  ['My Watchlist', 'tech', 400],
  ['My Watchlist', 'Tech ', 400],
  ['Tech', 'TECH', 200],
])('renaming the watchlist "%s" to "%s" answers %i', async (from, to, status) => {
  const { app, portfolioId } = await start('mei');
  const path = { portfolioId, oldWatchlistName: from, newWatchlistName: encodeURIComponent(to) };
  // Names are compared without regard to case or spaces at the ends, so 'tech' and 'Tech ' both
  // clash with her list 'Tech'. A list doesn't clash with itself, which lets 'Tech' become 'TECH'.
  expect((await app('UPDATE_WATCHLIST_NAME', undefined, { path })).status).toBe(status);
});

describe('situations', () => {
  // The names come from the table itself, so a situation added there is tried here without further
  // work.
  test.each(Object.keys(trade))('"%s" leaves a world that can go on', async (name) => {
    const backend = createBackend();
    for (const id of ['daniel', 'olivia', 'ava']) backend.situation(name, id);
    // An error at this point means that the situation itself broke the world; one after the two
    // days means that it broke while going on from there.
    backend.check();
    backend.clock.advance('2 days');
    expect(() => backend.check()).not.toThrow();
  });

  test('cash is set to the cent, also beside open orders', async () => {
    const { backend, get } = await start('mei');
    backend.situation('balance zero', 'mei');
    expect((await get('FETCH_BUYING_POWER')).buyingPower).toBe('0.00');
    backend.situation('settled dollars of 6,999.99', 'mei');
    // The amount set is what she can withdraw, so cash reserved for her open orders must come on
    // top of it and not out of it.
    expect((await get('FETCH_TOTAL_CASH_BALANCE')).withdrawableBalanceSplit.USD).toBe('6999.99');
    backend.situation('balance insufficient for recurring buys', 'mei');
    expect((await get('UPCOMING_RECURRING_BUY_DATA')).isBalanceInsufficient).toBe(true);
  });

  test.each([
    ['only one market', ['US']],
    ['no holdings', []],
  ])('with "%s" nothing else is held, now or later', async (name, markets) => {
    const { backend, owned } = await start('mei');
    backend.situation(name, 'mei');
    backend.clock.advance('2 days');
    // An asset's id ends in its market, as in 'KO:US'. The keys are what counts: with "no
    // holdings" the expected list is empty, so not even a position of 0 may remain, and nothing
    // may be bought during the two days.
    const held = Object.keys(owned().positions).map((id) => id.split(':')[1]);
    expect([...new Set(held)]).toEqual(markets);
  });

  test.each(['real', 'always'] as const)('orders wait on a holiday (%s hours)', async (hours) => {
    const { backend, app, portfolioId, get } = await start('mei', { hours });
    backend.situation('holiday today', 'mei');
    // The time asked about has to come from the backend's clock, since the holiday is set for its
    // today, not for the day on which the test runs.
    const path = { utcDateTime: new Date(backend.clock.now()).toISOString() };
    expect((await get('FETCH_MARKET_HOURS', undefined, path)).isHoliday).toBe(true);
    const order = { portfolioId, side: 'BUY', ticker: 'KO', country: 'US', value: 100 };
    // Even where the market is otherwise open at all hours, the holiday wins and the order isn't
    // filled.
    expect((await app('PLACE_ORDER', order)).body.status).toBe('SCHEDULED');
  });

  test('a dividend is paid once, also when its day becomes a holiday', async () => {
    const { backend, get } = await start('mei');
    const count = async () =>
      (await get('FETCH_DIVIDENDS')).filter(({ ticker }: { ticker: string }) => ticker === 'VOO')
        .length;
    const before = await count();
    backend.clock.advance('4 days');
    backend.clock.advance('17 hours');
    backend.situation('holiday today', 'mei');
    backend.clock.advance('3 days');
    // One more, neither none nor two: turning the day into a holiday and passing over it must not
    // lose the payment or make it again.
    expect(await count()).toBe(before + 1);
  });

  test('late option details come with the third request', async () => {
    const { backend, get } = await start('mei');
    backend.situation('option details late', 'mei');
    const ask = async () =>
      Object.keys(await get('OPTION_DETAILS', { ticker: 'AAPL260320C00240000', exchange: 'US' }));
    // The entries of an array are evaluated from left to right, each awaited before the next, so
    // the three requests go out one after the other.
    expect([await ask(), await ask(), await ask()].flat()).toEqual([
      'retryAfterMilliseconds',
      'retryAfterMilliseconds',
      'derivativeDetail',
    ]);
  });

  test('at the cap, one more alert is refused', async () => {
    const { backend, app, path } = await start('mei');
    backend.situation('alert cap reached', 'mei');
    const alert = { alertType: 'TARGET_PRICE', ticker: { symbol: 'KO', country: 'US' }, value: 99 };
    // The key that lists the alerts when it is sent without a body adds one when it is sent with a
    // body.
    expect((await app('FETCH_ALL_ALERTS', alert, { path })).status).toBe(400);
  });
});

test('who hasn’t applied for options can order shares, but no contract', async () => {
  const { backend, app, portfolioId, get } = await start('daniel', { hours: 'always' });
  backend.situation('options not applied for', 'daniel');
  const query = { ticker: 'NVDA', country: 'US' };
  const { expiryDates } = await get('OPTIONS_CHAIN', query);
  const { contracts } = await get('OPTIONS_CHAIN', { ...query, expiryDate: expiryDates[1] });
  const buy = (ticker: string) =>
    app('PLACE_ORDER', { portfolioId, side: 'BUY', ticker, country: 'US', units: 1 });
  expect((await buy(contracts[0].ticker)).body.message).toMatch(/apply for options/);
  // The order for shares goes through for the same customer, so the refusal comes from the
  // contract and not from the account as a whole.
  expect((await buy('NVDA')).status).toBe(200);
});

test('while the market is closed, a contract can be ordered with a limit only', async () => {
  const { backend, app, portfolioId, get } = await start('daniel');
  const query = { ticker: 'AAPL', country: 'US' };
  const { expiryDates } = await get('OPTIONS_CHAIN', query);
  const { contracts } = await get('OPTIONS_CHAIN', { ...query, expiryDate: expiryDates[1] });
  const { ticker } = contracts[0];
  // That is 17:00 in New York, an hour after the close. The chain was fetched before, while a
  // contract still had to be chosen.
  backend.clock.set('2026-03-04T22:00:00Z');
  const order = { portfolioId, side: 'BUY', ticker, country: 'US', units: 1 };
  expect((await app('PLACE_ORDER', order)).body.message).toMatch(/limit order/);
  const limit = { ...order, orderType: 'LIMIT', price: 1, timeInForce: 'GTD' };
  // The order is good for a day, and as today's session is over, it runs until the next close:
  // 21:00 UTC is 16:00 in New York on 5 March.
  expect((await app('PLACE_ORDER', limit)).body).toMatchObject({
    status: 'PENDING',
    expiryDateTime: '2026-03-05T21:00:00.000Z',
  });
});

test.each([
  ['Apple halted', 400, { isBuyable: false, isSellable: false }],
  ['Apple only to be sold', 200, { isBuyable: false, isSellable: true }],
] as const)('%s: a sale is answered with %i', async (situation, status, meta) => {
  const { backend, app, portfolioId, get } = await start('mei');
  backend.situation(situation, 'mei');
  const order = { portfolioId, ticker: 'AAPL', country: 'US', units: 1 };
  const query = { symbol: 'AAPL', exchange: 'US' };
  expect(await get('SECURITY_META', query, { investorId: 'mei' })).toMatchObject(meta);
  // Both situations forbid buying. They differ in the sale alone, which must agree with the
  // isSellable of the answer above.
  expect((await app('PLACE_ORDER', { ...order, side: 'BUY' })).status).toBe(400);
  expect((await app('PLACE_ORDER', { ...order, side: 'SELL' })).status).toBe(status);
});

test('an order that is open when its share is halted waits until it is cancelled', async () => {
  const { backend, app, portfolioId } = await start('mei', { hours: 'always' });
  const order = { portfolioId, side: 'BUY', ticker: 'AAPL', country: 'US', units: 1 };
  // The order is placed here, before the halt, because a halted share can't be bought. The clock
  // hasn't moved when the halt comes, so the order is still open.
  const path = { portfolioId, orderId: (await app('PLACE_ORDER', order)).body.id };
  backend.situation('Apple halted', 'mei');
  const statusAfter = async (time: string) => {
    backend.clock.advance(time);
    return (await app('FETCH_ORDER_DETAILS', undefined, { path })).body.status;
  };
  // With the market open at all hours, two hours would be ample for a market order to fill; the
  // halt is what holds it back.
  expect(await statusAfter('2 hours')).toBe('PENDING');
  await app('CANCEL_ORDER', undefined, { path });
  expect(await statusAfter('1 hour')).toBe('CANCELLED');
});

describe('a contract that is sold without being held', () => {
  // Sells one contract that daniel doesn't hold and lets the order fill, so that callers start
  // with a position of -1. The fifth contract of the wanted type on the second expiry date is
  // used.
  async function sell(type: string) {
    const daniel = await start('daniel', { hours: 'always' });
    const { backend, app, portfolioId, get } = daniel;
    const query = { ticker: 'NVDA', country: 'US' };
    const { expiryDates } = await get('OPTIONS_CHAIN', query);
    const { contracts } = await get('OPTIONS_CHAIN', { ...query, expiryDate: expiryDates[1] });
    const { ticker, strikePrice } = contracts.filter(
      (one: { type: string }) => one.type === type,
    )[4];
    const order = (side: string, units: number) =>
      app('PLACE_ORDER', { portfolioId, orderType: 'MARKET', side, ticker, country: 'US', units });
    // Five contracts stand for 500 shares, more than he can cover with shares for a call or with
    // cash for a put. One contract, for 100 shares, is within his means.
    expect((await order('SELL', 5)).body.message).toMatch(/to cover this/);
    expect((await order('SELL', 1)).status).toBe(200);
    backend.clock.advance('5 seconds');
    const position = async () => (await daniel.optionsIn()).find((one) => one.ticker === ticker);
    return {
      ...daniel,
      order,
      position,
      strikePrice,
      expiry: Date.parse(`${expiryDates[1]}T19:00Z`),
    };
  }

  test('keeps back its shares until it is bought back', async () => {
    const { backend, order, position } = await sell('CALL');
    expect(await position()).toMatchObject({ units: -1, optionSecurityMeta: { state: 'ACTIVE' } });
    // The cost of a sold contract is negative, as the sale brought money in.
    expect((await position())?.cost).toBeLessThan(0);
    // The first contract already ties up the 100 shares, so there is nothing left to cover a
    // second. Once it is bought back they are free, and the same sale succeeds at the end of the
    // test.
    expect((await order('SELL', 1)).status).toBe(400);
    await order('BUY', 1);
    backend.clock.advance('5 seconds');
    expect(await position()).toMatchObject({
      units: 0,
      cost: 0,
      optionSecurityMeta: { state: 'CLOSED' },
    });
    expect((await order('SELL', 1)).status).toBe(200);
  });

  test.each([
    ['CALL', 1.2, 'ASSIGNED', -100],
    ['PUT', 0.8, 'ASSIGNED', 100],
    ['PUT', 1.2, 'EXPIRED', 0],
  ])('a %s ends at %d times its strike as %s', async (type, factor, state, change) => {
    const { backend, owned, position, strikePrice, expiry } = await sell(type);
    // When an assigned call takes the last shares, the position may be gone altogether, which has
    // to read as 0.
    const shares = () => Number(owned().positions['NVDA:US'] ?? 0);
    backend.clock.set(expiry);
    // Set after the clock, as prices move along with time. At 1.2 times the strike a call is worth
    // using and a put isn't; at 0.8 it is the other way round.
    backend.prices.set('NVDA:US', strikePrice * factor);
    const before = shares();
    // The contract's last day was entered at 19:00 UTC. Three hours more pass the New York close
    // in winter (21:00) as in summer (20:00).
    backend.clock.advance('3 hours');
    expect(await position()).toMatchObject({ units: 0, optionSecurityMeta: { state } });
    expect(shares() - before).toBe(change);
  });
});

describe('the end of a contract', () => {
  async function choose(type: string, share = 'NVDA', spot = 140) {
    // It ends in a month of which no trade has been used up.
    const daniel = await start('daniel', { hours: 'always', now: '2026-03-30T15:00:00Z' });
    const { backend, app, portfolioId, get } = daniel;
    const query = { ticker: share, country: 'US' };
    const expiryDate = (await get('OPTIONS_CHAIN', query)).expiryDates[1];
    // The price must be set before the contracts are fetched, as their strikes go by it: at 140
    // the fifth NVDA contract has a strike of 140, hence the 14000.00 for 100 shares in the
    // records below.
    backend.prices.set(`${share}:US`, spot);
    const { contracts } = await get('OPTIONS_CHAIN', { ...query, expiryDate });
    const contract = contracts.filter((one: { type: string }) => one.type === type)[4];
    const { ticker, strikePrice: price } = contract;
    const order = async (side: string, more?: object) => {
      await app('PLACE_ORDER', { portfolioId, side, ticker, country: 'US', units: 1, ...more });
      // Gives the order time to fill. Near the end of a contract these five seconds can also carry
      // the clock past it.
      backend.clock.advance('5 seconds');
    };
    const exercise = () => order('SELL', { orderType: 'EXERCISE_DERIVATIVE', price });
    const end = findContract(`${ticker}:US`)?.expiry ?? 0;
    /** An hour before its end it is worth exercising. */
    const wait = () => {
      // The clock goes first, as moving it would shift the price again. With a strike of 140 a
      // call ends up at 168 and a put at 112, so either is worth about 28 a share, or 2,800 in
      // all.
      backend.clock.set(end - HOUR);
      backend.prices.set(`${share}:US`, price * (type === 'CALL' ? 1.2 : 0.8));
    };
    return { ...daniel, order, exercise, end, wait };
  }

  const exercised = { status: 'EXERCISED', unitsAllocated: '1', executedValue: '14000.00' };
  const expired = { side: 'SELL', status: 'EXECUTED', unitsAllocated: '1' };
  const assigned = { assetClass: 'EQUITY', unitsAllocated: '100', executedValue: '14000.00' };
  test.each([
    { way: 'exercise', type: 'CALL', record: exercised, told: /Call .* bought 100 .* USD 14,000/ },
    { way: 'exercise', type: 'PUT', record: exercised, told: /Put .* sold 100 .* USD 14,000/ },
    { way: 'expiry', type: 'CALL', record: expired, told: /Call .* have received USD 2,/ },
    { way: 'expiry', type: 'PUT', record: expired, told: /Put .* have received USD 2,/ },
    { way: 'assignment', type: 'CALL', record: assigned, told: /have sold 100 .* USD 14,000/ },
    { way: 'assignment', type: 'PUT', record: assigned, told: /have bought 100 .* USD 14,000/ },
  ])('an $way of a $type is told, and changes no profit', async ({ way, type, record, told }) => {
    const { backend, get, portfolioId, order, exercise, end, wait } = await choose(type);
    // Adds the gains of what is still held to those already realized. At its end a contract may
    // only move its worth from one to the other, or into the cost of shares; if its price were
    // dropped or counted twice, the sum would jump.
    const profit = async () => {
      const { activeHoldings, realizedPnL } = await get('FETCH_PORTFOLIO_HOLDINGS_V2');
      return [
        ...activeHoldings.map(({ currentVal, cost }: Holding) => currentVal - cost),
        ...realizedPnL.map((one: { profit: string }) => Number(one.profit)),
      ].reduce((sum, amount) => sum + amount, 0);
    };
    await order(way === 'assignment' ? 'SELL' : 'BUY');
    wait();
    if (way === 'exercise') await exercise();
    // One second before the end, with any exercise already ordered, so that the two sums differ by
    // little else than the end itself.
    backend.clock.set(end - 1000);
    const before = await profit();
    backend.clock.set(end);
    // Prices move a little in a second. The contract has cost, or brought, far more.
    expect(Math.abs((await profit()) - before)).toBeLessThan(50);
    const orders = { portfolioId, status: 'EXECUTED', size: '1' };
    // The latest order alone is compared. The filter for EXECUTED has to let through an order
    // whose status is EXERCISED as well.
    expect(await get('FETCH_ORDERS_BY_PAGE', orders)).toMatchObject([record]);
    expect((await get('FETCH_NOTIFICATIONS'))[0].body).toMatch(told);
  });

  test.each([
    ['BUY', 'EN', / has expired and was worth nothing\.$/],
    ['SELL', 'EN', / has expired and was worth nothing\.$/],
    ['BUY', 'ZH_HK', / 已到期，價值為零。$/],
  ] as const)('without any worth is told too (%s, %s)', async (side, language, body) => {
    const { backend, get, owned, order, end } = await choose('CALL');
    // The language must be set before the contract ends, since the text of the notice is checked
    // in that language.
    backend.customer('daniel').language = language;
    await order(side);
    backend.clock.set(end - 1000);
    // Far below the strike of 140, so the call is worth nothing, and so late that the price can't
    // recover.
    backend.prices.set('NVDA:US', 50);
    const { length: before } = owned().orders;
    backend.clock.set(end);
    const [notice] = await get('FETCH_NOTIFICATIONS');
    expect(notice).toMatchObject({
      type: 'OPTION_POSITION_EXPIRY',
      body: expect.stringMatching(body),
    });
    // Nothing was bought or sold.
    expect(owned().orders).toHaveLength(before);
  });

  test.each(['exercise', 'expiry'])('an %s is no trade of the day or the month', async (way) => {
    const { backend, get, app, portfolioId, order, exercise, end, wait } = await choose('CALL');
    const counts = async () => {
      const path = { portfolioId, exchanges: 'US' };
      const { US } = (await app('FETCH_COMMISSION_DATA', {}, { path })).body;
      return [(await get('FETCH_PDT_DATA')).dayTradeCount, US.remainingFreeTrades];
    };
    // The purchase falls in the contract's last hour, so it is bought and gone on one day, which
    // would look like a day trade if its end counted as a sale.
    wait();
    const before = await counts();
    await order('BUY');
    if (way === 'exercise') await exercise();
    backend.clock.set(end);
    expect(await counts()).toEqual(before);
  });

  test.each(['BUY', 'SELL'])('a %s that it overtakes is cancelled', async (side) => {
    const { backend, order, end, wait, owned } = await choose('PUT');
    await order('BUY');
    const [bought] = owned().orders.at(-1)?.parts ?? [];
    wait();
    backend.clock.set(end - 1000);
    // Sent one second before the end; the five seconds that order then waits run past it, so the
    // contract ends while this order is still open.
    await order(side);
    const last = owned().orders.filter(({ parts }) => parts[0]?.asset === bought?.asset);
    // The first is the purchase, the second the order that came too late, and the third the sale
    // by which the contract itself is settled.
    expect(last.map(({ status }) => status)).toEqual(['EXECUTED', 'CANCELLED', 'EXECUTED']);
    // In an array the asset's id is taken as one key; a plain string would be split at its dots.
    expect(owned().positions).not.toHaveProperty([bought?.asset ?? '']);
  });

  test('brings shares that pay dividends like all others', async () => {
    const { backend, get, order, end, wait } = await choose('PUT', 'SPY', 60);
    const paid = async () =>
      (await get('FETCH_DIVIDENDS')).filter(({ ticker }: { ticker: string }) => ticker === 'SPY');
    // Selling the put is what brings the shares: it ends below its strike and is assigned, so he
    // has to buy 100.
    await order('SELL');
    wait();
    backend.clock.set(end);
    expect(await paid()).toEqual([]);
    // Longer than a quarter, the interval at which this fund pays, so at least one dividend falls
    // within it.
    backend.clock.advance('100 days');
    expect(await paid()).not.toEqual([]);
  });
});
