/*
 * Tests typeKey as a pure function, without a keypad: each row types a string key by key under
 * some rules and compares what is reported at the end. Deleting is tested apart, since write sends
 * single characters only.
 */
import { deleteStroke } from './numpadKeys';
import { type NumpadRules, typeKey } from './typeKey';

const trade = { maxValue: 10_000_000, maxLength: 10 };

/** Presses key after key; what is refused leaves the text as it was. Answers what is reported last. */
const write = (keys: string, rules: NumpadRules) =>
  keys
    .split('')
    .reduce((last, key) => typeKey(last.text, key, rules) ?? last, { text: '', reported: '' })
    .reported;

// With a maxValue a refused key is skipped and typing goes on: in '1,5,0' the second comma would
// give no number, so the 0 lands behind '1,5' and '1.50' is reported. With no rules at all, '1.5.'
// stays.
test.each<[keys: string, rules: NumpadRules, text: string]>([
  ['100000000', trade, '10000000'],
  ['9999999.991', trade, '9999999.99'],
  ['00', trade, '0'],
  ['05', trade, '05'],
  ['.5', trade, '.5'],
  ['1.5.', trade, '1.5'],
  ['00', {}, '00'],
  ['1.5.', {}, '1.5.'],
  ['1.253', { maxDecimalPoints: 2 }, '1.25'],
  ['123', { maxDecimalPoints: 2 }, '123'],
  ['2.5', { disableDecimal: true }, '2.'],
  ['.5', { avoidEmpty: true }, '0.5'],
  ['10,50', trade, '10.50'],
  ['5,000', trade, '5000'],
  ['1,234,567', trade, '1234567'],
  ['1,5,0', trade, '1.50'],
])('%s with %o gives %s', (keys, rules, text) => {
  expect(write(keys, rules)).toBe(text);
});

test('a text beyond the limits can still be deleted', () => {
  // Both the old and the new text exceed ten million, yet delete passes the limits.
  expect(typeKey('101000000.00', deleteStroke, trade)?.text).toBe('101000000.0');
  expect(typeKey('101000000', deleteStroke, trade)?.text).toBe('10100000');
});

test('an emptied text is reported as it is, or as a zero where it may not be empty', () => {
  expect(typeKey('', deleteStroke, trade)).toEqual({ text: '', reported: '' });
  expect(typeKey('5', deleteStroke, { ...trade, avoidEmpty: true })).toEqual({
    text: '',
    reported: '0',
  });
});
