import type { Flow } from '@backend/world/customer/onboarding/flow';

import { needsKnowledge, sgManaged } from './sgManaged';

/** A few questions lead to a recommended basket; what is left of the usual steps follows. */
export const sgRecommender: Flow = {
  name: 'SG recommender',
  opens: 'managed',
  steps: [
    'flowSelection',
    'investmentTimeHorizon',
    'riskPreferenceForRecommender',
    'investmentObjectiveBreakdown',
    'savingsManagement',
    'portfolioAIResults',
    { key: 'portfolioAICkaTest', when: needsKnowledge },
    ...sgManaged.steps.filter(
      (step) => step !== 'investmentObjective' && step !== 'suitablePortfolioCreation',
    ),
  ],
};
