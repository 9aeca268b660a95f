import { lazy } from 'react';

import type { Screens } from '@/app/navigation/screens.types';
import { Routes } from '@/constants/routes';

export const area = () => import('./area');

export const dashboardScreens: Screens = {
  [Routes.DASHBOARD]: {
    screen: lazy(async () => {
      // Its first tab is in the home's file: both load at once.
      const [{ Dashboard }] = await Promise.all([area(), import('@/home/area')]);
      return { default: Dashboard };
    }),
    for: 'customers',
  },
};
