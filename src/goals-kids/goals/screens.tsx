import type { NoParams } from '@/app/navigation/routeParams';
import { NO_SWIPE_BACK, screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { ActRoutes } from '@/constants/routes';

import type { GoalSetupParams, GoalSummaryParams, GoalsSuccessParams } from './params';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [ActRoutes.GOALS_SCREEN]: NoParams;
    [ActRoutes.SELECT_GOALS_SCREEN]: NoParams;
    [ActRoutes.GOAL_SETUP]: GoalSetupParams;
    [ActRoutes.GOAL_SUMMARY]: GoalSummaryParams;
    [ActRoutes.GOALS_SUCCESS_SCREEN]: GoalsSuccessParams;
  }
}

const area = () => import('@/goals-kids/area');

export const goalScreens = {
  [ActRoutes.GOALS_SCREEN]: screenOf(area, 'GoalsScreen'),
  [ActRoutes.SELECT_GOALS_SCREEN]: screenOf(area, 'SelectGoalsScreen'),
  [ActRoutes.GOAL_SETUP]: screenOf(area, 'GoalSetupScreen'),
  [ActRoutes.GOAL_SUMMARY]: screenOf(area, 'GoalSummaryScreen'),
  [ActRoutes.GOALS_SUCCESS_SCREEN]: screenOf(area, 'GoalsSuccessScreen', {
    options: NO_SWIPE_BACK,
  }),
} satisfies Screens;
