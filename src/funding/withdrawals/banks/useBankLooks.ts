import { getBankList, selectBankListMapping, selectSRSBankList } from '@/app/init/store/selectors';
import { getBankTitle } from '@/shared/funding/describeBank';
import { useAppSelector } from '@/store/hooks';
import type { BankAccount } from '@/store/user/records';

type Bank = Pick<BankAccount, 'bankName' | 'bankAccountName' | 'egiroDetails'>;

/** A bank's name and logo. Accounts of the retirement scheme may name theirs by its key. */
export function useBankLooks() {
  const list = useAppSelector(getBankList);
  const srsBanks = useAppSelector(selectSRSBankList);
  const logos = useAppSelector(selectBankListMapping);
  return (bank: Bank) => ({
    bankName: srsBanks[bank.bankName]?.name ?? getBankTitle(bank),
    logoUrl:
      bank.egiroDetails?.bank.logoUrl ||
      list.find(({ bankName }) => bankName === bank.bankName)?.logoUrl ||
      (logos[bank.bankName] ?? logos.OTHER)?.logoUrl,
  });
}
