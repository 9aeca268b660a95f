import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { getStockId } from '@/constants/security';
import { removeAllAtData } from '@/store/actions';
import type { Security, YearReturn } from '@/trade/security/store/records';

import { splitPercentage } from './splitPercentage';

export type BundleStock = Pick<
  Security,
  'ticker' | 'exchange' | 'name' | 'fractionable' | 'eip' | 'assetClass'
>;

export interface BundleSecurityData {
  name: string;
  /** The typed text once the customer has changed it. */
  percentage: number | string;
  returns: YearReturn[];
  dividendYieldLtm?: number | null;
}

/** By stock id; the order of the keys is the order of the bundle. */
export type BundleSecurities = Record<string, BundleSecurityData>;

export interface BundleRecommendationSection {
  section: string;
  recommendations: BundleStock[];
}

export interface DiyBundlesState {
  /** The cart of the stock search */
  selectedStocks: BundleStock[];
  bundleStocks: BundleStock[];
  securitiesData: BundleSecurities;
  bundleName: string;
  /** While false, new securities share 100 % evenly. */
  hasEditedComposition: boolean;
  hasEditedData: boolean;
  isLoadingDiyRecommendations: boolean;
  diyRecommendations: BundleRecommendationSection[];
  /** Only while a saved bundle is edited */
  bundleIdentifier: string | null;
}

const ID = 'diyBundlesReducer';

export const initialState: DiyBundlesState = {
  selectedStocks: [],
  bundleStocks: [],
  securitiesData: {},
  bundleName: '',
  hasEditedComposition: false,
  hasEditedData: false,
  isLoadingDiyRecommendations: false,
  diyRecommendations: [],
  bundleIdentifier: null,
};

const slice = createSlice({
  name: ID,
  initialState,
  reducers: {
    addStock: (state, { payload }: PayloadAction<BundleStock>) => {
      state.selectedStocks.push(payload);
    },
    removeStock: (state, { payload }: PayloadAction<string>) => {
      state.selectedStocks = state.selectedStocks.filter((stock) => getStockId(stock) !== payload);
    },
    /** A new bundle: nothing of the last one stays but the recommendations. */
    resetBundleCart: ({ isLoadingDiyRecommendations, diyRecommendations }) => ({
      ...initialState,
      isLoadingDiyRecommendations,
      diyRecommendations,
    }),
    /** Back to the cart: the percentages and the name go. */
    discardComposition: (state) => ({
      ...initialState,
      isLoadingDiyRecommendations: state.isLoadingDiyRecommendations,
      diyRecommendations: state.diyRecommendations,
      selectedStocks: state.bundleIdentifier ? [] : state.selectedStocks,
    }),
    moveSelectedStocksToBundleStocks: (state) => {
      state.bundleStocks = state.selectedStocks;
    },
    moveBundleStockToSelectedStocks: (state) => {
      state.selectedStocks = state.bundleStocks;
    },
    setBundleName: (state, { payload }: PayloadAction<string>) => {
      state.bundleName = payload;
    },
    /** Opens a saved bundle for editing, with its own percentages. */
    editBundle: (
      state,
      {
        payload,
      }: PayloadAction<
        Pick<DiyBundlesState, 'bundleName' | 'bundleStocks' | 'securitiesData'> & {
          bundleIdentifier: string;
        }
      >,
    ) => {
      Object.assign(state, payload, {
        selectedStocks: [],
        hasEditedComposition: true,
        hasEditedData: false,
      });
    },
    updateStockAllocation: (
      state,
      { payload }: PayloadAction<{ stockId: string; percentage: number | string }>,
    ) => {
      const security = state.securitiesData[payload.stockId];
      if (security) security.percentage = payload.percentage;
      state.hasEditedComposition = true;
      if (state.bundleIdentifier) state.hasEditedData = true;
    },
    removeBundleStock: (state, { payload }: PayloadAction<string>) => {
      state.bundleStocks = state.bundleStocks.filter((stock) => getStockId(stock) !== payload);
      delete state.securitiesData[payload];
      if (state.hasEditedComposition) return;
      const left = Object.values(state.securitiesData);
      const shares = splitPercentage(left.length);
      left.forEach((security, i) => (security.percentage = shares[i] ?? 0));
    },
    setHasEditedData: (state, { payload }: PayloadAction<boolean>) => {
      state.hasEditedData = payload;
    },
    setSecuritiesData: (state, { payload }: PayloadAction<BundleSecurities>) => {
      state.securitiesData = payload;
    },
    setDiyRecommendationsLoading: (state) => {
      state.isLoadingDiyRecommendations = true;
    },
    setDiyRecommendations: (
      state,
      { payload }: PayloadAction<{ data: BundleRecommendationSection[] }>,
    ) => {
      state.diyRecommendations = payload.data;
      state.isLoadingDiyRecommendations = false;
    },
    setDiyRecommendationsFailure: (state) => {
      state.isLoadingDiyRecommendations = false;
    },
  },
  extraReducers: (builder) => builder.addCase(removeAllAtData, () => initialState),
});

export const {
  addStock,
  removeStock,
  resetBundleCart,
  discardComposition,
  moveSelectedStocksToBundleStocks,
  moveBundleStockToSelectedStocks,
  setBundleName,
  editBundle,
  updateStockAllocation,
  removeBundleStock,
  setHasEditedData,
  setSecuritiesData,
  setDiyRecommendationsLoading,
  setDiyRecommendations,
  setDiyRecommendationsFailure,
} = slice.actions;
export const diyBundlesReducer = slice.reducer;
