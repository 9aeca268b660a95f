/*
 * Reads the home screen's part of the store. Apart from two, the selectors are plain lookups; the
 * grouped movers and the sorted indexes are memoized, so they keep their identity until their
 * inputs change.
 */
import { createSelector } from '@reduxjs/toolkit';

import { getStockId } from '@/constants/security';
import type { RootState } from '@/store/rootReducer';
import { selectTavrelConfig } from '@/store/trade-account/selectors';

import type { TopMover } from './slice';

export const selectHomePendingOrders = (state: RootState) => state.atHomeReducer.pendingOrders;
export const selectHomeTopMovers = (state: RootState) => state.atHomeReducer.topMovers;
export const selectTopMoversByCategory = createSelector([selectHomeTopMovers], (movers) => {
  const byCategory: Partial<Record<TopMover['category'], TopMover[]>> = {};
  // Keeps the order within a category. One without movers gets no key and reads as undefined.
  for (const mover of movers) (byCategory[mover.category] ??= []).push(mover);
  return byCategory;
});
export const selectTopMoversMetaLoading = (state: RootState) =>
  state.atHomeReducer.meta.isTopMoversDataLoading;
export const selectTopMoversMetaError = (state: RootState) =>
  state.atHomeReducer.meta.topMoversDataError;
export const selectHomeNews = (state: RootState) => state.atHomeReducer.news;
/** @public */
export const selectPostKycFlowStatusLoading = (state: RootState) =>
  state.atHomeReducer.meta.isPostKycFlowStatusLoading;
export const selectShowDevLogs = (state: RootState) => state.atHomeReducer.meta.showDevLogs;

/** In the configuration's order; indexes that it doesn't name come last. */
export const selectNewsIndexesData = createSelector(
  [
    (state: RootState) => state.atHomeReducer.newsIndexes,
    (state: RootState) => selectTavrelConfig(state)?.marketBenchmarkIndices,
  ],
  (indexes, benchmarks = []) => {
    const positions = new Map(
      benchmarks.map(({ trackingInstrumentTicker }, i) => [
        getStockId(trackingInstrumentTicker),
        i,
      ]),
    );
    // With three benchmarks the named indexes get 0 to 2 and the others 3, which puts them behind.
    const positionOf = (index: (typeof indexes)[number]) =>
      positions.get(getStockId(index)) ?? benchmarks.length;
    // Sorts a copy, because sort works in place and the array belongs to the store. Indexes with
    // equal positions keep their order.
    return [...indexes].sort((a, b) => positionOf(a) - positionOf(b));
  },
);
