import { createBackend } from '@backend/index';
import { logIn } from '@backend/testing';

async function start() {
  const backend = createBackend();
  const app = await logIn(backend, 'daniel');
  const portfolioId = backend.customer('daniel').brokeragePortfolioId ?? '';
  const order = (basketIdentifier: string, value: number) => ({
    portfolioId,
    basketIdentifier,
    value,
  });
  const bonuses = async () => {
    const { body } = await app('TRANSFER_HISTORY', undefined, { path: { portfolioId } });
    return Object.values<{ type: string; value: number }[]>(body)
      .flat()
      .filter(({ type }) => type === 'BONUS_IN')
      .map(({ value }) => value);
  };
  return { backend, app, portfolioId, order, bonuses };
}

test.each([
  ['a fifth of four least fees', 100, 0.8],
  ['no more than the limit', 20_000, 1.49],
])('an executed basket order brings back %s', async (_, value, cashback) => {
  const { backend, app, order, bonuses } = await start();
  // Uses up the month's free trades, which bring nothing back.
  for (let count = 0; count < 5; count += 1)
    await app('PLACE_BASKET_ORDER', order('steady-growth', 50));
  backend.clock.advance('1 minute');
  const before = await bonuses();

  expect(await app('PLACE_BASKET_ORDER', order('steady-growth', value))).toMatchObject({
    status: 200,
  });
  expect(await bonuses()).toEqual(before);
  backend.clock.advance('1 minute');
  expect(await bonuses()).toEqual([cashback, ...before]);
});

const two = {
  exchange: 'US',
  linkedEntityName: 'Two',
  composition: ['AAPL', 'KO'].map((symbol) => ({
    ticker: { symbol, country: 'US' },
    percentage: 50,
  })),
};

test.each(['FETCH_CUSTOM_BASKET_ORDER_ESTIMATE', 'PLACE_CUSTOM_BASKET_ORDER'] as const)(
  '%s takes no basket that would spend a part of the amount',
  async (request) => {
    const { app, portfolioId } = await start();
    const order = { ...two, portfolioId, value: 100 };
    expect(await app(request, order)).toMatchObject({ status: 200 });
    const half = { ...order, composition: two.composition.slice(1) };
    expect(await app(request, half)).toMatchObject({
      status: 400,
      body: { message: 'The shares must add up to 100%.' },
    });
  },
);

test('no kind of basket order goes below the minimum of its market', async () => {
  const { app, portfolioId, order } = await start();
  const custom = { ...two, portfolioId, value: 49 };
  const monthly = {
    ...order('steady-growth', 49),
    recurrenceRule: 'RRULE:FREQ=MONTHLY;BYMONTHDAY=15',
  };
  const answers = [
    await app('PLACE_BASKET_ORDER', order('singapore-income', 499)),
    await app('PLACE_CUSTOM_BASKET_ORDER', custom),
    await app('CREATE_RECURRING_BUY_DATA', monthly, { query: { groupingType: 'BASKET' } }),
  ];
  expect(answers.map(({ body }) => JSON.stringify(body))).toEqual(
    ['SGD 500', 'USD 50', 'USD 50'].map((least) =>
      expect.stringContaining(`minimum order for this basket is ${least}`),
    ),
  );
});
