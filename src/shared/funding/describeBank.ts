import type { BankAccount } from '@/store/user/records';

/** The `bankName` of a bank that isn't in our list. Its own name then stands in `bankAccountName`. */
export const OTHER_BANK = 'Other';

/** Records write it in any letter case. */
export const isOtherBank = (bankName: string | null | undefined) =>
  bankName?.toLowerCase() === OTHER_BANK.toLowerCase();

/** The bank as its customer knows it. */
export const getBankTitle = ({
  bankName,
  bankAccountName,
}: Pick<BankAccount, 'bankName' | 'bankAccountName'>) =>
  (isOtherBank(bankName) && bankAccountName) || bankName;

/** "DBS Bank ••5678" */
export const describeBank = (bank: BankAccount) =>
  `${getBankTitle(bank)} ••${bank.accountNumber.slice(-4)}`;
