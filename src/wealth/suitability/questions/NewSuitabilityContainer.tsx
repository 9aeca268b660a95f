/*
 * Shows the suitability questions as one form, checks them and saves the answers to the customer's
 * details. The form starts from what the store holds, and the footer's button stays disabled until
 * all is valid. Submitting runs save, which reports stray answers, patches the details and moves
 * on only when that has succeeded. A single piece of state names the field being explained, so at
 * most one explanation is open at a time.
 */
import { type ComponentType, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

import { useSubmit } from '@/app/product/useSubmit';
import { COUNTRIES } from '@/constants/countries';
import { FastField } from '@/forms-charts/form/FastField';
import { FormProvider } from '@/forms-charts/form/FormProvider';
import { useTranslations } from '@/localisation/context';
import type { StepFooterProps } from '@/onboarding/flow/step';
import { addBreadcrumb, captureMessage } from '@/services/crashReporting';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { patchDashboardKycDetails } from '@/store/user/kycUpdateThunks';
import { getFinancialAssessmentData, getUserDetails } from '@/store/user/onboardingSelectors';
import { useIsScrolled } from '@/ui/hooks/useIsScrolled';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { spacing } from '@/ui/theme/tokens';
import { DashboardPage } from '@/wealth/create/recommender/DashboardPage';
import type { Look } from '@/wealth/create/recommender/look';
import { getFields as getRiskLevels } from '@/wealth/suitability/risk/fields';
import { RiskInfoPopup } from '@/wealth/suitability/risk/RiskInfoPopup';

import { describeStrayAnswers, type SuitabilityAnswers, toUpdate } from './answers';
import { FIELDS, INITIAL_VALUES, VALIDATIONS } from './config';

/** By then the title has gone under the header, which takes it over. */
const SCROLL_DISTANCE = 48;

interface NewSuitabilityContainerProps {
  /**
   * Runs after a successful save, not on the press itself.
   */
  navigateToNextScreen: () => void;
  /**
   * Gets disabled and onPrimarySubmit from the form, so it must be drawn inside the provider.
   */
  footer: ComponentType<StepFooterProps>;
  theme: Look;
}

/** All that the suitability check needs to know, on one page. */
export function NewSuitabilityContainer({
  navigateToNextScreen,
  footer: Footer,
  theme,
}: NewSuitabilityContainerProps) {
  const dispatch = useAppDispatch();
  const strings = useTranslations();
  const texts = strings.recommender_suitability_screen;
  const stored = useAppSelector(getFinancialAssessmentData);
  // Fields, initial values and validations are all read under COUNTRIES.SG and have to agree on
  // the field names.
  const initialValues = INITIAL_VALUES[COUNTRIES.SG](stored, useAppSelector(getUserDetails));
  const { submit } = useSubmit();
  const { isScrolled, onScroll } = useIsScrolled(SCROLL_DISTANCE);
  /** The name of the field whose explanation is open. */
  const [explained, setExplained] = useState<string>();
  const stopExplaining = () => setExplained(undefined);

  const save = (answers: SuitabilityAnswers) => {
    // Comes ahead of the request, so stray answers are reported even if saving fails.
    for (const report of describeStrayAnswers(answers, initialValues)) captureMessage(report);
    // The goal is taken from the stored data and not from the answers; it is undefined when
    // nothing has been stored.
    const update = toUpdate(answers, stored?.investmentObjective?.goal);
    submit<unknown>((done, failed) => dispatch(patchDashboardKycDetails(update, done, failed)), {
      lookAt: null,
      // The wrapper keeps whatever onDone is given away from navigateToNextScreen, which takes no
      // arguments.
      onDone: () => navigateToNextScreen(),
    });
  };
  // The header has no title until the page has scrolled past SCROLL_DISTANCE, since the heading in
  // the content shows the same text. The risk popup sits inside the form because it needs the
  // current riskLevel to pick its entry; the sheet on liquid assets needs only texts and can stand
  // outside.
  return (
    <DashboardPage theme={theme} title={isScrolled ? texts.page_title_text : undefined}>
      <FormProvider
        validateOnMount
        validateOnChange
        initialValues={initialValues}
        validations={VALIDATIONS[COUNTRIES.SG](strings.investment_objective.required_text)}
        onFormValueChange={({ fieldName, value }) => {
          // Checks just the field that changed, as an object with one key. While the form is being
          // filled in this leaves only a breadcrumb; the message is sent on submitting.
          for (const report of describeStrayAnswers({ [fieldName]: value }, initialValues))
            addBreadcrumb(report);
        }}
        onSubmit={save}
      >
        {({ values, isValid, handleSubmit }) => (
          <>
            <Animated.ScrollView
              showsVerticalScrollIndicator={false}
              scrollEventThrottle={16}
              contentContainerStyle={styles.content}
              onScroll={onScroll}
            >
              <ZUITextView role="heading" variant="Price3-Reg">
                {texts.page_title_text}
              </ZUITextView>
              {FIELDS[COUNTRIES.SG](strings).map((field) => (
                <FastField
                  key={field.name}
                  {...field}
                  suppressDefaultTooltip
                  onTooltipClick={() => {
                    // The risk popup explains the chosen level, so before a choice its filtered
                    // list would be empty and the press does nothing. Other fields need no answer
                    // first: netLiquidAsset opens its sheet at once.
                    if (field.name !== 'riskLevel' || values.riskLevel) setExplained(field.name);
                  }}
                />
              ))}
            </Animated.ScrollView>
            <Footer disabled={!isValid} onPrimarySubmit={handleSubmit} />
            <RiskInfoPopup
              modalCaption={strings.risk_preference_screen.modal_caption}
              fields={getRiskLevels(strings.risk_preference_screen).filter(
                ({ value }) => value === values.riskLevel,
              )}
              isVisible={explained === 'riskLevel'}
              onDismiss={stopExplaining}
            />
          </>
        )}
      </FormProvider>
      <ZUIBottomSheetModal
        title={texts.liquid_assets_tooltip_title}
        isVisible={explained === 'netLiquidAsset'}
        onDismiss={stopExplaining}
      >
        <ZUITextView variant="Body2-Reg">{texts.liquid_assets_tooltip_text}</ZUITextView>
      </ZUIBottomSheetModal>
    </DashboardPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: spacing.s5, padding: spacing.s6, paddingTop: spacing.s2 },
});
