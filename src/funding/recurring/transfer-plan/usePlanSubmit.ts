import { useInlineLoader } from '@/app/init/useInlineLoader';
import { useSubmit } from '@/app/product/useSubmit';
import type { Failure } from '@/app/request/apiAction';
import { isUnknown } from '@/app/request/outcome';
import { LOADER_TAG } from '@/constants/names';
import { useTranslations } from '@/localisation/context';
import { showToast } from '@/ui/feedback/showToast';

/** The thunks tell of a refusal themselves, but not of an answer that was lost. */
function onRefused(message: string, failure?: Failure) {
  if (isUnknown(failure)) showToast(message, { type: 'error' });
}

/**
 * `useSubmit` for plans and summaries, with the spinner of the footer in use. `isFinishing` keeps it turning after
 * the answer.
 */
export function usePlanSubmit(isOnboardingFlow: boolean, isFinishing = false) {
  const submission = useSubmit();
  const failureText = useTranslations().errors.unknown_error_text;
  useInlineLoader(
    isOnboardingFlow ? LOADER_TAG.ONBOARDING_PROCEED : LOADER_TAG.DASHBOARD_TRANSFER_PLAN_CONFIRM,
    submission.isSubmitting || isFinishing,
  );
  return { ...submission, failureText, onRefused };
}
