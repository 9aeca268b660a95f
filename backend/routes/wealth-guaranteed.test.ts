import type { AccountInfoAnswer } from '@/store/user/records';
import { createBackend } from '@backend/index';
import { logIn, proofOf } from '@backend/testing';
import { DAY, HOUR } from '@backend/world/market/hours';

const [RAINY_DAY, READY, TAXES, IDLE, VAN, LEASE] = [
  100_701, 100_703, 100_704, 100_705, 100_708, 100_709,
];

async function start(id: string, situation?: string, running = false) {
  const backend = createBackend({ running });
  if (situation) backend.situation(situation, id);
  backend.customer(id).secondFactor = [];
  const app = await logIn(backend, id);
  const at = (portfolioId: number) => ({ path: { portfolioId: String(portfolioId) } });
  const change = (portfolioId: number, body: object) =>
    app('PORTFOLIO_URL', body, { method: 'PATCH', ...at(portfolioId) });
  return {
    backend,
    app,
    at,
    sentFrom: (portfolioId: number) =>
      backend
        .possessions(id)
        .movements.filter(({ from }) => from === `portfolio:${portfolioId}`)
        .map(({ to, amount }) => [to, amount.toNumber()]),
    change,
    instruct: (portfolioId: number, maturityOptionInfo: object) =>
      change(portfolioId, { maturityOptionInfo }),
    details: async (portfolioId: number) =>
      (await app('ACCOUNT_PORTFOLIO_DETAILS', undefined, at(portfolioId))).body,
    bankId: (await app('BANK_DETAIL')).body[0]?.id as number,
  };
}

test('a withdrawal waits until it names one of the customer’s own banks', async () => {
  const { backend, instruct, details, bankId } = await start('wei');
  const { nav } = await details(IDLE);
  const [foreign] = (await (await logIn(backend, 'mei'))('BANK_DETAIL')).body;
  await instruct(IDLE, { maturityOption: 'WITHDRAW', bankId: null });
  const refused = await instruct(IDLE, { maturityOption: 'WITHDRAW', bankId: foreign.id });
  expect(refused.status).toBe(400);
  expect(await details(IDLE)).toMatchObject({ status: 'active', nav });

  await instruct(IDLE, { maturityOption: 'WITHDRAW', bankId });
  expect(await details(IDLE)).toMatchObject({ status: 'dormant', nav: 0 });
});

test('each instruction is carried out when its term ends', async () => {
  const { backend, details, sentFrom } = await start('wei');
  const valueOf = async (id: number) =>
    (await details(id)).guaranteedPortfolioDetails.maturityValue as number;
  const [taxes, van, lease] = await Promise.all([TAXES, VAN, LEASE].map(valueOf));
  backend.clock.advance('6 months');
  expect(await details(TAXES)).toMatchObject({ nav: taxes, showReinvest: true });
  expect(sentFrom(VAN)).toEqual([[`portfolio:${RAINY_DAY}`, van]]);
  expect(sentFrom(LEASE)).toEqual([['outside', lease]]);
});

test('money stays where its bank account was removed before the term ended', async () => {
  const { backend, details } = await start('wei', 'no bank');
  backend.clock.advance('6 months');
  expect(await details(LEASE)).toMatchObject({ status: 'active', showReinvest: true });
});

test('a withdrawal of locked money waits for the end of its term', async () => {
  const { backend, app, at, details, instruct, sentFrom, bankId } = await start('wei');
  const { nav } = await details(LEASE);
  const ask = async (fields: object) => {
    const headers = await proofOf(backend, app);
    return app('WITHDRAW_URL', { type: 'PARTIAL', bankId, ...fields }, { ...at(LEASE), headers });
  };
  expect((await ask({ amount: 1e6 })).status).toBe(400);
  backend.clock.advance('1 minute');
  expect((await ask({ amount: 1000 })).status).toBe(200);
  const instruction = { maturityOption: 'WITHDRAW', transferToPortfolioId: null, bankId };
  expect(await details(LEASE)).toMatchObject({
    nav,
    guaranteedPortfolioDetails: { maturityOptionInfo: instruction },
  });
  // The app saves the instruction once more when it comes back from the bank account.
  await instruct(LEASE, instruction);

  backend.clock.advance('6 months');
  expect(sentFrom(LEASE)).toEqual([['outside', 1000]]);
  expect(await details(LEASE)).toMatchObject({ status: 'active', showReinvest: true });
});

