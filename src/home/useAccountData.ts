import { useEffect } from 'react';

import { apiCache } from '@/app/request/apiCache';
import { API_CACHE_TIME } from '@/constants/limits';
import { useAppDispatch } from '@/store/hooks';
import { fetchAccountConfig, fetchUserInfoData } from '@/store/user/accountThunks';

/** Who the customer is and what is switched on for them. Whichever home opens first loads it for all. */
export function useAccountData() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    apiCache.fetch((onLoaded) => dispatch(fetchUserInfoData(onLoaded)), {
      apiUrl: 'ACCOUNT_USER_INFO',
      timeToWait: API_CACHE_TIME,
    });
    apiCache.fetch((onLoaded) => dispatch(fetchAccountConfig(onLoaded)), {
      apiUrl: 'ACCOUNT_CONFIG_URL',
      timeToWait: API_CACHE_TIME,
    });
  }, [dispatch]);
}
