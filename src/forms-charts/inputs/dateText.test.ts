import { execFileSync } from 'node:child_process';

import { getDateFromString, getDisplayDate, withSlash } from './dateText';

// The last one has days without a midnight: its clocks go forward at that moment.
const zones = ['Pacific/Kiritimati', 'Asia/Singapore', 'America/Sao_Paulo'];

// A process has one time zone.
test.each(zones)('in %s a picker opens on the written day, and writes it again', (TZ) => {
  const days = ['15/03/1990', '04/11/2018', '29/02/2000', '01/01/2027'];
  const script = `
    const { getDateFromString } = require('@/forms-charts/inputs/dateText');
    const { default: dayjs } = require('@/utils/dayjs');
    const write = (day) => dayjs(getDateFromString(day)).format('DD/MM/YYYY');
    console.log(${JSON.stringify(days)}.map(write).join());`;
  const written = execFileSync(process.execPath, ['--require', 'tsx/cjs', '--eval', script], {
    env: { ...process.env, TZ },
    encoding: 'utf8',
  });
  expect(written.trim().split(',')).toEqual(days);
});

test('without a date a picker starts at the latest day, else at the earliest, else now', () => {
  const [earliest, latest] = [new Date(1990, 0, 1), new Date(2005, 11, 31)];
  for (const none of ['', '12/0']) {
    expect(getDateFromString(none, earliest, latest)).toBe(latest);
    expect(getDateFromString(none, earliest)).toBe(earliest);
    expect(Math.abs(getDateFromString(none).getTime() - Date.now())).toBeLessThan(1000);
  }
  // Nor does it answer a day that it doesn't offer.
  expect(getDateFromString('01/01/2020', earliest, latest)).toBe(latest);
  for (const written of ['5 Mar 2000', '5/3/2000'])
    expect(getDateFromString(written, earliest, latest, 'D MMM YYYY').getDate()).toBe(5);
});

test.each([
  ['', '0', '0'],
  ['0', '05', '05/'],
  ['05/1', '05/12', '05/12/'],
  ['05/12/', '05/12', '05/12'],
  ['05/', '05//', '05/'],
  ['05/12', '05/1', '05/1'],
  ['', '12', '12'],
  ['', '15/03/1990', '15/03/1990'],
  ['', '14-3-1961', '14/03/1961'],
  ['14/03/1961', '15/3/1961', '15/03/1961'],
  ['', '14031961', '14/03/1961'],
  ['', ' 14 - 3 - 1961 ', '14/03/1961'],
  // The day is being corrected.
  ['14/03/1961', '1/03/1961', '1/03/1961'],
  ['/03/1961', '1/03/1961', '1/03/1961'],
])('"%s", then "%s" is "%s"', (before, typed, expected) =>
  expect(withSlash(typed, before)).toBe(expected),
);

test.each([
  '14031961',
  '14/03/1961',
  '14-03-1961',
  '14/3/1961',
  '14.3.1961',
  ' 14 3 1961 ',
  '14 - 3 - 1961',
  '14/03/19610',
])('%s is a date, key after key', (keys) =>
  expect(Array.from(keys).reduce((text, key) => withSlash(text + key, text), '')).toBe(
    '14/03/1961',
  ),
);

test.each([
  ['05/03/2024', '05 Mar 2024'],
  ['05032024', '05 Mar 2024'],
  ['5 Mar 2024', '5 Mar 2024'],
  ['05/03', '05/03'],
])('a field shows %s as %s', (value, shown) => expect(getDisplayDate(value)).toBe(shown));
