import Big from 'big.js';

import type { Currency } from '@/constants/countries';
import type { GuaranteedTerm } from '@/constants/portfolios';
import { lockInRates } from '@backend/fixtures/catalogue/figures';
import type { World } from '@backend/world';
import { durations } from '@backend/world/core/durations';
import { smaller, toCents } from '@backend/world/core/money';
import { part } from '@backend/world/core/part';
import { Refusal } from '@backend/world/core/refusal';
import { type Customer, findCustomer } from '@backend/world/customer/customers';
import { banksOf, findBank, nameOfBank } from '@backend/world/funding/banks';
import { type Course, reservedOf, send } from '@backend/world/funding/transit';
import { convert } from '@backend/world/market/forex';
import { DAY, dayWithDate, isWorkingDay } from '@backend/world/market/hours';

import {
  currencyOf,
  findPortfolio,
  fundSourceOf,
  isGuaranteed,
  type ManagedPortfolio,
  type Term,
} from './portfolios';
import { unitOf } from './series';
import { endOf, heldSince, isLocked, isMatured, termOf } from './term';
import {
  navOf,
  portfolioDay,
  portfolioToday,
  potOf,
  renew,
  startOf,
  unitsOf,
  worth,
} from './trading';

/** What is paid for each term, by currency; it changes only when somebody changes it. */
const allRates = part(() => [{ since: 0, rates: lockInRates }]);

const ratesAt = (world: World, time: number) =>
  allRates(world).findLast(({ since }) => since <= time)?.rates ?? {};

export const termRates = (
  world: World,
  currency: Currency,
  time = world.clock.now(),
): Record<string, number> => ratesAt(world, time)[currency] ?? {};

/** By percentage points, for every currency and term. What is locked in or on offer keeps its rate. */
export function shiftRates(world: World, points: number): void {
  const since = world.clock.now();
  const rates = structuredClone(ratesAt(world, since));
  for (const terms of Object.values(rates))
    for (const [months, rate] of Object.entries(terms))
      terms[months] = new Big(rate).plus(points).toNumber();
  allRates(world).push({ since, rates });
}

/** What is paid at the end of a term, with all its interest. */
export const valueAtMaturity = (world: World, portfolio: ManagedPortfolio, { maturesOn }: Term) =>
  worth(world, unitOf(portfolio), unitsOf(world, portfolio), maturesOn);

/** The term is over, and the money is neither gone nor about to go. */
export const isIdle = (world: World, portfolio: ManagedPortfolio) =>
  isMatured(world, portfolio) &&
  unitsOf(world, portfolio).gt(0) &&
  reservedOf(world, portfolio).eq(0);

/**
 * A rate that the customer can accept, until the end of a day. One that isn't accepted ends, and the next has the
 * rate of the day on which it begins.
 */
export function offerOf(world: World, portfolio: ManagedPortfolio) {
  const arrived = isGuaranteed(portfolio) ? heldSince(world, portfolio) : undefined;
  if (arrived === undefined || termOf(world, portfolio)) return undefined;
  const first = arrived + durations.lockIn.rate;
  if (first > world.clock.now()) return undefined;
  const days = durations.lockIn.open / DAY;
  const ended = Math.max(0, Math.ceil((portfolioToday(world) - portfolioDay(first)) / days) - 1);
  const before = portfolioDay(first) + ended * days;
  const since = ended === 0 ? first : startOf(before + 1);
  const rate = termRates(world, currencyOf(portfolio), since)[portfolio.months] ?? 0;
  return { since, lastDay: before + days, rate };
}

/** What a term pays that begins now: the rate on offer, else that of the day. */
export const nextRate = (world: World, portfolio: ManagedPortfolio) =>
  offerOf(world, portfolio)?.rate ?? termRates(world, currencyOf(portfolio))[portfolio.months] ?? 0;

/** The last day of a term that begins today: a working day, so that the money can move. */
export function lastDayOf(world: World, months: string): number {
  const today = new Date(portfolioToday(world) * DAY);
  const month = today.getUTCMonth() + Number(months);
  let day = dayWithDate(today.getUTCFullYear(), month, today.getUTCDate());
  while (!isWorkingDay(day)) day += 1;
  return day;
}

function beginTerm(world: World, portfolio: ManagedPortfolio, reinvested?: Big): void {
  const { months } = portfolio;
  const rate = nextRate(world, portfolio);
  const term = {
    months,
    rate,
    lockedOn: portfolioToday(world),
    begunAt: world.clock.now(),
    maturesOn: lastDayOf(world, months),
    reinvested,
  };
  renew(world, portfolio, () => portfolio.terms.push(term));
  world.jobs.at(endOf(term), () => followInstruction(world, portfolio));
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
  if (maturityOption === 'REINVEST') beginTerm(world, portfolio, navOf(world, portfolio));
  else if (maturityOption === 'INTERNAL_TRANSFER' && isTargetOpen)
    send(world, { ...money, kind: 'transfer', to: potOf(target) }, atOnce);
  else if (maturityOption === 'BROKERAGE_TRANSFER' && account)
    send(world, { ...money, kind: 'transfer', to: `cash:${account}` }, atOnce);
  else if (maturityOption === 'WITHDRAW' && bank)
    send(world, { ...money, kind: 'withdrawal', to: 'outside', method: nameOfBank(bank) }, atOnce);
  // The money stays and waits for the next instruction.
  else return;
  // An instruction holds once: nothing is locked in again that its owner hasn't asked for.
  portfolio.maturity = { maturityOption: 'PAYOUT_TO_WALLET' };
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
  if (maturity.bankId !== undefined)
    findBank(world, customer.id, maturity.bankId, fundSourceOf(portfolio));
  if (maturity.maturityOption === 'REINVEST' && reservedOf(world, portfolio).gt(0))
    throw new Refusal(0, 'Money is on its way out of this portfolio, so it can’t be reinvested.');
  // An instruction that is only repeated, or names another bank account, keeps its amount.
  if (!isSame(portfolio.maturity, maturity)) portfolio.maturityPayment = undefined;
  portfolio.maturity = maturity;
  if (months) portfolio.months = months;
  followInstruction(world, portfolio);
}