test('a portfolio that is chosen for the end of a term gets all of the money, whatever was asked for before', async () => {
  const { backend, app, at, details, instruct, sentFrom } = await start('wei');
  const { maturityValue } = (await details(LEASE)).guaranteedPortfolioDetails;
  const part = { type: 'PARTIAL', amount: 1000, transferToPortfolioId: RAINY_DAY };
  expect((await app('WITHDRAW_URL', part, at(LEASE))).status).toBe(200);
  await instruct(LEASE, {
    maturityOption: 'INTERNAL_TRANSFER',
    transferToPortfolioId: RAINY_DAY,
    bankId: null,
  });
  backend.clock.advance('6 months');
  expect(sentFrom(LEASE)).toEqual([[`portfolio:${RAINY_DAY}`, maturityValue]]);
});

test('an instruction sends much money to an account abroad only after a request with documents', async () => {
  const { backend, app, at, details, instruct } = await start('wei');
  await app('WITHDRAW_URL', { amount: 20_000, transferToPortfolioId: IDLE }, at(RAINY_DAY));
  backend.clock.advance('5 days');
  const { nav } = await details(IDLE);
  const account = { accountName: 'Wei Tan', accountNumber: '12345678', bankName: 'Other' };
  const abroad = { ...account, bankAccountName: 'Harbour Bank London', swiftCode: 'HARBGB2L' };
  const headers = await proofOf(backend, app);
  const { body: bank } = await app('BANK_DETAIL', abroad, { method: 'POST', headers });
  const payTo = async (bankId: number) =>
    (await instruct(IDLE, { maturityOption: 'WITHDRAW', bankId })).status;
  expect(await payTo(bank.id)).toBe(400);
  expect(nav).toBeGreaterThan(20_000);
  expect(await details(IDLE)).toMatchObject({ nav });
});

test('a term is renewed once, which is told before and on the day and stands among the transactions', async () => {
  const { backend, app, details } = await start('chloe');
  const id = 100_203;
  const told = async () => {
    const path = { page: '0', limit: '100' };
    const { body } = await app('FETCH_NOTIFICATIONS', undefined, { path });
    return (body as { type: string; link?: string; title: string }[])
      .filter(({ link, type }) => link?.endsWith(String(id)) && type !== 'FUNDS_ADD_SUCCESS')
      .map(({ title }) => title);
  };
  const { maturityDate, maturityValue } = (await details(id)).guaranteedPortfolioDetails;
  expect(await told()).toEqual([]);
  const lastDay = Date.parse(`${maturityDate}T00:00:00+08:00`);
  backend.clock.set(lastDay - 7 * DAY);
  expect(await told()).toEqual(['你的投資即將到期']);
  backend.clock.set(lastDay + 15 * HOUR - 1);
  expect(await told()).toEqual(['你的投資今日到期', '你的投資即將到期']);
  backend.clock.set(lastDay + 15 * HOUR);
  expect(await told()).toEqual(['你的資金已再投資']);
  expect((await details(id)).groupedTransactions[0]).toMatchObject({
    [maturityDate]: [{ type: 'REINVESTED', amount: maturityValue }],
  });

  const second = (await details(id)).guaranteedPortfolioDetails;
  backend.clock.set(Date.parse(`${second.maturityDate}T15:00:00+08:00`));
  expect(await details(id)).toMatchObject({ nav: second.maturityValue, showReinvest: true });
  expect((await told())[0]).toBe('你的投資已到期');
});

test('an offered rate holds until its last day; then the next offer begins', async () => {
  const { backend, app, details } = await start('wei');
  const offer = async () => {
    const { lockInRate, lockInCtaInfo } = (await details(READY)).guaranteedPortfolioDetails;
    const [date = ''] = lockInCtaInfo.description.match(/\d+ \w+ \d+/);
    const lastDay = Date.parse(`${date} GMT+0800`);
    return { lockInRate, daysLeft: Math.abs(Math.ceil((lastDay - backend.clock.now()) / DAY)) };
  };
  expect(await offer()).toEqual({ lockInRate: 3.05, daysLeft: 6 });
  backend.situation('rate changed since it was shown', 'wei');
  backend.clock.advance('6 days');
  expect(await offer()).toEqual({ lockInRate: 3.05, daysLeft: 0 });
  backend.clock.advance('1 day');
  expect(await offer()).toEqual({ lockInRate: 2.95, daysLeft: 6 });
  await app('LOCK_IN_PORTFOLIO', { portfolioId: READY });
  expect((await details(READY)).guaranteedPortfolioDetails.lockInRate).toBe(2.95);
});

