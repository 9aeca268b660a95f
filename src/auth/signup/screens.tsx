import { type ComponentType, lazy } from 'react';

import type { Screens } from '@/app/navigation/screens.types';
import { OnboardingRoutes, type RouteName } from '@/constants/routes';
import type { ContainerProps } from '@/onboarding/flow/StepStack';
import { useAppSelector } from '@/store/hooks';
import { getIsUserAuthenticated } from '@/store/ui/selectors';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    /** The step to begin with, and its parameters. */
    [OnboardingRoutes.ONBOARDING_CONTAINER]: { screen?: RouteName; params?: object };
  }
}

/** The steps of opening an account stand inside one screen. Some of them aren't there yet. */
export function signUpScreens(loadUnbuiltStep: () => Promise<ComponentType>): Screens {
  const containerOf = (load: () => Promise<ComponentType<ContainerProps>>) =>
    lazy(async () => {
      const [Container, unbuiltStep] = await Promise.all([load(), loadUnbuiltStep()]);
      return { default: () => <Container unbuiltStep={unbuiltStep} /> };
    });
  // A guest doesn't load the customer's steps.
  const Guest = containerOf(async () => (await import('@/auth/area')).GuestOnboarding);
  const Customer = containerOf(async () => (await import('@/onboarding/area')).CustomerOnboarding);
  const OnboardingScreen = () =>
    useAppSelector(getIsUserAuthenticated) ? <Customer /> : <Guest />;
  return {
    [OnboardingRoutes.ONBOARDING_CONTAINER]: { screen: OnboardingScreen, for: 'everybody' },
  };
}
