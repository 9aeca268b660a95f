/*
 * Collects the missing customer details and declarations, saves them and then starts the deposit.
 * The codes in the KYC record decide which fields are built and validated; form values live in
 * FormProvider, while the declarations and the acceptance of the terms are state outside it, so
 * the footer button combines the three. On submit, the answers are merged into one patch, and the
 * deposit is called from that patch's success callback. Both steps feed one loader and one guard
 * against a second submission.
 */
import { useEffect, useState } from 'react';

import { useInlineLoader } from '@/app/init/useInlineLoader';
import { useSubmit } from '@/app/product/useSubmit';
import { LOADER_TAG } from '@/constants/names';
import { StepKeys } from '@/constants/stepKeys';
import { FastField, type FieldConfig } from '@/forms-charts/form/FastField';
import { FormProvider } from '@/forms-charts/form/FormProvider';
import { flowLabel, SRS_ADDITIONAL_EVENTS } from '@/funding/recurring/srs/events';
import { type SRSDepositTarget, useSRSDeposit } from '@/funding/recurring/srs/useSRSDeposit';
import { useTranslations } from '@/localisation/context';
import type { StepProps } from '@/onboarding/flow/step';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchUserInfoData } from '@/store/user/accountThunks';
import { patchDashboardKycDetails, patchUpdateKycDetails } from '@/store/user/kycUpdateThunks';
import { getKycDetails } from '@/store/user/onboardingSelectors';
import type { KycStepPatch, UserDetails } from '@/store/user/records';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { KeyboardHandledScrollView } from '@/ui/wrappers/KeyboardHandledScrollView';

import { type DetailValues, fieldsVisibility } from './detailFields';
import { ExpandableSection } from './ExpandableSection';
import { getFormFields } from './getFormFields';
import { getFormValidations } from './getFormValidations';
import { SRSCombinedField } from './SRSCombinedField';
import { SRSTnC } from './SRSTnC';
import { toUserDetails } from './toUserDetails';
import { useSRSCombinedFieldData } from './useSRSCombinedFieldData';

/**
 * Used where the record carries no srsQuestions: with nothing known about the declarations, all
 * three are asked.
 */
const ALL_QUESTIONS = { english: true, bankruptcy: true, staff: true };

interface SRSAdditionalAddFundsProps extends Pick<StepProps, 'footer'> {
  amount: number;
  target: SRSDepositTarget;
  isInOnboarding: boolean;
}

