/*
 * Checks the sums over holdings and the price list against figures that can be worked out by hand.
 * The shared state has one tick, for AAPL, and one rate, from USD to SGD, so any other holding
 * falls back on its own record and HKD can't be converted. The selectors keep a running sum for
 * each list, which is why one test sends the same list through several states.
 */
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

/**
 * Unchanged, it is worth 3 × 50 = 150. Its base for the day is 2 × 40 + 45 = 125, so its change is
 * 25.
 */
const holding = (ticker: string, changes: Partial<Holding> = {}) =>
  ({
    ticker,
    country: 'US',
    currency: 'USD',
    assetClass: 'EQUITY',
    units: 3,
    unitsTillYesterday: 2,
    addedToday: 45,
    soldToday: 0,
    currentPrice: 50,
    lastClosingPrice: 40,
    ...changes,
  }) as Holding;

const live = holding('AAPL', { lastClosingPrice: 100 });
const still = holding('MSFT');
const option = holding('AAPL260320C', {
  assetClass: 'DERIVATIVE',
  units: 1,
  currentPrice: 2.3,
  optionSecurityMeta: { multiplier: '100' } as Holding['optionSecurityMeta'],
});
const foreign = holding('0700', { country: 'HK', currency: 'HKD' });
const fresh = holding('NEW', { lastClosingPrice: 0 });

// AAPL brings 3 × 110 = 330 and MSFT 3 × 50 = 150. The contract brings 1 × 100 × 2.3 = 230, but
// not to the equity sum.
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

// The change is the present value plus what sales brought, less the base: 110 + 104 - 200 = 14
// after selling two of AAPL, and -230 - (-250) = 20 for the contract.
test.each([
  ['what was held and what was added', live, 330 - 245, 245],
  ['what was bought today', { ...fresh, unitsTillYesterday: 0, addedToday: 160 }, -10, 160],
  ['what was sold', { ...live, units: 1, addedToday: 0, soldToday: 104 }, 14, 200],
  ['what is all sold', { ...live, units: 0, addedToday: 0, soldToday: 190 }, -10, 200],
  [
    'a contract sold without being held',
    { ...option, units: -1, unitsTillYesterday: 0, addedToday: -250 },
    20,
    -250,
  ],
  ['nothing else without a last close', fresh, 0, 0],
])('the change of the day: %s', (_, one, change, base) => {
  // The other has brought 2 × 10 and, at 45, one more.
  const expected = { oneDayReturn: 25 + change, holdingValueTillYesterday: 125 + base };
  expect(selectLiveOneDayHoldingChange(state, [still, one], 'USD')).toEqual(expected);
});

test('the sums of one list follow its prices, the rates and the currency', () => {
  const holdings = [live, still];
  const steps = [
    [110.1, 1.25, 'USD', 480.3, 110.3],
    [90.7, 1.25, 'USD', 422.1, 52.1],
    [110, 1.25, 'USD', 480, 110],
    [110, 1.25, 'SGD', 600, 137.5],
    [110, 1.5, 'SGD', 720, 165],
  ] as const;
  // Made once, because the running sums compare rates by identity. So the second and third step
  // exchange only the part of AAPL, while the new currency and then the new rate start the sum
  // afresh.
  const rates = { 1.25: { USD: { SGD: 1.25 } }, 1.5: { USD: { SGD: 1.5 } } };
  for (const [cp, rate, currency, value, change] of steps) {
    const now = {
      priceReducer: { priceData: { 'AAPL:US': { cp } } },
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
