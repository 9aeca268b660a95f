import type Big from 'big.js';

import { FITBannerType, TransactionState, TransitType } from '@/constants/wealth';
import type {
  ConversionInfo,
  FundsInTransitItem,
  GroupedTransaction,
  TransactionItem,
} from '@/store/portfolio/records';
import { funds } from '@backend/fixtures/catalogue/funds';
import { say } from '@backend/fixtures/reference/say';
import type { World } from '@backend/world';
import { history, type Pot } from '@backend/world/core/ledger';
import { shares, written } from '@backend/world/core/money';
import {
  isAmountKnown,
  isOver,
  latestOf,
  type Movement,
  type MovementState,
  movementsOf,
  startOf,
} from '@backend/world/core/movements';
import type { Customer } from '@backend/world/customer/customers';
import {
  costIn,
  isCancellable,
  isCollected,
  isHeld,
  isInvestment,
  portfolioIn,
} from '@backend/world/funding/transit';
import { lacksProof } from '@backend/world/funding/unproven';
import { exchanged } from '@backend/world/market/forex';
import { dateOf, DAY } from '@backend/world/market/hours';

import { dividendsOf } from './income';
import { currencyOf, type ManagedPortfolio } from './portfolios';
import { fundPrice } from './series';
import { termInWords } from './termWords';
import { timelineOf, troubleOf } from './timeline';
import { holdingsAt, portfolioDay, potOf } from './trading';

// A portfolio's money on its way, and what became of it: two views of the same movements.

export function fundName(customer: Customer, symbol: string): string {
  const fund = funds[symbol];
  return fund ? say(customer, fund.name, fund.chinese) : symbol;
}

/** What the customer calls one end of a movement. */
function nameOf(world: World, customer: Customer, pot: Pot, { kind, method }: Movement): string {
  if (pot.startsWith('cash:')) return say(customer, 'Brokerage account', '證券賬戶');
  if (pot === 'rewards') return say(customer, 'Ovra rewards', 'Ovra 獎賞');
  const own = portfolioIn(world, pot)?.name ?? (kind === 'withdrawal' ? method : undefined);
  return (
    own ?? (method === 'SRS_TRANSFER' ? 'SRS account' : say(customer, 'Bank account', '銀行賬戶'))
  );
}

const touching = (world: World, portfolio: ManagedPortfolio) => {
  const pot = potOf(portfolio);
  return movementsOf(world, portfolio.owner).filter(
    ({ from, to, kind }) =>
      (from === pot) !== (to === pot) &&
      ['deposit', 'withdrawal', 'transfer', 'reward'].includes(kind),
  );
};

const isIncoming = (portfolio: ManagedPortfolio, { to }: Movement) => to === potOf(portfolio);

/** How long banners tell about what is over, unless they were closed. */
const BANNER_TIME = 2 * DAY;

const finalStates = (portfolio: ManagedPortfolio, movement: Movement) =>
  isIncoming(portfolio, movement)
    ? FITBannerType.INVESTED
    : movement.to === 'outside'
      ? FITBannerType.WITHDRAWN
      : FITBannerType.TRANSFERRED;

function transitState(portfolio: ManagedPortfolio, movement: Movement): string {
  if (movement.state === 'cancelled') return TransactionState.CANCELLED;
  if (movement.state === 'completed') return finalStates(portfolio, movement);
  return isIncoming(portfolio, movement) && movement.state !== 'announced'
    ? FITBannerType.TO_BE_INVESTED
    : FITBannerType.IN_TRANSIT;
}

function transitType(portfolio: ManagedPortfolio, movement: Movement): TransitType {
  const isInternal = movement.kind === 'transfer' || movement.kind === 'reward';
  if (isIncoming(portfolio, movement))
    return isInternal ? TransitType.INTERNAL_TRANSFER_IN : TransitType.TRANSFER_IN;
  return isInternal ? TransitType.INTERNAL_TRANSFER_OUT : TransitType.TRANSFER_OUT;
}

/** As the customer reads them. Other ways go without a name. */
const METHOD_NAMES: Partial<Record<string, string>> = {
  PAYNOW: 'PayNow',
  FAST_GIRO: 'FAST/GIRO',
  EGIRO: 'eGIRO',
  WIRE_TRANSFER: 'Wire transfer',
  SRS_TRANSFER: 'SRS',
};

/** How long it takes; nobody knows while it waits for the customer's documents. */
function durationOf(world: World, customer: Customer, movement: Movement): string {
  const { to, kind, state, method } = movement;
  if (to === 'outside') return say(customer, '3 business days', '3 個工作天');
  if (isInvestment(world, movement) && lacksProof(world, customer.id)) return '';
  if (kind === 'deposit' && state === 'announced' && !isCollected(movement))
    return method === 'PAYNOW'
      ? 'minutes by QR code, otherwise 1–5 business days'
      : say(customer, '1–5 business days', '1 至 5 個工作天');
  return say(customer, '1 business day', '1 個工作天');
}

