import { type Flow, hasGaps } from '@backend/world/customer/onboarding/flow';

/** Once for all products; each adds a few steps of its own afterwards. */
export const sgUnified: Flow = {
  name: 'SG unified',
  opens: 'common',
  steps: [
    'getStarted',
    'basicInformation',
    'mobileVerification',
    'employmentInformation',
    { key: 'identityInformation', when: hasGaps },
    { key: 'addressInformation', when: hasGaps },
    'taxResidency',
    'contractSigned',
  ],
};
