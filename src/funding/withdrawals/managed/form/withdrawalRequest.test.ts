import { getAreDocumentsRequired } from './withdrawalRequest';

const account = {
  id: 1,
  accountName: 'Mei Lim',
  accountNumber: '0271234567',
  bankName: 'DBS Bank',
  fundSource: 'CASH' as const,
  payoutDefault: false,
};

test.each([
  ['a verified account', { isVerified: true, accountOutsideSingapore: true }, 90_000, true, false],
  ['abroad, below the limit', { accountOutsideSingapore: true }, 19_999.99, false, false],
  ['abroad, from the limit on', { accountOutsideSingapore: true }, 20_000, false, true],
  ['at home', {}, 90_000, false, false],
  ['a customer who is looked at closely', {}, 1, true, true],
])('a document is needed: %s', (_case, bank, amount, isHighRisk, isRequired) => {
  const rule = { amount, limit: 20_000, isHighRisk };
  expect(
    getAreDocumentsRequired({ ...rule, bank: { ...account, isVerified: false, ...bank } }),
  ).toBe(isRequired);
});
