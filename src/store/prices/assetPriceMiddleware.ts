/*
 * Reads the prices out of seven kinds of actions and writes them to the price slice before the
 * action itself goes on. Each kind is first brought to the same form, pairs of stock id and tick,
 * split into regular prices and those outside market hours. Each list is then compared with its
 * own table in the slice, and what is newer goes there in at most one action a table. The original
 * action is passed on unchanged, also when reading it failed.
 */
import type { Middleware } from '@reduxjs/toolkit';

import { getStockId } from '@/constants/security';
import { captureException } from '@/services/crashReporting';
import { updateTickerPrice } from '@/store/actions';
import type { RootState } from '@/store/rootReducer';
import { fetchHoldingsAction } from '@/store/trade-account/slice';
import { setTopMovers } from '@/store/trade-home/slice';
import { setDiscoverData } from '@/trade/discover/store/discoverSlice';
import { fetchWatchlistsData } from '@/trade/holdings-watch/store/slice';
import type { Security } from '@/trade/security/store/records';
import { setSimilarStocks, setStockDetailsOverview } from '@/trade/security/store/slice';
import type { StockDetailsOverview } from '@/trade/security/store/stockDataTransformer';
import dayjs from '@/utils/dayjs';

import {
  type PriceTick,
  type PriceTicks,
  updateOursideMarketHoursPrice,
  updatePrice,
} from './slice';

/** With its stock id. */
type Price = [string, PriceTick];

/**
 * A list that is left out means there is nothing for that table.
 */
interface Prices {
  regular?: Price[];
  outside?: Price[];
}

interface Priced {
  ticker: string;
  country: string;
  lastClosingPrice: number;
}

/** The reducers leave out the others, but see them only after this. */
const isNamed = ({ ticker, country }: Priced) => Boolean(ticker && country);

const priceOf = (security: Priced, cp: number, t?: number): Price => {
  const { ticker: s, country: c, lastClosingPrice: lp } = security;
  return [getStockId(s, c), { c, s, cp, lp, t }];
};

const pricesOf = (securities: readonly Security[] | undefined) =>
  securities
    ?.filter(isNamed)
    .map((security) =>
      priceOf(security, security.currentPrice, security.currentPriceTimestampInMillis),
    ) ?? [];

/** Some figures may be missing; readers then go by their own. */
function pricesOfDetails({ ticker, country, stockDetails }: StockDetailsOverview): Prices {
  // Throws when the details are missing; the middleware catches it and reports it.
  const { outsideMarketHoursPriceTimestamp: outsideTime } = stockDetails;
  const price = (cp: unknown, t: number): Price => [
    getStockId(ticker, country),
    {
      c: country,
      s: ticker,
      cp,
      lp: stockDetails.lastClosingPrice,
      lt: stockDetails.lastClosingPriceTimestamp,
      t,
    } as PriceTick,
  ];
  // The regular time comes in milliseconds, the outside one as text that is read as UTC. Without a
  // time it becomes 0, so such a price is taken only where none with a time is held.
  return {
    regular: [price(stockDetails.currentPrice, stockDetails.currentPriceTimestampInMillis)],
    outside: [
      price(
        stockDetails.outsideMarketHoursPrice,
        outsideTime ? dayjs.utc(outsideTime).valueOf() : 0,
      ),
    ],
  };
}

/** The prices that an action carries, whatever else it is for. */
function pricesIn(action: unknown): Prices {
  if (updateTickerPrice.match(action)) {
    // Ticks are keyed by stock id already and need no conversion.
    const ticks = Object.entries(action.payload);
    return {
      regular: ticks.filter(([, tick]) => !tick.iom),
      outside: ticks.filter(([, tick]) => tick.iom),
    };
  }
  if (setTopMovers.match(action)) return { regular: pricesOf(action.payload.data) };
  if (setSimilarStocks.match(action))
    return { regular: pricesOf(action.payload.data.similarStocks) };
  if (setDiscoverData.match(action)) {
    const sections = action.payload.data.topMovers;
    // A security may stand in several sections and then comes more than once; newerThan builds an
    // object from the pairs, so the last one counts.
    return { regular: sections?.flatMap(({ stocks }) => pricesOf(stocks)) };
  }
  if (fetchHoldingsAction.match(action)) {
    const { holdings } = action.payload.data;
    return {
      regular: holdings
        ?.filter(isNamed)
        .map((holding) =>
          priceOf(holding, holding.currentPrice, holding.latestTickPriceTimestampInMillis),
        ),
    };
  }
  if (fetchWatchlistsData.match(action)) {
    // The payload maps list names to rows; the names play no part here.
    const stocks = Object.values(action.payload.data).flat().filter(isNamed);
    return {
      regular: stocks.map((stock) =>
        priceOf(stock, stock.currPrice, stock.currentPriceTimestampInMillis),
      ),
    };
  }
  if (setStockDetailsOverview.match(action)) return pricesOfDetails(action.payload.data);
  // This also covers the two update actions that the middleware dispatches itself, which keeps it
  // from calling itself without end.
  return {};
}

/** What is newer than the held prices. Equal times keep the held one. */
const newerThan = (held: PriceTicks, prices: Price[] = []): PriceTicks =>
  Object.fromEntries(
    prices.filter(([stockId, { t }]) => {
      // A held price without a time, or with 0, gives way to any other. Against a held 1000, a
      // price at 1001 gets in, while one at 1000 or without a time doesn't.
      const heldTime = held[stockId]?.t;
      return !heldTime || (t ?? 0) > heldTime;
    }),
  );

const hasPrices = (prices: PriceTicks) => Object.keys(prices).length > 0;

/**
 * Takes the prices out of every answer and tick on its way to the reducers, so that all screens show the same one
 * and a slow answer never replaces a fresher price.
 */
export const assetPriceMiddleware: Middleware<object, Pick<RootState, 'priceReducer'>> =
  (store) => (next) => (action) => {
    try {
      const { regular, outside } = pricesIn(action);
      const { priceData, outsideMarketHoursPriceData } = store.getState().priceReducer;
      const newRegular = newerThan(priceData, regular);
      const newOutside = newerThan(outsideMarketHoursPriceData, outside);
      // An empty update is not dispatched, so answers without news don't wake the store's
      // subscribers for a price change.
      if (hasPrices(newRegular)) store.dispatch(updatePrice(newRegular));
      if (hasPrices(newOutside)) store.dispatch(updateOursideMarketHoursPrice(newOutside));
    } catch (error) {
      captureException(error);
    }
    // Outside the try, so that the action reaches the reducers after a failed reading too, and
    // errors of theirs are not caught here.
    return next(action);
  };
