import { dateAfterNext } from './dateAfterNext';

test.each([
  ['Daily', 1, '2027-02-28', '2027-03-01'],
  ['Weekly', 1, '2026-12-28', '2027-01-04'],
  ['Biweekly', 1, '2026-12-28', '2027-01-11'],
  ['Monthly', 10, '2026-12-10', '2027-01-10'],
  ['Monthly', 31, '2027-01-31', '2027-02-28'],
  ['Monthly', 31, '2027-02-28', '2027-03-31'],
] as const)('%s on %i: after %s comes %s', (frequency, dayOrDate, skipDate, expected) => {
  expect(dateAfterNext({ frequency, dayOrDate, skipDate })).toBe(expected);
});
