import type { NoParams } from '@/app/navigation/routeParams';
import { screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { Routes } from '@/constants/routes';
import { loadRecurring } from '@/funding/recurring/load';

import type { StandingInstructionsParams, TransferPlanIntroParams } from './params';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [Routes.StandingInstructions]: StandingInstructionsParams;
    [Routes.FIRST_TRANSFER_DASHBOARD]: NoParams;
    [Routes.TRANSFER_PLAN_INTRO_DASHBOARD]: TransferPlanIntroParams;
  }
}

export const recurringTransferScreens = {
  [Routes.StandingInstructions]: screenOf(loadRecurring, 'StandingInstructions'),
  [Routes.FIRST_TRANSFER_DASHBOARD]: screenOf(loadRecurring, 'FirstTransferDashboard'),
  [Routes.TRANSFER_PLAN_INTRO_DASHBOARD]: screenOf(loadRecurring, 'TransferPlanIntroDashboard'),
} satisfies Screens;
