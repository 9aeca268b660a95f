import { IDEMPOTENCY_HEADER } from '@/constants/headers';
import { type Backend, createBackend } from '@backend/index';
import { appOf, logIn, proofOf } from '@backend/testing';

const keyed = (key: string) => ({ headers: { [IDEMPOTENCY_HEADER]: key } });
const { headers } = keyed('key');

test('a key stands for what was asked for first, for a week', async () => {
  const backend = createBackend();
  const app = await logIn(backend, 'mei');
  const add = async (name: string) =>
    app('GET_ALL_KIDS', { name, dateOfBirth: '2020-02-03' }, { headers });
  const first = await add('Ada');
  expect(first.status).toBe(200);
  expect(await add('Ada')).toEqual(first);
  expect((await add('Ben')).status).toBe(422);
  backend.clock.advance('8 days');
  expect((await add('Ben')).body).not.toEqual(first.body);
});

type App = Awaited<ReturnType<typeof logIn>>;
interface Undone {
  ask: (app: App, headers: Record<string, string>, backend: Backend) => unknown;
  /** The ids of those that hold. */
  list: (owned: ReturnType<Backend['possessions']>) => unknown[];
  undo: (app: App, id: string, backend: Backend) => unknown;
}
const RAINY_DAY = '100107';
const brokerageOf = (backend: Backend) => backend.customer('mei').brokeragePortfolioId ?? '';
const idsOf = (list: readonly { id: unknown }[]) => list.map(({ id }) => id);

test.each<[string, Undone]>([
  [
    'a withdrawal',
    {
      ask: (app, sent) =>
        app(
          'WITHDRAW_URL',
          { type: 'PARTIAL', amount: 20, transferToPortfolioId: 100_101 },
          { path: { portfolioId: RAINY_DAY }, headers: sent },
        ),
      list: ({ movements }) => idsOf(movements.filter(({ state }) => state !== 'cancelled')),
      undo: (app, withdrawalId) =>
        app('CANCEL', { hidden: true }, { path: { portfolioId: RAINY_DAY, withdrawalId } }),
    },
  ],
  [
    'an order',
    {
      ask: (app, sent, backend) =>
        app(
          'PLACE_ORDER',
          {
            portfolioId: brokerageOf(backend),
            orderType: 'LIMIT',
            side: 'BUY',
            ticker: 'AAPL',
            country: 'US',
            units: '1',
            price: '1',
            timeInForce: 'GTC',
          },
          { headers: sent },
        ),
      list: ({ orders }) => idsOf(orders.filter(({ status }) => !/CANCEL/.test(status))),
      undo: (app, orderId, backend) =>
        app('CANCEL_ORDER', {}, { path: { portfolioId: brokerageOf(backend), orderId } }),
    },
  ],
  [
    'a recurring buy',
    {
      ask: (app, sent, backend) =>
        app(
          'CREATE_RECURRING_BUY_DATA',
          {
            portfolioId: brokerageOf(backend),
            ticker: { symbol: 'AAPL', country: 'US' },
            value: '50',
            recurrenceRule: 'RRULE:FREQ=DAILY;INTERVAL=1',
          },
          { headers: sent },
        ),
      list: ({ recurringOrders }) => idsOf(recurringOrders),
      undo: (app, recurringOrderId, backend) =>
        app('DELETE_RECURRING_BUY_DATA', undefined, {
          method: 'DELETE',
          path: { portfolioId: brokerageOf(backend), recurringOrderId },
        }),
    },
  ],
  [
    'a recurring transfer',
    {
      ask: (app, sent) =>
        app(
          'STANDING_INSTRUCTIONS',
          {
            fromPortfolioId: Number(RAINY_DAY),
            toPortfolioId: 100_101,
            amount: 20,
            currency: 'SGD',
            frequency: 'Monthly',
            dayOrDate: 5,
          },
          { method: 'POST', headers: sent },
        ),
      list: ({ instructions }) => idsOf(instructions),
      undo: (app, instructionId) =>
        app(
          'STANDING_INSTRUCTIONS',
          { delete: true },
          { method: 'PATCH', path: { instructionId } },
        ),
    },
  ],
  [
    'a portfolio',
    {
      ask: (app, sent) =>
        app('PORTFOLIO_URL', { type: 'CORE_GROWTH' }, { method: 'POST', headers: sent }),
      list: ({ portfolios }) => idsOf(portfolios),
      undo: (app, portfolioId) =>
        app('PORTFOLIO_URL', { hidden: true }, { method: 'PATCH', path: { portfolioId } }),
    },
  ],
])('%s that was undone is done again only under another key', async (_, step) => {
  const backend = createBackend();
  const app = await logIn(backend, 'mei');
  const holding = () => step.list(backend.possessions('mei'));
  const ask = async (name: string) => {
    await step.ask(app, { [IDEMPOTENCY_HEADER]: name }, backend);
    return String(holding().at(-1));
  };
  const first = await ask('first');
  const other = await ask('other');
  await step.undo(app, other, backend);
  const before = holding();
  expect(before.at(-1)).toEqual(expect.anything());
  await ask('first');
  expect(holding()).toEqual(before);
  await step.undo(app, first, backend);
  const left = holding();
  expect(left).toHaveLength(before.length - 1);
  // As when the first request was held up, and arrives after all.
  await ask('first');
  expect(holding()).toEqual(left);
  await ask('again');
  expect(holding()).toHaveLength(before.length);
});

