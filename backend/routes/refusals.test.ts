import { TIME_STAMP_HEADER } from '@/constants/headers';
import { type Route, routes } from '@backend/http/service';
import { createBackend } from '@backend/index';
import { appOf, logIn, openSession } from '@backend/testing';

const changing = routes.filter(({ method }) => method !== 'GET');
const nameOf = ({ method, service, path }: Route) => `${method} ${service}${path}`;

// Wrong values. A field that may be missing takes null for missing.
const noText = [1, {}, []];
const blank = [...noText, ' '];
const noFlag = ['true', 1];
const noRecord = ['x', 1, []];
const noList = ['x', {}, [1]];
const noNumber = ['ten', '', '1e3', '0x10', {}];
const noPercentage = [...noNumber, -1, 101];
const noQuantity = [...noNumber, -1, 0, '-5', 1e15];
const noAmount = [...noQuantity, 10.001];
const noPlannedAmount = noAmount.filter((value) => value !== 0);
const unknown = ['NONE', 1];

const code = { otp: noText, otpMode: unknown };
const signature = { credentialId: noText, payload: noText, signature: noText };
const portfolio = {
  type: unknown,
  etfs: noList,
  goalPeriod: noPercentage,
  depositOneTime: noPlannedAmount,
  depositMonthly: noPlannedAmount,
  riskSelected: noPercentage,
  dividendOption: unknown,
  maturityPeriod: unknown,
};
const deposit = { amount: noAmount, currency: ['EUR', 1], transferType: unknown, isAt: noFlag };
const plan = { currency: ['EUR'], totalAmount: noAmount, allocation: noList };
const collection = { amount: noAmount, mandateId: noText, sessionTimestamp: noNumber };
const instruction = {
  amount: noAmount,
  currency: ['EUR'],
  frequency: unknown,
  dayOrDate: noNumber,
};
const bank = {
  accountName: blank,
  accountNumber: blank,
  bankName: blank,
  swiftCode: noText,
  fundSource: unknown,
};
const conversion = { amount: noAmount, fromCurrency: ['EUR'], toCurrency: ['EUR'] };
const child = { name: blank, dateOfBirth: [...noText, 'soon', '2031-01-01'] };
const steps = {
  currentStep: [...unknown, 'constructor'],
  userDetails: [...noRecord, { sourceOfWealth: 5 }, { name: 'a'.repeat(50_000) }],
  contractualInfoSigned: noFlag,
  wBenVersion: noNumber,
};
const order = {
  side: unknown,
  orderType: unknown,
  units: noQuantity,
  value: noQuantity,
  price: noQuantity,
};
const basketOrder = { basketIdentifier: noText, value: noQuantity };
const lessThanNothing = [{ percentage: -1, ticker: { symbol: 'AAPL', country: 'US' } }];
const customBasket = {
  exchange: unknown,
  composition: [...noList, lessThanNothing],
  value: noQuantity,
};
const bundle = { name: blank, composition: noList, exchange: unknown };
/** What each route must refuse, by the fields of its body. */
const wrong: Record<string, Record<string, readonly unknown[]>> = {
  'POST backend/auth/login': { email: noText, password: noText },
  'POST backend/auth/login/otp': { token: noText, otpMode: unknown },
  'POST backend/auth/login/otp/validate': { token: noText, ...code },
  'POST backend/auth/login/device': signature,
  'POST backend/auth/password-reset': { email: noText },
  'POST backend/auth/identity/otp': { otpMode: [...unknown, 'EMAIL'] },
  'POST backend/auth/identity/otp/validate': code,
  'POST backend/auth/email/code': { token: noText, email: noText },
  'POST backend/auth/email/validate': { token: noText, otp: noText },
  'POST backend/kyc/mobile/code': { phone: noText, otpMode: unknown },
  'POST backend/kyc/mobile/validate': { phone: noText, ...code },
  'PUT backend/content/status': { itemType: unknown, status: unknown },
  'POST backend/portfolios/{{portfolioId}}/confirm-deposit': deposit,
  'POST backend/portfolios/confirm-deposit': deposit,
  'POST backend/mandates': { bankCode: noText, expiry: noText, maxAmount: noPlannedAmount },
  'POST backend/portfolios/': { ...portfolio, childPortfolioData: noRecord },
  'PATCH backend/portfolios/{{portfolioId}}': {
    ...portfolio,
    name: blank,
    hidden: noFlag,
    maturityOptionInfo: [{ maturityOption: 'NONE' }],
  },
  'PATCH backend/account/rebalance-consent': { rebalanceConsent: noFlag },
  'POST backend/portfolio-baskets/': { portfolioDetails: noList },
  'POST backend/transfer-plans': plan,
  'POST backend/mandates/collections': collection,
  'POST tavrel/mandates/collections': collection,
  'POST backend/standing-instructions': instruction,
  'PATCH backend/standing-instructions/{{instructionId}}': { delete: noFlag, status: unknown },
  'POST backend/portfolios/{{portfolioId}}/withdraw': { amount: noAmount, currency: ['EUR'] },
  'POST backend/portfolios/{{portfolioId}}/rate-confirmation': { acknowledgedRate: noNumber },
  'POST backend/bank-accounts': bank,
  'PATCH backend/bank-accounts/{{bankId}}': { ...bank, deleted: noFlag },
  'POST backend/trade/{{portfolioId}}/withdraw': { amount: noAmount, currency: ['EUR'] },
  'POST tavrel/forex/quote': conversion,
  'POST tavrel/forex/convert': { ...conversion, rateId: noText },
  'POST backend/children': child,
  'PATCH backend/children/{{kidId}}': child,
  'PATCH tavrel/portfolios/{{portfolioId}}/goals/investments': { link: noFlag, tickers: noList },
  'PUT tavrel/portfolios/{{portfolioId}}/goals': { type: unknown },
  'DELETE tavrel/portfolios/{{portfolioId}}/goals': { goalType: unknown },
  'POST backend/contracts/updated': { version: noNumber },
  'POST backend/polls/responses': { answers: noList },
  'PATCH backend/kyc/details': steps,
  'PATCH backend/kyc/dashboard': steps,
  'PATCH backend/account/extension-flow': { serviceType: unknown },
  'PATCH backend/kyc/knowledge': { investmentKnowledgeCar: noRecord },
  'POST backend/kyc/accredited-investor': { optedIn: noFlag, reason: unknown },
  'POST backend/uploads': { fileName: noText, fileSize: noNumber },
  'POST backend/kyc/my-info': { code: noText },
  'POST backend/clients': { id: noText, os: noText, versionCode: noNumber },
  'POST backend/auth/devices/enrolment/finish': { publicKey: noText, challenge: noText },
  'PATCH backend/account/language': { language: unknown },
  'PATCH backend/account/push-opt-in': { optedIn: noFlag },
  'PATCH backend/account/status': { status: unknown },
  'PATCH backend/trade/{{atPortfolioId}}/reporting-currency': { reportingCurrency: ['EUR'] },
  'POST backend/account/contact/code': { token: [...noText, undefined], email: noText },
  'POST backend/account/contact/validate': { email: noRecord, phone: noRecord },
  'POST backend/account/trusted-contact': { firstName: blank, lastName: blank, email: noText },
  'POST backend/auth/authenticator': { token: noText },
  'POST backend/auth/authenticator/verify': { previousCode: noText, currentCode: noText },
  'POST backend/feedback': { topic: unknown, feedback: noText },
  'PATCH backend/account/info': { pendingPortfolio: noRecord, fundDepositDetails: noRecord },
  'PATCH backend/account/product': { product: unknown },
  'POST tavrel/investors/{{investorId}}/daily-pulse/feedback': { category: unknown },
  'POST tavrel/bundles': bundle,
  'PUT tavrel/bundles/{{basketIdentifier}}': bundle,
  'POST backend/trade/statements/link': { type: noText, year: noNumber },
  'PUT tavrel/watchlists': { watchlistName: blank, securities: noList },
  'POST tavrel/portfolios/{{portfolioId}}/alerts': { alertType: unknown, value: noNumber },
  'PATCH tavrel/portfolios/{{portfolioId}}/alerts': { alertId: noText, value: noNumber },
  'PATCH tavrel/portfolios/{{portfolioId}}/alert-preferences': {
    marketMovementAlertsForHoldings: noFlag,
  },
  'POST tavrel/orders/estimate': order,
  'POST tavrel/orders': order,
  'POST tavrel/orders/basket/estimate': basketOrder,
  'POST tavrel/orders/basket': basketOrder,
  'POST tavrel/orders/custom-basket/estimate': customBasket,
  'POST tavrel/orders/custom-basket': customBasket,
  'POST backend/contracts/trade': { exchange: unknown },
  'POST tavrel/recurring-orders': { value: noQuantity, recurrenceRule: noText },
  'PATCH tavrel/recurring-orders': { value: noQuantity, recurrenceRule: noText },
  'PATCH tavrel/portfolios/{{portfolioId}}/recurring-orders/{{recurringOrderId}}/skip': {
    skipDate: noText,
  },
  'PATCH backend/recommender/basket': { resetToRecommendedAllocation: noFlag },
  'PATCH backend/account/first-portfolio-video': { status: unknown },
  'PATCH tavrel/portfolios/{{portfolioId}}': { isInterestIncomeOptedIn: noFlag },
  'POST backend/suitability': { pendingPortfolio: noRecord },
  'POST zentik/prices/aggregated': { tickersList: noList },
  // The body is the list.
  'PATCH backend/kyc/tax-information': { taxInformation: [1] },
  'PATCH backend/kyc/employment': { sourceOfWealth: [5, 'SALARY', [5]], employer: noText },
  'POST zentik/news/securities': { tickers: [1] },
  'POST zentik/news/securities/mixed': { tickers: [1] },
  'POST zentik/news/page': { tickers: [1] },
  'POST zentik/indexes': { tickers: [1] },
  'POST zentik/securities/data': { tickers: [1] },
  'POST tavrel/securities/minimal': { tickers: [1] },
  // These stand in the address.
  'PATCH backend/account/onboarding-flow/{{flowType}}': { flowType: [1] },
  'POST tavrel/portfolios/{{portfolioId}}/commission/{{exchanges}}': { exchanges: [1] },
  'POST tavrel/portfolios//commission/{{exchanges}}': { exchanges: [1] },
};

