/*
 * Sends a logged-in customer's requests to a backend built inside the test and checks what becomes
 * of brokerage cash when it is converted, moved to a portfolio or left to earn interest. Every
 * test first awaits start, which creates the backend at a fixed moment and returns helpers bound
 * to that one customer. Outcomes are read from answers, through get or app, and from the
 * customer's possessions, through cash. Tests move backend.clock themselves, so expiry and monthly
 * interest need no real waiting.
 */
import type { ReceivedTransfer } from '@/store/trade-account/slice';
import { createBackend } from '@backend/index';
import { logIn } from '@backend/testing';

async function start(id: string, now = '2026-03-04T15:00:00Z') {
  const backend = createBackend({ now });
  const app = await logIn(backend, id);
  const portfolioId = backend.customer(id).brokeragePortfolioId ?? '';
  const get = async (key: string, more?: object) =>
    (await app(key, undefined, { path: { portfolioId, currency: 'USD', ...more } })).body;
  const cash = () => backend.possessions(id).cash;
  // Quotes and converts with the same body, so the rateId belongs to the same pair and amount. The
  // status returned is that of the conversion, not of the quote.
  const convert = async (fromCurrency: string, toCurrency: string, amount: number) => {
    const body = { portfolioId, fromCurrency, toCurrency, amount };
    const { rateId } = (await app('FETCH_FOREX_RATE', body)).body;
    return (await app('FOREX_CONVERT', { ...body, rateId })).status;
  };
  const optIn = (isInterestIncomeOptedIn = true) =>
    app('USER_TRADE_PORTFOLIO_DETAILS', { isInterestIncomeOptedIn }, { path: { portfolioId } });
  return { backend, app, portfolioId, get, cash, convert, optIn };
}

test('small amounts don’t grow by being changed back and forth', async () => {
  const { cash, convert } = await start('mei');
  const { HKD, USD } = cash();
  // At 0.128 dollars each, 0.04 Hong Kong dollars are worth 0.00512. Rounding to the nearest cent
  // would pay out 0.01, nearly twice that, so the amount is refused.
  expect(await convert('HKD', 'USD', 0.04)).toBe(400);
  // Only HKD and USD are held against their earlier values; the other currencies are compared with
  // themselves.
  expect(cash()).toEqual({ ...cash(), HKD, USD });
  // Worth 0.0256 dollars.
  expect(await convert('HKD', 'USD', 0.2)).toBe(200);
  // The fraction is cut off: 0.0256 pays 0.02, where rounding would give 0.03.
  expect(
    cash()
      .USD?.minus(USD ?? 0)
      .toFixed(2),
  ).toBe('0.02');
});

test('a rate is good for one conversion, and for a minute', async () => {
  const { backend, app, portfolioId, get } = await start('mei');
  const currencies = { portfolioId, fromCurrency: 'USD', toCurrency: 'SGD' };
  const quote = async () => (await app('FETCH_FOREX_RATE', { ...currencies, amount: 1 })).body;
  // The rate is spread last, so an amount passed with it replaces the usual '100'. Quotes are made
  // for an amount of 1, so a rate isn't tied to the amount it was asked for.
  const convert = async (rate: object) =>
    (await app('FOREX_CONVERT', { ...currencies, amount: '100', ...rate })).status;
  const before = await get('FETCH_WITHDRAWABLE_BALANCE');
  const rate = await quote();
  // What is left is kept for her open orders.
  expect(await convert({ ...rate, amount: Number(before.USD) + 1 })).toBe(400);
  // The refusal above must not use the rate up: the same one still works here, and fails when it
  // comes a second time.
  expect(await convert(rate)).toBe(200);
  expect(await convert(rate)).toBe(400);
  const after = await get('FETCH_WITHDRAWABLE_BALANCE');
  expect(before.USD - after.USD).toBeCloseTo(100, 2);
  expect(after.SGD - before.SGD).toBeCloseTo(100 * rate.rate, 1);

  const old = await quote();
  backend.clock.advance('61 seconds');
  expect(await convert(old)).toBe(400);
});

test('what would come to nothing in a portfolio’s currency doesn’t leave', async () => {
  const { app, portfolioId, cash } = await start('mei');
  const { SGD } = cash();
  const cent = {
    amount: 0.01,
    currency: 'SGD',
    wealthPortfolioId: 100_108,
    transferToWealth: true,
  };
  const { body } = await app('WITHDRAW_FUND', cent, { path: { portfolioId } });
  expect(body.message).toMatch(/too little to convert/);
  expect(cash().SGD).toEqual(SGD);
});

