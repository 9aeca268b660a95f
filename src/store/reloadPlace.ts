import { catchUp } from '@/app/request/catchUp';
import { fetchAllKidsData } from '@/goals-kids/store/kidsThunks';
import { fetchSmartOrderBasketsV3 } from '@/trade/discover/store/discoverThunks';
import { fetchWatchlists } from '@/trade/holdings-watch/store/thunks';

import { fetchBankDetail } from './account/bankThunks';
import { fetchTargetPriceAlerts } from './trade-account/alertThunks';
import { fetchWithdrawableBalance } from './trade-account/cashThunks';
import { fetchUpcomingRecurringBuyData } from './trade-account/featureRequests';
import { refreshData } from './trade-account/refreshData';
import { selectPortfolioId } from './trade-account/selectors';
import type { AppThunk } from './types';
import { fetchUserInfoData, refreshAfterChange } from './user/accountThunks';
import { getAccessToken } from './user/selectors';

/** Where a customer can see whether something went through. */
export type Place =
  | 'portfolios'
  | 'balances'
  | 'orders'
  | 'bundles'
  | 'account'
  | 'watchlists'
  | 'alerts'
  | 'recurringBuys'
  | 'recurringTransfers'
  | 'family';

/** Loads it anew, behind whatever is on the screen. */
export const reloadPlace =
  (place: Place): AppThunk =>
  (dispatch, getState) => {
    if (!getAccessToken(getState())) return;
    if (place === 'bundles') return dispatch(catchUp(fetchSmartOrderBasketsV3()));
    if (place === 'watchlists') return dispatch(catchUp(fetchWatchlists()));
    if (place === 'alerts') return dispatch(catchUp(fetchTargetPriceAlerts()));
    if (place === 'recurringBuys') return dispatch(catchUp(fetchUpcomingRecurringBuyData()));
    if (place === 'family') dispatch(catchUp(fetchAllKidsData()));
    const hasBrokerage = Boolean(selectPortfolioId(getState()));
    if (place !== 'orders') dispatch(refreshAfterChange({ showLoader: false }));
    if (place === 'orders' || place === 'balances') dispatch(refreshData);
    if (hasBrokerage && place === 'balances') dispatch(catchUp(fetchWithdrawableBalance()));
    // It also says whether money is on its way.
    if (place === 'account' || place === 'balances') dispatch(catchUp(fetchUserInfoData()));
    if (place === 'account') dispatch(catchUp(fetchBankDetail()));
  };
