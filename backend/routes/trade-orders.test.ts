import type { Currency } from '@/constants/countries';
import { EXCHANGE_CURRENCY } from '@/constants/money';
import type { ExchangeEnum } from '@/constants/trade';
import { createBackend } from '@backend/index';
import { logIn } from '@backend/testing';

type Cash = Record<Currency, number>;

const id = 'daniel';

/** Whatever he orders is filled within seconds. */
async function start() {
  const backend = createBackend({ hours: 'always' });
  const app = await logIn(backend, id);
  const portfolioId = backend.customer(id).brokeragePortfolioId ?? '';
  const path = { portfolioId, currency: 'USD', exchange: 'US', page: '0', limit: '50' };
  const get = async (key: string, query?: Record<string, string>, more?: object) =>
    (await app(key, undefined, { path: { ...path, ...more }, query })).body;
  const terms = { portfolioId, side: 'BUY', country: 'US' };
  const estimate = async (order: object) =>
    (await app('FETCH_ORDER_ESTIMATE', { ...terms, ...order })).body;
  const place = (draft: object) => app('PLACE_ORDER', { ...terms, ...draft });
  const order = async (draft: object) => {
    const { status, body } = await place(draft);
    if (status !== 200) return body.message;
    backend.clock.advance('5 seconds');
    return (await get('FETCH_ORDER_DETAILS', undefined, { orderId: body.id })).status;
  };
  const cash = (): Cash => {
    const all = backend.possessions(id).cash;
    const of = (currency: Currency) => Number(all[currency] ?? 0);
    return { USD: of('USD'), SGD: of('SGD'), HKD: of('HKD'), AUD: of('AUD') };
  };
  const free = async (): Promise<Cash> => get('FETCH_WITHDRAWABLE_BALANCE');
  const unitsOf = (asset: string) => Number(backend.possessions(id).positions[asset] ?? 0);
  /** One that he doesn't hold, at about the price of its share. */
  const contract = async (type: string): Promise<{ ticker: string }> => {
    const query = { ticker: 'NVDA', country: 'US' };
    const [, expiryDate] = (await get('OPTIONS_CHAIN', query)).expiryDates;
    const { contracts } = await get('OPTIONS_CHAIN', { ...query, expiryDate });
    return contracts.filter((one: { type: string }) => one.type === type)[4];
  };
  return { backend, app, portfolioId, get, estimate, place, order, cash, free, unitsOf, contract };
}

test('the cash that covers a put pays for buying it back, and for nothing else', async () => {
  const { backend, order, free, contract } = await start();
  const { ticker } = await contract('PUT');
  expect(await order({ side: 'SELL', ticker, units: 1 })).toBe('EXECUTED');
  backend.situation('balance zero', id);
  expect(await order({ ticker: 'KO', value: 50 })).toMatch(/buying power/);
  expect(await order({ ticker, units: 200 })).toMatch(/buying power/);
  expect(Number((await free()).USD)).toBe(0);
  expect(await order({ ticker, units: 1 })).toBe('EXECUTED');
  expect(Number((await free()).USD)).toBeGreaterThan(1000);
});

test('nothing is bought while documents are missing, but sold, and bought back', async () => {
  const { backend, app, portfolioId, place, order, unitsOf, contract } = await start();
  const { ticker } = await contract('PUT');
  expect(await order({ side: 'SELL', ticker, units: 1 })).toBe('EXECUTED');
  backend.situation('documents put off', id);

  expect(await order({ ticker: 'KO', value: 50 })).toMatch(/complete your documents/);
  expect(await order({ ticker, units: 2 })).toMatch(/complete your documents/);
  const weekly = { portfolioId, value: 50, recurrenceRule: 'FREQ=WEEKLY;BYDAY=MO' };
  const recurring = { ...weekly, ticker: { symbol: 'KO', country: 'US' } };
  const { body } = await app('CREATE_RECURRING_BUY_DATA', recurring);
  expect(body.message).toMatch(/complete your documents/);

  expect((await place({ ticker, units: 1 })).status).toBe(200);
  expect(await order({ ticker, units: 1 })).toMatch(/complete your documents/);
  backend.clock.advance('5 seconds');
  expect(unitsOf(`${ticker}:US`)).toBe(0);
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
  const { order, contract } = await start();
  const { ticker } = await contract('CALL');
  expect(await order({ ticker, units: 1 })).toBe('EXECUTED');
  expect(await order({ side: 'SELL', ticker, units: 0.5 })).toMatch(/whole/);
});

