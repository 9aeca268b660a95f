import type { AnalyticsEventTuple } from '@/services/analytics/logEvent';
import { AnalyticsBiometricsStatus as Status } from '@/services/biometrics/constants';

/** What biometric login itself notes as its outcome, besides the words of the set-up. */
export const BiometricLoginStatus = {
  NOT_AVAILABLE: 'not_available',
  DISABLED: 'disabled_from_settings',
  /** Followed by what the server said. */
  VALIDATION: 'validation_',
} as const;

const SET_UP_FAILURES: string[] = [
  Status.KEY_CREATION_FAILED,
  Status.CREATING_SIGN_REJECTED,
  Status.INIT_FAILED,
  Status.INIT_FAILED_NO_CERT,
  Status.FINISH_FAILED,
];

/** Why a code was needed although there are biometrics, as the dashboards name it. */
export function getOtpSourceAction(status = ''): string | undefined {
  if (status === '') return 'unknown';
  if (status.startsWith(Status.CANCELLED)) return 'biometrics_cancelled';
  if (status === BiometricLoginStatus.NOT_AVAILABLE) return 'biometrics_not_available';
  if (status === BiometricLoginStatus.DISABLED) return 'biometrics_disabled';
  if (status.startsWith(BiometricLoginStatus.VALIDATION)) return 'biometrics_validation_failed';
  const isSetUpFailure =
    SET_UP_FAILURES.includes(status) || status.startsWith(Status.CREATING_SIGN_ERROR);
  return isSetUpFailure ? 'biometrics_set_up_failed' : undefined;
}

export const otpSourceEvent = (status = ''): AnalyticsEventTuple => [
  'otp_source',
  getOtpSourceAction(status),
  [
    { name: 'Label1', desc: 'false' },
    { name: 'Label2', desc: status },
  ],
];
