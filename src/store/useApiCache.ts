import { useCallback } from 'react';

import { apiCache } from '@/app/request/apiCache';
import type { ServiceName } from '@/constants/endpoints';
import { MetaFlags } from '@/constants/flags';
import { API_CACHE_TIME } from '@/constants/limits';

import { useAppDispatch, useAppSelector } from './hooks';
import type { AppThunk } from './types';
import { getFeatures } from './user/selectors';

type CachedService = Exclude<ServiceName, 'web'>;

const disablingFlags = {
  backend: MetaFlags.DISABLE_CACHING_BACKEND,
  zentik: MetaFlags.DISABLE_CACHING_ZENTIK,
  tavrel: MetaFlags.DISABLE_CACHING_TAVREL,
} as const satisfies Record<CachedService, MetaFlags>;

/** Loads only what isn't fresh. The thunk is given the function by which it says that its data has arrived. */
export function useApiCache() {
  const dispatch = useAppDispatch();
  const features = useAppSelector(getFeatures);
  // Screens load in an effect that depends on it.
  return useCallback(
    (
      load: (onLoaded: () => void) => AppThunk,
      apiUrl: string,
      service: CachedService = 'backend',
      forceFetch = false,
      timeToWait: number = API_CACHE_TIME,
    ) =>
      apiCache.fetch((onLoaded) => dispatch(load(onLoaded)), {
        apiUrl,
        timeToWait,
        forceFetch: forceFetch || Boolean(features?.[disablingFlags[service]]),
      }),
    [dispatch, features],
  );
}
