import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';

import { useInlineLoader } from '@/app/init/useInlineLoader';
import { useSubmit } from '@/app/product/useSubmit';
import { LOADER_TAG } from '@/constants/names';
import type { NavigateToKYCScreen } from '@/onboarding/flow/step';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  getPendingPortfolio,
  selectIsWealthOnboardingCompleted,
} from '@/store/user/onboardingSelectors';
import type { PendingPortfolio } from '@/store/user/records';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { getIsAIPortfolio, getIsProtectedPortfolio } from '@/utils/portfolios';
import type { SuitabilityParams } from '@/wealth/catalogue/choice/params';

import { saveSuitabilityStep } from './saveSuitabilityStep';
import { useNextScreen } from './useNextScreen';

const SUCCESS_TIME = 2_000;

interface Outcome {
  chosen: PendingPortfolio;
  isSuitable: boolean;
  params: SuitabilityParams;
  navigateToKYCScreen: NavigateToKYCScreen;
}

/** Goes on with the chosen portfolio: once, and only while the customer is still on the step. */
export function useProceed({ chosen, isSuitable, params, navigateToKYCScreen }: Outcome) {
  const dispatch = useAppDispatch();
  const isOnboarded = useAppSelector(selectIsWealthOnboardingCompleted);
  const stored = useAppSelector(getPendingPortfolio);
  const { navigateToNextScreen, isCreating } = useNextScreen(chosen, params, isSuitable);
  const { submitSteps, isSubmitting } = useSubmit();
  const [isSuccessShown, setSuccessShown] = useState(false);
  useInlineLoader(LOADER_TAG.ONBOARDING_PROCEED, isSubmitting);

  const goOn = () => {
    if (isOnboarded) navigateToNextScreen();
    else navigateToKYCScreen({ navScreenProps: { isPortfolioSuitable: true } });
  };
  const onSuccessOver = useEffectEvent(goOn);
  useEffect(() => {
    if (!isSuccessShown) return;
    const timer = setTimeout(() => {
      setSuccessShown(false);
      onSuccessOver();
    }, SUCCESS_TIME);
    return () => clearTimeout(timer);
  }, [isSuccessShown]);
  useBackHandler(() => true, isSuccessShown);
  // A link or a notification may open another screen meanwhile.
  useFocusEffect(useCallback(() => () => setSuccessShown(false), []));

  const onProceed = (skipModal = false) => {
    if (isSuccessShown || isCreating) return;
    const succeed = () => (skipModal ? goOn() : setSuccessShown(true));
    if (isOnboarded) return succeed();
    const isStored =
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
