import type { BankAccount } from '@/store/user/records';

/** Accounts of the retirement scheme only take back what came from them. */
export const getReceivingBanks = (accounts: Partial<Record<string, BankAccount>>): BankAccount[] =>
  Object.values(accounts).filter(
    (account): account is BankAccount =>
      account !== undefined && account.fundSource !== 'SRS' && account.accountNumber !== '',
  );
