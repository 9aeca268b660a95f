import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { RootState } from '@/store/rootReducer';

/** What the backend says about this version of the app. */
export interface ClientInfo {
  forceUpdate?: boolean;
  featureFlags?: Record<string, boolean>;
  webViewUrls?: { contractUrls: Record<string, string>; webenForm: string };
  currentContractVersion?: number;
}

const ID = 'clientInfoReducer';
const initialState = { info: {} as ClientInfo };

const slice = createSlice({
  name: ID,
  initialState,
  reducers: {
    saveClientInfoDetails: (state, { payload }: PayloadAction<ClientInfo>) => {
      state.info = payload;
    },
  },
});

export const { saveClientInfoDetails } = slice.actions;
export const clientInfoReducer = slice.reducer;

export const selectClientInfo = (state: RootState) => state.clientInfoReducer.info;
export const getForceUpdateStatus = (state: RootState) => selectClientInfo(state).forceUpdate;
export const getFeatureFlagValue = (state: RootState, key: string) =>
  selectClientInfo(state).featureFlags?.[key];
