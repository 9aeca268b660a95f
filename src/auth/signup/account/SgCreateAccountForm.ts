import {
  type AccountForm,
  confirmedPromo,
  emailField,
  emailRule,
  marketingField,
  passwordField,
  passwordRule,
  promoCodeField,
  rules,
  startValues,
  termsField,
} from './form';

/** The government's record or the personal details bring the name. */
export const SgCreateAccountForm: AccountForm = {
  getFields: (strings, product, method) => [
    emailField(strings, product),
    passwordField(strings, product, method),
    promoCodeField(strings, product),
    marketingField(strings, method),
    termsField(),
  ],
  getValidations: (strings) => rules({ password: passwordRule(), email: emailRule(strings) }),
  getInitialValues: (promoCode, email) => ({ ...startValues(promoCode, email), password: '' }),
  getPayloadValues: (values) =>
    values
      ? {
          email: values.email.trim(),
          password: values.password,
          promoCode: confirmedPromo(values),
        }
      : null,
};
