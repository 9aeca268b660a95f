import { useSubmit } from '@/app/product/useSubmit';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { patchDashboardKycDetails, patchUpdateKycDetails } from '@/store/user/kycUpdateThunks';
import { getFinancialAssessmentData } from '@/store/user/onboardingSelectors';
import type { KycStepPatch } from '@/store/user/records';

/** The answers so far, and the way to add a step's own to them. A step that isn't saved says so and stays. */
export function useQuizAnswer(isDashboardFlow = false) {
  const dispatch = useAppDispatch();
  const stored = useAppSelector(getFinancialAssessmentData);
  const { submit } = useSubmit();
  const patch = isDashboardFlow ? patchDashboardKycDetails : patchUpdateKycDetails;

  function send(step: KycStepPatch, onSaved: () => void) {
    const answers = step.financialAssessment;
    const body = answers ? { ...step, financialAssessment: { ...stored, ...answers } } : step;
    submit<unknown>((done, failed) => dispatch(patch(body, done, failed)), {
      lookAt: null,
      onDone: () => onSaved(),
    });
  }
  return { stored, send };
}
