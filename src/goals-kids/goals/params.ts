/*
 * Says what each goal screen needs to be given when it is opened; screens.tsx ties these types to
 * their routes.
 */
import type { Goal, GoalMeta } from '@/goals-kids/store/goalSlice';

export interface GoalSetupParams {
  /** A template, or the customer's own goal. */
  goal: Goal;
  goalMeta: GoalMeta;
  /**
   * GoalSetupContainer takes a missing value as false, a new goal.
   */
  editExistingGoal?: boolean;
}

export interface GoalSummaryParams {
  goal: Goal;
  editExistingGoal?: boolean;
}

export interface GoalsSuccessParams {
  goal: Goal;
  title: string;
  editExistingGoal?: boolean;
}
