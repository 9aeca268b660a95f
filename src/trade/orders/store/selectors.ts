import type { RootState } from '@/store/rootReducer';

import { checkStockInRecurringBuy } from './recurringOrders';

export const selectUpcomingRecurringBuys = (state: RootState) =>
  state.atRecurringReducer.upcomingRecurringData.upcomingRecurringOrders;
export const selectIsRecurringBalanceInsufficient = (state: RootState) =>
  state.atRecurringReducer.upcomingRecurringData.isBalanceInsufficient;
export const selectRecurringMetaLoading = (state: RootState) =>
  state.atRecurringReducer.meta.isRecurringDataLoading;
/** @public */
export const selectRecurringMetaError = (state: RootState) =>
  state.atRecurringReducer.meta.recurringDataError;
export const selectNumberOfRecurringBuysForStock = (state: RootState, stockId: string) =>
  checkStockInRecurringBuy(stockId, selectUpcomingRecurringBuys(state)).length;
