import { type AnyObjectSchema, boolean, object, type ObjectShape, string } from 'yup';

import type { SocialUserData } from '@/auth/signup/socialUser';
import { TermsAndConditions } from '@/auth/signup/TermsAndConditions';
import { onboardingAnalyticsEvents } from '@/auth/store/onboardingAnalytics';
import type { SignUpRequest } from '@/auth/store/signUpApi';
import type { SignupMethod } from '@/constants/auth';
import { EMAIL_FORMAT, PASSWORD_POLICY } from '@/constants/patterns';
import type { ProductEnum } from '@/constants/products';
import type { FieldConfig } from '@/forms-charts/form/FastField';
import type { Translations } from '@/localisation/strings';
import { logAnalytics } from '@/services/analytics/logEvent';
import { Message } from '@/ui/feedback/Message';

import { PasswordInput } from './PasswordInput';
import { PromoCodeInput } from './PromoCodeInput';

// What the forms of the account creation are put together from.

const { CREATE_ACCOUNT_ANALYTICS: events } = onboardingAnalyticsEvents;

export type Strings = Translations['create_account_screen'];

export interface AccountValues {
  email: string;
  password?: string;
  firstName?: string;
  promoCode: string;
  /** The server has confirmed the code. */
  isValidPromoCode: boolean;
  isMarketingCommunication: boolean;
  /** Google or Apple gave the address, so it stands. */
  isEmailGiven?: boolean;
}

/** One way to create an account. */
export interface AccountForm {
  /** The two values in the middle go into the events of the fields. */
  getFields: (
    strings: Strings,
    analyticsA: ProductEnum,
    analyticsB: SignupMethod,
    forceHide?: boolean,
  ) => FieldConfig[];
  getValidations: (strings: Strings) => AnyObjectSchema;
  getInitialValues: (
    promoCode?: string,
    email?: string,
    socialUserData?: SocialUserData,
  ) => AccountValues;
  getPayloadValues: (
    values: AccountValues | undefined,
    socialUserData?: SocialUserData,
  ) => (Partial<SignUpRequest> & { email: string }) | null;
}

type Field = Partial<FieldConfig>;

export const firstNameField = (
  strings: Strings,
  product: ProductEnum,
  rest?: Field,
): FieldConfig => ({
  name: 'firstName',
  component: 'text',
  label: strings.preferred_name_text,
  placeholder: strings.preferred_name_text,
  autoComplete: 'name',
  onFocus: () => logAnalytics(events.firstNameClick(product)),
  ...rest,
});

export const emailField = (strings: Strings, product: ProductEnum, rest?: Field): FieldConfig => ({
  name: 'email',
  component: 'text',
  label: strings.email_text,
  placeholder: strings.email_text,
  keyboardType: 'email-address',
  autoComplete: 'email',
  autoCapitalize: 'none',
  autoCorrect: false,
  onFocus: () => logAnalytics(events.emailClick(product)),
  ...rest,
});

export const passwordField = (
  strings: Strings,
  product: ProductEnum,
  method: SignupMethod,
  rest?: Field,
): FieldConfig => ({
  name: 'password',
  component: PasswordInput,
  label: strings.password_text,
  placeholder: strings.password_text,
  onFocus: () => logAnalytics(events.passwordClick(product)),
  onToggleSecurity: (isShown: boolean) => logAnalytics(events.passwordMaskedClick(isShown, method)),
  ...rest,
});

export const promoCodeField = (strings: Strings, product: ProductEnum): FieldConfig => ({
  name: 'promoCode',
  component: PromoCodeInput,
  label: strings.referral_code_text,
  placeholder: strings.referral_code_text,
  onFocus: () => logAnalytics(events.referralClick(product)),
});

/** Says that a code can be entered later. */
export const promoBanner = (strings: Strings, rest?: Field): FieldConfig => ({
  name: 'promoBanner',
  component: Message,
  type: 'info',
  children: strings.promo_banner_text,
  ...rest,
});

export const marketingField = (
  strings: Strings,
  method: SignupMethod,
  rest?: Field,
): FieldConfig => ({
  name: 'isMarketingCommunication',
  component: 'checkbox',
  onChangeProp: 'onPress',
  label: strings.receive_marketing_updates_text,
  backgroundColor: 'BT.5',
  onCheckChange: (isChecked: boolean) =>
    logAnalytics(events.marketingCheckboxClick(isChecked, method)),
  ...rest,
});

export const termsField = (rest?: Field): FieldConfig => ({
  name: 'isTermsAndConditions',
  component: TermsAndConditions,
  ...rest,
});

// Rules

const MAX_LENGTH = 60;
/** The list below the field says what is missing. */
const WITHOUT_TEXT = ' ';

export const firstNameRule = (strings: Strings) =>
  string()
    .required(strings.required_text)
    .max(MAX_LENGTH, strings.name_max_length_text)
    .test('trim', strings.required_text, (name) => Boolean(name?.trim()));

export const emailRule = (strings: Strings) =>
  string().trim().required(strings.required_text).matches(EMAIL_FORMAT, strings.invalid_email_text);

export const longEmailRule = (strings: Strings) =>
  string()
    .trim()
    .max(MAX_LENGTH, strings.exceeds_max_characters_text)
    .required(strings.required_text)
    .matches(EMAIL_FORMAT, strings.invalid_email_text);

export const passwordRule = () =>
  string().required(WITHOUT_TEXT).matches(PASSWORD_POLICY, WITHOUT_TEXT);

export const rules = (shape: ObjectShape): AnyObjectSchema =>
  object({ isMarketingCommunication: boolean(), ...shape });

// Values

export const startValues = (promoCode = '', email = ''): AccountValues => ({
  email,
  promoCode,
  isMarketingCommunication: true,
  isValidPromoCode: false,
});

export const confirmedPromo = ({ promoCode, isValidPromoCode }: AccountValues) =>
  promoCode && isValidPromoCode ? promoCode.trim() : null;
