import Big from 'big.js';

import type { Currency } from '@/constants/countries';
import type { World } from '@backend/world';
import type { MovementDraft } from '@backend/world/core/movements';
import { everyMonth } from '@backend/world/core/repeat';
import type { Customer } from '@backend/world/customer/customers';
import { banksOf } from '@backend/world/funding/banks';
import { type Course, send } from '@backend/world/funding/transit';
import { DAY } from '@backend/world/market/hours';

import { addPortfolio, type PortfolioDraft } from './adding';
import { lockIn } from './guaranteed';
import { currencyOf, isSrs } from './portfolios';
import { navOf, potOf } from './trading';

/** A portfolio that somebody had before the world began. */
export interface PastPortfolio extends PortfolioDraft {
  id: number;
  /** Since when. */
  daysAgo: number;
  /** Paid in on the first day, and on the 5th of each month after it, as it was planned. */
  deposit?: number;
  monthly?: number;
  /** When everything was taken out again. */
  emptiedDaysAgo?: number;
  /** Money of the retirement scheme that is on its way, and how far it is when the world begins. */
  srsDeposit?: { amount: number; state: 'received' | 'grouped' };
  /** Paid in later, in another currency than the portfolio's. */
  convertedDeposit?: { amount: number; currency: Currency; daysAgo: number };
  /** Moved to another of the customer's portfolios. */
  transfer?: { amount: number; to: number; daysAgo: number };
  /** Asked for the day before the world began; it is too late to cancel it. */
  withdrawalUnderWay?: number;
}

const atOnce: Course = [['completed', 0]];

/** Plays everything that has happened to it, by the same rules as everything that follows. */
export function playPortfolio(
  world: World,
  customer: Customer,
  {
    daysAgo,
    deposit,
    monthly,
    emptiedDaysAgo,
    srsDeposit,
    convertedDeposit,
    transfer,
    withdrawalUnderWay,
    ...draft
  }: PastPortfolio,
): void {
  world.jobs.at(world.start - daysAgo * DAY, () => {
    const plan = { once: deposit ?? 0, monthly: monthly ?? 0, years: 10 };
    const portfolio = addPortfolio(world, customer, { plan, ...draft });
    // A fixture can't know the id of its bank account.
    if (portfolio.maturity.maturityOption === 'WITHDRAW')
      portfolio.maturity = { ...portfolio.maturity, bankId: banksOf(world, customer.id)[0]?.id };
    const pay = (amount: number, course = atOnce, currency = currencyOf(portfolio)) =>
      void send(
        world,
        {
          owner: customer.id,
          kind: 'deposit',
          from: 'outside',
          to: potOf(portfolio),
          amount: new Big(amount),
          currency,
          method: isSrs(portfolio) ? 'SRS_TRANSFER' : 'FAST_GIRO',
        },
        course,
      );
    const takeOut = (amount: Big, course: Course, rest?: Partial<MovementDraft>) =>
      void send(
        world,
        {
          owner: customer.id,
          kind: 'withdrawal',
          from: potOf(portfolio),
          to: 'outside',
          amount,
          currency: currencyOf(portfolio),
          ...rest,
        },
        course,
      );
    const back = (days: number, run: () => void) => world.jobs.at(world.start - days * DAY, run);

    if (deposit) pay(deposit);
    if (convertedDeposit)
      back(convertedDeposit.daysAgo, () =>
        pay(convertedDeposit.amount, atOnce, convertedDeposit.currency),
      );
    if (transfer)
      back(transfer.daysAgo, () =>
        takeOut(new Big(transfer.amount), atOnce, {
          kind: 'transfer',
          to: `portfolio:${transfer.to}`,
        }),
      );
    if (withdrawalUnderWay)
      back(1, () =>
        takeOut(new Big(withdrawalUnderWay), [
          ['received', 0],
          ['grouped', DAY / 2],
          ['processing', 2 * DAY],
          ['completed', DAY],
        ]),
      );
    if (srsDeposit)
      back(1, () =>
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
    // Its rate is there after a while. Who has just paid in has still to accept it.
    if (draft.months && daysAgo > 1)
      world.jobs.at(world.clock.now() + DAY, () => lockIn(world, portfolio));
    if (emptiedDaysAgo !== undefined)
      back(emptiedDaysAgo, () => takeOut(navOf(world, portfolio), atOnce, { isWhole: true }));
  });
}
