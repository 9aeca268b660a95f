import {
  type Flow,
  hasGovernmentData,
  hasTypedDetails,
} from '@backend/world/customer/onboarding/flow';

export const sgBrokerage: Flow = {
  name: 'SG brokerage',
  opens: 'brokerage',
  steps: [
    'getStarted',
    'basicInformation',
    'mobileVerification',
    { key: 'cpfInformation', when: hasGovernmentData },
    'employmentInformation',
    { key: 'documentUpload', when: hasTypedDetails },
    'taxResidency',
    'investmentKnowledge',
    'regulatoryInformation',
    'contractSigned',
    'transferFunds',
  ],
};
