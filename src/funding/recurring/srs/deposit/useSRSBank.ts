import { selectSRSBankList } from '@/app/init/store/selectors';
import { formatAccountNumber } from '@/forms-charts/form/validators';
import { useAppSelector } from '@/store/hooks';
import { FundSource } from '@/store/portfolio/constants';
import { getUserBankDetails } from '@/store/user/selectors';

import type { BankChoice, BankValues } from './bankForm';

const NO_ACCOUNT: BankValues = { bankName: '', accountNumber: '', hasAccount: false };

/** The banks that keep SRS accounts, and the customer's account where one is on record. */
export function useSRSBank(): { banks: BankChoice[]; account: BankValues } {
  const list = useAppSelector(selectSRSBankList);
  const record = useAppSelector((state) =>
    getUserBankDetails(state)?.find(({ fundSource }) => fundSource === FundSource.SRS),
  );
  const banks = Object.entries(list).map(([value, { name, swiftCode }]) => ({
    value,
    label: name,
    swiftCode,
  }));
  if (!record) return { banks, account: NO_ACCOUNT };

  // An account that was added elsewhere has its bank's name in place of the key.
  const bank = banks.find(({ value, label }) => [value, label].includes(record.bankName)) ?? {
    value: record.bankName,
    label: record.bankName,
    swiftCode: '',
  };
  const accountNumber =
    formatAccountNumber(bank.value, record.accountNumber) || record.accountNumber;
  return { banks: [bank], account: { bankName: bank.value, accountNumber, hasAccount: true } };
}
