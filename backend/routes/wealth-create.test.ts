import { IDEMPOTENCY_HEADER } from '@/constants/headers';
import { PORTFOLIO_TYPES as T } from '@/constants/portfolios';
import type { ContentReply } from '@/wealth/catalogue/store/records';
import { createBackend } from '@backend/index';
import { logIn } from '@backend/testing';

async function open(id: string) {
  const backend = createBackend();
  const app = await logIn(backend, id);
  return {
    backend,
    app,
    create: async (body: object) => app('PORTFOLIO_URL', body, { method: 'POST' }),
    count: () => backend.possessions(id).portfolios.length,
    entries: async () => {
      const { data } = (await app('PORTFOLIO_CONTENT_DATA')).body as ContentReply;
      return data.flatMap(({ portfolios }) => portfolios ?? []);
    },
  };
}

test('each SRS portfolio can be held once, and the catalogue says which are taken', async () => {
  const { create, entries } = await open('siti');
  const taken = async () =>
    (await entries())
      .flatMap(({ config }) => config ?? [])
      .filter(({ isPortfolioCreationDisabled }) => isPortfolioCreationDisabled)
      .map(({ type }) => type);
  expect(await taken()).toEqual([T.SRS_GLOBALE100, T.SRS_INCOME_PRESERVE]);
  expect((await create({ type: T.SRS_GLOBALE100 })).status).toBe(400);
  expect((await create({ type: T.GLOBALE100 })).status).toBe(200);
  expect((await create({ type: T.SRS_CASH })).status).toBe(200);
  expect((await create({ type: T.SRS_CASH })).status).toBe(400);
  expect(await taken()).toContain(T.SRS_CASH);
});

const deletion = { hidden: true };

test.each([
  [
    'another choice has replaced',
    1000,
    'ACCOUNTINFOURL',
    { plovaExtensionPendingPortfolio: { type: T.CASH } },
  ],
  ['its owner has deleted', 0, 'PORTFOLIO_URL', deletion],
])(
  'of money for an SRS portfolio that %s, %d goes to the one opened in its place',
  async (_how, value, key, body) => {
    const { app, backend, create } = await open('siti');
    const choice = { plovaExtensionPendingPortfolio: { type: T.SRS_CASH } };
    await app('ACCOUNTINFOURL', choice);
    const portfoliosNow = () =>
      backend.possessions('siti').portfolios.filter(({ type }) => type === T.SRS_CASH);
    const path = { portfolioId: String(portfoliosNow()[0]?.id) };
    const deposit = { amount: 1000, currency: 'SGD', transferType: 'SRS_TRANSFER' };
    await app('CONFIRM_DEPOSIT', deposit, { path });
    await app(key, body, { method: 'PATCH', path });
    const { id } = (await create({ type: T.SRS_CASH })).body;
    backend.clock.advance('2 minutes');
    expect(portfoliosNow().map((one) => [one.id, one.value.toNumber()])).toEqual([[id, value]]);
  },
);

test('a deleted portfolio comes back with what its owner has sent, not with what we were to collect', async () => {
  const { app, backend, create } = await open('mei');
  const { id: portfolioId } = (await create({ type: T.CASH })).body;
  const path = { portfolioId: String(portfolioId) };
  const collect = (key: string) =>
    app(
      'EGIRO_COLLECTION_INITIATE',
      { portfolioId, amount: 300, mandateId: 'mandate-dbs', sessionTimestamp: 1 },
      { headers: { [IDEMPOTENCY_HEADER]: key } },
    );
  const remove = () => app('PORTFOLIO_URL', deletion, { method: 'PATCH', path });
  const worth = () =>
    backend
      .possessions('mei')
      .portfolios.find(({ id }) => id === portfolioId)
      ?.value.toNumber();
  expect((await collect('first')).body).toEqual({ status: 'PENDING' });
  await app('CONFIRM_DEPOSIT', { amount: 500, currency: 'SGD', transferType: 'PAYNOW' }, { path });
  await remove();
  backend.clock.advance('7 seconds');
  expect(worth()).toBeUndefined();
  backend.clock.advance('1 minute');
  expect(worth()).toBe(500);
  // Whoever has had no answer asks again, and then anew.
  expect((await collect('first')).status).toBe(410);
  expect((await collect('second')).body).toEqual({ status: 'FAILED' });
});

