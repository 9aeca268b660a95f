/*
 * Stacks the parts of a goal's overview tab: progress towards the goal, investing and articles. It
 * passes no props, as each part reads what it needs from the store.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { MY_GOALS_TAB_EVENTS } from '@/goals-kids/goals/goalEvents';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useTheme } from '@/ui/theme/useTheme';

import { ArticlesSection } from './ArticlesSection';
import { GoalProgressView } from './GoalProgressView';
import { InvestmentProgressCard } from './InvestmentProgressCard';

export function GoalOverview() {
  const { spacing } = useTheme();
  // The empty list makes this run once when the tab is mounted, not on each render.
  useEffect(() => logAnalytics(MY_GOALS_TAB_EVENTS.screenLoad('overview_tab')), []);
  return (
    <View style={{ gap: spacing.s4, marginTop: spacing.s, marginHorizontal: spacing.s }}>
      <GoalProgressView />
      <InvestmentProgressCard />
      <ArticlesSection />
    </View>
  );
}
