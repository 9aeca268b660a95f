/*
 * Checks that what the backend says about portfolios in one reply agrees with its other replies
 * and with the figures behind them. Each case makes a backend of its own, gets a caller for one
 * customer or token, and calls endpoints by name. The numbers then go through growthOf and sumOf,
 * so that a value series can be held against a stated yearly return, and shares against their
 * total. Where money or answers matter, order counts: the portfolio is opened, then paid into, and
 * only then is the clock moved on.
 */
import { PORTFOLIO_TYPES as T, type PortfolioType } from '@/constants/portfolios';
import type {
  Category,
  ContentReply,
  CustomPortfolioMeta,
  EtfTraits,
  PastValues,
  TypeRecord,
} from '@/wealth/catalogue/store/records';
import { fundProfiles, selectableFunds } from '@backend/fixtures/catalogue/fundProfiles';
import { assetData } from '@backend/fixtures/reference/labels';
import { portfolioNames } from '@backend/fixtures/reference/portfolios';
import { createBackend } from '@backend/index';
import { appOf, logIn } from '@backend/testing';
import { figuresOf } from '@backend/world/managed/portfolios';

/** Percent a year, from the values of five years */
function growthOf(values: PastValues[string] = []) {
  // Only the two ends count: from 100 to 127.63 gives 100 * (1.2763 ** 0.2 - 1), about 5. The root
  // is fixed at five years, so a series of another length gives a wrong rate. An empty series
  // gives -100, which no plausible return matches.
  const [first, last] = [values[0], values.at(-1)];
  return 100 * (((last?.value ?? 0) / (first?.value ?? 1)) ** (1 / 5) - 1);
}

/**
 * A row counts by its percentage, or by its allocation if it has none. Missing rows add up to 0,
 * so a check against 100 fails when the data is absent.
 */
const sumOf = (rows: readonly { percentage?: number; allocation?: number }[] = []) =>
  rows.reduce((sum, { percentage, allocation }) => sum + (percentage ?? allocation ?? 0), 0);

test.each(['mei', 'chloe'])(
  'each portfolio on offer says the same wherever it is shown (%s)',
  async (id) => {
    const app = await logIn(createBackend(), id);
    const { data } = (await app('PORTFOLIO_CONTENT_DATA')).body as ContentReply;
    const values = (await app('MONTHLY_PAST_RETURNS_API')).body as PastValues;
    const entries = data.flatMap(({ portfolios }) => portfolios ?? []);
    // Without this, an empty catalogue would pass, as the loop below would have nothing to check.
    expect(entries.length).toBeGreaterThan(10);
    // Up to which day figures are counted is said beside figures only.
    expect(entries.filter(({ cutoffDate }) => cutoffDate)).toEqual(
      entries.filter(({ pastReturn, guaranteedReturn }) => pastReturn ?? guaranteedReturn),
    );
    const free = data.filter(({ tag }) => tag?.free).flatMap(({ portfolios }) => portfolios ?? []);
    expect(
      free.filter((entry) => figuresOf({ type: entry.portfolioType as PortfolioType }).feeKind),
    ).toEqual([]);
    // All types go into one request, joined by commas, and the reply is keyed by type.
    const types = entries.map(({ portfolioType }) => portfolioType).join(',');
    const { body } = await app('PORTFOLIOS_DATA_API', undefined, { query: { types } });
    const records = body as Record<string, TypeRecord>;
    for (const { portfolioType, pastReturn, cutoffDate } of entries) {
      const record = records[portfolioType];
      const page = JSON.stringify(record?.template);
      // Works both ways: a page with figures needs the widget, and one without a cutoff date must
      // not have it. A type missing from the reply fails here too, since there is no text to
      // search.
      expect(page.includes('KEY_VALUE_WIDGET')).toBe(cutoffDate !== undefined);
      // What is bought is said of each, also of a mix that can still be changed.
      expect(page).toContain('BULLET_LIST_WIDGET');
      for (const share of ['portfolioAssetAllocation', 'countriesData', 'sectorsData'] as const)
        expect(sumOf(record?.[share]?.[15])).toBeCloseTo(100);
      // The parts of a class must add up to the class itself, not to 100. A class without parts
      // sums to 0, so it passes only if its own allocation is about 0.
      for (const { allocation, sub_class = [] } of record?.portfolioAssetAllocation?.[15] ?? []) {
        expect(sumOf(sub_class)).toBeCloseTo(allocation);
        // Each part's name must be a key of the label data; labels that no part uses are allowed.
        expect(assetData.map(({ key }) => key)).toEqual(
          expect.arrayContaining(sub_class.map(({ name }) => name)),
        );
      }
      const funds = Object.values(record?.etfComposition ?? {}).flat();
      expect(funds.filter(({ objective }) => !objective)).toEqual([]);
      expect(record?.pastValues?.[15]).toEqual(values[portfolioType]);
      // Entries with only a guaranteed return, or with no figure, have no past return to compare
      // and stop here.
      if (!pastReturn) continue;
      // Takes the first number out of the display text, with its sign: "-1.25%" becomes -1.25.
      const shown = Number(/-?[\d.]+/.exec(pastReturn.value)?.[0]);
      // Of cash, both say what it may earn.
      const projected = record?.cashProjectedYield?.[15]?.overall?.projectedReturn;
      if (projected !== undefined) {
        expect(shown).toBe(projected);
        continue;
      }
      const annual = record?.pastPerformance?.ovra?.[15]?.['annualized return'];
      // The table must hold exactly the number shown, while the growth worked out from the series
      // may differ by rounding, by less than 0.005.
      expect(annual?.find(({ period }) => period === 5)?.returns).toBe(shown);
      expect(growthOf(values[portfolioType])).toBeCloseTo(shown);
    }
  },
);

