/*
 * Draws the goal as a card in one of three forms: an invitation while there is no goal, a summary
 * that can be pressed as a whole, and a detailed card with its own edit button. The figures come
 * from useGoalData, which joins the goal in the store with live prices. The summary and the
 * detailed card share one `content` and differ in what wraps it and in a few of its parts.
 * DetailView adds the target, the horizon and the monthly amount.
 */
import { View } from 'react-native';

import { HoldingChangeText } from '@/forms-charts/graph/HoldingChangeText';
import { useGoalCurrencySymbol } from '@/forms-charts/graph/useGoalCurrencySymbol';
import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { ic_modify } from '@/goals-kids/goals/goalIcons';
import { useGoalFormats } from '@/goals-kids/goals/useGoalFormats';
import { selectGoalProjection } from '@/goals-kids/store/goalSelectors';
import type { Goal } from '@/goals-kids/store/goalSlice';
import { formatCurrencyWithNegative } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { getDateInMonthYear } from '@/localisation/dates';
import { useAppSelector } from '@/store/hooks';
import { useLargeText } from '@/ui/hooks/useLargeText';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { lightColors } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

import { goalImages, NoGoalDrawing } from './goalImages';
import { Info } from './Info';
import { ProgressBar } from './ProgressBar';
import { useGoalData } from './useGoalData';

/**
 * The invitation and both forms of the goal's card share CARD, so this id alone doesn't tell which
 * one is shown. DETAIL_VIEW exists only with `showDetailedInfo`.
 */
const testIDs = addPackage({ CARD: 'card', ICON: 'icon', DETAIL_VIEW: 'detail_view' });

interface GoalCardProps {
  /**
   * Chooses the colours of a card with a goal. The invitation is light either way.
   */
  lightTheme?: boolean;
  /** With it the card only shows, and has a button to edit the goal. */
  showDetailedInfo?: boolean;
  /**
   * Called by the whole card, by the edit button if `showDetailedInfo` is set, or by the
   * invitation if there is no goal.
   */
  onPress: () => void;
}

/** The account's goal and how far it has come, or an invitation to set one. */
export function GoalCard({ lightTheme = false, showDetailedInfo = false, onPress }: GoalCardProps) {
  const styles = useStyles();
  // With large text the name may take as many lines as it needs, instead of being cut after two.
  const isTextLarge = useLargeText();
  const symbol = useGoalCurrencySymbol();
  const { goals_screen, goal_based_investing: texts } = useActTranslations();
  const { goalInfo, status } = useGoalData();
  // The hooks above have to run before this return, since React needs the same hooks on each
  // render and a goal can appear or vanish while the card is mounted.
  if (!goalInfo) return <FirstGoalCard onPress={onPress} />;

  // Has to stand out from the card, whose background is W02 when light and B07 otherwise.
  const color = lightTheme ? 'B01' : 'W02';
  const content = (
    <>
      <View style={styles.head}>
        <View style={[styles.well, lightTheme ? styles.lightWell : styles.darkWell]}>
          <ZUIIcon
            source={goalImages[goalInfo.type]}
            size={48}
            color={color}
            testID={testIDs.ICON}
            style={showDetailedInfo ? styles.closeImage : styles.image}
          />
        </View>
        <View style={styles.texts}>
          <ZUITextView
            role={showDetailedInfo ? 'heading' : undefined}
            variant="Sub2-Semi"
            color={color}
            numberOfLines={isTextLarge ? undefined : 2}
          >
            {goalInfo.name}
          </ZUITextView>
          <ZUITextView variant="Price4-Reg" color={color} style={styles.figures}>
            {formatCurrencyWithNegative(symbol, status.currentValue)}
          </ZUITextView>
          <HoldingChangeText
            change={status.change}
            changePercent={status.percentChange}
            currencySymbol={symbol}
            overrideColor={lightTheme ? undefined : 'W02'}
            containerStyle={styles.change}
          />
        </View>
        {showDetailedInfo ? (
          <ZUIIconButton
            icon={ic_modify}
            iconColor={color}
            aria-label={goals_screen.manage_goal_text}
            hitSlop={10}
            style={styles.edit}
            onPress={onPress}
          />
        ) : (
          <ZUIIcon source={CaretRight} size={12} color={lightTheme ? 'B07' : color} />
        )}
      </View>
      <ProgressBar
        aria-label={texts.progress_text}
        progress={status.progress}
        height={20}
        progressTextSize={11}
        filledColor={lightColors.GR03}
        unfilledColor={lightColors.GR01}
      />
      {showDetailedInfo && <DetailView goal={goalInfo} />}
    </>
  );
  // Only the border and the background change with the theme here. The progress bar takes its
  // colours straight from `lightColors`, so it looks the same on both.
  const look = [styles.card, lightTheme ? styles.light : styles.dark];
  // With details the edit button inside is what gets pressed, so the card around it must not be a
  // button as well. Without them the whole card is one button, and the caret in it is just a
  // drawing.
  return showDetailedInfo ? (
    <View testID={testIDs.CARD} style={look}>
      {content}
    </View>
  ) : (
    <AnimatedRipple
      role="button"
      aria-label={undefined}
      testID={testIDs.CARD}
      style={look}
      onPress={onPress}
    >
      {content}
    </AnimatedRipple>
  );
}