test('money that is reinvested by hand begins its term with all that it had become', async () => {
  const { change, details } = await start('wei', undefined, true);
  // On a computer, time goes on while a request is answered.
  let now = Date.now();
  jest.spyOn(Date, 'now').mockImplementation(() => (now += 1));
  await change(IDLE, { maturityOptionInfo: { maturityOption: 'REINVEST' } });
  const { nav, guaranteedPortfolioDetails } = await details(IDLE);
  expect(guaranteedPortfolioDetails).toMatchObject({ matured: false, investedAmount: nav });
});

test('the homes speak of money that lies idle until its owner has chosen', async () => {
  const { app, instruct } = await start('wei');
  const told = async () =>
    ((await app('ACCOUNTINFOURL')).body as AccountInfoAnswer).nudges?.map((one) => one.nudgeTitle);
  const [offer, ended] = ['Lock in 3.05% p.a.', 'Your term has ended'];
  expect(await told()).toEqual([ended, offer]);
  await instruct(IDLE, { maturityOption: 'REINVEST' });
  expect(await told()).toEqual([offer]);
  await app('LOCK_IN_PORTFOLIO', { portfolioId: READY });
  expect(await told()).toEqual([]);
});

test('money that is on its way out isn’t reinvested', async () => {
  const { app, at, instruct } = await start('wei');
  await app('WITHDRAW_URL', { type: 'FULL', transferToPortfolioId: RAINY_DAY }, at(IDLE));
  expect((await instruct(IDLE, { maturityOption: 'REINVEST' })).status).toBe(400);
});

test.each([
  [{ type: 'PARTIAL', amount: 1000 }, /^Part of your money is on its way\. The rest earns nothing/],
  [{ type: 'FULL' }, /^Your money is on its way$/],
])('while %j leaves an ended term, cards and page agree', async (sum, message) => {
  const { app, at, details } = await start('wei');
  await app('WITHDRAW_URL', { ...sum, transferToPortfolioId: RAINY_DAY }, at(IDLE));
  const { maturityStateMessage, bannerInfo } = (await details(IDLE)).guaranteedPortfolioDetails;
  expect(maturityStateMessage).toMatch(message);
  expect(bannerInfo.title).toBe(maturityStateMessage);
});

test('a rate is locked in only for money that stays', async () => {
  const { backend, app, at, details } = await start('wei');
  const part = { type: 'PARTIAL', amount: 5000, transferToPortfolioId: RAINY_DAY };
  await app('WITHDRAW_URL', part, at(READY));
  const { lockInCtaInfo, lockInDisabledMessage } = (await details(READY))
    .guaranteedPortfolioDetails;
  expect([lockInCtaInfo, lockInDisabledMessage]).toEqual([undefined, expect.any(String)]);
  expect((await app('LOCK_IN_PORTFOLIO', { portfolioId: READY })).status).toBe(400);

  backend.clock.advance('1 day');
  expect((await app('LOCK_IN_PORTFOLIO', { portfolioId: READY })).status).toBe(200);
  expect((await details(READY)).guaranteedPortfolioDetails.investedAmount).toBe(10_000);
});

test.each([
  ['siti', 100_303, 'tier Blue', /Black tier/],
  ['mei', 100_104, 'no payout bank', /bank account/],
])('%s can’t switch %d to payout (%s)', async (id, portfolioId, situation, message) => {
  const { backend, change } = await start(id, 'dividends reinvested');
  backend.situation(situation, id);
  const { body } = await change(portfolioId, { dividendOption: 'PAYOUT' });
  expect(body.message).toMatch(message);
});

test('dividends that are to be paid out are reinvested until there is a bank account', async () => {
  const { backend, app, at, details } = await start('mei', 'no bank');
  const draft = { type: 'INCOME_ENHANCED', depositOneTime: 5000, dividendOption: 'PAYOUT' };
  const { id } = (await app('PORTFOLIO_URL', draft)).body;
  const deposit = { amount: 100_000, currency: 'SGD', transferType: 'PAYNOW', documents: null };
  await app('CONFIRM_DEPOSIT', deposit, at(id));
  backend.clock.advance('40 days');
  const { totalDividend, dividendPayout } = await details(id);
  expect(totalDividend).toBeGreaterThan(0);
  expect(dividendPayout).toEqual({ total: 0, all: [] });

  backend.situation('bank Other', 'mei');
  const { nextMonth } = (await details(id)).dividendPayout;
  backend.clock.advance('31 days');
  expect((await details(id)).dividendPayout.all).toMatchObject([{ date: nextMonth.date }]);
});

