import type { ValueOf } from './valueOf';

/** `PREFERENCES` means that biometrics are set up on this phone. */
export const LOGIN_METHOD = {
  PASSWORD: 'PASSWORD',
  PREFERENCES: 'PREFERENCES',
  OTP: 'OTP',
  PIN: 'PIN',
  FACE_ID: 'FACE_ID',
  GOOGLE: 'GOOGLE',
  APPLE: 'APPLE',
} as const;
export type LoginMethod = ValueOf<typeof LOGIN_METHOD>;

/** Analytics send them in lower case. */
export const SIGNUP_METHOD = {
  EMAIL: 'EMAIL',
  GOOGLE: LOGIN_METHOD.GOOGLE,
  APPLE: LOGIN_METHOD.APPLE,
} as const;
export type SignupMethod = ValueOf<typeof SIGNUP_METHOD>;

export const isMethodSocial = (method: string | null | undefined) =>
  method === LOGIN_METHOD.GOOGLE || method === LOGIN_METHOD.APPLE;

export const SIGNUP_CHANNELS = { REFERRAL: 'REFERRAL' } as const;

/** Channels of a one-time code, sent as `otpMode`; a request without one gets an SMS. */
export const OTP_TYPES = { SMS: 'SMS', CALL: 'CALL', EMAIL: 'EMAIL' } as const;
export type OtpType = ValueOf<typeof OTP_TYPES>;

/** The product of an invite link, sent as `referrerSource`. */
export const REFERRER_SOURCES = { WEALTH: 'WEALTH', ACTIVE_TRADING: 'ACTIVE_TRADING' } as const;
export type ReferrerSource = ValueOf<typeof REFERRER_SOURCES>;
