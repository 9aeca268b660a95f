/*
 * Joins a region's definition to the shared form and to the popup for a rejected submission. Held
 * details become the start values, the form's values go to `submitDetails`, and a rejection comes
 * back as state that the popup shows over the form. A parent that listens gets each report with
 * the payload worked out from the same values. The wrappers for the individual designs choose only
 * the kind, the definition and the notes around the caption.
 */
import type { ReactNode } from 'react';

import { useLocale } from '@/localisation/context';
import type { StepProps } from '@/onboarding/flow/step';
import { InvalidCountryPopup } from '@/onboarding/identity/my-info/legacy/InvalidCountryPopup';
import { openURL } from '@/services/openURL';
import type { UserDetails } from '@/store/user/records';

import type { PersonalDetailsDefinition } from './definition';
import { DetailsForm, type FormReport } from './DetailsForm';
import { formTestIds } from './fields/testIds';
import { FormCaption } from './inputs/FormCaption';
import { getIdentityNumberField, getValidDetails } from './rules/submission';
import { type FormKind, useDetailsStep } from './useDetailsStep';
import { useHeldDetails } from './useHeldDetails';

/**
 * Carries the values twice: as typed in `values`, and in the shape for sending in `userDetails`.
 */
export interface PersonalDetailsReport extends FormReport {
  /** The values as they would be sent, over what is on record. */
  userDetails: UserDetails;
}

/** A step of the onboarding, or without a footer a part of a page that sends by itself. */
export interface PersonalDetailsProps extends Partial<StepProps> {
  /**
   * Left out, it arrives in `DetailsForm` as undefined, so the default of true applies there.
   */
  scrollEnabled?: boolean;
  onFormValueChange?: (report: PersonalDetailsReport) => void;
}

interface DetailsStepProps extends PersonalDetailsProps {
  kind: FormKind;
  definition: PersonalDetailsDefinition;
  /** A note above the heading. */
  above?: ReactNode;
  /**
   * A note under the caption, still above the first field.
   */
  below?: ReactNode;
}

/** What the three forms for personal details share. */
export function DetailsStep({
  kind,
  definition,
  above,
  below,
  navigateToKYCScreen,
  footer,
  scrollEnabled,
  onFormValueChange,
}: DetailsStepProps) {
  const { appCountry, countryName, countryConstants, strings } = useLocale();
  const { errors, forms, registration_screen: texts } = strings;
  const held = useHeldDetails();
  // `kind` and `definition` have to be the same ones that the form below is drawn with, since the
  // payload is made by this hook and not by the form.
  const { getPayload, submitDetails, rejection, closeRejection } = useDetailsStep(
    kind,
    definition,
    navigateToKYCScreen,
  );
  // Without a code there is nothing that support could look up.
  const offersSupport = kind === 'unified' || rejection.hasCode;
  // The popup closes first, so that a customer who returns from the support link finds the form
  // and not the old message.
  const contactSupport = () => {
    closeRejection();
    void openURL(countryConstants.SUPPORT_EMAIL_LINK);
  };

  // The start values are computed on each render, but the form keeps the first ones.
  // `onFormValueChange` stays undefined without a listener, which spares the reporter and the
  // payload. In the popup, a "standard" rejection without a code offers only to dismiss; with a
  // code, or for "unified" in either case, the button leads to support.
  return (
    <>
      <DetailsForm
        behaviour={definition}
        initialValues={definition.getInitialValues(held)}
        validations={definition.getValidations({ errors, countryName })}
        isComplete={(values) => getValidDetails(values, appCountry)}
        getMarkedField={(userDetails) => getIdentityNumberField({ userDetails }, appCountry)}
        footer={footer}
        scrollEnabled={scrollEnabled}
        onSubmit={submitDetails}
        onFormValueChange={
          onFormValueChange &&
          ((report) => onFormValueChange({ ...report, ...getPayload(report.values) }))
        }
      >
        {above}
        <FormCaption
          text={forms.labels.personal_detail_screen.identity_text}
          isOlder={kind === 'older'}
          testID={formTestIds.IDENTITY}
        />
        {below}
      </DetailsForm>
      <InvalidCountryPopup
        visible={rejection.visible}
        message={rejection.message}
        buttonText={offersSupport ? texts.contact_support_cta : texts.dismiss_cta}
        onNext={offersSupport ? contactSupport : closeRejection}
        onDismiss={closeRejection}
      />
    </>
  );
}
