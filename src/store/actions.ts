import { createAction } from '@reduxjs/toolkit';

import type { InitPayload } from '@/app/init/initPayload';
import type { PortfolioContent } from '@/wealth/catalogue/store/records';

import type { PriceTicks } from './prices/slice';
import type { UserInfo } from './user/slice';

// Actions that more than one slice answers. Some types have no creator: they are compared by name only.
export const ActionTypes = {
  LOGOUT: 'LOGOUT',
  SET_INIT: 'SET_INIT',
  SHOW_LOADER: 'SHOW_LOADER',
  HIDE_LOADER: 'HIDE_LOADER',
  SET_INSIGHTS_ITEMS: 'SET_INSIGHTS_ITEMS',
  REMOVE_ALL_AT_DATA: 'REMOVE_ALL_AT_DATA',
  REMOVE_AT_SSE_DATA: 'REMOVE_AT_SSE_DATA',
  UPDATE_USER_LOCALE_PREFERENCES: 'UPDATE_USER_LOCALE_PREFERENCES',
  UPDATE_USER_IDENTITY_DATA: 'UPDATE_USER_IDENTITY_DATA',
  UPDATE_USER_RESIDENTIAL_DATA: 'UPDATE_USER_RESIDENTIAL_DATA',
  RESET_APP: 'RESET_APP',
  RESET_APP_COMPLETE: 'RESET_APP_COMPLETE',
  RESET_APP_WITH_USER: 'RESET_APP_WITH_USER',
} as const;

export const logout = createAction(ActionTypes.LOGOUT);
/** A fresh start with the same customer: keeps what belongs to the phone and the profile. */
export const resetAppAction = createAction(ActionTypes.RESET_APP);
export const resetAppCompleteAction = createAction(ActionTypes.RESET_APP_COMPLETE);
/** "This isn't my account": the customer goes as well. */
export const resetAppWithUser = createAction(ActionTypes.RESET_APP_WITH_USER);
export const removeAllAtData = createAction(ActionTypes.REMOVE_ALL_AT_DATA);
export const initializeApp = createAction<InitPayload | undefined>(ActionTypes.SET_INIT);
export const setUserInfoData = createAction<UserInfo>('SET_ACCOUNT_USER_INFO_DATA');
/** One message of the price stream. */
export const updateTickerPrice = createAction<PriceTicks>('UPDATE_TICKS_DATA');
export const portfolioContentDataFetched =
  createAction<PortfolioContent>('PORTFOLIOS_CONTENT_DATA');
