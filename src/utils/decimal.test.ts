import { sum, toDecimal } from './decimal';

test.each([
  ['1,234.50', '1234.5'],
  ['12.', '12'],
  ['10,50', '10.5'],
  ['0,125', '0.125'],
  ['1,234', '1234'],
  ['1.234', '1.234'],
  ['1,234,567', '1234567'],
  ['1.234.567', '1234567'],
  ['1.234,56', '1234.56'],
  [' 5,000 ', '5000'],
  ['1,2345', '1.2345'],
  ['12,34,567', undefined],
  ['1.5,000', undefined],
  ['1e-7', '0.0000001'],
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
