/*
 * Runs the form in which a goal is planned: its name, amount, horizon, monthly and first
 * investment. All values live in one plan, which the slider cards are built from on each render
 * and write back to through change. Pressing the main button checks the input, then has the goal
 * checked. A goal on track goes to the summary, while any other opens a sheet with suggested
 * changes and the choice to carry on regardless. Taking a suggestion changes the plan and leads
 * back to the form.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { GoalInputFieldsEnum, GoalTrackingStatusEnum } from '@/constants/trade';
import { CARD_TYPES } from '@/goals-kids/goals/goalConstants';
import {
  ADVANCE_OPTIONS_EVENTS,
  GOAL_SETUP_EVENTS,
  OFFTRACK_MODAL_EVENTS,
} from '@/goals-kids/goals/goalEvents';
import { useGoalFormats } from '@/goals-kids/goals/useGoalFormats';
import type { Goal, GoalMeta } from '@/goals-kids/store/goalSlice';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { ZUITextInput } from '@/ui/fields/ZUITextInput';
import { InfoModal } from '@/ui/modals/InfoModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { makeStyles } from '@/ui/theme/useTheme';

import { AdvancedOptionsModal } from './AdvancedOptionsModal';
import { type AmountErrors, EMPTY_ERROR_STATE, type GoalCardConfig } from './goalCards';
import {
  getFirstPlan,
  getGoalPayload,
  getSuggestions,
  type GoalPlan,
  isSuggestionInBounds,
  type OffTrackSuggestions,
} from './goalPayload';
import { GoalSliderCard } from './GoalSliderCard';
import { OffTrackModal } from './OffTrackModal';
import { truncateto2Decimals } from './planValues';
import { useModifyGoal } from './useModifyGoal';

const testIds = {
  CONTAINER: 'setup_container',
  SLIDER_CARD: 'slider_card',
  PROCEED_CTA: 'proceed_cta',
};

/**
 * Enforced by the text field while typing, in characters.
 */
const NAME_LENGTH = 40;

/**
 * One value for all the sheets, so two can't be open at once. Undefined means that none is.
 */
type Sheet = 'inflation' | 'advanced' | 'offTrack';

interface GoalSetupContainerProps {
  goalMeta: GoalMeta;
  /** A template, or the customer's own goal. */
  selectedGoal: Goal;
  editExistingGoal?: boolean;
}

