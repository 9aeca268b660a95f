import Big from 'big.js';

import type { Currency } from '@/constants/countries';
import type { OptionTypeEnum } from '@/constants/trade';
import type { World } from '@backend/world';
import { toCents } from '@backend/world/core/money';
import type { Customer } from '@backend/world/customer/customers';
import { send } from '@backend/world/funding/transit';
import {
  calendar,
  DAY,
  HOUR,
  isWorkingDay,
  nextTrade,
  weekdays,
} from '@backend/world/market/hours';
import { contractId } from '@backend/world/market/options';
import { quoteOf } from '@backend/world/market/quotes';
import { toStep } from '@backend/world/market/securities';

import { accountOf, type BrokerageAccount, cashPot, totalIn } from './accounts';
import { assetOf } from './assets';
import { planExercise } from './contracts';
import { followAsset } from './events';
import { costOf, reckon, settle } from './execution';
import { addOrder, currencyOfOrder, type Order } from './orders';
import {
  cancelOrder,
  expire,
  GOOD_TILL_CANCELLED,
  MARKET_BUFFER,
  type OrderDraft,
  placeOrder,
  PRICE_CHECK,
  waitForPrice,
} from './placing';
import { cashFor } from './reserve';

/** An order that is in a certain status when the world begins, and stays there long enough to be seen. */
export interface PastOrder {
  status: Exclude<Order['status'], 'EXECUTED' | 'EXERCISED'>;
  security: string;
  /** Money for what is submitted, scheduled or fails (less than a unit of a fund), else units. */
  size: number;
  daysAgo?: number;
}

/** An option position, by how it stands when the world begins. */
export interface PastContract {
  underlying: string;
  type: OptionTypeEnum;
  contracts: number;
  daysAgo: number;
  /** Days from the world's beginning; below 0 it is over. */
  expiresIn: number;
  /** Percent by which it is in the money at the world's beginning or, if it is over, at its end. */
  gain: number;
  end?: 'sold' | 'exercised' | 'being exercised';
}

const MINUTE = HOUR / 60;
const STRIKE_STEP = 5;
/** Of the price: so low that a limit isn't reached soon. */
const LOW_BID = 0.7;

const only = (asset: string) => [{ asset, percentage: 100 }];

/** Some minutes into the last session that had opened so many days before the world began. */
const inSession = (world: World, asset: string, daysAgo: number, minutes: number) =>
  calendar(world, assetOf(asset).country).at(world.start - daysAgo * DAY).open + minutes * MINUTE;

export const marketOrder = (
  asset: string,
  units: number | Big,
  side: Order['side'] = 'BUY',
): OrderDraft => ({ side, type: 'MARKET', parts: only(asset), units: new Big(units) });

export const limitOrder = (asset: string, units: number, price: number): OrderDraft => ({
  ...marketOrder(asset, units),
  type: 'LIMIT',
  price: new Big(price),
  timeInForce: 'GTC',
});

/** From the customer's bank or, below 0, back to it. It is there at once. */
export function payIn(
  world: World,
  account: BrokerageAccount,
  amount: Big,
  currency: Currency,
): void {
  if (amount.eq(0)) return;
  const cash = cashPot(account);
  const way = amount.gt(0)
    ? ({ kind: 'deposit', from: 'outside', to: cash } as const)
    : ({ kind: 'withdrawal', from: cash, to: 'outside' } as const);
  const draft = { owner: account.owner, amount: amount.abs(), currency, method: 'FAST_GIRO' };
  send(world, { ...way, ...draft }, [['completed', 0]]);
}

/** What something cost then depends on the world's seed: whoever had too little for it had paid in the rest. */
function provide(world: World, account: BrokerageAccount, draft: OrderDraft): void {
  const { side, parts, price } = draft;
  if (side === 'SELL') return;
  const currency = currencyOfOrder(draft);
  const cost = costOf(reckon(world, account, parts, draft, price && (() => price)));
  const there = totalIn(world, cashFor(world, account, draft), currency);
  const lacking = toCents(cost.times(MARKET_BUFFER).minus(there));
  if (lacking.gt(0)) payIn(world, account, lacking, currency);
}

export function placePast(world: World, customer: Customer, draft: OrderDraft): Order {
  provide(world, accountOf(world, customer), draft);
  return placeOrder(world, customer, draft);
}

/** Takes an order without asking whether its market is open. Nothing is planned for it. */
function record(world: World, customer: Customer, draft: OrderDraft): Order {
  const { id: account } = accountOf(world, customer);
  const hold = new Big(0);
  return addOrder(world, { ...draft, account, owner: customer.id, status: 'PENDING', hold });
}

/** Fills an order, or so many of its units, this very moment. */
export function fillAtOnce(
  world: World,
  customer: Customer,
  draft: OrderDraft,
  units = draft.units,
): Order {
  const account = accountOf(world, customer);
  const order = record(world, customer, draft);
  const { side, parts, price } = order;
  const trades = reckon(world, account, parts, { side, units }, price && (() => price));
  order.message = settle(world, account, order, trades);
  order.status = order.message ? 'FAILED' : 'EXECUTED';
  trades.forEach(({ asset }) => followAsset(world, account, asset));
  return order;
}

