import { useState } from 'react';

import { useLoad } from '@/app/request/useLoad';
import { useAppDispatch } from '@/store/hooks';
import { fetchOptionsList } from '@/trade/security/store/optionThunks';
import type { OptionChain } from '@/trade/security/store/records';

/** The contracts of the chosen expiry date, at first of the nearest. The dates stay while another one loads. */
export function useOptionChain(stockId: string) {
  const dispatch = useAppDispatch();
  const [chosenDate, selectDate] = useState<string>();
  const [dates, setDates] = useState<readonly string[]>([]);
  const chain = useLoad<OptionChain>(
    (done, failed) => dispatch(fetchOptionsList(stockId, chosenDate, done, failed)),
    {
      key: [stockId, chosenDate],
    },
  );
  if (chain.data?.expiryDates && chain.data.expiryDates !== dates) setDates(chain.data.expiryDates);
  return { chain, dates, selectedDate: chosenDate ?? dates[0], selectDate };
}
