import { PROTECTED_PORTFOLIO_TYPES, SRS_PORTFOLIO_TYPES } from '@/constants/portfolios';
import type { Flow } from '@backend/world/customer/onboarding/flow';

import { needsKnowledge } from './sgManaged';

const rebalanced: readonly string[] = [...PROTECTED_PORTFOLIO_TYPES, ...SRS_PORTFOLIO_TYPES];

export const sgAddManaged: Flow = {
  name: 'SG + managed',
  opens: 'managed',
  steps: [
    'choosePortfolio',
    'additionalEmploymentInformation',
    'investmentObjective',
    'regulatoryInformation',
    'riskPreference',
    { key: 'ckaTest', when: needsKnowledge },
    'suitablePortfolioCreation',
    {
      key: 'rebalanceConsent',
      when: ({ customer: { pendingPortfolio } }) =>
        rebalanced.includes(pendingPortfolio?.theme ?? pendingPortfolio?.type ?? ''),
    },
    'extensionCompletion',
  ],
};
