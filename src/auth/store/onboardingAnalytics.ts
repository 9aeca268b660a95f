import { GA_STATUS_CODES } from '@/constants/analytics';
import type { SignupMethod } from '@/constants/auth';
import { AnalyticsProduct, type ProductEnum } from '@/constants/products';
import type { AnalyticsEventTuple, AnalyticsLabel } from '@/services/analytics/logEvent';

type Events = Record<string, AnalyticsEventTuple | ((...given: never[]) => AnalyticsEventTuple)>;

const label = (number: number, desc: AnalyticsLabel['desc']) => ({ name: `Label${number}`, desc });
const success = [label(1, GA_STATUS_CODES.SUCCESS)];

const ONBOARDING_INTRO_ANALYTICS = {
  screenLoad: ['screen_load', 'intro_page', success, 'Ovra common intro screen load'],
  screenLoadWithTrust: ['screen_load', 'intro_trust', success, 'Intro page load with trust marker'],
  loginClick: ['intro_page_clicks', 'login_click', [], 'Log in button click'],
  newToOvraClick: ['intro_page_clicks', 'new_to_ovra_click', [], 'New to Ovra button click'],
} satisfies Events;

const pageLoad =
  (action: string, description: string): (() => AnalyticsEventTuple) =>
  () => ['screen_load', action, [], description];
/** The dashboards know this label in lower case. */
const walkthroughClick =
  (action: string, description: string) =>
  (text = ''): AnalyticsEventTuple => [
    'onboarding_clicks',
    action,
    [{ name: 'label1', desc: text }],
    description,
  ];

const PRODUCT_WALKTHROUGH = {
  investInUSScreenLoad: pageLoad('invest_in_us_stocks_etfs', 'Invest in US stocks and ETFs screen'),
  investFromOneUSDScreenLoad: pageLoad('invest_from_$1', 'Invest from $1 screen'),
  freeTradesScreenLoad: pageLoad('enjoy_5_free_trades', 'Enjoy 5 free trades screen'),
  analysisRecommendationsScreenLoad: pageLoad(
    'analysis_recommendations_news',
    'Analysis recommendations screen',
  ),
  getStartedClick: walkthroughClick('app_intro_get_started_click', 'Get Started click'),
  fullyManagedPortfoliosScreenLoad: pageLoad(
    'invest_in_fully_managed_portfolios',
    'Invest in fully managed portfolios screen',
  ),
  noMinimumScreenLoad: pageLoad('no_minimum_no_lock_in', 'No mininmum no lock-in screen'),
  wealthExpertsScreenLoad: pageLoad('access_to_wealth_experts', 'Access to wealth experts'),
  loginClick: walkthroughClick('login_click', 'Log In click'),
} satisfies Events;

const manually = [{ name: 'method', desc: 'manual' }];

const RESIDENTIAL_ADDRESS_ANALYTICS = {
  SCREEN_LOAD: ['screen_load', 'residential_info', manually, 'Residential Information app screen'],
  NEXT_BUTTON_CLICK: ['residential_info_click', 'next_click', manually, 'Next Button click'],
} satisfies Events;

/** Brokerage and managed portfolios have a short name; the label of other products is empty. */
const methodEvent =
  (name: string, action: string, description: string) =>
  (product: ProductEnum): AnalyticsEventTuple => [
    name,
    action,
    [label(1, AnalyticsProduct[product])],
    description,
  ];
const methodClick = (action: string, description: string) =>
  methodEvent('choose_signup_method_clicks', action, description);

const SIGNUP_METHOD_LOG_EVENTS = {
  screenLoad: methodEvent('screen_load', 'choose_signup_method', 'Choose signup method'),
  googleSignupClick: methodClick('signup_with_google_click', 'signup with google'),
  appleSignupClick: methodClick('signup_with_apple_click', 'signup with apple'),
  emailSignupClick: methodClick('signup_with_email_click', 'signup with email'),
  loginClick: methodClick('login_click', 'login click on signup page'),
  emailSharedEvent: (method: SignupMethod, isShared: boolean): AnalyticsEventTuple => [
    'screen_load',
    'signin_complete',
    [label(1, method.toLowerCase()), label(2, isShared ? 'email_shared' : 'email_hidden')],
    'signin completed',
  ],
} satisfies Events;

const FORM_CLICKS = 'create_account_clicks';

/** The fields hand on the product that the account is for. */
const fieldClick =
  (action: string, description: string) =>
  (product?: ProductEnum): AnalyticsEventTuple => [
    FORM_CLICKS,
    action,
    [label(1, product && AnalyticsProduct[product])],
    description,
  ];
const switchClick =
  (action: string, description: string) =>
  (isOn: boolean, method?: SignupMethod): AnalyticsEventTuple => [
    FORM_CLICKS,
    action,
    [label(1, String(isOn)), label(2, method?.toLowerCase())],
    description,
  ];
/** Counts advertisements that led to an account, so only the attribution service gets it. */
const attributed = (name: string): AnalyticsEventTuple => [
  name,
  '',
  [],
  '',
  '',
  false,
  true,
  false,
];

const CREATE_ACCOUNT_ANALYTICS = {
  signUpButtonClick: (
    status: string,
    reason: string,
    method: SignupMethod,
  ): AnalyticsEventTuple => [
    FORM_CLICKS,
    'signup_click',
    [label(1, status), label(2, reason), label(3, method.toLowerCase())],
    'Sign up button click',
  ],
  scrolledToBottom: [FORM_CLICKS, 'scrolled_to_bottom', [], 'Create account page scrolled to end'],
  firstNameClick: fieldClick('first_name_click', 'First name field click'),
  emailClick: fieldClick('email_click', 'Email field click'),
  passwordClick: fieldClick('password_click', 'Password field click'),
  referralClick: fieldClick('referral_code_click', 'Referral code field click'),
  passwordMaskedClick: switchClick('display_password_click', 'Show or hide password click'),
  marketingCheckboxClick: switchClick(
    'marketing_comms_checkbox_click',
    'Receive Marketing Comms checkbox click',
  ),
  accountSignupAppsflyerEvent: attributed('ac_onboarding_signup'),
  tradeSignupAppsflyerEvent: attributed('tr_onboarding_signup'),
  wealthSignupAppsflyerEvent: attributed('wl_onboarding_signup'),
  /** For the engagement service alone. */
  signupMoengageEvent: (
    product: ProductEnum,
    method: SignupMethod,
    isSuccessful: boolean,
    isEmailShared: boolean,
  ): AnalyticsEventTuple => {
    const labels = [
      { name: 'product', desc: AnalyticsProduct[product] },
      { name: 'success_status', desc: isSuccessful },
      { name: 'signup_method', desc: method.toLowerCase() },
      { name: 'email_shared', desc: isEmailShared },
    ];
    return ['signup', '', labels, '', '', false, false, true];
  },
} satisfies Events;

/** The events of the screens before and around account creation. */
export const onboardingAnalyticsEvents = {
  CREATE_ACCOUNT_ANALYTICS,
  ONBOARDING_INTRO_ANALYTICS,
  PRODUCT_WALKTHROUGH,
  RESIDENTIAL_ADDRESS_ANALYTICS,
  SIGNUP_METHOD_LOG_EVENTS,
};
