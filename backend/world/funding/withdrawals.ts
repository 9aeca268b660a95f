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
import { amountsOf, endInstruction, instruct } from '@backend/world/managed/guaranteed';
import {
  currencyOf,
  fundSourceOf,
  type ManagedPortfolio,
  portfoliosOf,
} from '@backend/world/managed/portfolios';
import { withdrawableOf } from '@backend/world/managed/status';
import { isLocked, termOf } from '@backend/world/managed/term';
import { navOf, potOf } from '@backend/world/managed/trading';
import { convert, exchanged } from '@backend/world/market/forex';

import { addDocuments, documentsFirst, findBank, lacksDocuments, nameOfBank } from './banks';
import { mailArrival } from './mails';
import {
  checkTarget,
  checkWorth,
  type Course,
  type NewTarget,
  portfolioIn,
  potFor,
  reservedOf,
  send,
} from './transit';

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
  to: Pot | NewTarget;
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

function checkDocuments(
  world: World,
  { owner }: ManagedPortfolio,
  { bank, hasDocuments }: Withdrawal,
  money: { amount: Big; currency: Currency },
): void {
  if (!bank) return;
  if (hasDocuments) addDocuments(world, bank);
  if (lacksDocuments(world, owner, bank, money)) throw new Refusal(0, 'Please add your documents.');
}

/** In the currency that the customer gets. Nothing wanted = all of it. */
function checkAmount(currency: Currency, available: Big, wanted = available): Big {
  if (!wanted.gt(0) || wanted.gt(available))
    throw new Refusal(0, `You can take out up to ${currency} ${written(available)}.`);
  return wanted;
}

/** Takes money out of a portfolio: to a bank, another portfolio or the brokerage account. */
export function withdraw(world: World, portfolio: ManagedPortfolio, request: Withdrawal): Movement {
  const { to, amount, currency, isQuick, bank, remarks } = request;
  checkTarget(world, portfolio, to);
  if (isLocked(world, portfolio))
    throw new Refusal(0, 'This portfolio is locked in until the end of its term.');

  const own = currencyOf(portfolio);
  const paid = to === 'outside' ? (currency ?? own) : own;
  const available = exchanged(world, withdrawableOf(world, portfolio), own, paid);
  const wanted = checkAmount(paid, available, amount);
  checkDocuments(world, portfolio, request, { amount: wanted, currency: paid });
  return send(
    world,
    {
      owner: portfolio.owner,
      kind: to === 'outside' ? 'withdrawal' : 'transfer',
      from: potOf(portfolio),
      to,
      amount: wanted,
      currency: paid,
      isWhole: wanted.eq(available) && reservedOf(world, portfolio).eq(0),
      method: bank && nameOfBank(bank),
      bankId: bank?.id,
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

function mayBePaidTo(world: World, portfolio: ManagedPortfolio, bank: BankAccount): boolean {
  const { owner, maturity, maturityPayment } = portfolio;
  // Another option ends what was asked for with the last one.
  const asked = maturity.maturityOption === 'WITHDRAW' ? maturityPayment : undefined;
  const currency = asked?.currency ?? currencyOf(portfolio);
  const amount = asked?.amount ?? payableOf(world, portfolio, currency);
  return !lacksDocuments(world, owner, bank, { amount, currency });
}

/** An instruction that only names an account brings no documents. */
export function checkPayee(world: World, portfolio: ManagedPortfolio, bankId?: number): void {
  if (bankId === undefined) return;
  const bank = findBank(world, portfolio.owner, bankId, fundSourceOf(portfolio));
  if (!mayBePaidTo(world, portfolio, bank)) throw documentsFirst();
}

/** A bank account has become another one, to which what it was to get may not go without more ado. */
export function reviewPayouts(world: World, customer: Customer, bankId: number): void {
  const bank = findBank(world, customer.id, bankId);
  const isPayee = (portfolio: ManagedPortfolio) =>
    bank.fundSource === fundSourceOf(portfolio) && mayBePaidTo(world, portfolio, bank);
  for (const portfolio of portfoliosOf(world, customer))
    if (portfolio.maturity.bankId === bankId && !isPayee(portfolio))
      endInstruction(world, customer, portfolio, [
        'bank account that you’ve changed',
        '銀行賬戶已更改',
      ]);
}

/** Locked money can't leave yet, so the request becomes the instruction for the end of the term. */
export function withdrawAtMaturity(
  world: World,
  customer: Customer,
  portfolio: ManagedPortfolio,
  request: Withdrawal,
): void {
  const { to, amount, currency, bank } = request;
  checkTarget(world, portfolio, to);
  const own = currencyOf(portfolio);
  const paid = bank ? (currency ?? own) : own;
  const available = payableOf(world, portfolio, paid);
  const wanted = checkAmount(paid, available, amount);
  checkWorth(world, { to, amount: wanted, currency: paid });
  checkDocuments(world, portfolio, request, { amount: wanted, currency: paid });
  instruct(world, customer, portfolio, { maturity: maturityFor(world, potFor(to), bank) });
  portfolio.maturityPayment = {
    amount: wanted.lt(available) ? wanted : undefined,
    currency: paid,
  };
}
