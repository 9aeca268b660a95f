import { getReceivingBanks } from '@/funding/withdrawals/brokerage/pickers/receivingBanks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectWithdrawalDefaultBankId } from '@/store/trade-user/selectors';
import { setAtWithdrawalDefaultBank } from '@/store/trade-user/slice';
import type { BankAccount } from '@/store/user/records';
import { getUserBankDetailsByAccountId } from '@/store/user/selectors';

/** The account that was chosen last; adding one forgets that, and the newest is offered. */
export function useReceivingBank() {
  const dispatch = useAppDispatch();
  const accounts = getReceivingBanks(useAppSelector(getUserBankDetailsByAccountId));
  const defaultId = useAppSelector(selectWithdrawalDefaultBankId);
  return {
    bank: accounts.find(({ id }) => id === defaultId) ?? accounts.at(-1),
    chooseBank: ({ id }: BankAccount) => void dispatch(setAtWithdrawalDefaultBank(id)),
  };
}
