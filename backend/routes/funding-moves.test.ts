/*
 * Makes a hundred picked moves of money and checks that the customer's total stays the same. Each
 * step takes one entry of moves, which sends the requests that the app would send, with amounts,
 * sources and targets chosen by pick. Between steps the clock moves on by a few seconds or
 * minutes, so that a move can meet earlier ones that are still under way. moneyOf adds everything
 * up in dollars before the first step and after the last.
 */
import type { Currency } from '@/constants/countries';
import { otpHeaderKey } from '@/constants/headers';
import { createBackend } from '@backend/index';
import { appOf, inDollars, logIn } from '@backend/testing';
import { random } from '@backend/world/core/random';
import { currencyOf } from '@backend/world/managed/portfolios';

const brokerage = '700001';
/** The first hours of a day in Singapore: what portfolios are worth doesn't change before the next. */
const morning = '2026-03-04T16:05:00Z';

type Backend = ReturnType<typeof createBackend>;
type App = ReturnType<typeof appOf>;

/** What a customer has, with what they paid out and without what they paid in, in dollars. */
function moneyOf(backend: Backend): number {
  // Portfolios and cash hold what is here now. The movements correct that sum for money that is
  // under way or has crossed the border to the outside.
  const { portfolios, cash, movements } = backend.possessions('mei');
  const dollars = (amount: { toNumber: () => number }, currency: Currency) =>
    inDollars(amount.toNumber(), currency);
  return [
    ...portfolios.map((portfolio) => dollars(portfolio.value, currencyOf(portfolio))),
    ...Object.entries(cash).map(([currency, amount]) => dollars(amount, currency as Currency)),
    ...movements.map(({ from, to, amount, currency, state, hasLeft, bought }) => {
      const money = dollars(amount, currency);
      // What a conversion costs stays with whoever made it.
      if (bought) return money - dollars(bought.amount, bought.currency);
      if (!hasLeft || state === 'cancelled') return 0;
      const isHere = state === 'completed' && to !== 'outside';
      // A deposit of 100 gives 100 - 100 = 0 while under way. Once completed it gives 0 - 100,
      // which cancels the 100 that its portfolio has gained. A payout of 100 that has left gives
      // +100, in place of what its source has lost.
      return (isHere ? 0 : money) - (from === 'outside' ? money : 0);
    }),
  ].reduce((sum, money) => sum + money, 0);
}

interface Step {
  backend: Backend;
  app: App;
  /** One of a list, another for each name. */
  pick: <Value>(name: string, values: readonly Value[]) => Value;
}

/**
 * Sources and targets are picked from this one list, so a move can also name the same portfolio
 * twice.
 */
const portfolios = [100_101, 100_102, 100_103, 100_107, 100_108, 100_109, 100_110];

/**
 * The amounts are declared further down, which works because they are read when a step runs, not
 * when this function is made. PARTIAL stands twice to be picked more often than FULL.
 */
const fromPortfolio = ({ app, pick }: Step, fields: object, headers?: Record<string, string>) =>
  app(
    'WITHDRAW_URL',
    {
      amount: pick('amount', amounts),
      type: pick('type', ['PARTIAL', 'PARTIAL', 'FULL']),
      ...fields,
    },
    { path: { portfolioId: String(pick('source', portfolios)) }, headers },
  );

/** The last ones are refused. */
const amounts = [25, 75.5, 300, 1200.5, 2000, 20.13, 30.14, 1e7, 0];

