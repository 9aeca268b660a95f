import type { AnyObjectSchema } from 'yup';

import type { FieldConfig } from '@/forms-charts/form/FastField';
import type { ValueChange } from '@/forms-charts/form/useValueChanges';
import type { StepProps } from '@/onboarding/flow/step';
import type { UserDetails } from '@/store/user/records';

import type { EmploymentInformation } from './employmentRules';

/** What one of the employment forms asks, whichever look it has. */
export interface EmploymentDefinition {
  fields: readonly FieldConfig[];
  validations: AnyObjectSchema;
  initialValues: EmploymentInformation;
  /** What the button waits for besides the rules. */
  isComplete?: (values: EmploymentInformation) => boolean;
  /** The values that follow from a change. */
  getConsequences?: (
    change: ValueChange,
    values: EmploymentInformation,
  ) => Partial<EmploymentInformation> | undefined;
  /** The answers as they are sent. */
  getEmployment: (values: EmploymentInformation) => UserDetails;
  /** They go out within all details on record. */
  base?: UserDetails;
}

export interface EmploymentReport {
  values: EmploymentInformation;
  isValid: boolean;
  /** The employment keys alone, as they would be sent. */
  employment: UserDetails;
}

export interface EmploymentPageProps {
  footer?: StepProps['footer'];
  /** At the start and after every change. */
  onFormValueChange?: (report: EmploymentReport) => void;
  /** False inside a page that scrolls, and has margins, itself. */
  scrollEnabled?: boolean;
  theme?: 'light' | 'dark';
  bgColor?: string;
}

export interface EmploymentContainerProps extends EmploymentPageProps {
  onSubmit: (userDetails: UserDetails) => void;
}

/** A step of the onboarding, or without a footer a part of a page that sends by itself. */
export interface EmploymentStepProps
  extends EmploymentPageProps, Partial<StepProps<{ resetUploadDocuments: boolean }>> {}
