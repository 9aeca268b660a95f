import { useLookOut } from '@/app/product/useFreshMoney';
import { useAccountLoad } from '@/shared/account/useAccountLoad';
import { useAppSelector } from '@/store/hooks';
import { fetchHoldings } from '@/store/trade-account/holdingsThunks';
import { selectHoldings, selectIsHoldingsLoaded } from '@/store/trade-account/selectors';
import { selectHomePendingOrders } from '@/store/trade-home/selectors';
import { fetchPendingOrders } from '@/store/trade-home/thunks';
import type { AppThunk } from '@/store/types';

const fetchPossessions: AppThunk = (dispatch) => {
  // First: what is loaded after an order has gone from these holds what it bought.
  dispatch(fetchPendingOrders());
  dispatch(fetchHoldings());
};

/** The holdings without the options. They load anew on every return to their screen, and while orders are open. */
export function useHoldings() {
  const holdings = useAppSelector(selectHoldings);
  const isLoaded = useAppSelector(selectIsHoldingsLoaded);
  const load = useAccountLoad(fetchPossessions, { refreshOnFocus: true });
  useLookOut(useAppSelector(selectHomePendingOrders).length > 0, load.retry);
  const markets = [...new Set(holdings.map(({ country }) => country))];
  return { holdings, markets, isLoaded, load };
}
