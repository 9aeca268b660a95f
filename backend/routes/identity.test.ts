import { OnboardingFlowTypeVariants } from '@/constants/onboarding';
import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { ProductEnum } from '@/constants/products';
import { portfolioNames } from '@backend/fixtures/reference/portfolios';
import { createBackend } from '@backend/index';
import { type appOf, logIn, proofOf } from '@backend/testing';
import type { Position } from '@backend/world/customer/onboarding/position';

type Request = Parameters<ReturnType<typeof appOf>>;

const POST = { method: 'POST' };
const shares = { AAPL: 50, KO: 25, MSFT: 25 };

const basketOf = (portfolioType: string): Request => {
  const portfolioDetails = [{ portfolioType, allocationPercentage: 100 }];
  return ['PORTFOLIO_BASKET', { portfolioDetails }, POST];
};

/** What our products sell besides portfolios, and every way in which money gets there. */
function offersTo(account: string, portfolioId: number): Request[] {
  const path = { portfolioId: account };
  const money = { amount: 200, currency: 'SGD' };
  const deposit = { ...money, transferType: 'PAYNOW' };
  const collection = { amount: 200, mandateId: 'mandate-dbs', sessionTimestamp: 1 };
  const standing = { ...money, frequency: 'Daily', createPortfolioDto: { type: 'CORE_GROWTH' } };
  const conversion = { fromCurrency: 'USD', toCurrency: 'SGD', amount: 10 };
  const monthly = { value: 100, recurrenceRule: 'RRULE:FREQ=MONTHLY;BYMONTHDAY=15' };
  const stock = { ticker: 'KO', country: 'US' };
  const composition = Object.entries(shares).map(([symbol, percentage]) => ({
    ticker: { symbol, country: 'US' },
    percentage,
  }));
  const basket = { ...path, value: 100, exchange: 'US', composition };
  return [
    ['CREATE_PORTFOLIO', {}],
    ['BANK_DETAILS'],
    ['FETCH_VIRTUAL_ACCOUNT_NUMBER', undefined, { path: { ...path, currency: 'USD' } }],
    ['CONFIRM_DEPOSIT', deposit, { path: { portfolioId: String(portfolioId) } }],
    ['MANDATE_CREATION', { bankCode: 'DBS' }],
    ['EGIRO_COLLECTION_INITIATE', { ...collection, portfolioId }],
    ['TRADE_EGIRO_COLLECTION_INITIATE', collection],
    [
      'TRANSFER_PLANS',
      { currency: 'SGD', totalAmount: 200, allocation: [{ portfolioId, amount: 200 }] },
    ],
    ['STANDING_INSTRUCTIONS', { ...standing, toPortfolioId: portfolioId }, POST],
    ['PLACE_ORDER', { ...path, ...stock, side: 'BUY', units: 1 }],
    ['PLACE_BASKET_ORDER', { ...basket, basketIdentifier: 'steady-growth' }],
    ['PLACE_CUSTOM_BASKET_ORDER', { ...basket, linkedEntityName: 'Three' }],
    ['CREATE_BUNDLE', { ...basket, name: 'Three' }],
    ['CREATE_RECURRING_BUY_DATA', { ...path, ...monthly, ticker: { symbol: 'KO', country: 'US' } }],
    ['FETCH_FOREX_RATE', { ...path, ...conversion }],
    [
      'WITHDRAW_FUND',
      { ...money, transferToWealth: true, wealthPortfolioId: portfolioId },
      { path },
    ],
  ];
}

async function open(id: string, position?: Position) {
  const backend = createBackend();
  if (position) backend.putAtStep(id, position);
  const app = await logIn(backend, id);
  /** The endpoints that gave what was asked for. */
  const getsOf = async (requests: Request[]) => {
    const got: string[] = [];
    for (const [key, body, options] of requests) {
      const headers = await proofOf(backend, app);
      const { status } = await app(key, body, { ...options, headers });
      if (status === 200) got.push(key);
    }
    return got;
  };
  return { backend, getsOf };
}

test('a customer whose identity is known gets all that we sell', async () => {
  const { getsOf } = await open('mei');
  const offers = [basketOf('CORE_GROWTH'), ...offersTo('700001', 100_107)];
  expect(await getsOf(offers)).toEqual(offers.map(([key]) => key));
});

test.each([
  ['somebody who has just signed up', 'arjun', undefined],
  ['somebody who hasn’t signed yet', 'arjun', { step: 'contractSigned' }],
  ['somebody whose photos are missing', 'jason', undefined],
  ['an Australian who hasn’t signed yet', 'liam', { step: 'contractSigned' }],
] as [string, string, Position | undefined][])(
  '%s gets nothing of it',
  async (_who, id, position) => {
    const { backend, getsOf } = await open(id, position);
    const kinds = portfolioNames[backend.customer(id).region];
    const portfolios = kinds.map(({ type, theme }): Request => [
      'PORTFOLIO_URL',
      { type, theme },
      POST,
    ]);
    const baskets = kinds.map(({ type }) => basketOf(type));
    expect(await getsOf([...portfolios, ...baskets, ...offersTo(id, 0)])).toEqual([]);
    await getsOf([
      ['ACCOUNTINFOURL', { plovaExtensionPendingPortfolio: { type: PORTFOLIO_TYPES.CASH } }],
    ]);
    expect(backend.possessions(id)).toMatchObject({ portfolios: [], movements: [] });
  },
);

test('whom the recommender leads through the onboarding has a basket before the contract, and can’t pay into it', async () => {
  const { backend, getsOf } = await open('arjun', {
    step: 'portfolioAIResults',
    product: ProductEnum.WEALTH,
    variant: OnboardingFlowTypeVariants.DEFAULT,
    selection: 'PORTFOLIO_AI',
  });
  expect(await getsOf([basketOf('CORE_GROWTH')])).toHaveLength(1);
  const [portfolio] = backend.possessions('arjun').portfolios;
  expect(await getsOf(offersTo('arjun', portfolio?.id ?? 0))).toEqual([]);
});

test('who has signed can’t take that back by starting anew', async () => {
  const { backend, getsOf } = await open('jason', { step: 'transferPlanSetup' });
  const [portfolio] = portfolioNames[backend.customer('jason').region];
  const portfolioRequest: Request = ['PORTFOLIO_URL', portfolio, POST];
  expect(await getsOf([['RESET_LEGACY_ONBOARDING', {}], portfolioRequest])).toHaveLength(2);
});
