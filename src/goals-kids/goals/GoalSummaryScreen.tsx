/*
 * Shows the summary of the goal handed over in the route's parameters, under a bar titled with the
 * goal's own name, and passes on whether an existing goal is edited.
 */
import { useParams } from '@/app/navigation/useParams';
import { ActRoutes } from '@/constants/routes';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { GoalSummaryContainer } from './set-up/GoalSummaryContainer';

export function GoalSummaryScreen() {
  const { goal, editExistingGoal } = useParams(ActRoutes.GOAL_SUMMARY);
  return (
    <AnimatedBarWrapper showBackButton product={null} title={goal.name}>
      <GoalSummaryContainer goal={goal} editExistingGoal={editExistingGoal} />
    </AnimatedBarWrapper>
  );
}
