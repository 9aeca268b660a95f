/*
 * Tests the discovery side of trading through the keyed calls that the app makes: search, movers,
 * collections, news, popular securities, ready-made baskets and a customer's own bundles. Each
 * test builds a backend and logs a customer in with `start`, then compares answers with each
 * other, with the fixtures or with what the customer comes to hold. Where an outcome takes time,
 * the test advances the backend's clock instead of waiting. Special states, such as a market
 * without gainers, are switched on by name for one customer.
 */
import type { Collection, DiscoverData, SmartBasket } from '@/trade/discover/store/discoverSlice';
import type { NewsItem } from '@/trade/discover/store/newsSlice';
import type { Security } from '@/trade/security/store/records';
import { basketLimits } from '@backend/fixtures/baskets';
import { news } from '@backend/fixtures/news';
import { createBackend } from '@backend/index';
import { logIn } from '@backend/testing';
import { allCollections } from '@backend/world/market/collections';
import { findSecurity } from '@backend/world/market/securities';

/**
 * `get` puts the portfolio id into each path, since many keys need it, and returns only the body.
 * Use `app` directly where the status or a request body matters.
 */
async function start(id = 'mei') {
  const backend = createBackend();
  const app = await logIn(backend, id);
  const portfolioId = backend.customer(id).brokeragePortfolioId ?? '';
  const get = async (
    key: string,
    path: Record<string, string> = {},
    query?: Record<string, string>,
  ) => (await app(key, undefined, { path: { portfolioId, ...path }, query })).body;
  // Nothing is checked here, so that a test can send shares that must be refused. `more` is spread
  // last and can therefore replace a default such as the name.
  const bundle = (shares: (readonly [string, number])[], more?: object) => ({
    portfolioId,
    name: 'Mine',
    exchange: 'US',
    composition: shares.map(([symbol, percentage]) => ({
      ticker: { symbol, country: 'US' },
      percentage,
    })),
    ...more,
  });
  return { backend, app, portfolioId, get, bundle };
}

const tickersOf = (stocks: Security[] = []) => stocks.map(({ ticker }) => ticker);

// Only the beginning of each result is compared, in order; further matches may follow.
test.each([
  [' v ', ['V', 'VOO', 'VNQ', 'NVDA']],
  ['am', ['AMZN', 'AMD']],
  ['MIC', ['MSFT', 'AMD']],
  ['coca cola', ['KO']],
  ['brk b', ['BRK.B']],
  ['jp morgan', ['JPM']],
  ['facebook', ['META']],
  ['tesla stock', ['TSLA']],
  ['cloud computing', ['MSFT', 'NVDA', 'AMZN', 'GOOGL']],
  ['future tech basket', ['MSFT', 'NVDA', 'AMZN', 'GOOGL', 'AMD']],
  ['!?', []],
])('searching for "%s" finds %j first', async (query, first) => {
  const { get } = await start();
  // The query stands in the path, so its spaces and question marks have to be encoded.
  const found = await get('SEARCH_STOCKS', { query: encodeURIComponent(query), exchanges: 'US' });
  // For "!?" the expected list is empty, and a slice of length 0 would equal it whatever was
  // found. Taking one result instead makes the test fail if there is any.
  expect(tickersOf(found).slice(0, first.length || 1)).toEqual(first);
});

test('gainers have risen and losers have fallen, even when that leaves none', async () => {
  const { backend, get } = await start();
  // Leaves out the first list, the most popular, which may move either way, and reduces the others
  // to their distinct signs. [1] means that each price is above its last close; a single unchanged
  // one would add a 0.
  const changes = async () => {
    const { topMovers }: DiscoverData = await get('DISCOVER_DATA', { exchange: 'US' });
    return topMovers
      .slice(1)
      .map(({ stocks = [] }) => [
        ...new Set(stocks.map((one) => Math.sign(one.currentPrice - one.lastClosingPrice))),
      ]);
  };
  expect(await changes()).toEqual([[1], [-1]]);
  backend.situation('no gainers', 'mei');
  expect(await changes()).toEqual([[], [-1]]);
});

