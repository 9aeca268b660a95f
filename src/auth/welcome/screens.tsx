import type { NoParams } from '@/app/navigation/routeParams';
import { screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import type { ProductEnum } from '@/constants/products';
import { OnboardingRoutes, Routes } from '@/constants/routes';

import { WelcomeScreen } from './WelcomeScreen';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [Routes.APP_INTRO]: NoParams;
    [OnboardingRoutes.PRODUCT_WALKTHROUGH]: { product?: ProductEnum };
  }
}

const walkthrough = () => import('./walkthrough/area');

export const welcomeScreens = {
  // The first thing that a guest sees loads with the app itself.
  [Routes.APP_INTRO]: { screen: WelcomeScreen, for: 'guests' },
  [OnboardingRoutes.PRODUCT_WALKTHROUGH]: screenOf(walkthrough, 'ProductWalkthroughPage', {
    for: 'guests',
  }),
} satisfies Screens;
