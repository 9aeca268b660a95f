/*
 * Holds the moves that a customer can make, as tables from a step's name to a function that sends
 * requests through the app. A step reads what the customer owns at that moment straight from the
 * backend, lets pick choose among it and builds the request from the choice. Withdrawals to a bank
 * and changes of a portfolio first get their headers from proofOf. Many steps end with undefined
 * and send nothing when there is nothing suitable to act on. stepsOf merges the tables that fit
 * the customer, so it has to be called again once a step has changed what they have.
 */
import { CUSTOM_PORTFOLIO_TYPES } from '@/constants/portfolios';
import { selectableFunds } from '@backend/fixtures/catalogue/fundProfiles';
import { portfolioNames } from '@backend/fixtures/reference/portfolios';
import type { Backend } from '@backend/index';
import { type appOf, proofOf, uploadFile } from '@backend/testing';
import { isGuaranteed } from '@backend/world/managed/portfolios';

/**
 * The two ways to the same data: backend is read directly for the current state, app sends what
 * the customer does as a request. Choices that belong to one step need different names in pick.
 */
export interface Life {
  backend: Backend;
  id: string;
  app: ReturnType<typeof appOf>;
  /** One of a list, another for each name; nothing of an empty one. */
  pick: <Value>(name: string, values: readonly Value[]) => Value | undefined;
}

/** Chooses among what there is at that moment, so it makes sense whatever came before it. */
type Step = (life: Life) => Promise<unknown>;

const amounts = [25, 75.5, 300, 1200.55, 20.13, 12_000];
/**
 * Shares of a balance, none of them the whole. takeOut adds its own entry for that; payOut
 * doesn't, so it takes 98% at most.
 */
const parts = [0.03, 0.25, 0.5, 0.98];
const shares = ['AAPL', 'KO', 'TSLA', 'VOO', 'NVDA'];
const currencies = ['USD', 'SGD', 'HKD', 'AUD'];
const terms = ['1', '3', '6', '12'];

const owned = ({ backend, id }: Life) => backend.possessions(id);
const homeOf = ({ backend, id }: Life) =>
  ({ sg: 'SGD', hk: 'HKD', au: 'AUD' })[backend.customer(id).region];
/**
 * A customer without a brokerage portfolio gets the fallback that stepsOf tests for, so the
 * trading steps can rely on a real id.
 */
const account = ({ backend, id }: Life) => backend.customer(id).brokeragePortfolioId ?? '';
type Portfolio = ReturnType<typeof owned>['portfolios'][number];
const isCustom = ({ type }: Portfolio) => CUSTOM_PORTFOLIO_TYPES.includes(type);
/**
 * Reads the portfolios anew at each call, so a portfolio opened by an earlier step counts. Gives
 * undefined if none suits. Source and target are drawn independently of each other from the same
 * list.
 */
const portfolio = (
  life: Life,
  name = 'portfolio',
  suits: (one: Portfolio) => boolean = () => true,
) => life.pick(name, owned(life).portfolios.filter(suits));
/**
 * The first bank account that the app lists. It takes a request, so callers await it while they
 * put their body together.
 */
const bankOf = async ({ app }: Life) => (await app('BANK_DETAIL')).body[0]?.id as number;

/**
 * Ids come as numbers or strings, and a path needs a string: 17 and '17' lead to the same place.
 */
const at = (id?: number | string) => ({ path: { portfolioId: String(id) } });

/**
 * Serves managed portfolios and the brokerage account alike; only the id in the path differs.
 */
const deposit = (life: Life, id?: number | string) =>
  life.app(
    'CONFIRM_DEPOSIT',
    {
      amount: life.pick('amount', amounts),
      currency: life.pick('currency', [homeOf(life), 'USD']),
      transferType: life.pick('way', ['PAYNOW', 'FAST_GIRO', 'WIRE_TRANSFER']),
    },
    at(id),
  );

