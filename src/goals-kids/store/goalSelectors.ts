/*
 * Reads the goal state and matches the goal's securities with the account's holdings and recurring
 * buys. Both sides are compared by the id from getStockId, such as 'AAPL:US'. The linked holdings
 * feed the linked ids, which in turn filter the orders; createSelector keeps each derived list
 * until one of its inputs changes.
 */
import { createSelector } from '@reduxjs/toolkit';

import { getStockId } from '@/constants/security';
import type { RootState } from '@/store/rootReducer';
import { selectHoldings } from '@/store/trade-account/selectors';
import { selectUpcomingRecurringBuys } from '@/trade/orders/store/selectors';
import type { Ticker } from '@/trade/security/store/records';

/**
 * One shared array: a new one on each call would make the memoised selectors below compute again
 * and return new lists while there is no goal.
 */
const NO_SECURITIES: Ticker[] = [];

export const selectGoalData = (state: RootState) => state.goalReducer.goal;
export const selectGoalProjection = (state: RootState) => state.goalReducer.goalProjectionDetails;
export const goalTrackingDetails = (state: RootState) =>
  selectGoalProjection(state).goalTrackingDetails;
export const selectGoalMeta = (state: RootState) => state.goalReducer.goalMeta;
export const selectGoalArticles = (state: RootState) => selectGoalMeta(state)?.goalRelatedNews;
/**
 * Also true when the account is known to have no goal, so the goal itself can still be null.
 */
export const selectGoalDataLoaded = ({ goalReducer: { meta } }: RootState) =>
  !meta.isDataLoading && !meta.error;
export const selectIsLoadingGoalData = (state: RootState) => state.goalReducer.meta.isDataLoading;
export const selectIsErrorLoadingGoalData = (state: RootState) => state.goalReducer.meta.error;

const selectGoalSecurites = (state: RootState) =>
  selectGoalData(state)?.securities ?? NO_SECURITIES;

/** In the goal's order; securities that the account doesn't hold are left out. */
export const selectGoalLinkedHoldingsData = createSelector(
  [selectGoalSecurites, selectHoldings],
  (securities, holdings) => {
    const byId = new Map(holdings.map((holding) => [getStockId(holding), holding]));
    // Walking the securities keeps the goal's order; flatMap drops the empty array that stands for
    // one not held.
    return securities.flatMap((security) => byId.get(getStockId(security)) ?? []);
  },
);

export const selectGoalLinkedSecurites = createSelector(
  [selectGoalLinkedHoldingsData],
  (holdings) => holdings.map((holding) => getStockId(holding)),
);

export const selectGoalUnlinkedHoldingsData = createSelector(
  [selectGoalSecurites, selectHoldings],
  (securities, holdings) => {
    const linked = new Set(securities.map((security) => getStockId(security)));
    return holdings.filter((holding) => !linked.has(getStockId(holding)));
  },
);

export const selectrecurringOrdersForGoalLinkedInvestment = createSelector(
  [selectGoalLinkedSecurites, selectUpcomingRecurringBuys],
  (linked, orders) => orders.filter((order) => linked.includes(getStockId(order))),
);
