import { getEgiroLinkedBankAccounts } from '@/funding/recurring/store/egiroSelectors';
import { useAppSelector } from '@/store/hooks';
import type { BankAccount } from '@/store/user/records';

/** The order by which we may collect from an account, where there is one. */
export function useMandates() {
  const linked = useAppSelector(getEgiroLinkedBankAccounts);
  return ({ accountNumber }: Pick<BankAccount, 'accountNumber'>) =>
    linked.find(({ bankAccountNumber }) => bankAccountNumber === accountNumber);
}
