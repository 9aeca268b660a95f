/*
 * Tests of orders and recurring buys, run against a simulated backend with a clock and prices the
 * tests set themselves. `start` builds a new backend, logs one customer in and returns helpers
 * that share that backend, so a test sees what its own earlier calls did. Requests go through
 * `app` by endpoint key, while `backend` changes the world directly: `clock` moves time, `prices`
 * sets a quote and `situation` puts the customer into a named state. The usual course is to set
 * the scene, place an order, move the clock and then read status, units or cash. The order of
 * these steps matters, since a price or a situation set before or after the clock moves can change
 * which orders are filled.
 */
import type { Currency } from '@/constants/countries';
import { EXCHANGE_CURRENCY } from '@/constants/money';
import type { ExchangeEnum } from '@/constants/trade';
import { createBackend } from '@backend/index';
import { logIn } from '@backend/testing';
import type { WorldOptions } from '@backend/world';

// Orders and recurring buys. What becomes of options, and of an account in time, stands in `brokerage.test.ts`.

type Cash = Record<Currency, number>;

/**
 * A call without options takes the backend's own defaults, its opening hours among them, and a
 * call without an id logs in as `mei`. The helpers below are closures over this one backend and
 * customer, so a test that needs another customer has to call it again and gets a separate world.
 */
async function start(id = 'mei', options?: Partial<WorldOptions>) {
  const backend = createBackend(options);
  const app = await logIn(backend, id);
  const portfolioId = backend.customer(id).brokeragePortfolioId ?? '';
  // Whatever placeholders a path has.
  const path = { portfolioId, currency: 'USD', exchange: 'US', page: '0', limit: '50' };
  // Returns the body and drops the HTTP status, so a test that cares about a refusal calls `app`
  // itself. `more` is spread last and can replace a default of the path, such as `exchange`, or
  // add a placeholder such as `orderId`.
  const get = async (key: string, query?: Record<string, string>, more?: object) =>
    (await app(key, undefined, { path: { ...path, ...more }, query })).body;
  // Spread ahead of the draft in both `estimate` and `place`, so a draft with its own `side` or
  // `country` wins over these.
  const terms = { portfolioId, side: 'BUY', country: 'US' };
  const estimate = async (draft: object) =>
    (await app('FETCH_ORDER_ESTIMATE', { ...terms, ...draft })).body;
  // Returns the whole response and leaves the clock alone, which lets a test look at an order
  // before it is filled. The draft has to bring `units` or `value`, as neither has a default.
  const place = (draft: object) =>
    app('PLACE_ORDER', {
      ...terms,
      clientId: 'TAVREL',
      ticker: 'AAPL',
      orderType: 'MARKET',
      ...draft,
    });
  const statusOf = async (orderId: string) =>
    (await get('FETCH_ORDER_DETAILS', undefined, { orderId })).status;
  /** What becomes of an order within seconds, or why it is refused. */
  const order = async (draft: object) => {
    // Gives back either the refusal text or the later status, so one `expect` can check both kinds
    // of outcome. The clock moves on just when the order was accepted: after a refusal the time is
    // still the same, and orders placed earlier are still waiting.
    const { status, body } = await place(draft);
    if (status !== 200) return body.message;
    backend.clock.advance('5 seconds');
    return statusOf(body.id);
  };
  // Read from the backend's own books and not through an endpoint, and therefore without `await`.
  // A currency that isn't there counts as 0, so that differences before and after can be taken
  // without checks.
  const cash = (): Cash => {
    const all = backend.possessions(id).cash;
    const of = (currency: Currency) => Number(all[currency] ?? 0);
    return { USD: of('USD'), SGD: of('SGD'), HKD: of('HKD'), AUD: of('AUD') };
  };
  const free = async (): Promise<Cash> => get('FETCH_WITHDRAWABLE_BALANCE');
  // A ticker missing from the holdings counts as 0 units, which makes a position that was closed
  // and one that never existed look alike.
  const unitsOf = async (ticker: string): Promise<number> =>
    (await get('FETCH_HOLDINGS')).holdings.find((one: { ticker: string }) => one.ticker === ticker)
      ?.units ?? 0;
  /** One that Daniel doesn't hold, at about the price of its share. */
  const contract = async (type: string): Promise<{ ticker: string }> => {
    const query = { ticker: 'NVDA', country: 'US' };
    // The chain is asked twice: first without a date to learn the expiry dates, then for the
    // second of them. The result is the fifth contract of the wanted type on that date, and
    // `undefined` if there are fewer.
    const [, expiryDate] = (await get('OPTIONS_CHAIN', query)).expiryDates;
    const { contracts } = await get('OPTIONS_CHAIN', { ...query, expiryDate });
    return contracts.filter((one: { type: string }) => one.type === type)[4];
  };
  return {
    backend,
    app,
    portfolioId,
    get,
    estimate,
    place,
    statusOf,
    order,
    cash,
    free,
    unitsOf,
    contract,
  };
}

