import type { YearMetrics } from '@/trade/security/store/slice';
import { createBackend } from '@backend/index';
import { logIn, openSession } from '@backend/testing';

const backend = createBackend();
let token = '';
beforeAll(async () => {
  token = await openSession(backend, 'mei');
});

async function ask(path: string, body?: unknown) {
  const response = await backend.fetch(
    new Request(`http://local${path}`, {
      method: body ? 'POST' : 'GET',
      headers: { authorization: `Bearer ${token}` },
      body: body ? JSON.stringify(body) : undefined,
    }),
  );
  return { status: response.status, answer: await response.json() };
}

const apple = 'ticker=AAPL&country=US';

it('gives one price in every answer', async () => {
  const { answer: details } = await ask(`/zentik/securities/details?${apple}`);
  const price = (details as { currentPrice: number }).currentPrice;
  expect(await ask('/tavrel/securities/minimal', [{ symbol: 'AAPL', country: 'US' }])).toEqual({
    status: 200,
    answer: [expect.objectContaining({ currentPrice: price, minTradableUnitsSize: '0.0001' })],
  });

  const { answer: ticks } = await ask('/zentik/prices/aggregated', {
    tickersList: [{ symbol: 'AAPL', country: 'US' }],
    durationsList: ['ONE_MONTH', 'ONE_DAY'],
  });
  const [{ aggregatedTicksForDurations: charts }] = ticks as [
    { aggregatedTicksForDurations: { duration: string; ticks: { price: string }[] }[] },
  ];
  expect(charts.map((chart) => chart.duration)).toEqual(['ONE_MONTH', 'ONE_DAY']);
  expect(charts.map((chart) => chart.ticks.at(-1)?.price)).toEqual([String(price), String(price)]);
});

it.each([2026, 2028])('has one P/E and one return for all pages in %i', async (year) => {
  const own = createBackend();
  const app = await logIn(own, 'mei');
  const get = async (key: string, query: Record<string, string>) =>
    (await app(key, undefined, { query })).body;
  own.clock.set(`${year}-04-01`);
  for (const symbol of ['AAPL', 'KO', 'META']) {
    const security = { ticker: symbol, country: 'US' };
    const { currentPrice, priceEarningsRatio } = await get('SECURITY_DETAILS', security);
    const years: YearMetrics[] = await get('SECURITY_METRICS', security);
    const earned = years
      .find((one) => one.year === year)
      ?.data.find(({ property }) => property === 'Earnings per share');
    expect(currentPrice / priceEarningsRatio).toBeCloseTo(Number(earned?.value), 1);

    const tickersList = [{ symbol, country: 'US' }];
    const [{ returns }] = (await app('SECURITIES_DATA', { tickers: tickersList })).body;
    const durationsList = ['ONE_YEAR', 'FIVE_YEARS'];
    const charts = await app('AGGREGATED_TICKS', { tickersList, durationsList });
    const [oneYear, fiveYears] = charts.body[0].aggregatedTicksForDurations.map(
      ({ ticks }: { ticks: { price: string }[] }) => currentPrice / Number(ticks[0]?.price),
    );
    expect(returns[0].value).toBeCloseTo((oneYear - 1) * 100, 1);
    expect(returns[2].value).toBeCloseTo((fiveYears ** (1 / 5) - 1) * 100, 1);
  }
});

it('has no P/E of the last year outside the lowest and the highest, at New Year either', async () => {
  const own = createBackend();
  const app = await logIn(own, 'mei');
  own.clock.set('2026-12-31T22:00:00Z');
  for (const ticker of ['GOOGL', 'NFLX', 'AAPL']) {
    const path = { ticker, country: 'US' };
    const { body } = await app('SECURITY_DETAILS', undefined, { query: path });
    const months = await app('STOCK_VALUATION_ANALYSIS', undefined, { path });
    for (const { value } of months.body.slice(-12)) {
      expect(value).toBeGreaterThanOrEqual(body.lowestLastYearPeRatio);
      expect(value).toBeLessThanOrEqual(body.highestLastYearPeRatio);
    }
  }
});

it('shows the contracts of the nearest date, and each contract’s figures', async () => {
  const { answer } = await ask(`/tavrel/options/chain?${apple}`);
  const { expiryDates, contracts } = answer as {
    expiryDates: string[];
    contracts: { ticker: string; expirationDate: string; lastPrice: number }[];
  };
  expect(new Set(contracts.map((one) => one.expirationDate))).toEqual(new Set([expiryDates[0]]));
  const [{ ticker, lastPrice } = { ticker: '', lastPrice: 0 }] = contracts;
  expect(await ask(`/zentik/options/details?ticker=${ticker}&exchange=US`)).toMatchObject({
    answer: { derivativeDetail: { keyMetrics: { mark: lastPrice } } },
  });
  expect(await ask('/tavrel/options/chain?ticker=KO&country=US')).toMatchObject({
    answer: { expiryDates: [], contracts: [] },
  });
});

it('restricts some securities to customers with a passed review, and announces dividends', async () => {
  const meta = (symbol: string) =>
    ask(`/tavrel/investors/mei/securities/meta?symbol=${symbol}&exchange=US`);
  const { isCarPassed } = backend.customer('mei');
  expect((await meta('DIS')).answer).toMatchObject({ isCarRestricted: !isCarPassed });
  expect((await meta('KO')).answer).toMatchObject({
    isCarRestricted: false,
    caAnnouncement: { title: 'Dividend' },
  });
});

it.each([
  ['/zentik/securities/details?ticker=NOPE&country=US', undefined, 404],
  ['/tavrel/securities/minimal', [{ symbol: 'AAPL' }], 400],
  ['/zentik/prices/aggregated', { tickersList: 'AAPL', durationsList: [] }, 400],
  ['/tavrel/exchanges/MARS/hours/2026-03-04T15:00:00Z', undefined, 400],
  ['/tavrel/exchanges/US/hours/today', undefined, 400],
])('refuses %s', async (path, body, status) => {
  expect((await ask(path, body)).status).toBe(status);
});
