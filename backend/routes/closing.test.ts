/*
 * Asks for an account to be closed and checks the answer, the mails and the login that follow. The
 * table covers requests refused on the spot, each with its own obstacle set up first. The later
 * tests start from an account with nothing in it and move the backend's clock, because closing
 * happens some working days after the request. Each test creates its own backend, so a clock or
 * balance changed in one doesn't carry over to another.
 */
import { type Backend, createBackend } from '@backend/index';
import { logIn, proofOf } from '@backend/testing';

type App = Awaited<ReturnType<typeof logIn>>;

const ask = (app: App, status = 'DELETION_REQUESTED') => app('ACCOUNT_STATUS', { status });
/**
 * Looks up the customer's address at each call, also after closing, so the record of a closed
 * account must still be found here.
 */
const mailsTo = (backend: Backend, id: string) =>
  backend
    .outbox()
    .filter(({ channel, to }) => channel === 'EMAIL' && to === backend.customer(id).email)
    .map(({ text }) => text);

/**
 * Gives back the new id as a number. Callers that put it into a path have to turn it into text,
 * while the standing instruction sends it as it is.
 */
async function openPortfolio(app: App, type: string) {
  const { body } = await app('PORTFOLIO_URL', { type, name: type }, { method: 'POST' });
  return body.id as number;
}

const weekly = { amount: 200, currency: 'HKD', frequency: 'Weekly', dayOrDate: 1 };
const deposit = { amount: 500, currency: 'HKD', transferType: 'WIRE_TRANSFER' };

/**
 * The destination is spread into the body, so a case can name an existing portfolio by id or give
 * a name instead.
 */
const withdrawAll = (app: App, portfolioId: number, to: object) =>
  app('WITHDRAW_URL', { type: 'FULL', ...to }, { path: { portfolioId: `${portfolioId}` } });

/**
 * The outcome is awaited but not looked at, which lets a case return an app answer directly or do
 * nothing.
 */
type Prepare = (app: App, backend: Backend) => Promise<unknown>;

// The patterns are anchored at the start, so they also fix which obstacle is named when several
// apply. Ken has money in his portfolios in both of his cases, yet after the attempted transfer
// the block is what he is told about.
test.each<[what: string, id: string, prepare: Prepare, reason: RegExp]>([
  [
    'money is locked in',
    'chloe',
    async () => {},
    /^「半年儲備」的鎖定期至 2026年6月\d+日。資金轉出後，你便可結束賬戶。「美元儲備」.+你的投資組合內仍有資金，請先提取。$/,
  ],
  ['there is money to withdraw', 'ken', async () => {}, /^There is still money in your portfolios/],
  [
    'withdrawals are blocked',
    'ken',
    (app) => withdrawAll(app, 100_602, { transferToPortfolioId: 100_601 }),
    /^Withdrawals from “House” are blocked at the moment/,
  ],
  [
    'a withdrawal has yet to leave its portfolio',
    'grace',
    (app) => withdrawAll(app, 100_501, { portfolioName: 'Rainy day' }),
    /^Money is still on its way\. Please wait/,
  ],
  [
    'a deposit is on its way',
    'yuki',
    async (app) => {
      // The deposit needs a portfolio to go to. The clock stands still afterwards, so the money is
      // announced but hasn't arrived when closing is asked for.
      const portfolioId = await openPortfolio(app, 'PLOVA_HK_HKD');
      await app('CONFIRM_DEPOSIT', deposit, { path: { portfolioId: `${portfolioId}` } });
    },
    /^Money is still on its way\. Please wait/,
  ],
  [
    'a deposit waits for documents',
    'nora',
    async (app, backend) => {
      // The situation has to be in place before the deposit is confirmed, and the twenty days have
      // to pass after it, so that the deposit itself grows old without documents.
      backend.situation('documents put off', 'nora');
      const payment = { amount: 3000, currency: 'SGD', transferType: 'PAYNOW' };
      await app('CONFIRM_DEPOSIT', payment, { path: { portfolioId: '100401' } });
      backend.clock.advance('20 days');
    },
    /^Money that you’ve sent us is waiting for your documents\. Please send them, or contact us to get it back\.$/,
  ],
  [
    'a recurring transfer runs',
    'yuki',
    async (app) => {
      // A transfer needs two portfolios of the customer's own, one to take from and one to pay
      // into, so both are opened first.
      const fromPortfolioId = await openPortfolio(app, 'PLOVA_HK_HKD');
      const toPortfolioId = await openPortfolio(app, 'CORE_GROWTH_HK');
      const transfer = { ...weekly, deductionSource: 'CASH', fromPortfolioId, toPortfolioId };
      await app('STANDING_INSTRUCTIONS', transfer, { method: 'POST' });
    },
    /^You still have auto-investments/,
  ],
  ['the brokerage holds shares', 'daniel', async () => {}, /^Your brokerage account isn’t empty/],
  [
    'a recurring buy runs',
    'ava',
    (app) =>
      app('CREATE_RECURRING_BUY_DATA', {
        portfolioId: '700004',
        ticker: { symbol: 'KO', country: 'US' },
        value: 100,
        recurrenceRule: 'FREQ=DAILY',
      }),
    /^You still have recurring buys/,
  ],
])('an account stays open while %s', async (_what, id, prepare, reason) => {
  const backend = createBackend();
  const app = await logIn(backend, id);
  await prepare(app, backend);
  const { status, body } = await ask(app);
  // Status and message are compared as a pair, so a failure shows the reason given as well as the
  // code.
  expect([status, body.message]).toEqual([400, expect.stringMatching(reason)]);
});