type App = Awaited<ReturnType<typeof logIn>>;

/**
 * Takes a single type: the same string is both the query and the key into the reply, so a list
 * with commas would find nothing.
 */
async function recordOf(app: App, types: string) {
  const { body } = await app('PORTFOLIOS_DATA_API', undefined, { query: { types } });
  return body[types] as TypeRecord;
}

test.each([
  [T.CORE_GROWTH, 'SP'],
  [T.GLOBALE100, 'MSCI World'],
  [T.REITS100, 'iEdge'],
] as const)('the chart of %s shows the benchmark of its table', async (type, key) => {
  const record = await recordOf(await logIn(createBackend(), 'mei'), type);
  // The mapping leads from the benchmark's key to the index under which its returns are filed, so
  // the table is found in two steps.
  const index = record.benchmarkDetails?.mapping[15]?.[key] ?? '';
  const annual = record.pastPerformance?.[key]?.[index]?.['annualized return'];
  // Puts the benchmark in the place of the value, so that growthOf measures the benchmark's line
  // instead of the portfolio's.
  const line = record.pastValues?.[15]?.map((one) => ({ ...one, value: one.benchmark ?? 0 }));
  expect(growthOf(line)).toBeCloseTo(Number(annual?.find(({ period }) => period === 5)?.returns));
});

test('more risk buys more shares, in the catalogue and in the portfolio', async () => {
  const app = await logIn(createBackend(), 'mei');
  const { portfolioAssetAllocation = {}, etfAllocation } = await recordOf(app, T.GLOBAL);
  // The keys are strings, so they are compared as numbers; as text, "8" would come after "26".
  const levels = Object.entries(portfolioAssetAllocation).toSorted(
    ([one], [other]) => Number(one) - Number(other),
  );
  // Starting from 0 means that even the lowest level must hold some shares, and each next level
  // strictly more.
  let before = 0;
  for (const [, classes] of levels) {
    expect(sumOf(classes)).toBe(100);
    const equity = classes?.find((one) => one.class === 'equity')?.allocation ?? 0;
    expect(equity).toBeGreaterThan(before);
    before = equity;
  }
  const draft = { type: T.GLOBAL, riskSelected: 26 };
  const portfolioId = String((await app('PORTFOLIO_URL', draft, { method: 'POST' })).body.id);
  const { body } = await app('ACCOUNT_PORTFOLIO_DETAILS', undefined, { path: { portfolioId } });
  // The opened portfolio must hold VOO at the very weight that the catalogue gives for level 26.
  expect(body.etfs).toContainEqual({ symbol: 'VOO', value: etfAllocation?.[26]?.VOO });
});

