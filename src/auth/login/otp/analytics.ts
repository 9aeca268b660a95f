import type { AnalyticsEventTuple } from '@/services/analytics/logEvent';

const success = [{ name: 'Label1', desc: 'success' }];

export const otpAnalytics = {
  OTP_ENTERED: (message?: string): AnalyticsEventTuple => [
    'otp',
    'otp_entered',
    message
      ? [
          { name: 'Label1', desc: 'failure' },
          { name: 'Label2', desc: message },
        ]
      : success,
    'OTP entered',
    'OTP entered successful',
  ],
  appsFlyerLogin: (userId: string): AnalyticsEventTuple => [
    'af_login',
    'null',
    [
      { name: 'af_customer_user_id', desc: userId },
      { name: 'af_success', desc: 'true' },
    ],
  ],
  SKIP_BIOMETRICS: [
    'otp',
    'skip_biometric_click',
    success,
    'Skip biometric click',
    'Biometric skipped successfully',
  ],
  ENABLE_BIOMETRICS_IMPRESSION: (biometryType?: string): AnalyticsEventTuple => [
    'otp',
    'enable_biometric_impression',
    [...success, { name: 'Label2', desc: biometryType ? 'fingerprint' : 'pattern' }],
    'Enable biometric impression',
    'Enable biometric impression successfull',
  ],
  HELP_CLICK: [
    'otp',
    'help_click',
    success,
    'Contact support click',
    'Contact support clicked successfully',
  ],
  AUTOFILL: (isFilled: boolean): AnalyticsEventTuple => [
    'otp',
    'otp_auto_filled',
    [{ name: 'Label1', desc: isFilled ? 'success' : 'failure' }],
    'Autofill event',
    `OTP autofill ${isFilled ? 'successfully' : 'failed'}`,
  ],
  RESEND_OPT_CLICK: (label: string): AnalyticsEventTuple => [
    'otp',
    'resend_otp_click',
    [{ name: 'Label1', desc: label }],
    'Resend otp click',
    'Resend otp click successful',
  ],
  /** Why a further code was asked for; the login screens log the first one. */
  OTP_SOURCE: (action?: string, reason?: string): AnalyticsEventTuple => [
    'otp_source',
    action,
    [
      { name: 'Label1', desc: 'true' },
      { name: 'Label2', desc: reason },
    ],
  ],
} satisfies Record<string, AnalyticsEventTuple | ((...given: never[]) => AnalyticsEventTuple)>;
