/*
 * Dresses the shared ObjectiveForm in the older design. The props pass through, including an
 * optional onSubmitHandler, so values, validation and submitting work as in the newer design; only
 * the field table, the header and the inputs differ. A field's heading is taken off and drawn
 * above its input.
 */
import { StyleSheet, View } from 'react-native';

import { FastField } from '@/forms-charts/form/FastField';
import { useTranslations } from '@/localisation/context';
import {
  ObjectiveForm,
  type ObjectiveFormProps,
} from '@/onboarding/assessment/objective/ObjectiveForm';
import type { InvestmentObjective } from '@/onboarding/assessment/store/options';
import { InformationSection } from '@/onboarding/flow/common/InformationSection';
import { useFeatureToggle } from '@/services/features/useFeatureToggle';
import { AppText } from '@/ui/text/AppText';
import { spacing } from '@/ui/theme/appTheme';
import { useTheme } from '@/ui/theme/useTheme';

import { FIELDS, INVESTMENT_OPTIONS } from './config';
import { OptionCard } from './OptionCard';

/** The questions about the chosen objective, in the older design. */
export function InvestmentObjectiveForm(props: ObjectiveFormProps) {
  const { colors } = useTheme();
  // The props are spread first, so the three design props after them can't be overridden by a
  // caller.
  return (
    <ObjectiveForm
      {...props}
      fields={FIELDS}
      renderHeader={(goal) => <Header goal={goal} />}
      renderField={({ heading, ...field }) => (
        <>
          {heading && (
            <AppText variant="body2" type="semiBold" color={colors.B01} style={styles.heading}>
              {heading}
            </AppText>
          )}
          <FastField {...field} />
        </>
      )}
    />
  );
}

/**
 * A component of its own because it calls hooks, which must not be called from inside a render
 * callback.
 */
function Header({ goal }: { goal: InvestmentObjective }) {
  const { investment_objective_screen: texts, purpose_heading_section: purpose } =
    useTranslations();
  // The toggle governs the purpose section only; the card doesn't depend on it.
  const { isEnabled } = useFeatureToggle();
  // No match leaves the card out.
  const option = INVESTMENT_OPTIONS(texts).find(({ type }) => type === goal);
  return (
    <>
      {isEnabled('showInfoSection') && (
        <View testID="investment-objective-heading" style={styles.purpose}>
          <InformationSection
            heading={purpose.investment_heading_text}
            description={purpose.investment_description_text}
          />
        </View>
      )}
      {option && <OptionCard disabled type={goal} option={option} />}
    </>
  );
}

/**
 * Nothing here depends on the theme's colours, so the styles can be built once when the module
 * loads.
 */
const styles = StyleSheet.create({
  purpose: { marginTop: spacing.m, marginHorizontal: spacing.l },
  heading: { marginBottom: spacing.xxs },
});
