/*
 * Lays out the page of an existing goal: its card, a button to add investments, and two tabs with
 * the overview and the linked investments, in a list that can be pulled to refresh. One `sheet`
 * state ties them together, since the card, the button and the investments tab only set it and
 * GoalSheets shows what it names. The scroll offset goes up to the page's bar as a shared value.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useAnimatedScrollHandler, useDerivedValue, useSharedValue } from 'react-native-reanimated';

import type { Load } from '@/app/request/useLoad';
import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { MY_GOALS_TAB_EVENTS } from '@/goals-kids/goals/goalEvents';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITabBar } from '@/ui/tabs/ZUITabBar';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { RefreshableList } from '@/ui/wrappers/RefreshableList';

import { GoalCard } from './card/GoalCard';
import { ic_add_investment } from './goalIcons';
import { type GoalSheet, GoalSheets } from './GoalSheets';
import { GoalsPage } from './GoalsPage';
import { LinkedInvestments } from './linked/LinkedInvestments';
import { GoalOverview } from './overview/GoalOverview';

/** The goal, its progress and what counts towards it. */
export function GoalsContainer({ load }: { load: Load }) {
  const styles = useStyles();
  const texts = useActTranslations().goals_screen;
  const offsetY = useSharedValue(0);
  // Runs on the UI thread and writes to a shared value, so scrolling doesn't render this component
  // again.
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => offsetY.set(contentOffset.y));
  const [index, setIndex] = useState(0);
  // The tab bar takes its position as a shared value. Deriving it from the state keeps the two in
  // step; it goes straight from 0 to 1, as there is no pager to swipe.
  const position = useDerivedValue(() => index);
  // Undefined while all sheets are closed, which is how the page starts.
  const [sheet, setSheet] = useState<GoalSheet>();
  // The order counts: the panel below shows the overview at index 0 and the linked investments
  // otherwise, and takes its label from the same entry.
  const routes = [
    { key: 'overview', title: texts.overview_tab },
    { key: 'investments', title: texts.investments_tab },
  ];
  return (
    <GoalsPage offsetY={offsetY}>
      <RefreshableList
        animated
        scrollEventThrottle={16}
        refreshing={load.isRefreshing}
        contentContainerStyle={styles.content}
        onScroll={onScroll}
        onRefresh={load.refresh}
      >
        <GoalCard
          showDetailedInfo
          onPress={() => {
            // The press comes from the edit button in the card, since `showDetailedInfo` makes the
            // card itself a plain view.
            logAnalytics(MY_GOALS_TAB_EVENTS.editMyGoalCardClick());
            setSheet('manage');
          }}
        />
        <AnimatedRipple
          role="button"
          aria-label={undefined}
          style={styles.add}
          onPress={() => {
            // The investments tab opens the same sheet through `onLink`, but this event is logged
            // only for the button.
            logAnalytics(MY_GOALS_TAB_EVENTS.addInvestmentCtaClick());
            setSheet('add');
          }}
        >
          <ZUIIcon source={ic_add_investment} size={22} color="B07" />
          <ZUITextView variant="Sub3-Semi" style={styles.addText}>
            {texts.add_investments_cta}
          </ZUITextView>
          <ZUIIcon source={CaretRight} size={12} color="B07" />
        </AnimatedRipple>
        <ZUITabBar
          capitalizeLabel={false}
          navigationState={{ index, routes }}
          position={position}
          jumpTo={(key) => setIndex(routes.findIndex((route) => route.key === key))}
        />
        <View role="tabpanel" aria-label={routes[index]?.title}>
          {index === 0 ? (
            <GoalOverview />
          ) : (
            <LinkedInvestments onLink={() => setSheet('add')} onUnlink={() => setSheet('unlink')} />
          )}
        </View>
      </RefreshableList>
      <GoalSheets sheet={sheet} onSheetChange={setSheet} />
    </GoalsPage>
  );
}

/**
 * `flexGrow` lets the content fill the list even when it is shorter than the screen. `addText`
 * takes the free width, which pushes the caret to the far end of the button.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  content: { flexGrow: 1, paddingTop: spacing.s3, paddingBottom: spacing.s8 },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    minHeight: 48,
    marginVertical: spacing.s3,
    marginHorizontal: spacing.s4,
    paddingHorizontal: spacing.s4,
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: colors.materialOutlineVariant,
    backgroundColor: colors.W02,
  },
  addText: { flex: 1 },
}));
