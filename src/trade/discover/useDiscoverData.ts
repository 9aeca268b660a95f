import { useEffect } from 'react';

import { useOnReturn } from '@/app/navigation/useOnReturn';
import type { ExchangeEnum } from '@/constants/trade';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import {
  selectDiscoverData,
  selectDiscoverLoadingStatus,
  selectDiscoverMetaError,
} from './store/discoverSelectors';
import { fetchDiscoverData, fetchStaleDiscoverData } from './store/discoverThunks';

/** A market's lists and collections. They are loaded unless they are fresh or on their way. */
export function useDiscoverData(exchange: ExchangeEnum) {
  const dispatch = useAppDispatch();
  const data = useAppSelector((state) => selectDiscoverData(state, exchange));
  const isLoading = useAppSelector((state) => selectDiscoverLoadingStatus(state, exchange));
  const error = useAppSelector((state) => selectDiscoverMetaError(state, exchange));
  const isMissing = !data;
  useEffect(() => dispatch(fetchStaleDiscoverData(exchange)), [isMissing, exchange, dispatch]);
  useOnReturn(() => dispatch(fetchStaleDiscoverData(exchange)));
  return {
    data,
    isLoading,
    hasFailed: !isLoading && (isMissing || error !== null),
    retry: () => dispatch(fetchDiscoverData(exchange)),
  };
}
