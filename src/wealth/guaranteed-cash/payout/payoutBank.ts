/*
 * Finds the account that payouts go to and builds the change that hands that role to another
 * account.
 */
import type { BankDetailChange } from '@/store/account/bankThunks';
import type { RootState } from '@/store/rootReducer';
import type { BankAccount } from '@/store/user/records';
import { getUserBankDetails } from '@/store/user/selectors';
import { isOtherBank } from '@/wealth/guaranteed-cash/describeBank';

/**
 * Undefined both when no details are held and when no account has the mark; if several have it,
 * the first in the list wins.
 */
export const selectPayoutBank = (state: RootState) =>
  getUserBankDetails(state)?.find(({ payoutDefault }) => payoutDefault);

export const holderOf = ({ accountHolder, accountName }: BankAccount) =>
  accountHolder || accountName;

/** The record that makes an account the one for payouts. */
export const asPayoutBank = (account: BankAccount): BankDetailChange => ({
  ...account,
  accountName: holderOf(account),
  bankAccountName: isOtherBank(account.bankName) ? account.bankAccountName : null,
  updateFormSignal: false,
  payoutDefault: true,
});
