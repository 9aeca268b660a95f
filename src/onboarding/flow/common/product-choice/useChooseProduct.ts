import { useState } from 'react';

import { UserFlags } from '@/constants/flags';
import type { NavigateToKYCScreen } from '@/onboarding/flow/step';
import { StepKeys } from '@/onboarding/flow/store/steps';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useSendStep } from '@/shared/onboarding/useSendStep';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { navigateToActOnboardingScreen } from '@/store/user/kycThunks';
import { putUserAccountMetadata } from '@/store/user/metadataThunks';
import { selectIsWeathOnboardingStarted } from '@/store/user/onboardingSelectors';
import { selectIsAtOnboardingStarted } from '@/store/user/selectors';
import { setOnboardingProduct } from '@/store/user/slice';

import { MANAGED, type Offer } from './offers';

/** Begins the account with a product. `page` says in the event where it was chosen. */
export function useChooseProduct(navigateToKYCScreen: NavigateToKYCScreen, page: string) {
  const dispatch = useAppDispatch();
  const { sendSteps, save, isSending } = useSendStep();
  const hasBegunManaged = useAppSelector(selectIsWeathOnboardingStarted);
  const hasBegunBrokerage = useAppSelector(selectIsAtOnboardingStarted);
  const [chosen, setChosen] = useState<Offer>();

  const choose = (offer: Offer) => {
    const hasBegun = offer === MANAGED ? hasBegunManaged : hasBegunBrokerage;
    const saveChoice = () => {
      setChosen(offer);
      logAnalytics(offer.click(page));
      // The update, and all after it, is sent for the side that was visited last.
      dispatch(setOnboardingProduct(offer.product));
      dispatch(putUserAccountMetadata({ [UserFlags.LAST_VISITED_PRODUCT]: offer.product }));
      return save({ currentStep: StepKeys.PRODUCT_SELECTION });
    };
    sendSteps(saveChoice, {
      button: 'none',
      refreshUserInfo: true,
      onSaved: ({ accountSetupStatus: steps }) => {
        if (!hasBegun) logAnalytics(offer.signup);
        logAnalytics(offer.select);
        // Who has begun with the brokerage and thinks again is on a road without this step.
        if (Array.isArray(steps) && steps.some(({ key }) => key === StepKeys.PRODUCT_SELECTION))
          navigateToKYCScreen();
        else dispatch(navigateToActOnboardingScreen());
      },
    });
  };
  return { choose, sending: isSending ? chosen : undefined };
}
