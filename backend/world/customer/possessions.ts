import type { World } from '@backend/world';
import { accountOf, cashPot, positionsPot } from '@backend/world/brokerage/accounts';
import { goalOf } from '@backend/world/brokerage/goals';
import { ordersOf } from '@backend/world/brokerage/orders';
import { recurringOf } from '@backend/world/brokerage/recurring';
import { contents } from '@backend/world/core/ledger';
import { movementsOf } from '@backend/world/core/movements';
import { instructionsOf } from '@backend/world/funding/instructions';
import { planOf } from '@backend/world/funding/plans';
import { portfoliosOf } from '@backend/world/managed/portfolios';
import { navOf } from '@backend/world/managed/trading';

import type { Customer } from './customers';
import { openEstate } from './estate';
import { progressOf } from './onboarding/progress';

/** What somebody owns, has ordered and has moved, to look at from outside. */
export function possessionsOf(world: World, customer: Customer) {
  openEstate(world, customer);
  const account = customer.brokeragePortfolioId ? accountOf(world, customer) : undefined;
  return {
    portfolios: portfoliosOf(world, customer).map((portfolio) => ({
      ...portfolio,
      value: navOf(world, portfolio),
    })),
    cash: account ? Object.fromEntries(contents(world, cashPot(account))) : {},
    positions: account ? Object.fromEntries(contents(world, positionsPot(account))) : {},
    orders: account ? ordersOf(world, account.id) : [],
    recurringOrders: account ? recurringOf(world, account.id) : [],
    goal: account && goalOf(world, account),
    earnsInterest: account?.isInterestOptedIn ?? false,
    movements: movementsOf(world, customer.id),
    instructions: instructionsOf(world, customer.id),
    plan: planOf(world, customer),
    progress: progressOf(world, customer),
  };
}
