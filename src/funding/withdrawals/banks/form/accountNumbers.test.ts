import { TRANSLATIONS } from '@/localisation/tables/en-sg/index';
import { createBackend } from '@backend/index';
import { logIn, proofOf } from '@backend/testing';

import { type BankFormValues, getInitialValues, toBankRequest } from './bankValues';
import { getValidationSchema } from './getValidationSchema';

const customers = { sg: 'mei', hk: 'chloe', au: 'olivia' } as const;

type Region = keyof typeof customers;
type Account = Partial<BankFormValues>;

/** By number, whether the form takes such an account, and whether the service does. */
async function takers(region: Region, bank: Account, numbers: readonly string[]) {
  const backend = createBackend();
  const app = await logIn(backend, customers[region]);
  const answers: [number: string, form: boolean, service: boolean][] = [];
  for (const number of numbers) {
    const isSrs = Boolean(bank.bankNameSrs);
    const typed = {
      ...getInitialValues({ accountName: 'A Customer' }),
      ...bank,
      [isSrs ? 'accountNumberSrs' : 'accountNumber']: number,
    };
    const schema = getValidationSchema(TRANSLATIONS.errors, region, isSrs);
    const options = { method: 'POST', headers: await proofOf(backend, app) } as const;
    const { status } = await app('BANK_DETAIL', toBankRequest(typed, isSrs, {}), options);
    answers.push([number, schema.isValidSync(typed), status === 200]);
  }
  return answers;
}

const dbs = { bankName: 'DBS Bank', swiftCode: 'DBSSSGSG' };
const posb = { bankName: 'POSB', swiftCode: 'DBSSSGSG' };
const uob = { bankName: 'United Overseas Bank', swiftCode: 'UOVBSGSG' };
const standardChartered = { bankName: 'Standard Chartered Bank', swiftCode: 'SCBLSG22' };
const ocbc = { bankName: 'OCBC Bank', swiftCode: 'OCBCSGSG' };
const hsbc = { bankName: 'HSBC', swiftCode: 'HSBCHKHHHKH' };
const cba = { bankName: 'Commonwealth Bank', swiftCode: 'CTBAAU2S', bsbCode: '062000' };
/** Small banks have no SWIFT code. */
const mutual = { bankName: 'Other', bankAccountName: 'Harbour Mutual', bsbCode: '813049' };
const abroad = { bankName: 'Other', bankAccountName: 'A Bank', swiftCode: 'DEUTDEFF' };

test.each<[Region, Account, right: readonly string[], wrong: readonly string[]]>([
  ['sg', dbs, ['005-231289-1', '084102395'], ['12345', '00523128911', 'O052312891']],
  ['sg', posb, ['084-10239-5', '0841023951'], ['08410239']],
  ['sg', uob, ['910-203-101-2'], ['910203101']],
  ['sg', standardChartered, ['18-0-364585-2'], ['180364585']],
  ['sg', ocbc, ['1089550', '550-1089550', '501-234567-001'], ['108955']],
  // Whoever doesn't find the bank in the list types it.
  ['sg', { ...abroad, swiftCode: 'dbss sg sg xxx' }, ['0052312891'], ['12345']],
  ['hk', hsbc, ['123-456789-001', '004 123 456789 001'], ['1234', 'GB82WEST12345698765432']],
  ['au', cba, ['1020 3050', '123456'], ['1234', '062-000 1020 3050']],
  ['au', { ...cba, bsbCode: '06200' }, [], ['10203050']],
  ['au', mutual, ['1020 3050'], ['813049 1020 3050']],
  ['au', { ...mutual, bsbCode: '' }, [], ['1020 3050']],
  ['au', abroad, ['DE89 3704 0044 0532 0130 00'], []],
  [
    'hk',
    abroad,
    ['gb82 west 1234 5698 7654 32', 'NO93 8601 1117 947', '12345678', 'SB01000123456'],
    ['GB82 WEST 1234 5698 7654 23', 'GB82 WEST 1234 5698 7654', 'DE98 3704 0044 0532 0130 00'],
  ],
  // India has no IBANs, whatever a number begins like.
  ['hk', { ...abroad, swiftCode: 'SBININBB' }, ['SA 1000 1234', 'CR12/3456'], []],
  ['hk', { ...abroad, swiftCode: 'DEUTDEF' }, [], ['12345678']],
  ['sg', { bankNameSrs: 'DBS' }, ['0120-987654-3-224'], ['0120-987654-3-22']],
  ['sg', { bankNameSrs: 'OCBC' }, ['501-234567-001'], ['0120-987654-3-224']],
])('in %s, at %j: %j, but not %j', async (region, bank, right, wrong) => {
  expect(await takers(region, bank, [...right, ...wrong])).toEqual([
    ...right.map((number) => [number, true, true]),
    ...wrong.map((number) => [number, false, false]),
  ]);
});

test('an account from before the rules can be saved again, but not changed into a wrong one', () => {
  const saved = getInitialValues({ accountName: 'Mei Lim', accountNumber: '12345', ...dbs });
  const schema = getValidationSchema(TRANSLATIONS.errors, 'sg', false, saved);
  expect(schema.isValidSync({ ...saved, accountHolder: 'Mei Tan' })).toBe(true);
  expect(schema.isValidSync({ ...saved, accountNumber: '12346' })).toBe(false);
  expect(schema.isValidSync({ ...saved, ...uob })).toBe(false);
});