/** Whatever he orders is filled within seconds. */
const openDaniel = () => start('daniel', { hours: 'always' });

test('a market order is filled at the live price and paid for', async () => {
  const { backend, get, place, statusOf, unitsOf } = await start();
  const before = await unitsOf('AAPL');
  const power = Number((await get('FETCH_BUYING_POWER')).buyingPower);
  const { body } = await place({ units: '2' });
  expect(body).toMatchObject({ status: 'PENDING', orderType: 'MARKET_SHARE', units: '2' });
  // The money is set aside when the order is placed, while the units arrive later. Two shares at
  // more than 200 each must lower the buying power by over 400 before anything has been filled.
  expect(Number((await get('FETCH_BUYING_POWER')).buyingPower)).toBeLessThan(power - 400);
  expect(await unitsOf('AAPL')).toBe(before);
  backend.clock.advance('3 seconds');
  expect(await statusOf(body.id)).toBe('EXECUTED');
  expect(await unitsOf('AAPL')).toBe(before + 2);
  // The newest notification comes first, so the one about this order is at the head of the list.
  // Its `refId` is the order's id with `order-` in front.
  const [notice] = await get('FETCH_NOTIFICATIONS');
  expect(notice).toMatchObject({ type: 'ORDER_BUY_SUCCESS', refId: `order-${body.id}` });
});

test('an order for an amount comes to the amount and its fees', async () => {
  const { backend, app, portfolioId } = await start();
  // Has to come before the estimate, which would otherwise show a free trade. With a fee of 1.00,
  // an order for 500 comes to 501.00: the fee is added to the amount, not taken out of it.
  backend.situation('free trades used up', 'mei');
  const order = { side: 'BUY', ticker: 'AAPL', country: 'US', value: '500' };
  const { body } = await app('FETCH_ORDER_ESTIMATE', { portfolioId, ...order });
  expect(body).toMatchObject({ estimatedTxnValue: '501.00', platformFees: '1.00' });
});

test('what a customer can’t pay for, doesn’t have or may not trade is refused', async () => {
  const { place } = await start();
  // One backend serves the whole list. The cases differ in their reason: too expensive, zero
  // units, more than is held, 150 where a Singapore lot has 100, a share that needs a review
  // first, an unknown ticker, and a limit order without a price. Each must answer 400 with a text
  // to show, not fail in some other way.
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
  // An hour in which nothing happens shows that the order really waits. The pause then takes it
  // past its wait, and the last 3 seconds give the fill itself time.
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
  // The order was left alone while the price was above its 200. At 199 it may be filled, and the
  // executed price is checked against the limit, not against 199, because the limit is what the
  // customer was promised.
  backend.prices.set('AAPL:US', 199);
  backend.clock.advance('3 seconds');
  const filled = await app('FETCH_ORDER_DETAILS', undefined, {
    path: { portfolioId, orderId: body.id },
  });
  expect(filled.body).toMatchObject({ status: 'EXECUTED', unitsAllocated: '3' });
  expect(Number(filled.body.executedPrice)).toBeLessThanOrEqual(200);

  // The same order with a price of 100 that isn't reached, and `GTD` in place of `GTC`, so it runs
  // out within the day.
  const { body: late } = await place({ ...order, price: 100, timeInForce: 'GTD' });
  backend.clock.advance('1 day');
  const expired = await app('FETCH_ORDER_DETAILS', undefined, {
    path: { portfolioId, orderId: late.id },
  });
  const [{ message }] = expired.body.statusMessages;
  expect([expired.body.status, message]).toEqual(['CANCELLED', expect.stringMatching(/in time/)]);
  // The notice must say the same as the order's own status message, and carry the moment of expiry
  // as its time, not the later moment to which the test moved the clock.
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
  // Raised between the two parts: 3 seconds at 1.60 fill the first 600 of 1200, then 1.94 is above
  // the limit of 1.64. An hour at that price must not add a single share, and the rest follows
  // when the price is back at 1.60.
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
  // At 260 the sale with a limit of 250 could be filled at once, so the halt has to come before
  // the clock moves. While trading is halted the price falls to 200. Once sales are allowed again,
  // the order must look at the price of now and not at the one it met before the halt.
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
  // Asked twice on purpose: a repeated cancellation is answered with 200 again and changes
  // nothing. The order passes through `PENDING_CANCELLATION` and ends seconds later with a status
  // of its own, which tells that its first part was filled and stays.
  const cancel = () => app('CANCEL_ORDER', undefined, { path: { portfolioId, orderId: body.id } });
  expect((await cancel()).status).toBe(200);
  expect(await statusOf(body.id)).toBe('PENDING_CANCELLATION');
  expect((await cancel()).status).toBe(200);
  backend.clock.advance('5 seconds');
  expect(await statusOf(body.id)).toBe('PARTIALLY_FILLED_CANCELLED');
});

