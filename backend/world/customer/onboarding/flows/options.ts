import type { Flow } from '@backend/world/customer/onboarding/flow';

/** Before the first option contract. */
export const options: Flow = {
  name: 'options',
  opens: 'options',
  steps: [
    'optionsAssessment',
    'optionsInvestmentInfo',
    'optionsRiskTolerance',
    'optionsSignContract',
  ],
};
