import type { Screens } from '@/app/navigation/screens.types';
import { Routes } from '@/constants/routes';

import { LaunchScreen } from './LaunchScreen';

export const startupScreens: Screens = {
  [Routes.SPLASH]: { screen: LaunchScreen, for: 'guests' },
};
