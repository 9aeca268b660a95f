import { lazy } from 'react';

import type { Screens } from '@/app/navigation/screens.types';
import { Routes } from '@/constants/routes';

import { loadHome } from './home';

export const area = () => import('./area');

export const dashboardScreens: Screens = {
  [Routes.DASHBOARD]: {
    screen: lazy(async () => {
      const [{ Dashboard }] = await Promise.all([area(), loadHome()]);
      return { default: Dashboard };
    }),
    for: 'customers',
  },
};