test('a term that has ended keeps its figures, whatever is taken out', async () => {
  const { backend, app, at, details } = await start('wei');
  const figures = async () => {
    const record = (await details(IDLE)).guaranteedPortfolioDetails;
    const { investedAmount, returnAtMaturity, maturityValue, portfolioLabel } = record;
    return { investedAmount, returnAtMaturity, maturityValue, portfolioLabel };
  };
  const { terms, value } =
    backend.possessions('wei').portfolios.find(({ id }) => id === IDLE) ?? {};
  const before = await figures();
  expect(before).toMatchObject({
    maturityValue: value?.toNumber(),
    portfolioLabel: `3 months at ${terms?.[0]?.rate}% p.a.`,
  });
  backend.situation('rate changed since it was shown', 'wei');
  const part = { type: 'PARTIAL', amount: 1000, transferToPortfolioId: RAINY_DAY };
  expect((await app('WITHDRAW_URL', part, at(IDLE))).status).toBe(200);
  backend.clock.advance('2 minutes');
  expect(await figures()).toEqual(before);
});

test('a term pays out only to what can take its money, and its owner hears when that is deleted', async () => {
  const { app, details, instruct, bankId } = await start('wei');
  const payTo = async (transferToPortfolioId: number) =>
    (await instruct(LEASE, { maturityOption: 'INTERNAL_TRANSFER', transferToPortfolioId })).status;
  const { id: savings } = (await app('PORTFOLIO_URL', { type: 'SRS_CASH' }, { method: 'POST' }))
    .body;
  expect([await payTo(savings), await payTo(TAXES), await payTo(RAINY_DAY)]).toEqual([
    400, 400, 200,
  ]);

  await instruct(LEASE, { maturityOption: 'WITHDRAW', bankId });
  const told = async () =>
    (await app('FETCH_NOTIFICATIONS', undefined, { path: { page: '0', limit: '1' } })).body[0];
  const path = { bankId: String(bankId) };
  await app('BANK_DETAIL', { deleted: true }, { method: 'PATCH', path });
  expect(await told()).toMatchObject({
    type: 'MATURITY_REMINDER',
    link: expect.stringContaining(String(LEASE)),
    body: expect.stringMatching('bank account that you’ve deleted'),
  });
  const { maturityOptionInfo } = (await details(LEASE)).guaranteedPortfolioDetails;
  expect(maturityOptionInfo).toMatchObject({ maturityOption: 'PAYOUT_TO_WALLET', bankId: null });
});

test.each([
  ['12', 'PAYOUT_TO_WALLET', 0],
  ['1', 'INTERNAL_TRANSFER', 1],
])(
  'a term still pays into a portfolio that is locked in for %s months: %s',
  async (maturityPeriod, maturityOption, payments) => {
    const { backend, app, change, details, instruct, sentFrom } = await start('wei');
    await instruct(LEASE, { maturityOption: 'INTERNAL_TRANSFER', transferToPortfolioId: READY });
    await change(READY, { maturityPeriod });
    expect((await app('LOCK_IN_PORTFOLIO', { portfolioId: READY })).status).toBe(200);
    const { maturityOptionInfo } = (await details(LEASE)).guaranteedPortfolioDetails;
    expect(maturityOptionInfo).toMatchObject({ maturityOption });
    const page = { path: { page: '0', limit: '50' } };
    const notices = JSON.stringify((await app('FETCH_NOTIFICATIONS', undefined, page)).body);
    expect(notices.includes('which is now locked in for longer')).toBe(payments === 0);
    backend.clock.advance('6 months');
    expect(sentFrom(LEASE)).toHaveLength(payments);
  },
);

test('a situation that opens a portfolio does so for each customer', () => {
  const backend = createBackend();
  const both = ['mei', 'ken'];
  for (const id of both) backend.situation('matured term lies idle', id);
  for (const id of both)
    expect(backend.possessions(id).portfolios.map(({ name }) => name)).toContain('Bonus');
});
