export const settings = {
  ACCOUNT_UPDATE_TRUSTED_CONTACT: '/account/trusted-contact',
  UPDATE_DETAILS_GENERATE_OTP: '/account/contact/code',
  UPDATE_DETAILS_VALIDATE_OTP: '/account/contact/validate',
  PATCH_REPORTING_CURRENCY: '/trade/{{atPortfolioId}}/reporting-currency',
  ACCOUNT_STATUS: '/account/status',
  ACCOUNT_PREFERRED_LANGUAGE: '/account/language',
  MOENGAGE_PUSH_NOTIFICATION: '/account/push-opt-in',
  TOTP_STATUS: '/auth/authenticator',
  TOTP_SETUP: '/auth/authenticator',
  TOTP_VERIFY: '/auth/authenticator/verify',
  ACCOUNT_STATEMENTS: '/account/statements',
  FEEDBACK: '/feedback',
  /** Followed by the code. */
  VALIDATE_PROMO_URL: '/promos/validate/',
  /** Followed by the code. */
  ADDPROMO_URL: '/promos/redeem/',
  PROMO_HISTORY: '/promos',
  REFERRAL_DETAILS: '/referrals/{{product}}',
  COMMON_PRICING: '/pricing',
  FETCH_COMMISSION_DATA: '/portfolios/{{portfolioId}}/commission/{{exchanges}}',
} as const;
