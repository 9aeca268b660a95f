import { GA_STATUS_CODES } from '@/constants/analytics';
import type { AnalyticsEventTuple } from '@/services/analytics/logEvent';

const { SUCCESS, FAILURE } = GA_STATUS_CODES;
const CLICKS = 'verify_mobile_clicks';
const status = (desc: string) => [{ name: 'Label1', desc }];

export const mobileAnalytics = {
  VERIFY_MOBILE_SCREEN_LOAD: [
    'screen_load',
    'verify_mobile',
    status(SUCCESS),
    'Verify Mobile load',
    'Verify Mobile screen loaded successfully',
  ],
  EDIT_MOBILE_SCREEN_LOAD: [
    'screen_load',
    'edit_mobile_page',
    status(SUCCESS),
    'Edit mobile number page load',
    'Edit mobile number page loaded successfully',
  ],
  resendOtpClick: [CLICKS, 'resend_otp_click', status(SUCCESS), 'Resend OTP'],
  /** The dashboards know it by this spelling. */
  otpVerfied: (result: string, reason?: string): AnalyticsEventTuple => [
    'otp',
    'otp_verified',
    [...status(result), ...(reason ? [{ name: 'Label2', desc: reason }] : [])],
    'OTP verified',
  ],
  verifyOtpClick: [CLICKS, 'verify_otp_click', status(SUCCESS), 'Verify OTP'],
  successScreenLoad: [
    'screen_load',
    'verify_mobile_success',
    status(SUCCESS),
    'Verify Mobile success load',
  ],
  autofill: (isFilled: boolean): AnalyticsEventTuple => [
    'otp',
    'otp_auto_filled',
    status(isFilled ? SUCCESS : FAILURE),
    'Autofill event',
    isFilled ? 'OTP autofilled successfully' : 'OTP autofilled failed',
  ],
  verifiedPageLoad: [
    'screen_load',
    'kyc_mobile_verified_page',
    [],
    'KYC mobile number verified successfully page',
  ],
} satisfies Record<string, AnalyticsEventTuple | ((...given: never[]) => AnalyticsEventTuple)>;
