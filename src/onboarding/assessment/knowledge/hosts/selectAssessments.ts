import { createSelector } from '@reduxjs/toolkit';

import { COUNTRIES } from '@/constants/countries';
import { MetaFlags } from '@/constants/flags';
import { isUsPerson } from '@/constants/usPerson';
import { selectAppCountry } from '@/localisation/store/selectors';
import type { RootState } from '@/store/rootReducer';
import {
  getUserDetails,
  selectCarStatus,
  selectCkaStatus,
  selectIsWealthOnboardingCompleted,
  selectShowAssessment,
} from '@/store/user/onboardingSelectors';
import { getIsAtOnboardingCompleted, selectAccountConfigFeature } from '@/store/user/selectors';

/** The form declares that its signer is no US person. */
const selectW8benState = (state: RootState) =>
  getIsAtOnboardingCompleted(state) &&
  selectAccountConfigFeature(state, MetaFlags.W8BEN_FORM_REFRESH) &&
  !isUsPerson(getUserDetails(state))
    ? !selectShowAssessment(state)
    : undefined;

const selectCarState = (state: RootState) =>
  getIsAtOnboardingCompleted(state) &&
  selectAccountConfigFeature(state, MetaFlags.CAR_REFRESH) &&
  selectAppCountry(state) === COUNTRIES.SG
    ? selectCarStatus(state)
    : undefined;

const selectCkaState = (state: RootState) =>
  selectIsWealthOnboardingCompleted(state) &&
  selectAccountConfigFeature(state, MetaFlags.CKA_REFRESH)
    ? selectCkaStatus(state)
    : undefined;

/** The checks that the customer's products call for, and whether each is in order. */
export const selectAssessments = createSelector(
  [selectW8benState, selectCarState, selectCkaState],
  (w8ben, car, cka) =>
    (
      [
        { kind: 'w8ben', isDone: w8ben },
        { kind: 'car', isDone: car },
        { kind: 'cka', isDone: cka },
      ] as const
    ).filter(({ isDone }) => isDone !== undefined),
);