test('half of a large order is still whole lots', async () => {
  const { backend, place, unitsOf } = await start();
  // Takes the clock into the opening hours of Singapore, without which the order would wait and no
  // units would arrive.
  backend.clock.advance('12 hours');
  backend.prices.set('D05:SG', 1);
  const before = await unitsOf('D05');
  const order = { ticker: 'D05', country: 'SG', orderType: 'LIMIT', units: 1100, price: 1 };
  expect((await place({ ...order, timeInForce: 'GTC' })).status).toBe(200);
  backend.clock.advance('3 seconds');
  // Half of 1100 is 550, which isn't a multiple of the lot of 100, so the first part is rounded
  // down to 500.
  expect((await unitsOf('D05')) - before).toBe(500);
});

test.each([
  ['the last free trade', '0.00', 1],
  ['the minimum fee', '1.00', 0],
])('an order that is filled in two parts takes %s once', async (_name, platformFees, free) => {
  const { backend, app, portfolioId, place } = await start();
  const path = { portfolioId, exchanges: 'US' };
  const { US } = (await app('FETCH_COMMISSION_DATA', {}, { path })).body;
  // Uses up free trades with tiny orders until `free` of them are left. With 3 remaining and
  // `free` at 1 it places two orders, and the large one takes the last. With `free` at 0 it places
  // three, and the large one pays the minimum.
  for (let left = US.remainingFreeTrades; left > free; left -= 1) await place({ units: 0.1 });
  backend.clock.advance('3 seconds');
  backend.prices.set('SNDL:US', 1);
  const draft = { portfolioId, side: 'BUY', ticker: 'SNDL', country: 'US', units: 1200, price: 1 };
  const order = { ...draft, orderType: 'LIMIT', timeInForce: 'GTC' };
  expect((await app('FETCH_ORDER_ESTIMATE', order)).body).toMatchObject({ platformFees });
  const { body } = await place(order);
  // One step of the clock for each part. Afterwards the fee must still be the one of the estimate:
  // a fee taken per part would give 2.00 in the second case, and 1.00 in the first if the second
  // part found no free trade left.
  backend.clock.advance('3 seconds');
  backend.clock.advance('3 seconds');
  const paid = await app('FETCH_ORDER_DETAILS', undefined, {
    path: { portfolioId, orderId: body.id },
  });
  expect(paid.body).toMatchObject({ status: 'EXECUTED', platformFees });
});

test('orders that wait for the market have taken their free trades', async () => {
  const { backend, app, portfolioId, place } = await start();
  // Moves to a time at which the US market is closed, so that the orders below pile up and are
  // filled together later.
  backend.clock.advance('8 hours');
  const path = { portfolioId, exchanges: 'US' };
  const { US } = (await app('FETCH_COMMISSION_DATA', {}, { path })).body;
  // It is filled first, and takes none from them.
  const limit = { orderType: 'LIMIT', price: 100, timeInForce: 'GTC' };
  await place({ ticker: 'KO', country: 'US', units: 1, ...limit });
  const order = { side: 'BUY', ticker: 'AAPL', country: 'US', units: 0.1 };
  const fees: [string, string][] = [];
  // Counts down to 0 inclusive, so there is one order more than there are free trades. The
  // estimate is asked before each order is placed, because placing it takes a free trade and
  // changes the next estimate.
  for (let left = US.remainingFreeTrades; left >= 0; left -= 1) {
    const { body } = await app('FETCH_ORDER_ESTIMATE', { portfolioId, ...order });
    fees.push([(await place(order)).body.id, body.platformFees]);
  }
  expect(fees.at(-1)?.[1]).toBe('1.00');
  backend.clock.advance('1 day');
  // Each order must be charged what its own estimate said, whichever of them is filled first. This
  // fails if free trades are handed out when orders are filled and not when they are placed.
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
  // The last id of one page is the cursor for the next, and the order with that id isn't repeated.
  // The set of all ids below is as large as both pages together just when no order is on both.
  const next = await page({ status: 'EXECUTED,FAILED', size: '100', lastOrderId: first[4].id });
  expect(first).toHaveLength(5);
  expect(next[0].id).not.toBe(first[4].id);
  expect(new Set([...first, ...next].map(({ id }) => id)).size).toBe(first.length + next.length);
  // As a filter, `PENDING` stands for a group: orders that are submitted or scheduled belong to it
  // as well. A filter by the exact status would find one of these three.
  expect(await page({ status: 'PENDING' })).toMatchObject([
    { status: 'SUBMITTED' },
    { status: 'SCHEDULED' },
    { status: 'PENDING', orderType: 'LIMIT' },
  ]);
});

