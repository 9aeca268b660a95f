import Big from 'big.js';

import type { Currency } from '@/constants/countries';
import type { GuaranteedTerm } from '@/constants/portfolios';
import { lockInRates } from '@backend/fixtures/catalogue/figures';
import type { World } from '@backend/world';
import { accountOf, cashPot, receivingPot } from '@backend/world/brokerage/accounts';
import { durations } from '@backend/world/core/durations';
import { change, history } from '@backend/world/core/ledger';
import { smaller, toCents, total } from '@backend/world/core/money';
import { part } from '@backend/world/core/part';
import { Refusal } from '@backend/world/core/refusal';
import { type Customer, findCustomer } from '@backend/world/customer/customers';
import { notify } from '@backend/world/customer/notices';
import { banksOf, findBank, lacksDocuments, nameOfBank } from '@backend/world/funding/banks';
import { mailArrival } from '@backend/world/funding/mails';
import {
  checkTarget,
  checkWorth,
  type Course,
  reservedOf,
  send,
} from '@backend/world/funding/transit';
import { convert } from '@backend/world/market/forex';
import { DAY, dayWithDate, isWorkingDay } from '@backend/world/market/hours';

import { linkTo } from './notices';
import {
  currencyOf,
  findPortfolio,
  fundSourceOf,
  isGuaranteed,
  type ManagedPortfolio,
  portfoliosOf,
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

/** What a term began with and what it has come to at its end, whatever has been taken out since. */
export function amountsOf(world: World, portfolio: ManagedPortfolio, term: Term) {
  const pot = potOf(portfolio);
  const unit = unitOf(portfolio);
  const begun = history(world, pot).filter(({ time }) => time <= term.begunAt);
  const units = total(begun.map((posting) => change(posting, pot, unit)));
  return {
    invested: worth(world, unit, units, term.lockedOn),
    atMaturity: worth(world, unit, units, term.maturesOn),
  };
}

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
  endInstructionsBefore(world, portfolio, term);
  world.jobs.at(endOf(term), () => followInstruction(world, portfolio));
}

export function lockIn(world: World, portfolio: ManagedPortfolio): void {
  // A second tap changes nothing.
  if (isLocked(world, portfolio)) return;
  if (!offerOf(world, portfolio))
    throw new Refusal(0, 'Your rate isn’t ready yet. Please try again in a moment.');
  if (reservedOf(world, portfolio).gt(0))
    throw new Refusal(
      0,
      'Money is on its way out of this portfolio. A rate can be locked in for what stays once it has gone.',
    );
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
  // What the instruction names may have been locked in or blocked since it was given.
  const isTargetOpen = target && !isLocked(world, target);
  const bank = banksOf(world, owner).find(({ id }) => id === bankId);
  const customer = findCustomer(world, owner);
  const account = customer?.brokeragePortfolioId ? accountOf(world, customer) : undefined;
  if (maturityOption === 'REINVEST') beginTerm(world, portfolio, navOf(world, portfolio));
  else if (portfolio.isWithdrawalBlocked) return;
  else if (maturityOption === 'INTERNAL_TRANSFER' && isTargetOpen)
    send(world, { ...money, kind: 'transfer', to: potOf(target) }, atOnce);
  else if (maturityOption === 'BROKERAGE_TRANSFER' && account && !account.isBlocked)
    send(world, { ...money, kind: 'transfer', to: cashPot(account) }, atOnce);
  else if (maturityOption === 'WITHDRAW' && bank && !lacksDocuments(world, owner, bank, money))
    send(
      world,
      { ...money, kind: 'withdrawal', to: 'outside', method: nameOfBank(bank) },
      atOnce,
      (movement) => mailArrival(world, movement),
    );
  // The money stays and waits for the next instruction.
  else return;
  if (payment) payment.isMade = true;
  // An instruction holds once: nothing is locked in again that its owner hasn't asked for.
  portfolio.maturity = { maturityOption: 'PAYOUT_TO_WALLET' };
}

export interface Instruction {
  maturity: ManagedPortfolio['maturity'];
  months?: GuaranteedTerm;
}

