import type { Failure } from '@/app/request/apiAction';
import { LOGIN_METHOD, type LoginMethod, type OtpType } from '@/constants/auth';

/** What shows the server that the customer holds the phone: a code, the phone's signature in headers, or both. */
export interface Proof {
  code?: { otp: string; otpMode: OtpType };
  headers?: Record<string, string>;
}

/** Hands a refusal of the proof back: a code can be typed again, and a code can stand in for a signature. */
export type OnCodeRefused = (failure: Failure) => void;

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
