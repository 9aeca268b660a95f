import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { NotificationType } from '@/constants/notifications';
import { ProductPageType } from '@/constants/products';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { storage } from '@/platform/storage';
import { resetAppAction, resetAppCompleteAction } from '@/store/actions';

export type LoaderTheme = 'dark' | 'light' | 'at';
type ApiStatus = 'success' | 'failure';

interface PendingDeepLink {
  url: string;
  domain: string;
  isAuthPath: boolean;
}
/** A notification of the brokerage, shown on top of whatever is open. */
interface TradeNotification {
  type: NotificationType;
  title: string;
  message?: string;
  /** What a press opens. */
  link?: string;
}

const ID = 'uiReducer';

const initialState = {
  isUserAuthenticated: false,
  isAppLaunched: false,
  /** From the reset of the app's data until its end; links then open by a reset of the navigation. */
  isAppReset: false,
  isFloatingDevButtonVisible: false,
  isDevMenuVisible: false,
  isDevDeeplinkInputBoxVisible: false,
  shouldRenderCommonScreens: true,

  showLoader: false,
  loaderTheme: 'dark' as LoaderTheme,
  loaderIDs: [] as { id: string; loaderTheme: LoaderTheme }[],
  inlineLoaders: {} as Record<string, boolean>,

  topBarText: '',
  showExpiredMessage: false,
  successPopupMessage: '',
  /** The customer has sent something a second time, and is being told that it counts once. */
  hasSentTwice: false,
  actErrorBanner: { visible: false } as { visible: boolean; title?: string; message?: string },
  actNotificationBanner: null as TradeNotification | null,
  actHeadsOnNotifications: [] as TradeNotification[],
  announcementPopupStatus: false,
  /** A request waits until somebody has solved a captcha. */
  isCaptchaRequested: false,

  fetchMeta: {
    cashPortfoliosInfoTriggered: false,
    cashPortfoliosInfoFetched: false,
    managedPortfoliosInfoTriggered: false,
    managedPortfoliosInfoFetched: false,
    portfoliosInfoFetched: false,
    accountInfoTriggered: false,
    accountInfoFetched: false,
    accountInfoFailed: false,
    clientInfoFetched: false,
    kycDetailsFetched: false,
    kycCheckComplete: false,
    referralHistoryFetched: false,
  },
  apiStatus: {} as Record<string, ApiStatus>,

  deepLink: null as PendingDeepLink | null,
  didDeepLinkOpenApp: false,

  stringOTA: {} as Record<string, Record<string, string>>,
  otaEtag: '',
  shouldUploadOTAStrings: false,

  isBlitzllamaInitialized: false,
  isCsatPollVisible: false,
  isCsatPollTopUpsVisible: false,
  cardsAnimationShown: false,
  isAddNewDotVisible: false,
  addFundsGaEvent: null as unknown,
  groupedPortfolioCardsScreenData: null as { type: string; title: string } | null,
};
export type UiState = typeof initialState;

const flag =
  (name: keyof { [Key in keyof UiState as UiState[Key] extends boolean ? Key : never]: true }) =>
  (state: UiState, { payload }: PayloadAction<boolean>) => {
    state[name] = payload;
  };
const fetchFlag =
  (name: keyof UiState['fetchMeta'], value = true) =>
  ({ fetchMeta }: UiState) => {
    fetchMeta[name] = value;
  };
const givenFetchFlag =
  (name: keyof UiState['fetchMeta']) =>
  ({ fetchMeta }: UiState, { payload }: PayloadAction<boolean>) => {
    fetchMeta[name] = payload;
  };

