import type { Flow } from '@backend/world/customer/onboarding/flow';

export const auBrokerage: Flow = {
  name: 'AU brokerage',
  opens: 'brokerage',
  steps: [
    'identityInformation',
    'addressInformation',
    'mobileVerification',
    'employmentInformation',
    'taxResidency',
    'regulatoryInformation',
    'contractSigned',
    'transferFunds',
  ],
};
