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
  const addedId = useAppSelector(selectWithdrawalDefaultBank)?.id;
  const records = useStoreLoad(fetchBankDetail(), { refreshOnFocus: true });
  // Changed elsewhere, an account would be shown with its old number and paid under the new one.
  const hasFailed = records.hasFailed || records.hasRefreshFailed;
  const isKnown = !records.isLoading && !hasFailed;
  const banks = isKnown ? all?.filter((bank) => bank.fundSource === fundSource) : undefined;
  const [chosenId, setChosenId] = useState<number>();

  const [lastAddedId, setLastAddedId] = useState(addedId);
  if (addedId !== lastAddedId) {
    setLastAddedId(addedId);
    if (addedId) setChosenId(addedId);
  }

  const onlyId = banks?.length === 1 ? banks[0]?.id : undefined;
  const wanted = [chosenId, initialId, addedId, onlyId];
  const id = wanted.find((one) => banks?.some((bank) => bank.id === one));
  return {
    banks,
    bank: banks?.find((one) => one.id === id),
    chooseBank: setChosenId,
    hasFailed,
    retry: records.retry,
  };
}
