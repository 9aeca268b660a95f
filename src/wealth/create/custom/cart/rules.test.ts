/*
 * Exercises the cart's rules as plain functions, without a store or screen. It covers how equal
 * shares are split, which broken rule is reported first, and in what order the cart and its shares
 * come out.
 */
import { buildCart, findBrokenRule, toShares } from './rules';

const SYMBOLS = ['A', 'B', 'C', 'D', 'E', 'F', 'G', 'H', 'I'];
const SOURCE = SYMBOLS.map((symbol) => ({ symbol, name: `Fund ${symbol}` }));
const cartOf = (allocations: (number | string)[]) =>
  allocations.map((allocation, index) => ({ symbol: SYMBOLS[index] ?? '', allocation }));

// A third, a sixth or a seventh of 100 has no finite decimal, yet the rounded parts must still add
// up to exactly 100.
test.each([1, 3, 6, 7, 8])('%d equal parts break no rule', (count) => {
  expect(findBrokenRule(buildCart(SYMBOLS.slice(0, count), SOURCE))).toBeUndefined();
});

// The first three rows break several rules at once and so pin the order: count, then sum, then
// zeros. '1.2.3' is no number and counts as 0.
test.each([
  [[0, 1, 1, 1, 1, 1, 1, 1, 1], 'add_investments_popup_text'],
  [[99.99, 0], 'portfolio_allocation_text'],
  [[], 'portfolio_allocation_text'],
  [[100, '0'], 'etfs_have_zero_allocation_text'],
  [[100, '1.2.3'], 'etfs_have_zero_allocation_text'],
  [['12.5', 87.5], undefined],
])('the shares %j break the rule %s', (allocations, rule) => {
  expect(findBrokenRule(cartOf(allocations))).toBe(rule);
});

test('the cart has the order of ticking, and nothing that is unknown', () => {
  expect(buildCart(['C', 'gone', 'A'], SOURCE)).toEqual([
    { symbol: 'C', name: 'C', displayName: 'Fund C', allocation: 50 },
    { symbol: 'A', name: 'A', displayName: 'Fund A', allocation: 50 },
  ]);
});

// C is ticked first but has no kept share, so it goes last with 0.
test('shares that the customer has set are kept, and a new ETF waits behind them', () => {
  expect(toShares(buildCart(['C', 'A', 'B'], SOURCE, cartOf(['12.5', 87.5])))).toEqual([
    { symbol: 'A', value: 12.5 },
    { symbol: 'B', value: 87.5 },
    { symbol: 'C', value: 0 },
  ]);
});
