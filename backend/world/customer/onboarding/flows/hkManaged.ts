import type { Flow } from '@backend/world/customer/onboarding/flow';

export const hkManaged: Flow = {
  name: 'HK managed',
  opens: 'managed',
  steps: [
    'preSummaryScreen',
    'identityInformation',
    'addressInformation',
    'mobileVerification',
    'employmentInformation',
    'taxResidency',
    'documentUpload',
    'investmentObjective',
    'investmentKnowledge',
    'regulatoryInformation',
    'suitablePortfolioCreation',
    'contractSigned',
    'identityVerification',
    'transferPlanSetup',
    'transferInstructionsSetup',
    'transferSummaryCreation',
  ],
};
