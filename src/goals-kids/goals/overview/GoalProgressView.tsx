/*
 * Shows how a goal is doing: a heading, a sentence on its status, the graph and perhaps a button.
 * The goal and its projection come from the store, and the projection's goalAction decides whether
 * the button leads to investing more, to reviewing the goal, or isn't there. A status without a
 * text of its own gets the one for ON_TRACK, and without a status the sentence is left out.
 */
import { View } from 'react-native';

import { GoalTrackingStatusEnum } from '@/constants/trade';
import { GoalActionEnum } from '@/goals-kids/goals/goalConstants';
import { MY_GOALS_TAB_EVENTS } from '@/goals-kids/goals/goalEvents';
import { useGoalWays } from '@/goals-kids/goals/useGoalWays';
import { selectGoalData, selectGoalProjection } from '@/goals-kids/store/goalSelectors';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { toDecimal } from '@/utils/decimal';

import { GoalGraph } from './GoalGraph';

/** Whether the plan leads to the goal, and what to do if it doesn't. */
export function GoalProgressView() {
  const styles = useStyles();
  const texts = useActTranslations().goal_based_investing;
  const { openBaskets, reviewGoal } = useGoalWays();
  const goal = useAppSelector(selectGoalData);
  const projection = useAppSelector(selectGoalProjection);
  // Without tracking details, or without an action in them, nothing is offered.
  const { goalTrackingStatus, goalAction = GoalActionEnum.NO_ACTION } =
    projection.goalTrackingDetails ?? {};
  // Stays below the hooks, which have to run even when there is no goal yet. The code after it can
  // rely on goal.
  if (!goal) return null;

  const isInvest = goalAction === GoalActionEnum.INVEST;
  // Any action other than INVEST ends up in the review branch. That is enough because canRepair
  // shows the button for INVEST and REVIEW alone.
  const navigateToRepairGoal = () => {
    if (isInvest) {
      logAnalytics(MY_GOALS_TAB_EVENTS.investMoreCtaClick('GOAL_PROGRESS'));
      openBaskets();
    } else {
      logAnalytics(MY_GOALS_TAB_EVENTS.reviewGoalCtaClick());
      reviewGoal?.();
    }
  };
  // Needs both the status and the money. With an amount of 5000, a current value of 5000 counts as
  // reached and 4999 doesn't. A current value that toDecimal gives nothing for counts as not
  // reached, so the usual status text is shown.
  const isReached =
    goalTrackingStatus === GoalTrackingStatusEnum.ON_TRACK &&
    toDecimal(projection.currentValue)?.gte(goal.amount);
  // INVEST is enough by itself, but REVIEW also needs reviewGoal, which may be missing. Without
  // that test there would be a button that does nothing.
  const canRepair = isInvest || (goalAction === GoalActionEnum.REVIEW && reviewGoal);
  return (
    <View style={styles.card}>
      <View style={styles.texts}>
        <ZUITextView role="heading" upperCase variant="Label2-Wide">
          {texts.goal_progress_text}
        </ZUITextView>
        {goalTrackingStatus && (
          <ZUITextView variant="Body2-Reg" color="B03">
            {isReached
              ? texts.reached_text
              : (texts.tracking_texts[goalTrackingStatus] ??
                texts.tracking_texts[GoalTrackingStatusEnum.ON_TRACK])}
          </ZUITextView>
        )}
      </View>
      <GoalGraph {...projection} target={Number(goal.amount)} />
      {canRepair && (
        <ZUIButton uppercase size="medium" variant="outlined" onPress={navigateToRepairGoal}>
          {isInvest ? texts.invest_more_cta : texts.review_goal_cta}
        </ZUIButton>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  card: {
    gap: spacing.s4,
    padding: spacing.s4,
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: colors.materialOutlineVariant,
    backgroundColor: colors.W02,
  },
  texts: { gap: spacing.s1 },
}));
