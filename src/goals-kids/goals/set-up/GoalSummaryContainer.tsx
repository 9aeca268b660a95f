import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import type { Goal } from '@/goals-kids/store/goalSlice';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { FullScreenLoader } from '@/ui/feedback/Loader';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { QuickTipBanner } from './QuickTipBanner';
import { useGoalRows } from './useGoalRows';
import { useModifyGoal } from './useModifyGoal';

const testIDs = addPackage({
  BANNER: 'BANNER',
  CREATE_GOAL_CTA: 'CREATE_GOAL_CTA',
  BACK_CTA: 'BACK_CTA',
  LOADER: 'LOADER',
  CONTAINER: 'CONTAINER',
});

interface GoalSummaryContainerProps {
  goal: Goal;
  editExistingGoal?: boolean;
}

/** The plan once more, before it is saved. */
export function GoalSummaryContainer({
  goal,
  editExistingGoal = false,
}: GoalSummaryContainerProps) {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const { summary_screen: texts, rate_text } = useActTranslations().goal_based_investing;
  const { items, rates } = useGoalRows(goal);
  const { saveGoal, isSubmitting } = useModifyGoal(editExistingGoal);
  return (
    <View testID={testIDs.CONTAINER} style={styles.page}>
      <ZUITextView color="B03">{texts.on_track_text}</ZUITextView>
      {items.map(({ data, value }) => (
        <View key={data} style={[styles.box, styles.row]}>
          <ZUITextView color="B03" style={styles.label}>
            {data}
          </ZUITextView>
          <ZUITextView variant="Sub3-Semi" style={styles.figures}>
            {value}
          </ZUITextView>
        </View>
      ))}
      <ZUIDivider color="B05" />
      {rates.map(({ data, value }) => (
        <View key={data} style={styles.row}>
          <ZUITextView variant="Caption1-Reg" color="B03" style={styles.label}>
            {data}
          </ZUITextView>
          <ZUITextView variant="Caption1-Semi" style={styles.figures}>
            {interpolate(rate_text, { value })}
          </ZUITextView>
        </View>
      ))}
      <QuickTipBanner
        title={texts.disclaimer_title}
        description={texts.disclaimer_text}
        testID={testIDs.BANNER}
      />
      <View style={styles.buttons}>
        <ZUIButton uppercase testID={testIDs.CREATE_GOAL_CTA} onPress={() => saveGoal(goal)}>
          {editExistingGoal ? texts.save_cta : texts.create_cta}
        </ZUIButton>
        <ZUITextButton
          testID={testIDs.BACK_CTA}
          containerStyle={styles.back}
          hitSlop={10}
          onPress={navigation.goBack}
        >
          {texts.back_cta}
        </ZUITextButton>
      </View>
      {isSubmitting && <FullScreenLoader theme="at" testID={testIDs.LOADER} />}
    </View>
  );
}

const useStyles = makeStyles(({ colors, fonts, radius, spacing }) => ({
  page: { flexGrow: 1, gap: spacing.s3, padding: spacing.s4 },
  box: {
    padding: spacing.s4,
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: colors.materialOutlineVariant,
    backgroundColor: colors.W02,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  label: { flex: 1 },
  figures: fonts.figures,
  buttons: { gap: spacing.s4, marginTop: 'auto', paddingTop: spacing.s4 },
  back: { alignSelf: 'center' },
}));
