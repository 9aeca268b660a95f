/*
 * Checks by table that order, case and punctuation don't matter to a signature, that a missing
 * word does, and that any word will do without a known name.
 */
import { isSignedAs } from './legalName';

test.each([
  ['Tai Man Chan', ' tai  man chan ', true],
  ['Tai Man Chan', 'CHAN, Tai-man', true],
  ['Sean O’Neil', "Sean O'Neil", true],
  ['Tai Man Chan', 'Chan', false],
  ['', 'Anybody', true],
  ['', ' . ', false],
])('%j signed as %j: %s', (legalName, typed, isAccepted) => {
  expect(isSignedAs(legalName, typed)).toBe(isAccepted);
});