test.each([
  ['daniel', 'hasn’t been assessed', T.CORE_DEFENSIVE, 400],
  ['daniel', 'hasn’t been assessed', T.CASH, 200],
  ['victor', 'hasn’t passed the knowledge test', T.INCOME_PRESERVE, 400],
  ['victor', 'hasn’t passed the knowledge test', T.SRS_INCOME_PRESERVE, 400],
  ['victor', 'hasn’t passed the knowledge test', T.CORE_DEFENSIVE, 200],
])('%s, who %s, asks for %s and gets %d', async (id, _why, type, status) => {
  const { create } = await open(id);
  expect((await create({ type })).status).toBe(status);
});

test('SRS money is shown on its way, and arrives by itself', async () => {
  const { app, backend } = await open('siti');
  const states = async () => {
    const { portfolios } = (await app('ACCOUNT_PORTFOLIOS_INFO')).body as {
      portfolios: { additionalDataForFundSource?: { srsFundingStatus: string } }[];
    };
    return portfolios.flatMap((one) => one.additionalDataForFundSource?.srsFundingStatus ?? []);
  };
  expect(await states()).toEqual(['DEPOSIT_RECEIVED', 'DEPOSIT_REALISED']);
  backend.clock.advance('5 days');
  expect(await states()).toEqual([]);
});

test('in Hong Kong a second choice before the first transfer opens a second portfolio', async () => {
  const { app, backend } = await open('jason');
  const choose = async (type: string) => {
    await app('ACCOUNTINFOURL', { pendingPortfolio: { type } });
    return backend.possessions('jason').portfolios.map((one) => one.type);
  };
  expect(await choose(T.CORE_GROWTH_HK)).toEqual([]);
  backend.putAtStep('jason', { step: 'transferPlanSetup' });
  for (const type of [T.PLOVA_HK_HKD, T.PLOVA_HK_HKD])
    expect(await choose(type)).toEqual([T.CORE_GROWTH_HK, T.PLOVA_HK_HKD]);
});

type Opened = Awaited<ReturnType<typeof open>>;
const pay = ({ app }: Opened, id?: number) =>
  app(
    'CONFIRM_DEPOSIT',
    { amount: 100_000, currency: 'SGD', transferType: 'PAYNOW', documents: null },
    { path: { portfolioId: String(id) } },
  );

test.each<[string, string, (opened: Opened) => Promise<unknown>]>([
  [
    'chosen before the first transfer',
    'jason',
    async ({ app, backend }) => {
      backend.putAtStep('jason', { step: 'transferPlanSetup' });
      await app('ACCOUNTINFOURL', { pendingPortfolio: { type: T.CORE_GROWTH_HK } });
      await app('ACCOUNT_KYC_DETAILS', {
        currentStep: 'suitablePortfolioCreation',
        isSuitabilityCheckStepCrossed: true,
      });
    },
  ],
  [
    'chosen as the first one for cash',
    'daniel',
    ({ app }) => app('ACCOUNTINFOURL', { plovaExtensionPendingPortfolio: { type: T.CASH } }),
  ],
  [
    'deleted over the first of a month while its money was on its way',
    'mei',
    async (opened) => {
      const { app, backend, create } = opened;
      backend.clock.set('2026-03-31T15:59:55Z');
      const { id } = (await create({ type: T.CORE_GROWTH })).body;
      await pay(opened, id);
      const path = { portfolioId: String(id) };
      await app('PORTFOLIO_URL', { hidden: true }, { method: 'PATCH', path });
      backend.clock.advance('2 minutes');
    },
  ],
])('a portfolio that was %s costs and earns (%s)', async (_name, id, choose) => {
  const opened = await open(id);
  const { backend } = opened;
  await choose(opened);
  const chosen = backend.possessions(id).portfolios.at(-1);
  await pay(opened, chosen?.id);
  backend.clock.advance('2 months');
  const { movements } = backend.possessions(id);
  const own = movements.filter(({ from, to }) =>
    [from, to].includes(`portfolio:${chosen?.id ?? 0}`),
  );
  expect(own.map(({ kind }) => kind)).toEqual(expect.arrayContaining(['fee', 'rebate']));
});

