import { createSelector } from '@reduxjs/toolkit';

import type { ExchangeEnum, MoverCategories } from '@/constants/trade';
import type { RootState } from '@/store/rootReducer';
import type { Security } from '@/trade/security/store/records';

const NO_STOCKS: Security[] = [];

export const selectDiscoverData = (state: RootState, exchange: ExchangeEnum) =>
  state.discoverReducer.discoverData[exchange];
/** An exchange that was never asked for counts as loading. */
export const selectDiscoverLoadingStatus = (state: RootState, exchange: ExchangeEnum) =>
  state.discoverReducer.meta.discoverLoadingStatus[exchange] ?? true;
export const selectIsDiscoverRequestOpen = (state: RootState, exchange: ExchangeEnum) =>
  state.discoverReducer.meta.discoverLoadingStatus[exchange] === true;
export const selectDiscoverMetaError = (state: RootState, exchange: ExchangeEnum) =>
  state.discoverReducer.meta.discoverError[exchange] ?? null;

export const selectCollectionData = (state: RootState, collectionId: string) =>
  state.discoverReducer.collectionData[collectionId];
export const selectCollectionName = (state: RootState, collectionId: string) =>
  selectCollectionData(state, collectionId)?.name;
export const selectCollectionNews = (state: RootState, collectionId: string) =>
  selectCollectionData(state, collectionId)?.news;

const selectMoversData = (state: RootState) => state.discoverReducer.movers;
export const selectMoversByCategoryAndExchange = (
  state: RootState,
  category: MoverCategories,
  exchange: ExchangeEnum,
) => selectMoversData(state)[category]?.[exchange];
/** @public */
export const selectAllMoversForCategory = createSelector(
  [(state: RootState, category: MoverCategories) => selectMoversData(state)[category]],
  (byCountry) => (byCountry ? Object.values(byCountry).flat() : NO_STOCKS),
);

export const selectSmartBasketsData = (state: RootState) => state.discoverReducer.smartBasketsData;
export const selectCashbackPercentage = (state: RootState) =>
  state.discoverReducer.basketCashbackPercentage;
export const selectBasketMetaData = (state: RootState, exchange: string) =>
  state.discoverReducer.basketMetaData[exchange];
