import type Big from 'big.js';

import type {
  ConversionInfo,
  FundsInTransitItem,
  GroupedTransaction,
  TimelineStep,
  TransactionItem,
} from '@/store/portfolio/records';
import { FITBannerType, TransactionState, TransitType } from '@/constants/wealth';
import { funds } from '@backend/fixtures/catalogue/funds';
import type { World } from '@backend/world';
import { history, type Pot } from '@backend/world/core/ledger';
import { toCents } from '@backend/world/core/money';
import {
  isOver,
  latestOf,
  type Movement,
  type MovementState,
  movementsOf,
  startOf,
} from '@backend/world/core/movements';
import { portfolioIn } from '@backend/world/funding/transit';
import { convert } from '@backend/world/market/forex';
import { dateOf, DAY } from '@backend/world/market/hours';

import { currencyOf, figuresOf, mixAt, type ManagedPortfolio } from './portfolios';
import { fundPrice } from './series';
import { portfolioDay, potOf } from './trading';

// A portfolio's money on its way, and what became of it: two views of the same movements.

/** The customer's own share of each fund, or that of the portfolio's type. */
export const mixOf = (portfolio: ManagedPortfolio): Record<string, number> =>
  portfolio.mixes.at(-1)?.shares ?? mixAt(figuresOf(portfolio), portfolio.risk);

function nameOf(world: World, pot: Pot, method?: string): string {
  if (pot.startsWith('cash:')) return 'Brokerage account';
  return portfolioIn(world, pot)?.name ?? method ?? 'Bank account';
}

const touching = (world: World, portfolio: ManagedPortfolio) => {
  const pot = potOf(portfolio);
  return movementsOf(world, portfolio.owner).filter(
    ({ from, to, kind }) =>
      (from === pot) !== (to === pot) && ['deposit', 'withdrawal', 'transfer'].includes(kind),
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
  const isInternal = movement.kind === 'transfer';
  if (isIncoming(portfolio, movement))
    return isInternal ? TransitType.INTERNAL_TRANSFER_IN : TransitType.TRANSFER_IN;
  return isInternal ? TransitType.INTERNAL_TRANSFER_OUT : TransitType.TRANSFER_OUT;
}

/** Newest first. */
export const fundsInTransit = (world: World, portfolio: ManagedPortfolio): FundsInTransitItem[] =>
  touching(world, portfolio)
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
      from: nameOf(world, movement.from, movement.method),
      to: nameOf(world, movement.to, movement.method),
      ...(movement.kind === 'deposit' && { transferType: movement.method }),
      dateTimeUTC: new Date(startOf(movement)).toISOString(),
      duration: movement.to === 'outside' ? '3 business days' : '1 business day',
    }))
    .toReversed();

/** On its way into the portfolio. */
export const incoming = (world: World, portfolio: ManagedPortfolio) =>
  touching(world, portfolio).filter(
    (movement) => isIncoming(portfolio, movement) && !isOver(movement),
  );

const conversionOf = (world: World, { id }: Movement): ConversionInfo | undefined => {
  const posting = history(world, `transit:${id}`).find(({ kind }) => kind === 'conversion');
  const [sold, bought] = posting?.moves ?? [];
  if (!posting?.price || !sold || !bought) return undefined;
  return {
    fromCurrency: sold.unit,
    fromAmount: sold.amount.toNumber(),
    toCurrency: bought.unit,
    toAmount: bought.amount.toNumber(),
    rate: posting.price.round(8).toNumber(),
  };
};

const rowStates: Record<Exclude<MovementState, 'announced' | 'cancelled'>, [string, string]> = {
  received: ['Received', 'Received'],
  grouped: ['Grouped', 'Frozen'],
  processing: ['Processing transfer', 'Processing transfer'],
  completed: ['Completed', 'Completed'],
};