const slice = createSlice({
  name: ID,
  initialState,
  reducers: {
    setAuthStatus: flag('isUserAuthenticated'),
    /** What a former session left on screen must not greet the next customer. */
    resetUserData: (state) => ({
      ...initialState,
      isUserAuthenticated: state.isUserAuthenticated,
      isAppLaunched: state.isAppLaunched,
      isAppReset: state.isAppReset,
      isFloatingDevButtonVisible: state.isFloatingDevButtonVisible,
      isDevMenuVisible: state.isDevMenuVisible,
      loaderIDs: state.loaderIDs,
      inlineLoaders: state.inlineLoaders,
      fetchMeta: {
        ...initialState.fetchMeta,
        clientInfoFetched: state.fetchMeta.clientInfoFetched,
      },
      deepLink: state.deepLink,
      didDeepLinkOpenApp: state.didDeepLinkOpenApp,
      stringOTA: state.stringOTA,
      otaEtag: state.otaEtag,
      shouldUploadOTAStrings: state.shouldUploadOTAStrings,
    }),

    showLoaderAction: (
      state,
      { payload }: PayloadAction<{ loaderTheme?: LoaderTheme } | undefined>,
    ) => {
      state.showLoader = true;
      state.loaderTheme = payload?.loaderTheme ?? 'dark';
    },
    hideLoaderAction: (state) => {
      state.showLoader = false;
    },
    addLoaderID: (
      { loaderIDs },
      { payload }: PayloadAction<{ id: string; loaderTheme: LoaderTheme }>,
    ) => {
      loaderIDs.push(payload);
    },
    removeLoaderID: (state, { payload }: PayloadAction<string>) => {
      state.loaderIDs = state.loaderIDs.filter(({ id }) => id !== payload);
    },
    setInlineLoaderValue: (
      { inlineLoaders },
      { payload: { id, visible } }: PayloadAction<{ id: string; visible: boolean }>,
    ) => {
      inlineLoaders[id] = visible;
    },
    clearInlineLoaders: (state) => {
      state.inlineLoaders = {};
    },

    showTopBarText: {
      prepare: (text: string, isExpiryMessage = false) => ({ payload: { text, isExpiryMessage } }),
      reducer: (state, { payload }: PayloadAction<{ text: string; isExpiryMessage: boolean }>) => {
        // What fails because the session has ended must not take the place of the reason.
        if (state.isUserAuthenticated && state.showExpiredMessage) return;
        state.topBarText = payload.text;
        state.showExpiredMessage = payload.isExpiryMessage;
      },
    },
    setHasSentTwice: flag('hasSentTwice'),
    showSuccessPopup: (state, { payload }: PayloadAction<string>) => {
      state.successPopupMessage = payload;
    },
    showActErrorBanner: (
      state,
      { payload }: PayloadAction<{ title?: string; message?: string } | undefined>,
    ) => {
      state.actErrorBanner = { ...payload, visible: true };
    },
    hideActErrorBanner: (state) => {
      state.actErrorBanner.visible = false;
    },
    /** One at a time: a new one waits for the shown one, and without payload the next one takes its place. */
    setAtNotificatonBanner: (
      state,
      { payload }: PayloadAction<TradeNotification | null | undefined>,
    ) => {
      if (payload) state.actHeadsOnNotifications.push(payload);
      if (payload && state.actNotificationBanner) return;
      state.actNotificationBanner = state.actHeadsOnNotifications.shift() ?? null;
    },
    setAnnouncementPopupStatus: flag('announcementPopupStatus'),
    setCaptchaRequested: flag('isCaptchaRequested'),

    setCashPortfoliosInfoTriggered: givenFetchFlag('cashPortfoliosInfoTriggered'),
    setManagedPortfoliosInfoTriggered: givenFetchFlag('managedPortfoliosInfoTriggered'),
    fetchPortfoliosInfoCompleted: (
      { fetchMeta },
      { payload }: PayloadAction<{ pageType?: ProductPageType } | undefined>,
    ) => {
      switch (payload?.pageType) {
        case ProductPageType.CASH_MANAGEMENT:
          fetchMeta.cashPortfoliosInfoTriggered = false;
          fetchMeta.cashPortfoliosInfoFetched = true;
          break;
        case ProductPageType.MANAGED_PORTFOLIOS:
          fetchMeta.managedPortfoliosInfoTriggered = false;
          fetchMeta.managedPortfoliosInfoFetched = true;
          break;
        default:
          fetchMeta.cashPortfoliosInfoFetched = true;
          fetchMeta.managedPortfoliosInfoFetched = true;
          fetchMeta.portfoliosInfoFetched = true;
      }
    },
    setAccountInfoTriggered: fetchFlag('accountInfoTriggered'),
    fetchAccountInfoCompleted: fetchFlag('accountInfoFetched'),
    setAccountInfoFailed: givenFetchFlag('accountInfoFailed'),
    setClientInfoFetchCompleted: fetchFlag('clientInfoFetched'),
    setKycDetailsFetchCompleted: fetchFlag('kycDetailsFetched'),
    setKycCheckCompleteStatus: givenFetchFlag('kycCheckComplete'),
    setReferralHistoryFetchStatus: givenFetchFlag('referralHistoryFetched'),
    setApiStatus: (
      { apiStatus },
      { payload }: PayloadAction<{ type: string; status: ApiStatus | null }>,
    ) => {
      if (payload.status) apiStatus[payload.type] = payload.status;
      else delete apiStatus[payload.type];
    },

    setDeeplinkUrl: (state, { payload }: PayloadAction<PendingDeepLink>) => {
      state.deepLink = payload;
    },
    setDidDeepLinkOpenApp: flag('didDeepLinkOpenApp'),
    resetDeeplinkData: (state) => {
      state.deepLink = null;
    },

    setStringOTA: (state, { payload }: PayloadAction<UiState['stringOTA']>) => {
      state.stringOTA = payload;
    },
    setOTAEtag: (state, { payload }: PayloadAction<string>) => {
      state.otaEtag = payload;
    },
    setUploadOTAStringCall: flag('shouldUploadOTAStrings'),

    setDevMenuVisibility: flag('isDevMenuVisible'),
    setFloatingDevButtonVisibility: flag('isFloatingDevButtonVisible'),
    setDevDeeplinkInputBoxVisibility: flag('isDevDeeplinkInputBoxVisible'),
    setBlitzllamaInitialized: flag('isBlitzllamaInitialized'),
    setCsatPollVisibility: flag('isCsatPollVisible'),
    setCsatPollTopUpsVisibility: flag('isCsatPollTopUpsVisible'),
    setAddNewDotVisibility: flag('isAddNewDotVisible'),
    setCommonHomeCardsAnimationShown: (state) => {
      state.cardsAnimationShown = true;
    },
    setAddFundsGaEvent: (state, { payload }: PayloadAction<{ event: unknown }>) => {
      state.addFundsGaEvent = payload.event;
    },
    setGroupedPortfolioCardsScreenData: (
      state,
      { payload }: PayloadAction<{ type: string; title: string }>,
    ) => {
      state.groupedPortfolioCardsScreenData = payload;
    },
    /** The texts sent over the air belong to the app: it would show the old ones until its next start. */
    resetUIReducer: ({ stringOTA, otaEtag }) => ({ ...initialState, stringOTA, otaEtag }),
  },
  extraReducers: (builder) =>
    builder
      .addCase(resetAppAction, (state) => ({
        ...initialState,
        isAppLaunched: true,
        isAppReset: true,
        isUserAuthenticated: state.isUserAuthenticated,
        loaderIDs: state.loaderIDs,
        deepLink: state.deepLink,
        didDeepLinkOpenApp: state.didDeepLinkOpenApp,
        stringOTA: state.stringOTA,
        otaEtag: state.otaEtag,
      }))
      .addCase(resetAppCompleteAction, (state) => {
        state.isAppReset = false;
        state.isFloatingDevButtonVisible =
          storage.getBoolean(STORAGE_KEYS.SHOW_DEV_BUTTON) ?? false;
      }),
});

