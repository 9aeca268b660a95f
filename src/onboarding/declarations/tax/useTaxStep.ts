import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { step } from '@/app/product/useSubmit';
import type { Failure } from '@/app/request/apiAction';
import { API_STATUS } from '@/constants/apiStatus';
import { COUNTRIES } from '@/constants/countries';
import { DetailsOption, OnboardingFlowTypeVariants } from '@/constants/onboarding';
import { StepKeys } from '@/constants/stepKeys';
import { useLocale } from '@/localisation/context';
import { getUnifiedLabel } from '@/localisation/text';
import type { StepProps } from '@/onboarding/flow/step';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useSendStep } from '@/shared/onboarding/useSendStep';
import { useUnifiedOnboarding } from '@/shared/onboarding/useUnifiedOnboarding';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import {
  getUserDetails,
  selectDetailsOption,
  selectIsTINNotRequired,
  selectOnboardingFlowType,
} from '@/store/user/onboardingSelectors';
import type { KycStepPatch } from '@/store/user/records';
import { showToast } from '@/ui/feedback/showToast';

import { getTaxEvents } from './events';
import type { TaxSetting, TaxValues } from './residencies';
import { getPayloadValues } from './taxRecords';

export interface TaxInfoProps extends Pick<StepProps, 'navigateToKYCScreen' | 'footer'> {
  /** In place of the onboarding's update. */
  submitAction?: (
    update: KycStepPatch,
    onSuccess: () => void,
    onFailure: (failure: Failure) => void,
  ) => AppThunk;
  /** An open account corrects its tax information. */
  isRemediationPopup?: boolean;
}

const TAX_REFUSALS: readonly unknown[] = [
  API_STATUS.INVALID_TAX_INFO_ERROR_CODE,
  API_STATUS.INVALID_TIN_ERROR_CODE,
];

/** The rules in force for this customer, and how the answers are sent. */
export function useTaxStep(
  { navigateToKYCScreen, submitAction, isRemediationPopup = false }: TaxInfoProps,
  design: 'older' | 'newer',
) {
  const dispatch = useAppDispatch();
  const { appCountry: region } = useLocale();
  const userDetails = useAppSelector(getUserDetails);
  const detailsOption = useAppSelector(selectDetailsOption);
  const flowType = useAppSelector(selectOnboardingFlowType);
  const isTINNotRequired = useAppSelector(selectIsTINNotRequired);
  const [isUnifiedOnboardingEnabled] = useUnifiedOnboarding();
  const { sendSteps, save } = useSendStep(navigateToKYCScreen);
  // The message outlives its pop-up, which takes a moment to slide away.
  const [notice, setNotice] = useState<{ visible: boolean; msg?: string }>({ visible: false });
  const isUpdated = useRef(false);

  const isNewer = design === 'newer';
  const setting: TaxSetting = {
    region,
    userDetails,
    isRemediationPopup,
    isMyInfo: detailsOption === DetailsOption.MY_INFO,
    isUnified: isNewer && isUnifiedOnboardingEnabled && region === COUNTRIES.SG,
    insistsOnTin: isNewer && !isTINNotRequired && (isRemediationPopup || region !== COUNTRIES.HK),
  };

  const events = getTaxEvents(
    isNewer ? getUnifiedLabel(flowType ?? OnboardingFlowTypeVariants.DEFAULT) : [],
  );
  const logLoad = useEffectEvent(() => logAnalytics(events.SCREEN_LOAD));
  useEffect(() => logLoad(), []);

  function submitDetails(values: TaxValues) {
    if (isUpdated.current) return;
    const update = {
      userDetails: { ...userDetails, taxInformation: getPayloadValues(values, setting) },
      currentStep: StepKeys.TAX_RESIDENCY,
    };
    sendSteps<unknown>(
      () =>
        submitAction
          ? step<void>((done, failed) => dispatch(submitAction(update, done, failed)))
          : save(update),
      {
        onSaved: () => {
          isUpdated.current = isRemediationPopup;
          logAnalytics(events.TAX_INFORMATION_SUCCESS);
        },
        onRefused: (msg, failure) => {
          if (TAX_REFUSALS.includes(failure?.response?.data?.code))
            setNotice({ visible: true, msg });
          else showToast(msg, { type: 'error' });
          logAnalytics(events.TAX_INFORMATION_FAILURE);
        },
      },
    );
  }

  return {
    setting,
    submitDetails,
    /** The server's refusal; without a message, that a number is mandatory. */
    notice: { ...notice, onDismiss: () => setNotice({ ...notice, visible: false }) },
    showTinMandatory: () => setNotice({ visible: true }),
  };
}
