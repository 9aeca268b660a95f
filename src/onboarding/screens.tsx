import { screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { OnboardingRoutes } from '@/constants/routes';

import type { SingPassParams } from './identity/my-info/authorisation/SingPass';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [OnboardingRoutes.SINGPASS]: SingPassParams;
  }
}

const area = () => import('./area');

export const onboardingScreens: Screens = {
  [OnboardingRoutes.SINGPASS]: screenOf(area, 'SingPass'),
};
