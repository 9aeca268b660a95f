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
