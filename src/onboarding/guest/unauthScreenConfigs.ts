import { OnboardingRoutes, Routes } from '@/constants/routes';
import type {
  OnboardingScreenConfig,
  OnboardingScreenContext,
  ScreenConfigs,
} from '@/onboarding/flow/step';

// The steps of somebody who isn't logged in.

const {
  CHOOSE_SIGNUP_METHOD,
  CREATE_ACCOUNT,
  EDIT_EMAIL,
  EDIT_PERSONAL_DETAILS,
  MY_INFO,
  SIGN_UP,
  VERIFY_EMAIL,
} = OnboardingRoutes;

type Context = OnboardingScreenContext;
type Texts = Pick<OnboardingScreenConfig, 'title' | 'subtitle'>;

const afterAccount = ({ emailVerified }: Context) => (emailVerified ? MY_INFO : VERIFY_EMAIL);

/** The code that proves an address can't be skipped, so there is no way back from it. */
const emailSteps = (
  look: OnboardingScreenConfig,
  textsOf: (strings: Context['strings']) => { verify: Texts; edit: Texts },
): ScreenConfigs => ({
  [VERIFY_EMAIL]: ({ strings, isEditEmail }) => ({
    ...look,
    ...textsOf(strings).verify,
    previousScreen: null,
    nextScreen: isEditEmail ? EDIT_EMAIL : MY_INFO,
  }),
  [EDIT_EMAIL]: ({ strings }) => ({
    ...look,
    ...textsOf(strings).edit,
    previousScreen: VERIFY_EMAIL,
    nextScreen: VERIFY_EMAIL,
  }),
});

const chooseMethod = ({ strings }: Context): OnboardingScreenConfig => ({
  staticHeaderIcon: true,
  title: '',
  subtitle: strings.sign_up_or_login_text,
  initial: true,
  previousScreen: Routes.LOGIN,
  nextScreen: CREATE_ACCOUNT,
});
const createAccount = (context: Context): OnboardingScreenConfig => ({
  staticHeaderIcon: true,
  title: 'Create account',
  subtitle: context.social_signin
    ? context.strings.complete_signup_text
    : context.strings.sign_up_or_login_text,
  initial: !context.social_signin,
  previousScreen: context.social_signin ? CHOOSE_SIGNUP_METHOD : Routes.LOGIN,
  nextScreen: afterAccount(context),
});

const withoutProgress = { staticHeaderIcon: true, hideHeaderIcon: true };

const singapore: ScreenConfigs = {
  [Routes.LOGIN]: () => ({}),
  [SIGN_UP]: (context) => ({
    ...withoutProgress,
    title: context.strings.welcome_caption,
    subtitle: '',
    initial: true,
    hideHelpIcon: true,
    previousScreen: Routes.LOGIN,
    nextScreen: afterAccount(context),
  }),
  // Where a product's own pages lead.
  [CHOOSE_SIGNUP_METHOD]: chooseMethod,
  [CREATE_ACCOUNT]: createAccount,
};

export const SG_TRADE_UNAUTH_SCREEN_CONFIG: ScreenConfigs = {
  ...singapore,
  ...emailSteps(withoutProgress, () => ({
    verify: { title: 'Verify email', subtitle: 'OTP verification' },
    edit: { title: 'Edit email', subtitle: 'Update email' },
  })),
};

export const SG_WEALTH_UNAUTH_SCREEN_CONFIG: ScreenConfigs = {
  ...singapore,
  ...emailSteps(withoutProgress, () => ({
    verify: { title: 'Verification' },
    edit: { title: 'Verification' },
  })),
};

const createHongKongAccount = (context: Context): OnboardingScreenConfig => ({
  ...createAccount(context),
  title: context.strings.create_account_caption,
  initial: true,
  previousScreen: Routes.LOGIN,
  nextScreen: context.emailVerified ? EDIT_PERSONAL_DETAILS : VERIFY_EMAIL,
});

export const HK_WEALTH_UNAUTH_SCREEN_CONFIG: ScreenConfigs = {
  [Routes.LOGIN]: () => ({}),
  [CHOOSE_SIGNUP_METHOD]: chooseMethod,
  [CREATE_ACCOUNT]: createHongKongAccount,
  [SIGN_UP]: createHongKongAccount,
  ...emailSteps({ staticHeaderIcon: true }, (strings) => ({
    verify: { title: strings.verify_email_caption, subtitle: strings.verify_otp_text },
    edit: { title: strings.edit_email_caption, subtitle: strings.update_email_text },
  })),
};

export const AU_TRADE_UNAUTH_SCREEN_CONFIG: ScreenConfigs = {
  [Routes.LOGIN]: () => ({}),
  [CHOOSE_SIGNUP_METHOD]: chooseMethod,
  [CREATE_ACCOUNT]: createAccount,
  [SIGN_UP]: (context) => ({ ...createAccount(context), initial: true }),
  ...emailSteps({ staticHeaderIcon: true }, () => ({
    verify: { title: 'Verify email', subtitle: 'Verification code' },
    edit: { title: 'Edit email', subtitle: 'Update email' },
  })),
};
