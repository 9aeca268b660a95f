import Big from 'big.js';

import type { Currency } from '@/constants/countries';
import type { GuaranteedTerm } from '@/constants/portfolios';
import { lockInRates } from '@backend/fixtures/catalogue/figures';
import type { World } from '@backend/world';
import { durations } from '@backend/world/core/durations';
import { change, history } from '@backend/world/core/ledger';
import { smaller, toCents } from '@backend/world/core/money';
import { part } from '@backend/world/core/part';
import { Refusal } from '@backend/world/core/refusal';
import { type Customer, findCustomer } from '@backend/world/customer/customers';
import { banksOf, findBank, nameOfBank } from '@backend/world/funding/banks';
import { type Course, reservedOf, send } from '@backend/world/funding/transit';
import { convert } from '@backend/world/market/forex';
import { DAY, HOUR } from '@backend/world/market/hours';

import {
  currencyOf,
  findPortfolio,
  isGuaranteed,
  type ManagedPortfolio,
  type Term,
} from './portfolios';
import { unitOf } from './series';
import { navOf, portfolioDay, portfolioToday, potOf, renew, unitsOf, worth } from './trading';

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

/** What is paid at the end of a term, with all its interest. */
export const valueAtMaturity = (world: World, portfolio: ManagedPortfolio, { maturesOn }: Term) =>
  worth(world, unitOf(portfolio), unitsOf(world, portfolio), maturesOn);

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

const atOnce: Course = [['completed', 0]];

/** What the customer wants done with a portfolio whose term is over. */
function followInstruction(world: World, portfolio: ManagedPortfolio): void {
  if (!isIdle(world, portfolio)) return;
  const { maturityPayment: payment, owner } = portfolio;
  const { maturityOption, transferToPortfolioId = 0, bankId } = portfolio.maturity;
  const currency = payment?.currency ?? currencyOf(portfolio);
  const all = toCents(convert(world, navOf(world, portfolio), currencyOf(portfolio), currency));
  const amount = smaller(payment?.amount ?? all, all);
  const money = { owner, from: potOf(portfolio), amount, currency, isWhole: amount.eq(all) };
  portfolio.maturityPayment = undefined;
  const target = findPortfolio(world, transferToPortfolioId);
  // Since the instruction was given, the target may have been deleted or locked in, and the bank account removed.
  const isTargetOpen = target && !target.hidden && !isLocked(world, target);
  const bank = banksOf(world, owner).find(({ id }) => id === bankId);
  const account = findCustomer(world, owner)?.brokeragePortfolioId;
  if (maturityOption === 'REINVEST') beginTerm(world, portfolio);
  else if (maturityOption === 'INTERNAL_TRANSFER' && isTargetOpen)
    send(world, { ...money, kind: 'transfer', to: potOf(target) }, atOnce);
  else if (maturityOption === 'BROKERAGE_TRANSFER' && account)
    send(world, { ...money, kind: 'transfer', to: `cash:${account}` }, atOnce);
  else if (maturityOption === 'WITHDRAW' && bank)
    send(world, { ...money, kind: 'withdrawal', to: 'outside', method: nameOfBank(bank) }, atOnce);
  // Otherwise the money stays and waits for the next instruction.
}

export interface Instruction {
  maturity: ManagedPortfolio['maturity'];
  months?: GuaranteedTerm;
}

const isSame = (one: ManagedPortfolio['maturity'], other: ManagedPortfolio['maturity']) =>
  one.maturityOption === other.maturityOption &&
  one.transferToPortfolioId === other.transferToPortfolioId;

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
  // An instruction that is only repeated, or names another bank account, keeps its amount.
  if (!isSame(portfolio.maturity, maturity)) portfolio.maturityPayment = undefined;
  portfolio.maturity = maturity;
  if (months) portfolio.months = months;
  followInstruction(world, portfolio);
}
