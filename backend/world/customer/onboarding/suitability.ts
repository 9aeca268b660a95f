import { COUNTRIES } from '@/constants/countries';
import type { World } from '@backend/world';
import type { Customer } from '@backend/world/customer/customers';

import { progressOf } from './progress';

/** Of the record that the suitability check keeps. A new portfolio names it. */
export const suitabilityIdOf = ({ id }: Customer) => `suitability-${id}`;

/** None before the onboarding has come that far. */
export const keptSuitabilityId = (world: World, customer: Customer) =>
  progressOf(world, customer).done.managed?.includes('suitablePortfolioCreation')
    ? suitabilityIdOf(customer)
    : undefined;

const SHORT_TIMES: readonly unknown[] = ['LESS_THAN_ONE', 'ONE_TO_THREE', 'LESS_THAN_THREE'];

/** The answers that the check weighs. Hong Kong's form has them in the objective. */
export function weighedAnswers({ region, assessment }: Customer) {
  const { riskPreference = 'BALANCED', investmentObjective: objective } = assessment;
  const [time, isMostOfAssets] =
    region === COUNTRIES.HK
      ? [objective?.targetPeriod, objective?.ifInvestedMoreThanHalfOfAssets]
      : [assessment.investmentTimeHorizon, assessment.isInvestingSubstantialPortion];
  return {
    riskPreference,
    isForShort: SHORT_TIMES.includes(time),
    isMostOfAssets: isMostOfAssets === true,
  };
}
