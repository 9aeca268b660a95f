export const auth = {
  LOGIN_URL: '/auth/login',
  GENERATE_OTP: '/auth/login/otp',
  VALIDATE_LOGIN_OTP: '/auth/login/otp/validate',
  VALIDATEDEVICE: '/auth/login/device',
  LOGOUT_URL: '/auth/logout',
  FORGOT_PASSWORD: '/auth/password-reset',
  SIGNUP: '/auth/signup',
  /** Followed by the query. */
  PROMO_VALIDATE: '/promos/validate/',
  VERIFY_EMAIL: '/auth/email/code',
  VALIDATE_EMAIL: '/auth/email/validate',
  KYCVERIFYMOBILE: '/kyc/mobile/code',
  KYCVERIFYOTP: '/kyc/mobile/validate',
  IDENTITY_GENERATE_OTP: '/auth/identity/otp',
  IDENTITY_VERIFY_OTP: '/auth/identity/otp/validate',
} as const;
