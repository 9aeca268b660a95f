/*
 * Checks which of three prices `getLatestPrice` picks. The last column is the expected price's
 * index among details, live and last tick, and `toBe` demands that very object, not an equal one.
 */
import { getLatestPrice } from './latestPrice';

test.each([
  [
    'the live price among equals',
    { timestampInMillis: 5 },
    { timestamp: '5' },
    { timestamp: 5 },
    1,
  ],
  [
    'a later stored tick',
    { timestampInMillis: 5 },
    { timestamp: '6' },
    { timestampInMillis: 7 },
    2,
  ],
  ['the details without a live price', { timestampInMillis: 5 }, undefined, { timestamp: 4 }, 0],
] as const)('takes %s', (_, details, live, lastTick, index) => {
  const prices = [details, live, lastTick];
  expect(getLatestPrice(...([details, live, lastTick] as const))).toBe(prices[index]);
});
