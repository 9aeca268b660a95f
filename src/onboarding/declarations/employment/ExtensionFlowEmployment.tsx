import { useEffect } from 'react';

import { COUNTRIES } from '@/constants/countries';
import { StepKeys } from '@/constants/stepKeys';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useSendStep } from '@/shared/onboarding/useSendStep';
import { useAppDispatch } from '@/store/hooks';
import type { UserDetails } from '@/store/user/records';
import { updateUserProfile } from '@/store/user/slice';
import { addPackage } from '@/ui/testIds';

import type { EmploymentStepProps } from './definition';
import { EmploymentForm } from './EmploymentForm';
import { EXTENSION_FIELDS, EXTENSION_VALIDATIONS } from './EmploymentFormConfig';
import { EXTENSION_EMPLOYMENT_ANALYTICS } from './events';
import { useExtensionDefinition } from './useDefinitions';

const testIds = addPackage({ formProvider: 'br_eex_form_provider' });

/** What the managed portfolios need to know beyond the common onboarding. */
export function ExtensionFlowEmployment({ navigateToKYCScreen, ...page }: EmploymentStepProps) {
  const dispatch = useAppDispatch();
  const { send } = useSendStep(navigateToKYCScreen);
  const definition = useExtensionDefinition(
    EXTENSION_FIELDS[COUNTRIES.SG],
    EXTENSION_VALIDATIONS[COUNTRIES.SG],
  );
  useEffect(() => {
    logAnalytics(EXTENSION_EMPLOYMENT_ANALYTICS.screenLoad);
  }, []);

  const submitDetails = (userDetails: UserDetails) => {
    logAnalytics(EXTENSION_EMPLOYMENT_ANALYTICS.nextClick);
    send(
      { userDetails, currentStep: StepKeys.ADD_EMPLOYMENT_INFORMATION },
      { onSaved: () => dispatch(updateUserProfile({ sourceSrc: 'AdditionalEmploymentDetails' })) },
    );
  };

  return (
    <EmploymentForm
      {...page}
      considerTouchedForError
      definition={definition}
      testID={testIds.formProvider}
      onSubmit={submitDetails}
    />
  );
}
