/*
 * Requests the total cash balance ahead of time, and skips the request while the store has no
 * selected trade-account portfolio.
 */
import type { PrefetchStep } from '@/app/navigation/navigation';
import { getStore } from '@/store/access';
import { fetchTotalCashBalance } from '@/store/trade-account/cashThunks';
import { selectPortfolioId } from '@/store/trade-account/selectors';

export const fetchCashBalance: PrefetchStep = (dispatch) => {
  if (!selectPortfolioId(getStore().getState())) return true;
  dispatch(fetchTotalCashBalance());
};