test.each([
  ['mei', 'overall'],
  ['grace', 'PLATINUM'],
])('the cash yield of %s adds up, and has the fee that is taken', async (id, key) => {
  const backend = createBackend();
  const app = await logIn(backend, id);
  const { info, wealthInfo } = (await app('ACCOUNT_USER_INFO')).body;
  const yields = (await recordOf(app, T.CASH)).cashProjectedYield?.[15] ?? {};
  // A tier without a yield of its own falls back to the overall one. The next check compares by
  // identity, so it shows which entry was picked, not just that the numbers agree.
  const own = yields[info.tier] ?? yields.overall;
  expect(own).toBe(yields[key]);
  const { grossReturn = 0, fundFee = 0, rebates, managementFee = 0, projectedReturn } = own ?? {};
  // Fees are taken off and rebates added. If the rebates are missing, Number gives NaN and the
  // check fails, so an absent yield can't pass as 0 equals 0.
  expect(grossReturn - fundFee + Number(rebates) - managementFee).toBeCloseTo(projectedReturn ?? 0);
  expect(wealthInfo.plovaReturn).toBe(projectedReturn);

  const portfolioId = (await app('PORTFOLIO_URL', { type: T.CASH }, { method: 'POST' })).body.id;
  const deposit = { amount: 12_000, currency: 'SGD', transferType: 'FAST_GIRO' };
  await app('CONFIRM_DEPOSIT', deposit, { path: { portfolioId } });
  backend.clock.advance('30 days');
  // The yearly fee is a percentage, hence 36,500, which is 365 days times 100. From the 4th to the
  // 31st is 28 days: a fee of 0.5 would give 12,000 * 0.5 * 28 / 36,500, about 4.60. One decimal
  // of precision allows a difference below 0.05.
  const { body: fees } = await app('MANAGEMENT_FEE', undefined, { path: { portfolioId } });
  // Of March it was there from the 4th on.
  expect(fees[1]?.fee ?? 0).toBeCloseTo((12_000 * managementFee * 28) / 36_500, 1);
});

test.each([
  ['mei', T.CASH],
  ['grace', T.CASH],
  ['chloe', T.PLOVA_HK_USD],
])('cash brings %s in a year what was projected of %s', async (id, type) => {
  const backend = createBackend();
  const app = await logIn(backend, id);
  const { plovaReturn } = (await app('ACCOUNT_USER_INFO')).body.wealthInfo;
  const portfolioId = (await app('PORTFOLIO_URL', { type }, { method: 'POST' })).body.id;
  const deposit = { amount: 50_000, currency: 'SGD', transferType: 'FAST_GIRO' };
  await app('CONFIRM_DEPOSIT', deposit, { path: { portfolioId } });
  backend.clock.advance('366 days');
  const { body } = await app('ACCOUNT_PORTFOLIO_DETAILS', undefined, { path: { portfolioId } });
  // The margin is in percentage points: with 3.5 projected, 3.48 would pass and 3.46 would not.
  expect(Math.abs(body.twrPercent - plovaReturn)).toBeLessThan(0.03);
});

