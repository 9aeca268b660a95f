import Big from 'big.js';

import type { World } from '@backend/world';
import { everyMonth } from '@backend/world/core/repeat';
import type { Customer } from '@backend/world/customer/customers';
import { type Course, send } from '@backend/world/funding/transit';
import { DAY } from '@backend/world/market/hours';

import { lockIn } from './guaranteed';
import { planIncome } from './income';
import { addPortfolio, currencyOf, isSrs, type PortfolioDraft } from './portfolios';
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
  /** Money of the retirement scheme that is on its way, and how far it is when the world begins. */
  srsDeposit?: { amount: number; state: 'received' | 'grouped' };
}

/** Plays everything that has happened to it, by the same rules as everything that follows. */
export function playPortfolio(
  world: World,
  customer: Customer,
  { daysAgo, deposit, monthly, emptiedDaysAgo, srsDeposit, ...draft }: PastPortfolio,
): void {
  world.jobs.at(world.start - daysAgo * DAY, () => {
    const portfolio = addPortfolio(world, customer, draft);
    const pay = (amount: number, course: Course = [['completed', 0]]) =>
      void send(
        world,
        {
          owner: customer.id,
          kind: 'deposit',
          from: 'outside',
          to: potOf(portfolio),
          amount: new Big(amount),
          currency: currencyOf(portfolio),
          method: isSrs(portfolio) ? 'SRS_TRANSFER' : 'FAST_GIRO',
        },
        course,
      );
    if (deposit) pay(deposit);
    if (srsDeposit)
      world.jobs.at(world.start - DAY, () =>
        pay(srsDeposit.amount, [
          ['received', 0],
          ['grouped', srsDeposit.state === 'received' ? 2 * DAY : 0],
          ['completed', 3 * DAY],
        ]),
      );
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
