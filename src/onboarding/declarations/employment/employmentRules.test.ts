import { COUNTRIES } from '@/constants/countries';
import { TRANSLATIONS } from '@/localisation/tables/en-sg/index';

import {
  type EmploymentInformation,
  getConsequences,
  getEmployment,
  getExtensionValues,
  getUnifiedEmployment,
  getValidDetails,
  withEmployment,
} from './employmentRules';
import { getExtensionValidations, getHongKongValidations } from './fields/schemas';

const { SG, HK, AU } = COUNTRIES;
const answers = (changes: Partial<EmploymentInformation>): EmploymentInformation => ({
  employmentStatus: 'Employed',
  occupation: 'Analyst',
  employer: ' Harbour Bank ',
  employerAddress: ' 1 Quay ',
  employmentSector: 'Education',
  employmentPosition: ' Lead ',
  annualIncome: 'Less than 30,000',
  totalInfoWorth: 'LESS_THAN_50000',
  netLiquidAsset: 'LESS_THAN_50000',
  sourceOfWealth: ['Business'],
  otherSourceOfWealth: '',
  ...changes,
});

test.each([
  [SG, { employmentPosition: '' }, false],
  [HK, { employmentPosition: '', employerAddress: '', netLiquidAsset: '' }, true],
  [HK, { employer: ' ' }, false],
  [AU, { employer: '', employmentSector: '' }, true],
  [AU, { annualIncome: '' }, false],
  [SG, { employmentStatus: 'Retired', occupation: '', employer: '', totalInfoWorth: '' }, true],
  [SG, { sourceOfWealth: [] as string[] }, false],
  [SG, { sourceOfWealth: ['Other'], otherSourceOfWealth: '  ' }, false],
])('in %s, %j is complete: %s', (region, changes, isComplete) => {
  expect(getValidDetails(answers(changes), region)).toBe(isComplete);
});

test.each([
  [SG, 'employmentStatus', { sourceOfWealth: [] }, { sourceOfWealth: ['Employment'] }],
  [SG, 'employmentStatus', {}, undefined],
  [SG, 'sourceOfWealth', { sourceOfWealth: [] }, undefined],
  [AU, 'employer', { employer: '' }, { employerAddress: '' }],
  [SG, 'employer', { employer: '' }, undefined],
] as const)('in %s, a change of %s with %j brings %j', (region, fieldName, changes, follows) => {
  const values = answers(changes as Partial<EmploymentInformation>);
  const change = { fieldName, value: values[fieldName], prevValue: 'before' };
  expect(getConsequences(change, values, region)).toEqual(follows);
});

test('answers go over the record, trimmed, and without the text of an unticked source', () => {
  const stored = { firstName: 'Jo', employerAddress: 'Old', otherSourceOfWealth: 'Lottery' };
  const values = answers({ otherSourceOfWealth: 'Lottery' });
  const sent = withEmployment(stored, getEmployment(values, SG));
  expect(sent).toMatchObject({
    firstName: 'Jo',
    employer: 'Harbour Bank',
    employerAddress: '1 Quay',
    employmentPosition: ' Lead ',
  });
  expect(sent).not.toHaveProperty('otherSourceOfWealth');
  expect(withEmployment(stored, getEmployment(values, HK)).employerAddress).toBe('Old');
});

test.each([
  ['Retired', ''],
  ['STUDENT', ''],
  ['Self employed', 'Harbour Bank'],
  ['EMPLOYED', 'Harbour Bank'],
])('somebody who is "%s" has the employer "%s"', (employmentStatus, employer) => {
  const values = answers({ employmentStatus });
  const stored = { employer: 'Harbour Bank', employerAddress: '1 Quay' };
  const address = employer && '1 Quay';
  for (const sent of [getUnifiedEmployment(values), getEmployment(values, HK)])
    expect(withEmployment(stored, sent)).toMatchObject({ employer, employerAddress: address });
});

test('the median only stands in for assets that are not on record', () => {
  expect(getExtensionValues(answers({}), 'MEDIAN').netLiquidAsset).toBe('LESS_THAN_50000');
  expect(getExtensionValues(answers({ netLiquidAsset: '' }), 'MEDIAN').netLiquidAsset).toBe(
    'MEDIAN',
  );
});

test.each([
  [getHongKongValidations, { employer: '海港銀行' }, false],
  [getHongKongValidations, { employer: 'Café de Coral' }, true],
  [getHongKongValidations, { employer: 'L’Oréal', occupation: 'Maître d’hôtel' }, true],
  [getHongKongValidations, { employer: '海港銀行', employmentStatus: 'Student' }, true],
  [getExtensionValidations, { sourceOfWealth: ['Other'], otherSourceOfWealth: 'Flat 2' }, false],
  [getExtensionValidations, { sourceOfWealth: ['Other'], otherSourceOfWealth: 'A flat' }, true],
  [getExtensionValidations, { sourceOfWealth: [] as string[] }, false],
  [getExtensionValidations, { employmentStatus: 'Student', employer: '' }, true],
])('%p takes %j: %s', (getValidations, changes, isValid) => {
  expect(getValidations(TRANSLATIONS.errors).isValidSync(answers(changes))).toBe(isValid);
});