test.each(['siti', 'chloe'])(
  'every filter finds ETFs, and every ETF has a filter (%s)',
  async (id) => {
    const app = await logIn(createBackend(), id);
    const { filters, categories } = (await app('CUSTOM_PORTFOLIO_META'))
      .body as CustomPortfolioMeta;
    const record = (await app('PORTFOLIOS_CUSTOM_DATA')).body.CUSTOM_USD as TypeRecord;
    const traits = record.etfComposition?.etfs?.map(({ details }) => details as EtfTraits) ?? [];
    for (const { key, values } of filters) {
      // The filter's key matches the name of the trait except for this one, which is spelt with a
      // hyphen.
      const trait = (key === 'asset-class' ? 'assetClass' : key) as keyof EtfTraits;
      // Comparing sets checks both directions at once: a filter value that no fund has fails, and
      // so does a fund's trait without a filter. Traits become strings because that is how filter
      // values are compared.
      expect(new Set(values.map(({ value }) => value))).toEqual(
        new Set(traits.map((one) => String(one[trait]))),
      );
    }
    // The category 'all' is expected whether or not a fund names it.
    expect(new Set(['all', ...traits.flatMap(({ category }) => category)])).toEqual(
      new Set(categories.map(({ name }) => name)),
    );
  },
);

test.each([
  ['AIRB', [1, 0], 15],
  ['GRNW', [0], 3],
  ['BTMT', [], 0],
])('%s has no past from before it began', async (symbol, periods, points) => {
  const app = await logIn(createBackend(), 'siti');
  const record = (await app('PORTFOLIOS_CUSTOM_DATA')).body.CUSTOM_USD as TypeRecord;
  // A dash marks a period without a known return. The symbol must still have its rows, even if all
  // are dashes: with no rows at all, the result is undefined and not the empty list expected of
  // BTMT.
  const known = record.pastPerformance?.['past-performance']?.[symbol]?.filter(
    ({ returns }) => returns !== '-',
  );
  expect(known?.map(({ period }) => period)).toEqual(periods);
  expect(record.etfPastValues?.[symbol]).toHaveLength(points);
});

test.each([
  ['suitable', T.THEME_CHINA_GROWTH, true],
  ['unsuitable', T.CORE_DEFENSIVE, false],
])('the situation "%s" turns the verdict on %s', async (situation, type, verdict) => {
  const backend = createBackend();
  const app = await logIn(backend, 'siti');
  const suits = async () =>
    (await app('SUITABILITY_CHECK_URL', { pendingPortfolio: { type } })).body
      .isSelectedPortfolioSuitable as boolean;
  // The opposite verdict must hold first, or the test could not show that the situation is what
  // turned it.
  expect(await suits()).toBe(!verdict);
  backend.situation(situation, 'siti');
  expect(await suits()).toBe(verdict);
});

type Verdict = { isSelectedPortfolioSuitable: boolean; reasons: string[] };
const verdictOn = async (app: App, pendingPortfolio: object) =>
  (await app('SUITABILITY_CHECK_URL', { pendingPortfolio })).body as Verdict;

/**
 * The same two answers, a short horizon and a large part of all assets, in the two shapes that the
 * assessments use.
 */
const soon = { investmentTimeHorizon: 'ONE_TO_THREE', isInvestingSubstantialPortion: true };
const soonInHongKong = {
  investmentObjective: { targetPeriod: 'LESS_THAN_THREE', ifInvestedMoreThanHalfOfAssets: true },
};
test.each([
  ['siti', T.CORE_GROWTH, soon],
  ['yuki', T.CORE_GROWTH_HK, soonInHongKong],
])(
  '%s is warned of %s with most of all assets, and for a short time',
  async (id, type, answers) => {
    const app = await logIn(createBackend(), id);
    const financialAssessment = { riskPreference: 'VERY_HIGH', ...answers };
    await app('DASHBOARD_KYC_DETAILS', { financialAssessment });
    const { reasons } = await verdictOn(app, { type });
    // The list is compared whole and in order, so no further reason may appear beside these two.
    expect(reasons).toEqual(['TIME_HORIZON', 'MORE_THAN_HALF_ASSETS']);
  },
);

