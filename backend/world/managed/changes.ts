import type { PortfolioType } from '@/constants/portfolios';
import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import type { World } from '@backend/world';
import { movementsOf } from '@backend/world/core/movements';
import { Refusal } from '@backend/world/core/refusal';

import type { ManagedPortfolio } from './portfolios';
import { statusOf } from './status';
import { portfolioToday, potOf, renew } from './trading';

/** Only what never had any money can go. */
export function removePortfolio(world: World, portfolio: ManagedPortfolio): void {
  const pot = potOf(portfolio);
  const hasReceived = movementsOf(world, portfolio.owner).some(
    ({ to, times }) => to === pot && (times.received ?? times.completed) !== undefined,
  );
  if (hasReceived || statusOf(world, portfolio) !== 'inactive')
    throw new Refusal(0, 'This portfolio has received money and can’t be deleted.');
  portfolio.hidden = true;
}

const reits: readonly PortfolioType[] = [PORTFOLIO_TYPES.REITS, PORTFOLIO_TYPES.REITS100];

/** Property portfolios come with and without risk management. */
export function changeType(world: World, portfolio: ManagedPortfolio, type: PortfolioType): void {
  if (!reits.includes(type) || !reits.includes(portfolio.type))
    throw new Refusal(0, 'This portfolio can’t be changed to another type.');
  renew(world, portfolio, () => (portfolio.type = type));
}

export const changeRisk = (world: World, portfolio: ManagedPortfolio, risk: number) =>
  renew(world, portfolio, () => (portfolio.risk = risk));

/** The customer's own mix, in percent by fund. */
export function changeMix(
  world: World,
  portfolio: ManagedPortfolio,
  shares: Record<string, number>,
): void {
  const sum = Object.values(shares).reduce((total, share) => total + share, 0);
  if (Math.abs(sum - 100) > 0.01) throw new Refusal(0, 'The shares must add up to 100%.');
  const mix = { since: portfolioToday(world), shares };
  if (portfolio.mixes.length > 0) portfolio.mixes.push(mix);
  else renew(world, portfolio, () => portfolio.mixes.push(mix));
}
