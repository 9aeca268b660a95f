import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { type Country, DEFAULT_COUNTRY, type Language } from '@/constants/countries';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { getDefaultLanguageForRegion } from '@/localisation/catalogue';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { initializeApp } from '@/store/actions';

const ID = 'appReducer';

interface NotificationBanner {
  open: boolean;
  title: string;
  message: string;
  type: string;
  isBlackBanner?: boolean;
}

interface AppState {
  appLanguage: Language;
  appCountry: Country;
  /** Region of the phone's address as the last start reported it; empty when it didn't. */
  ipCountryCode: string;
  notificationBanner: NotificationBanner;
}

export const initialState: AppState = {
  appLanguage: getDefaultLanguageForRegion(DEFAULT_COUNTRY),
  appCountry: DEFAULT_COUNTRY,
  ipCountryCode: '',
  notificationBanner: { open: false, title: '', message: '', type: 'success' },
};

const slice = createSlice({
  name: ID,
  initialState,
  reducers: {
    updateUserLocalePreferences: (
      state,
      { payload }: PayloadAction<{ languageCode?: Language; countryCode?: Country }>,
    ) => {
      state.appLanguage = payload.languageCode ?? state.appLanguage;
      state.appCountry = payload.countryCode ?? state.appCountry;
      // Analytics reads the pair without the store.
      keyValueStorage.setString(STORAGE_KEYS.APP_LANGUAGE, state.appLanguage);
      keyValueStorage.setString(STORAGE_KEYS.APP_COUNTRY, state.appCountry);
    },
    setNotificationBanner: (state, { payload }: PayloadAction<NotificationBanner>) => {
      state.notificationBanner = payload;
    },
  },
  extraReducers: (builder) =>
    builder.addCase(initializeApp, (state, { payload }) => {
      state.ipCountryCode = payload?.ipCountryCode ?? '';
    }),
});

export const { updateUserLocalePreferences, setNotificationBanner } = slice.actions;
export const appReducer = slice.reducer;
