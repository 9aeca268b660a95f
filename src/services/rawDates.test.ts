import { crashReporter } from '@/platform/crashReporter';

import * as dates from './rawDates';

const {
  rawDateToRequiredDate: ordinal,
  rawDateToRequiredDateWith: plain,
  rawDateToRequiredDateWithoutSuperscript: padded,
} = dates;

test.each([
  [ordinal('2024-06-01'), '01st Jun 2024'],
  [ordinal('2024-03-12'), '12th Mar 2024'],
  [ordinal('2024-03-23'), '23rd Mar 2024'],
  [plain('2024-06-05'), '5 Jun 2024'],
  [plain('2024-06-30', true), '30 Jun, 2024'],
  [padded('2024-06-05'), '05 Jun 2024'],
  [plain('2024-13-05'), '2024-13-05'],
  [plain(''), ''],
  [ordinal(undefined), undefined],
])('%s', (date, expected) => expect(date).toBe(expected));

test('a date that can’t be read comes back and is reported', () => {
  expect(padded('2024-00-05')).toBe('2024-00-05');
  expect(crashReporter.records.at(-1)?.text).toMatch(/^Date should be .* found 2024-00-05$/);
});
