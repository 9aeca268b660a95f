/*
 * Registers the goal screens: which route shows which screen, and what parameters each route
 * takes. All of them go through the same loader, loadGoals, and differ in the name they ask it
 * for.
 */
import type { NoParams } from '@/app/navigation/routeParams';
import { NO_SWIPE_BACK, screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { ActRoutes } from '@/constants/routes';
import { loadGoals } from '@/goals-kids/load';

import type { GoalSetupParams, GoalSummaryParams, GoalsSuccessParams } from './params';

/**
 * Merges these routes into the app's shared RouteParams, so the types live beside the screens they
 * are for. A route added here needs an entry in goalScreens too.
 */
declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [ActRoutes.GOALS_SCREEN]: NoParams;
    [ActRoutes.SELECT_GOALS_SCREEN]: NoParams;
    [ActRoutes.GOAL_SETUP]: GoalSetupParams;
    [ActRoutes.GOAL_SUMMARY]: GoalSummaryParams;
    [ActRoutes.GOALS_SUCCESS_SCREEN]: GoalsSuccessParams;
  }
}

/**
 * With satisfies the entries are checked against Screens while the object keeps its own exact
 * type. The success screen alone gets extra options.
 */
export const goalScreens = {
  [ActRoutes.GOALS_SCREEN]: screenOf(loadGoals, 'GoalsScreen'),
  [ActRoutes.SELECT_GOALS_SCREEN]: screenOf(loadGoals, 'SelectGoalsScreen'),
  [ActRoutes.GOAL_SETUP]: screenOf(loadGoals, 'GoalSetupScreen'),
  [ActRoutes.GOAL_SUMMARY]: screenOf(loadGoals, 'GoalSummaryScreen'),
  [ActRoutes.GOALS_SUCCESS_SCREEN]: screenOf(loadGoals, 'GoalsSuccessScreen', {
    options: NO_SWIPE_BACK,
  }),
} satisfies Screens;
