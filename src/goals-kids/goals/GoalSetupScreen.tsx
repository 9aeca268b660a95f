/*
 * Wraps the goal form in a bar titled with the goal kind's default name, and in room for the
 * keyboard. The goal, its kind and whether an existing goal is edited come from the route's
 * parameters and are passed on unchanged.
 */
import { useParams } from '@/app/navigation/useParams';
import { ActRoutes } from '@/constants/routes';
import { KeyboardSpace } from '@/ui/modals/KeyboardSpace';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { GoalSetupContainer } from './set-up/GoalSetupContainer';

export function GoalSetupScreen() {
  const { goal, goalMeta, editExistingGoal } = useParams(ActRoutes.GOAL_SETUP);
  return (
    <KeyboardSpace style={{ flex: 1 }}>
      <AnimatedBarWrapper showBackButton product={null} title={goalMeta.goalDefaultName}>
        <GoalSetupContainer
          goalMeta={goalMeta}
          selectedGoal={goal}
          editExistingGoal={editExistingGoal}
        />
      </AnimatedBarWrapper>
    </KeyboardSpace>
  );
}
