import type { NoParams } from '@/app/navigation/routeParams';
import { NO_SWIPE_BACK, screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { Routes } from '@/constants/routes';
import { loadGoals } from '@/goals-kids/load';

import type {
  AddChildParams,
  KidsPortfolioSuccessParams,
  KidsSelectPortfolioParams,
  ManageFamilyParams,
  TagChildParams,
} from './params';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [Routes.KIDS_INTRO]: NoParams;
    [Routes.KIDS_SELECT_PORTFOLIO]: KidsSelectPortfolioParams;
    [Routes.ADD_CHILD_SCREEN]: AddChildParams;
    [Routes.TAG_CHILD_SCREEN]: TagChildParams;
    [Routes.MANAGE_FAMILY_SCREEN]: ManageFamilyParams;
    [Routes.KIDS_PORTFOLIO_SUCCESS]: KidsPortfolioSuccessParams;
  }
}

export const kidsScreens = {
  [Routes.KIDS_INTRO]: screenOf(loadGoals, 'KidsIntro'),
  [Routes.KIDS_SELECT_PORTFOLIO]: screenOf(loadGoals, 'KidsSelectPortfolioScreen'),
  // Leaving may be asked about first.
  [Routes.ADD_CHILD_SCREEN]: screenOf(loadGoals, 'AddChildScreen', { options: NO_SWIPE_BACK }),
  [Routes.TAG_CHILD_SCREEN]: screenOf(loadGoals, 'TagChildScreen', { options: NO_SWIPE_BACK }),
  [Routes.MANAGE_FAMILY_SCREEN]: screenOf(loadGoals, 'ManageFamilyScreen'),
  [Routes.KIDS_PORTFOLIO_SUCCESS]: screenOf(loadGoals, 'KidsPortfolioSuccessScreen', {
    options: NO_SWIPE_BACK,
  }),
} satisfies Screens;
