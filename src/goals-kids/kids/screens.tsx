import type { NoParams } from '@/app/navigation/routeParams';
import { NO_SWIPE_BACK, screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { Routes } from '@/constants/routes';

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

const area = () => import('@/goals-kids/area');

export const kidsScreens = {
  [Routes.KIDS_INTRO]: screenOf(area, 'KidsIntro'),
  [Routes.KIDS_SELECT_PORTFOLIO]: screenOf(area, 'KidsSelectPortfolioScreen'),
  // Leaving may be asked about first.
  [Routes.ADD_CHILD_SCREEN]: screenOf(area, 'AddChildScreen', { options: NO_SWIPE_BACK }),
  [Routes.TAG_CHILD_SCREEN]: screenOf(area, 'TagChildScreen', { options: NO_SWIPE_BACK }),
  [Routes.MANAGE_FAMILY_SCREEN]: screenOf(area, 'ManageFamilyScreen'),
  [Routes.KIDS_PORTFOLIO_SUCCESS]: screenOf(area, 'KidsPortfolioSuccessScreen', {
    options: NO_SWIPE_BACK,
  }),
} satisfies Screens;
