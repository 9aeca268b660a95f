/*
 * Shows the address form and sends its answers as one onboarding step. Held details and a few
 * defaults become the start values; on submit these help to fill in blanks, the definition shapes
 * the payload, and `send` takes it from there. The stored details are updated only from the
 * `onSaved` callback, so the store doesn't run ahead of the sending.
 */
import { useEffect } from 'react';

import { onboardingAnalyticsEvents } from '@/auth/store/onboardingAnalytics';
import { COUNTRIES } from '@/constants/countries';
import { StepKeys } from '@/constants/stepKeys';
import { useLocale } from '@/localisation/context';
import type { DetailsValues } from '@/onboarding/flow/personal-details/definition';
import { DetailsForm } from '@/onboarding/flow/personal-details/DetailsForm';
import {
  expiryDates,
  genderOf,
  withBlanks,
} from '@/onboarding/flow/personal-details/rules/payloadParts';
import { useHeldDetails } from '@/onboarding/flow/personal-details/useHeldDetails';
import type { StepProps } from '@/onboarding/flow/step';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useFeatureToggle } from '@/services/features/useFeatureToggle';
import { useOnboardingSetting } from '@/shared/onboarding/useOnboardingSetting';
import { useSendStep } from '@/shared/onboarding/useSendStep';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getUserDetails } from '@/store/user/onboardingSelectors';
import { updateUserPersonalDetailsData } from '@/store/user/transforms';
import { ZUIBanner } from '@/ui/feedback/ZUIBanner';

import { ADDRESS_DEFINITIONS } from './addressConfig';

const EVENTS = onboardingAnalyticsEvents.RESIDENTIAL_ADDRESS_ANALYTICS;

/** Where the customer lives, as a step of its own: in Hong Kong and Australia. */
export function ResidentialInformation({ navigateToKYCScreen, footer }: StepProps) {
  const dispatch = useAppDispatch();
  const { appCountry, countryName, strings } = useLocale();
  const { design } = useOnboardingSetting();
  const { isEnabled } = useFeatureToggle();
  const { send } = useSendStep(navigateToKYCScreen);
  const stored = useAppSelector(getUserDetails);
  const held = useHeldDetails();
  // The empty dependency list ties the event to mounting, not to each render.
  useEffect(() => logAnalytics(EVENTS.SCREEN_LOAD), []);

  // Only Australia is tested for, so any other region gets Hong Kong's form. The design setting
  // matters just for the latter, as Australia has an entry in the older design alone.
  const definition =
    appCountry === COUNTRIES.AU ? ADDRESS_DEFINITIONS.older.au : ADDRESS_DEFINITIONS[design].hk;
  // An empty street counts as no address on record: with `street` as '' both flags below start as
  // false, and an empty country is replaced by the region's name.
  const { street, country } = held.residentialInformation;
  const initialValues = definition.getInitialValues({
    ...held,
    countryName,
    country: country || countryName,
    // An address on record was confirmed when it was sent.
    allFieldVisible: Boolean(street),
    confirmResidentialAddress: Boolean(street),
  });

  // The start values used here come from the current render, while the form keeps those of its
  // first.
  const submit = (values: DetailsValues) => {
    // Hong Kong's form carries the identity along, with its days as they are typed.
    const { dateOfBirth, gender, ...payload } = definition.getPayloadValues(
      withBlanks(values, initialValues, definition.optional),
    );
    // The order matters: the converted expiry dates overwrite the typed ones of the same name.
    // Date of birth is taken out above and not sent, and gender goes along only if there is one.
    const userDetails = {
      ...payload,
      ...expiryDates(payload),
      ...(gender && { gender: genderOf({ gender }) }),
    };
    // Logged before sending, so the event counts attempts, including those that fail.
    logAnalytics(EVENTS.NEXT_BUTTON_CLICK);
    // The sent fields are laid over the stored ones, so details that this form doesn't ask for
    // remain.
    send(
      { currentStep: StepKeys.ADDRESS_INFORMATION, userDetails },
      { onSaved: () => dispatch(updateUserPersonalDetailsData({ ...stored, ...userDetails })) },
    );
  };

  return (
    <DetailsForm
      behaviour={definition}
      initialValues={initialValues}
      validations={definition.getValidations({ errorStrings: strings.errors, countryName })}
      footer={footer}
      onSubmit={submit}
    >
      {design === 'newer' && isEnabled('showLanguageDisclaimer') && (
        <ZUIBanner
          showInfoIcon
          textVariant="Caption1-Reg"
          text={strings.personal_detail_screen.residential_address_disclaimer_text}
        />
      )}
    </DetailsForm>
  );
}
