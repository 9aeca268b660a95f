import { useRef } from 'react';

import { useInlineLoader } from '@/app/init/useInlineLoader';
import { step, useSubmit } from '@/app/product/useSubmit';
import { LOADER_TAG } from '@/constants/names';
import type { NavigateToKYCScreen } from '@/onboarding/flow/step';
import { StepKeys } from '@/onboarding/flow/store/steps';
import { useAppDispatch } from '@/store/hooks';
import { patchUpdateKycDetails } from '@/store/user/kycUpdateThunks';

const STEP = { isPortfolioOverViewStepCrossed: true, currentStep: StepKeys.PORTFOLIO_OVERVIEW };

/**
 * The overview as a step of the onboarding, where the portfolio exists already. The portfolio and the step are saved
 * side by side, and the flow goes on only when both are: else the chosen term would be lost unnoticed.
 */
export function useOverviewStep(
  navigateToKYCScreen: NavigateToKYCScreen | undefined,
  options?: { showLoader: boolean },
) {
  const dispatch = useAppDispatch();
  const { submitSteps, isSubmitting } = useSubmit();
  const isStepSaved = useRef(false);
  useInlineLoader(LOADER_TAG.ONBOARDING_PROCEED, isSubmitting);

  const saveStep = async () => {
    if (isStepSaved.current) return;
    await step<unknown>((done, failed) =>
      dispatch(patchUpdateKycDetails(STEP, done, failed, options)),
    );
    isStepSaved.current = true;
  };
  const saveStepWith = (savePortfolio: () => Promise<void>) =>
    submitSteps(
      async () => {
        const both = [savePortfolio(), saveStep()];
        // The button comes back only when neither is under way.
        await Promise.allSettled(both);
        await Promise.all(both);
      },
      { lookAt: null, onDone: () => navigateToKYCScreen?.() },
    );
  return { saveStepWith, isSaving: isSubmitting };
}
