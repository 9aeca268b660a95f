import { sum, toDecimal } from './decimal';

test.each([
  ['1,234.50', '1234.5'],
  ['12.', '12'],
  [0.00000015, '0.00000015'],
  ['', undefined],
  ['n/a', undefined],
  [Number.NaN, undefined],
  [Number.POSITIVE_INFINITY, undefined],
  [null, undefined],
])('%s is %s', (value, text) => {
  expect(toDecimal(value)?.toFixed()).toBe(text);
});

test('sums are exact', () => {
  expect(sum([0.1, '0.2', undefined, '']).eq('0.3')).toBe(true);
});
