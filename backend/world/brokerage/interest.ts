import type Big from 'big.js';

import type { BankAccount } from '@/store/user/records';
import type { World } from '@backend/world';
import { book } from '@backend/world/core/ledger';
import { toCents, total } from '@backend/world/core/money';
import { addMovement, type Movement } from '@backend/world/core/movements';
import { part } from '@backend/world/core/part';
import { lacksDocuments, nameOfBank } from '@backend/world/funding/banks';
import { portfolioToday, startOf } from '@backend/world/managed/trading';
import { dateOf } from '@backend/world/market/hours';

import { type BrokerageAccount, cashPot } from './accounts';
import { freeCash } from './reserve';

/** Interest is paid on dollars from here on. */
const LEAST_FOR_INTEREST = 10_000;
/** Yearly, in percent. */
export const INTEREST_RATE = 3.2;

interface Month {
  /** What was free at the end of each day on which that was enough. */
  dollars: Big[];
  payout?: Movement;
}

/** By account, the present month last. */
const months = part(() => new Map<string, Month[]>());

/** Into the account, or to a bank that may have it. */
function payMonth(world: World, account: BrokerageAccount, month: Month, bank?: BankAccount): void {
  const amount = toCents(total(month.dollars).times(INTEREST_RATE).div(36_500));
  if (amount.eq(0)) return;
  const { owner } = account;
  const isPaidOut = bank && !lacksDocuments(world, owner, bank, { amount, currency: 'USD' });
  const draft = { from: 'market', to: isPaidOut ? 'outside' : cashPot(account), amount } as const;
  month.payout = addMovement(world, {
    ...draft,
    owner,
    kind: 'interest',
    currency: 'USD',
    method: isPaidOut ? nameOfBank(bank) : undefined,
  });
  const cause = { kind: 'interest', id: String(month.payout.id) } as const;
  book(world, cause, [{ ...draft, unit: 'USD' }]);
}

/** Looks at the account whenever a day ends in Singapore, and pays when a month does. */
function countDays(world: World, account: BrokerageAccount, all: Month[]): void {
  const tomorrow = portfolioToday(world) + 1;
  world.jobs.at(startOf(tomorrow), () => {
    countDays(world, account, all);
    const month = all.at(-1);
    const { USD } = freeCash(world, account);
    if (account.isInterestOptedIn && USD.gte(LEAST_FOR_INTEREST)) month?.dollars.push(USD);
    if (month && dateOf(tomorrow).endsWith('-01')) {
      payMonth(world, account, month);
      all.push({ dollars: [] });
    }
  });
}

/** Days count from now on, or no more. Those before are paid for all the same. */
export function setInterest(world: World, account: BrokerageAccount, isOptedIn: boolean): void {
  account.isInterestOptedIn = isOptedIn;
  if (!isOptedIn || months(world).has(account.id)) return;
  const all: Month[] = [{ dollars: [] }];
  months(world).set(account.id, all);
  countDays(world, account, all);
}

/** For the days of this month so far: an account that closes doesn't see its end. */
export function payInterestOwed(
  world: World,
  account: BrokerageAccount,
  bank?: BankAccount,
): Movement | undefined {
  const all = months(world).get(account.id);
  const month = all?.at(-1);
  if (!all || !month) return undefined;
  payMonth(world, account, month, bank);
  all.push({ dollars: [] });
  return month.payout;
}

/** What was paid, newest first, and the average balance on the days that counted. */
export const interestPaid = (world: World, { id }: BrokerageAccount) =>
  (months(world).get(id) ?? [])
    .flatMap(({ dollars, payout }) =>
      payout ? [{ payout, balance: total(dollars).div(dollars.length) }] : [],
    )
    .toReversed();
