import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { logout, portfolioContentDataFetched } from '@/store/actions';

import type {
  CarouselItem,
  CustomPortfolioMeta,
  PastValues,
  PortfolioContent,
  RecommendedAllocation,
  RecommendedBasket,
  SelectedEtf,
  TypeRecord,
} from './records';

/** A mix of ETFs that the customer is making for a portfolio type */
interface CustomMix {
  etfs: SelectedEtf[];
  isEdited: boolean;
  /** Empty unless an existing portfolio is being changed */
  editMeta: Record<string, unknown>;
  /** The composition that the server computed for the mix */
  evaluation: Partial<TypeRecord> | null;
}

export interface ForecastInputs {
  depositOneTime: number;
  depositMonthly: number;
  goalPeriod: number;
  riskSelected: number;
}

export interface PortfolioDataState {
  portfolioContentData: PortfolioContent | null;
  /** The latest try to load it failed. */
  hasContentFailed: boolean;
  typeRecords: Partial<Record<string, TypeRecord>>;
  /** The portfolio that each record was fetched for; null when for none */
  fetchedFor: Partial<Record<string, number | string | null>>;
  typeRecordsError: string | null;
  pastValues: PastValues | null;
  monthlyPastValues: PastValues | null;
  customMixes: Partial<Record<string, CustomMix>>;
  /** By symbol, in the order of ticking */
  selectedEtfs: Record<string, true>;
  zuraredeMetaData: CustomPortfolioMeta | null;
  recommenderData: RecommendedBasket | null;
  forecastInputs: ForecastInputs | null;
  carousel: {
    items: CarouselItem[];
    meta: { screen: string | null; isLoading: boolean; error: string | null };
  };
}

export const ID = 'portfolioDataReducer';

export const initialState: PortfolioDataState = {
  portfolioContentData: null,
  hasContentFailed: false,
  typeRecords: {},
  fetchedFor: {},
  typeRecordsError: null,
  pastValues: null,
  monthlyPastValues: null,
  customMixes: {},
  selectedEtfs: {},
  zuraredeMetaData: null,
  recommenderData: null,
  forecastInputs: null,
  carousel: { items: [], meta: { screen: null, isLoading: false, error: null } },
};

interface ForType {
  portfolioType: string;
}

const mixOf = (state: PortfolioDataState, { portfolioType }: ForType) =>
  (state.customMixes[portfolioType] ??= {
    etfs: [],
    isEdited: false,
    editMeta: {},
    evaluation: null,
  });

const setEtfs = (
  state: PortfolioDataState,
  { payload }: PayloadAction<ForType & { etfs: SelectedEtf[] }>,
) => {
  mixOf(state, payload).etfs = payload.etfs;
};

