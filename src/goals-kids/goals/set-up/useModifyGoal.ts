import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useSubmit } from '@/app/product/useSubmit';
import { catchUp } from '@/app/request/catchUp';
import { GA_STATUS_CODES } from '@/constants/analytics';
import { ActRoutes } from '@/constants/routes';
import { GOAL_SETUP_EVENTS } from '@/goals-kids/goals/goalEvents';
import type { Goal } from '@/goals-kids/store/goalSlice';
import { fetchGoalData, modifyGoal, type ModifyGoalReply } from '@/goals-kids/store/goalThunks';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch } from '@/store/hooks';
import { showActErrorBanner } from '@/store/ui/slice';

/** Asks whether a plan leads to its goal, and saves it. Saving the same goal twice changes nothing. */
export function useModifyGoal(editExistingGoal = false) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { submit, isSubmitting } = useSubmit();
  const showRefusal = (message: string) => void dispatch(showActErrorBanner({ message }));

  const checkGoal = (goal: Goal, onDone: (reply: ModifyGoalReply) => void) =>
    submit<ModifyGoalReply>((done, failed) => dispatch(modifyGoal(true, goal, done, failed)), {
      lookAt: null,
      onDone,
      onRefused: showRefusal,
    });

  const saveGoal = (goal: Goal) =>
    submit<ModifyGoalReply>(
      (done, failed) => {
        const onSaved = (reply: ModifyGoalReply) => {
          dispatch(catchUp(fetchGoalData()));
          done(reply);
        };
        dispatch(modifyGoal(false, goal, onSaved, failed));
      },
      {
        lookAt: null,
        staysBusy: true,
        onDone: ({ goal: saved }) => {
          logAnalytics(GOAL_SETUP_EVENTS.createGoalCtaClick(GA_STATUS_CODES.SUCCESS));
          navigation.navigate(ActRoutes.GOALS_SUCCESS_SCREEN, {
            goal: saved,
            title: saved.name,
            editExistingGoal,
          });
        },
        onRefused: (message) => {
          logAnalytics(GOAL_SETUP_EVENTS.createGoalCtaClick(GA_STATUS_CODES.FAILURE, message));
          showRefusal(message);
        },
      },
    );
  return { checkGoal, saveGoal, isSubmitting };
}
