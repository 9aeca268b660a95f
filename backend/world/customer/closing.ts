import type { World } from '@backend/world';
import { accountOf, cashOf } from '@backend/world/brokerage/accounts';
import { heldPositions } from '@backend/world/brokerage/positions';
import { isOver, movementsOf } from '@backend/world/core/movements';
import { portfoliosOf } from '@backend/world/managed/portfolios';
import { unitsOf } from '@backend/world/managed/trading';

import type { Customer } from './customers';

function isBrokerageEmpty(world: World, customer: Customer): boolean {
  if (!customer.brokeragePortfolioId) return true;
  const account = accountOf(world, customer);
  // Less than a cent can't be paid out.
  const hasCash = Object.values(cashOf(world, account)).some((amount) => amount.gte(0.01));
  return !hasCash && heldPositions(world, account).length === 0;
}

/** Why the customer's account can't be closed yet, and what to do about it; nothing once it is empty. */
export function whatKeepsOpen(world: World, customer: Customer): string | undefined {
  if (portfoliosOf(world, customer).some((one) => unitsOf(world, one).gt(0)))
    return 'There is still money in your portfolios. Please withdraw it before you close your account.';
  if (!isBrokerageEmpty(world, customer))
    return 'Your brokerage account isn’t empty. Please sell what you hold and withdraw your cash before you close your account.';
  if (movementsOf(world, customer.id).some((one) => !isOver(one)))
    return 'Money is still on its way. Please wait for it before you close your account.';
  return undefined;
}
