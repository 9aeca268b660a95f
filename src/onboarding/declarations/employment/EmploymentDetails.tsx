import { useUnifiedOnboarding } from '@/shared/onboarding/useUnifiedOnboarding';

import type { EmploymentStepProps } from './definition';
import { EmploymentDetailsContainer } from './EmploymentDetailsContainer';
import { UnifiedEmploymentDetails } from './UnifiedEmploymentDetails';
import { useEmploymentStep } from './useEmploymentStep';

export function EmploymentDetails({ navigateToKYCScreen, route, ...page }: EmploymentStepProps) {
  const [isUnified] = useUnifiedOnboarding();
  const sendData = useEmploymentStep({ navigateToKYCScreen, route });
  const Container = isUnified ? UnifiedEmploymentDetails : EmploymentDetailsContainer;
  return <Container {...page} onSubmit={sendData} />;
}
