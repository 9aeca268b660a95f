/*
 * Lists the objectives as cards under a heading in the older design. The entries and the card come
 * from this folder, but the choice goes through the same useObjectiveChoice as the newer screen,
 * so a change to that hook affects both.
 */
import { ScrollView } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { useObjectiveChoice } from '@/onboarding/assessment/objective/useObjectiveChoice';
import type { StepProps } from '@/onboarding/flow/step';
import { AppText } from '@/ui/text/AppText';
import { spacing } from '@/ui/theme/appTheme';
import { useTheme } from '@/ui/theme/useTheme';

import { INVESTMENT_OPTIONS } from './config';
import { OptionCard } from './OptionCard';

/** Asks what the customer invests for, in the older design. */
export function ChooseInvestmentObjective({
  navigateToKYCScreen,
}: Pick<StepProps, 'navigateToKYCScreen'>) {
  const { colors } = useTheme();
  const texts = useTranslations().investment_objective_screen;
  const choose = useObjectiveChoice(navigateToKYCScreen);
  // A divider separates neighbours, so the last card has none: with three entries, indexes 0 and 1
  // are below 2 and get one, and index 2 doesn't.
  return (
    <ScrollView style={{ backgroundColor: colors.G01 }}>
      <AppText
        role="heading"
        variant="headline3"
        color={colors.B01}
        style={{ margin: spacing.l, marginBottom: spacing.xxs }}
      >
        {texts.investment_objective_caption}
      </AppText>
      {INVESTMENT_OPTIONS(texts).map(({ type, ...option }, index, all) => (
        <OptionCard
          key={type}
          type={type}
          option={option}
          divider={index < all.length - 1}
          onChange={choose}
        />
      ))}
    </ScrollView>
  );
}
