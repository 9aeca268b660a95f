import { COUNTRIES } from '@/constants/countries';
import { addPackage } from '@/ui/testIds';

import type { EmploymentContainerProps } from './definition';
import { EmploymentForm } from './EmploymentForm';
import { UNIFIED_FIELDS, UNIFIED_VALIDATIONS } from './EmploymentFormConfig';
import { getUnifiedEmployment } from './employmentRules';
import { useMainDefinition } from './useDefinitions';

const testIds = addPackage({ EMP_CONTAINER: 'unified_emp_container' });

/** The short form of the common onboarding, which leaves the questions about wealth to the products. */
export function UnifiedEmploymentDetails(props: EmploymentContainerProps) {
  const { fields, validations, initialValues, base } = useMainDefinition(
    UNIFIED_FIELDS[COUNTRIES.SG],
    UNIFIED_VALIDATIONS[COUNTRIES.SG],
  );
  return (
    <EmploymentForm
      {...props}
      definition={{ fields, validations, initialValues, base, getEmployment: getUnifiedEmployment }}
      testID={testIds.EMP_CONTAINER}
    />
  );
}
