import type { World } from '@backend/world';
import { accountOf, type BrokerageAccount } from '@backend/world/brokerage/accounts';
import { findPortfolio, type ManagedPortfolio } from '@backend/world/managed/portfolios';

import { refuse } from './refusal';
import type { Call } from './service';

/** That it is the customer's own has been checked before; here it must be a managed one. */
export function ownPortfolio(world: World, id: string | number): ManagedPortfolio {
  const portfolio = findPortfolio(world, Number(id));
  if (portfolio) return portfolio;
  throw refuse(0, 'We can’t find this portfolio.', { status: 404 });
}

/** The customer's brokerage account, when the request means that and nothing else. */
export function ownAccount(
  { world, customer }: Pick<Call, 'world' | 'customer'>,
  id: string,
): BrokerageAccount {
  if (id === customer.brokeragePortfolioId) return accountOf(world, customer);
  throw refuse(0, 'We can’t find this account.', { status: 404 });
}
