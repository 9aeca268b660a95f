import { useState } from 'react';

import { useStoreLoad } from '@/app/request/useStoreLoad';
import { fetchBankDetail } from '@/store/account/bankThunks';
import { useAppSelector } from '@/store/hooks';
import type { Portfolio } from '@/store/portfolio/records';
import { getUserBankDetails, selectWithdrawalDefaultBank } from '@/store/user/selectors';

/**
 * The accounts that a portfolio's money can go to: that of the retirement scheme goes back to its own kind. One that
 * the customer adds meanwhile is chosen at once.
 */
export function useBankChoice({ fundSource }: Portfolio, initialId?: number | null) {
  const all = useAppSelector(getUserBankDetails);
  const defaultId = useAppSelector(selectWithdrawalDefaultBank)?.id;
  const { hasFailed, retry } = useStoreLoad(fetchBankDetail(), { isEnabled: !all });
  const banks = all?.filter((bank) => bank.fundSource === fundSource);
  const [chosenId, setChosenId] = useState<number>();

  const [known, setKnown] = useState(banks);
  if (banks && banks.length !== known?.length) {
    const added = known && banks.find(({ id }) => !known.some((bank) => bank.id === id));
    setKnown(banks);
    if (added) setChosenId(added.id);
  }

  const onlyId = banks?.length === 1 ? banks[0]?.id : undefined;
  const wanted = [chosenId, initialId, defaultId, onlyId];
  const id = wanted.find((one) => banks?.some((bank) => bank.id === one));
  return {
    banks,
    bank: banks?.find((one) => one.id === id),
    chooseBank: setChosenId,
    hasFailed,
    retry,
  };
}
