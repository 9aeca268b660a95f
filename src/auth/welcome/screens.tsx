import { lazy } from 'react';

import type { Screens } from '@/app/navigation/screens.types';
import { OnboardingRoutes, Routes } from '@/constants/routes';

import { WelcomeScreen } from './WelcomeScreen';

export const welcomeScreens: Screens = {
  // The first thing that a guest sees loads with the app itself.
  [Routes.APP_INTRO]: { screen: WelcomeScreen, for: 'guests' },
  [OnboardingRoutes.PRODUCT_WALKTHROUGH]: {
    screen: lazy(async () => ({
      default: (await import('./walkthrough/ProductWalkthroughPage')).ProductWalkthroughPage,
    })),
    for: 'guests',
  },
};
