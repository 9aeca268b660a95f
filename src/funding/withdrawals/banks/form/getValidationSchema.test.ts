import type { Country } from '@/constants/countries';
import { TRANSLATIONS } from '@/localisation/tables/en-sg/index';

import { type BankFormValues, getInitialValues } from './bankValues';
import { getValidationSchema } from './getValidationSchema';

const listed = { accountHolder: 'Mei Lim', bankName: 'DBS Bank', accountNumber: '027-123456-7' };
const other = { ...listed, bankName: 'Other', bankAccountName: 'Harbour Bank' };
const srs = { accountHolder: 'Mei Lim', bankNameSrs: 'OCBC', accountNumberSrs: '501-234567-001' };

test.each<[string, Country, Partial<BankFormValues>, string[]]>([
  ['a listed bank in Singapore', 'sg', { ...listed, swiftCode: 'DBSSSGSG' }, []],
  ['its SWIFT code is asked for', 'sg', listed, ['swiftCode']],
  ['a wrong SWIFT code', 'sg', { ...listed, swiftCode: 'DBS' }, ['swiftCode']],
  ['a listed bank in Hong Kong', 'hk', listed, []],
  ['another bank in Hong Kong', 'hk', other, ['swiftCode']],
  [
    'an IBAN',
    'hk',
    { ...other, accountNumber: 'GB85 HARB 6016 1331 9268 19', swiftCode: 'HARBGB2L' },
    [],
  ],
  ['letters at a listed bank', 'hk', { ...listed, accountNumber: 'GB29HARB60' }, ['accountNumber']],
  [
    'another bank without a name',
    'hk',
    { ...other, bankAccountName: ' ', swiftCode: 'HARBGB2L' },
    ['bankAccountName'],
  ],
  ['a BSB in Australia', 'au', { ...listed, bsbCode: '062000' }, []],
  ['half a BSB', 'au', { ...listed, bsbCode: '062' }, ['bsbCode']],
  ['a small bank in Australia', 'au', { ...other, bsbCode: '813049' }, []],
  ['neither code', 'au', other, ['bsbCode']],
  ['half a SWIFT code', 'au', { ...other, bsbCode: '813049', swiftCode: 'HARB' }, ['swiftCode']],
  ['no BSB abroad', 'au', { ...other, swiftCode: 'HARB GB 2L' }, []],
  ['half a BSB abroad', 'au', { ...other, swiftCode: 'HARBGB2L', bsbCode: '062' }, ['bsbCode']],
  [
    'a code in groups of an Australian bank',
    'au',
    { ...other, swiftCode: 'HARB AU 2S' },
    ['bsbCode'],
  ],
  ['the declaration taken back', 'hk', { ...listed, declaration: false }, ['declaration']],
  ['nothing', 'hk', {}, ['accountHolder', 'accountNumber', 'bankName']],
])('%s', (_, country, values, wrong) => {
  expect(errorsOf(values, country, false)).toEqual(wrong);
});

test.each([
  ['an SRS account', srs, []],
  ['of another bank', { ...srs, bankNameSrs: 'DBS' }, ['accountNumberSrs']],
  ['without a bank', { ...srs, bankNameSrs: '' }, ['bankNameSrs']],
])('%s', (_, values, wrong) => {
  expect(errorsOf(values, 'sg', true)).toEqual(wrong);
});

function errorsOf(values: Partial<BankFormValues>, country: Country, isSrsFlow: boolean) {
  const schema = getValidationSchema(TRANSLATIONS.errors, country, isSrsFlow);
  try {
    schema.validateSync({ ...getInitialValues(), ...values }, { abortEarly: false });
    return [];
  } catch (error) {
    const { inner } = error as { inner: { path: string }[] };
    return [...new Set(inner.map(({ path }) => path))].toSorted();
  }
}
