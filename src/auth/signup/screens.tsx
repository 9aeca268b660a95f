import { type ComponentType, lazy } from 'react';

import type { Screens } from '@/app/navigation/screens.types';
import { OnboardingRoutes, type RouteName } from '@/constants/routes';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    /** The step to begin with, and its parameters. */
    [OnboardingRoutes.ONBOARDING_CONTAINER]: { screen?: RouteName; params?: object };
  }
}

/** The steps of opening an account stand inside one screen. Some of them aren't there yet. */
export const signUpScreens = (loadUnbuiltStep: () => Promise<ComponentType>): Screens => ({
  [OnboardingRoutes.ONBOARDING_CONTAINER]: {
    screen: lazy(async () => {
      const [{ OnboardingContainer }, unbuiltStep] = await Promise.all([
        import('@/auth/area'),
        loadUnbuiltStep(),
      ]);
      return { default: () => <OnboardingContainer unbuiltStep={unbuiltStep} /> };
    }),
    for: 'everybody',
  },
});