/** Asks what the SRS bank still needs to know, records it, and then gives the instruction. */
export function SRSAdditionalAddFunds(props: SRSAdditionalAddFundsProps) {
  const { amount, target, isInOnboarding, footer: Footer } = props;
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const strings = useTranslations();
  const texts = strings.srs_add_funds_screen;
  const flow = flowLabel(isInOnboarding);
  const events = SRS_ADDITIONAL_EVENTS(flow);
  // The event is built from flow inside the effect, so the effect needn't depend on the events
  // object, which comes from a new call on each render.
  useEffect(() => logAnalytics(SRS_ADDITIONAL_EVENTS(flow).screenLoad), [flow]);

  // As it was on arrival: the questions stay when they are saved and the deposit behind them is refused.
  const [kyc] = useState(useAppSelector(getKycDetails));
  // A record without srsMissingFields gives no input fields, in contrast to srsQuestions, whose
  // default asks everything.
  const { srsMissingFields = [], srsQuestions = ALL_QUESTIONS, userDetails: known = {} } = kyc;
  const { english, bankruptcy, staff } = srsQuestions;
  // The first that isn't null or undefined wins. It goes into the payload through toUserDetails,
  // while the validations are told just whether there is one.
  const identityNumber = known.identityNumber ?? known.uinfin;
  const shown = fieldsVisibility(srsMissingFields);
  const { personalDetails, employmentDetails } = getFormFields(strings, shown);
  // Later spreads win, so a text of this screen replaces a general one with the same key.
  const errorTexts = { ...strings.errors, ...strings.errors.tax_information, ...texts.errors };
  const declarations = useSRSCombinedFieldData(english, bankruptcy, staff);
  // Kept out of the form's values, so the form's isValid says nothing about it.
  const [isAccepted, setAccepted] = useState(false);

  const { submit, isSubmitting } = useSubmit();
  const { deposit, isDepositing } = useSRSDeposit(target);
  useInlineLoader(LOADER_TAG.ONBOARDING_PROCEED, isSubmitting || isDepositing);

  function sendAdditionalData(values: DetailValues) {
    // The deposit follows the save, so both flags are needed: checking isSubmitting alone would
    // leave the deposit's own running time uncovered.
    if (isSubmitting || isDepositing) return;
    logAnalytics(events.confirmClick);
    // On a shared key, the value from toUserDetails replaces the one from the declarations.
    const answers = {
      ...declarations.formPayload,
      ...toUserDetails(values, shown, identityNumber),
    };
    // The record's type doesn't know the null that stands for "unchanged" here.
    const userDetails = answers as UserDetails;
    // The thunk and its update are picked as a pair, because the two name the screen differently:
    // currentStep in onboarding, viewName outside it.
    const [patch, update]: [typeof patchDashboardKycDetails, KycStepPatch] = isInOnboarding
      ? [patchUpdateKycDetails, { currentStep: StepKeys.SRS_ADDITIONAL_DETAILS, userDetails }]
      : [patchDashboardKycDetails, { viewName: 'SRS_ADDITIONAL_DETAILS', userDetails }];
    submit<unknown>(
      (done, failed) => dispatch(patch(update, done, failed, { showLoader: false })),
      {
        lookAt: null,
        // Starting the deposit here keeps it from running on answers that weren't saved. Outside
        // onboarding the user info is fetched again as well; the fields on the screen don't react
        // to that, as they are built from the first value of kyc.
        onDone: () => {
          deposit(amount);
          if (!isInOnboarding) dispatch(fetchUserInfoData());
        },
      },
    );
  }

  // These decide which questions about a job come up, also where they aren't asked again.
  const initialValues: DetailValues = {
    employmentStatus: known.employmentStatus,
    isPreviouslyEmployed: known.isPreviouslyEmployed ?? undefined,
    employerCountry: known.employerCountry,
    previousEmployerCountry: known.previousEmployerCountry,
  };

  // validateOnMount fills errors before the first input, which the sections need: isComplete looks
  // for the absence of an error, so an unchecked form would read as done.
  // validateWholeFormOnChange matters because one answer can bring up or remove other fields. The
  // button has three conditions, as the schema sees neither the declarations nor the ticked terms.
  return (
    <FormProvider
      validateOnMount
      validateWholeFormOnChange
      initialValues={initialValues}
      validations={getFormValidations(errorTexts, shown, Boolean(identityNumber))}
      onSubmit={sendAdditionalData}
    >
      {({ errors, isValid, handleSubmit }) => (
        <>
          <KeyboardHandledScrollView>
            <ZUITextView variant="Body2-Reg" color="B03" style={styles.description}>
              {texts.additional_details_text}
            </ZUITextView>
            {(personalDetails.length > 0 || english || bankruptcy || staff) && (
              <ExpandableSection
                title={texts.personal_details_text}
                isComplete={
                  declarations.confirmEnabled && personalDetails.every(({ name }) => !errors[name])
                }
              >
                {personalDetails.map(toField)}
                <SRSCombinedField declarations={declarations} />
              </ExpandableSection>
            )}
            {employmentDetails.length > 0 && (
              <ExpandableSection
                title={texts.employment_and_income_text}
                isComplete={employmentDetails.every(({ name }) => !errors[name])}
              >
                {employmentDetails.map(toField)}
              </ExpandableSection>
            )}
            <SRSTnC isAccepted={isAccepted} events={events} onChange={setAccepted} />
          </KeyboardHandledScrollView>
          <Footer
            primaryText={texts.confirm_cta}
            disabled={!isValid || !declarations.confirmEnabled || !isAccepted}
            onPrimarySubmit={handleSubmit}
          />
        </>
      )}
    </FormProvider>
  );
}

/**
 * Declared below its use, which works since it is first called during a render, after the module
 * has loaded. The key is the field's name, so a field keeps its identity when the list around it
 * changes.
 */
const toField = (field: FieldConfig) => <FastField key={field.name} {...field} />;

const useStyles = makeStyles(({ spacing }) => ({
  description: { paddingVertical: spacing.s4, paddingHorizontal: spacing.s6 },
}));
