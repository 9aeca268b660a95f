import type { OtpWaitReply, PromoReply, SignUpReply } from '@/auth/store/signUpApi';
import { API_STATUS } from '@/constants/apiStatus';
import { COUNTRIES } from '@/constants/countries';
import { CAPTCHA_TOKEN_HEADER, clientHeaderKeys, regionHeaderKey } from '@/constants/headers';
import { OnboardingFlowTypeVariants } from '@/constants/onboarding';
import { ProductEnum } from '@/constants/products';
import { checkMobile } from '@backend/http/mobile';
import { oneOf, optional, otpMode, read, text } from '@backend/http/read';
import { refuse } from '@backend/http/refusal';
import { type Call, service } from '@backend/http/service';
import {
  checkCaptcha,
  checkRegion,
  customerOnRoad,
  loginAnswer,
  userOf,
} from '@backend/http/session';
import type { World } from '@backend/world';
import { Refusal } from '@backend/world/core/refusal';
import { sendCode, takeCode } from '@backend/world/customer/codes';
import { type Customer, freeEmail, proveEmail, signUp } from '@backend/world/customer/customers';
import { identityOf, makeIdToken, providerOf } from '@backend/world/customer/identityProvider';
import { onboardingFlows } from '@backend/world/customer/newCustomer';
import { isIdentityKnown } from '@backend/world/customer/onboarding/identity';
import { takeStep } from '@backend/world/customer/onboarding/onboarding';
import { checkStrength, setPassword } from '@backend/world/customer/passwords';
import { applyPromo, checkPromo } from '@backend/world/customer/promos';
import { endAllTokens, makeToken } from '@backend/world/customer/tokens';
import { readsChinese, regionOf } from '@backend/world/customer/visitors';

const { get, post } = service('backend');

/** What Google and Apple do for a phone: here anybody may say who they are. */
service('web').post(
  '/sign-in/{{provider}}',
  ({ world, path, body }) => {
    const { provider } = read(path, { provider: oneOf(['google', 'apple']) });
    const user = read(body, { email: text, givenName: text, familyName: text });
    return { idToken: makeIdToken(world, provider, user), user };
  },
  { open: true },
);

/** A browser's tabs are one client, and each may show another region. */
const regionFor = (world: World, headers: Headers) =>
  Object.values(COUNTRIES).find((one) => one === headers.get(regionHeaderKey)) ??
  regionOf(world, headers.get(clientHeaderKeys.ID) ?? '');

post(
  'SIGNUP',
  ({ world, query, body, headers }): SignUpReply => {
    // The captcha that runs unseen, or one that the customer solved instead.
    if (!headers.get(CAPTCHA_TOKEN_HEADER)) checkCaptcha(world, headers);
    const fields = read(body, {
      email: text,
      password: optional(text),
      idToken: optional(text),
      promoCode: optional(text),
      firstName: optional(text),
      lastName: optional(text),
      preferredLanguage: optional(oneOf(['EN', 'ZH_HK'])),
      onboardingFlowType: optional(oneOf(Object.values(OnboardingFlowTypeVariants))),
    });
    const provider = providerOf(query.googleSignup, query.appleSignup);
    const { preferredLanguage: language = 'EN', onboardingFlowType } = fields;
    const isHongKong =
      language === 'ZH_HK' || onboardingFlowType === OnboardingFlowTypeVariants.HK_ONB_IMPR;
    const region = isHongKong ? COUNTRIES.HK : regionFor(world, headers);

    if (fields.promoCode) checkPromo(world, fields.promoCode, region);
    const email = provider ? identityOf(world, provider, fields.idToken ?? '').email : fields.email;
    if (!provider) checkStrength(fields.password ?? '');
    const customer = signUp(world, {
      email,
      region,
      language,
      flow: onboardingFlowType ?? onboardingFlows[region],
      // Apple may hand out an address that only forwards, so it is checked like a typed one.
      emailVerified: provider === 'google',
      details: { firstName: fields.firstName, lastName: fields.lastName },
    });
    if (!provider) setPassword(world, customer, fields.password ?? '');
    if (fields.promoCode) applyPromo(world, customer, fields.promoCode);

    const { id, emailVerified } = customer;
    if (!emailVerified) sendCode(world, customer, 'email', 'EMAIL');
    return {
      user: userOf(customer),
      emailToken: makeToken(world, 'email', id),
      emailVerified,
      access_token: emailVerified ? makeToken(world, 'session', id) : undefined,
    };
  },
  { open: true },
);