test.each([
  ['mei', T.CORE_GROWTH, 'USD', 1 / 1.34],
  ['mei', T.CUSTOM_SGD, 'SGD', 1],
  ['mei', T.PLOVA_USD, 'USD', 1],
  ['yuki', T.CORE_GROWTH_HK, 'USD', 1 / 7.8],
])('deposits that %s plans into %s are kept in %s', async (id, type, currency, rate) => {
  const { app, create } = await open(id);
  const { body } = await create({ type, depositOneTime: 600_000, depositMonthly: 2000 });
  const path = { portfolioId: String(body.id) };
  const details = (await app('ACCOUNT_PORTFOLIO_DETAILS', undefined, { path })).body;
  expect(details).toMatchObject({
    currency,
    depositOneTime: Number((600_000 * rate).toFixed(2)),
    depositMonthly: Number((2000 * rate).toFixed(2)),
  });
});

test('the fund for accredited investors takes only them, from its minimum on', async () => {
  const { app, backend, create, entries } = await open('mei');
  const { portfolioType, fundType, minimumInvestment } =
    (await entries()).find((one) => one.fundType) ?? {};
  const { body } = await app('INIT');
  expect(body.portfolioMetaData).toContainEqual(
    expect.objectContaining({ type: portfolioType, theme: fundType }),
  );
  const least = minimumInvestment?.value ?? 0;
  const invest = async (depositOneTime: number) =>
    (await create({ type: portfolioType, theme: fundType, depositOneTime })).status;
  expect(await invest(least)).toBe(400);
  backend.situation('accredited investor approved', 'mei');
  expect(await invest(least - 1)).toBe(400);
  expect(await invest(least)).toBe(200);
});

const symbols = ['VOO', 'QQQ', 'VEA', 'VWO', 'AGG', 'GLD', 'TLT', 'AIRB', 'BTMT'];
const mixOf = (...values: number[]) => values.map((value, at) => ({ symbol: symbols[at], value }));

test.each([
  ['seven equal parts', mixOf(14.29, 14.29, 14.29, 14.29, 14.29, 14.29, 14.26), 200],
  ['a hundredth too little', mixOf(33.33, 33.33, 33.33), 400],
  ['nothing', [], 400],
  ['a share below nothing', mixOf(110, -10), 400],
  ['nine ETFs', mixOf(20, 10, 10, 10, 10, 10, 10, 10, 10), 400],
  ['one ETF twice', [...mixOf(40), ...mixOf(100)], 400],
  ['a fund that isn’t on offer', [{ symbol: 'SPYO', value: 100 }], 400],
])('a mix of %s, new or changed', async (_name, etfs, status) => {
  const { app, create, count } = await open('siti');
  const before = count();
  expect((await create({ type: T.CUSTOM_USD, etfs })).status).toBe(status);
  expect(count() - before).toBe(status === 200 ? 1 : 0);
  const options = { method: 'PATCH', path: { portfolioId: '100304' } };
  expect((await app('PORTFOLIO_URL', { etfs }, options)).status).toBe(status);
});

test.each([
  { childPortfolioData: { childId: 'gone', childPortfolioGoal: 'EDUCATION' } },
  { type: T.CORE_GROWTH },
  { etfs: mixOf(99) },
  { maturityOptionInfo: { maturityOption: 'WITHDRAW', bankId: 1 } },
  { maturityOptionInfo: { maturityOption: 'INTERNAL_TRANSFER', transferToPortfolioId: 1 } },
  { dividendOption: 'PAYOUT', otp: 'wrong' },
])('a change that is refused for %j changes nothing', async (fault) => {
  const { app } = await open('mei');
  const path = { portfolioId: '100105' };
  const read = async () => (await app('ACCOUNT_PORTFOLIO_DETAILS', undefined, { path })).body;
  const before = await read();
  const change = { riskSelected: 26, name: 'New', depositMonthly: 7, ...fault };
  const { status } = await app('PORTFOLIO_URL', change, { method: 'PATCH', path });
  expect(status).toBe(400);
  expect(await read()).toEqual(before);
});