export const {
  setAuthStatus,
  resetUserData,
  showLoaderAction,
  hideLoaderAction,
  addLoaderID,
  removeLoaderID,
  setInlineLoaderValue,
  clearInlineLoaders,
  showTopBarText,
  setHasSentTwice,
  showSuccessPopup,
  showActErrorBanner,
  hideActErrorBanner,
  setAtNotificatonBanner,
  setAnnouncementPopupStatus,
  setCaptchaRequested,
  setCashPortfoliosInfoTriggered,
  setManagedPortfoliosInfoTriggered,
  fetchPortfoliosInfoCompleted,
  setAccountInfoTriggered,
  fetchAccountInfoCompleted,
  setAccountInfoFailed,
  setClientInfoFetchCompleted,
  setKycDetailsFetchCompleted,
  setKycCheckCompleteStatus,
  setReferralHistoryFetchStatus,
  setApiStatus,
  setDeeplinkUrl,
  setDidDeepLinkOpenApp,
  resetDeeplinkData,
  setStringOTA,
  setOTAEtag,
  setUploadOTAStringCall,
  setDevMenuVisibility,
  setFloatingDevButtonVisibility,
  setDevDeeplinkInputBoxVisibility,
  setBlitzllamaInitialized,
  setCsatPollVisibility,
  setCsatPollTopUpsVisibility,
  setAddNewDotVisibility,
  setCommonHomeCardsAnimationShown,
  setAddFundsGaEvent,
  setGroupedPortfolioCardsScreenData,
  resetUIReducer,
} = slice.actions;
export const uiReducer = slice.reducer;
