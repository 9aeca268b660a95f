/*
 * Lists the objectives as pressable cards under a caption. The texts go into INVESTMENT_OPTIONS,
 * whose entries become the cards, and a press hands the entry's type to the handler from
 * useObjectiveChoice. The screen keeps no selection of its own, so a press is the whole answer.
 */
import { ScrollView, View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import type { StepProps } from '@/onboarding/flow/step';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { ZUIBanner } from '@/ui/feedback/ZUIBanner';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { INVESTMENT_OPTIONS } from './config';
import { OptionCard } from './OptionCard';
import { useObjectiveChoice } from './useObjectiveChoice';

/**
 * GOALS is only a prefix. Each card appends its type, which keeps the ids apart.
 */
const testIDs = addPackage({
  CONTAINER: 'choose-investment-objective-form',
  GOALS: 'goals_',
});

/** Asks what the customer invests for. */
export function ChooseInvestmentObjectiveContainer({
  navigateToKYCScreen,
}: Pick<StepProps, 'navigateToKYCScreen'>) {
  const styles = useStyles();
  const { investment_objective_screen: texts, purpose_heading_section } = useTranslations();
  // Decides only whether the banner shows; the cards are the same either way.
  const { isHK } = useProductAndCountry();
  // One handler serves every card, because OptionCard calls it with its own type.
  const choose = useObjectiveChoice(navigateToKYCScreen);
  return (
    <ScrollView style={styles.page}>
      <View style={styles.header}>
        <ZUITextView role="heading" variant="Price4-Reg">
          {texts.investment_objective_caption}
        </ZUITextView>
        {isHK && (
          <ZUIBanner showInfoIcon text={purpose_heading_section.investment_description_text} />
        )}
      </View>
      <View testID={testIDs.CONTAINER}>
        {INVESTMENT_OPTIONS(texts).map(({ type, ...option }) => (
          <OptionCard
            key={type}
            type={type}
            option={option}
            testID={testIDs.GOALS + type}
            onPress={choose}
          />
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * The specific paddingBottom overrides the general padding on that side.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { backgroundColor: colors.G01 },
  header: { gap: spacing.s4, padding: spacing.s6, paddingBottom: spacing.s2 },
}));
