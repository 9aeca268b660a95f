/*
 * Decides what a customer may do with option contracts: sell them against cover, or exercise those
 * held, and tells the state each is in. An exercise is checked when it is asked for, then planned
 * as a job, and checked again when the job runs, since cash and shares may have changed meanwhile.
 * exerciseTerms works out the amounts for each of these steps. The state isn't stored but read
 * from the orders, the balance and the ledger's history.
 */
import Big from 'big.js';

import type { OptionStatusEnum } from '@/constants/trade';
import type { World } from '@backend/world';
import { balance, history } from '@backend/world/core/ledger';
import { Refusal } from '@backend/world/core/refusal';
import { DAY, nextTrade } from '@backend/world/market/hours';
import type { OptionContract } from '@backend/world/market/options';
import { quoteOf } from '@backend/world/market/quotes';

import { type BrokerageAccount, gather, positionsPot, totalIn } from './accounts';
import { type Asset, assetOf } from './assets';
import { deliver, deliveryOf, gainOf } from './contractEnds';
import { endOrder, fillWithoutFee, type Order, ordersOf } from './orders';
import { type Asking, cashFor, freeCash, sellableUnits } from './reserve';

/** In its last days a contract that would bring something can be exercised. */
const EXERCISE_DAYS = 5;

/**
 * Both conditions are needed. A call with a strike of 100 brings 1 at a price of 101 and is ready
 * within the last five days; at exactly 100 it brings 0 and isn't.
 */
const isReady = (world: World, contract: OptionContract) =>
  contract.expiry - world.clock.now() <= EXERCISE_DAYS * DAY &&
  gainOf(contract, quoteOf(world, contract.underlying.id).price) > 0;

/**
 * Looks for the contract's own id. The order recorded for an assignment has the same type but
 * names the underlying shares, so it isn't found here.
 */
const exerciseOf = (world: World, account: BrokerageAccount, id: string) =>
  ordersOf(world, account.id).findLast(
    ({ type, parts }) => type === 'EXERCISE_DERIVATIVE' && parts[0]?.asset === id,
  );

export function stateOf(
  world: World,
  account: BrokerageAccount,
  { id, contract }: Asset,
): OptionStatusEnum {
  // Comes before the look at the balance, because the contracts stay in the account until the
  // exercise is carried out.
  if (exerciseOf(world, account, id)?.status === 'PENDING') return 'EXERCISE_IN_PROGRESS';
  const units = balance(world, positionsPot(account), id);
  // A balance below 0 means contracts sold without being held. Those are ACTIVE up to their end,
  // as only a holder can exercise.
  if (!units.eq(0))
    return contract && units.gt(0) && isReady(world, contract) ? 'READY_FOR_EXERCISE' : 'ACTIVE';
  // Nothing is held any more, so the last ledger entry that moved the contract tells how it ended.
  const last = history(world, positionsPot(account)).findLast(({ moves }) =>
    moves.some(({ unit }) => unit === id),
  );
  if (last?.kind === 'exercise') return 'EXERCISED';
  if (last?.kind === 'assignment') return 'ASSIGNED';
  // An expiry that paid something has a price above 0 and counts as CLOSED, like a sale.
  return last?.kind === 'expiry' && last.price?.eq(0) ? 'EXPIRED' : 'CLOSED';
}

/** Only contracts can be sold without being held: a call against shares, a put against the cash to buy them. */
export function checkCover(
  world: World,
  account: BrokerageAccount,
  asset: Asset,
  contracts: Big,
): void {
  const { contract, multiplier, currency } = asset;
  if (!contract) throw new Refusal(0, 'You can’t sell more than you have.');
  // Two contracts with a multiplier of 100 need 200 free shares for a call. For a put with a
  // strike of 50 they need 200 times 50, or 10,000, in cash.
  const shares = contracts.times(multiplier);
  if (contract.type === 'CALL' && shares.gt(sellableUnits(world, account, contract.underlying.id)))
    throw new Refusal(0, 'You don’t have enough shares to cover this call.');
  // Cash in other currencies counts towards the cover, at its worth in the contract's currency.
  const cash = totalIn(world, freeCash(world, account), currency);
  if (contract.type === 'PUT' && shares.times(contract.strike).gt(cash))
    throw new Refusal(0, 'You don’t have enough cash to cover this put.');
}