test('the cash that covers a put pays for buying it back, and for nothing else', async () => {
  const { backend, order, free, contract } = await openDaniel();
  const { ticker } = await contract('PUT');
  expect(await order({ side: 'SELL', ticker, units: 1 })).toBe('EXECUTED');
  // Takes the free cash but leaves what covers the sold put, as the purchase further down shows.
  // That money can’t be withdrawn, nor spent on another share or on 200 contracts.
  backend.situation('balance zero', 'daniel');
  expect(await order({ ticker: 'KO', value: 50 })).toMatch(/buying power/);
  expect(await order({ ticker, units: 200 })).toMatch(/buying power/);
  expect(Number((await free()).USD)).toBe(0);
  expect(await order({ ticker, units: 1 })).toBe('EXECUTED');
  // Buying the contract back ends the obligation, so what is left of its cover becomes free to
  // withdraw.
  expect(Number((await free()).USD)).toBeGreaterThan(1000);
});

test('nothing is bought while documents are missing, but sold, and bought back', async () => {
  const { backend, app, portfolioId, place, order, unitsOf, contract } = await openDaniel();
  const { ticker } = await contract('PUT');
  expect(await order({ side: 'SELL', ticker, units: 1 })).toBe('EXECUTED');
  backend.situation('documents put off', 'daniel');

  expect(await order({ ticker: 'KO', value: 50 })).toMatch(/complete your documents/);
  // One contract would close the put that was sold, but the second would be a new purchase, and so
  // the whole order is refused.
  expect(await order({ ticker, units: 2 })).toMatch(/complete your documents/);
  const weekly = { portfolioId, value: 50, recurrenceRule: 'FREQ=WEEKLY;BYDAY=MO' };
  const recurring = { ...weekly, ticker: { symbol: 'KO', country: 'US' } };
  const { body } = await app('CREATE_RECURRING_BUY_DATA', recurring);
  expect(body.message).toMatch(/complete your documents/);

  // Placed with `place`, because `order` would move the clock and fill it. While this purchase
  // waits it already accounts for the one contract that was sold, so a second one counts as new
  // and is refused. Since a refusal doesn't move time, the clock is advanced by hand afterwards.
  expect((await place({ ticker, units: 1 })).status).toBe(200);
  expect(await order({ ticker, units: 1 })).toMatch(/complete your documents/);
  backend.clock.advance('5 seconds');
  expect(await unitsOf(ticker)).toBe(0);
  expect(await order({ side: 'SELL', ticker: 'AAPL', units: 1 })).toBe('EXECUTED');
});

test.each([
  ['olivia', 'BHP', 'AU', 200],
  ['olivia', 'D05', 'SG', 400],
  ['mei', 'D05', 'SG', 200],
  ['mei', 'BHP', 'AU', 400],
])('%s, who asks to buy %s:%s, is answered %d', async (who, ticker, country, answer) => {
  const backend = createBackend();
  const app = await logIn(backend, who);
  const portfolioId = backend.customer(who).brokeragePortfolioId ?? '';
  // Three answers have to agree for the same customer and share: the flag that the app shows, the
  // order and the recurring buy. If one of them used a rule of its own, a customer could be
  // offered something that is then refused, or get it by a detour.
  const { body } = await app('SECURITY_META', undefined, {
    path: { investorId: who },
    query: { symbol: ticker, exchange: country },
  });
  expect(body.isBuyable).toBe(answer === 200);

  const order = { portfolioId, ticker, country, side: 'BUY', units: 100 };
  expect((await app('PLACE_ORDER', order)).status).toBe(answer);
  const monthly = { value: 1000, recurrenceRule: 'FREQ=MONTHLY;BYMONTHDAY=15' };
  const recurring = { ...monthly, portfolioId, ticker: { symbol: ticker, country } };
  expect((await app('CREATE_RECURRING_BUY_DATA', recurring)).status).toBe(answer);
});

test('a contract is sold whole, also when it is held', async () => {
  const { order, contract } = await openDaniel();
  const { ticker } = await contract('CALL');
  expect(await order({ ticker, units: 1 })).toBe('EXECUTED');
  expect(await order({ side: 'SELL', ticker, units: 0.5 })).toMatch(/whole/);
});

