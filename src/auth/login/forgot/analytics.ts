import type { AnalyticsEventTuple } from '@/services/analytics/logEvent';

const success = [{ name: 'Label1', desc: 'success' }];

export const ForgotPasswordEvents = {
  SCREEN_LOAD: [
    'screen_load',
    'forgot_password',
    success,
    'Forgot password page load',
    'Forgot Password screen loaded successfully',
  ],
  ON_SUCCESS: [
    'forgot_password_button_clicks',
    'submit_click',
    [...success, { name: 'Label2', desc: 'Message displayed successfully' }],
    'Submit button click',
    'Submit button clicked successfully',
  ],
  SUPPORT_EMAIL_CLICK: [
    'forgot_password_button_clicks',
    'support_email_click',
    success,
    'Contact support click',
    'Support email button clicked successfully',
  ],
  HELP_BUTTON_CLICK: [
    'forgot_password_button_clicks',
    'help_click',
    success,
    'Contact support click',
    // The dashboards know it with two spaces.
    'Contact support  button clicked successfully',
  ],
} satisfies Record<string, AnalyticsEventTuple>;
