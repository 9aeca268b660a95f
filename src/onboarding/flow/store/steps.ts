import type { ValueOf } from '@/constants/valueOf';
import type { ColorName } from '@/ui/theme/tokens';

export { type StepKey, StepKeys } from '@/constants/stepKeys';

export const ONBOARDING_STEP_STATUS = {
  ACTIVE: 'ACTIVE',
  COMPLETE: 'COMPLETED',
  INCOMPLETE: 'INCOMPLETE',
  /** Done and closed, such as everything before a signed contract. */
  BLOCK: 'BLOCKED',
} as const;
export type OnboardingStepStatus = ValueOf<typeof ONBOARDING_STEP_STATUS>;

type StatusColors = Record<OnboardingStepStatus, ColorName>;

/** The dot of a step. */
export const STATUS_COLORS: StatusColors = {
  ACTIVE: 'primaryPrimary',
  COMPLETED: 'systemPositivePositive',
  INCOMPLETE: 'neutralOutlineVariant',
  BLOCKED: 'systemPositiveOutline',
};
/** The line from a step to the next one. */
export const STATUS_CONNECTOR_COLORS: StatusColors = {
  ACTIVE: 'neutralOutlineVariant',
  COMPLETED: 'systemPositiveOutline',
  INCOMPLETE: 'neutralOutlineVariant',
  BLOCKED: 'systemPositiveOutline',
};
export const STATUS_TEXT_COLORS: StatusColors = {
  ACTIVE: 'primaryOnSurface',
  COMPLETED: 'materialOnSurface',
  INCOMPLETE: 'neutralOnSurface',
  BLOCKED: 'neutralOnSurface',
};