/** What an exercise comes to. It costs no fee. */
export function exerciseTerms(world: World, account: BrokerageAccount, { parts, units }: Asking) {
  const asset = assetOf(parts[0]?.asset ?? '');
  const { contract, id } = asset;
  const held = balance(world, positionsPot(account), id);
  // An order that names no units means everything held.
  const contracts = units ?? held;
  // Contracts that were sold can't be exercised: the balance is then below 0, and no number of
  // units gets past both comparisons.
  if (!contract || contracts.lte(0) || contracts.gt(held))
    throw new Refusal(0, 'This contract is not in your account.');
  const delivery = deliveryOf(asset, contract, contracts);
  return { asset, contract, contracts, ...delivery, isCall: contract.type === 'CALL' };
}

/** A call takes cash, a put shares. */
function checkMeans(world: World, account: BrokerageAccount, order: Asking): void {
  const { asset, shares, money, isCall } = exerciseTerms(world, account, order);
  if (isCall && money.gt(totalIn(world, cashFor(world, account, order), asset.currency)))
    throw new Refusal(0, 'There is not enough cash to exercise this contract.');
  if (!isCall && shares.gt(sellableUnits(world, account, asset.security.id, order.id)))
    throw new Refusal(0, 'There are not enough shares to exercise this contract.');
}

export function checkExercise(world: World, account: BrokerageAccount, draft: Asking): void {
  const { contract, contracts } = exerciseTerms(world, account, draft);
  // Compares with what is still free, not with the balance, so the same contracts can't be
  // promised to two orders.
  if (contracts.gt(sellableUnits(world, account, contract.id)))
    throw new Refusal(0, 'This contract is being sold or exercised already.');
  if (!isReady(world, contract)) throw new Refusal(0, 'This contract can’t be exercised now.');
  checkMeans(world, account, draft);
}

function exercise(world: World, account: BrokerageAccount, order: Order): void {
  const { asset, contract, contracts, money, isCall } = exerciseTerms(world, account, order);
  // A refusal here comes before anything has moved, so a failed exercise leaves cash, shares and
  // contracts as they were.
  checkMeans(world, account, order);
  // Delivery takes the money in the contract's currency, so cash in other currencies has to be
  // brought together first. A put brings money in and needs none.
  if (isCall) gather(world, account, money, asset.currency, cashFor(world, account, order));
  deliver(world, account, asset, contract, { contracts, id: order.id });
  fillWithoutFee(world, order, money);
  order.status = 'EXERCISED';
}

/** It takes until the next day of trade. */
export function planExercise(world: World, account: BrokerageAccount, order: Order): void {
  const { contract, contracts, money, isCall } = exerciseTerms(world, account, order);
  // Fixes the number now. Without it, contracts bought before the job runs would be exercised too.
  order.units = contracts;
  // Only a call has to pay, so only a call sets cash aside while it waits.
  if (isCall) order.hold = money;
  const day = nextTrade(world, 'US', world.clock.now() + DAY);
  // Runs at the latest just before the expiry, whose own job would otherwise settle the contracts
  // first.
  world.jobs.at(Math.min(day, contract.expiry - 1), () => {
    // The order may have ended while it waited.
    if (order.status !== 'PENDING') return;
    try {
      exercise(world, account, order);
    } catch (error) {
      // Only a refusal is an expected outcome, and its message is kept on the order. Any other
      // error is passed on.
      if (!(error instanceof Refusal)) throw error;
      order.message = error.message;
      endOrder(world, order, 'FAILED');
    }
  });
}