test('an order takes its money from where its estimate said, and records what it exchanged', async () => {
  const { backend, app, portfolioId, get, estimate, order, cash, contract } = await start();
  const deposit = { amount: 30_000, currency: 'SGD', transferType: 'PAYNOW' };
  await app('CONFIRM_DEPOSIT', deposit, { path: { portfolioId } });
  backend.clock.advance('1 day');
  backend.situation('settled dollars of 10,000', id);

  // He waits for a price with some of his dollars. The cover of a put takes the others.
  const early = { ticker: 'KO', orderType: 'LIMIT', units: 100, price: 30, timeInForce: 'GTC' };
  expect(Object.keys((await estimate(early)).estimatedFundsUsed)).toEqual(['USD']);
  expect(await order(early)).toBe('PENDING');
  const { ticker } = await contract('PUT');
  expect(await order({ side: 'SELL', ticker, units: 1 })).toBe('EXECUTED');

  const before = cash();
  const late = { ticker: 'AAPL', value: 500 };
  const { estimatedFundsUsed } = await estimate(late);
  expect(Object.keys(estimatedFundsUsed)).toEqual(['SGD']);
  expect(await order(late)).toBe('EXECUTED');
  const taken = before.SGD - cash().SGD;
  expect(Math.abs(taken - estimatedFundsUsed.SGD)).toBeLessThan(1);
  const [latest] = Object.values<object[]>(await get('CONVERSION_HISTORY')).flat();
  expect(latest).toMatchObject({ fromCurrency: 'SGD', fromAmount: taken, toCurrency: 'USD' });

  backend.prices.set('KO:US', 29);
  backend.clock.advance('1 minute');
  expect(backend.possessions(id).orders.at(-3)).toMatchObject({ status: 'EXECUTED' });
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
    const { backend, app, portfolioId, get, place } = await start();
    for (const name of ['free trades used up', 'balance zero']) backend.situation(name, id);
    const currency = EXCHANGE_CURRENCY[exchange];
    const deposit = { amount, currency: 'USD', transferType: 'PAYNOW' };
    await app('CONFIRM_DEPOSIT', deposit, { path: { portfolioId } });
    backend.clock.advance('1 hour');
    const power = await get('FETCH_BUYING_POWER', undefined, { exchange, currency });
    const { LIMIT, MARKET_VALUE } = power.buyingPowerByOrderType;
    const limit = { orderType: 'LIMIT', units: 1000, timeInForce: 'GTC' };
    const whole = { ...limit, price: Math.floor(LIMIT / 10) / 100 };
    const drafts = [whole, { value: MARKET_VALUE }];
    for (const draft of drafts) {
      const { body } = await place({ ticker, country: exchange, ...draft });
      expect(body).toMatchObject({ status: expect.stringMatching(/PENDING|SUBMITTED/) });
      await app('CANCEL_ORDER', undefined, { path: { portfolioId, orderId: body.id } });
      backend.clock.advance('5 seconds');
    }
  },
);

test.each([
  [9990, false],
  [10_000, true],
])('a recurring buy needs its fees, too: %i of 10,000', async (value, isShort) => {
  const { backend, app, portfolioId, get } = await start();
  for (const name of ['free trades used up', 'balance zero', 'settled dollars of 10,000'])
    backend.situation(name, id);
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
  const { backend, app, portfolioId, contract } = await start();
  const buy = (symbol: string) =>
    app('CREATE_RECURRING_BUY_DATA', {
      portfolioId,
      ticker: { symbol, country: 'US' },
      value: 5000,
      recurrenceRule: 'FREQ=DAILY',
    });
  expect((await buy((await contract('CALL')).ticker)).body.message).toMatch(/options/);

  expect((await buy('AAPL')).status).toBe(200);
  backend.situation('Apple only to be sold', id);
  backend.clock.advance('2 days');
  const ordered = backend.possessions(id).orders.filter(({ value }) => Number(value) === 5000);
  expect(ordered).toEqual([]);
});

