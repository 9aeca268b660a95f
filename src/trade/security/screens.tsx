import { lazy } from 'react';

import type { Screens } from '@/app/navigation/screens.types';
import { ActRoutes } from '@/constants/routes';

const area = () => import('@/trade/area');

export const securityScreens: Screens = {
  [ActRoutes.STOCK_DETAILS]: {
    screen: lazy(async () => ({ default: (await area()).SecurityScreen })),
    for: 'customers',
    initialParams: { country: 'US', ticker: 'AAPL' },
  },
};