/**
 * Takes the goal as a prop because GoalCard has already ruled out null, which the store's selector
 * could still give.
 */
function DetailView({ goal }: { goal: Goal }) {
  const styles = useStyles();
  const { formatAmount, formatHorizon } = useGoalFormats();
  const texts = useActTranslations().goal_based_investing;
  // For an empty projection `at(-1)` gives undefined, and the horizon is then told from the goal's
  // duration instead of as a month and a year. Taking the last entry as the end relies on the
  // projected values being in order of date.
  const lastDay = useAppSelector(selectGoalProjection).goalProjectedValues.at(-1)?.date;
  return (
    <View testID={testIDs.DETAIL_VIEW} style={styles.details}>
      <Info label={texts.target_text} value={formatAmount(goal.amount)} />
      <Info
        label={texts.horizon_text}
        value={lastDay ? getDateInMonthYear(lastDay) : formatHorizon(goal.duration.value)}
      />
      <Info label={texts.monthly_text} value={formatAmount(goal.monthlyInvestment)} />
    </View>
  );
}

/**
 * `onPress` is called without saying that there was no goal, so a parent that wants to lead
 * elsewhere in that case has to find out for itself.
 */
function FirstGoalCard({ onPress }: { onPress: () => void }) {
  const styles = useStyles();
  const texts = useActTranslations().home_screen.goal_card;
  return (
    <AnimatedRipple
      role="button"
      aria-label={undefined}
      testID={testIDs.CARD}
      style={[styles.card, styles.light, styles.invitation]}
      onPress={onPress}
    >
      <NoGoalDrawing width={88} />
      <View style={styles.texts}>
        <ZUITextView variant="Sub3-Semi">{texts.title}</ZUITextView>
        <ZUITextView variant="Caption1-Reg" color="B03">
          {texts.description}
        </ZUITextView>
        <ZUITextView variant="Sub3-Semi" color="B07" style={styles.create}>
          {texts.create_cta}
        </ZUITextView>
      </View>
    </AnimatedRipple>
  );
}

/**
 * `texts` takes the width that is left in its row, both in the card's head and in the invitation,
 * and keeps its children at the start. `change` has no side padding, so that it lines up with the
 * value above it. `edit` sits at the top of the head while its neighbours are centred.
 */
const useStyles = makeStyles(({ colors, fonts, radius, spacing }) => ({
  card: {
    gap: spacing.s4,
    marginHorizontal: spacing.s4,
    padding: spacing.s4,
    borderWidth: 1,
    borderRadius: 8,
  },
  light: { borderColor: colors.B02, backgroundColor: colors.W02 },
  dark: { borderColor: colors.B07, backgroundColor: colors.B07 },
  invitation: { flexDirection: 'row', alignItems: 'center' },
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  well: { borderRadius: radius.m },
  lightWell: { backgroundColor: colors.B05 },
  darkWell: { backgroundColor: colors.B08 },
  image: { margin: spacing.s3 },
  closeImage: { margin: spacing.s2 },
  texts: { flex: 1, alignItems: 'flex-start', gap: 2 },
  figures: fonts.figures,
  change: { paddingHorizontal: 0 },
  edit: { alignSelf: 'flex-start' },
  details: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: spacing.s3,
  },
  create: { marginTop: spacing.s1 },
}));
