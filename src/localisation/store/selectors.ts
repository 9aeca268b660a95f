import type { RootState } from '@/store/rootReducer';

export const selectAppLanguage = (state: RootState) => state.appReducer.appLanguage;
export const selectAppCountry = (state: RootState) => state.appReducer.appCountry;
/** A new record each time: subscribe to it with a comparison of its fields. */
export const selectAppLocale = (state: RootState) => ({
  appLanguage: selectAppLanguage(state),
  appCountry: selectAppCountry(state),
});
/** As the services write it. */
export const selectLocaleCode = (state: RootState) =>
  `${selectAppLanguage(state)}-${selectAppCountry(state)}`;
export const selectNotificationBanner = (state: RootState) => state.appReducer.notificationBanner;