/** Half of it was on offer at its price. */
function fillHalf(world: World, customer: Customer, { security, size }: PastOrder): Order {
  const { price } = quoteOf(world, security);
  const half = new Big(size).div(2);
  const draft = limitOrder(security, size, price);
  provide(world, accountOf(world, customer), draft);
  const order = fillAtOnce(world, customer, draft, half);
  order.status = 'PARTIALLY_FILLED';
  order.hold = half.times(price);
  order.expiresAt = world.clock.now() + GOOD_TILL_CANCELLED;
  world.jobs.at(order.expiresAt, () => expire(world, order));
  return order;
}

function stage(world: World, customer: Customer, past: PastOrder): void {
  const { status, security, size } = past;
  const bidLow = () => {
    const price = toStep(assetOf(security).country, quoteOf(world, security).price * LOW_BID);
    return placePast(world, customer, limitOrder(security, size, price));
  };
  const buyFund = () =>
    placePast(world, customer, {
      side: 'BUY',
      type: 'MARKET',
      parts: only(security),
      value: new Big(size),
    });
  const half = () => fillHalf(world, customer, past);
  const halfAndWait = () => {
    const order = half();
    const later = world.clock.now() + PRICE_CHECK;
    world.jobs.at(later, () => waitForPrice(world, accountOf(world, customer), order));
  };
  const ways: Record<PastOrder['status'], () => unknown> = {
    PENDING: bidLow,
    PENDING_CANCELLATION: () => cancelOrder(world, bidLow(), DAY),
    CANCELLED: () => cancelOrder(world, bidLow()),
    SUBMITTED: buyFund,
    SCHEDULED: () => Object.assign(buyFund(), { status, scheduledAt: world.clock.now() }),
    FAILED: buyFund,
    PARTIALLY_FILLED: halfAndWait,
    PARTIALLY_FILLED_CANCELLED: () => cancelOrder(world, half()),
    // It runs out by itself.
    PARTIALLY_EXECUTED: half,
  };
  ways[status]();
}

/** Whoever has bid the lowest price since then waits for it to come back. */
function cheapestSince(world: World, security: string, from: number): number {
  let lowest = { time: from, price: Infinity };
  const { country } = assetOf(security);
  for (let time = from; time < world.start; time = nextTrade(world, country, time + PRICE_CHECK)) {
    const { price } = quoteOf(world, security, time);
    if (price <= lowest.price) lowest = { time, price };
  }
  return lowest.time;
}

export function playOrder(world: World, customer: Customer, past: PastOrder): void {
  const { status, security, daysAgo } = past;
  const time = daysAgo ? inSession(world, security, daysAgo, 45) : world.start;
  const isWaiting = status === 'PARTIALLY_FILLED';
  world.jobs.at(isWaiting ? cheapestSince(world, security, time) : time, () =>
    stage(world, customer, past),
  );
}

export function playDayTrade(
  world: World,
  customer: Customer,
  { security, units, daysAgo }: { security: string; units: number; daysAgo: number },
): void {
  const trade = (minutes: number, side: Order['side']) =>
    world.jobs.at(inSession(world, security, daysAgo, minutes), () =>
      placePast(world, customer, marketOrder(security, units, side)),
    );
  trade(15, 'BUY');
  trade(150, 'SELL');
}

/**
 * A Friday, unless that would take it out of the last days in which it can be exercised. A day
 * without trade gives way to the one before or, after a weekend, to the next.
 */
function expiryDay(world: World, expiresIn: number): number {
  const day = Math.floor(world.start / DAY) + expiresIn;
  const number = weekdays.number(day);
  const wanted = Math.abs(expiresIn) < 7 ? day : weekdays.day(number - (number % 5) + 4);
  return [0, -1, 1, 2].map((shift) => wanted + shift).find(isWorkingDay) ?? wanted;
}

/** The `index` gives each purchase a minute of its own: lists are paged by it. */
export function playContract(
  world: World,
  customer: Customer,
  { underlying, type, contracts, daysAgo, expiresIn, gain, end }: PastContract,
  index: number,
): void {
  const day = expiryDay(world, expiresIn);
  const { price } = quoteOf(world, underlying, Math.min(world.start, day * DAY + 20 * HOUR));
  const strike = price * (1 + (type === 'CALL' ? -gain : gain) / 100);
  const rounded = Math.round(strike / STRIKE_STEP) * STRIKE_STEP;
  const id = contractId(assetOf(underlying).security, day, type, rounded);
  const trade = (ago: number, side: Order['side']) =>
    world.jobs.at(inSession(world, underlying, ago, 30 + index), () =>
      placePast(world, customer, marketOrder(id, contracts, side)),
    );
  trade(daysAgo, 'BUY');
  if (end === 'sold') trade(daysAgo - 7, 'SELL');
  else if (end) {
    const time = end === 'exercised' ? (day - 1) * DAY + 16 * HOUR : world.start;
    world.jobs.at(time, () => {
      const order = record(world, customer, {
        ...marketOrder(id, contracts, 'SELL'),
        type: 'EXERCISE_DERIVATIVE',
        price: new Big(rounded),
        timeInForce: 'GTD',
      });
      planExercise(world, accountOf(world, customer), order);
    });
  }
}
