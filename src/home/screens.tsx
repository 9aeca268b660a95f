import { lazy } from 'react';

import type { Screens } from '@/app/navigation/screens.types';
import { ActRoutes, Routes } from '@/constants/routes';

const area = () => import('@/home/area');

/** What the tabs of the homes lead to. */
export const homeScreens: Screens = {
  [ActRoutes.NOTIFICATIONS]: {
    screen: lazy(async () => ({ default: (await area()).NotificationsScreen })),
    for: 'customers',
  },
  // Both are tabs too; from elsewhere they open with a way back.
  [Routes.MENU]: {
    screen: lazy(async () => ({ default: (await area()).MenuScreen })),
    for: 'customers',
    initialParams: { showBackButton: true },
  },
  [Routes.ADVISE]: {
    screen: lazy(async () => ({ default: (await area()).ConnectPageWithHeader })),
    for: 'customers',
  },
  [Routes.PORTFOLIO_CARDS]: {
    screen: lazy(async () => ({ default: (await area()).PortfolioCardsScreen })),
    for: 'customers',
  },
};
