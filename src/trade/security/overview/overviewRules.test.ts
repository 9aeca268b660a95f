import { getConsensus } from './consensus';
import { formatLargeNumber } from './formatLargeNumber';

test.each([
  [{ buyCount: 9, holdCount: 1 }, 'BUY'],
  [{ buyCount: 5, holdCount: 5 }, 'OVERWEIGHT'],
  [{ buyCount: 5, sellCount: 5 }, 'HOLD'],
  [{ underweightCount: 1, sellCount: 3 }, 'SELL'],
  [{ buyCount: 0 }, undefined],
])('the consensus of %j is %s', (rating, consensus) => {
  expect(getConsensus(rating)).toBe(consensus);
});

test.each([
  [3.616e12, 'US$3.62T'],
  [999_999_999, 'US$1.00B'],
  [-12_500_000, '-US$12.50M'],
  [6.5, 'US$6.50'],
])('%d reads %s', (value, text) => {
  expect(formatLargeNumber(value, 'US$')).toBe(text);
});
