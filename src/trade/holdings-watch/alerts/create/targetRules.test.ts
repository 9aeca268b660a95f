import {
  getAmountError,
  getNextPercentage,
  getPercentageFromValue,
  getPriceDpCount,
  getValueFromPecentage,
} from './targetRules';

it.each([
  ['2.0', '3.0', '1.0'],
  ['2.3', '3.0', '2.0'],
  ['-0.5', '0.0', '-1.0'],
  ['', '1.0', '-1.0'],
])('steps from "%s" up to %s and down to %s', (from, up, down) => {
  expect([getNextPercentage(from), getNextPercentage(from, false)]).toEqual([up, down]);
});

it.each([
  [100, '1.0', 101],
  [100, '-100.0', 0],
  [100, '', 100],
  [undefined, '5', 0],
])('finds that %s moved by "%s" percent is %s', (base, percentage, price) => {
  expect(getValueFromPecentage(base, percentage)).toBe(price);
});

it.each([
  ['99.96', 100, '0.0'],
  ['102.34', 100, '2.3'],
  ['0', 100, '-100.0'],
  ['', 100, '0.0'],
  ['5', 0, '0.0'],
  ['.', 100, undefined],
])('compares "%s" with %s as %s', (price, base, percentage) => {
  expect(getPercentageFromValue(price, base)).toBe(percentage);
});

it.each([
  ['', false, 'US', 'required'],
  ['0.00', false, 'US', 'required'],
  ['.', false, 'US', 'invalid'],
  ['1.005', false, 'US', 'invalid'],
  ['0.0000001', false, 'SG', 'invalid'],
  ['1.005', false, 'SG', undefined],
  ['5.', false, 'US', undefined],
  ['.5', false, 'US', undefined],
  ['0.000000001', true, 'AU', undefined],
] as const)('checks "%s" (crypto: %s, %s): %s', (amount, isCrypto, market, error) => {
  const texts = { error_text: 'invalid', amount_required_error: 'required' };
  expect(getAmountError(amount, texts, getPriceDpCount(isCrypto, market))).toBe(error);
});