test('an order takes its money from where its estimate said, and records what it exchanged', async () => {
  const { backend, app, portfolioId, get, estimate, order, cash, contract } = await openDaniel();
  // Brings in Singapore dollars as a second source of money. The day that follows lets the deposit
  // arrive before the US dollars are set.
  const deposit = { amount: 30_000, currency: 'SGD', transferType: 'PAYNOW' };
  await app('CONFIRM_DEPOSIT', deposit, { path: { portfolioId } });
  backend.clock.advance('1 day');
  backend.situation('settled dollars of 10,000', 'daniel');

  // He waits for a price with some of his dollars. The cover of a put takes the others.
  const early = { ticker: 'KO', orderType: 'LIMIT', units: 100, price: 30, timeInForce: 'GTC' };
  expect(Object.keys((await estimate(early)).estimatedFundsUsed)).toEqual(['USD']);
  expect(await order(early)).toBe('PENDING');
  const { ticker } = await contract('PUT');
  expect(await order({ side: 'SELL', ticker, units: 1 })).toBe('EXECUTED');

  const before = cash();
  const late = { ticker: 'AAPL', value: 500 };
  // The limit order holds 3,000 dollars and the put's cover the others, so these 500 dollars have
  // to come from SGD. The estimate is taken before the order, from the same balances that the
  // order then meets.
  const { estimatedFundsUsed } = await estimate(late);
  expect(Object.keys(estimatedFundsUsed)).toEqual(['SGD']);
  expect(await order(late)).toBe('EXECUTED');
  const taken = before.SGD - cash().SGD;
  // The estimate may differ a little from what is taken, because seconds pass before the fill. The
  // conversion record below must show the exact amount.
  expect(Math.abs(taken - estimatedFundsUsed.SGD)).toBeLessThan(1);
  const [latest] = Object.values<object[]>(await get('CONVERSION_HISTORY')).flat();
  expect(latest).toMatchObject({ fromCurrency: 'SGD', fromAmount: taken, toCurrency: 'USD' });

  // Below the limit of 30, so the early order is filled last of the three. It is the third from
  // the end of the list, since the put and the Apple order were placed after it. The SGD balance
  // mustn't move any more: this order pays with the dollars its estimate named, although there is
  // SGD to take.
  backend.prices.set('KO:US', 29);
  backend.clock.advance('1 minute');
  expect(backend.possessions('daniel').orders.at(-3)).toMatchObject({ status: 'EXECUTED' });
  expect(before.SGD - cash().SGD).toBe(taken);
});

test.each<[ExchangeEnum, string, number]>([
  ['US', 'AAPL', 80],
  ['US', 'AAPL', 60_000],
  ['SG', 'D05', 4000],
  ['HK', '0700', 70_000],
  ['UCITS', 'CSPX', 3000],
])(
  'the buying power in %s covers an order for %s and its fees: %i',
  async (exchange, ticker, amount) => {
    const { backend, app, portfolioId, get, place } = await openDaniel();
    // Without free trades and without other cash, the buying power comes from the deposit alone
    // and has to leave room for the fees.
    for (const name of ['free trades used up', 'balance zero']) backend.situation(name, 'daniel');
    const currency = EXCHANGE_CURRENCY[exchange];
    const deposit = { amount, currency: 'USD', transferType: 'PAYNOW' };
    await app('CONFIRM_DEPOSIT', deposit, { path: { portfolioId } });
    backend.clock.advance('1 hour');
    const power = await get('FETCH_BUYING_POWER', undefined, { exchange, currency });
    const { LIMIT, MARKET_VALUE } = power.buyingPowerByOrderType;
    const limit = { orderType: 'LIMIT', units: 1000, timeInForce: 'GTC' };
    // The highest price in whole cents at which 1000 units fit. With a power of 3999 it is
    // floor(399.9) / 100 = 3.99, which makes 3990. Rounding down keeps the order within the power,
    // and 1000 units are whole lots.
    const whole = { ...limit, price: Math.floor(LIMIT / 10) / 100 };
    const drafts = [whole, { value: MARKET_VALUE }];
    for (const draft of drafts) {
      const { body } = await place({ ticker, country: exchange, ...draft });
      expect(body).toMatchObject({ status: expect.stringMatching(/PENDING|SUBMITTED/) });
      // Releases the money of the first draft. The 5 seconds let the cancellation finish,
      // otherwise the second draft would find its funds still taken.
      await app('CANCEL_ORDER', undefined, { path: { portfolioId, orderId: body.id } });
      backend.clock.advance('5 seconds');
    }
  },
);

test('a sale for an amount leaves the shares that others need', async () => {
  const { backend, place, order, unitsOf, contract } = await openDaniel();
  backend.prices.set('NVDA:US', 100);
  expect(await order({ ticker: 'NVDA', units: 50 })).toBe('EXECUTED');
  const { ticker } = await contract('CALL');
  expect(await order({ side: 'SELL', ticker, units: 1 })).toBe('EXECUTED');
  const held = await unitsOf('NVDA');
  // The awaits in the list below run one after another, so each sale meets the ones before it. At
  // a price of 100 the sale for 2000 needs 20 shares. With 31 more it would be 51, over the 50
  // that the sold call leaves free, while 29 make 49.
  const sell = async (size: object) =>
    (await place({ side: 'SELL', ticker: 'NVDA', ...size })).status;
  expect([
    await sell({ value: 2000 }),
    await sell({ units: 31 }),
    await sell({ units: 29 }),
  ]).toEqual([200, 400, 200]);
  // It would take twice as many now.
  backend.prices.set('NVDA:US', 50);
  backend.clock.advance('5 seconds');
  // At 50 the sale for 2000 would take 40 shares, which with the other 29 makes 69. Just 50 go, so
  // the sale for an amount gets the 21 that are left. The shares behind the sold call stay, and a
  // further sale for 10 finds nothing.
  expect(held - (await unitsOf('NVDA'))).toBe(50);
  expect(await sell({ value: 10 })).toBe(400);
});