/** Newest first. */
export const fundsInTransit = (
  world: World,
  customer: Customer,
  portfolio: ManagedPortfolio,
): FundsInTransitItem[] =>
  touching(world, portfolio)
    .filter(isAmountKnown)
    .filter(
      (movement) =>
        !isOver(movement) ||
        (!portfolio.seenMovements.includes(movement.id) &&
          latestOf(movement) > world.clock.now() - BANNER_TIME),
    )
    .map((movement) => ({
      id: movement.id,
      transitType: transitType(portfolio, movement),
      currentState: transitState(portfolio, movement),
      amount: movement.amount.toNumber(),
      currency: movement.currency,
      from: nameOf(world, customer, movement.from, movement),
      to: nameOf(world, customer, movement.to, movement),
      ...(movement.kind === 'deposit' && { transferType: METHOD_NAMES[movement.method ?? ''] }),
      dateTimeUTC: new Date(startOf(movement)).toISOString(),
      duration: durationOf(world, customer, movement),
      ...(isHeld(world, movement) && { waitsForDocuments: true }),
      ...(!isCancellable(movement) && { isProcessing: true }),
      ...troubleOf(customer, movement),
    }))
    .toReversed();

/** On its way into the portfolio. */
export const incoming = (world: World, portfolio: ManagedPortfolio) =>
  touching(world, portfolio).filter(
    (movement) => isIncoming(portfolio, movement) && !isOver(movement),
  );

function conversionOf(world: World, { id }: Movement) {
  const posting = history(world, `transit:${id}`).find(({ kind }) => kind === 'conversion');
  const [sold, bought] = posting?.moves ?? [];
  if (!posting?.price || !sold || !bought) return undefined;
  const info: ConversionInfo = {
    fromCurrency: sold.unit,
    fromAmount: written(sold.amount),
    toCurrency: bought.unit,
    toAmount: bought.amount.toNumber(),
    rate: posting.price.round(8).toNumber(),
  };
  return { sold: sold.amount, bought: bought.amount, info };
}

const rowStates: Record<Exclude<MovementState, 'announced' | 'cancelled'>, [string, string]> = {
  received: ['Received', 'Received'],
  grouped: ['Grouped', 'Frozen'],
  processing: ['Processing transfer', 'Processing transfer'],
  completed: ['Completed', 'Completed'],
};

const beingInvested = (customer: Customer) => ({
  title: say(customer, 'Your money is being invested', '正在為你投資這筆資金'),
  message: say(
    customer,
    'It will show in your portfolio’s value within 1 business day.',
    '資金將於 1 個工作天內計入組合價值。',
  ),
});

type Rows = [day: string, row: GroupedTransaction][];

function moneyRows(
  world: World,
  customer: Customer,
  portfolio: ManagedPortfolio,
  movement: Movement,
): Rows {
  const { id, amount, currency, from, to } = movement;
  // A collection is more than the customer's word: the bank has been asked for it.
  const isCollecting = movement.state === 'announced' && movement.method === 'EGIRO';
  const state = isCollecting ? 'received' : movement.state;
  if (state === 'announced' || state === 'cancelled') return [];
  const inwards = isIncoming(portfolio, movement);
  const status = rowStates[state][inwards ? 0 : 1];
  const own = currencyOf(portfolio);
  const conversion = conversionOf(world, movement);
  const converted = inwards ? conversion?.bought : conversion?.sold;
  const expected = inwards ? exchanged(world, amount, currency, own) : costIn(world, own, movement);
  // A reward is changed before it moves.
  const booked = history(world, potOf(portfolio)).find((one) => one.id === String(id));
  const invested = inwards ? booked?.moves.find(({ unit }) => unit === own)?.amount : undefined;
  const value = (converted ?? invested ?? expected).toNumber();
  const isDone = state === 'completed';
  const earner = inwards && movement.isDividend ? portfolioIn(world, from) : undefined;
  const item: TransactionItem = {
    amount: value,
    status: state === 'completed' ? 'Completed' : state === 'received' ? 'Requested' : 'Processing',
    newConversionInfo: conversion?.info,
    ...(inwards &&
      transitType(portfolio, movement) === TransitType.INTERNAL_TRANSFER_IN && {
        remarks: `${say(customer, 'From', '來自')}: ${nameOf(world, customer, from, movement)}`,
      }),
    ...(inwards &&
      !isDone &&
      state !== 'received' && { transactionNudge: beingInvested(customer) }),
  };
  const date = dateOf(portfolioDay(startOf(movement)));
  return [
    [
      date,
      {
        transaction_id: String(id),
        date,
        type: earner ? 'INTERNAL_TRANSFER_DIVIDEND_IN' : transitType(portfolio, movement),
        redirectToPortfolio: earner?.id,
        amount: value,
        aggregatedAmount: value,
        status,
        transferToTrade: to.startsWith('cash:'),
        ...(movement.method === 'EGIRO' && { isInstant: true }),
        showTransferTimeline: !inwards,
        ...(!inwards && {
          withdrawalId: id,
          timeline: timelineOf(customer, status, movement, nameOf(world, customer, to, movement)),
        }),
        transactions: { Completed: isDone ? [item] : [], Processing: isDone ? [] : [item] },
      },
    ],
  ];
}