/** All of a portfolio's money or a part of it. */
function takeOut(life: Life, to: object, headers?: Record<string, string>) {
  // Drawn here rather than by the caller, because the amount depends on the value of the same
  // portfolio that goes into the path.
  const source = portfolio(life, 'source');
  // The undefined entry stands for everything: it leaves amount undefined, which makes the type
  // FULL.
  const part = life.pick('part', [...parts, undefined]);
  // A value of 1000 and a part of 0.25 give 250, sent as PARTIAL. An amount that rounds to 0 is
  // falsy, so it is sent as FULL too.
  const amount = part && Number(source?.value.times(part).toFixed(2));
  const body = { type: amount ? 'PARTIAL' : 'FULL', amount, ...to };
  return life.app('WITHDRAW_URL', body, { ...at(source?.id), headers });
}

/**
 * Sends only the fields that change. The proof is fetched even if no portfolio was found; the
 * request itself is then left out.
 */
async function change(life: Life, fields: object, one?: Portfolio) {
  const headers = await proofOf(life.backend, life.app);
  return one && life.app('PORTFOLIO_URL', fields, { method: 'PATCH', ...at(one.id), headers });
}

/**
 * Two different funds whose weights add up to 100. The second is picked from a list without the
 * first, so no symbol comes twice.
 */
function mix({ pick }: Life) {
  const one = pick('one fund', selectableFunds);
  const other = pick(
    'other fund',
    selectableFunds.filter((fund) => fund !== one),
  );
  return [
    { symbol: one, value: 37.5 },
    { symbol: other, value: 62.5 },
  ];
}

/**
 * Offered only to customers who have a managed portfolio already, so 'new portfolio' opens a
 * further one.
 */
const managing: Record<string, Step> = {
  deposit: (life) => deposit(life, portfolio(life)?.id),
  'new portfolio': (life) => {
    const { app, backend, id, pick } = life;
    // The types on offer depend on the customer's region.
    const { type, theme } = pick('type', portfolioNames[backend.customer(id).region]) ?? {};
    // A mix of funds goes along only with a type that starts with CUSTOM and has no theme;
    // otherwise the last spread adds nothing.
    return app('PORTFOLIO_URL', {
      type,
      theme,
      riskSelected: pick('risk', [8, 12, 15, 20]),
      maturityPeriod: pick('term', terms),
      dividendOption: pick('dividends', ['REINVEST', 'PAYOUT']),
      ...(type?.startsWith('CUSTOM') && !theme && { etfs: mix(life) }),
    });
  },
  'to another portfolio': (life) =>
    takeOut(life, {
      transferToPortfolioId: portfolio(life, 'target')?.id,
      isQuickTransfer: life.pick('speed', [true, false]),
    }),
  'to the bank': async (life) => {
    const { app, backend, pick } = life;
    const headers = await proofOf(backend, app);
    // The upload comes before the withdrawal, whose body refers to its result.
    const documents = [await uploadFile(backend, app, 'statement.pdf')];
    const currency = pick('currency', [homeOf(life), 'USD']);
    // takeOut runs after all the awaits, so the amount follows the portfolio's value just before
    // the request.
    return takeOut(life, { currency, bankId: await bankOf(life), documents }, headers);
  },
  'called back': async (life) => {
    // Only movements in the state received are called back; those in another state are passed
    // over.
    const moving = owned(life).movements.filter(({ state }) => state === 'received');
    const one = life.pick('movement', moving);
    // The withdrawal's path needs the bare id: 'portfolio:12' becomes '12'.
    const portfolioId = one?.from.replace('portfolio:', '') ?? '';
    const path = { portfolioId, withdrawalId: String(one?.id) };
    return one && life.app('CANCEL', {}, { method: 'PATCH', path });
  },
  'other choices': (life) => {
    const { pick } = life;
    const riskSelected = pick('risk', [8, 12, 15, 20, 25]);
    const dividendOption = pick('dividends', ['REINVEST', 'PAYOUT']);
    // False is listed twice, so two of the three entries lead to a change of risk or dividends and
    // one to a new mix.
    const isMix = pick('choice', [false, false, true]);
    // A new mix needs a portfolio of a custom type. Without one, change sends nothing.
    return isMix
      ? change(life, { etfs: mix(life) }, portfolio(life, 'custom', isCustom))
      : change(life, pick('field', [{ riskSelected }, { dividendOption }]) ?? {}, portfolio(life));
  },
  'locked in': (life) =>
    life.app('LOCK_IN_PORTFOLIO', { portfolioId: portfolio(life, 'guaranteed', isGuaranteed)?.id }),
  'end of the term': async (life) => {
    // All three options are built before one is chosen, so the bank is asked for even if the money
    // stays invested.
    const maturityOptionInfo = life.pick('option', [
      { maturityOption: 'REINVEST' },
      { maturityOption: 'INTERNAL_TRANSFER', transferToPortfolioId: portfolio(life, 'target')?.id },
      { maturityOption: 'WITHDRAW', bankId: await bankOf(life) },
    ]);
    const source = portfolio(life, 'guaranteed', isGuaranteed);
    const nextMaturityPeriod = life.pick('term', terms);
    // Only a guaranteed portfolio has a term to decide about, hence the filter on the source.
    return change(life, { maturityOptionInfo, nextMaturityPeriod }, source);
  },
  'recurring transfer': (life) =>
    life.app(
      'STANDING_INSTRUCTIONS',
      {
        fromPortfolioId: portfolio(life, 'source')?.id,
        toPortfolioId: portfolio(life, 'target')?.id,
        amount: life.pick('amount', amounts),
        currency: homeOf(life),
        frequency: life.pick('frequency', ['Daily', 'Weekly', 'Monthly']),
        dayOrDate: life.pick('day', [1, 3, 5]),
        deductionSource: 'CASH',
      },
      { method: 'POST' },
    ),
  'promo code': ({ app, pick }) =>
    app('ADDPROMO_URL', {}, { path: { code: pick('code', ['WELCOME', 'PARTNER']) ?? '' } }),
  // Deleting is a change like the others, with a flag. Only a portfolio worth exactly zero
  // qualifies; a single cent rules it out.
  deleted: (life) =>
    change(
      life,
      { hidden: true },
      portfolio(life, 'empty', ({ value }) => value.eq(0)),
    ),
};

