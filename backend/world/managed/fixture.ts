import Big from 'big.js';

import type { World } from '@backend/world';
import { everyMonth } from '@backend/world/core/repeat';
import type { Customer } from '@backend/world/customer/customers';
import { send } from '@backend/world/funding/transit';
import { DAY } from '@backend/world/market/hours';

import { lockIn } from './guaranteed';
import { planIncome } from './income';
import { addPortfolio, currencyOf, type PortfolioDraft } from './portfolios';
import { navOf, potOf } from './trading';

/** A portfolio that somebody had before the world began. */
export interface PastPortfolio extends PortfolioDraft {
  id: number;
  /** Since when. */
  daysAgo: number;
  /** Paid in on the first day, and on the 5th of each month after it. */
  deposit?: number;
  monthly?: number;
  /** When everything was taken out again. */
  emptiedDaysAgo?: number;
}

/** Plays everything that has happened to it, by the same rules as everything that follows. */
export function playPortfolio(
  world: World,
  customer: Customer,
  { daysAgo, deposit, monthly, emptiedDaysAgo, ...draft }: PastPortfolio,
): void {
  world.jobs.at(world.start - daysAgo * DAY, () => {
    const portfolio = addPortfolio(world, customer, draft);
    const pay = (amount: number) =>
      void send(
        world,
        {
          owner: customer.id,
          kind: 'deposit',
          from: 'outside',
          to: potOf(portfolio),
          amount: new Big(amount),
          currency: currencyOf(portfolio),
          method: 'FAST_GIRO',
        },
        [['completed', 0]],
      );
    if (deposit) pay(deposit);
    if (monthly)
      everyMonth(world, 5, () => {
        pay(monthly);
        // What comes after the world began is the customer's own doing.
        return world.clock.now() < world.start - 31 * DAY;
      });
    planIncome(world, portfolio);
    // Its rate is there after a while. Who has just paid in has still to accept it.
    if (draft.months && daysAgo > 1)
      world.jobs.at(world.clock.now() + DAY, () => lockIn(world, portfolio));
    if (emptiedDaysAgo !== undefined)
      world.jobs.at(
        world.start - emptiedDaysAgo * DAY,
        () =>
          void send(
            world,
            {
              owner: customer.id,
              kind: 'withdrawal',
              from: potOf(portfolio),
              to: 'outside',
              amount: navOf(world, portfolio),
              currency: currencyOf(portfolio),
              isWhole: true,
              method: 'FAST_GIRO',
            },
            [['completed', 0]],
          ),
      );
  });
}
