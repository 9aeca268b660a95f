import { COUNTRIES } from '@/constants/countries';
import { useLocale } from '@/localisation/context';

import type { EmploymentContainerProps } from './definition';
import { EmploymentForm } from './EmploymentForm';
import { FIELDS, VALIDATIONS } from './EmploymentFormConfig';
import { useMainDefinition } from './useDefinitions';

/** All questions about job and money, in Singapore and Hong Kong. */
export function EmploymentDetailsContainer(props: EmploymentContainerProps) {
  const region = useLocale().appCountry === COUNTRIES.HK ? COUNTRIES.HK : COUNTRIES.SG;
  const definition = useMainDefinition(FIELDS[region], VALIDATIONS[region]);
  return <EmploymentForm {...props} definition={definition} />;
}
