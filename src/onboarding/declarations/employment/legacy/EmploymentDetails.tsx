import type { EmploymentStepProps } from '@/onboarding/declarations/employment/definition';
import { useEmploymentStep } from '@/onboarding/declarations/employment/useEmploymentStep';

import { EmploymentDetailsContainer } from './EmploymentDetailsContainer';

export function EmploymentDetails({ navigateToKYCScreen, route, ...page }: EmploymentStepProps) {
  const sendData = useEmploymentStep({ navigateToKYCScreen, route });
  return <EmploymentDetailsContainer {...page} onSubmit={sendData} />;
}
