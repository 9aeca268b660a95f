import { IDEMPOTENCY_HEADER } from '@/constants/headers';
import { createBackend } from '@backend/index';
import { appOf, logIn } from '@backend/testing';

const headers = { [IDEMPOTENCY_HEADER]: 'key' };

test('a key stands for what was asked for first, for a day', async () => {
  const backend = createBackend();
  const app = await logIn(backend, 'mei');
  const add = async (name: string) =>
    app('GET_ALL_KIDS', { name, dateOfBirth: '2020-02-03' }, { headers });
  const first = await add('Ada');
  expect(first.status).toBe(200);
  expect(await add('Ada')).toEqual(first);
  expect((await add('Ben')).status).toBe(422);
  backend.clock.advance('2 days');
  expect((await add('Ben')).body).not.toEqual(first.body);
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

test('what was refused can be asked for again', async () => {
  const backend = createBackend();
  const app = await logIn(backend, 'mei');
  const portfolioId = backend.customer('mei').brokeragePortfolioId ?? '';
  const wanted = { portfolioId, fromCurrency: 'USD', toCurrency: 'SGD', amount: 10 };
  const convert = async (quote: object) =>
    (await app('FOREX_CONVERT', { ...wanted, ...quote }, { headers })).status;
  expect(await convert({ rateId: 'too old', rate: '1' })).toBe(400);
  expect(await convert((await app('FETCH_FOREX_RATE', wanted)).body)).toBe(200);
});

test('neither is a refusal kept whose status says yes', async () => {
  const backend = createBackend();
  const app = await logIn(backend, 'mei');
  const deposit = { amount: 500, currency: 'SGD', transferType: 'PAYNOW' };
  const send = async () =>
    (await app('CONFIRM_DEPOSIT', deposit, { path: { portfolioId: '100101' }, headers })).body;
  backend.situation('deposit not recorded', 'mei');
  expect(await send()).toMatchObject({ data: { message: expect.any(String) } });
  backend.customer('mei').areDepositsOnHold = false;
  expect(await send()).toBeUndefined();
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