// The two numbers bound the place in the year's range, where 0 is the low and 1 the high. With a
// low of 80 and a high of 120, a price of 110 stands at 30 / 40 = 0.75 and is just near enough to
// the high.
test.each([
  ['NEAR_52W_HIGH', 0.75, 1],
  ['NEAR_52W_LOW', 0, 0.25],
])('%s has what stands at that end of the year’s range', async (category, from, to) => {
  const { get } = await start();
  const { stocks } = await get('MOVERS_BY_CATEGORY', { category, exchanges: 'US,UCITS' });
  // Without this an empty list would skip the loop and pass.
  expect(stocks.length).toBeGreaterThan(0);
  for (const { ticker, country, currentPrice } of stocks) {
    const { yearLow, yearHigh } = await get('SECURITY_DETAILS', {}, { ticker, country });
    const place = (currentPrice - yearLow) / (yearHigh - yearLow);
    expect(place).toBeGreaterThanOrEqual(from);
    expect(place).toBeLessThanOrEqual(to);
  }
});

test('each composition adds up to 100, and the smallest order buys all of its parts', async () => {
  const { get } = await start();
  for (const { id, exchange } of allCollections) {
    const { compositions = [] }: Collection = await get('COLLECTION_DATA', { collectionId: id });
    const smallest = Number(basketLimits[exchange].minOrderValue);
    for (const { stocks } of compositions) {
      const sum = stocks.reduce((total, { percentage }) => total + percentage, 0);
      // A part is missed if it can't be bought in fractions and its slice of the order is less
      // than one share costs. In an order of 100, a part of 20% gets 20, which doesn't buy a share
      // at 25.
      const missed = stocks.filter(
        (one) => !one.fractionable && (smallest * one.percentage) / 100 < one.currentPrice,
      );
      // The id stands on both sides so that a failure names its collection. The sum is compared
      // exactly, without a tolerance.
      expect([id, sum, tickersOf(missed)]).toEqual([id, 100, []]);
    }
  }
});

test('a basket of shares that trade in lots is bought in odd ones', async () => {
  const { backend, app, portfolioId } = await start();
  // The customer may already hold some, or have no such position at all, so the test measures the
  // growth from this count.
  const held = () => Number(backend.possessions('mei').positions['Z74:SG'] ?? 0);
  const before = held();
  const order = { portfolioId, basketIdentifier: 'singapore-income', value: 500 };
  expect(await app('PLACE_BASKET_ORDER', order)).toMatchObject({ status: 200 });
  backend.clock.advance('1 day');
  expect(held() - before).toBeGreaterThan(0);
  expect(held() - before).toBeLessThan(100);
});

test('a listed article opens with the security that it was listed for, unless withdrawn', async () => {
  // Lists the ids in the fixtures that belong to no security, so a failure shows which ones are
  // wrong.
  expect(news.flatMap(({ securities }) => securities).filter((id) => !findSecurity(id))).toEqual(
    [],
  );
  const { backend, app } = await start();
  const [item]: NewsItem[] = (await app('STOCK_NEWS', [{ symbol: 'SPY', country: 'US' }])).body;
  // The symbol goes along because an article can concern several securities, and the answer has to
  // open with the one it was listed for.
  const path = { articleUrl: item?.articleUrl ?? '', symbol: item?.ticker ?? '', country: 'US' };
  expect((await app('NEWS_DETAIL', undefined, { path })).body).toMatchObject({
    title: item?.title,
    tickerDetails: { ticker: 'SPY' },
  });
  backend.situation('article missing', 'mei');
  expect(await app('NEWS_DETAIL', undefined, { path })).toMatchObject({ status: 404 });
});

test('what is popular can be traded in the customer’s region', async () => {
  const { get } = await start('olivia');
  const popular: Security[] = await get('TRENDING_SEARCH');
  // The list of popular securities also has some from SG and HK, which must be gone for this
  // customer, while both of her own markets must still be there.
  expect(new Set(popular.map(({ country }) => country))).toEqual(new Set(['US', 'AU']));
});

