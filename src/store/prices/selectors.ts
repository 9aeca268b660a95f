import { createSelector } from '@reduxjs/toolkit';
import Big from 'big.js';

import { getDayChange } from '@/constants/dayChange';
import { getStockId, type SecurityRecord } from '@/constants/security';
import { type AssetClass, CRYPTO, EQUITY } from '@/constants/trade';
import type { RootState } from '@/store/rootReducer';
import { type FxRates, sumInCurrency } from '@/store/trade-account/fxRates';
import {
  selectFxRates,
  selectHoldings,
  selectHoldingsSoldToday,
  selectOptionHoldings,
  selectReportingCurrency,
} from '@/store/trade-account/selectors';
import type { Holding } from '@/store/trade-account/slice';
import { type Numeric, product, toDecimal } from '@/utils/decimal';

import type { PriceTick, PriceTicks } from './slice';

const selectPriceData = (state: RootState) => state.priceReducer.priceData;
const selectTick = (state: RootState, ticker: string, market: string): PriceTick | undefined =>
  selectPriceData(state)[getStockId(ticker, market)];

const toNumber = (value: Numeric) => toDecimal(value)?.toNumber();

export const selectTickerPrice = (
  state: RootState,
  ticker: string,
  market: string,
  fallback?: Numeric,
) => selectTick(state, ticker, market)?.cp ?? toNumber(fallback);

export const selectTickerLastClosingPrice = (
  state: RootState,
  ticker: string,
  market: string,
  fallback?: Numeric,
) => selectTick(state, ticker, market)?.lp ?? toNumber(fallback);

export const selectTickerData = createSelector(
  [
    selectTick,
    (_state: RootState, _ticker: string, _market: string, initialPrice?: Numeric) => initialPrice,
    (
      _state: RootState,
      _ticker: string,
      _market: string,
      _initialPrice?: Numeric,
      lastClosingPrice?: Numeric,
    ) => lastClosingPrice,
  ],
  (tick, initialPrice, lastClosingPrice) =>
    tick && {
      currentPrice: tick.cp ?? toNumber(initialPrice),
      timestamp: tick.t,
      lastClosingPrice: tick.lp ?? toNumber(lastClosingPrice),
      lastClosingPriceTimestamp: tick.lt,
    },
);

export const selectTickerOutsideMarketHoursData = (
  state: RootState,
  ticker: string,
  market: string,
): PriceTick | undefined =>
  state.priceReducer.outsideMarketHoursPriceData[getStockId(ticker, market)];

/** By stock id; a security without a held price is left out. */
const createListSelector = (field: 'cp' | 'lp') =>
  createSelector(
    [selectPriceData, (_: RootState, stocks: readonly SecurityRecord[]) => stocks],
    (prices, stocks): Partial<Record<string, number>> =>
      Object.fromEntries(
        stocks.flatMap((stock) => {
          const stockId = getStockId(stock);
          const price = prices[stockId]?.[field];
          return price === undefined ? [] : [[stockId, price]];
        }),
      ),
  );
export const selectTickerPriceList = createListSelector('cp');
export const selectTickerLastCloseList = createListSelector('lp');

type Holdings = readonly Holding[];

/** What one holding adds to a sum, and the tick that this was worked out from. */
interface Part {
  holding: Holding;
  stockId: string;
  /** To the sum's currency */
  rate?: number;
  tick?: PriceTick;
  amount?: Big;
}

interface RunningSum {
  rates: FxRates;
  currency: string;
  parts: Part[];
  total: Big;
}

function partOf(holding: Holding, rates: FxRates, currency: string): Part {
  const rate = holding.currency === currency ? 1 : rates[holding.currency]?.[currency];
  return { holding, stockId: getStockId(holding), rate };
}

/**
 * Sums what each holding adds, in one currency. Nothing without a holding that counts, or when a rate is missing: then
 * the caller's own figure is better than a sum of different currencies.
 */
function createSum(
  /** Nothing for a holding that doesn't count */
  amountOf: (holding: Holding, tick: PriceTick | undefined) => Big | undefined,
): Compute<number | undefined> {
  // A tick moves a few of perhaps hundreds of holdings, and exact arithmetic is slow: only their parts are exchanged.
  const sums = new WeakMap<Holdings, RunningSum>();
  return (prices, rates, holdings, currency) => {
    let running = sums.get(holdings);
    if (running?.rates !== rates || running.currency !== currency) {
      const parts = holdings.map((holding) => partOf(holding, rates, currency));
      running = { rates, currency, parts, total: new Big(0) };
      sums.set(holdings, running);
    }
    let hasParts = false;
    for (const part of running.parts) {
      const tick = prices[part.stockId];
      if (part.amount && part.tick !== tick) {
        running.total = running.total.minus(part.amount);
        part.amount = undefined;
      }
      const amount = part.amount ? undefined : amountOf(part.holding, tick);
      if (amount) {
        if (part.rate === undefined) return undefined;
        part.tick = tick;
        part.amount = amount.times(part.rate);
        running.total = running.total.plus(part.amount);
      }
      if (part.amount) hasParts = true;
    }
    return hasParts ? running.total.toNumber() : undefined;
  };
}