/** They take nothing, or anything, or refuse what only the world knows: a token, a file, an id. */
const others = [
  'POST backend/auth/logout',
  'POST web/new-password',
  'POST web/pages/{{name}}',
  'POST web/sign-in/{{provider}}',
  'POST backend/auth/signup',
  'POST backend/lock-ins',
  'PATCH backend/portfolio-baskets/{{basketId}}',
  'PATCH backend/transfer-plans/{{planId}}',
  'POST backend/transfer-plans/{{planId}}/summaries',
  'PATCH backend/transfer-plans/{{planId}}/summaries/{{summaryId}}',
  'PATCH backend/portfolios/{{portfolioId}}/withdrawals/{{withdrawalId}}/cancel',
  'DELETE backend/children/{{kidId}}',
  'POST web/api/ota/save-main',
  'POST backend/account/onboarding-reset',
  'PUT web/uploads/{{id}}',
  'PATCH backend/account/attribution/{{id}}',
  'POST backend/auth/devices/enrolment',
  'POST backend/promos/redeem/{{code}}',
  'PUT backend/account/metadata',
  'POST backend/account/wealth-user',
  'POST backend/account/brokerage-portfolio',
  'POST tavrel/investors/{{investorId}}/daily-pulse/{{date}}/read',
  'DELETE tavrel/bundles/{{basketIdentifier}}',
  'PATCH tavrel/portfolios/{{portfolioId}}/watchlists/name?from={{oldWatchlistName}}&to={{newWatchlistName}}',
  'PATCH tavrel/portfolios/{{portfolioId}}/watchlists/securities?name={{watchlistName}}',
  'PATCH tavrel/portfolios/{{portfolioId}}/watchlists/removed?name={{watchlistName}}',
  'DELETE tavrel/portfolios/{{portfolioId}}/watchlists?name={{watchlistName}}',
  'DELETE tavrel/portfolios/{{portfolioId}}/alerts/{{alertID}}',
  'PATCH tavrel/portfolios/{{portfolioId}}/orders/{{orderId}}/cancel',
  'POST tavrel/portfolios/{{portfolioId}}/pricing',
  'DELETE tavrel/portfolios/{{portfolioId}}/recurring-orders/{{recurringOrderId}}',
  'POST backend/catalogue/custom/evaluation',
  'POST backend/portfolios/{{portfolioId}}/hidden-banners',
];