/**
 * A market buy in the US unless the step says otherwise: fields are spread last and replace these
 * defaults, as { side: 'SELL' } does.
 */
const order = (life: Life, fields: object) =>
  life.app('PLACE_ORDER', {
    portfolioId: account(life),
    side: 'BUY',
    country: 'US',
    orderType: 'MARKET',
    ...fields,
  });

/** Shares or contracts that the customer holds, or owes. */
function held(life: Life, isContract: boolean) {
  const positions = Object.entries(owned(life).positions);
  // A contract's name holds six digits, C or P, and eight digits; a share's doesn't. Comparing the
  // test with isContract lets one filter serve both.
  const [asset = '', units] =
    life.pick(
      'position',
      positions.filter(([name]) => /\d{6}[CP]\d{8}/.test(name) === isContract),
    ) ?? [];
  // Positions are keyed by ticker and country: 'KO:US' gives KO and US.
  const [ticker, country] = asset.split(':');
  // Units are decimal objects and truthy even at zero, so this asks whether a position was found,
  // not how large it is.
  return units && { ticker, country, units };
}

async function payOut(life: Life, to: object, headers?: Record<string, string>) {
  const { app, pick } = life;
  // The balance comes as an amount for each currency, so its keys are the currencies to choose
  // from.
  const free = (await app('FETCH_WITHDRAWABLE_BALANCE', undefined, at(account(life)))).body;
  const currency = pick('currency', Object.keys(free)) ?? '';
  // With 80.5 free and a part of 0.5, 40.25 leaves the account.
  const amount = Number((free[currency] * (pick('part', parts) ?? 0)).toFixed(2));
  return app('WITHDRAW_FUND', { amount, currency, ...to }, { ...at(account(life)), headers });
}

