import type { AnalyticsEventTuple } from '@/services/analytics/logEvent';

export const WELCOME_ANALYTICS = {
  screenLoad: ['screen_load', 'intro_page', [], 'Intro Page'],
  loginClick: ['intro_page_clicks', 'login_click', [], 'Log in button click'],
  signUpClick: ['intro_page_clicks', 'get_started_click', [], 'Sign up button click'],
  /** Not for the primary service. */
  afSignUpClick: ['ac_onboarding_new_start', 'click', [], '', '', false],
} satisfies Record<string, AnalyticsEventTuple>;
