import type { PortfolioType } from '@/constants/portfolios';
import { objectives, portfolioNames } from '@backend/fixtures/reference/portfolios';
import type { World } from '@backend/world';
import { Refusal } from '@backend/world/core/refusal';
import type { Customer } from '@backend/world/customer/customers';
import { isIdentityKnown } from '@backend/world/customer/onboarding/identity';
import { progressOf } from '@backend/world/customer/onboarding/progress';

import { addPortfolio } from './adding';
import { isRemovable, removePortfolio } from './changes';
import { groupOf } from './groups';
import { findPortfolio, type ManagedPortfolio } from './portfolios';

/**
 * The choice in the cash onboarding. The portfolio is opened at once, since the next steps write a term onto it and
 * show its reference code; it goes again when the customer chooses another, unless it has money. Somebody unknown has
 * only chosen.
 */
export function chooseFirstCashPortfolio(
  world: World,
  customer: Customer,
  type: PortfolioType,
): void {
  // The others take a knowledge assessment, or an answer about risk.
  if (groupOf({ type }) !== 'plova') throw new Refusal(0, 'This isn’t a cash portfolio.');
  const before = customer.pendingCashPortfolio;
  if (before?.id && before.type === type) return;
  const offered = portfolioNames[customer.region].find((one) => one.type === type);
  if (!offered || !isIdentityKnown(world, customer)) {
    customer.pendingCashPortfolio = { type };
  } else {
    const draft = { type: offered.type, name: offered.name, goal: objectives.cash, risk: 0 };
    customer.pendingCashPortfolio = { id: String(addPortfolio(world, customer, draft).id), type };
  }
  // Only now: the new one may have been refused.
  const opened = findPortfolio(world, Number(before?.id));
  if (opened && isRemovable(world, opened)) removePortfolio(world, customer, opened);
}

/** Who deletes the portfolio that the cash onboarding has opened is asked to choose again. */
export function dropFirstCashPortfolio(
  world: World,
  customer: Customer,
  { id }: ManagedPortfolio,
): void {
  if (customer.pendingCashPortfolio?.id !== String(id)) return;
  customer.pendingCashPortfolio = undefined;
  const { done } = progressOf(world, customer);
  done.cash = done.cash?.filter((step) => step !== 'choosePortfolio');
}