test('what he has from before ends on a day of trade, and is filled once its price is there', () => {
  const backend = createBackend({ now: '2026-12-23T09:20:00Z' });
  // Looks the order up again at each call, so that both checks below see its present state.
  const half = () =>
    backend.possessions('daniel').orders.find(({ parts }) => parts[0]?.asset === 'SNDL:US');
  // The six digits in a contract's ticker are its expiry date. What would end on 25 December 2026
  // or 1 January 2027, both holidays, has to end on a day with trade, here 24 December.
  expect(Object.keys(backend.possessions('daniel').positions).join()).toMatch(/261224[CP]/);
  expect(Object.keys(backend.possessions('daniel').positions).join()).not.toMatch(
    /(261225|270101)[CP]/,
  );
  expect(half()?.status).toBe('PARTIALLY_FILLED');
  // Brings the clock to 17:20 UTC, within the hours of the US market. The status is read straight
  // after the new price, without another step of the clock.
  backend.clock.advance('8 hours');
  backend.prices.set('SNDL:US', 0.5);
  expect(half()?.status).toBe('EXECUTED');
});

test.each([
  ['documents put off', 'mei', 'AAPL:US', /complete your documents/],
  ['trade blocked', 'mei', 'AAPL:US', /can’t buy anything/],
  ['Apple only to be sold', 'mei', 'AAPL:US', /Apple can only be sold/],
  ['Apple halted', 'mei', 'AAPL:US', /Trading in Apple is halted/],
  ['AU and crypto contracts to sign', 'olivia', 'BHP:AU', /sign the agreement for this market/],
] as const)('with "%s", %s can’t get %s in any way', async (situation, who, share, reason) => {
  const backend = createBackend({ hours: 'always' });
  const { positions } = backend.possessions(who);
  // In its last days a call that is worth something can be exercised.
  const call = Object.keys(positions).find((one) => /^AAPL\d{6}C/.test(one));
  if (call) {
    // Reads the date out of the ticker: `AAPL260320C…` becomes 2026-03-20. The clock then goes to
    // two days before it, as 172,800,000 ms are 48 hours, and at 400 the call is worth exercising.
    // Otherwise an exercise could be refused for another reason than the one under test.
    const expiry = call.replace(/^AAPL(..)(..)(..).*/, '20$1-$2-$3');
    backend.clock.set(Date.parse(expiry) - 172_800_000);
    backend.prices.set('AAPL:US', 400);
  }
  backend.situation(situation, who);
  const app = await logIn(backend, who);
  const portfolioId = backend.customer(who).brokeragePortfolioId;
  // Returns the message of the refusal. An accepted order has none, so `toMatch` fails on it.
  const order = async (id: string, draft: object) => {
    const [ticker, country] = id.split(':');
    return (await app('PLACE_ORDER', { portfolioId, ticker, country, units: 1, ...draft })).body
      .message;
  };
  expect(await order(share, { side: 'BUY' })).toMatch(reason);
  const [symbol, country] = share.split(':');
  const daily = { portfolioId, value: 500, recurrenceRule: 'FREQ=DAILY' };
  const { body } = await app('CREATE_RECURRING_BUY_DATA', {
    ...daily,
    ticker: { symbol, country },
  });
  expect(body.message).toMatch(reason);
  if (!call) return;
  expect(await order(call, { side: 'BUY' })).toMatch(reason);
  // Exercising a call is sent as a sale but brings in shares, so it has to meet the same refusal
  // as a purchase.
  const exercise = { side: 'SELL', orderType: 'EXERCISE_DERIVATIVE' };
  expect(await order(call, exercise)).toMatch(reason);
});

test('while day trading is paused, nothing is bought and sold on one day', async () => {
  const { backend, get, order } = await openDaniel();
  backend.situation('no holdings', 'daniel');
  backend.clock.advance('1 day');
  // The fourth in a week.
  expect(await order({ ticker: 'KO', units: 1 })).toBe('EXECUTED');
  expect(await order({ side: 'SELL', ticker: 'KO', units: 1 })).toBe('EXECUTED');
  expect(await get('FETCH_PDT_DATA')).toMatchObject({ dayTradeCount: 4, isBlocked: true });
  // Buying is still allowed while day trading is paused. What is refused is selling the same share
  // on that day, and the next day the same sale goes through.
  expect(await order({ ticker: 'AAPL', units: 2 })).toBe('EXECUTED');
  const early = { side: 'SELL', ticker: 'AAPL', units: 1 };
  expect(await order(early)).toMatch(/sell Apple again on the next trading day/);
  backend.clock.advance('1 day');
  expect(await order(early)).toBe('EXECUTED');
});