test.each([
  ['siti', T.CUSTOM_USD],
  ['yuki', T.CUSTOM_USD_HK],
])('%s gets one verdict on the same funds, whoever has mixed them', async (id, own) => {
  const backend = createBackend();
  const app = await logIn(backend, id);
  // Only offers that a customer could mix alone are compared: those that pay out, or hold a fund
  // that can't be selected, are left out.
  const offers = portfolioNames[backend.customer(id).region].filter((offer) => {
    const { mix, payout } = figuresOf(offer);
    return !payout && Object.keys(mix).every((symbol) => selectableFunds.includes(symbol));
  });
  expect(offers.length).toBeGreaterThan(8);
  for (const riskPreference of ['NO_RISK', 'LOW', 'BALANCED', 'HIGH', 'VERY_HIGH']) {
    // Writes straight into the stored assessment, so each round replaces the risk preference of
    // the one before. Both shapes of the answers are set, so the same line serves customers of
    // either region.
    Object.assign(backend.customer(id).assessment, { riskPreference, ...soon, ...soonInHongKong });
    for (const { type, theme } of offers) {
      const etfs = Object.entries(figuresOf({ type, theme }).mix).map(([symbol, value]) => ({
        symbol,
        value,
      }));
      const [sold, mixed] = [
        { type, theme },
        { type: own, etfs },
      ];
      // The name stands on both sides only so that a failure tells which offer it was.
      expect([theme ?? type, await verdictOn(app, mixed)]).toEqual([
        theme ?? type,
        await verdictOn(app, sold),
      ]);
    }
  }
});

test('each product line has a catalogue of its own', async () => {
  const app = await logIn(createBackend(), 'mei');
  const keysOf = async (wealthProductType: string) => {
    const { body } = await app('PORTFOLIO_CONTENT_DATA', undefined, {
      query: { wealthProductType },
    });
    return (body as { data: Category[] }).data.map(({ key }) => key);
  };
  expect(await keysOf('PLOVA')).toEqual(['flexi', 'guaranteed']);
  expect(await keysOf('MANAGED_PORTFOLIOS')).not.toContain('flexi');
});

// An empty token is a visitor, who may read about types but not about a portfolio. A stale token
// is refused even for what a visitor may read.
test.each([
  ['a visitor reads about a type', '', { types: T.CORE_GROWTH }, 200],
  ['also about one of Hong Kong', '', { types: T.PLOVA_HK_USD }, 200],
  ['but not about a portfolio', '', { types: T.CORE_GROWTH, portfolioId: '100307' }, 401],
  ['a token that has run out is refused', 'stale', { types: T.CORE_GROWTH }, 401],
])('%s', async (_, token, query, status) => {
  const answer = await appOf(createBackend(), token)('PORTFOLIOS_DATA_API', undefined, { query });
  expect(answer.status).toBe(status);
});

test.each([
  ['mei', T.THEME_GLOBAL_INCOME],
  ['yuki', T.THEME_GLOBAL_INCOME_HK],
])('the global income theme of %s bears out its yield of 7 to 8 percent', async (id, types) => {
  const app = await logIn(createBackend(), id);
  const { body } = await app('PORTFOLIOS_DATA_API', undefined, { query: { types } });
  const record = (body as Record<string, TypeRecord>)[types];
  // Each fund adds its dividend by its weight: 10 percent on a share of 40 adds 4. A fund without
  // a profile adds nothing.
  const dividends = Object.entries(figuresOf({ type: types }).mix).map(([symbol, share]) => ({
    percentage: ((fundProfiles[symbol]?.dividend ?? 0) * share) / 100,
  }));
  // A precision of 0 allows less than 0.5 either way, which is just the span from 7 to 8.
  expect(sumOf(dividends)).toBeCloseTo(7.5, 0);
  // They are reinvested, so it has grown by them at least.
  expect(growthOf(record?.pastValues?.[15])).toBeGreaterThan(7);
});
