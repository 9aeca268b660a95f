export const onboardingDeclarations = {
  TAX_INFO_UPDATE: '/kyc/tax-information',
  EMPLOYMENT_INFO_UPDATE: '/kyc/employment',
} as const;