const half = (portfolioType: string, theme?: string) => ({
  portfolioType,
  theme,
  allocationPercentage: 50,
});
const weekly = { amount: 200, currency: 'SGD', frequency: 'Weekly', dayOrDate: 1 };

test.each([
  [
    'cents that come to nothing in its currency',
    'chloe',
    'WITHDRAW_URL',
    { amount: 0.03, portfolioName: 'Pot' },
    { portfolioId: '100201' },
  ],
  [
    'such cents at the end of a term',
    'chloe',
    'WITHDRAW_URL',
    { amount: 0.03, portfolioName: 'Pot' },
    { portfolioId: '100203' },
  ],
  [
    'a transfer that retirement money can’t make',
    'mei',
    'STANDING_INSTRUCTIONS',
    { ...weekly, toPortfolioId: 100_101, createPortfolioDto: { type: T.SRS_CASH } },
    {},
  ],
  [
    'a basket with a retirement portfolio that the customer has',
    'siti',
    'PORTFOLIO_BASKET',
    { portfolioDetails: [half(T.CORE_GROWTH), half(T.SRS_GLOBALE100)] },
    {},
  ],
  [
    'a basket with a fund for accredited investors',
    'mei',
    'PORTFOLIO_BASKET',
    {
      portfolioDetails: [
        half(T.CORE_GROWTH),
        half(T.ACCREDITED_INVESTORS_USD, T.ACCREDITED_INVESTORS_USD),
      ],
    },
    {},
  ],
])('no portfolio is opened for %s', async (_what, id, key, body, path) => {
  const { app, count } = await open(id);
  const before = count();
  expect((await app(key, body, { method: 'POST', path })).status).toBe(400);
  expect(count()).toBe(before);
});

test('cents that a term has left can’t be sent where they come to nothing, and the last instruction holds', async () => {
  const { app, backend } = await open('chloe');
  const path = { portfolioId: '100203' };
  const instruct = async (maturityOptionInfo: object) =>
    (await app('PORTFOLIO_URL', { maturityOptionInfo }, { method: 'PATCH', path })).status;
  await instruct({ maturityOption: 'PAYOUT_TO_WALLET' });
  backend.clock.advance('7 months');
  const find = () => backend.possessions('chloe').portfolios.find((one) => one.id === 100_203);
  const amount = find()?.value.minus(0.05).toFixed(2);
  await app('WITHDRAW_URL', { amount, transferToPortfolioId: 100_201 }, { path });
  backend.clock.advance('10 minutes');
  expect(find()?.value.toNumber()).toBe(0.05);
  const toDollars = { maturityOption: 'INTERNAL_TRANSFER', transferToPortfolioId: 100_202 };
  expect(await instruct(toDollars)).toBe(400);
  expect(find()?.maturity).toEqual({ maturityOption: 'PAYOUT_TO_WALLET' });
});

test('a portfolio that we put together takes no mix', async () => {
  const { create } = await open('mei');
  expect((await create({ type: T.CORE_GROWTH, etfs: mixOf(100) })).status).toBe(400);
});

test('a rate that has changed is no longer confirmed, and running terms keep theirs', async () => {
  const { app, backend, entries } = await open('mei');
  const portfolio = backend.possessions('mei').portfolios.find(({ terms }) => terms.length > 0);
  const rateOnOffer = async () =>
    (await entries()).find(({ portfolioType }) => portfolioType === portfolio?.type)
      ?.guaranteedReturns?.[portfolio?.months ?? '']?.value;
  const path = { portfolioId: String(portfolio?.id) };
  const confirm = async (acknowledgedRate?: number) =>
    (await app('CASH_RATE_CONFIRMATION', { acknowledgedRate }, { path })).status;
  const shown = await rateOnOffer();
  backend.situation('rate changed since it was shown', 'mei');
  expect(await confirm(shown)).toBe(409);
  expect(await confirm(await rateOnOffer())).toBe(200);
  expect(portfolio?.terms.at(-1)?.rate).toBe(shown);
});