test('an order that was filled in part isn’t placed again when its rest is cancelled', async () => {
  const backend = createBackend({ hours: 'always' });
  const app = await logIn(backend, 'mei');
  const portfolioId = brokerageOf(backend);
  const order = {
    portfolioId,
    orderType: 'LIMIT',
    side: 'BUY',
    ticker: 'NIO',
    country: 'US',
    units: '1200',
    price: '7',
    timeInForce: 'GTC',
  };
  const first = await app('PLACE_ORDER', order, { headers });
  backend.clock.advance('4 seconds');
  await app('CANCEL_ORDER', {}, { path: { portfolioId, orderId: first.body.id } });
  backend.clock.advance('4 seconds');
  expect(await app('PLACE_ORDER', order, { headers })).toEqual(first);
  expect(backend.possessions('mei').orders.at(-1)).toMatchObject({
    id: first.body.id,
    status: 'PARTIALLY_FILLED_CANCELLED',
  });
});

test.each([
  ['was replaced before the term ended', 'PAYOUT_TO_WALLET', '1 hour', 410],
  ['was made, and what is left locked in again', 'REINVEST', '20 hours', 200],
])('a payment at a term’s end that %s', async (_, maturityOption, changedAfter, status) => {
  const backend = createBackend();
  // The term ends within a day.
  backend.clock.advance('4 days');
  const app = await logIn(backend, 'wei');
  const path = { portfolioId: '100704' };
  const payment = { type: 'PARTIAL', amount: 500, transferToPortfolioId: 100_701 };
  const pay = async () => (await app('WITHDRAW_URL', payment, { path, headers })).status;
  expect(await pay()).toBe(200);
  backend.clock.advance(changedAfter);
  await app('PORTFOLIO_URL', { maturityOptionInfo: { maturityOption } }, { method: 'PATCH', path });
  backend.clock.advance('20 hours');
  expect(await pay()).toBe(status);
});

test('a payment at a term’s end still stands when its bank account is saved again', async () => {
  const backend = createBackend();
  const app = await logIn(backend, 'wei');
  const path = { portfolioId: '100704' };
  const [{ id: bankId }] = (await app('BANK_DETAIL')).body;
  const proof = await proofOf(backend, app);
  const payment = { type: 'PARTIAL', amount: 500, bankId };
  const pay = () => app('WITHDRAW_URL', payment, { path, headers: { ...headers, ...proof } });
  const first = await pay();
  expect(first.status).toBe(200);
  const maturityOptionInfo = { maturityOption: 'WITHDRAW', bankId };
  await app('PORTFOLIO_URL', { maturityOptionInfo }, { method: 'PATCH', path });
  expect(await pay()).toEqual(first);
});

test.each([
  ['at once', 'mei', RAINY_DAY, 100_101, '1 day'],
  ['at the end of its term', 'wei', '100704', 100_701, '4 days'],
])(
  'all of a portfolio that left %s is asked for anew when there is new money',
  async (_, owner, portfolioId, transferToPortfolioId, start) => {
    const backend = createBackend();
    backend.clock.advance(start);
    const app = await logIn(backend, owner);
    const path = { portfolioId };
    const whole = { type: 'FULL', amount: 0, transferToPortfolioId };
    const ask = async () => (await app('WITHDRAW_URL', whole, { path, headers })).status;
    expect(await ask()).toBe(200);
    backend.clock.advance('2 days');
    expect(await ask()).toBe(200);
    const deposit = { amount: 5000, currency: 'SGD', transferType: 'PAYNOW' };
    expect((await app('CONFIRM_DEPOSIT', deposit, { path })).status).toBe(200);
    backend.clock.advance('1 day');
    expect(await ask()).toBe(410);
  },
);

test('money that another withdrawal takes isn’t new when all the rest has left', async () => {
  const backend = createBackend();
  const app = await logIn(backend, 'siti');
  const path = { portfolioId: '100311' };
  const whole = { type: 'FULL', amount: 0, transferToPortfolioId: 100_301, isQuickTransfer: true };
  const ask = async () => (await app('WITHDRAW_URL', whole, { path, headers })).status;
  expect(await ask()).toBe(200);
  backend.clock.advance('2 seconds');
  expect(await ask()).toBe(200);
});

