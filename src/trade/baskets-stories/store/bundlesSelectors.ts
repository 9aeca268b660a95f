import type { RootState } from '@/store/rootReducer';

export const getSelectedStocks = (state: RootState) => state.diyBundlesReducer.selectedStocks;
export const getBundleStocks = (state: RootState) => state.diyBundlesReducer.bundleStocks;
export const getSecuritiesData = (state: RootState) => state.diyBundlesReducer.securitiesData;
export const getSecurityData = (state: RootState, stockId: string) =>
  getSecuritiesData(state)[stockId];
export const getBundleName = (state: RootState) => state.diyBundlesReducer.bundleName;
export const selectHasEditedComposition = (state: RootState) =>
  state.diyBundlesReducer.hasEditedComposition;
export const selectIsLoadingDiyRecommendations = (state: RootState) =>
  state.diyBundlesReducer.isLoadingDiyRecommendations;
export const selectDiyRecommendations = (state: RootState) =>
  state.diyBundlesReducer.diyRecommendations;
export const selectBundleIdentifier = (state: RootState) =>
  state.diyBundlesReducer.bundleIdentifier;
export const selectIsEditingExistingBundle = (state: RootState) =>
  Boolean(selectBundleIdentifier(state));
export const selectHasUnsavedChanges = (state: RootState) =>
  selectIsEditingExistingBundle(state)
    ? state.diyBundlesReducer.hasEditedData
    : getSelectedStocks(state).length > 0;
