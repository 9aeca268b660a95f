import { apiCache } from '@/app/request/apiCache';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { API_CACHE_TIME } from '@/constants/limits';
import { useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { fetchAccountConfig, fetchUserInfoData } from '@/store/user/accountThunks';
import { selectIsAccountKnown } from '@/store/user/selectors';

export const fetchAccountData: AppThunk = (dispatch) => {
  // Every step and every review changes it.
  dispatch(fetchUserInfoData());
  apiCache.fetch((onLoaded) => dispatch(fetchAccountConfig(onLoaded)), {
    apiUrl: 'ACCOUNT_CONFIG_URL',
    timeToWait: API_CACHE_TIME,
  });
};

/** Who the customer is and what is switched on for them. Each home that opens loads it. */
export function useAccountData() {
  const isKnown = useAppSelector(selectIsAccountKnown);
  const { hasFailed, retry } = useStoreLoad(fetchAccountData);
  // What is known from before will do.
  return { isKnown, hasFailed: hasFailed && !isKnown, retry };
}
