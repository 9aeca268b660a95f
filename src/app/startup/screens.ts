import { screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { Routes } from '@/constants/routes';

import { LaunchScreen } from './LaunchScreen';

export const startupScreens = {
  [Routes.SPLASH]: { screen: LaunchScreen, for: 'guests' },
  [Routes.ATT_SCREEN]: screenOf(() => import('./AttScreen'), 'AttScreen', { for: 'everybody' }),
} satisfies Screens;