test('as much brokerage cash is offered for a portfolio as can be taken', async () => {
  const { app, portfolioId, get } = await start('mei');
  const { totalWithdrawableAmountWithBuffer: offered } = await get('FETCH_TOTAL_CASH_BALANCE');
  expect(offered).toBe((await get('FETCH_WITHDRAWABLE_BALANCE')).USD);
  const transfer = (amount: number) =>
    app(
      'WITHDRAW_FUND',
      { amount, currency: 'USD', wealthPortfolioId: 100_107, transferToWealth: true },
      { path: { portfolioId } },
    );
  // The refused transfer has to come first, since the second one takes all that is offered.
  expect((await transfer(Number(offered) + 0.01)).status).toBe(400);
  expect((await transfer(Number(offered))).status).toBe(200);
});

test('no brokerage cash leaves for a portfolio that may not invest it, and what has left is told of', async () => {
  const { app, backend, portfolioId, cash } = await start('mei');
  const transfer = async () =>
    app(
      'WITHDRAW_FUND',
      { amount: 100, currency: 'USD', wealthPortfolioId: 100_107, transferToWealth: true },
      { path: { portfolioId } },
    );
  expect((await transfer()).status).toBe(200);
  backend.situation('documents to upload again', 'mei');
  const { USD } = cash();
  expect((await transfer()).body.message).toMatch(/complete your documents/);
  expect(cash().USD).toEqual(USD);

  backend.clock.advance('1 hour');
  const path = { portfolioId: '100107' };
  const { fundsInTransit } = (await app('ACCOUNT_PORTFOLIO_DETAILS', undefined, { path })).body;
  // One entry after two attempts: the refused transfer must not show up as money on its way.
  expect(fundsInTransit).toEqual([
    expect.objectContaining({ amount: 100, waitsForDocuments: true }),
  ]);
});

describe('interest', () => {
  const settled = 'settled dollars of 10,000';
  const none = 'settled dollars of 0';

  type Step = readonly [time: string, act: 'opt in' | 'opt out' | typeof settled | typeof none];
  // Days go by the dates of the steps. The day of the opt-in counts and that of the opt-out
  // doesn't: opting in on the 20th gives 20 to 31 March, 12 days, and opting out on the 8th leaves
  // the 5th, 6th and 7th. Likewise the day on which money comes counts, and the day on which it
  // goes doesn't.
  test.each<{ title: string; steps: Step[]; days: number }>([
    {
      title: 'from the day of the opt-in',
      steps: [
        ['2026-03-05T02:00Z', settled],
        ['2026-03-20T02:00Z', 'opt in'],
      ],
      days: 12,
    },
    {
      title: 'for money that came the day before',
      steps: [
        ['2026-03-05T02:00Z', 'opt in'],
        ['2026-03-31T02:00Z', settled],
      ],
      days: 1,
    },
    {
      title: 'for money that has left the day before',
      steps: [
        ['2026-03-05T02:00Z', settled],
        ['2026-03-05T02:00Z', 'opt in'],
        ['2026-03-31T02:00Z', none],
      ],
      days: 26,
    },
    {
      title: 'until the opt-out',
      steps: [
        ['2026-03-05T02:00Z', settled],
        ['2026-03-05T02:00Z', 'opt in'],
        ['2026-03-08T02:00Z', 'opt out'],
      ],
      days: 3,
    },
  ])('is paid $title', async ({ steps, days }) => {
    const { backend, get, optIn } = await start('ava');
    for (const [time, act] of steps) {
      backend.clock.set(time);
      if (act === 'opt in' || act === 'opt out') await optIn(act === 'opt in');
      else backend.situation(act, 'ava');
    }
    backend.clock.set('2026-04-02T02:00Z');
    // Rounded once, at the end: 12 days give 10,000 × 0.032 × 12 / 365 = 10.52, and one day gives
    // 0.88.
    const earnings = ((10_000 * 0.032 * days) / 365).toFixed(2);
    expect(await get('FETCH_MONTHLY_INTEREST_EARNING')).toEqual({
      totalEarnings: earnings,
      months: [{ date: '2026-04-01', balance: '10000.00', earnings }],
    });
    const history = await get('TRANSFER_HISTORY');
    const all = Object.values<ReceivedTransfer[]>(history).flat();
    expect(all).toContainEqual(
      expect.objectContaining({ type: 'INTEREST_INCOME', value: Number(earnings) }),
    );
  });

  test('leaves out what orders need, as the balance does', async () => {
    const { app, backend, portfolioId, get, optIn } = await start('ava');
    backend.situation(settled, 'ava');
    await optIn();
    const order = { side: 'BUY', ticker: 'AAPL', country: 'US', orderType: 'LIMIT' };
    const untilCancelled = { units: 1, price: 1, timeInForce: 'GTC' };
    await app('PLACE_ORDER', { ...order, ...untilCancelled, portfolioId });
    expect(await get('FETCH_TOTAL_CASH_BALANCE')).toMatchObject({ reservedCashBalance: '1.00' });
    backend.clock.set('2026-04-02T02:00Z');
    // In the cases above 10,000 settled dollars earn interest, but with 1.00 of them reserved the
    // month has no entry at all, rather than one for 9,999.
    expect(await get('FETCH_MONTHLY_INTEREST_EARNING')).toMatchObject({ months: [] });
  });
});
