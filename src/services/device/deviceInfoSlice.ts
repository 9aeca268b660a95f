import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { RootState } from '@/store/rootReducer';

/** What logging in needs to know of this phone; enrolling it for biometrics adds fields of its own. */
interface DeviceInfo {
  uuid?: string;
  versionCode?: number;
  versionName?: string;
  os?: string;
  challenge?: string;
  iosATTStatus?: string;
  credentialId?: string;
  [field: string]: unknown;
}

const ID = 'deviceInfoReducer';
const initialState = { deviceInfo: {} as DeviceInfo };

const slice = createSlice({
  name: ID,
  initialState,
  reducers: {
    /** A field given as undefined is cleared. */
    updateDeviceInfo: (state, { payload }: PayloadAction<DeviceInfo>) => {
      state.deviceInfo = { ...state.deviceInfo, ...payload };
    },
    /** The consent to tracking belongs to the phone, not to the customer, and stays. */
    resetDeviceInfo: (state) => {
      state.deviceInfo = { iosATTStatus: state.deviceInfo.iosATTStatus };
    },
    updateChallenge: (state, { payload }: PayloadAction<string>) => {
      state.deviceInfo.challenge = payload;
    },
    updateTrackingStatus: (state, { payload }: PayloadAction<string>) => {
      state.deviceInfo.iosATTStatus = payload;
    },
  },
});

export const { updateDeviceInfo, resetDeviceInfo, updateTrackingStatus } = slice.actions;
/** @public */
export const { updateChallenge } = slice.actions;
export const deviceInfoReducer = slice.reducer;

export const getDeviceInfo = (state: RootState) => state.deviceInfoReducer.deviceInfo;
export const getATTStatus = (state: RootState) => getDeviceInfo(state).iosATTStatus;
