import Big from 'big.js';

import type { World } from '@backend/world';
import { change, history } from '@backend/world/core/ledger';
import { findCustomer } from '@backend/world/customer/customers';
import { HOUR } from '@backend/world/market/hours';

import { addPortfolio } from './adding';
import { isSrs, type ManagedPortfolio, portfoliosOf, type Term } from './portfolios';
import { unitOf } from './series';
import { portfolioDay, potOf, startOf } from './trading';

/** When the first of the money that is in it now arrived. */
export function heldSince(world: World, portfolio: ManagedPortfolio): number | undefined {
  const pot = potOf(portfolio);
  const unit = unitOf(portfolio);
  let held = new Big(0);
  let since = 0;
  for (const posting of history(world, pot)) {
    if (held.eq(0)) since = posting.time;
    held = held.plus(change(posting, pot, unit));
  }
  return held.gt(0) ? since : undefined;
}

/** The latest term of the money that is in it now. */
export function termOf(world: World, portfolio: ManagedPortfolio): Term | undefined {
  const since = portfolioDay(heldSince(world, portfolio) ?? 0);
  return portfolio.terms.findLast(({ lockedOn }) => lockedOn >= since);
}

/** On the last day of a term, until when its owner can still say what happens then. */
export const endOf = ({ maturesOn }: Term) => startOf(maturesOn) + 15 * HOUR;

/** The term is over, and nothing new has begun. */
export const isMatured = (world: World, portfolio: ManagedPortfolio) => {
  const term = termOf(world, portfolio);
  return term !== undefined && endOf(term) <= world.clock.now();
};

/** Locked money can't move until the end of its term. */
export const isLocked = (world: World, portfolio: ManagedPortfolio) =>
  termOf(world, portfolio) !== undefined && !isMatured(world, portfolio);

/**
 * Where money goes that arrives for a portfolio. What comes to locked money becomes an investment of its own, which
 * waits for its rate.
 */
export function receiverFor(world: World, portfolio: ManagedPortfolio): ManagedPortfolio {
  const customer = findCustomer(world, portfolio.owner);
  if (!customer) return portfolio;
  // A scheme portfolio that was deleted and opened anew doesn't come back beside the new one.
  if (portfolio.hidden && isSrs(portfolio))
    return portfoliosOf(world, customer).find(({ type }) => type === portfolio.type) ?? portfolio;
  if (!isLocked(world, portfolio)) return portfolio;
  const { type, theme, name, goal, months, childTag } = portfolio;
  const begun = portfoliosOf(world, customer).find(
    (one) =>
      one.terms.length === 0 &&
      one.type === type &&
      one.name === name &&
      one.months === months &&
      one.childTag === childTag,
  );
  return begun ?? addPortfolio(world, customer, { type, theme, name, goal, months, childTag });
}