const isRecord = (body: unknown): body is object => typeof body === 'object' && body !== null;

/** Sends bodies as the logged-in customer, to something that is theirs. */
async function start() {
  const backend = createBackend();
  const { brokeragePortfolioId = '' } = backend.customer('mei');
  const token = await openSession(backend, 'mei');
  const authorization = `Bearer ${token}`;
  const [{ id: bankId }] = (await appOf(backend, token)('BANK_DETAIL')).body;
  const send = async (
    { method, service, path }: Route,
    body: object | string | number | null,
    headers = { authorization },
  ) => {
    const isBrokerage = service === 'tavrel' || path.startsWith('/trade');
    const ids: Record<string, string> = {
      portfolioId: isBrokerage ? brokeragePortfolioId : '100107',
      atPortfolioId: brokeragePortfolioId,
      investorId: 'mei',
      instructionId: 'instruction-1',
      kidId: 'ella',
      bankId,
    };
    const address = path.replace(/{{(\w+)}}/g, (_all, name: string) => ids[name] ?? name);
    const response = await backend.fetch(
      new Request(`http://localhost/${service}${address}`, {
        method,
        headers: { [TIME_STAMP_HEADER]: '1', ...headers },
        body: JSON.stringify(
          Array.isArray(body) || !isRecord(body) ? body : { portfolioId: ids.portfolioId, ...body },
        ),
      }),
    );
    return { status: response.status, text: await response.text() };
  };
  const state = () => JSON.stringify([backend.customer('mei'), backend.possessions('mei')]);
  return { send, state };
}

