import { lazy } from 'react';

import type { Screens } from '@/app/navigation/screens.types';
import { Routes } from '@/constants/routes';

const area = () => import('@/wealth/area');

export const catalogueScreens: Screens = {
  [Routes.CHOOSE_PORTFOLIO_NEW]: {
    screen: lazy(async () => ({ default: (await area()).ChoosePortfolioScreen })),
    for: 'customers',
  },
  [Routes.PORTFOLIO_LANDING]: {
    screen: lazy(async () => ({ default: (await area()).PortfolioInformation })),
    for: 'customers',
  },
};
