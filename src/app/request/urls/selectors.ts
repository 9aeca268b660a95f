import { createSelector } from '@reduxjs/toolkit';

import { IS_BUILD_FOR_STORE } from '@/constants/build';
import type { Country } from '@/constants/countries';
import type { ServiceName } from '@/constants/endpoints';
import type { UrlKey } from '@/constants/urlKeys';
import type { RootState } from '@/store/rootReducer';

import { PROD_URLS, serviceAddress, webAppAddress } from './environments';
import { getUrl } from './getUrl';

/** A store build talks to production whatever was stored. */
export const getUats = (state: RootState) =>
  IS_BUILD_FOR_STORE ? PROD_URLS : state.urlReducer.uats;
/** Nor does it send a token that a test build has left. */
export const getUATToken = (state: RootState) =>
  IS_BUILD_FOR_STORE ? '' : state.urlReducer.uatToken;
export const getUatAccounts = (state: RootState) => state.urlReducer.uatAccounts;

const selectCountry = (state: RootState): Country => state.appReducer.appCountry;
const selectApiEnvironment = (state: RootState) => getUats(state)[selectCountry(state)].API;
const selectWebEnvironment = (state: RootState) => getUats(state)[selectCountry(state)].APP_URL;

/** Base address of each service for the region and its environment. */
export const getBaseApiUrls = createSelector(
  [selectApiEnvironment, selectWebEnvironment, selectCountry],
  (environment, webEnvironment, country): Record<ServiceName, string> => ({
    backend: serviceAddress(environment, country, 'backend'),
    tavrel: serviceAddress(environment, country, 'tavrel'),
    zentik: serviceAddress(environment, country, 'zentik'),
    web: webAppAddress(webEnvironment, country),
  }),
);
export const getApiUrl = (state: RootState) => getBaseApiUrls(state).backend;
/** @public */
export const selectTavrelUrl = (state: RootState) => getBaseApiUrls(state).tavrel;
/** @public */
export const selectZentikUrl = (state: RootState) => getBaseApiUrls(state).zentik;

export const getURLsBasedOnCountryAndLanguage = (state: RootState, urlKey: UrlKey) =>
  getUrl({
    country: selectCountry(state),
    language: state.appReducer.appLanguage,
    environment: selectWebEnvironment(state),
    urlKey,
  });
/** Addresses that the web app answers itself, such as the texts over the air. @alias */
export const getBaseWebURL = getURLsBasedOnCountryAndLanguage;
