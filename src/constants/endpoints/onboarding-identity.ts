export const onboardingIdentity = {
  MY_INFO: '/kyc/my-info',
  DOCUMENT_UPLOAD: '/uploads',
} as const;
