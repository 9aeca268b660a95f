import { screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { Routes } from '@/constants/routes';
import { loadRecurring } from '@/funding/recurring/load';

import type {
  AutoInvestDetailsParams,
  AutoInvestIntroParams,
  AutoInvestListParams,
  AutoInvestSetupParams,
} from './params';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [Routes.AUTO_INVEST_INTRO]: AutoInvestIntroParams;
    [Routes.AUTO_INVEST_EXPLORE]: AutoInvestIntroParams;
    [Routes.AUTO_INVEST]: AutoInvestSetupParams;
    [Routes.AUTO_INVEST_LIST]: AutoInvestListParams;
    [Routes.AUTO_INVEST_DETAILS]: AutoInvestDetailsParams;
  }
}

export const autoInvestScreens = {
  [Routes.AUTO_INVEST_INTRO]: screenOf(loadRecurring, 'AutoInvestFlow'),
  [Routes.AUTO_INVEST_EXPLORE]: screenOf(loadRecurring, 'AutoInvestExploreScreen'),
  [Routes.AUTO_INVEST]: screenOf(loadRecurring, 'AutoInvestSetupScreen'),
  [Routes.AUTO_INVEST_LIST]: screenOf(loadRecurring, 'AutoInvestList'),
  [Routes.AUTO_INVEST_DETAILS]: screenOf(loadRecurring, 'AutoInvestDetailsScreen'),
} satisfies Screens;
