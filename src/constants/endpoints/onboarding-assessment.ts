export const onboardingAssessment = {
  ACCOUNT_UPDATE_CAR_RESULTS: '/kyc/knowledge',
  ACCREDITED_INVESTOR_REQUEST: '/kyc/accredited-investor',
} as const;
