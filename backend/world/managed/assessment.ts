import { CKA_REQUIRED_PORTFOLIO_TYPES } from '@/constants/portfolios';
import type { World } from '@backend/world';
import { Refusal } from '@backend/world/core/refusal';
import type { Customer } from '@backend/world/customer/customers';
import { progressOf } from '@backend/world/customer/onboarding/progress';

import { groupOf } from './groups';

/** With the recommender's last question, or with the contract, customers have said what they can bear. */
const isAssessed = (world: World, customer: Customer) =>
  customer.onboarding.managed === 'done' ||
  progressOf(world, customer).done.managed?.some((step) =>
    ['savingsManagement', 'contractSigned'].includes(step),
  );

/** Who may open such a portfolio. Our own record counts, whatever the phone says. Cash suits everybody. */
export function checkAssessment(
  world: World,
  customer: Customer,
  portfolio: Parameters<typeof groupOf>[0],
): void {
  if (groupOf(portfolio) !== 'plova' && !isAssessed(world, customer))
    throw new Refusal(0, 'Please answer our questions about investing first.');
  if (CKA_REQUIRED_PORTFOLIO_TYPES.includes(portfolio.type) && !customer.isCkaPassed)
    throw new Refusal(0, 'Income portfolios need a passed customer knowledge assessment.');
}
