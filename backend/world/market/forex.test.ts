/*
 * Checks that rates agree in both directions and that changing money loses nothing to rounding.
 */
import Big from 'big.js';

import { defaults } from '@backend/settings';
import { createWorld } from '@backend/world';

import { exchange } from './exchange';
import { convert, dollarRates, ratePairs } from './forex';

it('has one rate for both directions, also after it has moved', () => {
  const world = createWorld(defaults);
  // Writes into the world's own rates, which later calls read.
  dollarRates(world).SGD = 1.3517;
  const pairs = ratePairs(world);
  expect(Object.keys(pairs)).toHaveLength(12);
  expect(pairs['(USD, SGD)']).toBe('1.3517');
  for (const [pair, rate] of Object.entries(pairs)) {
    const [from, to] = pair.slice(1, -1).split(', ');
    // Listed rates are rounded to ten decimals, so the product only comes close to 1.
    expect(Number(rate) * Number(pairs[`(${to}, ${from})`])).toBeCloseTo(1, 8);
  }
  const there = convert(world, 1_000_000, 'HKD', 'AUD');
  expect(convert(world, there, 'AUD', 'HKD').toFixed(2)).toBe('1000000.00');
});

it('gives all that an amount is worth, although the rate has endless decimals', () => {
  const world = createWorld(defaults);
  dollarRates(world).SGD = 1.35;
  // Multiplying by the rounded rate of 0.7407… would give 999.99… and, rounded down, lose a cent;
  // dividing last gives exactly 1000.
  const bought = exchange(world, 'outside', new Big(1350), { from: 'SGD', to: 'USD' });
  expect(bought.toFixed(2)).toBe('1000.00');
});
