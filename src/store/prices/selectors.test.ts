import type { RootState } from '@/store/rootReducer';
import type { Holding } from '@/store/trade-account/slice';

import {
  selectLiveEquityHoldingsValue,
  selectLiveHoldingsValue,
  selectLiveOneDayHoldingChange,
  selectTickerPriceList,
} from './selectors';

const state = {
  priceReducer: { priceData: { 'AAPL:US': { s: 'AAPL', c: 'US', cp: 110, lp: 100, t: 1 } } },
  atPortfolioReducer: { fxRates: { USD: { SGD: 1.25 } } },
} as unknown as RootState;

const holding = (ticker: string, changes: Partial<Holding> = {}) =>
  ({
    ticker,
    country: 'US',
    currency: 'USD',
    assetClass: 'EQUITY',
    units: 3,
    unitsTillYesterday: 2,
    currentPrice: 50,
    lastClosingPrice: 40,
    ...changes,
  }) as Holding;

const live = holding('AAPL');
const still = holding('MSFT');
const option = holding('AAPL260320C', {
  assetClass: 'DERIVATIVE',
  units: 1,
  currentPrice: 2.3,
  optionSecurityMeta: { multiplier: '100' } as Holding['optionSecurityMeta'],
});
const foreign = holding('0700', { country: 'HK', currency: 'HKD' });
const fresh = holding('NEW', { lastClosingPrice: 0 });

test.each([
  ['the live price, else the one it came with', [live, still], 'USD', 480, 480],
  ['an option counts for its whole contract', [live, option], 'USD', 560, 330],
  ['converted', [live], 'SGD', 412.5, 412.5],
  ['nothing rather than a sum of two currencies', [live, foreign], 'USD', undefined, undefined],
  ['nothing without holdings', [], 'USD', undefined, undefined],
])('live value: %s', (_, holdings, currency, all, equity) => {
  expect(selectLiveHoldingsValue(state, holdings, currency)).toBe(all);
  expect(selectLiveEquityHoldingsValue(state, holdings, currency)).toBe(equity);
});

test.each([
  [[live, still], { oneDayReturn: 40, holdingValueTillYesterday: 280 }],
  [[live, fresh], { oneDayReturn: 20, holdingValueTillYesterday: 200 }],
])('the change of the day is that of what was held yesterday', (holdings, change) => {
  expect(selectLiveOneDayHoldingChange(state, holdings, 'USD')).toEqual(change);
});

test('the sums of one list follow its prices, the rates and the currency', () => {
  const holdings = [live, still];
  const steps = [
    [{ cp: 110.1, lp: 100 }, 1.25, 'USD', 480.3, 40.2],
    [{ cp: 90.7, lp: 0 }, 1.25, 'USD', 422.1, 20],
    [{ cp: 110, lp: 100 }, 1.25, 'USD', 480, 40],
    [{ cp: 110, lp: 100 }, 1.25, 'SGD', 600, 50],
    [{ cp: 110, lp: 100 }, 1.5, 'SGD', 720, 60],
  ] as const;
  const rates = { 1.25: { USD: { SGD: 1.25 } }, 1.5: { USD: { SGD: 1.5 } } };
  for (const [tick, rate, currency, value, change] of steps) {
    const now = {
      priceReducer: { priceData: { 'AAPL:US': tick } },
      atPortfolioReducer: { fxRates: rates[rate] },
    } as unknown as RootState;
    expect(selectLiveHoldingsValue(now, holdings, currency)).toBe(value);
    expect(selectLiveOneDayHoldingChange(now, holdings, currency)?.oneDayReturn).toBe(change);
  }
});

test('a price list stays the same object until a price changes', () => {
  const stocks = [live, still];
  const prices = selectTickerPriceList(state, stocks);
  expect(prices).toEqual({ 'AAPL:US': 110 });
  expect(selectTickerPriceList({ ...state }, stocks)).toBe(prices);
});
