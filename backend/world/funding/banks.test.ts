import Big from 'big.js';

import { defaults } from '@backend/settings';
import { createWorld } from '@backend/world';

import { addBank, addDocuments, type BankDraft, changeBank, lacksDocuments } from './banks';

const account: BankDraft = {
  accountName: 'Mei Lim',
  accountNumber: '12345678',
  bankName: 'Other',
  bankAccountName: 'Harbour Bank',
  swiftCode: 'HARBGB2L',
  bsbCode: '813049',
  fundSource: 'CASH',
};
const money = { amount: new Big(100_000), currency: 'HKD' } as const;

test.each([
  ['mei', 'HARBGB2L', true],
  ['chloe', 'HARBGB2L', true],
  ['olivia', 'HARBGB2L', true],
  ['mei', 'HARBSGSG', false],
  ['chloe', 'HARBHKHH', false],
  ['olivia', 'HARBAU2S', false],
])('whether much money of %s goes to %s only with a document', (owner, swiftCode, isNeeded) => {
  const world = createWorld(defaults);
  const bank = addBank(world, owner, { ...account, swiftCode });
  expect(lacksDocuments(world, owner, bank, money)).toBe(isNeeded);
});

test.each<[Partial<BankDraft>, boolean]>([
  [{ accountNumber: '87654321' }, true],
  [{ accountName: 'Somebody Else' }, true],
  [{ ibanNumber: 'GB85HARB60161331926819' }, true],
  [{ swiftCode: 'OTHRGB2L' }, true],
  // Another branch of the same bank.
  [{ swiftCode: 'HARBGB3X' }, false],
])('with %j, a document about the account no longer counts: %s', (change, isNeeded) => {
  const world = createWorld(defaults);
  const bank = addBank(world, 'mei', account);
  addDocuments(world, bank);
  expect(lacksDocuments(world, 'mei', bank, money)).toBe(false);
  changeBank(world, 'mei', bank.id, change);
  expect(lacksDocuments(world, 'mei', bank, money)).toBe(isNeeded);
});

test('an account from before the rules stays usable, but becomes no wrong one', () => {
  const world = createWorld(defaults);
  const bank = addBank(world, 'mei', account);
  bank.accountNumber = '1234';
  const change = (changes: Partial<BankDraft>) => () => changeBank(world, 'mei', bank.id, changes);
  expect(change({ accountName: 'Mei Tan' })).not.toThrow();
  expect(change({ swiftCode: 'HARBGB3X' })).not.toThrow();
  expect(change({ accountNumber: '1235' })).toThrow(/^Please check the number/);
  expect(bank.accountNumber).toBe('1234');
});
