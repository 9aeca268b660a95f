import { useState } from 'react';

import { fetchEgiroMandateBanks } from '@/funding/recurring/store/egiroThunks';
import { useAppDispatch } from '@/store/hooks';

import { useFetchEgiroMandateBanks } from './useFetchEgiroMandateBanks';

/** The load of the bank lists, for a place that shows them. */
export function useMandateBanks() {
  const dispatch = useAppDispatch();
  const [hasFailed, setFailed] = useState(false);
  const fail = () => setFailed(true);
  const { isEgiroBanksFetched } = useFetchEgiroMandateBanks(fail);
  const retry = () => {
    setFailed(false);
    dispatch(fetchEgiroMandateBanks(undefined, fail));
  };
  return { isEgiroBanksFetched, hasFailed, retry };
}
