import { useState } from 'react';

import { step } from '@/app/product/useSubmit';
import type { Failure } from '@/app/request/apiAction';
import { API_STATUS } from '@/constants/apiStatus';
import { COUNTRIES } from '@/constants/countries';
import { KYC_SOURCE_MOBILE } from '@/constants/onboarding';
import { StepKeys } from '@/constants/stepKeys';
import { useLocale } from '@/localisation/context';
import { withTaxNumber } from '@/onboarding/declarations/tax/taxRecords';
import type { NavigateToKYCScreen } from '@/onboarding/flow/step';
import { numbered } from '@/services/analytics/eventTable';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useFeatureToggle } from '@/services/features/useFeatureToggle';
import { isForeigner } from '@/shared/onboarding/regions';
import { useSendStep } from '@/shared/onboarding/useSendStep';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchUserInfoData } from '@/store/user/accountThunks';
import { patchUpdateKycDetails } from '@/store/user/kycUpdateThunks';
import { getUserDetails } from '@/store/user/onboardingSelectors';
import type { KycAnswer, UserDetails } from '@/store/user/records';
import { getProfile } from '@/store/user/selectors';
import { updateUserInfoData, updateUserProfile } from '@/store/user/slice';
import { updateUserPersonalDetailsData } from '@/store/user/transforms';
import { showToast } from '@/ui/feedback/showToast';

import type { DetailsValues, PersonalDetailsDefinition } from './definition';
import type { FormControls } from './DetailsForm';
import { withBlanks } from './rules/payloadParts';
import { getIdentityNumberField } from './rules/submission';
import { useHeldDetails } from './useHeldDetails';

export type FormKind = 'unified' | 'standard' | 'older';

const NEXT_CLICK = [
  'personal_detail_clicks',
  'next_click',
  numbered('Manual', 'Redirected to Section 3'),
  'KYC myinfo next click',
  'KYC myinfo next click successfully',
] as const;

/** How the typed details are saved, in all three forms. */
export function useDetailsStep(
  kind: FormKind,
  definition: PersonalDetailsDefinition,
  navigateToKYCScreen?: NavigateToKYCScreen,
) {
  const dispatch = useAppDispatch();
  const { appCountry, countryName } = useLocale();
  const { isEnabled } = useFeatureToggle();
  const { sendSteps } = useSendStep(navigateToKYCScreen);
  const stored = useAppSelector(getUserDetails);
  const { myInfoData } = useAppSelector(getProfile);
  const held = useHeldDetails();
  const [rejection, setRejection] = useState({ visible: false, message: '', hasCode: false });

  const partialData = held.isHeld;
  const isOlder = kind === 'older';
  const isSingapore = appCountry === COUNTRIES.SG;
  const isMyInfoData = Boolean(myInfoData);
  const hasPartialInfo = isEnabled('partialUserInfo');

  const getPayload = (values: DetailsValues) => {
    const partial = partialData && Boolean(myInfoData?.userDetails?.partial);
    const typed = withBlanks(values, definition.getInitialValues(held), definition.optional);
    const { userDetails } = definition.getPayloadValues(
      { ...stored, ...typed, ...(hasPartialInfo && { partial }) },
      { countryName, isMyInfoData },
    );
    return { userDetails: withTaxNumber(userDetails, stored) };
  };

  function onSuccessCall(userDetails: UserDetails) {
    dispatch(
      updateUserProfile({
        sourceSrc: 'EditPersonalDetail',
        myInfoData: null,
        ...(hasPartialInfo && { partialData }),
      }),
    );
    if (kind !== 'unified') dispatch(updateUserInfoData({ userDetails }));
    // Australia sends no address with its document: the one on record stays.
    dispatch(updateUserPersonalDetailsData({ ...stored, ...userDetails }));
    if (kind === 'standard' || (isOlder && appCountry === COUNTRIES.HK))
      dispatch(fetchUserInfoData());
    logAnalytics(NEXT_CLICK);
  }

  /** What was refused isn't kept: later steps send what the store has, and would bring it on record. */
  function onFailureCall(
    userDetails: UserDetails,
    form: FormControls,
    message: string,
    failure?: Failure,
  ) {
    const isRejected = String(failure?.response?.status) === API_STATUS.INCORRECT_REQ;
    if (!isRejected) return showToast(message, { type: 'error' });
    const code = failure?.response?.data?.code;
    const field = getIdentityNumberField({ userDetails }, appCountry);
    const isAboutNumber = code === API_STATUS.INVALID_IDENTITY_NUMBER;
    if (isAboutNumber && field) {
      if (kind === 'unified') form.scrollToTop();
      else form.scrollToMarked();
      form.setErrors({ [field]: message });
      return form.setTouched({ [field]: true });
    }
    setRejection({ visible: true, message, hasCode: code !== undefined });
  }

  function submitDetails(values: DetailsValues, form: FormControls) {
    // A foreigner's document shows no address in Singapore.
    const dropsConfirmation = isSingapore && isForeigner(values.residentialStatus);
    if (dropsConfirmation) form.setValues({ confirmResidentialAddress: false });
    const { userDetails } = getPayload(
      dropsConfirmation && isOlder ? { ...values, confirmResidentialAddress: false } : values,
    );
    const currentStep = isSingapore ? StepKeys.BASIC_INFORMATION : StepKeys.IDENTITY_INFORMATION;
    const body = { currentStep, userDetails, kycSource: KYC_SOURCE_MOBILE } as const;
    sendSteps(
      () =>
        step<KycAnswer>((done, failed) =>
          dispatch(patchUpdateKycDetails(body, done, failed, { showLoader: isOlder })),
        ),
      {
        button: isOlder ? 'none' : 'primary',
        // Documents on record don't prove details that replace the government's.
        navScreenProps: { resetUploadDocuments: isMyInfoData },
        onSaved: () => onSuccessCall(userDetails),
        onRefused: (message, failure) => onFailureCall(userDetails, form, message, failure),
      },
    );
  }

  return {
    getPayload,
    submitDetails,
    rejection,
    closeRejection: () => setRejection({ ...rejection, visible: false }),
  };
}
