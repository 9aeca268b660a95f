import type { NoParams } from '@/app/navigation/routeParams';
import { screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { Routes } from '@/constants/routes';

import type {
  AutoInvestDetailsParams,
  AutoInvestListParams,
  AutoInvestSetupParams,
} from './params';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [Routes.AUTO_INVEST_INTRO]: NoParams;
    [Routes.AUTO_INVEST_EXPLORE]: NoParams;
    [Routes.AUTO_INVEST]: AutoInvestSetupParams;
    [Routes.AUTO_INVEST_LIST]: AutoInvestListParams;
    [Routes.AUTO_INVEST_DETAILS]: AutoInvestDetailsParams;
  }
}

const area = () => import('@/funding/recurring/area');

export const autoInvestScreens = {
  [Routes.AUTO_INVEST_INTRO]: screenOf(area, 'AutoInvestFlow'),
  [Routes.AUTO_INVEST_EXPLORE]: screenOf(area, 'AutoInvestExploreScreen'),
  [Routes.AUTO_INVEST]: screenOf(area, 'AutoInvestSetupScreen'),
  [Routes.AUTO_INVEST_LIST]: screenOf(area, 'AutoInvestList'),
  [Routes.AUTO_INVEST_DETAILS]: screenOf(area, 'AutoInvestDetailsScreen'),
} satisfies Screens;