test('a sale for an amount leaves the shares that others need', async () => {
  const { backend, place, order, unitsOf, contract } = await start();
  backend.prices.set('NVDA:US', 100);
  expect(await order({ ticker: 'NVDA', units: 50 })).toBe('EXECUTED');
  const { ticker } = await contract('CALL');
  expect(await order({ side: 'SELL', ticker, units: 1 })).toBe('EXECUTED');
  const held = unitsOf('NVDA:US');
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
  expect(held - unitsOf('NVDA:US')).toBe(50);
  expect(await sell({ value: 10 })).toBe(400);
});

test('what he has from before ends on a day of trade, and is filled once its price is there', () => {
  const backend = createBackend({ now: '2026-12-23T09:20:00Z' });
  const half = () =>
    backend.possessions(id).orders.find(({ parts }) => parts[0]?.asset === 'SNDL:US');
  expect(Object.keys(backend.possessions(id).positions).join()).toMatch(/261224[CP]/);
  expect(Object.keys(backend.possessions(id).positions).join()).not.toMatch(/(261225|270101)[CP]/);
  expect(half()?.status).toBe('PARTIALLY_FILLED');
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
    const expiry = call.replace(/^AAPL(..)(..)(..).*/, '20$1-$2-$3');
    backend.clock.set(Date.parse(expiry) - 172_800_000);
    backend.prices.set('AAPL:US', 400);
  }
  backend.situation(situation, who);
  const app = await logIn(backend, who);
  const portfolioId = backend.customer(who).brokeragePortfolioId;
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
  const exercise = { side: 'SELL', orderType: 'EXERCISE_DERIVATIVE' };
  expect(await order(call, exercise)).toMatch(reason);
});

test('while day trading is paused, nothing is bought and sold on one day', async () => {
  const { backend, get, order } = await start();
  backend.situation('no holdings', id);
  backend.clock.advance('1 day');
  // The fourth in a week.
  expect(await order({ ticker: 'KO', units: 1 })).toBe('EXECUTED');
  expect(await order({ side: 'SELL', ticker: 'KO', units: 1 })).toBe('EXECUTED');
  expect(await get('FETCH_PDT_DATA')).toMatchObject({ dayTradeCount: 4, isBlocked: true });
  expect(await order({ ticker: 'AAPL', units: 2 })).toBe('EXECUTED');
  const early = { side: 'SELL', ticker: 'AAPL', units: 1 };
  expect(await order(early)).toMatch(/sell Apple again on the next trading day/);
  backend.clock.advance('1 day');
  expect(await order(early)).toBe('EXECUTED');
});

test('an order for a share that is halted says what it waits for', async () => {
  const { backend, place, get } = await start();
  const bid = { ticker: 'AAPL', orderType: 'LIMIT', units: 1, price: 100, timeInForce: 'GTC' };
  const { body } = await place(bid);
  backend.situation('Apple halted', id);
  const [told] = (await get('FETCH_ORDER_DETAILS', undefined, { orderId: body.id })).statusMessages;
  expect(told.message).toMatch(/Apple can’t be traded/);
});

test('an order lists no more fees than were taken', async () => {
  const { backend, place, get, order, cash } = await start();
  backend.situation('no holdings', id);
  backend.prices.set('SNDL:US', 0.5);
  expect(await order({ ticker: 'SNDL', units: 1 })).toBe('EXECUTED');
  backend.situation('balance zero', id);
  const { body } = await place({ side: 'SELL', ticker: 'SNDL', units: 1 });
  backend.clock.advance('5 seconds');
  const sale = await get('FETCH_ORDER_DETAILS', undefined, { orderId: body.id });
  expect([sale.executedValue, sale.platformFees, cash().USD]).toEqual(['0.50', '0.50', 0]);
});
