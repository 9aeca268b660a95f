import type { SignupMethod } from '@/constants/auth';
import type { OnboardingFlowTypeVariants } from '@/constants/onboarding';
import type { AnalyticsEventTuple } from '@/services/analytics/logEvent';

type Flow = OnboardingFlowTypeVariants;
type Events = Record<string, AnalyticsEventTuple | ((...given: never[]) => AnalyticsEventTuple)>;

const labels = (flow: Flow, detail?: string) => [
  ...(detail ? [{ name: 'Label2', desc: detail }] : []),
  { name: 'Label7', desc: flow },
];
const click = (action: string, description: string, flow: Flow, detail?: string) =>
  ['create_your_account_clicks', action, labels(flow, detail), description] as const;

export const SIGN_UP_ANALYTICS = {
  screenLoad: (flow: Flow) => [
    'screen_load',
    'create_account_page',
    labels(flow),
    'Create Account page',
  ],
  tncClick: (desc: string, flow: Flow) =>
    click('terms_and_conditions_click', 'Terms & Conditions prompt click', flow, desc),
  privacyPolicyClick: (desc: string, flow: Flow) =>
    click('privacy_policy_click', 'Privacy Policy prompt click', flow, desc),
  marketingCheckboxClick: (isChecked: boolean, flow: Flow) =>
    click(
      'marketing_comms_checkbox_click',
      'Receive Marketing Comms checkbox click',
      flow,
      isChecked ? 'check' : 'uncheck',
    ),
  loginClick: (flow: Flow) => click('login', 'Log in button click', flow),
  signUpClick: (desc: string, flow: Flow) =>
    click('signup_click', 'Sign up button click', flow, desc),
  appleSignUpClick: (desc: string, flow: Flow) =>
    click('signup_with_apple_click', 'Sign Up with apple button click', flow, desc),
  googleSignUpClick: (desc: string, flow: Flow) =>
    click('signup_with_google_click', 'Sign Up with google button click', flow, desc),
  needHelpClick: (flow: Flow) => click('need_help_click', 'Need help click', flow),
  accountSignupAppsflyerEvent: ['ac_onboarding_signup', '', [], '', '', false],
  signupMoengageEvent: (method: SignupMethod, status: boolean, emailShared = true) => [
    'signup',
    '',
    [
      { name: 'success_status', desc: status },
      { name: 'signup_method', desc: method.toLowerCase() },
      { name: 'email_shared', desc: emailShared },
    ],
    '',
    '',
    false,
    false,
    true,
  ],
} satisfies Events;
