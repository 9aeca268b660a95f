import { boolean, object, string } from 'yup';

import type { OnboardingFlowTypeVariants } from '@/constants/onboarding';
import { EMAIL_FORMAT, PASSWORD_POLICY, VALID_ASCII_RANGE } from '@/constants/patterns';
import type { FieldConfig } from '@/forms-charts/form/FastField';
import type { Translations } from '@/localisation/strings';
import { logAnalytics } from '@/services/analytics/logEvent';
import { CheckboxWithLabel } from '@/ui/controls/CheckboxWithLabel';

import { SIGN_UP_ANALYTICS } from './analytics';
import { PasswordInput } from './password/PasswordInput';

type Strings = Translations['sign_up_screen'];

export interface SignUpValues {
  email: string;
  password: string;
  isMarketingCommunication: boolean;
  isValidPromoCode: boolean;
  promoCode?: string;
}

const MAX_EMAIL_LENGTH = 60;

/** The one form that offers e-mail, Google and Apple together. */
export const signUpForm = {
  getFields: (strings: Strings, flow: OnboardingFlowTypeVariants): FieldConfig[] => [
    {
      name: 'email',
      component: 'textZUI',
      label: strings.email_label,
      placeholder: strings.email_placeholder,
      keyboardType: 'email-address',
      autoComplete: 'email',
      autoCapitalize: 'none',
      autoCorrect: false,
    },
    {
      name: 'password',
      component: PasswordInput,
      label: strings.password_label,
      placeholder: strings.password_placeholder,
      showValidation: true,
      hideInfoMessage: true,
      updateColorWithState: false,
    },
    {
      name: 'isMarketingCommunication',
      component: CheckboxWithLabel,
      label: strings.receive_marketing_updates_label,
      onPress: (isChecked: boolean) =>
        logAnalytics(SIGN_UP_ANALYTICS.marketingCheckboxClick(isChecked, flow)),
    },
  ],

  getValidations: (strings: Strings) =>
    object({
      password: string()
        .required(strings.required_text)
        .matches(PASSWORD_POLICY, strings.password_error_text),
      email: string()
        .trim()
        .max(MAX_EMAIL_LENGTH, strings.exceeds_max_characters_text)
        .required(strings.required_text)
        .matches(EMAIL_FORMAT, strings.invalid_email_error_text)
        .matches(VALID_ASCII_RANGE, strings.invalid_characters_error),
      isMarketingCommunication: boolean(),
    }),

  getInitialValues: (promoCode?: string, email = ''): SignUpValues => ({
    email,
    password: '',
    isMarketingCommunication: true,
    isValidPromoCode: false,
    promoCode,
  }),

  getPayloadValues: (values: SignUpValues | undefined, withPromo: boolean) =>
    values && {
      email: values.email.trim(),
      password: values.password,
      subscribeToMarketingCommunications: values.isMarketingCommunication,
      ...(withPromo && { promoCode: values.promoCode }),
    },
};