test('the list has the baskets of the customer’s markets, with the figures of their parts', async () => {
  const { app, get } = await start('olivia');
  const { baskets }: { baskets: SmartBasket[] } = await get('SMART_BASKETS');
  expect(new Set(baskets.map(({ exchange }) => exchange))).toEqual(new Set(['US', 'AU']));
  const { basketDto } = await get('SMART_BASKET_DETAILS', { basketIdentifier: 'future-tech' });
  expect(baskets).toContainEqual(basketDto);
  const { composition, displayLogoTickers, returns }: SmartBasket = basketDto;
  const figures = await app('SECURITIES_DATA', { tickers: displayLogoTickers });
  // Arrays have to be equally long to match, so this also checks that the logos cover each part of
  // the basket, in the same order.
  expect(composition).toMatchObject(figures.body);
  // Weighs each part's first return by its percentage: 60% at 10 and 40% at 5 give 8. The
  // tolerance below is 0.05, which leaves room for rounding.
  const oneYear = composition.reduce(
    (sum, one) => sum + ((one.returns[0]?.value ?? 0) * one.percentage) / 100,
    0,
  );
  expect(returns?.[0]?.value).toBeCloseTo(oneYear, 1);
});

describe('a bundle', () => {
  // Reads "AAPL 50, KO 20" as [["AAPL", 50], ["KO", 20]]; the separator is a comma with one space.
  const shares = (list: string) =>
    list.split(', ').map((one) => [one.split(' ')[0] ?? '', Number(one.split(' ')[1])] as const);
  // Ten symbols at 9 and one at 10 make 100, so that only the number of parts is wrong.
  const eleven =
    'AAPL MSFT NVDA AMZN GOOGL META TSLA JPM V KO'.replaceAll(' ', ' 9, ') + ' 9, AMD 10';

  // The row with AAPL twice adds up to 150, yet the message must be about the repetition and not
  // the sum.
  test.each([
    ['AAPL 50, MSFT 50', '3 to 10'],
    [eleven, '3 to 10'],
    ['AAPL 50, MSFT 49.5, KO 0.5', 'at least 1%'],
    ['AAPL 50, MSFT 30, KO 10', 'add up'],
    ['AAPL 50, AAPL 50, MSFT 30, KO 20', 'only once'],
    ['AAPL 50, MSFT 30, NIO 20', 'fractions'],
    ['AAPL 50, MSFT 30, DIS 20', 'account review'],
  ])('of %s is refused', async (list, reason) => {
    const { app, bundle } = await start('ava');
    const { body } = await app('CREATE_BUNDLE', bundle(shares(list)));
    expect(body.message).toContain(reason);
  });

  test('takes its recurring buy along when it is changed, and when it is deleted', async () => {
    const { backend, app, portfolioId, bundle } = await start();
    // The answer to the creation identifies the bundle, so it serves both as the path of later
    // calls and as part of the recurring buy.
    const path = (await app('CREATE_BUNDLE', bundle(shares('AAPL 50, MSFT 30, KO 20')))).body;
    const recurring = { portfolioId, ...path, value: 100, recurrenceRule: 'FREQ=DAILY' };
    await app('CREATE_RECURRING_BUY_DATA', recurring, { query: { groupingType: 'BASKET' } });
    const bought = () =>
      backend
        .possessions('mei')
        .orders.filter(({ basket }) => basket?.identifier === path.basketIdentifier)
        .map(({ basket, parts }) => [basket?.name, parts.map(({ asset }) => asset)]);

    const changed = bundle(shares('V 40, JPM 30, XOM 30'), { name: 'Changed' });
    await app('UPDATE_BUNDLE', changed, { path });
    backend.clock.advance('1 day');
    // The recurring buy was set up before the change, so its first order shows that it follows the
    // new name and parts.
    const once = [['Changed', ['V:US', 'JPM:US', 'XOM:US']]];
    expect(bought()).toEqual(once);

    await app('DELETE_BUNDLE', undefined, { path, query: { portfolioId } });
    backend.clock.advance('7 days');
    // A daily buy that had outlived its bundle would have added orders during these seven days.
    expect(bought()).toEqual(once);
  });
});
