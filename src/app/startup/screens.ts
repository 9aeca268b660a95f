import type { Screens } from '@/app/navigation/screens.types';
import { Routes } from '@/constants/routes';

import { AttScreen } from './AttScreen';
import { LaunchScreen } from './LaunchScreen';

export const startupScreens = {
  [Routes.SPLASH]: { screen: LaunchScreen, for: 'guests' },
  [Routes.ATT_SCREEN]: { screen: AttScreen, for: 'everybody' },
} satisfies Screens;
