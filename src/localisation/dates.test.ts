import { COUNTRIES, LANGUAGES } from '@/constants/countries';

import * as dates from './dates';
import { LocalizedStrings } from './strings';

const { SG, HK, AU } = COUNTRIES;
const { DATE_FORMAT } = dates;

type Case = [format: (...args: never[]) => unknown, args: unknown[], expected: unknown];
const cases: Case[] = [
  [dates.getBrokerageDateString, ['2024-03-05T18:00:00Z', SG, DATE_FORMAT], '6 Mar 2024'],
  [dates.getBrokerageDateString, ['2024-03-05T18:00:00Z', AU, 'HH:mm'], '05:00'],
  [dates.getBrokerageDateString, ['2024-03-05T18:00:00', AU, 'HH:mm'], '05:00'],
  [dates.getBrokerageDateString, ['2024-03-05', AU, DATE_FORMAT], '5 Mar 2024'],
  [dates.getBrokerageDateString, [undefined, SG, DATE_FORMAT], ''],
  [
    dates.getBrokerageDateString,
    ['2024-03-05T08:00:00Z', SG, 'h:mm A z, D MMM YYYY'],
    '4:00 PM SGT, 5 Mar 2024',
  ],
  [dates.getBrokerageDateString, ['2024-03-05T08:00:00Z', HK, 'HH:mm z'], '16:00 HKT'],
  [dates.getBrokerageDateString, ['2024-03-05T08:00:00Z', AU, 'HH:mm z'], '19:00 AEDT'],
  [dates.getBrokerageDateString, ['2024-07-05T08:00:00Z', AU, 'HH:mm z'], '18:00 AEST'],
  [dates.getUtcDate, ['2024-03-05T23:00:00Z'], '5 Mar 2024'],
  [dates.getUtcDate, ['2024-12-31'], '31 Dec 2024'],
  [dates.getDate, ['2024-03-05'], '5 Mar 2024'],
  // A record's day is the region's, one that was picked on the phone the phone's.
  [dates.getDate, ['2024-03-05T18:00:00Z'], '6 Mar 2024'],
  [dates.getDate, [new Date(2024, 2, 5, 23)], '5 Mar 2024'],
  [dates.getDate, [''], ''],
  [dates.getDate, [null], ''],
  [dates.getDateInMonthYear, ['2024-03-05'], 'Mar 2024'],
  [dates.getDateInMonthYear, [undefined], ''],
  [dates.getDateWithOrdinal, ['2024-03-05'], '5th Mar 2024'],
  [dates.convertBackendDateToInput, ['2024-03-05'], '05/03/2024'],
  [dates.convertBackendDateToInput, [null], ''],
  [dates.isWeekend, ['2024-03-09'], true],
  [dates.isWeekend, ['2024-03-08'], false],
  [dates.getPayloadMedicareDate, ['03/2027'], '2027-03'],
  [dates.getPayloadMedicareDate, [''], ''],
  [dates.format, ['2024-03-05', dates.FULL_MONTH_SHORT_YEAR_FORMAT], "05 March '24"],
  [dates.format, ['2024-03-05', dates.STANDING_INSTRUCTION_DATE_FORMAT], '05-Mar-2024'],
  [dates.format, ['2024-03-05', dates.DATE_FORMAT_SMALL], '5 Mar 2024'],
  [dates.format, ['2024-03-05', dates.DATE_FORMAT_2], '5th Mar 2024'],
  [dates.format, ['2024-03-05', dates.DATE_FORMAT_3], '2024-03-05'],
  ...([1, 2, 3, 4, 11, 12, 13, 21, 22, 23, 31] as const).map((day, index): Case => [
    dates.ordinal_suffix_of,
    [day],
    '1st 2nd 3rd 4th 11th 12th 13th 21st 22nd 23rd 31st'.split(' ')[index],
  ]),
];

test.each(cases.map(([format, ...rest]) => [format.name, ...rest, format] as const))(
  '%s %j gives %j',
  (_, args, expected, format) => expect(format(...(args as never[]))).toBe(expected),
);

test.each([
  [dates.DATE_FORMAT, '2024年3月5日'],
  [dates.COMMON_FULL_DATE_FORMAT, '2024年3月5日'],
  [dates.STANDING_INSTRUCTION_DATE_FORMAT, '2024年3月5日'],
  [dates.DATE_FORMAT_2, '2024年3月5日'],
  ['D MMM, YYYY', '2024年3月5日'],
  [dates.FULL_MONTH_YEAR_FORMAT, '2024年3月'],
  [dates.DATE_AND_MONTH, '3月5日'],
  ['MMMM', '3月'],
  ['MMM D, H:mm', '3月5日 16:00'],
  ['h:mm A z, D MMM YYYY', '2024年3月5日 16:00 HKT'],
  ['D MMM YYYY, h:mm A', '2024年3月5日 16:00'],
  [dates.DATE_FORMAT_INPUT_WITH_TIME, '05/03/2024 16:00'],
  [dates.DATE_FORMAT_BACKEND, '2024-03-05'],
])('in Chinese, %s gives %s', (pattern, expected) => {
  LocalizedStrings.country = HK;
  LocalizedStrings.language = LANGUAGES.CHINESE;
  expect(dates.getBrokerageDateString('2024-03-05T08:00:00Z', HK, pattern)).toBe(expected);
  LocalizedStrings.country = SG;
});

test('an exchange and the phone have clocks of their own', () => {
  expect(dates.getTimezoneDate('2024-03-05T14:30:00Z', 'US').format('HH:mm')).toBe('09:30');
  expect(dates.getTimezoneDate('2024-03-05T14:30:00Z', 'SG').format('HH:mm')).toBe('22:30');
  expect(dates.getLocalDateTime('2024-03-05T14:00:00').valueOf()).toBe(Date.UTC(2024, 2, 5, 14));
});

test('a rebalance is news for a week', () => {
  const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString();
  expect(dates.checkTimestampToShowCard(daysAgo(0))).toBe(true);
  expect(dates.checkTimestampToShowCard(daysAgo(6.9))).toBe(true);
  expect(dates.checkTimestampToShowCard(daysAgo(7.1))).toBe(false);
  expect(dates.checkTimestampToShowCard(undefined)).toBe(false);
  expect(dates.checkTimestampToShowCard(dates.getUtcDate(Date.now()))).toBe(true);
  expect(dates.checkTimestampToShowCard('5 Mar 2024')).toBe(false);
});

test('a card is valid until the end of its month', () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 15) });
  const valid = ['03/2026', '02/2026', '01/2027', '12/27', '13/2030', '00/2030', '06/2099', ''];
  expect(valid.filter(dates.monthYearExpiryValidation)).toEqual(['03/2026', '01/2027']);
  jest.useRealTimers();
});