const moves: Record<string, (step: Step) => ReturnType<App>> = {
  'to another portfolio': (step) =>
    fromPortfolio(step, { transferToPortfolioId: step.pick('target', portfolios) }),
  'to a new cash portfolio': (step) => fromPortfolio(step, { portfolioName: 'Money Pot' }),
  'to the brokerage account': (step) =>
    fromPortfolio(step, { transferToTrade: true, transferToTradePortfolioId: brokerage }),
  'to a bank': async (step) => {
    const { backend, app, pick } = step;
    const [bank] = (await app('BANK_DETAIL')).body;
    await app('IDENTITY_GENERATE_OTP', {});
    // The code has to be asked for first, since it is read from the newest message in the outbox.
    // The pick may take 0000 instead, to try a refusal.
    const code = pick('code', [backend.outbox().at(-1)?.code ?? '', '0000']);
    return fromPortfolio(step, { bankId: bank.id, currency: 'SGD' }, { [otpHeaderKey]: code });
  },
  'from a bank': ({ app, pick }) =>
    app(
      'CONFIRM_DEPOSIT',
      { amount: pick('amount', amounts), currency: 'SGD', transferType: 'PAYNOW', documents: null },
      { path: { portfolioId: String(pick('target', portfolios)) } },
    ),
  'from the brokerage account': ({ app, pick }) =>
    app(
      'WITHDRAW_FUND',
      {
        amount: pick('amount', amounts),
        currency: pick('currency', ['USD', 'SGD', 'HKD']),
        wealthPortfolioId: pick('target', portfolios),
        transferToWealth: true,
      },
      { path: { portfolioId: brokerage } },
    ),
  conversion: async ({ app, pick }) => {
    const wanted = {
      portfolioId: brokerage,
      fromCurrency: pick('from', ['USD', 'SGD']),
      toCurrency: pick('to', ['HKD', 'SGD']),
      amount: pick('amount', amounts),
    };
    const { body: quote } = await app('FETCH_FOREX_RATE', wanted);
    const convert = () => app('FOREX_CONVERT', { ...wanted, ...quote });
    // The second request carries the same quote as the first, as after a lost answer, and must not
    // upset the total either.
    if (pick('repeated', [true, false])) await convert();
    return convert();
  },
  'called back': async ({ backend, app }) => {
    // Takes the newest movement, whatever its kind. "portfolio:100101" becomes "100101", while a
    // source that isn't a portfolio is sent as it is, so many of these requests can be refused.
    const { id, from } = backend.possessions('mei').movements.at(-1) ?? {};
    const portfolioId = from?.replace('portfolio:', '') ?? '';
    return app('CANCEL', { hidden: true }, { path: { portfolioId, withdrawalId: String(id) } });
  },
};

test('a hundred moves neither make nor lose money, and a refused one opens no portfolio', async () => {
  // Singapore is at 00:05 then. A hundred pauses of at most 400 seconds are about 11 hours, so the
  // test ends well before the next day.
  const backend = createBackend({ now: morning });
  const app = await logIn(backend, 'mei');
  const before = moneyOf(backend);
  const outcomes = { done: 0, refused: 0 };

  for (let number = 0; number < 100; number += 1) {
    const pick: Step['pick'] = (name, values) => {
      // The step's number and the name go into random. With nine amounts, a result of 0.5 gives
      // index 4, which is 2000.
      const value = values[Math.floor(random(1, number, name) * values.length)];
      if (value === undefined) throw new Error(`There is no ${name} to pick`);
      return value;
    };
    const countPortfolios = () => backend.possessions('mei').portfolios.length;
    const portfolioCount = countPortfolios();
    const answer = await moves[pick('move', Object.keys(moves))]?.({ backend, app, pick });
    // An answer with a data field counts as refused too, even when its status is below 400.
    const isRefused = answer && (answer.status >= 400 || answer.body?.data !== undefined);
    outcomes[isRefused ? 'refused' : 'done'] += 1;
    if (isRefused) expect(countPortfolios()).toBe(portfolioCount);
    backend.clock.advance(`${pick('pause', [5, 25, 400])} seconds`);
    backend.check();
  }
  backend.clock.advance('5 minutes');
  // Rounding may cost a fraction of a cent each time.
  expect(moneyOf(backend)).toBeCloseTo(before, 0);
  // Both outcomes have to occur more than five times. Otherwise the total could stay the same
  // simply because nearly every move was refused.
  expect(Math.min(...Object.values(outcomes))).toBeGreaterThan(5);
});
