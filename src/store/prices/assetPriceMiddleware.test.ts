/*
 * Runs the middleware in a real store with only the price and stock slices, and checks which
 * prices end up in the two tables. Most tests go through pricesAfter, which may first put in a
 * held price, then dispatches one action and returns both entries of the same security. The last
 * two use the store directly, for a failing action and for the number of changes.
 */
import { configureStore } from '@reduxjs/toolkit';

import { crashReporter } from '@/platform/crashReporter';
import { updateTickerPrice } from '@/store/actions';
import { fetchHoldingsAction } from '@/store/trade-account/slice';
import { setTopMovers } from '@/store/trade-home/slice';
import { setDiscoverData } from '@/trade/discover/store/discoverSlice';
import { fetchWatchlistsData } from '@/trade/holdings-watch/store/slice';
import {
  setSimilarStocks,
  setStockDetailsOverview,
  stocksReducer,
} from '@/trade/security/store/slice';

import { assetPriceMiddleware } from './assetPriceMiddleware';
import { priceReducer, type PriceTick, updatePrice } from './slice';

const makeStore = () =>
  configureStore({
    reducer: { priceReducer, stocksReducer },
    middleware: (getDefault) => getDefault().concat(assetPriceMiddleware),
  });

const ID = 'AAPL:US';
const tick = (cp: number, t?: number, more: Partial<PriceTick> = {}): PriceTick => ({
  s: 'AAPL',
  c: 'US',
  cp,
  lp: 100,
  t,
  ...more,
});
const security = { ticker: 'AAPL', country: 'US', lastClosingPrice: 100 };
/**
 * Carries the names of a server answer, while tick has those of the table; given the same numbers,
 * the middleware must turn the one into the other.
 */
const stock = (currentPrice: number, currentPriceTimestampInMillis?: number) => ({
  ...security,
  currentPrice,
  currentPriceTimestampInMillis,
});

/** What the slice holds of the security after the action; `held` was there before. */
function pricesAfter(action: object, held?: PriceTick) {
  const store = makeStore();
  // The middleware finds no prices in updatePrice itself, so the held one goes in whatever its
  // time.
  if (held) store.dispatch(updatePrice({ [ID]: held }));
  store.dispatch(action as ReturnType<typeof updatePrice>);
  const { priceData, outsideMarketHoursPriceData } = store.getState().priceReducer;
  return { regular: priceData[ID], outside: outsideMarketHoursPriceData[ID] };
}

const holdings = (cp: number, t?: number) =>
  fetchHoldingsAction({
    data: {
      holdings: [{ ...security, currentPrice: cp, latestTickPriceTimestampInMillis: t }],
    },
  } as Parameters<typeof fetchHoldingsAction>[0]);

// The held price is 1 and the answer's is 2, so the last column tells which of them won. A missing
// time counts as 0, which loses to 1000 but wins where the held one is undated too.
test.each([
  ['older', 1000, 900, 1],
  ['equally old', 1000, 1000, 1],
  ['newer', 1000, 1001, 2],
  ['undated, over a dated one', 1000, undefined, 1],
  ['undated, over an undated one', undefined, undefined, 2],
])('an answer with a price that is %s', (_, heldTime, time, expected) => {
  expect(pricesAfter(holdings(2, time), tick(1, heldTime)).regular?.cp).toBe(expected);
});

// Each action must come out as price 2 at time 5. The watchlist row has 1 as its currentPrice to
// show that currPrice is read. Of the two sections the one further down the list wins, even though
// its time 5 is before 6.
test.each([
  ['a tick', updateTickerPrice({ [ID]: tick(2, 5) })],
  ['top movers', setTopMovers({ data: [stock(2, 5)] } as never)],
  ['holdings', holdings(2, 5)],
  [
    'holdings beside a broken one',
    fetchHoldingsAction({
      data: { holdings: [{ id: 999 }, { ...stock(2), latestTickPriceTimestampInMillis: 5 }] },
    } as never),
  ],
  ['similar stocks', setSimilarStocks({ data: { similarStocks: [stock(2, 5)] } } as never)],
  [
    'a watchlist',
    fetchWatchlistsData({ data: { Tech: [{ ...stock(1, 5), currPrice: 2 }] } } as never),
  ],
  [
    'the later one of two sections',
    setDiscoverData({
      data: { topMovers: [{ stocks: [stock(1, 6)] }, {}, { stocks: [stock(2, 5)] }] },
    } as never),
  ],
])('takes the price from %s', (_, action) => {
  expect(pricesAfter(action)).toEqual({ regular: tick(2, 5), outside: undefined });
});

test('prices outside market hours have a table of their own', () => {
  const outside = tick(3, 9, { iom: true });
  expect(pricesAfter(updateTickerPrice({ [ID]: outside }), tick(1, 5))).toEqual({
    regular: tick(1, 5),
    outside,
  });

  const details = (outsideMarketHoursPriceTimestamp?: string) =>
    setStockDetailsOverview({
      data: {
        ...security,
        stockDetails: {
          ...stock(2, 6),
          outsideMarketHoursPrice: 3,
          outsideMarketHoursPriceTimestamp,
        },
      },
    } as never);
  // The time has no zone and is read as UTC, which makes it 7 milliseconds wherever the test runs.
  expect(pricesAfter(details('1970-01-01T00:00:00.007'), tick(1, 5))).toMatchObject({
    regular: { cp: 2, t: 6 },
    outside: { cp: 3, t: 7 },
  });
  expect(pricesAfter(details()).outside).toMatchObject({ cp: 3, t: 0 });
});

test('an answer that can’t be read is reported and still reaches its own slice', () => {
  const store = makeStore();
  // Without stockDetails, reading its fields throws inside the middleware.
  store.dispatch(setStockDetailsOverview({ stockId: ID, data: {} } as never));
  expect(store.getState().stocksReducer.stocks[ID]?.details).toEqual({});
  expect(crashReporter.records.at(-1)?.kind).toBe('exception');
});

test('a tick is one action a table, whatever the number of securities, and none without news', () => {
  const store = makeStore();
  const tables = new Set<object>();
  // The table is a new object after a change and the same one otherwise, so the set counts
  // changes. The second dispatch has equal times and must add none.
  store.subscribe(() => tables.add(store.getState().priceReducer.priceData));
  const ids = Array.from({ length: 300 }, (_, index) => `S${index}:US`);
  const ticks = Object.fromEntries(ids.map((id) => [id, tick(1, 5)]));
  store.dispatch(updateTickerPrice(ticks));
  store.dispatch(updateTickerPrice(ticks));
  expect(tables.size).toBe(1);
});
