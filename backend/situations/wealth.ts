import { COUNTRIES } from '@/constants/countries';
import { shiftRates } from '@backend/world/managed/guaranteed';

import type { Situation } from '.';

/** The answers that the suitability check weighs, where the region's forms put them. */
function answerAs(isBold: boolean): Situation {
  return (_world, { assessment, region }) => {
    assessment.riskPreference = isBold ? 'VERY_HIGH' : 'NO_RISK';
    if (region === COUNTRIES.HK)
      assessment.investmentObjective = {
        ...assessment.investmentObjective,
        targetPeriod: isBold ? 'MORE_THAN_TEN' : 'LESS_THAN_THREE',
        ifInvestedMoreThanHalfOfAssets: !isBold,
      };
    else {
      assessment.investmentTimeHorizon = isBold ? 'MORE_THAN_TEN' : 'LESS_THAN_ONE';
      assessment.isInvestingSubstantialPortion = !isBold;
    }
  };
}

export const wealth = {
  suitable: answerAs(true),
  unsuitable: answerAs(false),
  'accredited investor approved': (_world, customer) => {
    customer.accreditation = 'APPROVED';
  },
  'rate changed since it was shown': (world) => shiftRates(world, -0.1),
} satisfies Record<string, Situation>;
