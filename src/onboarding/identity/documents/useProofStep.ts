import type { ComponentType } from 'react';

import type { NavigateToKYCScreen, StepFooterProps } from '@/onboarding/flow/step';
import type { DocTheme } from '@/onboarding/identity/upload/uploadThemes';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useSendStep } from '@/shared/onboarding/useSendStep';
import { useAppSelector } from '@/store/hooks';
import {
  selectDocuments,
  selectMyInfoPersonalDetails,
  selectOnboardingFlowType,
  selectUserIdentityInformation,
  selectUserResidentialInformation,
} from '@/store/user/onboardingSelectors';
import type { KycStepPatch } from '@/store/user/records';

import { type ProofEvents, UPLOAD_DOCUMENT_EVENTS } from './documentEvents';
import { useDocumentsShown } from './useDocumentsShown';

/** What the onboarding or the home gives a step for one proof. */
export interface ProofStepProps {
  navigateToKYCScreen?: NavigateToKYCScreen;
  /** After sending, where there is no onboarding to go on with. */
  onSuccess?: () => void;
  footer?: ComponentType<StepFooterProps>;
  bannerText?: string;
  /** False leaves the stored documents out of the form. */
  docsPrefilled?: boolean;
  theme?: DocTheme;
  scrollEnabled?: boolean;
}

/** What is known about the customer, and how the step sends and logs. */
export function useProofStep(
  events: ProofEvents,
  { navigateToKYCScreen, onSuccess, docsPrefilled = true }: ProofStepProps,
) {
  const { send } = useSendStep(navigateToKYCScreen);
  const flow = useAppSelector(selectOnboardingFlowType) ?? '';
  const stored = useAppSelector(selectDocuments);
  const identity = useAppSelector(selectUserIdentityInformation);
  const residence = useAppSelector(selectUserResidentialInformation);
  const government = useAppSelector(selectMyInfoPersonalDetails);
  useDocumentsShown(events.screenLoad(flow));

  const onSaved = () => {
    if (!navigateToKYCScreen) onSuccess?.();
    logAnalytics(UPLOAD_DOCUMENT_EVENTS.wealthKycSubmitted);
  };
  return {
    stored,
    prefill: (docsPrefilled && stored) || {},
    identity,
    residence,
    government,
    log: (event: keyof ProofEvents) => logAnalytics(events[event](flow)),
    submit: (body: KycStepPatch, options?: Parameters<typeof send>[1]) =>
      send(body, { ...options, onSaved }),
    putOff: (body: KycStepPatch) => send({ documents: {}, ...body }, { button: 'secondary' }),
  };
}
