/*
 * Pins the money formatter and the interest rules at their edges. Cents are cut off and not
 * rounded, so 0.019 reads US$0.01, and a tilde marks an amount that isn't zero but shows as zero.
 * The status cases sit on both sides of 10,000 and 7,000.
 */
import { getFormattedBalanceValue } from '@/localisation/getFormattedBalanceValue';

import { getEarningsTexts, getNotOptedUserStatus, writeMissingAmount } from './interestRules';

test.each([
  [0, 'USD', 'US$0.00'],
  [0.004, 'USD', '~US$0.00'],
  [-0.004, 'USD', '~US$0.00'],
  [0.019, 'USD', 'US$0.01'],
  [-1234.567, 'USD', '-US$1,234.56'],
  [10_000, undefined, '10,000.00'],
])('%d %s reads %s', (value, currency, text) => {
  expect(getFormattedBalanceValue(value, currency)).toBe(text);
});

test.each([
  [10_000, 'HAS_FUNDS'],
  [9999.99, 'CLOSE_TO_THRESHOLD'],
  [7000, 'CLOSE_TO_THRESHOLD'],
  [6999.99, 'WAY_BELOW_THRESHOLD'],
  [-1, 'WAY_BELOW_THRESHOLD'],
])('%d dollars are %s', (amount, status) => {
  expect(getNotOptedUserStatus(amount)).toBe(status);
});

// A balance may be a number, a string or missing; a missing one counts as 0, so the whole
// threshold is lacking.
test.each([
  [7000.1, 'US$2,999.90'],
  ['9999.995', '~US$0.00'],
  [undefined, 'US$10,000.00'],
])('a balance of %s lacks %s', (balance, text) => {
  expect(writeMissingAmount(balance)).toBe(text);
});

test.each([
  [5000, 4, '0%', 'US$0.00'],
  [10_000, 0.57, '0.57%', 'US$57.00'],
  [1_000_000, '4', '4%', 'US$40,000.00'],
  [10_000, undefined, '–', '–'],
])('%d dollars at a rate of %s earn %s, which is %s', (balance, given, rate, earnings) => {
  expect(getEarningsTexts(balance, given)).toMatchObject({ rate, earnings });
});
