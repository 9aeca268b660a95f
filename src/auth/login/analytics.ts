import { SIGNUP_METHOD, type SignupMethod } from '@/constants/auth';
import type { AnalyticsEventTuple, AnalyticsLabel } from '@/services/analytics/logEvent';

const METHOD_LABELS: Record<SignupMethod, string> = {
  [SIGNUP_METHOD.EMAIL]: 'manual',
  [SIGNUP_METHOD.APPLE]: 'apple_signin',
  [SIGNUP_METHOD.GOOGLE]: 'google_signin',
};

const LOGIN_CLICKS: Record<SignupMethod, [action: string, description: string]> = {
  [SIGNUP_METHOD.EMAIL]: ['login', 'Login button click'],
  [SIGNUP_METHOD.APPLE]: ['login_with_apple', 'Login with apple button click'],
  [SIGNUP_METHOD.GOOGLE]: ['login_with_google', 'Login with google button click'],
};

const label = (number: number, desc: AnalyticsLabel['desc']) => ({ name: `Label${number}`, desc });

/** The events of both login screens: `screen` tells them apart. */
export const analytics = (screen: string, method: SignupMethod = SIGNUP_METHOD.EMAIL) => {
  const common = [label(3, METHOD_LABELS[method]), label(4, screen)];
  const success = [label(1, 'success'), ...common];

  return {
    LOGIN_EVENT: (message?: string): AnalyticsEventTuple => {
      const [action, description] = LOGIN_CLICKS[method];
      const labels = message ? [label(1, 'failure'), label(2, message), ...common] : success;
      const outcome = 'Login button clicked successfully';
      return ['login_button_clicks', action, labels, description, outcome];
    },
    NEED_HELP_CLICK_EVENT: [
      'login_button_clicks',
      'need_help_click',
      success,
      'Need help button click',
      'Need help button clicked successfully',
    ],
    FRESH_LOGIN_EVENT: (isLoggedOutBefore: boolean): AnalyticsEventTuple => [
      'otp_source',
      'fresh_login',
      [label(1, 'false'), label(2, isLoggedOutBefore ? 'after_log_out' : ''), ...common],
    ],
    OTP_TRIGERRED_EVENT_SUCCESS: [
      'otp',
      'otp_triggered',
      [label(1, 'success')],
      'OTP sent status',
      'OTP sent successfully',
    ],
    OTP_TRIGERRED_EVENT_FAILURE: [
      'otp',
      'otp_triggered',
      [label(1, 'failure')],
      'OTP sent status',
      'OTP not sent',
    ],
    FORGOT_PASSWORD_CLICK_EVENT: [
      'login_button_clicks',
      'forgot_password',
      success,
      'Log in forgot password button click',
      'Forgot password button clicked successfully',
    ],
    CREATE_ACCOUNT_CLICK_EVENT: [
      'login_button_clicks',
      'create_account_click',
      success,
      'Create account button click',
      'Create account button clicked successfully',
    ],
    SCREEN_LOAD_EVENT: [
      'screen_load',
      'login',
      success,
      'Login page load',
      'Login screen loaded successfully',
    ],
    SHOW_PASSWORD_CLICK_EVENT: (isShown: boolean): AnalyticsEventTuple => [
      'login_button_clicks',
      'display_password_click',
      [label(1, String(isShown)), ...common],
      'Login button click',
      'Login button clicked successfully',
    ],
    NOT_YOU_CLICK: ['login_button_clicks', 'not_you_click', success, 'Not you click'],
    BIOMETRIC_CHECKBOX_CLICK: (isEnabled: boolean): AnalyticsEventTuple => [
      'login_button_clicks',
      'login_biometric_checkbox_select',
      [label(1, String(isEnabled)), ...common],
      'Biometric checkbox',
      'Biometric checkbox clicked successfully',
    ],
    GOOGLE_ERROR_LOAD: (message: string): AnalyticsEventTuple => [
      'screen_load',
      'google_login_error_incorrect_email',
      [label(2, message), ...success],
      'Login error popup',
    ],
    /** For the engagement service alone. */
    MOENGAGE_LOGIN_EVENT: (isSuccessful: boolean): AnalyticsEventTuple => {
      const labels = [
        { name: 'success_status', desc: isSuccessful },
        { name: 'login_method', desc: method.toLowerCase() },
      ];
      return ['login', '', labels, '', '', false, false, true];
    },
  } satisfies Record<string, AnalyticsEventTuple | ((...given: never[]) => AnalyticsEventTuple)>;
};
