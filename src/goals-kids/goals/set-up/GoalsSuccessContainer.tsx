import { useEffect } from 'react';
import { View } from 'react-native';

import { goalImages } from '@/goals-kids/goals/card/goalImages';
import { GOAL_SUCCESS_EVENTS as EVENTS } from '@/goals-kids/goals/goalEvents';
import { useGoalWays } from '@/goals-kids/goals/useGoalWays';
import type { Goal } from '@/goals-kids/store/goalSlice';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { Announced } from '@/ui/feedback/Announced';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { useGoalRows } from './useGoalRows';

const testIDs = {
  CONTAINER: 'container',
  LINK_INVESTMENT_CTA: 'link_investment_cta',
  SELECT_INVESTMENT_CTA: 'select_investment_cta',
};

interface GoalsSuccessContainerProps {
  goal: Goal;
  editExistingGoal?: boolean;
}

/** The goal is saved. Next, the customer can invest for it. */
export function GoalsSuccessContainer({
  goal,
  editExistingGoal = false,
}: GoalsSuccessContainerProps) {
  const styles = useStyles();
  const { success_screen: texts, rate_text } = useActTranslations().goal_based_investing;
  const { openBaskets, openMarkets } = useGoalWays();
  const { items, rates } = useGoalRows(goal);
  useEffect(() => logAnalytics(EVENTS.screenLoad()), []);

  const renderSuccessItems = ({ data, value }: (typeof items)[number]) => (
    <View key={data} style={styles.row}>
      <ZUITextView variant="Body2-Reg" color="B03" style={styles.label}>
        {data}
      </ZUITextView>
      <ZUITextView variant="Sub3-Semi" style={styles.figures}>
        {value}
      </ZUITextView>
    </View>
  );
  const renderFooterItems = ({ data, value }: (typeof rates)[number]) => (
    <View key={data} style={styles.row}>
      <ZUITextView variant="Caption2-Reg" color="B03" style={styles.label}>
        {data}
      </ZUITextView>
      <ZUITextView variant="Caption2-Semi" style={styles.figures}>
        {interpolate(rate_text, { value })}
      </ZUITextView>
    </View>
  );
  const renderFooter = () => (
    <>
      <ZUIDivider color="B05" />
      {rates.map(renderFooterItems)}
    </>
  );

  return (
    <View testID={testIDs.CONTAINER} style={styles.page}>
      <View style={styles.head}>
        <View style={styles.picture}>
          <ZUIIcon source={goalImages[goal.type]} size={86} color="B07" />
        </View>
        <Announced>
          <ZUITextView variant="Price4-Reg" style={styles.centred}>
            {editExistingGoal ? texts.saved_title : texts.title}
          </ZUITextView>
        </Announced>
      </View>
      {items.map(renderSuccessItems)}
      {renderFooter()}
      <View style={styles.footer}>
        <ZUITextView variant="Caption1-Reg" color="B03" style={styles.centred}>
          {interpolate(texts.description, { name: goal.name })}
        </ZUITextView>
        <ZUIButton
          uppercase
          testID={testIDs.SELECT_INVESTMENT_CTA}
          onPress={() => {
            logAnalytics(EVENTS.smartBasketCtaClick());
            openBaskets(goal.duration.value);
          }}
        >
          {texts.smart_baskets_cta}
        </ZUIButton>
        <ZUIButton
          uppercase
          variant="outlined"
          testID={testIDs.LINK_INVESTMENT_CTA}
          onPress={() => {
            logAnalytics(EVENTS.otherAssetsCtaClick());
            openMarkets();
          }}
        >
          {texts.other_assets_cta}
        </ZUIButton>
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ colors, fonts, radius, spacing }) => ({
  page: { flexGrow: 1, gap: spacing.s4, padding: spacing.s4 },
  head: { alignItems: 'center', gap: spacing.s4, paddingBottom: spacing.s3 },
  picture: {
    width: 120,
    height: 120,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.max,
    backgroundColor: colors.primaryContainerLow,
  },
  centred: { textAlign: 'center' },
  row: { flexDirection: 'row', gap: spacing.s3 },
  label: { flex: 1 },
  figures: fonts.figures,
  footer: { gap: spacing.s3, marginTop: 'auto', paddingTop: spacing.s4 },
}));
