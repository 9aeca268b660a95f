import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useLoad } from '@/app/request/useLoad';
import { ActRoutes } from '@/constants/routes';
import { GOAL_TYPE_SELECTION_EVENTS as EVENTS } from '@/goals-kids/goals/goalEvents';
import type { Goal } from '@/goals-kids/store/goalSlice';
import { fetchGoalTemplates, type GoalTemplatesReply } from '@/goals-kids/store/goalThunks';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch } from '@/store/hooks';
import { showActErrorBanner } from '@/store/ui/slice';
import { RadioGroup } from '@/ui/controls/RadioGroup';
import { FullScreenLoader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { useLargeText } from '@/ui/hooks/useLargeText';
import { AppImage } from '@/ui/images/AppImage';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUISurface } from '@/ui/surfaces/ZUISurface';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const testIDs = {
  CONTAINER: 'container',
  GOAL_SELECT_CTA: 'goal_select_cta',
  NEXT_PRESS_CTA: 'next_press_cta',
};

/** What the customer invests for. */
export function SelectGoalsContainer() {
  const styles = useStyles();
  const isTextLarge = useLargeText();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const texts = useActTranslations().select_goals_screen;
  const [selected, setSelected] = useState<Goal>();
  const { data, isLoading, retry } = useLoad<GoalTemplatesReply>((done, failed) =>
    dispatch(
      fetchGoalTemplates(done, () => {
        dispatch(showActErrorBanner());
        failed();
      }),
    ),
  );
  useEffect(() => logAnalytics(EVENTS.screenLoad()), []);

  if (isLoading) return <FullScreenLoader theme="at" />;
  if (!data) return <LoadFailed onRetry={retry} />;

  const metaOf = ({ type }: Goal) =>
    data.goalsMetaResponse.find(({ goalType }) => goalType === type)?.goalMeta;
  // Without its scales nobody could set one up.
  const templates = data.goals.filter(metaOf);
  const select = (goal: Goal) => {
    if (goal.type === selected?.type) return setSelected(undefined);
    logAnalytics(EVENTS.goalTypeClick(goal.name));
    setSelected(goal);
  };
  const openSetup = () => {
    const goalMeta = selected && metaOf(selected);
    if (!goalMeta) return;
    logAnalytics(EVENTS.nextButtonClick());
    navigation.navigate(ActRoutes.GOAL_SETUP, { goal: selected, goalMeta });
  };

  return (
    <View testID={testIDs.CONTAINER} style={styles.page}>
      <View style={styles.texts}>
        <ZUITextView role="heading" variant="Price4-Reg">
          {texts.title}
        </ZUITextView>
        <ZUITextView color="B03">{texts.subtitle}</ZUITextView>
      </View>
      <RadioGroup aria-label={texts.title} style={styles.grid}>
        {templates.map((goal) => {
          const isSelected = goal.type === selected?.type;
          return (
            <ZUISurface
              key={goal.type}
              role="radio"
              aria-checked={isSelected}
              elevation={2}
              throttleTime={0}
              testID={testIDs.GOAL_SELECT_CTA}
              style={[styles.tile, isTextLarge && styles.whole, isSelected && styles.selected]}
              onPress={() => select(goal)}
            >
              <AppImage source={{ uri: goal.url }} contentFit="cover" style={styles.picture} />
              <ZUITextView variant="Sub3-Semi" color={isSelected ? 'B07' : 'B01'}>
                {goal.name}
              </ZUITextView>
            </ZUISurface>
          );
        })}
      </RadioGroup>
      <View style={styles.footer}>
        <ZUITextView variant="Caption1-Reg" color="B03" style={styles.centred}>
          {texts.bottom_text}
        </ZUITextView>
        <ZUIButton
          uppercase
          disabled={!selected}
          testID={testIDs.NEXT_PRESS_CTA}
          onPress={openSetup}
        >
          {texts.button_text}
        </ZUIButton>
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  page: { flexGrow: 1, gap: spacing.s6, padding: spacing.s4 },
  texts: { gap: spacing.s1 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s4 },
  tile: {
    flexBasis: '40%',
    flexGrow: 1,
    alignItems: 'center',
    gap: spacing.s3,
    paddingBottom: spacing.s3,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: colors.W02,
  },
  whole: { flexBasis: '100%' },
  selected: { borderColor: colors.B07 },
  picture: { width: '100%', height: 104 },
  footer: { gap: spacing.s4, marginTop: 'auto' },
  centred: { textAlign: 'center' },
}));
