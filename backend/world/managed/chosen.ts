/*
 * Opens the portfolio that a customer picked while signing up, provided that the region offers it
 * and the customer has none like it yet, so a second call adds nothing.
 */
import { portfolioNames } from '@backend/fixtures/reference/portfolios';
import { sayText } from '@backend/fixtures/reference/say';
import type { World } from '@backend/world';
import type { Customer } from '@backend/world/customer/customers';

import { addPortfolio } from './adding';
import { portfoliosOf } from './portfolios';

/** Hong Kong opens the chosen portfolio before the account, since the first transfer has to name it. */
export function openChosenPortfolio(world: World, customer: Customer): void {
  // A theme identifies the choice more closely than its type. With nothing pending the key is
  // undefined, matches no offer, and the function returns early.
  const key = customer.pendingPortfolio?.theme ?? customer.pendingPortfolio?.type;
  const isChosen = (one: { type: string; theme?: string | null }) =>
    (one.theme ?? one.type) === key;
  const offered = portfolioNames[customer.region].find(isChosen);
  if (!offered || portfoliosOf(world, customer).some(isChosen)) return;
  const { type, theme, name, chinese } = offered;
  addPortfolio(world, customer, { type, theme, name: sayText(customer, [name, chinese]) });
}