export function checkInstruction(
  world: World,
  customer: Customer,
  portfolio: ManagedPortfolio,
  maturity: ManagedPortfolio['maturity'],
): void {
  if (maturity.transferToPortfolioId !== undefined) {
    const target = findPortfolio(world, maturity.transferToPortfolioId);
    if (target?.owner !== customer.id || target.hidden)
      throw new Refusal(0, 'We can’t find the portfolio that the money should go to.');
    const to = potOf(target);
    checkTarget(world, portfolio, to);
    // After the term the money leaves at once.
    if (isIdle(world, portfolio))
      checkWorth(world, { to, amount: navOf(world, portfolio), currency: currencyOf(portfolio) });
  }
  if (maturity.bankId !== undefined) {
    findBank(world, customer.id, maturity.bankId, fundSourceOf(portfolio));
    checkTarget(world, portfolio, 'outside');
  }
  if (maturity.maturityOption === 'BROKERAGE_TRANSFER')
    checkTarget(world, portfolio, receivingPot(accountOf(world, customer)));
  if (maturity.maturityOption === 'REINVEST' && reservedOf(world, portfolio).gt(0))
    throw new Refusal(0, 'Money is on its way out of this portfolio, so it can’t be reinvested.');
}

export function instruct(
  world: World,
  customer: Customer,
  portfolio: ManagedPortfolio,
  { maturity, months }: Instruction,
): void {
  checkInstruction(world, customer, portfolio, maturity);
  // A withdrawal that is repeated, or goes to another bank account, keeps its amount. All else is about all of the money.
  const options = [portfolio.maturity.maturityOption, maturity.maturityOption];
  if (options.some((option) => option !== 'WITHDRAW')) portfolio.maturityPayment = undefined;
  portfolio.maturity = maturity;
  if (months) portfolio.months = months;
  followInstruction(world, portfolio);
}

/** Its owner is told now, not when the money lies idle. */
export function endInstruction(
  world: World,
  customer: Customer,
  portfolio: ManagedPortfolio,
  [place, chinesePlace]: readonly [english: string, chinese: string],
): void {
  const { name } = portfolio;
  portfolio.maturity = { maturityOption: 'PAYOUT_TO_WALLET' };
  portfolio.maturityPayment = undefined;
  notify(world, customer.id, {
    type: 'MATURITY_REMINDER',
    title: ['Please choose what happens at maturity', '請選擇到期後的安排'],
    body: [
      `${name} was to be paid out to the ${place}. Unless you choose otherwise, your money stays in ${name} after the term and earns nothing.`,
      `「${name}」到期後原定轉入的${chinesePlace}。除非你另作指示，否則資金到期後會留在「${name}」，不會賺取回報。`,
    ],
    link: linkTo(portfolio),
  });
}

/** Terms that end while a portfolio is locked in can't be paid into it. */
function endInstructionsBefore(world: World, target: ManagedPortfolio, { maturesOn }: Term): void {
  const customer = findCustomer(world, target.owner);
  if (!customer) return;
  for (const portfolio of portfoliosOf(world, customer)) {
    const { maturityOption, transferToPortfolioId } = portfolio.maturity;
    const isPayer = maturityOption === 'INTERNAL_TRANSFER' && transferToPortfolioId === target.id;
    if (isPayer && (termOf(world, portfolio)?.maturesOn ?? 0) < maturesOn)
      endInstruction(world, customer, portfolio, [
        `portfolio “${target.name}”, which is now locked in for longer`,
        `投資組合「${target.name}」現已鎖定至更後的日期`,
      ]);
  }
}

const deleted = {
  WITHDRAW: { key: 'bankId', place: ['bank account that you’ve deleted', '銀行賬戶已被刪除'] },
  INTERNAL_TRANSFER: {
    key: 'transferToPortfolioId',
    place: ['portfolio that you’ve deleted', '投資組合已被刪除'],
  },
} as const;

/** Where a term was to be paid out to is deleted. */
export function clearInstructions(
  world: World,
  customer: Customer,
  option: keyof typeof deleted,
  id: number,
): void {
  const { key, place } = deleted[option];
  for (const portfolio of portfoliosOf(world, customer)) {
    const { maturity } = portfolio;
    if (maturity.maturityOption === option && maturity[key] === id)
      endInstruction(world, customer, portfolio, place);
  }
}
