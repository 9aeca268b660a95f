import type { StepProps } from '@/onboarding/flow/step';
import type { Look } from '@/wealth/create/recommender/look';

/** What the onboarding and the dashboard's screens give a step of the recommender. */
export interface QuizStepProps extends Pick<StepProps, 'navigateToKYCScreen'> {
  /** The customer has an account already; the onboarding leaves it out. */
  isDashboardFlow?: boolean;
  theme?: Look;
  /** Without it the step draws none. */
  footer?: StepProps['footer'];
}
