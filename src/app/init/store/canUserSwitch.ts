import { createSelector } from '@reduxjs/toolkit';

import { selectUserResidentialInformation } from '@/store/user/onboardingSelectors';

import {
  getBlacklistedCountriesForSwitching,
  selectGetAllCountryCodesLocalized,
} from './countrySelectors';

/** Residents of some countries stay with the product that they have. */
export const canUserSwitch = createSelector(
  [
    selectUserResidentialInformation,
    getBlacklistedCountriesForSwitching,
    selectGetAllCountryCodesLocalized,
  ],
  (residence, blacklist = [], countries) => {
    const code = countries.find(({ label }) => label === residence?.country)?.code;
    return code === undefined || !blacklist.includes(code);
  },
);
