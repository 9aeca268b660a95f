import { MetaFlags } from '@/constants/flags';
import { ExchangeEnum } from '@/constants/trade';
import type { RootState } from '@/store/rootReducer';
import { selectAccountConfigFeature } from '@/store/user/selectors';

import type { StockRecord } from './slice';

const selectStock = (state: RootState, stockId: string) => state.stocksReducer.stocks[stockId];

export const selectStockOverviewData = (state: RootState, stockId: string) =>
  selectStock(state, stockId)?.details;

export const selectStockMetaData = (state: RootState, stockId: string) =>
  selectStock(state, stockId)?.meta;

export const selectProfileText = (state: RootState, stockId: string) =>
  selectStockOverviewData(state, stockId)?.stockDetails.companyDetails?.description;

export const selectGraphData = (state: RootState, stockId: string) =>
  selectStock(state, stockId)?.priceHistory;

export const selectAnalysisData = (state: RootState, stockId: string) =>
  selectStock(state, stockId)?.analysis;

export const selectAnalystRatingData = (state: RootState, stockId: string) =>
  selectAnalysisData(state, stockId)?.rating;

export const selectStockTargetPriceData = (state: RootState, stockId: string) =>
  selectAnalysisData(state, stockId)?.targetPrice;

export const selectValuationAnalysisGraphData = (state: RootState, stockId: string) =>
  selectAnalysisData(state, stockId)?.valuation;

export const selectAnalystRatingGraphData = (state: RootState, stockId: string) =>
  selectStock(state, stockId)?.ratingHistory;

export const selectMetricData = (state: RootState, stockId: string) =>
  selectStock(state, stockId)?.metrics;

/** At most five; the full list comes from the request. */
export const selectStockEvents = (state: RootState, stockId: string) =>
  selectStock(state, stockId)?.events;

export const selectRelatedCollections = (state: RootState, stockId: string) =>
  selectStock(state, stockId)?.relatedCollections;

export const selectStocks = (state: RootState) => state.stocksReducer.similarStocks?.similarStocks;

export const selectHasSimilarStocks = (state: RootState) => Boolean(selectStocks(state)?.length);

export const selectStockFailure = (
  state: RootState,
  stockId: string,
  request: keyof NonNullable<StockRecord['failures']>,
) => selectStock(state, stockId)?.failures?.[request];

export const selectPrePostTicksEnabled = (state: RootState, exchange: string) =>
  exchange === ExchangeEnum.US &&
  Boolean(selectAccountConfigFeature(state, MetaFlags.SHOW_PRE_POST_MARKET_TICKS));
