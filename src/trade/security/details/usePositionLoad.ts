import { useEffect, useEffectEvent } from 'react';

import { useOnReturn } from '@/app/navigation/useOnReturn';
import { useLookOut } from '@/app/product/useFreshMoney';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchHoldings } from '@/store/trade-account/holdingsThunks';
import { fetchHoldingPendingOrders } from '@/store/trade-account/orderLists';
import { selectSecurityPendingOrders } from '@/store/trade-account/selectors';

/** For a page from which a security is traded: an order that was placed from there is filled some seconds later. */
export function usePositionLoad(stockId: string) {
  const dispatch = useAppDispatch();
  const hasOpenOrders = useAppSelector(
    (state) => selectSecurityPendingOrders(state, stockId).length > 0,
  );
  const load = () => {
    // First: what is loaded after an order has gone from these holds what it bought.
    dispatch(fetchHoldingPendingOrders(stockId));
    dispatch(fetchHoldings());
  };
  const loadFirst = useEffectEvent(load);
  useEffect(() => loadFirst(), []);
  useOnReturn(load);
  useLookOut(hasOpenOrders, load);
}
