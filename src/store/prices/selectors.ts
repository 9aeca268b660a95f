import { createSelector } from '@reduxjs/toolkit';
import Big from 'big.js';

import { getStockId, type SecurityRecord } from '@/constants/security';
import { type AssetClass, CRYPTO, EQUITY } from '@/constants/trade';
import type { RootState } from '@/store/rootReducer';
import type { FxRates } from '@/store/trade-account/fxRates';
import {
  selectFxRates,
  selectHoldings,
  selectOptionHoldings,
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

/** Current prices by stock id; a security without a held price is left out. */
export const selectTickerPriceList = createSelector(
  [selectPriceData, (_: RootState, stocks: readonly SecurityRecord[]) => stocks],
  (prices, stocks): Partial<Record<string, number>> =>
    Object.fromEntries(
      stocks.flatMap((stock) => {
        const stockId = getStockId(stock);
        const price = prices[stockId]?.cp;
        return price === undefined ? [] : [[stockId, price]];
      }),
    ),
);

type Holdings = readonly Holding[];

/**
 * Sums what each holding adds, in one currency. Nothing without holdings, or when a rate is missing:
 * then the caller's own figure is better than a sum of different currencies.
 */
function createSum(
  amountOf: (holding: Holding, tick: PriceTick | undefined) => Big,
): Compute<number | undefined> {
  // A tick moves a few of perhaps hundreds of holdings, and exact products are slow: the other parts are kept.
  const parts = new WeakMap<Holding, { tick?: PriceTick; rate: number; amount: Big }>();
  return (prices, rates, holdings, currency) => {
    if (!holdings.length) return undefined;
    let total = new Big(0);
    for (const holding of holdings) {
      const rate = holding.currency === currency ? 1 : rates[holding.currency]?.[currency];
      if (rate === undefined) return undefined;
      const tick = prices[getStockId(holding)];
      let part = parts.get(holding);
      if (!part || part.tick !== tick || part.rate !== rate) {
        const contracts = toDecimal(holding.optionSecurityMeta?.multiplier) ?? 1;
        part = { tick, rate, amount: amountOf(holding, tick).times(contracts).times(rate) };
        parts.set(holding, part);
      }
      total = total.plus(part.amount);
    }
    return total.toNumber();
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
const lastCloseOf = (holding: Holding, tick?: PriceTick) => tick?.lp ?? holding.lastClosingPrice;

const liveValue = createSum((holding, tick) => product(holding.units, priceOf(holding, tick)));
const valueAtLastClose = createSum((holding, tick) =>
  product(holding.unitsTillYesterday, lastCloseOf(holding, tick)),
);
const changeSinceLastClose = createSum((holding, tick) =>
  product(
    holding.unitsTillYesterday,
    new Big(priceOf(holding, tick)).minus(lastCloseOf(holding, tick)),
  ),
);

const liveValueOf =
  (assetClass: AssetClass): Compute<number | undefined> =>
  (prices, rates, holdings, currency) =>
    liveValue(
      prices,
      rates,
      holdings.filter((holding) => holding.assetClass === assetClass),
      currency,
    );

export const selectLiveHoldingsValue = createHoldingsSelector(liveValue);
export const selectLiveOptionHoldingsValue = createHoldingsSelector(liveValue);
export const selectLiveEquityHoldingsValue = createHoldingsSelector(liveValueOf(EQUITY));
export const selectLiveCryptoHoldingsValue = createHoldingsSelector(liveValueOf(CRYPTO));

/** Of what was held until yesterday. A holding without a last close has no change of the day. */
export const selectLiveOneDayHoldingChange = createHoldingsSelector(
  (prices, rates, holdings, currency) => {
    const closed = holdings.filter((holding) => lastCloseOf(holding, prices[getStockId(holding)]));
    const holdingValueTillYesterday = valueAtLastClose(prices, rates, closed, currency);
    const oneDayReturn = changeSinceLastClose(prices, rates, closed, currency);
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

export const selectAllHoldings = createSelector(
  [selectHoldings, selectOptionHoldings],
  (holdings, options) => [...holdings, ...options],
);
