export const onboardingFlow = {
  PLACES_API: '/places',
  ACCOUNT_KYC_DETAILS: '/kyc/details',
  DASHBOARD_KYC_DETAILS: '/kyc/dashboard',
  ACCOUNT_ONB_FLOW_TYPE: '/account/onboarding-flow/{{flowType}}',
  ENABLE_EXTENSION_FLOW: '/account/extension-flow',
  RESET_LEGACY_ONBOARDING: '/account/onboarding-reset',
} as const;