test('an order for a share that is halted says what it waits for', async () => {
  const { backend, place, get } = await openDaniel();
  const bid = { ticker: 'AAPL', orderType: 'LIMIT', units: 1, price: 100, timeInForce: 'GTC' };
  const { body } = await place(bid);
  backend.situation('Apple halted', 'daniel');
  // The order was placed before the halt, so the message comes from the state of the share at the
  // time of asking and not from what was stored with the order.
  const [told] = (await get('FETCH_ORDER_DETAILS', undefined, { orderId: body.id })).statusMessages;
  expect(told.message).toMatch(/Apple can’t be traded/);
});

test('an order lists no more fees than were taken', async () => {
  const { backend, place, get, order, cash } = await openDaniel();
  backend.situation('no holdings', 'daniel');
  backend.prices.set('SNDL:US', 0.5);
  expect(await order({ ticker: 'SNDL', units: 1 })).toBe('EXECUTED');
  // Comes after the purchase, which needs money, and before the sale, so that nothing but the
  // proceeds can pay the fee. One share at 0.50 brings 0.50, the fee is cut to that, and the cash
  // ends at exactly 0, not below.
  backend.situation('balance zero', 'daniel');
  const { body } = await place({ side: 'SELL', ticker: 'SNDL', units: 1 });
  backend.clock.advance('5 seconds');
  const sale = await get('FETCH_ORDER_DETAILS', undefined, { orderId: body.id });
  expect([sale.executedValue, sale.platformFees, cash().USD]).toEqual(['0.50', '0.50', 0]);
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
  // Relies on the order just checked: the list is sorted by the next date, so the daily one comes
  // first and the weekly one second.
  const [daily, weekly] = await all();
  const path = { portfolioId, recurringOrderId: weekly?.recurringOrderId ?? '' };
  const skip = async (skipDate: string) =>
    (await app('SKIP_RECURRING_BUY_DATA', { skipDate }, { path })).status;
  // The second request is the first one again, after a lost answer.
  const dates = ['2026-03-09', '2026-03-09', '2026-03-10', '2026-03-23'];
  // The repeated date gets 200 but doesn't skip a second week, as the next run stays on 16 March.
  // The 10th is no day of this schedule, and the 23rd is one, but not the next, so both get 400.
  expect(await Promise.all(dates.map(skip))).toEqual([200, 200, 400, 400]);
  expect(await nextOf('VAS')).toBe('2026-03-16');

  const before = await unitsOf('VOO');
  backend.clock.advance('1 day');
  expect(await unitsOf('VOO')).toBeGreaterThan(before);
  expect(await nextOf('VOO')).toBe('2026-03-06');
  const remove = { path: { portfolioId, recurringOrderId: daily?.recurringOrderId ?? '' } };
  await app('DELETE_RECURRING_BUY_DATA', undefined, remove);
  // Measured after the deletion, so that two more days without a purchase can be told from the
  // ones made before.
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
  // Skipped first, so that sending the same rule again has something to spoil. If an update began
  // the schedule anew, the skipped 16 March would come back in place of 15 April.
  await app('SKIP_RECURRING_BUY_DATA', { skipDate: recurrences.first }, { path });
  expect([recurrences.first, await change(monthly)]).toEqual(['2026-03-16', '2026-04-15']);

  // Nearly a month after the last purchase.
  backend.clock.set('2026-04-14T15:00:00Z');
  const before = await unitsOf('VOO');
  // The new rule would allow a purchase on 14 April as well, but it starts on the 15th. After one
  // hour nothing is bought, after another day it is.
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
  // 25 December 2026 and 1 January 2027 are Fridays without trade, so both runs move to the Monday
  // after. The date that is shown is also the one to send when skipping.
  expect(recurrences).toEqual({ first: '2026-12-28', second: '2027-01-04' });
  const path = { portfolioId, recurringOrderId };
  const { status } = await app('SKIP_RECURRING_BUY_DATA', { skipDate: '2026-12-28' }, { path });
  expect([status, (await next()).recurrences.first]).toEqual([200, '2027-01-04']);
  backend.clock.set('2027-01-04T18:00:00Z');
  const bought = backend.possessions('daniel').orders.filter(({ value }) => Number(value) === 50);
  // Just one order with this value exists, since the run of 28 December was skipped. It was placed
  // at 14:30 UTC, when the New York market opens in winter, although the clock jumped straight to
  // 18:00.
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
  // The same request is sent before and after, so the review alone makes the difference.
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
  // Kept to compare with at the end: a refused rule must neither add a recurring buy nor alter the
  // existing one. The rules fail in different ways: no rule at all, 30 February, which no year
  // has, a single run, and a frequency of seconds.
  const before = await orders();
  const [{ recurringOrderId }] = before;
  const buy = { portfolioId, value: 300, recurrenceRule };
  const ticker = { symbol: 'VOO', country: 'US' };
  expect((await app('CREATE_RECURRING_BUY_DATA', { ...buy, ticker })).status).toBe(400);
  expect((await app('UPDATE_RECURRING_BUY_DATA', { ...buy, recurringOrderId })).status).toBe(400);
  expect(await orders()).toEqual(before);
});