const promoAnswer = (
  { world, headers, customer }: Call<string, Customer | undefined>,
  code: string,
) => {
  const clientId = headers.get(clientHeaderKeys.ID) ?? '';
  const region = customer?.region ?? regionFor(world, headers);
  const message = checkPromo(world, code, region, readsChinese(world, clientId));
  return { isValid: true, message } satisfies PromoReply;
};
get('PROMO_VALIDATE', (call) => promoAnswer(call, ''), { open: true });
get(['PROMO_VALIDATE', ':code'], (call) => promoAnswer(call, call.path.code), { open: true });

/** With an answer no code went out: the customer has to wait. */
function sendOrWait(...code: Parameters<typeof sendCode>): void {
  try {
    sendCode(...code);
  } catch (error) {
    const waitTime = error instanceof Refusal ? error.details?.waitTime : undefined;
    if (!(error instanceof Refusal) || typeof waitTime !== 'number') throw error;
    const { code } = error;
    const bodyOf = (message: string) =>
      ({ status: true, data: { message, code, details: { waitTime } } }) satisfies OtpWaitReply;
    throw refuse(0, error.message, { bodyOf });
  }
}

/** Whoever has yet to show that an email address is theirs. */
function unverifiedCustomer(world: World, token: string): Customer {
  const customer = customerOnRoad(world, 'email', token);
  if (!customer.emailVerified) return customer;
  throw refuse(
    API_STATUS.TOKEN_VALIDATION_FAILED,
    'Your email address is verified. Please log in.',
  );
}

post(
  'VERIFY_EMAIL',
  ({ world, body }) => {
    const fields = read(body, { token: text, otpMode, email: optional(text) });
    const customer = unverifiedCustomer(world, fields.token);
    if (fields.email !== undefined) {
      customer.email = freeEmail(world, fields.email);
      // Such as a link to a new password, in the mailbox of an address that was mistyped.
      endAllTokens(world, customer.id, fields.token);
    }
    sendOrWait(world, customer, 'email', fields.otpMode ?? 'EMAIL');
  },
  { open: true },
);

post(
  'VALIDATE_EMAIL',
  ({ world, body, headers }) => {
    const { token, otp } = read(body, { token: text, otp: text });
    const customer = unverifiedCustomer(world, token);
    checkRegion(headers, customer);
    takeCode(world, customer, 'email', otp);
    proveEmail(world, customer, customer.email);
    return loginAnswer(world, customer);
  },
  { open: true },
);

/** From the contract on, another number takes a proof of who asks for it, and so has a way of its own. */
function checkNumber({ world, customer }: Pick<Call, 'world' | 'customer'>, phone: string): void {
  const { mobile } = customer;
  const isSame = mobile && phone === `+${mobile.countryCode}-${mobile.number}`;
  if (!isSame) checkMobile(phone);
  if (mobile?.verified && !isSame && isIdentityKnown(world, customer))
    throw refuse(0, 'Please change your mobile number in your personal details.');
}

post('KYCVERIFYMOBILE', (call) => {
  const { world, customer, body } = call;
  const { phone, otpMode: channel = 'SMS' } = read(body, { phone: text, otpMode });
  checkNumber(call, phone);
  sendOrWait(world, customer, 'mobile', channel, phone);
});

post('KYCVERIFYOTP', (call) => {
  const { world, customer, body } = call;
  const { phone, otp, otpMode: channel = 'SMS' } = read(body, { phone: text, otp: text, otpMode });
  checkNumber(call, phone);
  takeCode(world, customer, 'mobile', otp, { channel, to: phone });
  const [countryCode = '', number = ''] = phone.replace('+', '').split('-');
  customer.mobile = { countryCode, number, verified: true };
  takeStep(world, customer, 'mobileVerification', Object.values(ProductEnum));
});
