/*
 * Shows the outcome of the goal's setup under a title from the route's parameters. Once mounted it
 * dispatches `dropRoutes` for the three setup steps, so that the way back doesn't lead through
 * them again.
 */
import { useEffect, useEffectEvent } from 'react';

import { dropRoutes } from '@/app/navigation/dropRoutes';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { ActRoutes } from '@/constants/routes';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { GoalsSuccessContainer } from './set-up/GoalsSuccessContainer';

export function GoalsSuccessScreen() {
  const navigation = useAppNavigation();
  const { goal, title, editExistingGoal } = useParams(ActRoutes.GOALS_SUCCESS_SCREEN);
  // An effect event isn't a dependency, so the effect below can keep its empty list and run on
  // mounting only, while still using the current `navigation`.
  const leaveSetup = useEffectEvent(() =>
    navigation.dispatch(
      dropRoutes(ActRoutes.SELECT_GOALS_SCREEN, ActRoutes.GOAL_SETUP, ActRoutes.GOAL_SUMMARY),
    ),
  );
  useEffect(() => leaveSetup(), []);
  return (
    <AnimatedBarWrapper showBackButton product={null} title={title}>
      <GoalsSuccessContainer goal={goal} editExistingGoal={editExistingGoal} />
    </AnimatedBarWrapper>
  );
}
