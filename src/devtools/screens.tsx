import type { NoParams } from '@/app/navigation/routeParams';
import { screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { DEV_ROUTES } from '@/constants/routes';

import { devtools } from './devtools';
import type { UATLoginParams } from './environment/UATLogin';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [DEV_ROUTES.UAT_LOGIN]: UATLoginParams;
    [DEV_ROUTES.NETWORK_LOGGING]: NoParams;
    [DEV_ROUTES.RESOURCES]: NoParams;
    [DEV_ROUTES.SENT_CODES]: NoParams;
    [DEV_ROUTES.AUTOMATED_ONBOARDING]: NoParams;
    [DEV_ROUTES.CATALOGUE]: NoParams;
  }
}

const forEverybody = { for: 'everybody' } as const;

export const devtoolsScreens: Screens = devtools
  ? {
      [DEV_ROUTES.UAT_LOGIN]: screenOf(devtools, 'UATLogin', forEverybody),
      [DEV_ROUTES.NETWORK_LOGGING]: screenOf(devtools, 'NetworkLogging', forEverybody),
      [DEV_ROUTES.RESOURCES]: screenOf(devtools, 'ResourceView', forEverybody),
      [DEV_ROUTES.SENT_CODES]: screenOf(devtools, 'SentCodes', forEverybody),
      [DEV_ROUTES.AUTOMATED_ONBOARDING]: screenOf(devtools, 'AutomatedOnboarding', forEverybody),
      [DEV_ROUTES.CATALOGUE]: screenOf(devtools, 'CatalogueScreen', forEverybody),
    }
  : {};
