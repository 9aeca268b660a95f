import { KeyboardAvoidingView, Platform } from 'react-native';

import { useParams } from '@/app/navigation/useParams';
import { ActRoutes } from '@/constants/routes';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { GoalSetupContainer } from './set-up/GoalSetupContainer';

export function GoalSetupScreen() {
  const { goal, goalMeta, editExistingGoal } = useParams(ActRoutes.GOAL_SETUP);
  return (
    <KeyboardAvoidingView
      behavior={Platform.OS === 'ios' ? 'padding' : undefined}
      style={{ flex: 1 }}
    >
      <AnimatedBarWrapper showBackButton product={null} title={goalMeta.goalDefaultName}>
        <GoalSetupContainer
          goalMeta={goalMeta}
          selectedGoal={goal}
          editExistingGoal={editExistingGoal}
        />
      </AnimatedBarWrapper>
    </KeyboardAvoidingView>
  );
}