test.each(Object.entries(wrong))('%s refuses what it can’t take', async (name, fields) => {
  const route = changing.find((one) => nameOf(one) === name);
  if (!route) throw new Error('There is no such route');
  const { send, state } = await start();
  const before = state();
  const taken = [];
  for (const [field, values] of Object.entries(fields))
    for (const value of values) {
      const { status, text } = await send(route, { [field]: value });
      if (status !== 400 || !text.includes(`"${field}":[{`)) taken.push({ field, value, text });
    }
  expect(taken).toEqual([]);
  expect(state()).toBe(before);
});

test('every route that changes something is in the table', () => {
  const names = changing.map(nameOf);
  expect(names.toSorted()).toEqual([...Object.keys(wrong), ...others].toSorted());
});

test('no route works without a session, or breaks on a body of another kind', async () => {
  const { send } = await start();
  const odd = [];
  for (const route of changing) {
    const { status } = await send(route, {}, { authorization: '' });
    if (!route.open && status !== 401) odd.push(`${nameOf(route)} lets nobody in: ${status}`);
  }
  const { send: sendAgain } = await start();
  for (const route of changing.filter(({ key }) => key !== 'LOGOUT_URL'))
    for (const body of ['text', 1, [1], null]) {
      const { status } = await sendAgain(route, body);
      if (status >= 500) odd.push(`${nameOf(route)} breaks on ${JSON.stringify(body)}`);
    }
  expect(odd).toEqual([]);
});

test.each([
  [
    'a payment limit that lets nothing through',
    'MANDATE_CREATION',
    { bankCode: 'DBS', maxAmount: 50 },
  ],
  [
    'more than one collection may take',
    'EGIRO_COLLECTION_INITIATE',
    { portfolioId: 100_107, amount: 200_000.01, mandateId: 'mandate-dbs', sessionTimestamp: 1 },
  ],
  [
    'a transfer with parts that are larger than the whole',
    'TRANSFER_PLANS',
    { currency: 'SGD', totalAmount: 100, allocation: [{ portfolioId: 100_107, amount: 1000 }] },
  ],
  [
    'an order for so many units and for so much money, which would be bought one after the other',
    'PLACE_ORDER',
    { portfolioId: '700001', side: 'BUY', ticker: 'AAPL', country: 'US', units: 1, value: 1000 },
  ],
])('%s is refused', async (_name, key, body) => {
  const app = await logIn(createBackend(), 'mei');
  expect((await app(key, body, { method: 'POST' })).status).toBe(400);
});

test.each([
  ['a text', { general: { next_cta: 'Onward' } }],
  ['an empty group', { general: null }],
  ['nothing', {}],
])('no customer replaces the texts of everybody’s app: %s', async (_name, texts) => {
  const app = await logIn(createBackend(), 'mei');
  const before = await app('OTA_API_GET_MAIN');
  expect((await app('OTA_API_SAVE_MAIN', texts)).status).toBe(403);
  expect(await app('OTA_API_GET_MAIN')).toEqual(before);
});

test('another number or address takes the customer’s own proof', async () => {
  const backend = createBackend();
  const mei = await logIn(backend, 'mei');
  const prove = async (app = mei) => {
    await app('IDENTITY_GENERATE_OTP', {});
    const { body } = await app('IDENTITY_VERIFY_OTP', { otp: backend.outbox().at(-1)?.code });
    return body.access_token as string;
  };
  const phone = '+65-91112222';
  const codes = () => backend.outbox().filter(({ to }) => to === phone);
  for (const token of [undefined, '', await prove(await logIn(backend, 'ken'))])
    await mei('UPDATE_DETAILS_GENERATE_OTP', { token, phone });
  // The onboarding asks for a number too.
  await mei('KYCVERIFYMOBILE', { phone });
  expect(codes()).toEqual([]);
  await mei('UPDATE_DETAILS_GENERATE_OTP', { token: await prove(), phone });
  expect(codes()).toHaveLength(1);
});