/** How much, until when, and how much a month. */
export function GoalSetupContainer({
  goalMeta,
  selectedGoal,
  editExistingGoal = false,
}: GoalSetupContainerProps) {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const texts = useActTranslations().goal_based_investing;
  const { formatAmount, formatHorizon } = useGoalFormats();
  const { checkGoal, saveGoal, isSubmitting } = useModifyGoal(editExistingGoal);
  // Worked out once, on mounting, so later changes to the props don't overwrite what the customer
  // has entered. A goal being edited keeps its name, and a new one starts with the default name
  // from goalMeta.
  const [plan, setPlan] = useState(() =>
    getFirstPlan(selectedGoal, editExistingGoal ? selectedGoal.name : goalMeta.goalDefaultName),
  );
  // One card is open at a time, the goal amount to begin with. Opening another closes it.
  const [expanded, setExpanded] = useState<GoalInputFieldsEnum>(GoalInputFieldsEnum.GOAL);
  // The slider cards write these through setError and proceed reads them, so the form doesn't
  // check the amounts itself.
  const [errors, setErrors] = useState(EMPTY_ERROR_STATE);
  const [hasNoName, setHasNoName] = useState(false);
  const [sheet, setSheet] = useState<Sheet>();
  // Kept after the sheet closes and replaced by the next check that finds the goal off track.
  const [suggestions, setSuggestions] = useState<OffTrackSuggestions>();
  useEffect(() => logAnalytics(GOAL_SETUP_EVENTS.screenLoad()), []);

  // Merges into the latest plan and not the one from this render, so two changes made in a row
  // both survive.
  const change = (part: Partial<GoalPlan>) => setPlan((now) => ({ ...now, ...part }));
  // Any text counts as an error, and proceed reads an empty one as none.
  const setError = (key: keyof AmountErrors, error: string) =>
    setErrors((now) => ({ ...now, [key]: error }));

  const scales = goalMeta.goalMetaScaleValues;
  // Takes any of the four scales, as they share a shape; yearsScale just lends its type. Each
  // result can be spread into a card, which is why stepSize is renamed to sliderStepSize.
  const rangeOf = ({ minValue, maxValue, stepSize }: (typeof scales)['yearsScale']) => ({
    minValue: truncateto2Decimals(minValue),
    maxValue: truncateto2Decimals(maxValue),
    sliderStepSize: truncateto2Decimals(stepSize),
  });
  // The first investment has a scale of its own but no card: it is the second value on the monthly
  // card, so its range is passed there under separate names.
  const first = rangeOf(scales.initialInvestmentScale);
  // Their order is the order on the page, and also the order in which proceed looks for errors.
  const cards: GoalCardConfig[] = [
    {
      id: GoalInputFieldsEnum.GOAL,
      type: CARD_TYPES.GOAL,
      title: texts.cards.goal.title,
      description: goalMeta.goalAmountCaptureText,
      value: plan.amount,
      setValue: (amount) => change({ amount }),
      ...rangeOf(scales.goalAmountScale),
      stringTransformer: formatAmount,
      adjustForInflationLabel: texts.cards.goal.adjust_for_inflation_text,
      adjustForInflation: plan.adjustForInflation,
      // The new value is logged as text and then put into the plan like any other.
      setAdjustForInflation: (adjustForInflation) => {
        logAnalytics(GOAL_SETUP_EVENTS.inflationCheckboxClick(String(adjustForInflation)));
        change({ adjustForInflation });
      },
      onToolTipPress: () => {
        logAnalytics(GOAL_SETUP_EVENTS.inflationToolTipClick());
        setSheet('inflation');
      },
    },
    {
      id: GoalInputFieldsEnum.HORIZON,
      type: CARD_TYPES.HORIZON,
      title: texts.cards.horizon.title,
      description: texts.cards.horizon.description,
      value: plan.years,
      setValue: (years) => change({ years }),
      ...rangeOf(scales.yearsScale),
      stringTransformer: formatHorizon,
      quickTipDescription: goalMeta.quickTip,
      priceSlider: false,
    },
    {
      id: GoalInputFieldsEnum.MONTHLY_INVESTMENT,
      type: CARD_TYPES.MONTHLY_INVESTMENT,
      title: texts.cards.monthly_investment.title,
      description: texts.cards.monthly_investment.description,
      value: plan.monthlyInvestment,
      setValue: (monthlyInvestment) => change({ monthlyInvestment }),
      ...rangeOf(scales.monthlyInvestmentScale),
      stringTransformer: formatAmount,
      firstInvestmentMin: first.minValue,
      firstInvestmentMax: first.maxValue,
      firstInvestmentSliderStepSize: first.sliderStepSize,
      firstInvestment: plan.firstInvestment,
      setFirstInvestment: (firstInvestment) => change({ firstInvestment }),
      firstInvestmentCaption: texts.cards.monthly_investment.first_investment_caption,
      suggestedInvestment: selectedGoal.monthlyInvestment,
      suggestedInvestmentLabel: texts.cards.monthly_investment.suggested_investment_text,
    },
  ];

  const generateGoalPayload = () => getGoalPayload(selectedGoal, plan);
  // With the check, the goal is sent to checkGoal, and its answer decides between the summary and
  // the sheet. With false, it goes straight to saveGoal. Both paths build the payload from the
  // plan as it is now.
  const createGoal = (checkGoalOnTrack = true) => {
    const goal = generateGoalPayload();
    if (!checkGoalOnTrack) return saveGoal(goal);
    checkGoal(goal, ({ goalTrackingDetails }) => {
      if (goalTrackingDetails.goalTrackingStatus === GoalTrackingStatusEnum.ON_TRACK)
        return navigation.navigate(ActRoutes.GOAL_SUMMARY, { goal, editExistingGoal });
      // Stored together with opening the sheet, because the sheet's options are made from the
      // suggestions.
      setSuggestions(getSuggestions(goalTrackingDetails, scales));
      setSheet('offTrack');
    });
  };
  // Stops at the first problem, the name before the amounts. A name of spaces alone counts as
  // empty.
  const proceed = () => {
    if (!plan.name.trim()) return setHasNoName(true);
    // Horizon is left out because it has no entry in errors, and the monthly card also answers for
    // the first investment. If both the goal and monthly amounts are wrong, the goal card opens,
    // being first in the list.
    const wrong = cards.find(
      ({ type }) =>
        (type !== CARD_TYPES.HORIZON && errors[type]) ||
        (type === CARD_TYPES.MONTHLY_INVESTMENT && errors.firstInvestment),
    );
    if (wrong) return setExpanded(wrong.id);
    createGoal();
  };

  // A suggestion is offered if it fits the range of the card it would change. Otherwise taking it
  // would put a value into the plan that the slider can't show.
  const offTrackOptionVisible = (id: GoalInputFieldsEnum) => {
    const card = cards.find((one) => one.id === id);
    return Boolean(card && suggestions && isSuggestionInBounds(suggestions, card));
  };
  // Changes the form and sends nothing: the customer has to press the main button again, which
  // runs the check anew. A suggested duration of 12 sets years to 12, opens the horizon card and
  // closes the sheet.
  const adjust = (id: GoalInputFieldsEnum, part: Partial<GoalPlan>) => {
    change(part);
    // So that they see what has changed.
    setExpanded(id);
    setSheet(undefined);
  };
  const { off_track_modal: offTrack } = texts;
  // Empty before the first suggestions arrive, and also when none of the three fits its range. The
  // sheet then has no changes to offer but can still be continued or dismissed.
  const adjustments = suggestions
    ? [
        {
          id: GoalInputFieldsEnum.MONTHLY_INVESTMENT,
          text: interpolate(offTrack.monthly_option_text, {
            value: formatAmount(suggestions.monthlyInvestment),
          }),
          // Each option changes its own part of the plan and leaves the others, as each suggestion
          // is an alternative to the other two.
          onPress: () => {
            logAnalytics(OFFTRACK_MODAL_EVENTS.adjustMonthlyInvestment());
            adjust(GoalInputFieldsEnum.MONTHLY_INVESTMENT, {
              monthlyInvestment: suggestions.monthlyInvestment,
            });
          },
        },
        {
          id: GoalInputFieldsEnum.HORIZON,
          text: interpolate(offTrack.horizon_option_text, {
            value: formatHorizon(suggestions.duration),
          }),
          // The suggestion's duration becomes the plan's years, and is shown with formatHorizon
          // like the value on the horizon card.
          onPress: () => {
            logAnalytics(OFFTRACK_MODAL_EVENTS.adjustTimeHorizon());
            adjust(GoalInputFieldsEnum.HORIZON, { years: suggestions.duration });
          },
        },
        {
          id: GoalInputFieldsEnum.GOAL,
          text: interpolate(offTrack.amount_option_text, {
            value: formatAmount(suggestions.goalAmount),
          }),
          onPress: () => {
            logAnalytics(OFFTRACK_MODAL_EVENTS.adjustTarget());
            adjust(GoalInputFieldsEnum.GOAL, { amount: suggestions.goalAmount });
          },
        },
      ].filter(({ id }) => offTrackOptionVisible(id))
    : [];

  return (
    <View testID={testIds.CONTAINER} style={styles.form}>
      <ZUITextInput
        label={texts.name_label}
        value={plan.name}
        maxLength={NAME_LENGTH}
        state={hasNoName ? 'error' : 'default'}
        infoMessage={hasNoName ? texts.name_error : undefined}
        onChange={(name) => {
          // The error goes away with the first keystroke, and the name is looked at again on the
          // next press of the main button.
          setHasNoName(false);
          change({ name });
        }}
      />
      {cards.map((card) => (
        <View key={card.id} testID={testIds.SLIDER_CARD}>
          <GoalSliderCard
            card={card}
            isExpanded={card.id === expanded}
            onExpand={() => setExpanded(card.id)}
            errors={errors}
            setError={setError}
          />
        </View>
      ))}
      <ZUITextButton
        containerStyle={styles.advanced}
        hitSlop={10}
        onPress={() => {
          logAnalytics(ADVANCE_OPTIONS_EVENTS.advanceOptionsClick());
          setSheet('advanced');
        }}
      >
        {texts.advanced_options.title}
      </ZUITextButton>
      <ZUIButton
        uppercase
        showLoader={isSubmitting}
        testID={testIds.PROCEED_CTA}
        containerStyle={styles.proceed}
        onPress={proceed}
      >
        {texts.next_cta}
      </ZUIButton>

      <InfoModal
        isVisible={sheet === 'inflation'}
        caption={texts.cards.goal.adjust_for_inflation_text}
        description={interpolate(texts.cards.goal.inflation_tooltip_text, {
          value: plan.inflationRate,
        })}
        onDismiss={() => setSheet(undefined)}
      />
      <AdvancedOptionsModal
        isVisible={sheet === 'advanced'}
        rates={plan}
        onSave={({ expectedReturn, inflationRate }) => {
          // Takes the two rates and nothing else. The sheet was given the whole plan as its rates,
          // so what comes back may also carry the name and the amounts as they were on opening.
          change({ expectedReturn, inflationRate });
          setSheet(undefined);
        }}
        onDismiss={() => setSheet(undefined)}
      />
      <OffTrackModal
        isVisible={sheet === 'offTrack'}
        adjustments={adjustments}
        continueText={editExistingGoal ? offTrack.save_anyway_cta : offTrack.create_anyway_cta}
        onContinue={() => {
          // Closes the sheet first and then saves without the check, which would otherwise find
          // the same goal off track and open the sheet again.
          setSheet(undefined);
          createGoal(false);
        }}
        onDismiss={() => setSheet(undefined)}
      />
    </View>
  );
}

/**
 * The form grows to fill the room it is given, and the automatic top margin pushes the main button
 * to the bottom of it. When the content is taller, that margin shrinks to nothing and the gap
 * alone remains.
 */
const useStyles = makeStyles(({ spacing }) => ({
  form: {
    flexGrow: 1,
    gap: spacing.s4,
    paddingVertical: spacing.s4,
    paddingHorizontal: spacing.s4,
  },
  advanced: { alignSelf: 'center' },
  proceed: { marginTop: 'auto' },
}));
