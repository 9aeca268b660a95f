import type Big from 'big.js';

import type { Currency } from '@/constants/countries';
import type { BankAccount } from '@/store/user/records';
import type { World } from '@backend/world';
import { durations } from '@backend/world/core/durations';
import type { Pot } from '@backend/world/core/ledger';
import { toCents, written } from '@backend/world/core/money';
import type { Movement } from '@backend/world/core/movements';
import { Refusal } from '@backend/world/core/refusal';
import type { Customer } from '@backend/world/customer/customers';
import { amountsOf, instruct } from '@backend/world/managed/guaranteed';
import { currencyOf, fundSourceOf, type ManagedPortfolio } from '@backend/world/managed/portfolios';
import { withdrawableOf } from '@backend/world/managed/status';
import { isLocked, termOf } from '@backend/world/managed/term';
import { navOf, potOf } from '@backend/world/managed/trading';
import { convert, exchanged } from '@backend/world/market/forex';

import { checkDocuments, findBank, nameOfBank, needsDocuments } from './banks';
import { mailArrival } from './mails';
import { checkTarget, type Course, portfolioIn, reservedOf, send } from './transit';

const { withdrawal, transfer, quickTransfer, transferState } = durations;

/** Until the second state the customer may still change their mind. */
const inStates = (grouped: number): Course => [
  ['received', 0],
  ['grouped', grouped],
  ['processing', transferState],
  ['completed', transferState],
];
const quick: Course = [
  ['received', 0],
  ['completed', quickTransfer],
];

export interface Withdrawal {
  /** A function opens the portfolio that the money goes to, once nothing speaks against it. */
  to: Pot | (() => Pot);
  /** Nothing = all that is there. */
  amount?: Big;
  /** Nothing = that of the portfolio. */
  currency?: Currency;
  isQuick?: boolean;
  bank?: BankAccount;
  /** About the bank account. */
  hasDocuments?: boolean;
  remarks?: string;
}

const blocked = () => new Refusal(0, 'Withdrawals from this portfolio are blocked at the moment.');

const potFor = (to: Withdrawal['to']) => (typeof to === 'string' ? to : to());

/** In the currency that the customer gets. Nothing wanted = all of it. */
function checkAmount(currency: Currency, available: Big, wanted = available): Big {
  if (!wanted.gt(0) || wanted.gt(available))
    throw new Refusal(0, `You can take out up to ${currency} ${written(available)}.`);
  return wanted;
}

/** Takes money out of a portfolio: to a bank, another portfolio or the brokerage account. */
export function withdraw(
  world: World,
  portfolio: ManagedPortfolio,
  { to, amount, currency, isQuick, bank, hasDocuments, remarks }: Withdrawal,
): Movement {
  checkTarget(world, portfolio, to);
  if (portfolio.isWithdrawalBlocked) throw blocked();
  if (isLocked(world, portfolio))
    throw new Refusal(0, 'This portfolio is locked in until the end of its term.');

  const own = currencyOf(portfolio);
  const paid = to === 'outside' ? (currency ?? own) : own;
  const available = exchanged(world, withdrawableOf(world, portfolio), own, paid);
  const wanted = checkAmount(paid, available, amount);
  if (bank) checkDocuments(bank, wanted, paid, hasDocuments);
  return send(
    world,
    {
      owner: portfolio.owner,
      kind: to === 'outside' ? 'withdrawal' : 'transfer',
      from: potOf(portfolio),
      to: potFor(to),
      amount: wanted,
      currency: paid,
      isWhole: wanted.eq(available) && reservedOf(world, portfolio).eq(0),
      method: bank && nameOfBank(bank),
      remarks,
    },
    isQuick ? quick : inStates(to === 'outside' ? withdrawal : transfer),
    (movement) => to === 'outside' && mailArrival(world, movement),
  );
}

function maturityFor(world: World, to: Pot, bank?: BankAccount): ManagedPortfolio['maturity'] {
  if (bank) return { maturityOption: 'WITHDRAW', bankId: bank.id };
  const target = portfolioIn(world, to);
  return target
    ? { maturityOption: 'INTERNAL_TRANSFER', transferToPortfolioId: target.id }
    : { maturityOption: 'BROKERAGE_TRANSFER' };
}

/** What a portfolio pays out at the end of its term, or now where none runs. */
function payableOf(world: World, portfolio: ManagedPortfolio, paid: Currency): Big {
  const term = isLocked(world, portfolio) ? termOf(world, portfolio) : undefined;
  const value = term ? amountsOf(world, portfolio, term).atMaturity : navOf(world, portfolio);
  return toCents(convert(world, value, currencyOf(portfolio), paid));
}

/** An instruction that only names another account brings no documents: those take a withdrawal request. */
export function checkPayee(world: World, portfolio: ManagedPortfolio, bankId?: number): void {
  const { owner, maturity, maturityPayment } = portfolio;
  if (bankId === undefined || bankId === maturity.bankId) return;
  // Another option ends what was asked for with the last one.
  const asked = maturity.maturityOption === 'WITHDRAW' ? maturityPayment : undefined;
  const paid = asked?.currency ?? currencyOf(portfolio);
  const bank = findBank(world, owner, bankId, fundSourceOf(portfolio));
  if (needsDocuments(bank, asked?.amount ?? payableOf(world, portfolio, paid), paid))
    throw new Refusal(
      0,
      'Please request a withdrawal to this account and add your documents there.',
    );
}

/** Locked money can't leave yet, so the request becomes the instruction for the end of the term. */
export function withdrawAtMaturity(
  world: World,
  customer: Customer,
  portfolio: ManagedPortfolio,
  { to, amount, currency, bank, hasDocuments }: Withdrawal,
): void {
  checkTarget(world, portfolio, to);
  if (portfolio.isWithdrawalBlocked) throw blocked();
  const own = currencyOf(portfolio);
  const paid = bank ? (currency ?? own) : own;
  const available = payableOf(world, portfolio, paid);
  const wanted = checkAmount(paid, available, amount);
  if (bank) checkDocuments(bank, wanted, paid, hasDocuments);
  instruct(world, customer, portfolio, { maturity: maturityFor(world, potFor(to), bank) });
  portfolio.maturityPayment = {
    amount: wanted.lt(available) ? wanted : undefined,
    currency: paid,
  };
}
