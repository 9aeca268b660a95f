import type { NoParams } from '@/app/navigation/routeParams';
import { screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { Routes } from '@/constants/routes';

import type { StandingInstructionsParams, TransferPlanIntroParams } from './params';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [Routes.StandingInstructions]: StandingInstructionsParams;
    [Routes.FIRST_TRANSFER_DASHBOARD]: NoParams;
    [Routes.TRANSFER_PLAN_INTRO_DASHBOARD]: TransferPlanIntroParams;
  }
}

const area = () => import('@/funding/recurring/area');

export const recurringTransferScreens = {
  [Routes.StandingInstructions]: screenOf(area, 'StandingInstructions'),
  [Routes.FIRST_TRANSFER_DASHBOARD]: screenOf(area, 'FirstTransferDashboard'),
  [Routes.TRANSFER_PLAN_INTRO_DASHBOARD]: screenOf(area, 'TransferPlanIntroDashboard'),
} satisfies Screens;
