import type { BankAccount } from '@/store/user/records';

import { isDuplicateBank, toBankEntry } from './isDuplicateBank';

const dbs = { accountNumber: '0271234567', bankName: 'DBS Bank', swiftCode: 'DBSSSGSG' };

test.each([
  ['the same fields', dbs, [dbs], true],
  ['one of several', dbs, [{ ...dbs, accountNumber: '1' }, dbs], true],
  ['no list', dbs, undefined, false],
  ['an empty list', dbs, [], false],
  ['another letter case', dbs, [{ ...dbs, bankName: 'dbs bank' }], false],
  ['missing against empty', dbs, [{ ...dbs, bankAccountName: '' }], false],
])('%s', (_, entry, saved, isDuplicate) => {
  expect(isDuplicateBank(entry, saved)).toBe(isDuplicate);
});

test('what is typed is found among records that write nothing in their own way', () => {
  const saved = { ...dbs, bankAccountName: '', fundSource: 'CASH' } as BankAccount;
  const typed = {
    ...dbs,
    accountNumber: '027-123456-7',
    accountName: 'Mei Lim',
    bankAccountName: null,
    bsbCode: null,
    ibanNumber: null,
    fundSource: 'CASH',
  } as const;
  expect(isDuplicateBank(toBankEntry(typed), [toBankEntry(saved)])).toBe(true);
});
