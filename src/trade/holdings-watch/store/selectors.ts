import { getStockId } from '@/constants/security';
import type { RootState } from '@/store/rootReducer';

export const selectWatchlists = (state: RootState) => state.watchlistsReducer.watchlists;
const selectStockIdsInWatchlists = (state: RootState) =>
  state.watchlistsReducer.stocksInWatchlistsIds;
export const selectIsStockAddedToWatchlist = (state: RootState, stockId: string) =>
  selectStockIdsInWatchlists(state).includes(stockId);
export const selectHasStocksInWatchlists = (state: RootState) =>
  selectStockIdsInWatchlists(state).length > 0;
const selectWatchlistsMetaLoading = (state: RootState) =>
  state.watchlistsReducer.meta.isWatchlistsLoading;
const selectWatchlistsMetaError = (state: RootState) =>
  state.watchlistsReducer.meta.watchlistsError;
export const selectRelevantTickers = (state: RootState) => state.watchlistsReducer.relevantTickers;

/** The full lists have been fetched, and no fetch has failed since. */
export const selectAreWatchlistsCurrent = (state: RootState) =>
  !selectWatchlistsMetaLoading(state) && selectWatchlistsMetaError(state) === null;

/** The name of the first list that holds the security. The tickers know it before the full lists are there. */
export const selectWatchlistHolding = (state: RootState, stockId: string) =>
  selectRelevantTickers(state).find((ticker) => getStockId(ticker) === stockId)
    ?.associatedEntityName;
