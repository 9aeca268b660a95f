/*
 * Checks acceptsNumber with a limit of ten million, using texts on both sides of its rules.
 */
import { acceptsNumber } from './acceptsNumber';

test.each([
  ['.', true],
  ['', true],
  ['10000000', true],
  ['10000000.5', false],
  ['1.2.3', false],
  ['12a', false],
  ['05', true],
  ['005', false],
  ['0.123456789', true],
  ['0.1234567891', false],
])('%s: %s', (text, isAccepted) => {
  expect(acceptsNumber(text, 10_000_000)).toBe(isAccepted);
});
