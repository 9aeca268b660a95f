import { useState } from 'react';

import { SignpassBanner } from '@/onboarding/identity/my-info/SignpassBanner';
import { useAppSelector } from '@/store/hooks';
import { selectMyInfoPersonalDetails } from '@/store/user/onboardingSelectors';

import { DetailsStep, type PersonalDetailsProps } from './DetailsStep';
import { unifiedDefinition } from './personalDetailsStepConfig';

/** The personal details of the onboarding that all products share. */
export function UnifiedPersonalDetails(props: PersonalDetailsProps) {
  const retrieved = useAppSelector(selectMyInfoPersonalDetails);
  // Saving drops the government's data while the step is still in sight.
  const [isRetrieved] = useState(Boolean(retrieved));
  return (
    <DetailsStep
      {...props}
      kind="unified"
      definition={unifiedDefinition}
      above={isRetrieved && <SignpassBanner />}
    />
  );
}
