import { fundingRecurring } from '@/localisation/tables/en-sg/funding-recurring';

import { validateAmount } from './validateAmount';

const { errors } = fundingRecurring.add_egiro_fund_screen;
const TOO_SMALL = 'Enter at least $100';

test.each([
  [undefined, undefined, errors.required],
  ['', undefined, TOO_SMALL],
  ['99.99', undefined, TOO_SMALL],
  ['100.', undefined, undefined],
  ['100.005', undefined, errors.decimal_places],
  [100.005, undefined, errors.decimal_places],
  ['1,000', undefined, errors.invalid_character],
  ['1e3', undefined, errors.invalid_character],
  [' 150', undefined, errors.invalid_character],
  ['5000', 5000, undefined],
  ['5000.01', 5000, 'Payment limit is $5,000'],
  ['200000.01', 300_000, 'Payment limit is $200,000'],
  ['200000', 0, undefined],
  ['100', 50, 'Payment limit is $50'],
])('%p under the limit %p: %p', (amount, limit, error) => {
  expect(validateAmount(amount, errors, limit)).toEqual({ isValid: !error, error });
});
