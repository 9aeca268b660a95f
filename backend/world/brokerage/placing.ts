import Big from 'big.js';

import { OrderTypeEnum } from '@/constants/money';
import type { World } from '@backend/world';
import { runApart } from '@backend/world/core/apart';
import { durations } from '@backend/world/core/durations';
import { smaller, toCents } from '@backend/world/core/money';
import { part } from '@backend/world/core/part';
import { Refusal } from '@backend/world/core/refusal';
import type { Customer } from '@backend/world/customer/customers';
import { calendar, DAY, fundCycle, HOUR, nextTrade } from '@backend/world/market/hours';
import { quoteOf } from '@backend/world/market/quotes';
import { isTradable } from '@backend/world/market/restrictions';
import { has } from '@backend/world/market/securities';

import { accountOf, type BrokerageAccount, totalIn } from './accounts';
import { type Asset, assetOf } from './assets';
import { checkBasketMinimum, payCashback } from './basketTerms';
import { checkCover, checkExercise, planExercise } from './contracts';
import { barredDayTrade } from './dayTrades';
import { followAsset } from './events';
import { costOf, leftOf, reckon, settle, tradePrice } from './execution';
import {
  addOrder,
  assetsOf,
  currencyOfOrder,
  endOrder,
  exchangeOf,
  isMarketOpen,
  isOpenOrder,
  isOption,
  type Order,
  ordersOf,
} from './orders';
import { cashFor, sellableUnits } from './reserve';
import { isOpening } from './rights';

export type OrderDraft = Pick<Order, 'side' | 'parts' | 'type'> &
  Partial<Pick<Order, 'basket' | 'units' | 'value' | 'price' | 'timeInForce'>>;

/** Prices move between the order and its fill. */
export const MARKET_BUFFER = 1.01;
/** More than this is rarely there at one price. */
const LARGE_ORDER = 1000;
/** How often a clock that is moved looks at the price. */
export const PRICE_CHECK = HOUR / 12;
export const GOOD_TILL_CANCELLED = 30 * DAY;

const hasEnded = (world: World, { contract }: Asset) =>
  contract !== undefined && contract.expiry <= world.clock.now();

/** Units that a buy comes in. In Singapore less than a lot of a share can be bought at the market's price, too. */
function stepOf({ lot, country, security }: Asset, { type, units }: OrderDraft): number {
  const isBelowLot =
    country === 'SG' && type === 'MARKET' && !has(security, 'ETF') && units?.lt(lot);
  return isBelowLot || type === 'ODD_LOT_LIMIT' ? Math.min(lot, 1) : lot;
}

function checkOrder(
  world: World,
  account: BrokerageAccount,
  draft: OrderDraft,
  isAffordable: boolean,
): void {
  const { side, parts, units, value } = draft;
  const assets = parts.map(({ asset }) => assetOf(asset));
  if (!(value ?? units)?.gt(0)) throw new Refusal(0, 'Please enter how much you want to trade.');
  checkBasketMinimum(draft);
  if (assets.some((asset) => hasEnded(world, asset)))
    throw new Refusal(0, 'This contract has expired.');
  for (const asset of assets) {
    const step = stepOf(asset, draft);
    if (side === 'BUY' && units && !units.mod(step).eq(0))
      throw new Refusal(0, `${asset.name} is traded in multiples of ${step}.`);
  }
  const barred = barredDayTrade(world, account, draft);
  if (barred) {
    const again = `${side === 'BUY' ? 'buy' : 'sell'} ${assetOf(barred).name} again`;
    throw new Refusal(0, `Day trading is paused. You can ${again} on the next trading day.`);
  }
  if (side === 'SELL') {
    const asset = assetOf(parts[0]?.asset ?? '');
    const sellable = sellableUnits(world, account, asset.id);
    if (!units && sellable.eq(0)) throw new Refusal(0, 'You can’t sell more than you have.');
    const lacking = units?.minus(sellable);
    if (lacking?.gt(0)) checkCover(world, account, asset, lacking);
    return;
  }
  if (!isAffordable) throw new Refusal(0, 'You don’t have enough buying power for this order.');
}

