import { useOnFocus } from '@/app/navigation/useOnFocus';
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
    dispatch(fetchHoldings());
    dispatch(fetchHoldingPendingOrders(stockId));
  };
  useOnFocus(load);
  useLookOut(hasOpenOrders, load);
}
