import { useLookOut } from '@/app/product/useFreshMoney';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { useAppSelector } from '@/store/hooks';
import { fetchHoldings } from '@/store/trade-account/holdingsThunks';
import { fetchHoldingPendingOrders } from '@/store/trade-account/orderLists';
import { selectSecurityPendingOrders } from '@/store/trade-account/selectors';
import type { AppThunk } from '@/store/types';

const fetchPosition =
  (stockId: string): AppThunk =>
  (dispatch) => {
    // First: what is loaded after an order has gone from these holds what it bought.
    dispatch(fetchHoldingPendingOrders(stockId));
    dispatch(fetchHoldings());
  };

/** For a page from which a security is traded: an order that was placed from there is filled some seconds later. */
export function usePositionLoad(stockId: string) {
  const hasOpenOrders = useAppSelector(
    (state) => selectSecurityPendingOrders(state, stockId).length > 0,
  );
  const { hasFailed, hasRefreshFailed, retry } = useStoreLoad(fetchPosition(stockId), {
    key: stockId,
    refreshOnFocus: true,
  });
  // An order that couldn't be loaded may be open, too.
  useLookOut(hasOpenOrders || hasFailed || hasRefreshFailed, retry);
}