const outwardSteps = [
  { status: 'Received', displayedStatus: 'Requested', message: 'We have received your request.' },
  { status: 'Frozen', displayedStatus: 'Processing', message: 'We are selling your investments.' },
  {
    status: 'Processing transfer',
    displayedStatus: 'Transferring',
    message: 'Your money is on its way.',
  },
  { status: 'Completed', displayedStatus: 'Transferred', message: 'Your money has arrived.' },
];

function timelineOf(status: string): TimelineStep[] {
  const now = outwardSteps.findIndex((step) => step.status === status);
  const isDone = now === outwardSteps.length - 1;
  return outwardSteps.map((step, index) => ({
    ...step,
    timelineStatus: index < now || isDone ? 'Completed' : index === now ? 'Processing' : 'Upcoming',
    ...(index > now && { eta: `In about ${index} business ${index === 1 ? 'day' : 'days'}` }),
  }));
}

type Rows = [day: string, row: GroupedTransaction][];

function moneyRows(world: World, portfolio: ManagedPortfolio, movement: Movement): Rows {
  const { id, state, amount, currency, from, to } = movement;
  if (state === 'announced' || state === 'cancelled') return [];
  const inwards = isIncoming(portfolio, movement);
  const status = rowStates[state][inwards ? 0 : 1];
  const own = currencyOf(portfolio);
  const conversion = conversionOf(world, movement);
  const converted = inwards ? conversion?.toAmount : conversion?.fromAmount;
  const value = converted ?? toCents(convert(world, amount, currency, own)).toNumber();
  const item: TransactionItem = {
    amount: value,
    status: state === 'completed' ? 'Completed' : state === 'received' ? 'Requested' : 'Processing',
    newConversionInfo: conversion,
    ...(inwards && movement.kind === 'transfer' && { remarks: `From: ${nameOf(world, from)}` }),
  };
  const date = dateOf(portfolioDay(startOf(movement)));
  const isDone = state === 'completed';
  return [
    [
      date,
      {
        transaction_id: String(id),
        date,
        type: transitType(portfolio, movement),
        amount: value,
        aggregatedAmount: value,
        status,
        transferToTrade: to.startsWith('cash:'),
        showTransferTimeline: !inwards,
        ...(!inwards && { withdrawalId: id, timeline: timelineOf(status) }),
        transactions: { Completed: isDone ? [item] : [], Processing: isDone ? [] : [item] },
      },
    ],
  ];
}

/** The funds that were bought or sold with the money of one movement. */
function fundRows(
  world: World,
  portfolio: ManagedPortfolio,
  { id, time, isBuy, money }: { id: string; time: number; isBuy: boolean; money: Big },
): Rows {
  const day = portfolioDay(time);
  const items = Object.entries(mixOf(portfolio)).map(([symbol, share]) => {
    const amount = toCents(money.times(share).div(100)).toNumber();
    return {
      amount,
      status: 'Completed',
      securityName: funds[symbol]?.name ?? symbol,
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

/** Newest first, each under its day. */
export function groupedTransactions(
  world: World,
  portfolio: ManagedPortfolio,
): Record<string, GroupedTransaction[]>[] {
  const currency = currencyOf(portfolio);
  const trades = history(world, potOf(portfolio)).flatMap(({ kind, id, time, moves }) => {
    const money = moves.find(({ unit }) => unit === currency);
    const isTrade = id !== undefined && money && kind !== 'renewal';
    return isTrade
      ? fundRows(world, portfolio, { id, time, isBuy: money.to === 'market', money: money.amount })
      : [];
  });
  const moved = touching(world, portfolio).flatMap((movement) =>
    moneyRows(world, portfolio, movement),
  );
  const days = new Map<string, GroupedTransaction[]>();
  for (const [date, row] of [...moved, ...trades].toReversed())
    days.set(date, [...(days.get(date) ?? []), row]);
  return [...days]
    .toSorted(([one], [other]) => (one < other ? 1 : -1))
    .map(([date, rows]) => ({ [date]: rows }));
}
