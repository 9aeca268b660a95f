import { createSelector } from '@reduxjs/toolkit';

import type { RootState } from '@/store/rootReducer';

const ui = (state: RootState) => state.uiReducer;
const meta = (state: RootState) => ui(state).fetchMeta;

export const getIsUserAuthenticated = (state: RootState) => ui(state).isUserAuthenticated;
/** The customer is being told that the session has expired, and is logged out in a moment. */
export const selectIsSessionEnding = (state: RootState) =>
  ui(state).isUserAuthenticated && ui(state).showExpiredMessage;
export const selectIsAppLaunched = (state: RootState) => ui(state).isAppLaunched;
export const getIsAppReset = (state: RootState) => ui(state).isAppReset;
/** @public */
export const getShouldRenderCommonScreens = (state: RootState) =>
  ui(state).shouldRenderCommonScreens;
export const selectShowDevDeeplinkInputBox = (state: RootState) =>
  ui(state).isDevDeeplinkInputBoxVisible;
export const selectIsDevMenuVisible = (state: RootState) => ui(state).isDevMenuVisible;
export const selectIsFloatingDevButtonVisible = (state: RootState) =>
  ui(state).isFloatingDevButtonVisible;

export const getApiUIIndicators = createSelector(
  [
    (state: RootState) => ui(state).showLoader,
    (state: RootState) => ui(state).successPopupMessage,
    (state: RootState) => ui(state).topBarText,
    (state: RootState) => ui(state).showExpiredMessage,
  ],
  (showLoader, successPopupMessage, topBarText, showExpiredMessage) => ({
    showLoader,
    successPopupMessage,
    topBarText,
    showExpiredMessage,
  }),
);
/** Nobody else is told what became of a customer's money. */
export const selectHasSentTwice = (state: RootState) =>
  ui(state).isUserAuthenticated && ui(state).hasSentTwice;
export const selectIsIDLoaderVisible = (state: RootState) => ui(state).loaderIDs.length > 0;
export const selectInlineLoaders = (state: RootState) => ui(state).inlineLoaders;
export const selectIsInlineLoaderVisible = (state: RootState) =>
  Object.values(selectInlineLoaders(state)).some(Boolean);
export const selectIsLoaderVisible = (state: RootState) =>
  ui(state).showLoader || selectIsIDLoaderVisible(state) || selectIsInlineLoaderVisible(state);

export const selectActErrorBannerVisible = (state: RootState) => ui(state).actErrorBanner.visible;
export const selectActErrorBannerTitle = (state: RootState) => ui(state).actErrorBanner.title;
export const selectActErrorBannerMessage = (state: RootState) => ui(state).actErrorBanner.message;
export const selectActNotificationBanner = (state: RootState) => ui(state).actNotificationBanner;
export const selectAnnouncementPopupStatus = (state: RootState) =>
  ui(state).announcementPopupStatus;
export const selectIsCaptchaRequested = (state: RootState) => ui(state).isCaptchaRequested;

export const selectAddFundsGaEvent = (state: RootState) => ui(state).addFundsGaEvent;
export const getIsPortfoliosInfoFetched = (state: RootState) => meta(state).portfoliosInfoFetched;
export const getIsCashPortfoliosInfoFetched = (state: RootState) =>
  meta(state).cashPortfoliosInfoFetched;
export const getIsManagedPortfoliosInfoFetched = (state: RootState) =>
  meta(state).managedPortfoliosInfoFetched;
/** Opening a home already asked for its portfolios. */
export const getIsCashPortfoliosInfoTriggered = (state: RootState) =>
  meta(state).cashPortfoliosInfoTriggered;
export const getIsManagedPortfoliosInfoTriggered = (state: RootState) =>
  meta(state).managedPortfoliosInfoTriggered;
export const getIsAccountInfoFetched = (state: RootState) => meta(state).accountInfoFetched;
export const getIsClientInfoFetched = (state: RootState) => meta(state).clientInfoFetched;
export const getIsKycCheckComplete = (state: RootState) => meta(state).kycCheckComplete;
export const getIsKycDetailsFetched = (state: RootState) => meta(state).kycDetailsFetched;
export const getHasApiFailed = (state: RootState, type: string) =>
  ui(state).apiStatus[type] === 'failure';

export const getDeepLinkUrl = (state: RootState) => ui(state).deepLink;
export const didDeepLinkOpenApp = (state: RootState) => ui(state).didDeepLinkOpenApp;

/** @public */
export const selectIsBlitzllamaInitialized = (state: RootState) =>
  ui(state).isBlitzllamaInitialized;
export const selectCommonHomeAnimationStatus = createSelector(
  [(state: RootState) => ui(state).cardsAnimationShown],
  (cardsAnimationShown) => ({ cardsAnimationShown }),
);
export const selectGroupedPortfolioCardsScreenData = (state: RootState) =>
  ui(state).groupedPortfolioCardsScreenData;