test.each([
  [9990, false],
  [10_000, true],
])('a recurring buy needs its fees, too: %i of 10,000', async (value, isShort) => {
  const { backend, app, portfolioId, get } = await openDaniel();
  // The balance is emptied before the 10,000 are set, so no other money can help. 9990 leaves 10
  // dollars for the fees, while 10,000 leaves none and is reported as too little.
  for (const name of ['free trades used up', 'balance zero', 'settled dollars of 10,000'])
    backend.situation(name, 'daniel');
  const ticker = { symbol: 'AAPL', country: 'US' };
  await app('CREATE_RECURRING_BUY_DATA', {
    portfolioId,
    ticker,
    value,
    recurrenceRule: 'FREQ=WEEKLY;BYDAY=MO',
  });
  expect((await get('UPCOMING_RECURRING_BUY_DATA')).isBalanceInsufficient).toBe(isShort);
});

test('a recurring buy gets nothing that couldn’t be ordered, either', async () => {
  const { backend, app, portfolioId, contract } = await openDaniel();
  const buy = (symbol: string) =>
    app('CREATE_RECURRING_BUY_DATA', {
      portfolioId,
      ticker: { symbol, country: 'US' },
      value: 5000,
      recurrenceRule: 'FREQ=DAILY',
    });
  expect((await buy((await contract('CALL')).ticker)).body.message).toMatch(/options/);

  expect((await buy('AAPL')).status).toBe(200);
  // The recurring buy was accepted while Apple could still be bought. Its later runs have to check
  // again, and the filter by its value of 5000 shows that no order came of them.
  backend.situation('Apple only to be sold', 'daniel');
  backend.clock.advance('2 days');
  const ordered = backend
    .possessions('daniel')
    .orders.filter(({ value }) => Number(value) === 5000);
  expect(ordered).toEqual([]);
});

/**
 * An action gets the generator handed in and takes its random choices from there, which keeps a
 * whole run repeatable.
 */
type Action = (chance: (below: number) => number) => Promise<unknown>;

test('whatever a customer does, nothing appears or gets lost', async () => {
  const { backend, app, portfolioId, place, get } = await start();
  const cash = { path: { portfolioId } };
  const managed = [100_101, 100_103, 100_105, 100_107, 100_108, 100_109];
  // The fallback isn't reached for a list with entries, since `chance` stays below its length. It
  // is there for the type of an indexed access.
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
      // Looked up afresh, because earlier steps may have filled or cancelled what was waiting.
      // This action returns nothing, so its answer isn't among the statuses that are collected.
      const [pending] = await get('FETCH_ORDERS_BY_PAGE', { portfolioId, status: 'PENDING' });
      if (pending && chance(2))
        await app('CANCEL_ORDER', undefined, { path: { portfolioId, orderId: pending.id } });
    },
    async (chance) =>
      backend.clock.advance(`${1 + chance(90)} ${pick(['seconds', 'hours'], chance)}`),
  ];
  let state = 7;
  const chance = (below: number) => {
    // A linear congruential generator with a fixed start, so that a failure comes back on the next
    // run. `Math.imul` keeps the low 32 bits and `>>> 0` makes them unsigned. From 7 the state
    // becomes 1,025,555,898, about 0.239 of 2 ** 32, and for 9 actions that gives index 2. The
    // result ranges from 0 to `below - 1`.
    state = (Math.imul(state, 1_664_525) + 1_013_904_223) >>> 0;
    return Math.floor((state / 2 ** 32) * below);
  };
  // A set, because it matters which statuses occur and not how often. A run in which nothing was
  // refused would fail as well.
  const statuses = new Set<number>();
  for (let step = 0; step < 250; step += 1) {
    const answer = await actions[chance(actions.length)]?.(chance);
    if (answer) statuses.add((answer as { status: number }).status);
    // No `expect` stands around the check, so it has to throw to make the test fail. Running it
    // along the way and not just at the end puts a failure within ten steps of its cause.
    if (step % 10 === 0) backend.check();
  }
  // Some of it was refused, none of it went wrong.
  expect(statuses).toEqual(new Set([200, 400]));
});
