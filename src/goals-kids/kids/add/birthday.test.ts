import { LocalizedStrings } from '@/localisation/strings';

import { toBackendDate, validateDate } from './birthday';

const texts = LocalizedStrings.errors.personal_detail;

test.each([
  ['', '', null],
  ['  ', '', null],
  ['29/02/2020', '', '2020-02-29'],
  [' 5 Jan 2020 ', '', '2020-01-05'],
  ['31/02/2020', texts.invalid_date_text, undefined],
  ['04/03/2026', '', '2026-03-04'],
  ['06/03/2026', texts.invalid_date_text, undefined],
  ['2020-01-05', texts.dob_format_text, undefined],
])('birthday %p', (typed, error, sent) => {
  expect(validateDate(typed, texts)).toBe(error);
  if (sent !== undefined) expect(toBackendDate(typed)).toBe(sent);
});
