/*
 * The details under review are chosen from the store, and the two ways out of the screen are
 * handled: confirming them or switching to typed ones. Both ways go through send of useSendStep,
 * and the changes to the store wait in the onSaved callbacks. The state of the question sheet is
 * kept here too, and it is frozen while a request is under way.
 */
import { createSelector } from '@reduxjs/toolkit';
import { useEffect, useState } from 'react';

import { getOvraCountryCodes } from '@/app/init/store/countrySelectors';
import { DetailsOption } from '@/constants/onboarding';
import { StepKeys } from '@/constants/stepKeys';
import { withTaxNumber } from '@/onboarding/declarations/tax/taxRecords';
import type { NavigateToKYCScreen } from '@/onboarding/flow/step';
import { REVIEW_EVENTS } from '@/onboarding/identity/my-info/events';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useSendStep } from '@/shared/onboarding/useSendStep';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';
import {
  getMyInfoExtraData,
  getUserDetails,
  selectMyInfoPersonalDetails,
} from '@/store/user/onboardingSelectors';
import type { UserDetails } from '@/store/user/records';
import { updateUserInfoData, updateUserProfile } from '@/store/user/slice';
import { updateUserPersonalDetailsData } from '@/store/user/transforms';
import { getCountryNameWithCountryCode } from '@/utils/countryNames';

/** What has just been retrieved, else what the server has kept. The government may name countries by their codes. */
const selectDetails = createSelector(
  [
    selectMyInfoPersonalDetails,
    getUserDetails,
    (state: RootState) => getOvraCountryCodes(state, 'CITIZENSHIP'),
    (state: RootState) => getOvraCountryCodes(state),
  ],
  (retrieved, stored, citizenships, countries): UserDetails => {
    // The spread gives an object even if nothing is stored, so callers can read fields from it
    // without a check.
    if (!retrieved) return { ...stored };
    const { citizenship, country } = retrieved;
    // A country or citizenship is converted only if it is there; the others are left as retrieved.
    return {
      ...retrieved,
      ...(citizenship && { citizenship: getCountryNameWithCountryCode(citizenship, citizenships) }),
      ...(country && { country: getCountryNameWithCountryCode(country, countries) }),
    };
  },
);

/** The government's details are confirmed as they are, or given up for typed ones. */
export function useReview(navigateToKYCScreen: NavigateToKYCScreen) {
  const dispatch = useAppDispatch();
  const userDetails = useAppSelector(selectDetails);
  const stored = useAppSelector(getUserDetails);
  const hasExtraData = useAppSelector(getMyInfoExtraData) ?? false;
  const { send, isSending } = useSendStep(navigateToKYCScreen);
  const [isAsking, setAsking] = useState(false);
  useEffect(() => logAnalytics(REVIEW_EVENTS.screenLoad), []);

  function sendData(names?: Pick<UserDetails, 'firstName' | 'lastName'>) {
    // The names come last and so win over those retrieved. The result is fixed before sending, so
    // the store later gets exactly what was sent.
    const confirmed = withTaxNumber({ ...userDetails, ...names }, stored);
    const onSaved = () => {
      dispatch(updateUserInfoData({ userDetails: confirmed }));
      dispatch(updateUserProfile({ sourceSrc: 'PersonalDetails', myInfoData: null, ...names }));
      logAnalytics(REVIEW_EVENTS.continueSuccess(hasExtraData));
    };
    // The account is known by the legal names from here on.
    send(
      { currentStep: StepKeys.BASIC_INFORMATION, userDetails: confirmed },
      { onSaved, refreshUserInfo: Boolean(names) },
    );
  }

  function askToEdit() {
    // The same check stands in cancelEdit and handleEditDetails: during a request the sheet can't
    // be opened, closed or confirmed a second time.
    if (isSending) return;
    setAsking(true);
    logAnalytics(REVIEW_EVENTS.editClick);
    logAnalytics(REVIEW_EVENTS.editSheetLoad);
  }

  function cancelEdit() {
    if (isSending) return;
    setAsking(false);
    logAnalytics(REVIEW_EVENTS.editCancelClick);
  }

  function handleEditDetails() {
    if (isSending) return;
    logAnalytics(REVIEW_EVENTS.editConfirmationClick);
    // The sheet closes only here. After a refusal it stays open, and the customer can confirm
    // again.
    const onSaved = () => {
      setAsking(false);
      dispatch(updateUserProfile({ detailsOption: DetailsOption.MANUAL }));
      dispatch(updateUserPersonalDetailsData(userDetails));
    };
    // The first step is sent once more with the manual option, since that is where the road was
    // chosen.
    send(
      { currentStep: StepKeys.GET_STARTED, detailsOption: DetailsOption.MANUAL },
      { button: 'none', navScreenProps: { resetData: false, isMyInfo: false }, onSaved },
    );
  }

  return { userDetails, sendData, isSending, isAsking, askToEdit, cancelEdit, handleEditDetails };
}
