import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { OnboardingRoutes, Routes } from '@/constants/routes';
import type { NavigateToKYCScreen } from '@/onboarding/flow/step';
import { useAppDispatch } from '@/store/hooks';
import { selectActiveOnboardingScreenRoute } from '@/store/user/onboardingSelectors';

/** Stands in for the flow where a step was opened outside it: on to the step that is next for the account. */
export function useResumeOnboarding(): NavigateToKYCScreen {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  return () => {
    const screen = dispatch((_, getState) => selectActiveOnboardingScreenRoute(getState()));
    if (screen) navigate(OnboardingRoutes.ONBOARDING_CONTAINER, { screen });
    else navigate(Routes.DASHBOARD);
  };
}
