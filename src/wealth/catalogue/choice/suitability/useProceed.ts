import { useInlineLoader } from '@/app/init/useInlineLoader';
import { useSubmit } from '@/app/product/useSubmit';
import { LOADER_TAG } from '@/constants/names';
import type { NavigateToKYCScreen } from '@/onboarding/flow/step';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  getPendingPortfolio,
  selectIsManagedOnboardingCompleted,
} from '@/store/user/onboardingSelectors';
import type { PendingPortfolio } from '@/store/user/records';
import { useSuccessPause } from '@/ui/hooks/useSuccessPause';
import { getIsAIPortfolio, getIsProtectedPortfolio } from '@/utils/portfolios';
import type { SuitabilityParams } from '@/wealth/catalogue/choice/params';

import { saveSuitabilityStep } from './saveSuitabilityStep';
import { useNextScreen } from './useNextScreen';

/** In what the designs differ. */
export interface Proceeding {
  successTime?: number;
  /** Sends the portfolio also when the account remembers it already. */
  alwaysStores?: boolean;
}

interface Outcome {
  chosen: PendingPortfolio;
  isSuitable: boolean;
  params: SuitabilityParams;
  navigateToKYCScreen: NavigateToKYCScreen;
}

/** Goes on with the chosen portfolio: once, and only while the customer is still on the step. */
export function useProceed(
  { chosen, isSuitable, params, navigateToKYCScreen }: Outcome,
  { successTime = 2_000, alwaysStores = false }: Proceeding = {},
) {
  const dispatch = useAppDispatch();
  const isOnboarded = useAppSelector(selectIsManagedOnboardingCompleted);
  const stored = useAppSelector(getPendingPortfolio);
  const { navigateToNextScreen, isCreating } = useNextScreen(chosen, params, isSuitable);
  const { submitSteps, isSubmitting } = useSubmit();
  useInlineLoader(LOADER_TAG.ONBOARDING_PROCEED, isSubmitting);

  const goOn = () => {
    if (isOnboarded) navigateToNextScreen();
    else navigateToKYCScreen({ navScreenProps: { isPortfolioSuitable: true } });
  };
  const [isSuccessShown, showSuccess] = useSuccessPause(successTime, goOn);

  const onProceed = (skipModal = false) => {
    if (isSuccessShown || isCreating) return;
    const succeed = () => (skipModal ? goOn() : showSuccess());
    if (isOnboarded) return succeed();
    const isStored =
      !alwaysStores &&
      stored?.type === chosen.type &&
      (stored.theme ?? null) === chosen.theme &&
      !getIsProtectedPortfolio(chosen.type) &&
      !getIsAIPortfolio(chosen.type);
    submitSteps(() => dispatch(saveSuitabilityStep(isStored ? undefined : chosen)), {
      lookAt: null,
      onDone: succeed,
    });
  };
  return { onProceed, isSuccessShown, isBusy: isSubmitting || isCreating };
}
