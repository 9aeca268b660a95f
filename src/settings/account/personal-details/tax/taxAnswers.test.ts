import { startTexts as texts } from '@/localisation/singapore';
import type { TaxEntry } from '@/store/user/records';

import { getTaxAnswers } from './taxAnswers';

const entry = (taxResidenceCountry: string, more: Partial<TaxEntry> = {}): TaxEntry => ({
  taxResidenceCountry,
  taxResidenceCountryAvailablity: 'yes',
  tinAvailablity: 'yes',
  tin: '1',
  ...more,
});
const notUs = entry('US', { taxResidenceCountryAvailablity: 'no', tinAvailablity: '' });

const answers = (citizenship: string, country: string, entries: TaxEntry[]) =>
  getTaxAnswers(entries, { texts, citizenship, country, nameOf: (name) => name });

const { question1, question2, question3 } = texts.taxInformation;
const tin = (country: string) => `${question2}${country}?`;
const ABOVE = tin('above country/region');

test.each([
  // Nobody is told that they live in "another" country when it's their own.
  ['Singapore', 'Singapore', ['Singapore'], ['', tin('Singapore')]],
  ['Singapore', 'Singapore', ['Malaysia', 'India'], [`${question3}Singapore?`, ABOVE, '', ABOVE]],
  [
    'Singapore',
    'Singapore',
    ['Singapore', 'Malaysia'],
    ['', tin('Singapore'), `${question3}Singapore?`, ABOVE],
  ],
  [
    'Malaysia',
    'Singapore',
    ['Malaysia', 'India', 'Japan'],
    ['', tin('Malaysia'), `${question3}Malaysia and Singapore?`, ABOVE, '', ABOVE],
  ],
  [
    'Hong Kong',
    'Hong Kong',
    ['Hong Kong', 'Japan', 'India'],
    ['', tin('Hong Kong'), `${question3}Hong Kong?`, ABOVE, '', ABOVE],
  ],
  [
    'Japan',
    'Hong Kong',
    ['Japan', 'Hong Kong', 'India', 'Malaysia'],
    ['', tin('Japan'), '', tin('Hong Kong'), `${question3}Japan and Hong Kong?`, ABOVE, '', ABOVE],
  ],
])('a citizen of %s who lives in %s and pays taxes in %j', (citizenship, country, taxed, asked) => {
  const rows = answers(citizenship, country, [notUs, ...taxed.map((name) => entry(name))]);
  expect(rows.map(({ questionText }) => questionText)).toEqual([question1, ...asked]);
});

test('a US person is asked about countries apart from that one too', () => {
  const rows = answers('Japan', 'Hong Kong', [entry('US'), entry('India')]);
  expect(rows.map(({ questionText }) => questionText)).toEqual([
    question1,
    tin('US'),
    `${question3}Japan, US and Hong Kong?`,
    ABOVE,
  ]);
  expect(rows[1]).toMatchObject({ availability: 'yes', value: '1' });
});
