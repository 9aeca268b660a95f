/*
 * Runs the questions about one objective from their starting values to the submit, while the
 * caller supplies the field table and the renderers. The region, derived from the app's country,
 * picks the starting values, the validations and the fields, so those three tables must agree on
 * field names. The goal decides which stored answers may be reused. A submit is logged first, then
 * goes either to the caller's handler or, merged into the stored assessment, to the onboarding
 * step.
 */
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { ScrollView, View } from 'react-native';

import { FormProvider } from '@/forms-charts/form/FormProvider';
import { useLocale } from '@/localisation/context';
import { getCurrencySign } from '@/localisation/currencySigns';
import { objectiveLabels } from '@/onboarding/assessment/store/events';
import {
  INVESTMENT_OBJECTIVE,
  type InvestmentObjective,
} from '@/onboarding/assessment/store/options';
import type { StepProps } from '@/onboarding/flow/step';
import { StepKeys } from '@/onboarding/flow/store/steps';
import { logAnalytics } from '@/services/analytics/logEvent';
import {
  type FieldTables,
  INITIAL_VALUES,
  type ObjectiveField,
  type ObjectiveParams,
  toObjectiveRegion,
  VALIDATIONS,
} from '@/shared/onboarding/objectiveDefinition';
import { useSendStep } from '@/shared/onboarding/useSendStep';
import { useAppSelector } from '@/store/hooks';
import { getFinancialAssessmentData, getUserDetails } from '@/store/user/onboardingSelectors';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { addPackage } from '@/ui/testIds';
import { makeStyles } from '@/ui/theme/useTheme';

import { getStartingValues, type ObjectiveValues, toAssessment } from './answers';
import { OBJECTIVE_EVENTS as EVENTS } from './events';
import { useEventLabels } from './useEventLabels';

const InvestmentObjectiveFormContainerTestIds = addPackage({
  INVESTMENT_OBJECTIVE_FORM: 'investment-objective-form',
  INVESTMENT_OBJECTIVE_CONTAINER: 'investment-objective-container',
});
/**
 * A short alias for use in the markup below.
 */
const testIds = InvestmentObjectiveFormContainerTestIds;

export interface ObjectiveFormProps extends StepProps<ObjectiveParams> {
  /** Takes the answers in place of the onboarding. */
  onSubmitHandler?: (values: ObjectiveValues) => void;
}

/**
 * The part that differs between designs; values, validation and submitting stay in the form.
 */
interface Design {
  /**
   * For each region, a function from the texts and the currency sign to the ordered list of
   * fields.
   */
  fields: FieldTables;
  /**
   * Gets the resolved goal. The result sits inside the scroll view, so it scrolls away with the
   * fields.
   */
  renderHeader: (goal: InvestmentObjective) => ReactNode;
  /**
   * The targetAmount field arrives with two sliding callbacks added. They must reach the slider,
   * or the page isn't held still during a drag.
   */
  renderField: (field: ObjectiveField) => ReactNode;
}

/** The region's questions about an objective, in the design that it is given. */
export function ObjectiveForm({
  route: { params = {} },
  navigateToKYCScreen,
  footer: Footer,
  onSubmitHandler,
  fields,
  renderHeader,
  renderField,
}: ObjectiveFormProps & Design) {
  const styles = useStyles();
  const { appCountry, defaultCurrency, strings } = useLocale();
  const region = toObjectiveRegion(appCountry);
  // Used three times: as a fallback for the goal, as the source of starting values, and as the
  // record that the answers are merged into.
  const stored = useAppSelector(getFinancialAssessmentData);
  const userDetails = useAppSelector(getUserDetails);
  const { portfolioType, origin } = useEventLabels();
  const { send } = useSendStep(navigateToKYCScreen);
  // True while the amount is being dragged. Scrolling is off for that time, so the drag doesn't
  // move the page as well.
  const [isSliding, onSlidingStart, onSlidingComplete] = useBooleanState();
  // The step after this one leads back here without a choice.
  const goal =
    params.objectiveType ?? stored?.investmentObjective?.goal ?? INVESTMENT_OBJECTIVE.WEALTH;

  // The effect event sees the current origin without being a dependency, so a later change of
  // origin doesn't log a second load.
  const logLoad = useEffectEvent(() => logAnalytics(EVENTS.FORM_LOAD(origin)));
  useEffect(() => {
    logLoad();
  }, []);

  const submit = (values: ObjectiveValues) => {
    // The route's label wins. With no params and a stored goal of HOME, the label is
    // objectiveLabels.HOME.
    const label = params.investmentObjective ?? objectiveLabels[goal];
    logAnalytics(EVENTS.NEXT_CLICK(portfolioType, label, origin));
    // The handler gets the bare values without the goal, and nothing is sent from here.
    if (onSubmitHandler) return onSubmitHandler(values);
    send({
      userDetails,
      currentStep: StepKeys.INVESTMENT_OBJECTIVE,
      financialAssessment: toAssessment(goal, values, stored, region),
    });
  };
  // The key remounts the form when the goal changes, so answers typed for one goal don't carry
  // over to another. Validating on mount matters because the footer's button depends on isValid
  // before anything is edited.
  return (
    <FormProvider
      key={goal}
      enableReinitialize
      validateOnMount
      validateOnChange
      initialValues={getStartingValues(goal, stored, INITIAL_VALUES[region](stored))}
      validations={VALIDATIONS[region](strings.investment_objective.required_text)}
      onSubmit={submit}
    >
      {({ isValid, handleSubmit }) => (
        <View testID={testIds.INVESTMENT_OBJECTIVE_FORM} style={styles.page}>
          <ScrollView
            scrollEnabled={!isSliding}
            showsVerticalScrollIndicator={false}
            testID={testIds.INVESTMENT_OBJECTIVE_CONTAINER}
          >
            {renderHeader(goal)}
            <View style={styles.fields}>
              {fields[region](strings, getCurrencySign(defaultCurrency)).map((field) => (
                <View key={field.name}>
                  {renderField(
                    field.name === 'targetAmount'
                      ? { ...field, onSlidingStart, onSlidingComplete }
                      : field,
                  )}
                </View>
              ))}
            </View>
          </ScrollView>
          <Footer
            primaryText={strings.general.next_cta}
            disabled={!isValid}
            onPrimarySubmit={handleSubmit}
          />
        </View>
      )}
    </FormProvider>
  );
}

/**
 * The page fills the height, which leaves the footer below the scrolling part.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.G01 },
  fields: { gap: spacing.s6, padding: spacing.s6, paddingBottom: spacing.s10 },
}));
