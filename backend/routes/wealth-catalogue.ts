import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import type { FinancialAssessment, SuitabilityDetails } from '@/store/user/records';
import { portfolioNames } from '@backend/fixtures/reference/portfolios';
import { oneOf, optional, read } from '@backend/http/read';
import { service } from '@backend/http/service';
import { figuresOf } from '@backend/world/managed/portfolios';

/** The yearly swing that goes with each answer, in percent. */
const mostSwing = { LOW: 6, BALANCED: 12, HIGH: 18, VERY_HIGH: Infinity };
/** From here on a portfolio counts as risky. */
const RISKY = 12;

const shortTimes = ['LESS_THAN_ONE', 'ONE_TO_THREE'];

type Offer = Parameters<typeof figuresOf>[0];

/** Why a portfolio doesn't suit a customer, as keys of the texts. */
function reasonsAgainst(assessment: FinancialAssessment, offer: Offer): string[] {
  const { riskPreference = 'BALANCED', investmentTimeHorizon = '' } = assessment;
  const { swing } = figuresOf(offer);
  const isRisky = swing > RISKY;
  return [
    ...(swing > mostSwing[riskPreference] ? ['RISK_APPETITE'] : []),
    ...(isRisky && shortTimes.includes(investmentTimeHorizon) ? ['TIME_HORIZON'] : []),
    ...(isRisky && assessment.isInvestingSubstantialPortion ? ['MORE_THAN_HALF_ASSETS'] : []),
  ];
}

service('backend').post('SUITABILITY_CHECK_URL', ({ customer, body }): SuitabilityDetails => {
  const type = oneOf(Object.values(PORTFOLIO_TYPES));
  const { pendingPortfolio } = read(body, {
    pendingPortfolio: (value) => read(value, { type, theme: optional(type) }),
  });
  const { assessment, region } = customer;
  const reasons = reasonsAgainst(assessment, pendingPortfolio);
  return {
    isSelectedPortfolioSuitable: reasons.length === 0,
    reasons: reasons.length > 0 ? reasons : ['NO_WARNINGS'],
    suitabilityDataId: `suitability-${customer.id}`,
    suitablePortfolios: portfolioNames[region]
      .filter((offer) => reasonsAgainst(assessment, offer).length === 0)
      .map((offer) => offer.theme ?? offer.type),
  };
});
