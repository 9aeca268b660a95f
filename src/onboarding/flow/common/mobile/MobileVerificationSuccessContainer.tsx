import { useFlowTypeLabel } from '@/onboarding/flow/common/useFlowTypeLabel';
import type { StepProps } from '@/onboarding/flow/step';

import { MOBILE_EVENTS } from './events';
import { MobileVerificationSuccess } from './MobileVerificationSuccess';

/** For whoever comes back to the step after the number was verified. */
export function MobileVerificationSuccessContainer(props: StepProps) {
  const loadEvent = MOBILE_EVENTS.VERIFIED_PAGE_LOAD(useFlowTypeLabel());
  return <MobileVerificationSuccess {...props} loadEvent={loadEvent} />;
}
