/*
 * Sends the same props to the unified form or to the regional one, depending on the onboarding
 * that the hook reports.
 */
import { useUnifiedOnboarding } from '@/shared/onboarding/useUnifiedOnboarding';

import type { PersonalDetailsProps } from './DetailsStep';
import { PersonalDetailsForm } from './PersonalDetailsForm';
import { UnifiedPersonalDetails } from './UnifiedPersonalDetails';

/** The step at which customers type who they are. */
export function PersonalDetailsScreen(props: PersonalDetailsProps) {
  const [isUnified] = useUnifiedOnboarding();
  return isUnified ? <UnifiedPersonalDetails {...props} /> : <PersonalDetailsForm {...props} />;
}