/** Ava's account is empty. */
async function start() {
  const backend = createBackend();
  const app = await logIn(backend, 'ava');
  const { email } = backend.customer('ava');
  // The password is read anew at each try. The result is the message of the answer, and undefined
  // stands for a login that went through.
  const logInAgain = async () => {
    const { password } = backend.accounts();
    return (await app('LOGIN_URL', { email, password })).body.message as string | undefined;
  };
  // The mails are handed out as a function because the outbox fills up while the clock moves.
  return { backend, app, logInAgain, mails: () => mailsTo(backend, 'ava') };
}

const CLOSED = 'We’ve closed your account, as you asked.';

test('an empty account is closed after five working days, once it has paid what it owes', async () => {
  const { backend, app, logInAgain, mails } = await start();
  const path = { portfolioId: '700004' };
  // The bank account must be on record before closing, since the last payment goes there. Only the
  // end of its number shows in the mail: 12345678 becomes ••5678.
  const bank = {
    accountName: 'Ava Nguyen',
    accountNumber: '12345678',
    bankName: 'ANZ',
    bsbCode: '013999',
    fundSource: 'CASH',
  };
  const headers = await proofOf(backend, app);
  await app('BANK_DETAIL', bank, { method: 'POST', headers });
  backend.situation('settled dollars of 10,000', 'ava');
  // Interest is switched on while 10,000 dollars are in the account. After two days the balance
  // goes back to zero, so the account holds no dollars but is still owed interest, the USD 1.75 of
  // the mail below.
  await app(
    'USER_TRADE_PORTFOLIO_DETAILS',
    { isInterestIncomeOptedIn: true },
    { method: 'PATCH', path },
  );
  backend.clock.advance('2 days');
  backend.situation('settled dollars of 0', 'ava');

  // It is Saturday in Sydney.
  await ask(app);
  // The days are counted in Sydney, eleven hours ahead. After a request on Saturday, the working
  // days run from Monday to Friday, and 15:00Z on Thursday is 02:00 on that Friday. A minute
  // earlier, nothing may have happened yet.
  backend.clock.set('2026-03-12T14:59Z');
  expect(mails()).toEqual([]);
  expect((await app('ACCOUNT_USER_INFO')).status).toBe(200);
  backend.clock.set('2026-03-12T15:00Z');
  expect(mails()).toEqual(['We’ve sent USD 1.75 to ANZ ••5678.', CLOSED]);
  // The session that was open before closing ends too, not just new logins.
  expect((await app('ACCOUNT_USER_INFO')).status).toBe(401);
  expect(await logInAgain()).toMatch(/^This account is closed/);
  // A closed account must not be handled again on later days, so the two mails stay the only ones.
  backend.clock.advance('30 days');
  expect(mails()).toHaveLength(2);
});

test('money that has come since the request is told once, and keeps the account open until it has left', async () => {
  const { backend, app, logInAgain, mails } = await start();
  await ask(app);
  backend.situation('settled dollars of 10,000', 'ava');
  // Fourteen days reach well past the fifth working day. One mail in all that time shows that the
  // reason isn't repeated daily.
  backend.clock.advance('14 days');
  expect(mails()).toEqual([expect.stringMatching(/^Your brokerage account isn’t empty/)]);
  expect(await logInAgain()).toBeUndefined();
  backend.situation('settled dollars of 0', 'ava');
  // Three days are fewer than five working days, so the account can close here only if the first
  // request still counts and no new wait begins.
  backend.clock.advance('3 days');
  expect(mails()).toEqual([expect.anything(), CLOSED]);
});

test('a request that was taken back ends nothing, and the days of the next one count anew', async () => {
  const { backend, app, mails } = await start();
  await ask(app);
  await ask(app, 'ACTIVE');
  // The first request would have run out a day after this moment. The second is made on a
  // Wednesday in Sydney, so its five working days are Thursday, Friday, Monday, Tuesday and the
  // next Wednesday.
  backend.clock.set('2026-03-10T15:00Z');
  await ask(app);
  // It is Tuesday in Sydney, the fourth working day. Had the withdrawn request still counted, the
  // account would be closed by now.
  backend.clock.set('2026-03-16T15:00Z');
  expect(mails()).toEqual([]);
  backend.clock.set('2026-03-17T15:00Z');
  expect(mails()).toEqual([CLOSED]);
});
