import { useState } from 'react';

import { useStoreLoad } from '@/app/request/useStoreLoad';
import { fetchBankDetail } from '@/store/account/bankThunks';
import { useAppSelector } from '@/store/hooks';
import { getUserBankDetails } from '@/store/user/selectors';

/** The account that a screen shows. It stays in sight while the screen that has deleted it closes. */
export function useBankRecord(bankId: number | string) {
  const record = useAppSelector(getUserBankDetails)?.find(
    ({ id }) => String(id) === String(bankId),
  );
  const { isLoading, retry } = useStoreLoad(fetchBankDetail(), { key: bankId });
  const [held, setHeld] = useState(record);
  if (record && record !== held) setHeld(record);
  const last = String(held?.id) === String(bankId) ? held : undefined;
  return { bank: record ?? last, isLoading, retry };
}