const slice = createSlice({
  name: ID,
  initialState,
  reducers: {
    resetPortfolioContentData: (state) => {
      state.portfolioContentData = null;
    },
    setContentFailed: (state, { payload }: PayloadAction<boolean>) => {
      state.hasContentFailed = payload;
    },
    portfolioDataFetched: (
      state,
      {
        payload,
      }: PayloadAction<{ data: Record<string, TypeRecord>; portfolioId?: number | string | null }>,
    ) => {
      for (const [type, record] of Object.entries(payload.data)) {
        state.typeRecords[type] = record;
        state.fetchedFor[type] = payload.portfolioId ?? null;
      }
      state.typeRecordsError = null;
    },
    portfolioDataFetchFailed: (
      state,
      { payload }: PayloadAction<{ error?: { message?: string } }>,
    ) => {
      state.typeRecordsError = payload.error?.message ?? '';
    },
    pastDataFetched: (state, { payload }: PayloadAction<PastValues>) => {
      state.pastValues = payload;
    },
    pastReturns5YearsFetched: (state, { payload }: PayloadAction<PastValues>) => {
      state.monthlyPastValues = payload;
    },
    setCustomData: (state, { payload }: PayloadAction<ForType & { data: Partial<TypeRecord> }>) => {
      mixOf(state, payload).evaluation = payload.data;
    },
    setRecommenderData: (state, { payload }: PayloadAction<{ data: RecommendedBasket }>) => {
      state.recommenderData = payload.data;
    },
    /** Keeps the allocations that the customer is editing. */
    updateRecommenderReturnsData: (
      state,
      { payload }: PayloadAction<{ data: RecommendedBasket['data']; allocationWarning?: string }>,
    ) => {
      if (!state.recommenderData) return;
      state.recommenderData.data = payload.data;
      state.recommenderData.allocationUpdateWarningMessage = payload.allocationWarning;
    },
    setRecommenderAllocations: (state, { payload }: PayloadAction<RecommendedAllocation[]>) => {
      if (state.recommenderData) state.recommenderData.allocations = payload;
    },
    /** `index` counts the portfolios through all roles, in the order shown. */
    updateRecAllocation: (
      state,
      {
        payload,
      }: PayloadAction<{ index: number; updatedAllocation?: number; isDisabled: boolean }>,
    ) => {
      const portfolio = state.recommenderData?.allocations.flatMap((role) => role.portfolios)[
        payload.index
      ];
      if (!portfolio) return;
      portfolio.isDisabled = payload.isDisabled;
      if (payload.updatedAllocation !== undefined)
        portfolio.allocationPercentage = payload.updatedAllocation;
    },
    resetCustomData: (state, { payload }: PayloadAction<ForType>) => {
      delete state.customMixes[payload.portfolioType];
    },
    setEtfsEditStatus: (state, { payload }: PayloadAction<ForType & { status: boolean }>) => {
      mixOf(state, payload).isEdited = payload.status;
    },
    setEtfSelected: (state, { payload }: PayloadAction<Record<string, true>>) => {
      state.selectedEtfs = payload;
    },
    setSelectedEtfs: setEtfs,
    updateSelectedEtfs: setEtfs,
    /** The empty record ends an edit. */
    setCustomEditMeta: (
      state,
      { payload }: PayloadAction<ForType & { data: Record<string, unknown> }>,
    ) => {
      mixOf(state, payload).editMeta = payload.data;
    },
    setForeCastData: (state, { payload }: PayloadAction<ForecastInputs>) => {
      state.forecastInputs = payload;
    },
    setCustomPortfolioMeta: (state, { payload }: PayloadAction<{ data: CustomPortfolioMeta }>) => {
      state.zuraredeMetaData = payload.data;
    },
    setCarouselLoading: (state, { payload }: PayloadAction<{ screen: string }>) => {
      state.carousel.meta = { screen: payload.screen, isLoading: true, error: null };
    },
    setCarouselData: (
      state,
      { payload }: PayloadAction<{ screen: string; data: CarouselItem[] }>,
    ) => {
      state.carousel = {
        items: payload.data,
        meta: { screen: payload.screen, isLoading: false, error: null },
      };
    },
    setCarouselFailure: (
      state,
      { payload }: PayloadAction<{ screen: string; error?: { message?: string } }>,
    ) => {
      state.carousel.meta = {
        screen: payload.screen,
        isLoading: false,
        error: payload.error?.message ?? '',
      };
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(logout, () => initialState)
      .addCase(portfolioContentDataFetched, (state, { payload }) => {
        state.portfolioContentData = payload;
        state.hasContentFailed = false;
      }),
});

export const {
  resetPortfolioContentData,
  setContentFailed,
  portfolioDataFetched,
  portfolioDataFetchFailed,
  pastDataFetched,
  pastReturns5YearsFetched,
  setCustomData,
  setRecommenderData,
  updateRecommenderReturnsData,
  setRecommenderAllocations,
  updateRecAllocation,
  resetCustomData,
  setEtfsEditStatus,
  setEtfSelected,
  setSelectedEtfs,
  updateSelectedEtfs,
  setCustomEditMeta,
  setForeCastData,
  setCustomPortfolioMeta,
  setCarouselLoading,
  setCarouselData,
  setCarouselFailure,
} = slice.actions;
export const portfolioDataReducer = slice.reducer;
