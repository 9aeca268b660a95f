import { useEffect, useState } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useOnReturn } from '@/app/navigation/useOnReturn';
import { useParams } from '@/app/navigation/useParams';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { isStatus } from '@/constants/apiStatus';
import { ActRoutes } from '@/constants/routes';
import { splitStockId } from '@/constants/security';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getIsTradeInitialised } from '@/store/user/selectors';
import { useMarketHoursRefresh } from '@/trade/security/chart/useMarketHoursRefresh';
import { selectStockFailure, selectStockOverviewData } from '@/trade/security/store/selectors';

import { loadSecurity, reloadSecurity } from './securityLoads';
import { usePositionLoad } from './usePositionLoad';

/** Loads the security of the screen, and again when it is pulled. Only its details decide whether there is a page. */
export function useSecurity(stockId: string) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const isPrefetched = useParams(ActRoutes.STOCK_DETAILS).isFetchTriggered === true;
  const isReady = useAppSelector(getIsTradeInitialised);
  const details = useAppSelector((state) => selectStockOverviewData(state, stockId));
  const failure = useAppSelector((state) => selectStockFailure(state, stockId, 'details'));

  const opening = useStoreLoad(loadSecurity(stockId, { isPrefetched }), {
    key: stockId,
    isEnabled: isReady,
  });
  // The mark is for one load: left standing, it would hold for later ones, too.
  useEffect(() => {
    if (isPrefetched) navigation.setParams({ isFetchTriggered: false });
  }, [isPrefetched, navigation]);

  useOnReturn(() => dispatch(reloadSecurity(stockId)), isReady);
  useMarketHoursRefresh(splitStockId(stockId).exchange);
  usePositionLoad(stockId);

  const [pulls, setPulls] = useState(0);
  const pull = useStoreLoad(loadSecurity(stockId, { force: true }), {
    key: pulls,
    isEnabled: pulls > 0,
  });

  const isLoading = !isReady || opening.isLoading || pull.isLoading;
  return {
    details,
    isUnknown: isStatus(failure?.status, 'NOT_FOUND'),
    hasFailed: !!failure && !isLoading,
    isRefreshing: pull.isLoading,
    onRefresh: () => setPulls(pulls + 1),
  };
}
