import { useLocale } from '@/localisation/context';
import type { EmploymentContainerProps } from '@/onboarding/declarations/employment/definition';
import { learnMoreClick } from '@/onboarding/declarations/employment/events';
import { useMainDefinition } from '@/onboarding/declarations/employment/useDefinitions';

import { EmploymentForm } from './EmploymentForm';
import { FIELDS, VALIDATIONS } from './formConfig';

/** All questions about job and money, in every region. */
export function EmploymentDetailsContainer(props: EmploymentContainerProps) {
  const { appCountry } = useLocale();
  const definition = useMainDefinition(FIELDS[appCountry], VALIDATIONS[appCountry]);
  return <EmploymentForm {...props} definition={definition} learnMoreEvent={learnMoreClick()} />;
}
