import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { CollectionTypeEnum } from '@/constants/discover';
import { removeAllAtData } from '@/store/actions';

import type { EventStateEnum } from './enums';
import type { GraphFilterDurationEnum } from './graphFilters';
import type { Security } from './records';
import type { StockDetailsOverview } from './stockDataTransformer';

export interface SecurityMeta {
  isBuyable: boolean;
  isSellable: boolean;
  isOptionsTradingEnabled: boolean;
  /** Only for customers who passed the account review. */
  isCarRestricted: boolean;
  isEtf: boolean;
  isFractionable: boolean;
  minTradableUnitsSize: string;
  caAnnouncement?: { id: string; title: string; description: string };
}

export interface PricePoint {
  price: number;
  timestampInMillis: number;
  timestamp?: string;
}

/** Points in time order */
export interface PriceHistory {
  duration: GraphFilterDurationEnum;
  ticks: PricePoint[];
}

type RatingCounts = Record<
  'buyCount' | 'overweightCount' | 'holdCount' | 'underweightCount' | 'sellCount',
  number
>;
export type AnalystRating = RatingCounts & { ratingsNestTotal: number };
export type AnalystRatingMonth = RatingCounts & { date: string; targetPrice: string };

/** Decimal texts */
export interface TargetPrice {
  high: string;
  low: string;
  value: string;
}

export interface ValuationPoint {
  value: number | string;
  date: string;
}

export interface StockEvent {
  id: string;
  eventType: string;
  eventDate: string;
  eventState: EventStateEnum;
  title: string;
  description: string;
}

export interface RelatedCollection {
  id: string;
  name: string;
  bgImage: string;
  tickerCount: number;
  category: CollectionTypeEnum;
}

export interface YearMetrics {
  year: number;
  data: { property: string; value: string; changePerc: number }[];
}

/** Present as soon as one of the three has been answered. */
interface Analysis {
  rating?: AnalystRating;
  targetPrice?: TargetPrice;
  valuation?: ValuationPoint[];
}

interface RequestFailure {
  message?: string;
  /** None: no answer arrived. */
  status?: number;
}

export interface StockRecord {
  details?: StockDetailsOverview;
  meta?: SecurityMeta;
  priceHistory?: PriceHistory[];
  analysis?: Analysis;
  ratingHistory?: AnalystRatingMonth[];
  events?: StockEvent[];
  relatedCollections?: RelatedCollection[];
  metrics?: YearMetrics[];
  /** Each stays until its request succeeds. */
  failures?: Partial<Record<'details' | 'meta' | 'priceHistory', RequestFailure>>;
}

export interface StocksState {
  /** The last answer, whichever security it was asked for */
  similarStocks: { similarStocks: Security[] } | null;
  /** By stock id */
  stocks: Record<string, StockRecord>;
}

const stocksReducerID = 'stocksReducer';

export const initialState: StocksState = { similarStocks: null, stocks: {} };

type Result<Data> = PayloadAction<{ stockId: string; data: Data }>;
type Failure = PayloadAction<{ stockId: string; error?: RequestFailure }>;
type Prices = PayloadAction<{ stockId: string; historicalPriceData: PriceHistory[] }>;

const recordOf = (state: StocksState, stockId: string) => (state.stocks[stockId] ??= {});

function fail(
  state: StocksState,
  request: keyof NonNullable<StockRecord['failures']>,
  { payload }: Failure,
) {
  const stock = recordOf(state, payload.stockId);
  stock.failures = {
    ...stock.failures,
    [request]: { message: payload.error?.message, status: payload.error?.status },
  };
}

const slice = createSlice({
  name: stocksReducerID,
  initialState,
  reducers: {
    setSimilarStocks: (
      state,
      { payload }: PayloadAction<{ data: { similarStocks: Security[] } }>,
    ) => {
      state.similarStocks = payload.data;
    },
    setStockDetailsOverview: (state, { payload }: Result<StockDetailsOverview>) => {
      const stock = recordOf(state, payload.stockId);
      stock.details = payload.data;
      delete stock.failures?.details;
    },
    setStockDetailsOverviewFailure: (state, action: Failure) => fail(state, 'details', action),
    setStockMetaData: (state, { payload }: Result<SecurityMeta>) => {
      const stock = recordOf(state, payload.stockId);
      stock.meta = payload.data;
      delete stock.failures?.meta;
    },
    setStockMetaDataFailure: (state, action: Failure) => fail(state, 'meta', action),
    setStockTicksData: (state, { payload }: Prices) => {
      const stock = recordOf(state, payload.stockId);
      stock.priceHistory = payload.historicalPriceData;
      delete stock.failures?.priceHistory;
    },
    /** Brings some durations up to date and keeps the others. */
    setStockOneDayTicksData: (state, { payload }: Prices) => {
      const stock = recordOf(state, payload.stockId);
      const fresh = payload.historicalPriceData;
      const kept = (stock.priceHistory ?? []).filter(
        (held) => !fresh.some(({ duration }) => duration === held.duration),
      );
      stock.priceHistory = [...fresh, ...kept];
      delete stock.failures?.priceHistory;
    },
    setStockTicksDataFailure: (state, action: Failure) => fail(state, 'priceHistory', action),
    setStockAnalystRating: (state, { payload }: Result<AnalystRating>) => {
      const stock = recordOf(state, payload.stockId);
      stock.analysis = { ...stock.analysis, rating: payload.data };
    },
    setStockTargetPrice: (state, { payload }: Result<TargetPrice>) => {
      const stock = recordOf(state, payload.stockId);
      stock.analysis = { ...stock.analysis, targetPrice: payload.data };
    },
    setValueationAnalysisGraphData: (state, { payload }: Result<ValuationPoint[]>) => {
      const stock = recordOf(state, payload.stockId);
      stock.analysis = { ...stock.analysis, valuation: payload.data };
    },
    setStockAnalystRatingGraphData: (state, { payload }: Result<AnalystRatingMonth[]>) => {
      recordOf(state, payload.stockId).ratingHistory = payload.data;
    },
    setStockEvents: (state, { payload }: Result<StockEvent[]>) => {
      recordOf(state, payload.stockId).events = payload.data;
    },
    setRelatedCollections: (state, { payload }: Result<RelatedCollection[]>) => {
      recordOf(state, payload.stockId).relatedCollections = payload.data;
    },
    setFundamentalEstimateMetricData: (state, { payload }: Result<YearMetrics[]>) => {
      recordOf(state, payload.stockId).metrics = payload.data;
    },
  },
  extraReducers: (builder) => builder.addCase(removeAllAtData, () => initialState),
});

export const {
  setSimilarStocks,
  setStockDetailsOverview,
  setStockDetailsOverviewFailure,
  setStockMetaData,
  setStockMetaDataFailure,
  setStockTicksData,
  setStockOneDayTicksData,
  setStockTicksDataFailure,
  setStockAnalystRating,
  setStockTargetPrice,
  setValueationAnalysisGraphData,
  setStockAnalystRatingGraphData,
  setStockEvents,
  setRelatedCollections,
  setFundamentalEstimateMetricData,
} = slice.actions;
export const stocksReducer = slice.reducer;
