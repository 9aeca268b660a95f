import { shiftRates } from '@backend/world/managed/guaranteed';

import type { Situation } from '.';

export const wealth = {
  suitable: (_world, { assessment }) => {
    assessment.riskPreference = 'VERY_HIGH';
    assessment.investmentTimeHorizon = 'MORE_THAN_TEN';
    assessment.isInvestingSubstantialPortion = false;
  },
  unsuitable: (_world, { assessment }) => {
    assessment.riskPreference = 'NO_RISK';
    assessment.investmentTimeHorizon = 'LESS_THAN_ONE';
    assessment.isInvestingSubstantialPortion = true;
  },
  'accredited investor approved': (_world, customer) => {
    customer.accreditation = 'APPROVED';
  },
  'rate changed since it was shown': (world) => shiftRates(world, -0.1),
} satisfies Record<string, Situation>;
