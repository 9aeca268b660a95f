import { getCashbackValue, hasCashback } from './cashback';

test.each([
  ['20', 'US$1.49', true],
  ['50', 'US$3.73', true],
  [10, 'US$0.75', true],
  ['25%', 'US$1.86', true],
  ['0', 'US$0.00', false],
  ['', 'US$7.45', false],
  [undefined, 'US$7.45', false],
])('a cashback of %j is worth up to %s', (percentage, value, isOffered) => {
  expect([getCashbackValue(percentage), hasCashback(percentage)]).toEqual([value, isOffered]);
});
