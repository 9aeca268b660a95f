import type { Currency } from '@/constants/countries';
import type { World } from '@backend/world';
import type { Pot } from '@backend/world/core/ledger';
import { toCents, total } from '@backend/world/core/money';
import { isOver, movementsOf } from '@backend/world/core/movements';
import { convert } from '@backend/world/market/forex';

/**
 * What has left one of a customer's pots and not reached the next. It is theirs all the time, so it counts where it
 * goes to.
 */
export const arrivingIn = (
  world: World,
  owner: string,
  currency: Currency,
  isIn: (pot: Pot) => boolean = (pot) => pot !== 'outside',
) =>
  total(
    movementsOf(world, owner)
      .filter((one) => one.hasLeft && !isOver(one) && one.from !== 'outside' && isIn(one.to))
      .map((one) => toCents(convert(world, one.amount, one.currency, currency))),
  );
