import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { CollectionTypeEnum } from '@/constants/discover';
import type { ExchangeEnum, MoverCategories } from '@/constants/trade';
import { removeAllAtData } from '@/store/actions';
import type { Security, Ticker, YearReturn } from '@/trade/security/store/records';

import type { BasketProperties } from './BasketFilter';
import type { Status } from './discoverContent';
import type { NewsItem } from './newsSlice';

export interface CollectionSummary {
  id: string;
  name: string;
  tag?: Status;
  tagValidityStartDate?: string;
  tagValidityEndDate?: string;
  imageUrl: string;
  /** Percent */
  metric: number;
  metricDescription: string;
  logoTickers: Ticker[];
  count: number;
  stocks?: Security[];
}

export interface CollectionGroup {
  category: string;
  customCollectionsList?: CollectionSummary[];
}

export interface DiscoverData {
  /** Most popular, top gainers, top losers */
  topMovers: { category: string; stocks?: Security[] }[];
  collections?: CollectionGroup[];
}

export interface Collection {
  id: string;
  name: string;
  category: CollectionTypeEnum;
  exchange: ExchangeEnum;
  description: string;
  imageUrl: string;
  news: NewsItem[];
  stocks: Security[];
  /** The ways to buy it as a basket; none where it can't be bought as one. */
  compositions?: { title: string; stocks: (Security & { percentage: number })[] }[];
}

/** A basket on offer, or a bundle that the customer made (`isDiy`). */
export interface SmartBasket {
  basketIdentifier: string;
  basketDisplayString: string;
  shortName?: string;
  typeDisplayString: string;
  isDiy: boolean;
  isPopular: boolean;
  exchange: ExchangeEnum;
  currency: string;
  riskProfile: string;
  riskProfileDisplayString: string;
  whoShouldInvestText: string;
  basketImage: string;
  smallBasketImage: string;
  displayLogoTickers: Ticker[];
  composition: {
    ticker: Ticker;
    percentage: number;
    name: string;
    dividendYieldLtm?: number | null;
    returns: YearReturn[];
  }[];
  returns?: (YearReturn & { returnType: 'DIV_YIELD' | 'ANNUAL_RETURN' })[];
  /** Decimal texts */
  minOrderValue: string;
  valueIncrement: string;
  investmentPeriods: string[];
  type: string;
  additionalProperties: BasketProperties[];
}

/** Limits of a basket order, decimal texts */
export interface BasketMeta {
  minOrderValue: string;
  valueIncrement: string;
}

export interface DiscoverState {
  discoverData: Partial<Record<ExchangeEnum, DiscoverData>>;
  /** By category, then by country */
  movers: Partial<Record<MoverCategories, Partial<Record<ExchangeEnum, Security[]>>>>;
  smartBasketsData: SmartBasket[] | null;
  basketCashbackPercentage: string | number | undefined;
  /** By exchange */
  basketMetaData: Record<string, BasketMeta>;
  collectionData: Record<string, Collection>;
  meta: {
    discoverLoadingStatus: Partial<Record<ExchangeEnum, boolean>>;
    discoverError: Partial<Record<ExchangeEnum, string>>;
  };
}

const ID = 'discoverReducer';
export const initialState: DiscoverState = {
  discoverData: {},
  movers: {},
  smartBasketsData: null,
  basketCashbackPercentage: undefined,
  basketMetaData: {},
  collectionData: {},
  meta: { discoverLoadingStatus: {}, discoverError: {} },
};

const slice = createSlice({
  name: ID,
  initialState,
  reducers: {
    setDiscoverData: (
      state,
      { payload }: PayloadAction<{ exchange: ExchangeEnum; data: DiscoverData }>,
    ) => {
      state.discoverData[payload.exchange] = payload.data;
      state.meta.discoverLoadingStatus[payload.exchange] = false;
    },
    /** Without a message it clears the exchange's last error. */
    setDiscoverDataFailure: (
      state,
      { payload }: PayloadAction<{ exchange: ExchangeEnum; error?: { message?: string } }>,
    ) => {
      state.meta.discoverLoadingStatus[payload.exchange] = false;
      state.meta.discoverError[payload.exchange] = payload.error?.message;
    },
    setDiscoverDataLoadingStatus: (
      state,
      { payload }: PayloadAction<{ exchange: ExchangeEnum; status: boolean }>,
    ) => {
      state.meta.discoverLoadingStatus[payload.exchange] = payload.status;
    },
    setCollectionData: (
      state,
      { payload }: PayloadAction<{ collectionId: string; data: Collection }>,
    ) => {
      state.collectionData[payload.collectionId] = payload.data;
    },
    setSmartBasketsData: (state, { payload }: PayloadAction<SmartBasket[]>) => {
      state.smartBasketsData = payload;
    },
    setCashbackPercentage: (state, { payload }: PayloadAction<string | number | undefined>) => {
      state.basketCashbackPercentage = payload;
    },
    setBasketMetaData: (state, { payload }: PayloadAction<Record<string, BasketMeta>>) => {
      state.basketMetaData = payload;
    },
    /** Replaces the lists of the countries that the stocks come from, and no others. */
    setMoversData: (
      state,
      { payload }: PayloadAction<{ category: MoverCategories; stocks: Security[] }>,
    ) => {
      const byCountry: Partial<Record<ExchangeEnum, Security[]>> = {};
      for (const stock of payload.stocks) (byCountry[stock.country] ??= []).push(stock);
      state.movers[payload.category] = { ...state.movers[payload.category], ...byCountry };
    },
  },
  extraReducers: (builder) => builder.addCase(removeAllAtData, () => initialState),
});

export const {
  setDiscoverData,
  setDiscoverDataFailure,
  setDiscoverDataLoadingStatus,
  setCollectionData,
  setSmartBasketsData,
  setCashbackPercentage,
  setBasketMetaData,
  setMoversData,
} = slice.actions;
export const discoverReducer = slice.reducer;