type Compute<Result> = (
  prices: PriceTicks,
  rates: FxRates,
  holdings: Holdings,
  currency: string,
) => Result;

const createHoldingsSelector = <Result>(compute: Compute<Result>) =>
  createSelector(
    [
      selectPriceData,
      selectFxRates,
      (_: RootState, holdings: Holdings) => holdings,
      (_state: RootState, _holdings: Holdings, currency: string) => currency,
    ],
    compute,
  );

const priceOf = (holding: Holding, tick?: PriceTick) => tick?.cp ?? holding.currentPrice;

/** Prices are those of one share. */
const multiplierOf = ({ optionSecurityMeta }: Holding) =>
  Number(optionSecurityMeta?.multiplier ?? 1);
const valueOf = (holding: Holding, tick?: PriceTick) =>
  product(product(holding.units, multiplierOf(holding)), priceOf(holding, tick));

/** From the record's own last close, never a newer one: the record says what was held and traded since that. */
const dayChangeOf = (holding: Holding, tick?: PriceTick) =>
  getDayChange(holding, priceOf(holding, tick), holding.lastClosingPrice, multiplierOf(holding));
/** Without the noise of inexact arithmetic. */
const toAmount = (amount?: number) => toDecimal(amount)?.round(6);

const liveValue = createSum(valueOf);
const liveValueOf = (assetClass: AssetClass) =>
  createSum((holding, tick) =>
    holding.assetClass === assetClass ? valueOf(holding, tick) : undefined,
  );
const baseOfDay = createSum((holding, tick) => toAmount(dayChangeOf(holding, tick)?.base));
const changeOfDay = createSum((holding, tick) => toAmount(dayChangeOf(holding, tick)?.change));

export const selectLiveHoldingsValue = createHoldingsSelector(liveValue);
export const selectLiveOptionHoldingsValue = createHoldingsSelector(liveValue);
export const selectLiveEquityHoldingsValue = createHoldingsSelector(liveValueOf(EQUITY));
export const selectLiveCryptoHoldingsValue = createHoldingsSelector(liveValueOf(CRYPTO));

/**
 * The change since the last close, and what it came from: what was held until then and what was added since. What was
 * held without a last close has none.
 */
export const selectLiveOneDayHoldingChange = createHoldingsSelector(
  (prices, rates, holdings, currency) => {
    const holdingValueTillYesterday = baseOfDay(prices, rates, holdings, currency);
    const oneDayReturn = changeOfDay(prices, rates, holdings, currency);
    return oneDayReturn === undefined || holdingValueTillYesterday === undefined
      ? undefined
      : { oneDayReturn, holdingValueTillYesterday };
  },
);

/** The stock holding of a security, if there is one, and the options on it. */
export const selectHoldingsOfSecurity = createSelector(
  [
    selectHoldings,
    selectOptionHoldings,
    (_: RootState, ticker: string, market: string) => getStockId(ticker, market),
  ],
  (holdings, allOptions, stockId) => {
    const stock = holdings.find((holding) => getStockId(holding) === stockId);
    const options = allOptions.filter(
      ({ optionSecurityMeta, country }) =>
        getStockId(optionSecurityMeta?.underlyingTicker ?? '', country) === stockId,
    );
    return { options, all: stock ? [stock, ...options] : options };
  },
);

/** Everything that the day's change comes from. */
export const selectAllHoldings = createSelector(
  [selectHoldings, selectOptionHoldings, selectHoldingsSoldToday],
  (holdings, options, soldToday) => [...holdings, ...options, ...soldToday],
);

const areOutdated = (prices: PriceTicks, holdings: Holdings) =>
  holdings.some((holding) => {
    const { lp, t = 0 } = prices[getStockId(holding)] ?? {};
    return (
      Boolean(lp) && lp !== holding.lastClosingPrice && t > holding.latestTickPriceTimestampInMillis
    );
  });

/** Whether a market's day has begun since the holdings were loaded: what they say of the day is about the one before. */
export const selectAreHoldingsOutdated = createSelector(
  [selectPriceData, selectAllHoldings],
  areOutdated,
);

/** The same for holdings that aren't in the store. */
export const selectAreOutdated = (state: RootState, holdings: Holdings) =>
  areOutdated(selectPriceData(state), holdings);

/** Without the rate of one, their values can't be added up. */
export const selectAreHoldingsConvertible = createSelector(
  [selectAllHoldings, selectFxRates, selectReportingCurrency],
  (holdings, rates, currency) =>
    holdings.every((holding) => partOf(holding, rates, currency).rate !== undefined),
);

/** What all holdings were bought for. */
export const selectHoldingsCost = createSelector(
  [selectAllHoldings, selectFxRates, (_: RootState, currency: string) => currency],
  (holdings, rates, currency) =>
    sumInCurrency(
      holdings.map(({ cost, currency: own }) => ({ value: cost, currency: own })),
      currency,
      rates,
    ),
);
