import type { Failure } from '@/app/request/apiAction';
import { API_STATUS } from '@/constants/apiStatus';
import { LOGIN_METHOD, type LoginMethod, type OtpType } from '@/constants/auth';

/** What shows the server that the customer holds the phone: a code, the phone's signature in headers, or both. */
export interface Proof {
  code?: { otp: string; otpMode: OtpType };
  headers?: Record<string, string>;
}

/** Hands a refusal of the proof back: a code can be typed again, and a code can stand in for a signature. */
export type OnCodeRefused = (failure: Failure) => void;

const PROOF_ERRORS: unknown[] = [
  API_STATUS.OTP_INVALID,
  API_STATUS.OTP_EXPIRED,
  API_STATUS.OTP_BLOCK,
  API_STATUS.OTP_WAIT_TIME,
  // The server has forgotten the phone's key, as it does with a new password, or wants its first code.
  API_STATUS.TOKEN_VALIDATION_FAILED,
];

/** The proof was refused, not what it was sent with. */
export const isCodeRefusal = (failure: Failure) =>
  PROOF_ERRORS.includes(failure.response?.data?.code);

/** How a customer proves who they are. Only an enrolled phone can sign. */
export function getVerification(loginMethod: LoginMethod | undefined, isEnrolled: boolean) {
  switch (loginMethod || undefined) {
    case LOGIN_METHOD.PREFERENCES:
      return isEnrolled ? 'biometric' : 'otp';
    case undefined:
    case LOGIN_METHOD.PIN:
    case LOGIN_METHOD.OTP:
    case LOGIN_METHOD.PASSWORD:
    case LOGIN_METHOD.GOOGLE:
    case LOGIN_METHOD.APPLE:
      return 'otp';
    default:
      return 'none';
  }
}