const trading: Record<string, Step> = {
  'cash from the bank': (life) => deposit(life, account(life)),
  'cash to the bank': async (life) =>
    payOut(life, { bankId: await bankOf(life) }, await proofOf(life.backend, life.app)),
  exchange: async (life) => {
    const { app, pick } = life;
    const wanted = {
      portfolioId: account(life),
      fromCurrency: pick('from', currencies),
      toCurrency: pick('to', currencies),
      amount: pick('amount', amounts),
    };
    const { body: quote } = await app('FETCH_FOREX_RATE', wanted);
    // The quote is spread over the very request that it answers, so portfolio, currencies and
    // amount match. Where both have a field, the quote's counts.
    return app('FOREX_CONVERT', { ...wanted, ...quote });
  },
  // The size is either a number of units, whole or fractional, or a sum of money, never both.
  buy: (life) =>
    order(life, {
      ticker: life.pick('share', shares),
      ...life.pick('size', [{ units: 1 }, { units: 7 }, { units: 0.3481 }, { value: 500 }]),
    }),
  'buy abroad': (life) =>
    order(life, {
      ...life.pick('share', [
        { ticker: 'D05', country: 'SG', units: 100 },
        { ticker: '0700', country: 'HK', units: 100 },
        { ticker: 'CBA', country: 'AU', units: 3 },
      ]),
    }),
  sell: async (life) => {
    const share = held(life, false);
    if (!share) return undefined;
    // All of it or half, rounded to whole units: 10 shares give 10 or 5.
    const units = life.pick('part', [share.units, share.units.div(2).round(0)]);
    return order(life, { ...share, side: 'SELL', units });
  },
  'buy below a price': async (life) => {
    const query = { ticker: life.pick('share', shares) ?? '', country: 'US' };
    const { currentPrice } = (await life.app('SECURITY_DETAILS', undefined, { query })).body;
    // At a price of 200 the limit is 188.00, 198.00 or 204.00. The last lies above the market, so
    // such an order can be filled at once.
    const price = (currentPrice * (life.pick('price', [0.94, 0.99, 1.02]) ?? 1)).toFixed(2);
    return order(life, { ...query, orderType: 'LIMIT', units: 3, price, timeInForce: 'GTC' });
  },
  'order cancelled': async (life) => {
    // Only pending orders can still be cancelled. If there are none, no request follows.
    const open = owned(life).orders.filter(({ status }) => status === 'PENDING');
    const orderId = life.pick('order', open)?.id;
    const path = { portfolioId: account(life), orderId: orderId ?? '' };
    return orderId && life.app('CANCEL_ORDER', undefined, { path });
  },
  contract: async (life) => {
    const query = { ticker: life.pick('share', ['NVDA', 'AAPL', 'KO']) ?? '', country: 'US' };
    const { contracts = [] } = (await life.app('OPTIONS_CHAIN', undefined, { query })).body;
    // An empty chain leaves ticker undefined, and the step ends without an order.
    const { ticker } = life.pick<{ ticker?: string }>('contract', contracts) ?? {};
    const side = life.pick('side', ['BUY', 'SELL']);
    return ticker && order(life, { ticker, side, units: life.pick('units', [1, 2]) });
  },
  'end of a contract': async (life) => {
    const contract = held(life, true);
    if (!contract) return undefined;
    // Negative units are owed, so they are closed by buying: -2 leads to a BUY, 3 to a SELL or an
    // exercise. Since units follows the spread, it replaces the whole position by 1, and a larger
    // one takes several steps.
    const isOwed = contract.units.lt(0);
    return order(life, {
      ...contract,
      side: isOwed ? 'BUY' : 'SELL',
      orderType: isOwed ? 'MARKET' : life.pick('way', ['MARKET', 'EXERCISE_DERIVATIVE']),
      units: 1,
    });
  },
  'recurring buy': (life) =>
    life.app('CREATE_RECURRING_BUY_DATA', {
      portfolioId: account(life),
      ticker: { symbol: life.pick('share', shares), country: 'US' },
      value: life.pick('amount', [20, 150]),
      recurrenceRule: life.pick('rule', ['FREQ=DAILY', 'FREQ=WEEKLY;BYDAY=MO']),
    }),
};

/** Between portfolios and the brokerage account. */
const both: Record<string, Step> = {
  'to the brokerage': (life) => takeOut(life, { transferToTrade: true }),
  'from the brokerage': (life) =>
    payOut(life, { transferToWealth: true, wealthPortfolioId: portfolio(life)?.id }),
};

/** What somebody with these products does. */
export function stepsOf(life: Life): Record<string, Step> {
  // Each condition that is false spreads to nothing. A name must not occur in two tables, or the
  // later step would replace the earlier one.
  const isManaged = owned(life).portfolios.length > 0;
  const trades = account(life) !== '';
  return { ...(isManaged && managing), ...(trades && trading), ...(isManaged && trades && both) };
}
