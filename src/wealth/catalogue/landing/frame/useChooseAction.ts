import { useState } from 'react';

import { navigation } from '@/app/navigation/navigation';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useSocialSignIn } from '@/auth/login/social/useSocialSignIn';
import type { PortfolioType } from '@/constants/portfolios';
import { OnboardingRoutes, Routes } from '@/constants/routes';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch } from '@/store/hooks';
import { clearSuitabilityDetails, setUserOnboardingPortfolio } from '@/store/user/slice';

import { LANDING_EVENTS } from './events';
import type { PortfolioLandingParams } from './params';

type Inputs = Pick<
  PortfolioLandingParams,
  'onSubmit' | 'checkSuitability' | 'insideDashboard' | 'sourceScreen'
>;

/** Where choosing a portfolio on a landing page leads: to the opener, to its creation, or to the sign-up. */
export function useChooseAction({
  onSubmit,
  checkSuitability,
  insideDashboard,
  sourceScreen,
}: Inputs) {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const isSocialSignInOn = useSocialSignIn();
  // Without a check in between, the opener may be creating the portfolio already.
  const [isSubmitting, setSubmitting] = useState(false);

  const navigateToNextScreen = (portfolioType: PortfolioType) => {
    if (isSubmitting) return;
    if (onSubmit) {
      if (!checkSuitability) setSubmitting(true);
      void Promise.resolve(onSubmit(portfolioType)).finally(() => setSubmitting(false));
    } else if (insideDashboard) {
      navigate(Routes.ADD_PORTFOLIO, { portfolioType, sourceScreen, checkSuitability });
    } else {
      logAnalytics(LANDING_EVENTS.choosePortfolio(portfolioType));
      dispatch(setUserOnboardingPortfolio({ type: portfolioType }));
      dispatch(clearSuitabilityDetails());
      navigation.navigate(OnboardingRoutes.ONBOARDING_CONTAINER, {
        screen: isSocialSignInOn
          ? OnboardingRoutes.CHOOSE_SIGNUP_METHOD
          : OnboardingRoutes.CREATE_ACCOUNT,
      });
    }
  };
  return { navigateToNextScreen };
}
