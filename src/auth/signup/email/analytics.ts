import { GA_STATUS_CODES } from '@/constants/analytics';
import type { OnboardingFlowTypeVariants } from '@/constants/onboarding';
import { getUnifiedLabel } from '@/localisation/text';
import type { AnalyticsEventTuple } from '@/services/analytics/logEvent';

const { SUCCESS } = GA_STATUS_CODES;
const CLICKS = 'verify_email_clicks';
const success = [{ name: 'Label1', desc: SUCCESS }];

export const VERIFY_EMAIL_EVENTS = {
  resendOtpClick: (): AnalyticsEventTuple => [CLICKS, 'resend_otp_click', success, 'Resend OTP'],
  /** The reason only when the code wasn't accepted. */
  verifyOtpClick: (status: string, reason?: string): AnalyticsEventTuple => [
    CLICKS,
    'verify_otp_click',
    [{ name: 'Label1', desc: status }, ...(reason ? [{ name: 'Label2', desc: reason }] : [])],
    'Verify OTP',
  ],
  successScreenLoad: (): AnalyticsEventTuple => [
    'screen_load',
    'verify_email_success',
    success,
    'Verify Email success load',
  ],
};

export const EDIT_EMAIL_EVENTS = {
  SCREEN_LOAD: (flow: OnboardingFlowTypeVariants): AnalyticsEventTuple => [
    'screen_load',
    'edit_email_page',
    getUnifiedLabel(flow),
    'Edit Email page load',
    'Edit Email page load successfully',
  ],
  UPDATE_BUTTON_CLICK: (flow: OnboardingFlowTypeVariants): AnalyticsEventTuple => [
    'update_email_clicks',
    'update_button_click',
    getUnifiedLabel(flow),
    'Edit Email',
    'Edit Email successfully',
  ],
};

export const EMAIL_VERIFIED_LOAD: AnalyticsEventTuple = [
  'screen_load',
  'email_otp_verify_success',
  success,
  'Email OTP Verify Success load',
  'Email OTP Verify Success screen loaded successfully',
];
