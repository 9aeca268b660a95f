/*
 * Changes managed portfolios after they were opened: removes them, switches their type or risk,
 * and sets the mix of custom ones. Rules are checked before anything is written, and a broken one
 * throws a Refusal with a sentence for the customer. Changes are made on the portfolio object
 * itself, which also keeps its earlier choices and mixes. A new mix for an active portfolio starts
 * a timed rebalancing, whose progress is later worked out from the clock alone.
 */
import type { PortfolioType } from '@/constants/portfolios';
import { CUSTOM_PORTFOLIO_TYPES, PORTFOLIO_TYPES } from '@/constants/portfolios';
import { RebalanceStatus } from '@/constants/wealth';
import { selectableFunds } from '@backend/fixtures/catalogue/fundProfiles';
import type { World } from '@backend/world';
import { durations } from '@backend/world/core/durations';
import { total } from '@backend/world/core/money';
import { movementsOf } from '@backend/world/core/movements';
import { Refusal } from '@backend/world/core/refusal';
import type { Customer } from '@backend/world/customer/customers';
import { endInstructionsOf } from '@backend/world/funding/instructions';

import { clearInstructions } from './guaranteed';
import type { ManagedPortfolio } from './portfolios';
import { statusOf } from './status';
import { mixSince, potOf, renew } from './trading';

/** Only what never had any money can go. */
export function isRemovable(world: World, portfolio: ManagedPortfolio): boolean {
  const pot = potOf(portfolio);
  // A transfer that is merely announced doesn't count until its money has left, and a cancelled
  // one never does. Any other state means that money has come or is on its way, and blocks
  // removal.
  const hasReceived = movementsOf(world, portfolio.owner).some(
    ({ to, state, hasLeft }) =>
      to === pot && state !== 'cancelled' && (state !== 'announced' || hasLeft),
  );
  return !hasReceived && statusOf(world, portfolio) === 'inactive';
}

/** No transfer leads to it any more, but for money that was sent already. */
export function removePortfolio(
  world: World,
  customer: Customer,
  portfolio: ManagedPortfolio,
): void {
  if (!isRemovable(world, portfolio))
    throw new Refusal(0, 'This portfolio has received money and can’t be deleted.');
  // The portfolio is hidden and not deleted, so money already on its way still has somewhere to
  // arrive.
  portfolio.hidden = true;
  // It may come back, when what it was to pay out to is gone, or the child that it was for.
  portfolio.childTag = undefined;
  portfolio.maturity = { maturityOption: 'PAYOUT_TO_WALLET' };
  portfolio.maturityPayment = undefined;
  endInstructionsOf(world, customer.id, portfolio.id);
  clearInstructions(world, customer, 'INTERNAL_TRANSFER', portfolio.id);
}

/** What it was stays known, since it bought other funds then. */
function choose(
  world: World,
  portfolio: ManagedPortfolio,
  choice: Partial<Pick<ManagedPortfolio, 'type' | 'risk'>>,
): void {
  // Type and risk are both read before the change and noted with the time until which they held,
  // even if only one of them changes.
  const { type, risk } = portfolio;
  portfolio.earlier.push({ type, risk, until: world.clock.now() });
  // Only the fields in the choice are overwritten. The change is passed as a function so that
  // renew decides when it happens.
  renew(world, portfolio, () => Object.assign(portfolio, choice));
}

const reits: readonly PortfolioType[] = [PORTFOLIO_TYPES.REITS, PORTFOLIO_TYPES.REITS100];

/** Property portfolios come with and without risk management. */
export function checkType(portfolio: ManagedPortfolio, type: PortfolioType): void {
  // Both the present and the new type must be on the list, so switching works in either direction
  // but never into or out of the pair.
  if (!reits.includes(type) || !reits.includes(portfolio.type))
    throw new Refusal(0, 'This portfolio can’t be changed to another type.');
}

/**
 * Checks nothing itself: checkType is the separate step that refuses, and has to come first.
 */
export const changeType = (world: World, portfolio: ManagedPortfolio, type: PortfolioType) =>
  choose(world, portfolio, { type });

export const changeRisk = (world: World, portfolio: ManagedPortfolio, risk: number) =>
  choose(world, portfolio, { risk });

/**
 * Counts the funds named, including any with a share of 0%.
 */
const MOST_FUNDS = 8;

/** Of a customer's own mix, in percent by fund. */
export function checkMix(type: PortfolioType, shares: Record<string, number>): void {
  const symbols = Object.keys(shares);
  const percentages = Object.values(shares);
  if (!CUSTOM_PORTFOLIO_TYPES.includes(type))
    throw new Refusal(0, 'You can only choose the ETFs of a custom portfolio.');
  if (symbols.some((symbol) => !selectableFunds.includes(symbol)))
    throw new Refusal(0, 'One of these ETFs isn’t on offer.');
  if (symbols.length > MOST_FUNDS) throw new Refusal(0, `You can choose up to ${MOST_FUNDS} ETFs.`);
  if (percentages.some((share) => share < 0)) throw new Refusal(0, 'A share can’t be below 0%.');
  // There is no tolerance: three shares of 33.3 make 99.9 and are refused.
  if (!total(percentages).eq(100)) throw new Refusal(0, 'The shares must add up to 100%.');
}

export function changeMix(
  world: World,
  portfolio: ManagedPortfolio,
  shares: Record<string, number>,
): void {
  checkMix(portfolio.type, shares);
  const held = portfolio.mixes.at(-1)?.shares ?? {};
  // Looks at the funds of both mixes, so one that was dropped counts as a change: going from 60
  // and 40 to 100 in the first leaves 40 against undefined.
  const isOther = Object.keys({ ...held, ...shares }).some((fund) => held[fund] !== shares[fund]);
  if (isOther && statusOf(world, portfolio) === 'active') {
    // The request waits one step before the rebalancing starts, which then takes another step, so
    // it ends two steps from now.
    const startsAt = world.clock.now() + durations.rebalancing.step;
    portfolio.rebalancing = { startsAt, endsAt: startsAt + durations.rebalancing.step };
  }
  const add = () => portfolio.mixes.push(mixSince(world, shares));
  // Only the first mix goes through renew; later ones are appended, which keeps the latest at the
  // end, where other code reads it.
  if (portfolio.mixes.length > 0) add();
  else renew(world, portfolio, add);
}

/** How far the latest change of the mix has got; nothing once it is old news. */
export function rebalanceStatusOf(world: World, { rebalancing }: ManagedPortfolio) {
  const now = world.clock.now();
  // Must come first, or an old change would be reported as completed for good.
  if (!rebalancing || now >= rebalancing.endsAt + durations.rebalancing.told) return undefined;
  // Each stage includes its start and not its end: at exactly startsAt it is in progress, and at
  // exactly endsAt completed.
  if (now < rebalancing.startsAt) return RebalanceStatus.REQUESTED;
  return now < rebalancing.endsAt ? RebalanceStatus.IN_PROGRESS : RebalanceStatus.COMPLETED;
}
