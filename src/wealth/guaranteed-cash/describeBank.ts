import type { BankAccount } from '@/store/user/records';

/** The `bankName` of a bank that isn't in our list. Its own name then stands in `bankAccountName`. */
export const OTHER_BANK = 'Other';

/** "DBS Bank ••5678" */
export const describeBank = ({ bankName, bankAccountName, accountNumber }: BankAccount) =>
  `${(bankName === OTHER_BANK && bankAccountName) || bankName} ••${accountNumber.slice(-4)}`;
