import { useInlineLoader } from '@/app/init/useInlineLoader';
import { useSubmit } from '@/app/product/useSubmit';
import { LOADER_TAG } from '@/constants/names';

/**
 * `useSubmit` for plans and summaries, with the spinner of the footer in use. `isFinishing` keeps it turning after
 * the answer.
 */
export function usePlanSubmit(isOnboardingFlow: boolean, isFinishing = false) {
  const submission = useSubmit();
  useInlineLoader(
    isOnboardingFlow ? LOADER_TAG.ONBOARDING_PROCEED : LOADER_TAG.DASHBOARD_TRANSFER_PLAN_CONFIRM,
    submission.isSubmitting || isFinishing,
  );
  return submission;
}
