import { VALID_ASCII_RANGE } from '@/constants/patterns';
import { addPackage } from '@/ui/testIds';

import {
  type AccountForm,
  emailField,
  longEmailRule,
  marketingField,
  passwordField,
  passwordRule,
  promoBanner,
  rules,
  startValues,
  termsField,
} from './form';

export const testIds = addPackage({
  FIRST_NAME: 'firstname',
  EMAIL: 'email',
  PASSWORD: 'password',
  PROMOBANNER: 'promo_banner',
  MARKETING_CHECKBOX: 'marketing_checkbox',
  TNC: 'tnc',
});

/** For whoever has chosen to sign up by e-mail. */
export const EmailSignupForm: AccountForm = {
  getFields: (strings, product, method, forceHide) => [
    emailField(strings, product, { testID: testIds.EMAIL }),
    passwordField(strings, product, method, { testID: testIds.PASSWORD }),
    promoBanner(strings, { forceHide, testID: testIds.PROMOBANNER }),
    marketingField(strings, method, { testID: testIds.MARKETING_CHECKBOX }),
    termsField({ testID: testIds.TNC }),
  ],
  getValidations: (strings) =>
    rules({
      password: passwordRule(),
      email: longEmailRule(strings).matches(VALID_ASCII_RANGE, strings.invalid_characters_error),
    }),
  getInitialValues: (promoCode, email) => ({ ...startValues(promoCode, email), password: '' }),
  getPayloadValues: (values) =>
    values ? { email: values.email.trim(), password: values.password } : null,
};
