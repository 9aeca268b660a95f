import {
  type AccountForm,
  confirmedPromo,
  emailField,
  emailRule,
  firstNameField,
  firstNameRule,
  marketingField,
  passwordField,
  passwordRule,
  promoCodeField,
  rules,
  startValues,
  termsField,
} from './form';

export const HkCreateAccountForm: AccountForm = {
  getFields: (strings, product, method) => [
    firstNameField(strings, product),
    emailField(strings, product),
    passwordField(strings, product, method),
    promoCodeField(strings, product),
    marketingField(strings, method),
    termsField(),
  ],
  getValidations: (strings) =>
    rules({
      firstName: firstNameRule(strings),
      password: passwordRule(),
      email: emailRule(strings),
    }),
  getInitialValues: (promoCode, email) => ({
    ...startValues(promoCode, email),
    firstName: '',
    password: '',
  }),
  getPayloadValues: (values) =>
    values
      ? {
          email: values.email.trim(),
          password: values.password,
          promoCode: confirmedPromo(values),
          firstName: values.firstName?.trim(),
        }
      : null,
};
