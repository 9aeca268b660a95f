import { lazy } from 'react';

import type { Screens } from '@/app/navigation/screens.types';
import { Routes } from '@/constants/routes';

export const area = () => import('./area');

export const dashboardScreens: Screens = {
  [Routes.DASHBOARD]: {
    screen: lazy(async () => ({ default: (await area()).Dashboard })),
    for: 'customers',
  },
};
