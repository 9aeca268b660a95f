import { US_ENTRY } from '@/constants/usPerson';
import type { Translations } from '@/localisation/strings';
import { formsCharts } from '@/localisation/tables/en-sg/forms-charts';
import type { TaxEntry, UserDetails } from '@/store/user/records';

import { type ResidencyFormEntry, type TaxSetting, type TaxValues } from './residencies';
import { getInitialValues, getPayloadValues, withTaxNumber } from './taxRecords';
import { getErrors, isValidDetails } from './taxRules';

const errors = formsCharts.errors as Translations['errors'];
const base: TaxSetting = {
  region: 'sg',
  isMyInfo: false,
  isUnified: false,
  isRemediationPopup: false,
  insistsOnTin: true,
};
const UNABLE = 'Unable to obtain a TIN or equivalent number';
const has = (country: string, tin: string) => ({ country, tin, tinAvailablity: true });
const lacks = (country: string, why: ResidencyFormEntry) => ({
  country,
  tinAvailablity: false,
  ...why,
});
const singapore = has('Singapore', 'S8412345E');
const stored: TaxEntry = {
  taxResidenceCountry: 'Singapore',
  taxResidenceCountryAvailablity: 'yes',
  tin: 'S8412345E',
  tinAvailablity: 'yes',
};

type Case = [string, boolean, ResidencyFormEntry[], Partial<TaxSetting>?, Partial<TaxValues>?];
test.each<Case>([
  ['a residency with its number', true, [singapore]],
  ['no residency', false, []],
  ['only an empty one', false, [{}]],
  ['an empty one beside a complete one', true, [singapore, {}]],
  ['an empty one beside a bad number', false, [has('France', '0000'), {}]],
  ['an empty one, for a US person', false, [singapore, {}], {}, { usTaxResident: true }],
  ['no US answer', false, [singapore], {}, { usTaxResident: undefined }],
  ['no US answer, unified', true, [singapore], { isUnified: true }, { usTaxResident: undefined }],
  ['a Hong Kong number without its check character', false, [has('Hong Kong', 'A123456')]],
  [
    'a bad number under a "no"',
    true,
    [lacks('France', { tin: '1', reason: 'TIN is not required' })],
  ],
  ['Malaysia without a number', false, [lacks('Malaysia', { reason: 'TIN is not required' })]],
  [
    'the same where none is needed',
    true,
    [lacks('Malaysia', { reason: 'TIN is not required' })],
    { insistsOnTin: false },
  ],
  ['no reason', false, [lacks('France', {})]],
  ['no second reason', false, [lacks('France', { reason: UNABLE })]],
  [
    '"Others" unexplained',
    false,
    [lacks('France', { reason: UNABLE, tinUnavailabilityReason: 'Others' })],
  ],
  ['Australia: nothing', false, [], { region: 'au' }],
  ['Australia: a file number', true, [], { region: 'au' }, { tfn: '123 456 782' }],
  ['Australia: a bad file number', false, [singapore], { region: 'au' }, { tfn: '12345' }],
  ['Australia: only the last one counts', true, [has('France', '1'), singapore], { region: 'au' }],
  ['Australia: the last one is bad', false, [singapore, has('France', '1')], { region: 'au' }],
  [
    'Australia: a slip in an earlier one',
    false,
    [has('Singapore', 'S8412345A'), has('France', '1234')],
    { region: 'au' },
  ],
])('%s can be sent: %s', (...[, expected, additionalResidency, changes, answers]) => {
  const setting = { ...base, ...changes };
  const values = { usTaxResident: false, additionalResidency, ...answers };
  expect(isValidDetails(values, getErrors(values, setting, errors), setting)).toBe(expected);
});

test.each([
  ['with the US entry', [US_ENTRY, stored], false],
  ['with the US entry, unified', [US_ENTRY, stored], true],
  ['without it', [stored], false],
  ['with it at the end', [stored, US_ENTRY], false],
])('a stored list %s goes back with its residency alone', (_, taxInformation, isUnified) => {
  const setting = { ...base, isUnified, userDetails: { taxInformation } };
  expect(getPayloadValues(getInitialValues(setting), setting)).toEqual(
    isUnified ? [stored] : [US_ENTRY, stored],
  );
});

test.each<[UserDetails['residentialStatus'], ResidencyFormEntry]>([
  ['pr', has('Hong Kong', 'A123456(3)')],
  ['fr', has('Hong Kong', '')],
  ['fro', has('Japan', '')],
])('Hong Kong fills in the first residency of a "%s"', (residentialStatus, first) => {
  const userDetails = { residentialStatus, identityNumber: 'A123456(3)', country: 'Japan' };
  expect(getInitialValues({ ...base, region: 'hk', userDetails })).toMatchObject({
    usTaxResident: false,
    additionalResidency: [first],
  });
});

test('a stored Australian number comes back as the file number, and is sent once', () => {
  const australia = { ...stored, taxResidenceCountry: 'Australia', tin: '123456782' };
  const taxInformation = [US_ENTRY, australia, stored];
  const setting: TaxSetting = { ...base, region: 'au', userDetails: { taxInformation } };
  const values = getInitialValues(setting);
  expect(values.tfn).toBe('123456782');
  expect(getPayloadValues(values, setting)).toEqual(taxInformation);
});

const abroad: TaxEntry = { ...stored, taxResidenceCountry: 'Japan', tin: '123456789012' };
test.each<[string, UserDetails, unknown]>([
  [
    'follows',
    { identityNumber: 's 8412346 c' },
    [US_ENTRY, { ...stored, tin: 'S8412346C' }, abroad],
  ],
  ['is asked for again', { identityNumber: 'K1234567P', residentialStatus: 'fro' }, null],
  ['stays', { identityNumber: 'S8412345E', residentialStatus: 'pr' }, undefined],
])('the tax number %s when the identity number becomes %j', (_, told, taxInformation) => {
  const details: UserDetails = {
    identityNumber: 'S 8412345 E',
    residentialStatus: 'citizen',
    taxInformation: [US_ENTRY, stored, abroad],
  };
  expect(withTaxNumber(told, details).taxInformation).toEqual(taxInformation);
});
