/*
 * Moves a brokerage account's cash between currencies and out of the account, and lists what has
 * moved. A conversion takes two steps: quoteConversion stores a rate under an id, and convertCash
 * uses that id once. Conversions and withdrawals both check the amount against the free cash, not
 * the whole balance, before anything moves. Withdrawals are handed on as movements that complete
 * after a delay.
 */
import Big from 'big.js';

import type { Currency } from '@/constants/countries';
import type { BankAccount } from '@/store/user/records';
import type { World } from '@backend/world';
import { durations } from '@backend/world/core/durations';
import { newNumber } from '@backend/world/core/ids';
import type { Pot } from '@backend/world/core/ledger';
import { shortLived } from '@backend/world/core/memory';
import { written } from '@backend/world/core/money';
import { isAmountKnown, latestOf, type Movement, movementsOf } from '@backend/world/core/movements';
import { Refusal } from '@backend/world/core/refusal';
import { lacksDocuments, nameOfBank } from '@backend/world/funding/banks';
import { mailArrival } from '@backend/world/funding/mails';
import { send } from '@backend/world/funding/transit';
import { checkProven } from '@backend/world/funding/unproven';

import { type BrokerageAccount, cashPot, changeCash, conversionRate } from './accounts';
import { freeCash } from './reserve';

/**
 * Tied to the account and the direction it was asked for, so the id is of no use to another
 * account or for another pair of currencies.
 */
interface Quote {
  account: string;
  from: Currency;
  to: Currency;
  rate: Big;
}

const quotes = shortLived<Quote>(durations.conversionQuote);

/** A rate that holds for a while, and for one conversion. */
export function quoteConversion(
  world: World,
  { id: account }: BrokerageAccount,
  from: Currency,
  to: Currency,
) {
  if (from === to) throw new Refusal(0, 'Please choose two different currencies.');
  const rateId = `rate-${newNumber(world)}`;
  const rate = conversionRate(world, from, to);
  // The exact rate stays here and is what the conversion will use. The caller gets it as text,
  // together with the id.
  quotes(world).set(rateId, { account, from, to, rate });
  return { rate: rate.toString(), rateId };
}

/**
 * Takes nothing itself: it refuses an amount above the free cash, and the caller moves the money
 * afterwards.
 */
function takeCash(world: World, account: BrokerageAccount, amount: Big, currency: Currency): void {
  const free = freeCash(world, account)[currency];
  // The message rounds down. With 10.999 free it says 10.99, whereas 11.00 would be an amount that
  // is refused again.
  if (amount.gt(free))
    throw new Refusal(0, `You have ${currency} ${written(free.round(2, 0))} available.`);
}

export function convertCash(
  world: World,
  account: BrokerageAccount,
  { rateId, amount, from, to }: { rateId: string; amount: Big; from: Currency; to: Currency },
): void {
  const quote = quotes(world).get(rateId);
  // Without a stored quote the first comparison is already false, so an unknown id gets the same
  // answer as one that doesn't match.
  const isSame = quote?.account === account.id && quote.from === from && quote.to === to;
  if (!isSame) throw new Refusal(0, 'This rate is no longer valid. Please ask for a new one.');
  // Measured in the currency received: 0.01 at a rate of 0.5 would bring 0.005, less than a cent.
  if (amount.times(quote.rate).lt(0.01)) throw new Refusal(0, 'This is too little to convert.');
  takeCash(world, account, amount, from);
  // Deleted only after the last check, so a customer who asked for too much can try again at the
  // same rate, but can't use it twice.
  quotes(world).delete(rateId);
  changeCash(world, account, amount, { from, to, rate: quote.rate });
}

/** To a bank, or into one of the customer's portfolios. */
export function withdrawCash(
  world: World,
  account: BrokerageAccount,
  {
    bank,
    ...draft
  }: { amount: Big; currency: Currency; to: Pot; bank?: BankAccount; remarks?: string },
): Movement {
  if (bank && lacksDocuments(world, account.owner, bank, draft))
    throw new Refusal(
      0,
      'We need a document about this bank account first. Please add it to a withdrawal from a managed portfolio, if you have one, or contact us.',
    );
  // Between the two it could neither be invested nor called back.
  if (draft.to !== 'outside') checkProven(world, account.owner);
  takeCash(world, account, draft.amount, draft.currency);
  // The destination decides, not the bank: anything that stays inside is a transfer.
  const kind = draft.to === 'outside' ? 'withdrawal' : 'transfer';
  const method = bank && nameOfBank(bank);
  // The movement is announced at once and completes after durations.brokerageCash. The callback
  // mails only about money that goes outside.
  return send(
    world,
    { ...draft, method, bankId: bank?.id, owner: account.owner, kind, from: cashPot(account) },
    [
      ['announced', 0],
      ['completed', durations.brokerageCash],
    ],
    (movement) => movement.to === 'outside' && mailArrival(world, movement),
  );
}

/** Everything that came into the account's cash or left it, newest first. */
export const cashMovements = (world: World, account: BrokerageAccount): Movement[] => {
  // The pot may be on either side of a movement. Cancelled movements and those whose amount isn't
  // known yet are left out.
  const pot = cashPot(account);
  return movementsOf(world, account.owner)
    .filter(({ from, to, state }) => (from === pot || to === pot) && state !== 'cancelled')
    .filter(isAmountKnown)
    .toSorted((one, other) => latestOf(other) - latestOf(one));
};
