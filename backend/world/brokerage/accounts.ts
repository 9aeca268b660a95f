import Big from 'big.js';

import { CURRENCIES, type Currency } from '@/constants/countries';
import { CONVERSION_FEE } from '@/constants/money';
import type { World } from '@backend/world';
import { balance } from '@backend/world/core/ledger';
import { addMovement } from '@backend/world/core/movements';
import { part } from '@backend/world/core/part';
import { Refusal } from '@backend/world/core/refusal';
import type { Customer } from '@backend/world/customer/customers';
import { exchange } from '@backend/world/market/exchange';
import { exchangeRate } from '@backend/world/market/forex';

export interface BrokerageAccount {
  id: string;
  /** Id of the customer. */
  owner: string;
  /** Idle dollars earn interest. */
  isInterestOptedIn: boolean;
  /** Sells and pays out, but buys nothing and takes no funds. */
  isBlocked: boolean;
  /** The broker doesn't say how much of each currency there is. */
  isCashUnreported?: boolean;
}

const accounts = part(() => new Map<string, BrokerageAccount>());

/** The customer's only one. */
export function accountOf(
  world: World,
  { id: owner, brokeragePortfolioId: id }: Customer,
): BrokerageAccount {
  if (!id) throw new Refusal(0, 'You have no brokerage account yet.');
  const known = accounts(world).get(id);
  if (known) return known;
  const account = { id, owner, isInterestOptedIn: false, isBlocked: false };
  accounts(world).set(id, account);
  return account;
}

export const cashPot = ({ id }: BrokerageAccount) => `cash:${id}` as const;
/** For what the customer pays in. */
export function receivingPot(account: BrokerageAccount) {
  if (account.isBlocked)
    throw new Refusal(
      0,
      'Your brokerage account is blocked and takes no funds. Please contact us.',
    );
  return cashPot(account);
}
export const positionsPot = ({ id }: BrokerageAccount) => `positions:${id}` as const;

export type Cash = Record<Currency, Big>;

export function cashOf(world: World, account: BrokerageAccount): Cash {
  const of = (currency: Currency) => balance(world, cashPot(account), currency);
  const { USD, SGD, HKD, AUD } = CURRENCIES;
  return { USD: of(USD), SGD: of(SGD), HKD: of(HKD), AUD: of(AUD) };
}

/** What the customer gets for one unit of a currency in another. */
export const conversionRate = (world: World, from: Currency, to: Currency) =>
  from === to
    ? new Big(1)
    : exchangeRate(world, from, to)
        .times(1 - CONVERSION_FEE / 100)
        .round(8, Big.roundDown);

export interface Source {
  currency: Currency;
  /** In this currency. */
  amount: Big;
  /** What that makes in the one that is needed. */
  makes: Big;
}

/** From where an amount is taken: its own currency first, then the others. Too little = nothing. */
export function sourcesOf(
  world: World,
  cash: Cash,
  needed: Big,
  currency: Currency,
): Source[] | undefined {
  const sources: Source[] = [];
  let left = needed;
  const others = Object.values(CURRENCIES).filter((one) => one !== currency);
  for (const one of [currency, ...others]) {
    if (left.lte(0)) break;
    const rate = conversionRate(world, one, currency);
    const most = cash[one].times(rate).round(2, Big.roundDown);
    const makes = most.lt(left) ? most : left;
    if (makes.lte(0)) continue;
    const exact = makes.div(rate).round(2, Big.roundUp);
    const amount = exact.gt(cash[one]) ? cash[one] : exact;
    sources.push({ currency: one, amount, makes });
    left = left.minus(makes);
  }
  return left.gt(0) ? undefined : sources;
}

/** All cash in one currency, if it were changed now: the most that `sourcesOf` finds. */
export const totalIn = (world: World, cash: Cash, currency: Currency) =>
  Object.values(CURRENCIES).reduce(
    (sum, one) =>
      sum.plus(cash[one].times(conversionRate(world, one, currency)).round(2, Big.roundDown)),
    new Big(0),
  );

interface Change {
  from: Currency;
  to: Currency;
  rate: Big;
  /** What it has to make, where that is known. */
  wanted?: Big;
}

/** Changes cash within an account. The customer finds it among the conversions. */
export function changeCash(
  world: World,
  account: BrokerageAccount,
  amount: Big,
  change: Change,
): void {
  const { from, to, rate } = change;
  const pot = cashPot(account);
  const movement = addMovement(world, {
    owner: account.owner,
    kind: 'conversion',
    from: pot,
    to: pot,
    amount,
    currency: from,
  });
  const bought = exchange(world, pot, amount, { ...change, id: String(movement.id) });
  movement.bought = { amount: bought, currency: to, rate };
}

/** Changes as much as is needed for an amount to lie there in its own currency. What is owed may take from all cash. */
export function gather(
  world: World,
  account: BrokerageAccount,
  needed: Big,
  currency: Currency,
  cash = cashOf(world, account),
): boolean {
  const sources = sourcesOf(world, cash, needed, currency);
  for (const { currency: from, amount, makes } of sources ?? [])
    if (from !== currency) {
      const rate = conversionRate(world, from, currency);
      changeCash(world, account, amount, { from, to: currency, rate, wanted: makes });
    }
  return sources !== undefined;
}
