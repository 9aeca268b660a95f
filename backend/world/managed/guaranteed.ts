import Big from 'big.js';

import type { Currency } from '@/constants/countries';
import type { GuaranteedTerm } from '@/constants/portfolios';
import { lockInRates } from '@backend/fixtures/catalogue/figures';
import type { World } from '@backend/world';
import { durations } from '@backend/world/core/durations';
import { change, history } from '@backend/world/core/ledger';
import { part } from '@backend/world/core/part';
import { Refusal } from '@backend/world/core/refusal';
import type { Customer } from '@backend/world/customer/customers';
import { banksOf, findBank, nameOfBank } from '@backend/world/funding/banks';
import { reservedOf, send } from '@backend/world/funding/transit';
import { DAY, HOUR } from '@backend/world/market/hours';

import {
  currencyOf,
  findPortfolio,
  isGuaranteed,
  type ManagedPortfolio,
  type Term,
} from './portfolios';
import { unitOf } from './series';
import { navOf, portfolioDay, portfolioToday, potOf, renew, unitsOf } from './trading';

/** What is paid for each term, by currency; it changes only when somebody changes it. */
const ratesOfToday = part(() => structuredClone(lockInRates));

export const termRates = (world: World, currency: Currency): Record<string, number> =>
  ratesOfToday(world)[currency] ?? {};

/** By percentage points, for every currency and term. What is locked in keeps its rate. */
export function shiftRates(world: World, points: number): void {
  for (const rates of Object.values(ratesOfToday(world)))
    for (const [months, rate] of Object.entries(rates))
      rates[months] = new Big(rate).plus(points).toNumber();
}

export const rateOfToday = (world: World, portfolio: ManagedPortfolio) =>
  termRates(world, currencyOf(portfolio))[portfolio.months] ?? 0;

/** The latest term of the money that is in it now. */
export function termOf(world: World, portfolio: ManagedPortfolio): Term | undefined {
  const pot = potOf(portfolio);
  const unit = unitOf(portfolio);
  let held = new Big(0);
  let emptiedOn = 0;
  for (const posting of history(world, pot)) {
    held = held.plus(change(posting, pot, unit));
    if (held.eq(0)) emptiedOn = portfolioDay(posting.time);
  }
  return portfolio.terms.findLast(({ maturesOn }) => maturesOn > emptiedOn || !held.gt(0));
}

/** The term is over, and nothing new has begun. */
export const isMatured = (world: World, portfolio: ManagedPortfolio) => {
  const term = termOf(world, portfolio);
  return term !== undefined && term.maturesOn <= portfolioToday(world);
};

/** Locked money can't move until the end of its term. */
export const isLocked = (world: World, portfolio: ManagedPortfolio) =>
  termOf(world, portfolio) !== undefined && !isMatured(world, portfolio);

/** The term is over, and the money is neither gone nor about to go. */
export const isIdle = (world: World, portfolio: ManagedPortfolio) =>
  isMatured(world, portfolio) &&
  unitsOf(world, portfolio).gt(0) &&
  reservedOf(world, portfolio).eq(0);

/** Until when the offered rate holds; nothing while there is none to accept. */
export function offerOf(world: World, portfolio: ManagedPortfolio) {
  if (!isGuaranteed(portfolio) || termOf(world, portfolio) || unitsOf(world, portfolio).eq(0))
    return undefined;
  const [first] = history(world, potOf(portfolio));
  const since = (first?.time ?? 0) + durations.lockIn.rate;
  return since > world.clock.now() ? undefined : { until: since + durations.lockIn.open };
}

function monthsLater(day: number, months: number): number {
  const date = new Date(day * DAY);
  return Date.UTC(date.getUTCFullYear(), date.getUTCMonth() + months, date.getUTCDate()) / DAY;
}

function beginTerm(world: World, portfolio: ManagedPortfolio): void {
  const today = portfolioToday(world);
  const maturesOn = monthsLater(today, Number(portfolio.months));
  const rate = rateOfToday(world, portfolio);
  renew(world, portfolio, () => {
    portfolio.terms.push({ months: portfolio.months, rate, lockedOn: today, maturesOn });
  });
  // Days begin in Singapore and Hong Kong.
  world.jobs.at(maturesOn * DAY - 8 * HOUR, () => followInstruction(world, portfolio));
}

export function lockIn(world: World, portfolio: ManagedPortfolio): void {
  // A second tap changes nothing.
  if (isLocked(world, portfolio)) return;
  if (!offerOf(world, portfolio))
    throw new Refusal(0, 'Your rate isn’t ready yet. Please try again in a moment.');
  beginTerm(world, portfolio);
}

/** What the customer wants done with a portfolio whose term is over. */
function followInstruction(world: World, portfolio: ManagedPortfolio): void {
  if (!isIdle(world, portfolio)) return;
  const { maturityOption, transferToPortfolioId = 0, bankId } = portfolio.maturity;
  const whole = {
    owner: portfolio.owner,
    from: potOf(portfolio),
    amount: navOf(world, portfolio),
    currency: currencyOf(portfolio),
    isWhole: true,
  };
  const target = findPortfolio(world, transferToPortfolioId);
  // Since the instruction was given, the target may have been deleted or locked in, and the bank account removed.
  const isTargetOpen = target && !target.hidden && !isLocked(world, target);
  const bank = banksOf(world, portfolio.owner).find(({ id }) => id === bankId);
  if (maturityOption === 'REINVEST') beginTerm(world, portfolio);
  else if (maturityOption === 'INTERNAL_TRANSFER' && isTargetOpen)
    send(world, { ...whole, kind: 'transfer', to: potOf(target) }, [['completed', 0]]);
  else if (maturityOption === 'WITHDRAW' && bank)
    send(world, { ...whole, kind: 'withdrawal', to: 'outside', method: nameOfBank(bank) }, [
      ['completed', 0],
    ]);
  // Otherwise the money stays and waits for the next instruction.
}

export interface Instruction {
  maturity: ManagedPortfolio['maturity'];
  months?: GuaranteedTerm;
}

export function instruct(
  world: World,
  customer: Customer,
  portfolio: ManagedPortfolio,
  { maturity, months }: Instruction,
): void {
  const target = maturity.transferToPortfolioId;
  if (target !== undefined && findPortfolio(world, target)?.owner !== customer.id)
    throw new Refusal(0, 'We can’t find the portfolio that the money should go to.');
  if (target === portfolio.id) throw new Refusal(0, 'Please choose another portfolio.');
  if (maturity.bankId !== undefined) findBank(world, customer.id, maturity.bankId);
  if (maturity.maturityOption === 'REINVEST' && reservedOf(world, portfolio).gt(0))
    throw new Refusal(0, 'Money is on its way out of this portfolio, so it can’t be reinvested.');
  portfolio.maturity = maturity;
  if (months) portfolio.months = months;
  followInstruction(world, portfolio);
}
