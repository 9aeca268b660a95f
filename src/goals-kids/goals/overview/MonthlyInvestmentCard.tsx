/*
 * Works out this month's figures from the store and hands them to ProgressInfoBanner to draw. The
 * month's tracking status sets the colour of the bar and whether there is a button for investing
 * more. Pressing it logs the click and opens the baskets.
 */
import { GoalTrackingStatusEnum } from '@/constants/trade';
import { getProgress } from '@/goals-kids/goals/card/goalFigures';
import { MY_GOALS_TAB_EVENTS } from '@/goals-kids/goals/goalEvents';
import { useGoalWays } from '@/goals-kids/goals/useGoalWays';
import { selectGoalData, selectGoalProjection } from '@/goals-kids/store/goalSelectors';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import type { ColorName } from '@/ui/theme/tokens';
import { useTheme } from '@/ui/theme/useTheme';
import { toDecimal } from '@/utils/decimal';

import { ProgressInfoBanner } from './ProgressInfoBanner';

/**
 * Holds names of theme colours, which are looked up in the current theme during rendering. The
 * Record type makes a new status a type error until it has a colour here.
 */
const statusColors: Record<GoalTrackingStatusEnum, ColorName> = {
  ON_TRACK: 'GR02',
  OFF_TRACK: 'R02',
  INTERMEDIATE: 'systemWarningWarning',
};

/** What was invested this month, against the plan. */
export function MonthlyInvestmentCard() {
  const { colors } = useTheme();
  const texts = useActTranslations().goal_based_investing;
  const { openBaskets } = useGoalWays();
  // May be missing. The target is then shown as 0, and getProgress is called without a plan to
  // measure against.
  const goal = useAppSelector(selectGoalData);
  const { contributionMadeThisMonth, goalTrackingDetails: tracking } =
    useAppSelector(selectGoalProjection);
  // No status counts as ON_TRACK, which gives that colour and an empty btnText, so
  // ActionInfoBanner leaves out the button. A contribution of -200, or none at all, becomes 0
  // below, so neither the bar nor the figures go under zero.
  const status = tracking?.monthlyInvestmentTrackingStatus ?? GoalTrackingStatusEnum.ON_TRACK;
  // More may have been sold than bought.
  const value = Math.max(0, toDecimal(contributionMadeThisMonth)?.toNumber() ?? 0);
  return (
    <ProgressInfoBanner
      title={texts.monthly_progress_text}
      progress={getProgress(value, goal?.monthlyInvestment)}
      color={colors[statusColors[status] ?? statusColors.ON_TRACK]}
      value={value}
      target={goal?.monthlyInvestment ?? 0}
      caption={texts.saved_so_far_caption_text}
      alertText={tracking?.alertText}
      info={tracking?.monthlyInvestmentTrackingStatusDisplayText ?? ''}
      btnText={status === GoalTrackingStatusEnum.ON_TRACK ? '' : texts.invest_more_cta}
      onPress={() => {
        // The button in GoalProgressView logs the same event with GOAL_PROGRESS, so this argument
        // is what tells the two apart.
        logAnalytics(MY_GOALS_TAB_EVENTS.investMoreCtaClick('MONTHLY_PROGRESS'));
        openBaskets();
      }}
      infoType="goal_monthly_progress"
      onToolTipPress={() => logAnalytics(MY_GOALS_TAB_EVENTS.monthlyProgressTooltipClick())}
    />
  );
}
