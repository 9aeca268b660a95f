import { useEffect, useState } from 'react';

import { useLookOut } from '@/app/product/useFreshMoney';
import type { SentryTransaction } from '@/constants/names';
import { endTransaction } from '@/services/tracing';
import { useAccountLoad } from '@/shared/account/useAccountLoad';
import { useAppSelector } from '@/store/hooks';
import { fetchTavrelConfig } from '@/store/trade-account/accountDataThunks';
import { fetchTotalCashBalance } from '@/store/trade-account/cashThunks';
import {
  fetchDividends,
  fetchPortfolioHoldings,
  fetchTopData,
  renewThreeMonthsHistoricalNavs,
} from '@/store/trade-account/holdingsThunks';
import { selectPortfolioId } from '@/store/trade-account/selectors';
import { selectHomePendingOrders } from '@/store/trade-home/selectors';
import { fetchPendingOrders } from '@/store/trade-home/thunks';
import type { AppThunk } from '@/store/types';

import { useReportingCurrency } from './useReportingCurrency';

/** The rates come with the cash. */
const fetchPossessions: AppThunk = (dispatch) => {
  dispatch(fetchPortfolioHoldings());
  dispatch(fetchTotalCashBalance());
};

/** The config holds the money that is set aside for open orders. */
const fetchSummaries: AppThunk = (dispatch) => {
  // First: what is loaded after an order has gone from these holds what it bought.
  dispatch(fetchPendingOrders());
  dispatch(fetchTopData());
  dispatch(fetchDividends());
  dispatch(fetchTavrelConfig());
  dispatch(renewThreeMonthsHistoricalNavs);
};

/**
 * Loads the account's figures, and again whenever the page comes back to the front and while orders are open: one may
 * have been filled.
 * The page can do without the summaries, but not without the possessions.
 */
export function usePortfolioLoad(transaction: SentryTransaction) {
  const hasAccount = useAppSelector(selectPortfolioId) !== '';
  const options = { key: useReportingCurrency(), refreshOnFocus: true };
  const summaries = useAccountLoad(fetchSummaries, options);
  const possessions = useAccountLoad(fetchPossessions, options);
  const retry = () => {
    summaries.retry();
    possessions.retry();
  };
  useLookOut(useAppSelector(selectHomePendingOrders).length > 0, retry);

  const { hasFailed } = possessions;
  // Once the page stands, another try for the summaries doesn't take it away.
  const isSettled = !possessions.isLoading && !summaries.isLoading;
  const [hasSettled, setSettled] = useState(false);
  if (isSettled && hasAccount && !hasSettled) setSettled(true);
  const isLoading = possessions.isLoading || (summaries.isLoading && !hasSettled);

  useEffect(() => {
    if (!isLoading) endTransaction(transaction, !hasFailed);
  }, [isLoading, hasFailed, transaction]);

  return {
    hasAccount,
    isLoading,
    hasFailed,
    /** Some figures are missing, or are from before. */
    isIncomplete: summaries.hasFailed || summaries.hasRefreshFailed || possessions.hasRefreshFailed,
    isRefreshing: possessions.isRefreshing || summaries.isRefreshing,
    retry,
    refresh: () => {
      possessions.refresh();
      summaries.refresh();
    },
  };
}