/** To the cent, and adding up to the whole. */
export function splitByFund(money: Big, mix: Record<string, number>) {
  const amounts = shares(Object.values(mix), money.toNumber());
  return Object.keys(mix).map((symbol, index) => ({ symbol, amount: amounts[index] ?? 0 }));
}

/** The funds that were bought or sold with the money of one movement. */
function fundRows(
  world: World,
  customer: Customer,
  portfolio: ManagedPortfolio,
  { id, time, isBuy, money }: { id: string; time: number; isBuy: boolean; money: Big },
): Rows {
  const day = portfolioDay(time);
  const items = splitByFund(money, holdingsAt(world, portfolio, time)).map(({ symbol, amount }) => {
    return {
      amount,
      status: 'Completed',
      securityName: fundName(customer, symbol),
      units: Number((amount / fundPrice(world, symbol, day)).toFixed(4)),
    };
  });
  const date = dateOf(day);
  const type = isBuy ? 'BUY' : 'SELL';
  const amount = money.toNumber();
  return [
    [
      date,
      {
        transaction_id: `${id}-${type}`,
        date,
        type,
        amount,
        aggregatedAmount: amount,
        status: 'Completed',
        transactions: { Completed: items },
      },
    ],
  ];
}

/** What was earned and went on with the rest of the money. */
function reinvestedRow(id: string, day: number, money: Big, securityName: string): Rows[number] {
  const date = dateOf(day);
  const amount = money.toNumber();
  return [
    date,
    {
      transaction_id: id,
      date,
      type: 'REINVESTED',
      amount,
      aggregatedAmount: amount,
      status: 'Completed',
      transactions: { Completed: [{ amount, status: 'Completed', securityName }] },
    },
  ];
}

/** The terms that went on with the money of the one before. */
const renewals = (customer: Customer, { id, terms }: ManagedPortfolio): Rows =>
  terms.flatMap((term) =>
    term.reinvested
      ? [
          reinvestedRow(
            `term-${id}-${term.lockedOn}`,
            term.lockedOn,
            term.reinvested,
            termInWords(customer, term),
          ),
        ]
      : [],
  );

/** Those that weren't paid out. */
const reinvestedDividends = (world: World, customer: Customer, portfolio: ManagedPortfolio): Rows =>
  dividendsOf(world, portfolio)
    .earned.filter(({ to }) => to === potOf(portfolio))
    .map((movement) =>
      reinvestedRow(
        String(movement.id),
        portfolioDay(startOf(movement)),
        movement.amount,
        say(customer, 'Dividend', '股息'),
      ),
    );

/** Newest first, each under its day. */
export function groupedTransactions(
  world: World,
  customer: Customer,
  portfolio: ManagedPortfolio,
): Record<string, GroupedTransaction[]>[] {
  const currency = currencyOf(portfolio);
  const trades = history(world, potOf(portfolio)).flatMap(({ kind, id, time, moves }) => {
    const money = moves.find(({ unit }) => unit === currency);
    const isTrade = id !== undefined && money && kind !== 'renewal';
    return isTrade
      ? fundRows(world, customer, portfolio, {
          id,
          time,
          isBuy: money.to === 'market',
          money: money.amount,
        })
      : [];
  });
  const moved = touching(world, portfolio).flatMap((movement) =>
    moneyRows(world, customer, portfolio, movement),
  );
  const days = new Map<string, GroupedTransaction[]>();
  const reinvested = [
    ...renewals(customer, portfolio),
    ...reinvestedDividends(world, customer, portfolio),
  ];
  for (const [date, row] of [...moved, ...trades, ...reinvested].toReversed())
    days.set(date, [...(days.get(date) ?? []), row]);
  return [...days]
    .toSorted(([one], [other]) => (one < other ? 1 : -1))
    .map(([date, rows]) => ({ [date]: rows }));
}
