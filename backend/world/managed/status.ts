import type { PortfolioStatusEnum } from '@/store/portfolio/constants';
import type { World } from '@backend/world';
import { history } from '@backend/world/core/ledger';
import { smaller } from '@backend/world/core/money';
import { reservedOf } from '@backend/world/funding/transit';

import { isGuaranteed, type ManagedPortfolio } from './portfolios';
import { isLocked, termOf } from './term';
import { navOf, potOf, unitsOf } from './trading';

/** A guaranteed portfolio becomes active when its rate is locked in, the others with their money. */
export function statusOf(world: World, portfolio: ManagedPortfolio): PortfolioStatusEnum {
  const isFunded = unitsOf(world, portfolio).gt(0);
  if (!isFunded) return history(world, potOf(portfolio)).length > 0 ? 'dormant' : 'inactive';
  return isGuaranteed(portfolio) && !termOf(world, portfolio) ? 'inactive' : 'active';
}

/** What may be taken out today, in the portfolio's own currency. */
export function withdrawableOf(world: World, portfolio: ManagedPortfolio) {
  const nav = navOf(world, portfolio);
  if (portfolio.isWithdrawalBlocked || isLocked(world, portfolio)) return nav.times(0);
  return nav.minus(smaller(nav, reservedOf(world, portfolio)));
}
