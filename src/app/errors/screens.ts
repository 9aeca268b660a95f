import { NO_SWIPE_BACK } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { Routes } from '@/constants/routes';

import { ErrorFallbackScreen } from './ErrorFallbackScreen';
import { NoInternetScreen } from './NoInternetScreen';
import { NotFoundScreen } from './NotFoundScreen';

/** These load with the app: without a connection nothing else would. */
export const errorScreens = {
  [Routes.ERROR_FALLBACK]: { screen: ErrorFallbackScreen, for: 'everybody' },
  [Routes.NO_INTERNET_CONNECTION]: {
    screen: NoInternetScreen,
    for: 'everybody',
    options: NO_SWIPE_BACK,
  },
  [Routes.NOT_FOUND]: { screen: NotFoundScreen, for: 'everybody' },
} satisfies Screens;
