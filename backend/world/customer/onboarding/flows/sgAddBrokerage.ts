import { OnboardingFlowTypeVariants } from '@/constants/onboarding';
import type { Flow } from '@backend/world/customer/onboarding/flow';

export const sgAddBrokerage: Flow = {
  name: 'SG + brokerage',
  opens: 'brokerage',
  steps: [
    {
      // Those who came before the common onboarding were asked less.
      key: 'employmentInformation',
      when: ({ customer }) => customer.flow === OnboardingFlowTypeVariants.DEFAULT,
    },
    'investmentKnowledge',
    'investmentKnowledgeForAt',
    {
      key: 'regulatoryInformation',
      when: ({ customer }) => customer.flow !== OnboardingFlowTypeVariants.DEFAULT,
    },
    'contractSigned',
    'transferFunds',
  ],
};
