import { useEffect } from 'react';

import { OnboardingFlowTypeVariants } from '@/constants/onboarding';
import type { StepProps } from '@/onboarding/flow/step';
import { logAnalytics } from '@/services/analytics/logEvent';

import { EDIT_EMAIL_EVENTS } from './analytics';
import { EditEmailForm } from './EditEmailForm';
import { editEmailNewTestIds } from './testIds';

const { UNIFIED } = OnboardingFlowTypeVariants;

/** The same in Singapore's managed-portfolio sign-up. */
export function EditEmailNew({ navigateToKYCScreen }: StepProps) {
  useEffect(() => logAnalytics(EDIT_EMAIL_EVENTS.SCREEN_LOAD(UNIFIED)), []);
  return (
    <EditEmailForm
      ids={editEmailNewTestIds}
      navigateToKYCScreen={navigateToKYCScreen}
      onUpdate={() => logAnalytics(EDIT_EMAIL_EVENTS.UPDATE_BUTTON_CLICK(UNIFIED))}
    />
  );
}
