import { validateInput, getFromAmount, getToAmount } from './amounts';

const PAIR = { from: 'USD', to: 'SGD', rate: '1.5', balance: 100, disabled: false };
const given = { ...PAIR, isFrom: true };
const wanted = { ...PAIR, isFrom: false };

test.each([
  ['', given, ''],
  ['50', { ...given, to: 'USD' }, 'same_curr'],
  ['1.2.3', given, 'valid_num'],
  ['1', given, 'low_amount'],
  ['1.01', given, ''],
  // There is nothing to convert, however much it were.
  ['1', { ...given, balance: 0, disabled: true }, 'insuff_fund'],
  ['1', { ...wanted, balance: 0, disabled: true }, 'low_amount'],
  ['100', given, ''],
  ['100.01', given, 'insuff_fund'],
  ['150', wanted, ''],
  ['150.01', wanted, 'insuff_fund'],
  ['150', { ...wanted, rate: undefined }, 'insuff_fund'],
  ['1000', { ...given, balance: undefined }, ''],
])('"%s" of %j is "%s"', (value, settings, error) =>
  expect(validateInput({ ...settings, value })).toBe(error),
);

test.each([
  ['100', '1.34567', '134.56'],
  ['12.', '2', '24.00'],
  ['1.2.3', '2', ''],
  ['100', undefined, ''],
])('%s at %s buys %s', (amount, rate, bought) => expect(getToAmount(amount, rate)).toBe(bought));

test.each([
  ['150', '1.5', '100'],
  ['100', '1.3', '76.93'],
  ['100', undefined, ''],
])('%s at %s costs %s', (amount, rate, cost) => expect(getFromAmount(amount, rate)).toBe(cost));