const isLimit = ({ type }: Pick<Order, 'type'>) =>
  type === OrderTypeEnum.LIMIT || type === OrderTypeEnum.ODD_LOT_LIMIT;

/** The rest of a large order included. */
const isLive = (order: Order) => isOpenOrder(order) && order.status !== 'PENDING_CANCELLATION';

/** An order that was there before a restriction waits until somebody cancels it or the restriction ends. */
export function isRestricted(world: World, account: BrokerageAccount, order: Order): boolean {
  const isFree = (asset: Asset) => {
    const side = isOpening(world, account, asset, order) ? order.side : 'SELL';
    return isTradable(world, asset.security.id, side);
  };
  return !assetsOf(order).every(isFree) || barredDayTrade(world, account, order) !== undefined;
}

/** Fills an order, or the part of a large one that is there at once. */
function fill(world: World, account: BrokerageAccount, order: Order): void {
  if (!isLive(order)) return;
  // The end of a contract has paid for what was held or owed.
  if (assetsOf(order).some((asset) => hasEnded(world, asset))) return expire(world, order);
  const { side, price } = order;
  if (isRestricted(world, account, order))
    return world.jobs.at(nextCheck(world, order), () => fill(world, account, order));
  const limit = isLimit(order) ? price : undefined;
  const left = leftOf(order);
  const isLarge = limit && order.fills.length === 0 && order.units?.gt(LARGE_ORDER);
  // In whole lots, or some of it couldn't be sold again.
  const pair = 2 * Math.max(1, ...assetsOf(order).map(({ lot }) => lot));
  const units = isLarge ? left?.div(pair).round(0, Big.roundDown).times(pair).div(2) : left;
  // Never worse than the limit, though buyers pay a little more than the last price, and sellers get less.
  const trades = reckon(world, account, order.parts, { ...order, units }, (asset) => {
    const now = new Big(tradePrice(world, asset, side));
    if (!limit) return now;
    return (side === 'BUY') === now.lt(limit) ? now : limit;
  });
  const problem = settle(world, account, order, trades);
  if (problem) {
    order.message = problem;
    return endOrder(world, order, order.fills.length > 0 ? 'PARTIALLY_EXECUTED' : 'FAILED');
  }
  assetsOf(order).forEach((asset) => followAsset(world, account, asset));
  if (isLarge) {
    order.status = 'PARTIALLY_FILLED';
    order.hold = order.hold.times(leftOf(order) ?? 0).div(left ?? 1);
    waitForPrice(world, account, order);
  } else {
    order.status = 'EXECUTED';
    payCashback(world, account, order);
  }
}

const fillSoon = (world: World, account: BrokerageAccount, order: Order) =>
  world.jobs.at(world.clock.now() + durations.order.fill, () => fill(world, account, order));

/** Whether the price is where a limit order trades, or where a stop wakes up. */
function isReached(world: World, { side, type, price, parts }: Order): boolean {
  const now = quoteOf(world, parts[0]?.asset ?? '').price;
  const waitsForLess = (side === 'BUY') !== (type === OrderTypeEnum.STOP);
  return price !== undefined && (waitsForLess ? price.gte(now) : price.lte(now));
}

interface Waiting {
  account: BrokerageAccount;
  order: Order;
}

/** Orders that wait for a price. A running clock looks each second. */
const waiting = part((world) => {
  const orders = new Set<Waiting>();
  world.clock.watch(() => orders.forEach((one) => runApart(() => look(world, one))));
  return orders;
});

function look(world: World, entry: Waiting): void {
  const { account, order } = entry;
  if (!isLive(order)) waiting(world).delete(entry);
  else if (
    isMarketOpen(world, order) &&
    isReached(world, order) &&
    !isRestricted(world, account, order)
  ) {
    waiting(world).delete(entry);
    fill(world, account, order);
  }
}

const nextCheck = (world: World, order: Order) =>
  nextTrade(world, exchangeOf(order), world.clock.now() + PRICE_CHECK);

export function waitForPrice(world: World, account: BrokerageAccount, order: Order): void {
  const entry = { account, order };
  // A clock that is moved passes through these.
  const lookAgain = () => {
    if (!waiting(world).has(entry)) return;
    world.jobs.at(nextCheck(world, order), lookAgain);
    look(world, entry);
  };
  world.jobs.at(world.clock.now() + durations.order.fill, () => {
    waiting(world).add(entry);
    lookAgain();
  });
}

