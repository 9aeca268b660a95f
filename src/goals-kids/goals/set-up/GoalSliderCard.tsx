import { memo } from 'react';
import { View } from 'react-native';

import { CaretDown } from '@/forms-charts/icons/CaretDown';
import { CARD_TYPES } from '@/goals-kids/goals/goalConstants';
import { GOAL_SETUP_EVENTS } from '@/goals-kids/goals/goalEvents';
import { interpolate } from '@/localisation/interpolate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { CheckboxWithLabel } from '@/ui/controls/CheckboxWithLabel';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { type AmountErrors, FIRST_INVESTMENT_ERROR_KEY, type GoalCardConfig } from './goalCards';
import { QuickTipBanner } from './QuickTipBanner';
import { SliderWithTitle } from './SliderWithTitle';

export const testIds = {
  CONTAINER: 'goal_slider_card_container',
  TITLE: 'card_title',
  VALUE: 'card_value',
  SLIDER_VALUE: 'card_slider_value',
  DESCRIPTION: 'card_description',
  MINIMISED_VIEW: 'card_minimised_view',
  EXPANDED_VIEW: 'card_expanded_view',
  SLIDER: 'card_slider',
  INFLATION_CHECKBOX: 'inflation_checkbox',
  QUICK_TIP: 'quick_tip',
  FIRST_INVESTMENT_SLIDER: 'first_investment slider',
  SUGGESTED_INVESTMENT: 'suggested_investment',
};

interface GoalSliderCardProps {
  card: GoalCardConfig;
  isExpanded: boolean;
  onExpand: () => void;
  errors: AmountErrors;
  setError: (key: keyof AmountErrors, error: string) => void;
}

/** One value of the plan: a line, or opened the slider that sets it. */
export const GoalSliderCard = memo(function GoalSliderCard({
  card,
  isExpanded,
  onExpand,
  errors,
  setError,
}: GoalSliderCardProps) {
  const styles = useStyles();
  const { type, title, value, stringTransformer } = card;
  if (!isExpanded) {
    return (
      <View testID={testIds.CONTAINER}>
        <AnimatedRipple
          role="button"
          aria-label={undefined}
          aria-expanded={false}
          testID={testIds.MINIMISED_VIEW}
          style={[styles.card, styles.line]}
          onPress={() => {
            logAnalytics(GOAL_SETUP_EVENTS.goalCardClick(type));
            onExpand();
          }}
        >
          <ZUITextView variant="Sub3-Semi" testID={testIds.TITLE} style={styles.title}>
            {title}
          </ZUITextView>
          <ZUITextView variant="Sub3-Semi" testID={testIds.VALUE} style={styles.figures}>
            {stringTransformer(value)}
          </ZUITextView>
          <ZUIIcon source={CaretDown} size={16} color="B07" />
        </AnimatedRipple>
      </View>
    );
  }
  return (
    <View testID={testIds.CONTAINER}>
      <View testID={testIds.EXPANDED_VIEW} style={[styles.card, styles.expanded]}>
        <ZUITextView role="heading" variant="Sub3-Semi" testID={testIds.TITLE}>
          {title}
        </ZUITextView>
        <SliderWithTitle
          {...card}
          {...(type !== CARD_TYPES.HORIZON && {
            error: errors[type],
            setError: (error: string) => setError(type, error),
          })}
          onSlidingComplete={() => logAnalytics(GOAL_SETUP_EVENTS.goalCardSlide(type))}
        />
        <CardFooter card={card} errors={errors} setError={setError} />
      </View>
    </View>
  );
});

/** What only one of the cards has. */
function CardFooter({
  card,
  errors,
  setError,
}: Pick<GoalSliderCardProps, 'card' | 'errors' | 'setError'>) {
  if (card.type === CARD_TYPES.GOAL) {
    return (
      <CheckboxWithLabel
        label={card.adjustForInflationLabel}
        value={card.adjustForInflation}
        testID={testIds.INFLATION_CHECKBOX}
        onChange={card.setAdjustForInflation}
        onTooltipPress={card.onToolTipPress}
      />
    );
  }
  if (card.type === CARD_TYPES.HORIZON) {
    return card.quickTipDescription ? (
      <QuickTipBanner description={card.quickTipDescription} testID={testIds.QUICK_TIP} />
    ) : null;
  }
  return (
    <>
      <ZUITextView variant="Caption1-Semi" color="B03" testID={testIds.SUGGESTED_INVESTMENT}>
        {interpolate(card.suggestedInvestmentLabel, {
          value: card.stringTransformer(Number(card.suggestedInvestment)),
        })}
      </ZUITextView>
      <ZUIDivider color="B05" />
      <View testID={testIds.FIRST_INVESTMENT_SLIDER}>
        <SliderWithTitle
          isOptional
          title={card.firstInvestmentCaption}
          description={card.firstInvestmentCaption}
          value={card.firstInvestment}
          setValue={card.setFirstInvestment}
          minValue={card.firstInvestmentMin}
          maxValue={card.firstInvestmentMax}
          sliderStepSize={card.firstInvestmentSliderStepSize}
          stringTransformer={card.stringTransformer}
          error={errors[FIRST_INVESTMENT_ERROR_KEY]}
          setError={(error) => setError(FIRST_INVESTMENT_ERROR_KEY, error)}
          onSlidingComplete={() =>
            logAnalytics(GOAL_SETUP_EVENTS.goalCardSlide(FIRST_INVESTMENT_ERROR_KEY))
          }
        />
      </View>
    </>
  );
}

const useStyles = makeStyles(({ colors, fonts, radius, spacing }) => ({
  card: {
    padding: spacing.s4,
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: colors.materialOutlineVariant,
    backgroundColor: colors.W02,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, minHeight: 56 },
  title: { flex: 1 },
  figures: fonts.figures,
  expanded: {
    gap: spacing.s4,
    borderColor: colors.primaryOutlineVariant,
    backgroundColor: colors.primaryContainerLow,
  },
}));