test('a portfolio that was made for the money can be named in its place, and no other', async () => {
  const backend = createBackend();
  const app = await logIn(backend, 'mei');
  const transfer = async (target: object) => {
    const body = { type: 'PARTIAL', amount: 200, ...target };
    const path = { portfolioId: RAINY_DAY };
    return (await app('WITHDRAW_URL', body, { path, headers })).status;
  };
  expect(await transfer({ portfolioName: 'Holidays' })).toBe(200);
  const { portfolios, movements } = backend.possessions('mei');
  const made = Math.max(...portfolios.map(({ id }) => id));
  expect(await transfer({ transferToPortfolioId: made })).toBe(200);
  expect(await transfer({ transferToPortfolioId: 100_101 })).toBe(422);
  expect(backend.possessions('mei').movements).toHaveLength(movements.length);
});

test('a proof that has ended isn’t handed out again for a code with the same digits', async () => {
  const backend = createBackend();
  const app = await logIn(backend, 'mei');
  const prove = async () => {
    await app('IDENTITY_GENERATE_OTP', {});
    return app('IDENTITY_VERIFY_OTP', { otp: backend.accounts().code }, { headers });
  };
  const first = await prove();
  expect(first.body.access_token).toEqual(expect.any(String));
  expect(await prove()).toEqual(first);
  backend.clock.advance('1 hour');
  expect((await prove()).status).toBe(410);
});

test('an exchange that is asked for again with another quote happens once', async () => {
  const backend = createBackend();
  const app = await logIn(backend, 'mei');
  const portfolioId = backend.customer('mei').brokeragePortfolioId ?? '';
  const wanted = { portfolioId, fromCurrency: 'USD', toCurrency: 'SGD', amount: 10 };
  const convert = async (amount: number) => {
    const { body: quote } = await app('FETCH_FOREX_RATE', wanted);
    return (await app('FOREX_CONVERT', { ...wanted, ...quote, amount }, { headers })).status;
  };
  const before = backend.possessions('mei').movements.length;
  expect([await convert(10), await convert(10.01)]).toEqual([200, 200]);
  expect(backend.possessions('mei').movements).toHaveLength(before + 1);
});

test('a refusal says by its code that nothing was done, and being turned away has none', async () => {
  const backend = createBackend();
  const app = await logIn(backend, 'mei');
  expect(await app('GET_ALL_KIDS', { name: '' })).toMatchObject({
    status: 400,
    body: { code: expect.any(Number), message: expect.any(String) },
  });
  backend.faults.next('GET_ALL_KIDS', { method: 'POST', status: 429 });
  expect((await app('GET_ALL_KIDS', { name: '' })).body).not.toHaveProperty('code');
});

test('what was refused can be asked for again under another key', async () => {
  const backend = createBackend();
  const app = await logIn(backend, 'mei');
  const portfolioId = backend.customer('mei').brokeragePortfolioId ?? '';
  const wanted = { portfolioId, fromCurrency: 'USD', toCurrency: 'SGD', amount: 10 };
  const convert = async (quote: object, key: string) =>
    (await app('FOREX_CONVERT', { ...wanted, ...quote }, keyed(key))).status;
  expect(await convert({ rateId: 'too old', rate: '1' }, 'first')).toBe(400);
  const { body: quote } = await app('FETCH_FOREX_RATE', wanted);
  expect(await convert(quote, 'first')).toBe(410);
  expect(await convert(quote, 'second')).toBe(200);
});

test('so can what was refused with a status that says yes', async () => {
  const backend = createBackend();
  const app = await logIn(backend, 'mei');
  const deposit = { amount: 500, currency: 'SGD', transferType: 'PAYNOW' };
  const send = async (key: string) =>
    app('CONFIRM_DEPOSIT', deposit, { path: { portfolioId: '100101' }, ...keyed(key) });
  backend.situation('deposit not recorded', 'mei');
  expect((await send('first')).body).toMatchObject({ data: { message: expect.any(String) } });
  backend.customer('mei').areDepositsOnHold = false;
  expect((await send('first')).status).toBe(410);
  expect((await send('second')).body).toBeUndefined();
});

test('guests share no answers', async () => {
  const backend = createBackend();
  const { password } = backend.accounts();
  const [mei, ken] = ['mei', 'ken'].map((id) =>
    appOf(backend)('LOGIN_URL', { email: backend.customer(id).email, password }, { headers }),
  );
  expect((await mei)?.body.user.id).toBe('mei');
  expect((await ken)?.body.user.id).toBe('ken');
});