/**
 * Good till cancelled means 30 days, good till date the end of the market's day, as for all contracts. No order outlasts
 * its contract.
 */
function endOf(world: World, { timeInForce, parts }: OrderDraft): number {
  const now = world.clock.now();
  const { country, contract } = assetOf(parts[0]?.asset ?? '');
  if (timeInForce === 'GTC' && !contract) return now + GOOD_TILL_CANCELLED;
  const { close } = calendar(world, country).at(nextTrade(world, country));
  return Math.min(close, contract?.expiry ?? close);
}

export function expire(world: World, order: Order): void {
  if (!isOpenOrder(order)) return;
  order.hasExpired = true;
  endOrder(world, order, order.fills.length > 0 ? 'PARTIALLY_EXECUTED' : 'CANCELLED');
}

/** Takes an order and lets it run by itself. Whether the customer may place it is asked before: see `rights.ts`. */
export function placeOrder(world: World, customer: Customer, draft: OrderDraft): Order {
  const account = accountOf(world, customer);
  const { type, side, parts, price } = draft;
  const isMarket = type === OrderTypeEnum.MARKET;
  const expected = reckon(world, account, parts, draft, price && (() => price));
  const cost = costOf(expected);
  const most = totalIn(world, cashFor(world, account, draft), currencyOfOrder(draft));
  const hold = toCents(isMarket ? smaller(cost.times(MARKET_BUFFER), most) : cost);
  const isExercise = type === OrderTypeEnum.EXERCISE_DERIVATIVE;
  if (isOption(draft) && draft.units?.mod(1).eq(0) === false)
    throw new Refusal(0, 'Contracts are traded whole.');
  if (isExercise) checkExercise(world, account, draft);
  else checkOrder(world, account, draft, cost.lte(most));

  const exchange = exchangeOf(draft);
  const now = world.clock.now();
  const opening = nextTrade(world, exchange);
  if (isOption(draft) && isMarket && opening > now)
    throw new Refusal(0, 'The market is closed. You can place a limit order, which waits for it.');
  const order = addOrder(world, {
    ...draft,
    account: account.id,
    owner: customer.id,
    status: 'PENDING',
    hold: side === 'BUY' ? hold : new Big(0),
    reserved: side === 'SELL' && !draft.units ? expected[0]?.units : undefined,
    expiresAt: isMarket || isExercise ? undefined : endOf(world, draft),
  });
  if (isExercise) planExercise(world, account, order);
  else if (!isMarket) {
    world.jobs.at(order.expiresAt ?? now, () => expire(world, order));
    waitForPrice(world, account, order);
  } else if (exchange === 'UCITS') {
    const { scheduled, executed } = fundCycle(world);
    Object.assign(order, { status: 'SUBMITTED', scheduledAt: scheduled, executesAt: executed });
    world.jobs.at(scheduled, () => {
      if (order.status === 'SUBMITTED') order.status = 'SCHEDULED';
    });
    world.jobs.at(executed, () => fill(world, account, order));
  } else if (opening > now) {
    Object.assign(order, { status: 'SCHEDULED', executesAt: opening });
    world.jobs.at(opening, () => fillSoon(world, account, order));
  } else fillSoon(world, account, order);
  return order;
}

export function findOrder(world: World, account: string, id: string): Order {
  const order = ordersOf(world, account).find((one) => one.id === id);
  if (!order) throw new Refusal(0, 'We can’t find this order.');
  return order;
}

/** Does nothing the second time. */
export function cancelOrder(world: World, order: Order, takes = durations.order.cancel): void {
  if (order.status === 'PENDING_CANCELLATION' || /CANCELLED/.test(order.status)) return;
  if (!isOpenOrder(order)) throw new Refusal(0, 'This order can’t be cancelled any more.');
  order.status = 'PENDING_CANCELLATION';
  world.jobs.at(world.clock.now() + takes, () => {
    if (!isOpenOrder(order)) return;
    endOrder(world, order, order.fills.length > 0 ? 'PARTIALLY_FILLED_CANCELLED' : 'CANCELLED');
  });
}
